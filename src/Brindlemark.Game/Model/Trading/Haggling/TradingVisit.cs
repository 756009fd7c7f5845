namespace Brindlemark.Game.Model.Trading;

/// <summary>
/// One customer at the counter: who buys, what is on offer, the deals, and when the customer has had enough.
/// </summary>
public sealed class TradingVisit
{
    public const string CANNOT_AFFORD = "I can't afford that!";

    /// <summary>A mood that has moved this far ends the visit.</summary>
    public int maxMoodChangeAllowed = 20;

    private int tradingSessionStartingMood;

    /// <summary>A visit whose direction is drawn, unless one is given.</summary>
    public TradingVisit(NPC npc, NPCTradingOperation? operation = null)
    {
        Customer = npc;
        NoteMood();
        var places = NPCTrading.GetNPCMaximumItemsCount(npc);
        tradingOperation = operation ?? DrawOperation();
        tradingTargetList = IsCustomerBuying ? NPCTrading.GetNPCBuyingInventory(npc, places) : [];
        if (itemsInTradingList > 0)
            return;
        tradingOperation = NPCTradingOperation.NPCisSelling;
        tradingTargetList = NPCTrading.GetNPCSellingInventory(npc, places);
    }

    public NPC Customer { get; }

    public NPCTradingOperation tradingOperation { get; }

    public bool IsCustomerBuying => tradingOperation == NPCTradingOperation.NPCisBuying;

    /// <summary>The player's own slots when the customer buys, else the customer's wares.</summary>
    public List<ItemQuantity> tradingTargetList { get; }

    public int itemsInTradingList => tradingTargetList.Count(stack => stack.quantity > 0);

    /// <summary>-1 when nothing is left.</summary>
    public long lowestPriceItem =>
        tradingTargetList.Where(stack => stack.quantity > 0).Min(stack => (long?)stack.itemDetails.itemPrice) ?? -1;

    public bool npcTerminatingTrading { get; private set; }

    private static PlayerData Game => PlayerData.instance;

    public static long PurseOfBuyer(NPC npc, NPCTradingOperation operation) =>
        operation == NPCTradingOperation.NPCisBuying ? npc.gold : Game.gold;

    /// <summary>Why an item may not change hands.</summary>
    public static Refusal? SaleRefusal(ItemInstance item) =>
        Refusal.When(item.isQuestItem, DisplayErrorMessage.INVENTORY_CANNOT_SELL_QUEST_ITEM)
        ?? Refusal.When(item.containsQuestItem, DisplayErrorMessage.INVENTORY_CANNOT_SELL_QUEST_ITEM_CONTAINER);

    /// <summary>Why a deal may not be made: the buyer lacks the gold, or the player the room.</summary>
    public static Refusal? DealRefusal(NPC npc, SaleDetails sale, ItemInstance item)
    {
        if (PurseOfBuyer(npc, sale.tradingOperation) < sale.totalTransactionPrice)
            return sale.IsCustomerBuying ? new(CANNOT_AFFORD) : new(DisplayErrorMessage.NOT_ENOUGH_GOLD, 1);
        return Refusal.When(
            !sale.IsCustomerBuying && !Game.inventory.CanAddItemToInventory(item, sale.quantityOfItems),
            DisplayErrorMessage.INVENTORY_NOT_ENOUGH_SPACE, 1);
    }

    /// <summary>Empty places go last in every order.</summary>
    public void Sort(ChooseItemSortBy order)
    {
        var stocked = tradingTargetList.OrderBy(stack => stack.quantity < 1);
        List<ItemQuantity> sorted = order switch
        {
            ChooseItemSortBy.nameASC => [.. stocked.ThenBy(s => s.itemDetails.itemTemplateSortingName).ThenBy(Quality)],
            ChooseItemSortBy.nameDESC =>
                [.. stocked.ThenByDescending(s => s.itemDetails.itemTemplateName).ThenByDescending(Quality)],
            ChooseItemSortBy.levelASC => [.. stocked.ThenBy(s => s.itemDetails.itemLevel)],
            ChooseItemSortBy.levelDESC => [.. stocked.ThenByDescending(s => s.itemDetails.itemLevel)],
            ChooseItemSortBy.priceASC => [.. stocked.ThenBy(s => s.itemDetails.itemPrice)],
            ChooseItemSortBy.priceDESC => [.. stocked.ThenByDescending(s => s.itemDetails.itemPrice)],
            ChooseItemSortBy.qualityASC => [.. stocked.ThenBy(Quality)],
            ChooseItemSortBy.qualityDESC => [.. stocked.ThenByDescending(Quality)],
            _ => [.. tradingTargetList],
        };
        tradingTargetList.Clear();
        tradingTargetList.AddRange(sorted);

        static int Quality(ItemQuantity stack) => stack.itemDetails.itemQualityInt;
    }

