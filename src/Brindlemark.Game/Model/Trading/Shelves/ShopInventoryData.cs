namespace Brindlemark.Game.Model.Trading;

/// <summary>
/// One shelf of the shop as it is saved: a stack that sells as a whole once it has stood long enough.
/// </summary>
public sealed class ShopInventoryData : ItemQuantity
{
    /// <summary>The shelf's place among all shelves; -1 until it has one.</summary>
    public int shopInventoryOrdinal = -1;
    public int experienceGiven;
    public long pricePerItem;
    public float secondsOnSale;
    public int secondsToSell;

    public bool IsFree => quantity < 1 || string.IsNullOrEmpty(itemDetails?.itemName);

    public bool IsSelling => !IsFree && secondsOnSale < secondsToSell;

    /// <summary>The money waits to be collected.</summary>
    public bool IsSold => !IsFree && secondsOnSale >= secondsToSell;

    public int SecondsLeft => Maths.CeilToInt(secondsToSell - secondsOnSale);

    public long Takings => quantity * pricePerItem;
}
