namespace Brindlemark.Game.App;

public sealed partial class GameManager
{
    private const int REVIVAL_PRICE_PER_LEVEL = 250;

    public GameTunables tunables = GameTunables.instance;

    public float profitMargin => tunables.profitMargin;
    public int worldLocationLootItemLimit => tunables.worldLocationLootItemLimit;
    public int startingGold => tunables.startingGold;
    public int initialShopSlots => tunables.initialShopSlots;
    public int initialInventorySlots => tunables.initialInventorySlots;

    public int initialInventoryPages => tunables.initialInventoryPages;
    public int craftingQualityImprovementMinCount => tunables.craftingQualityImprovementMinCount;
    public float craftingQualityImprovementIncreaseRate => tunables.craftingQualityImprovementIncreaseRate;
    public int minimumDungeonCarryCapacity => tunables.minimumDungeonCarryCapacity;
    public int additionalCarryPerHero => tunables.additionalCarryPerHero;
    public int perkCheckIntervalSeconds => tunables.perkCheckIntervalSeconds;

    public int priceNextInventorySlot => Math.Min(tunables.maxInventorySlotPrice, CalcNextPrice(
        tunables.baseInventorySlotPrice, PlayerData.instance.inventoryOwnedSlots - initialInventorySlots + 1,
        tunables.inventorySlotPriceIncreaseRate, tunables.inventorySlotPriceRounding));

    public int priceNextShopSlot => CalcNextPrice(
        tunables.baseShopSlotPrice, PlayerData.instance.shopOwnedSlots - initialShopSlots + 1,
        tunables.shopSlotPriceIncreaseRate, tunables.shopSlotPriceRounding);

    public int priceForNextCrafter => CalcNextPrice(
        tunables.baseCrafterPrice, PlayerData.instance.crafters.Count + 1,
        tunables.crafterPriceIncreaseRate, tunables.crafterPriceRounding);

    public int priceForNextHero => CalcNextPrice(
        tunables.baseHeroPrice, PlayerData.instance.heroes.Count + 1,
        tunables.heroPriceIncreaseRate, tunables.heroPriceRounding);

    public int PriceReviveHero(HeroData hero) => hero.level * REVIVAL_PRICE_PER_LEVEL;

    /// <summary>
    /// The price of the n-th of something: each grows by the rate, rounded up to the step, and by at least one step.
    /// It stops growing at the largest whole number.
    /// </summary>
    public int CalcNextPrice(int startPrice, int nextItemCount, float increaseRate, int rounding)
    {
        float price = startPrice;
        for (var count = 1; count < nextItemCount; count++)
        {
            var stepped = (long)Maths.CeilToInt(price * increaseRate / rounding) * rounding;
            price = Math.Max(price + rounding, stepped);
        }
        return Maths.RoundToInt(price);
    }
}