    /// <summary>
    /// The first place with goods from a place on, going round; -1 when all are empty. The player's unique things come
    /// last, so that none is sold in passing.
    /// </summary>
    public int FirstStockedPlace(int from) =>
        Enumerable.Range(0, tradingTargetList.Count).Where(place => tradingTargetList[place].quantity > 0)
            .OrderBy(place => IsCustomerBuying && tradingTargetList[place].itemDetails.isUnique)
            .ThenBy(place => place < from)
            .FirstOrDefault(-1);

    /// <summary>Carries the deal out, unless it may not be made.</summary>
    public DealOutcome Close(SaleDetails sale)
    {
        var stack = tradingTargetList[sale.ordinal];
        if (DealRefusal(Customer, sale, stack.itemDetails) is { } refusal)
        {
            NoteMood();
            return new DealOutcome(refusal);
        }

        var (mood, goodwill) = (Customer.mood, Customer.goodwill);
        HagglingSystem.GetNPCRuzizUeaction(Customer, sale);
        Customer.ProcessCompletedNPCTrade(sale);
        if (IsCustomerBuying)
            HandOver(sale, stack);
        else
            TakeIn(sale, stack);
        if (stack.quantity <= 0)
            tradingTargetList[sale.ordinal] = NPCTrading.EmptyPlace();
        Game.RecordNPCTransaction(sale.hagglingValue, sale.reputationChange);
        MissionBoard.Assess();

        var (experience, startingNPCLevel) = (Customer.experiencePoints, Customer.level);
        Customer.experiencePoints += sale.experience;

        var wandersOff = Chance.Range(0, 100) < 50 || Customer.level > startingNPCLevel;
        npcTerminatingTrading = wandersOff || HasHadEnough(sale);
        return new DealOutcome
        {
            ExperienceGained = Customer.experiencePoints - experience,
            HasGainedLevel = Customer.level > startingNPCLevel,
            MoodChange = Customer.mood - mood,
            GoodwillChange = Customer.goodwill - goodwill,
        };
    }

    private static NPCTradingOperation DrawOperation() =>
        Game.inventory.UsedSlotsCount() == 0
        || (Game.inventory.FreeSlotsCount() > 0 && Game.gold >= 1 && Chance.Range(0, 100) < 51)
            ? NPCTradingOperation.NPCisSelling
            : NPCTradingOperation.NPCisBuying;

    /// <summary>Notes the mood from which the deals from now on lead the customer away.</summary>
    private void NoteMood()
    {
        HagglingSystem.KeepWithinBands(Customer);
        tradingSessionStartingMood = Customer.mood;
    }

    /// <summary>What is paid for leaves the shop even if somebody who hears of the deal fails.</summary>
    private void HandOver(SaleDetails sale, ItemQuantity slot)
    {
        var (item, quantity) = (slot.itemDetails, sale.quantityOfItems);
        try
        {
            Game.gold += sale.totalTransactionPrice;
            Game.GetItemTemplateHistoryByUID(item.templateUID).RecordSoldToNPC(quantity, sale.attemptedUnitPrice);
            GameEventManager.RaiseItemSoldToNPCEvent(Customer, sale, item, quantity);
        }
        finally
        {
            slot.quantity -= quantity;
            if (slot.quantity <= 0)
            {
                if (item.itemTemplate is { isContainer: true })
                    Game.RemoveAllFromContainer(item.uniqueItemInstanceId);
                slot.itemDetails = new ItemInstance();
            }
        }
    }

    /// <summary>What the player pays for comes in, likewise.</summary>
    private void TakeIn(SaleDetails sale, ItemQuantity ware)
    {
        var (item, quantity) = (ware.itemDetails, sale.quantityOfItems);
        try
        {
            Game.gold -= sale.totalTransactionPrice;
        }
        finally
        {
            ware.quantity -= quantity;
            Game.inventory.AddToInventory(item, quantity);
        }
        Game.GetItemTemplateHistoryByUID(item.templateUID)
            .RecordPurchaseFromNPC(Customer.UID, quantity, item.itemPrice);
    }

    private bool HasHadEnough(SaleDetails sale)
    {
        if (itemsInTradingList == 0 || Math.Abs(tradingSessionStartingMood - Customer.mood) >= maxMoodChangeAllowed)
            return true;
        return IsCustomerBuying
            ? itemsInTradingList == 1 || Customer.gold <= 0 || sale.itemCraftedByUID.Length == 0
            : Game.gold < lowestPriceItem || Game.inventory.FreeSlotsCount() == 0;
    }
}
