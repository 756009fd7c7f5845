namespace Brindlemark.Game.Trading;

/// <summary>
/// One customer at the counter: who buys, what is on offer, the deals, and when the customer has had enough.
/// </summary>
public sealed class TradingVisit
{
    public const string CANNOT_AFFORD = "I can't afford that!";

    /// <summary>A mood that has moved this far ends the visit.</summary>
    public int maxMoodChangeAllowed = 20;

    private int startingMood;

    /// <summary>A visit whose direction is drawn, unless one is given.</summary>
    public TradingVisit(NPC npc, NPCTradingOperation? operation = null)
    {
        Customer = npc;
        TakeStock();
        var places = NPCTrading.GetNPCMaximumItemsCount(npc);
        Operation = operation ?? DrawOperation();
        Stacks = IsCustomerBuying ? NPCTrading.GetNPCBuyingInventory(npc, places) : [];
        if (StacksLeft > 0)
            return;
        Operation = NPCTradingOperation.NPCisSelling;
        Stacks = NPCTrading.GetNPCSellingInventory(npc, places);
    }

    public NPC Customer { get; }

    public NPCTradingOperation Operation { get; }

    public bool IsCustomerBuying => Operation == NPCTradingOperation.NPCisBuying;

    /// <summary>The player's own slots when the customer buys, else the customer's wares.</summary>
    public List<ItemQuantity> Stacks { get; }

    public int StacksLeft => Stacks.Count(stack => stack.quantity > 0);

    /// <summary>-1 when nothing is left.</summary>
    public long LowestPrice =>
        Stacks.Where(stack => stack.quantity > 0).Select(stack => (long)stack.itemDetails.itemPrice).DefaultIfEmpty(-1)
            .Min();

    public bool IsEnding { get; private set; }

    public int StartingGoodwill { get; private set; }

    private static PlayerData Game => PlayerData.instance;

    public static long PurseOfBuyer(NPC npc, NPCTradingOperation operation) =>
        operation == NPCTradingOperation.NPCisBuying ? npc.gold : Game.gold;

    /// <summary>Why an item may not change hands; nothing when it may.</summary>
    public static string? WhyNotForSale(ItemInstance item) =>
        item.isQuestItem ? DisplayErrorMessage.INVENTORY_CANNOT_SELL_QUEST_ITEM
        : item.containsQuestItem ? DisplayErrorMessage.INVENTORY_CANNOT_SELL_QUEST_ITEM_CONTAINER
        : null;

    /// <summary>Empty places go last in every order.</summary>
    public void Sort(ChooseItemSortBy order)
    {
        var stocked = Stacks.OrderBy(stack => stack.quantity < 1);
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
            _ => [.. Stacks],
        };
        Stacks.Clear();
        Stacks.AddRange(sorted);

        static int Quality(ItemQuantity stack) => stack.itemDetails.itemQualityInt;
    }

    /// <summary>The first place with goods from a place on, going round; -1 when all are empty.</summary>
    public int FirstStockedPlace(int from)
    {
        var place = Stacks.FindIndex(Math.Clamp(from, 0, Stacks.Count), stack => stack.quantity > 0);
        return place >= 0 ? place : Stacks.FindIndex(stack => stack.quantity > 0);
    }

    /// <summary>Carries the deal out, unless the buyer lacks the gold or the player the room.</summary>
    public DealOutcome Close(SaleDetails sale)
    {
        var stack = Stacks[sale.ordinal];
        if (FindRefusal(sale, stack) is { } refused)
        {
            TakeStock();
            return refused;
        }

        HagglingSystem.GetNPCRuzizUeaction(Customer, sale);
        Customer.ProcessCompletedNPCTrade(sale);
        if (IsCustomerBuying)
            HandOver(sale, stack);
        else
            TakeIn(sale, stack);
        if (stack.quantity <= 0)
            Stacks[sale.ordinal] = NPCTrading.EmptyPlace();
        Game.RecordNPCTransaction(sale.hagglingValue, sale.reputationChange);

        var (experience, level) = (Customer.experiencePoints, Customer.level);
        Customer.experiencePoints += sale.experience;
        IsEnding = Chance.Range(0, 100) < 50 || Customer.level > level || HasHadEnough(sale);
        return new DealOutcome
        {
            ExperienceGained = Customer.experiencePoints - experience,
            HasGainedLevel = Customer.level > level,
        };
    }

    private static NPCTradingOperation DrawOperation() =>
        Game.inventory.UsedSlotsCount() == 0
        || (Game.inventory.FreeSlotsCount() > 0 && Game.gold >= 1 && Chance.Range(0, 100) < 51)
            ? NPCTradingOperation.NPCisSelling
            : NPCTradingOperation.NPCisBuying;

    /// <summary>Notes the mood and goodwill against which the deals from now on are measured.</summary>
    private void TakeStock()
    {
        HagglingSystem.KeepWithinBands(Customer);
        (startingMood, StartingGoodwill) = (Customer.mood, Customer.goodwill);
    }

    private DealOutcome? FindRefusal(SaleDetails sale, ItemQuantity stack)
    {
        if (PurseOfBuyer(Customer, Operation) < sale.totalTransactionPrice)
            return IsCustomerBuying ? new(CANNOT_AFFORD, 1.5f) : new(DisplayErrorMessage.NOT_ENOUGH_GOLD, 1);
        if (!IsCustomerBuying && !Game.inventory.CanAddItemToInventory(stack.itemDetails, sale.quantityOfItems))
            return new(DisplayErrorMessage.INVENTORY_NOT_ENOUGH_SPACE, 1);
        return null;
    }

    private void HandOver(SaleDetails sale, ItemQuantity slot)
    {
        var (item, quantity) = (slot.itemDetails, sale.quantityOfItems);
        Game.gold += sale.totalTransactionPrice;
        Game.GetItemTemplateHistoryByUID(item.templateUID).RecordSoldToNPC(quantity, sale.attemptedUnitPrice);
        GameEventManager.RaiseItemSoldToNPCEvent(Customer, sale, item, quantity);
        slot.quantity -= quantity;
        if (slot.quantity > 0)
            return;
        if (item.itemTemplate is { isContainer: true })
            Game.RemoveAllFromContainer(item.uniqueItemInstanceId);
        slot.itemDetails = new ItemInstance();
    }

    private void TakeIn(SaleDetails sale, ItemQuantity ware)
    {
        var (item, quantity) = (ware.itemDetails, sale.quantityOfItems);
        Game.gold -= sale.totalTransactionPrice;
        Game.inventory.AddToInventory(item, quantity);
        Game.GetItemTemplateHistoryByUID(item.templateUID)
            .RecordPurchaseFromNPC(Customer.UID, quantity, item.itemPrice);
        ware.quantity -= quantity;
    }

    private bool HasHadEnough(SaleDetails sale)
    {
        if (StacksLeft == 0 || Math.Abs(startingMood - Customer.mood) >= maxMoodChangeAllowed)
            return true;
        return IsCustomerBuying
            ? StacksLeft == 1 || Customer.gold <= 0 || sale.itemCraftedByUID.Length == 0
            : Game.gold < LowestPrice || Game.inventory.FreeSlotsCount() == 0;
    }
}
