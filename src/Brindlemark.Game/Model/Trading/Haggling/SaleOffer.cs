/*
 * Holds one offer while the player adjusts it, and keeps its SaleDetails consistent. The
 * constructor fills the details from the item and, for a customer, has HagglingSystem lay the
 * price bands. After that, changes go through Quantity and UnitPrice, which hold values within
 * limits, while refusal, affordability and selling time are worked out from the details at each
 * read. The bands belong to the shared HagglingSystem, so each new offer to a customer lays them
 * again for its own item.
 */
namespace Brindlemark.Game.Model.Trading;

/// <summary>
/// The quantity and price that the player is settling on, for a customer or, without one, for a shelf.
/// </summary>
public sealed class SaleOffer
{
    public SaleOffer(int ordinal, ItemInstance item, int maxQuantity, NPC? npc, NPCTradingOperation operation)
    {
        (Item, MaxQuantity, tradingNPC) = (item, Math.Max(1, maxQuantity), npc);
        // The price limits set here last only for a shelf, where a price of 9 gives 7 to 10;
        // SetupHagglingSlider replaces them for a customer.
        Details = new SaleDetails
        {
            tradingOperation = operation,
            quantityOfItems = npc is null && PlayerOptions.SellItemsStartMax.Value ? MaxQuantity : 1,
            itemCraftedByUID = item.itemProvenance?.crafterUID ?? "",
            ordinal = ordinal,
            baseSellTime = item.itemTemplate?.sellTimeSeconds ?? 0,
            templateName = item.itemTemplateName,
            quality = item.itemQualityInt,
            fairValueItemPrice = item.itemPrice,
            attemptedUnitPrice = item.itemPrice,
            minHagglePrice = (long)(item.itemPrice * 0.8f),
            maxHagglePrice = (long)(item.itemPrice * 1.2f),
            baseExperience = item.itemTemplate?.craftingExperienceGiven ?? 0,
        };
        if (npc is null)
            return;
        Details.baseExperience = ExperienceFor(npc, Details.baseExperience);
        // Must come before UnitPrice is set, since the setter clamps to these limits and looks the
        // price up in these bands. Setting the fair price also brings hagglingValue from its
        // default of 0.5 to 1.
        HagglingSystem.SetupHagglingSlider(Details);
        UnitPrice = item.itemPrice;
    }

    public SaleDetails Details { get; }

    public ItemInstance Item { get; }

    public NPC? tradingNPC { get; }

    /// <summary>
    /// At least 1, which the clamp in Quantity needs for a valid range.
    /// </summary>
    public int MaxQuantity { get; }

    public int Quantity
    {
        get => Details.quantityOfItems;
        set => Details.quantityOfItems = Math.Clamp(value, 1, MaxQuantity);
    }

    public long UnitPrice
    {
        get => Details.attemptedUnitPrice;
        set
        {
            var fair = Details.fairValueItemPrice;
            // A price out of range is moved to the nearest limit without notice, so read it back.
            // Share and opinion follow from the clamped price: 150 against a fair 200 gives 0.75.
            Details.attemptedUnitPrice = Math.Clamp(value, Details.minHagglePrice, Details.maxHagglePrice);
            // An item worth nothing counts as fairly priced, which avoids a division by zero.
            Details.hagglingValue = fair > 0 ? (float)Details.attemptedUnitPrice / fair : 1;
            HagglingSystem.DetermineTradingFairness(Details);
        }
    }

    /// <summary>Nothing lies below a price of one coin.</summary>
    public bool HasRoomToHaggle => Details.maxHagglePrice > Details.minHagglePrice;

    public int SecondsToSell => Quantity * Details.baseSellTime;

    public Refusal? Refusal => tradingNPC is null ? null : TradingVisit.DealRefusal(tradingNPC, Details, Item);

    /// <summary>
    /// A shelf has no buyer whose purse could fall short.
    /// </summary>
    public bool IsAffordable =>
        tradingNPC is null
            || TradingVisit.PurseOfBuyer(tradingNPC, Details.tradingOperation) >= Details.totalTransactionPrice;

    /// <summary>
    /// What the customer learns from a fair deal: a level takes about four at first, and ten from level 50 on.
    /// </summary>
    private static long ExperienceFor(NPC npc, long ofItem)
    {
        // Keeps the item's own experience if it lies near the wanted pace, else replaces it. At
        // level 30 deals is 7.6, so with 800 needed anything from 100 (800 / 8) to about 114 (800
        // / 7) stays, while 200 becomes 105 (800 / 7.6).
        var need = npc.levelXPNeeded;
        var deals = 4 + 6 * Maths.Clamp01(npc.level / 50f);
        var isOutOfStep = ofItem > need / Maths.FloorToInt(deals) || ofItem < need / Maths.RoundToInt(deals);
        return isOutOfStep ? (long)(need / deals) : ofItem;
    }
}
