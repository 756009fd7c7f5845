using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Shop;

/// <summary>A customer's visit: choose one of the stacks on offer, agree on a deal, and see how it is taken.</summary>
public sealed partial class TradingWindow : InitializeableComponent, IBarScreen
{
    public const int PAGE_SIZE = 25;
    public const string BUYING_ITEMS = "Buy from Customer";
    public const string SELLING_ITEMS = "Sell to Customer";
    public const string WINDOWSORTINGINDEX = "TradingSortOrder";
    public const float TRADING_QUIT_DELAY = 3.5f;

    private const double DOUBLE_TAP_SECONDS = .35;

    public static Action<NPC>? DisplayTradingForNPC;

    /// <summary>Raised with the selected place when the player asks for a deal.</summary>
    public static Action<TradingSlot>? InventoryItemSelectedListeners;

    /// <summary>How many stacks the customer at the counter trades.</summary>
    public static int maxNumberSlotsUsed;

    /// <summary>-1 while nothing is selected.</summary>
    private int targetItemListOrdinal = -1;
    private double lastTapTime = double.NegativeInfinity;
    private bool isCheckingForNPCs;

    public TradingVisit visit { get; private set; } = null!;

    BarOffer IBarScreen.Offer => new(null, Selection is null ? null : RequestTradingForCurrentItem,
        visit.IsCustomerBuying ? NavigationPanel.FORWARDCAPTION_SellItem : NavigationPanel.FORWARDCAPTION_BuyItem);

    private NPC npc => visit.Customer;

    private ItemQuantity? Selection =>
        visit.tradingTargetList.ElementAtOrDefault(targetItemListOrdinal) is { quantity: > 0 } stack
        && !visit.npcTerminatingTrading
            ? stack
            : null;

    public override void Init()
    {
        BuildTree();
        DisplayTradingForNPC += ShowNPCTradingWindow;
        InventoryItemSelectedListeners += _ => DisplaySelectedItem();
    }

    public void ShowNPCTradingWindow(NPC customer) => Open(new TradingVisit(customer));

    public void Open(TradingVisit newVisit)
    {
        (visit, maxNumberSlotsUsed) = (newVisit, newVisit.tradingTargetList.Count);
        room.Sign.Title = visit.IsCustomerBuying ? SELLING_ITEMS : BUYING_ITEMS;
        ArrangeSlots();
        (relationship.minValue, relationship.maxValue) =
            (HagglingSystem.instance.minGoodwillValue, HagglingSystem.instance.maxGoodwillValue);
        ShowNPCDetails(playGreeting: true);
        GameManager.instance.PushGameStateToStack(GameState.NPCTrading);
        DisplaySortedList(Preferences.GetInt(WINDOWSORTINGINDEX, 0));
    }

    public void DisplaySortedList(int sortIndex)
    {
        Preferences.SetInt(WINDOWSORTINGINDEX, sortIndex);
        sortOrder.SelectedIndex = sortIndex;
        visit.Sort((ChooseItemSortBy)sortIndex);
        SelectFirstNonEmptyItem(0);
    }

    public void SelectCheapestNPCItem() => Select(visit.tradingTargetList.FindIndex(stack =>
        stack.quantity > 0 && stack.itemDetails.itemPrice == visit.lowestPriceItem));

    public void RequestTradingForCurrentItem()
    {
        if (Selection is not { } stack || GameManager.instance.gameState != GameState.NPCTrading)
            return;
        if (TradingVisit.SaleRefusal(stack.itemDetails) is { } refusal)
        {
            refusal.Show();
            return;
        }
        InventoryItemSelectedListeners?.Invoke(inventorySlots[targetItemListOrdinal]);
        SellItemQuantity.StartSellingItem(
            targetItemListOrdinal, stack, stack.quantity, npc, visit.tradingOperation,
            visit.IsCustomerBuying ? HandleNPCBuyingGoods : HandleNPCSellingGoods, TradeCancelled);
    }

    public void HandleNPCBuyingGoods(SaleDetails sale) =>
        CloseDeal(sale, GameCoin.Face, 10, $"+{sale.totalTransactionPrice:N0} gp");

    public void HandleNPCSellingGoods(SaleDetails sale) =>
        CloseDeal(sale, itemTile.Icon ?? GameCoin.Face, sale.quantityOfItems, $"+{Goods(sale)}");

    /// <summary>The same stack stays on offer.</summary>
    public void TradeCancelled(SaleDetails sale) => DisplaySelectedItem();

    public void ShowNPCGoodwillQuickView() => QuickView.instance.Show(npc.goodwillRange);

    public void ShowNPCmoodQuickView() => QuickView.instance.Show(npc.moodRange);

    public void ShowQuickViewCurrentItem()
    {
        if (Selection is { } stack)
            QuickView.instance.Show(stack.itemDetails, showContentsIfContainer: false);
    }

    public void ClearList() => inventorySlots.ForEach(slot => slot.Show(null, false, false));

    /// <summary>Also on coming back from under another screen, where the visit goes on as it was left.</summary>
    protected override void HandleEnabled()
    {
        isCheckingForNPCs = NPCPanelManager.isCheckingNPCs;
        KeepSelection();
        if (visit.npcTerminatingTrading)
            CallLater(NPCQuitsTradingSession, TRADING_QUIT_DELAY);
    }

    protected override void HandleDisabled()
    {
        CancelCalls();
        ClearList();
        SoundManager.instance.speechSource.Stop();
        if (isCheckingForNPCs && !NPCPanelManager.isCheckingNPCs)
            NPCPanelManager.ToggleNPCs?.Invoke(true);
    }

    private void OnItemSelectedCallback(int place)
    {
        var isDoubleTap = place == targetItemListOrdinal && Clock.RealTime - lastTapTime < DOUBLE_TAP_SECONDS;
        lastTapTime = Clock.RealTime;
        Select(place);
        if (isDoubleTap)
            RequestTradingForCurrentItem();
    }

    private void SelectFirstNonEmptyItem(int from) => Select(visit.FirstStockedPlace(from));

    /// <summary>What is selected stays so while it is there.</summary>
    private void KeepSelection()
    {
        if (Selection is null)
            SelectFirstNonEmptyItem(targetItemListOrdinal);
        else
            Select(targetItemListOrdinal);
    }

    private void Select(int place)
    {
        targetItemListOrdinal = place;
        DisplayList();
        DisplaySelectedItem();
    }

    private void DisplayList()
    {
        foreach (var (place, slot) in inventorySlots.Index())
        {
            var stack = visit.tradingTargetList.ElementAtOrDefault(place);
            slot.Show(stack, isSelected: stack == Selection, hasRoomForPrice: maxNumberSlotsUsed <= 9);
        }
        offers.IsInteractive = !visit.npcTerminatingTrading;
        offers.Opacity = visit.npcTerminatingTrading ? .5f : 1;
    }

    private void DisplaySelectedItem()
    {
        var stack = Selection;
        (itemPanel.IsActive, note.IsActive) = (stack is not null, stack is null);
        if (stack is null)
        {
            note.Text = visit.npcTerminatingTrading
                ? $"{receipt}\n<i>{npc.displayName} must be getting on.</i>"
                : "<i>Nothing there but the counter.</i>";
            return;
        }
        var item = stack.itemDetails;
        item.DisplayItem(itemTile, itemName);
        (itemTile.Count, itemType.Text) = ($"x{stack.quantity}", item.displayableItemTypeWithQuality);
        itemDetails.Show(item.GetComparisonDisplayDetails(null), item.itemTemplate);
        var owned = PlayerData.instance.inventory.Where(slot => slot.itemDetails.templateUID == item.templateUID)
            .Sum(slot => slot.quantity);
        itemsOwned.Text = owned > 0 && !visit.IsCustomerBuying ? $"You have {owned:N0}" : "";
        itemPrice.Text = $"{BrindlemarkUtils.MoneyString(item.itemPrice)} gp";
        itemPrice.Colour = TradingVisit.PurseOfBuyer(npc, visit.tradingOperation) < item.itemPrice
            ? Tone.Loss
            : Tone.BrassLight;
    }
}
