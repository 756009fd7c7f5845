namespace Brindlemark.Game.Ui.Shop;

/// <summary>A customer's visit: choose one of the stacks on offer, agree on a deal, and see how it is taken.</summary>
public sealed partial class TradingWindow : InitializeableComponent
{
    public const int PAGE_SIZE = 25;
    public const string BUYING_ITEMS = "Buy from Customer";
    public const string SELLING_ITEMS = "Sell to Customer";
    public const string WINDOWSORTINGINDEX = "TradingSortOrder";
    public const float TRADING_QUIT_DELAY = 3.5f;

    private const double DOUBLE_TAP_SECONDS = .35;

    public static Action<NPC>? DisplayTradingForNPC;

    private TradingVisit visit = null!;

    /// <summary>-1 while nothing is selected.</summary>
    private int targetItemListOrdinal = -1;
    private double lastTapTime = double.NegativeInfinity;
    private bool isCheckingForNPCs;

    public int itemsInTradingList => visit?.StacksLeft ?? 0;

    public long lowestPriceItem => visit?.LowestPrice ?? -1;

    private NPC npc => visit.Customer;

    private ItemQuantity? Selection =>
        !visit.IsEnding && visit.Stacks.ElementAtOrDefault(targetItemListOrdinal) is { quantity: > 0 } stack
            ? stack
            : null;

    public override void Init()
    {
        BuildTree();
        DisplayTradingForNPC += ShowNPCTradingWindow;
    }

    public void ShowNPCTradingWindow(NPC customer) => Open(new TradingVisit(customer));

    public void Open(TradingVisit newVisit)
    {
        visit = newVisit;
        room.Sign.Title = visit.IsCustomerBuying ? SELLING_ITEMS : BUYING_ITEMS;
        ArrangeSlots(visit.Stacks.Count);
        customerPanel.Greet(npc, HagglingSystem.GetNPCBeginTradeComment(npc, visit.Operation));
        var tables = HagglingSystem.instance;
        (relationship.minValue, relationship.maxValue) = (tables.minGoodwillValue, tables.maxGoodwillValue);
        relationship.SetImmediate(npc.goodwill);
        moodFace.SetImmediate(npc.mood);
        GameManager.instance.PushGameStateToStack(GameState.NPCTrading);
        DisplaySortedList(Preferences.GetInt(WINDOWSORTINGINDEX, 0));
    }

    public void DisplaySortedList(int sortIndex)
    {
        Preferences.SetInt(WINDOWSORTINGINDEX, sortIndex);
        sortOrder.SelectedIndex = sortIndex;
        visit.Sort((ChooseItemSortBy)sortIndex);
        Select(visit.FirstStockedPlace(0));
    }

    public void SelectCheapestNPCItem() =>
        Select(visit.Stacks.FindIndex(stack => stack.quantity > 0 && stack.itemDetails.itemPrice == lowestPriceItem));

    public void RequestTradingForCurrentItem()
    {
        if (Selection is not { } stack || GameManager.instance.gameState != GameState.NPCTrading)
            return;
        if (TradingVisit.WhyNotForSale(stack.itemDetails) is { } reason)
            DisplayErrorMessage.RequestShowError?.Invoke(reason, 1.5f);
        else
            SellItemQuantity.StartSellingItem(
                targetItemListOrdinal, stack, stack.quantity, npc, visit.Operation, HandleOffer, _ => Refresh());
    }

    protected override void HandleEnabled()
    {
        isCheckingForNPCs = NPCPanelManager.isCheckingNPCs;
        NavigationPanel.OnNavigateForwardClick = RequestTradingForCurrentItem;
    }

    protected override void HandleDisabled()
    {
        CancelCalls();
        SoundManager.instance.speechSource.Stop();
        NavigationPanel.OnNavigateForwardClick -= RequestTradingForCurrentItem;
        if (isCheckingForNPCs && !NPCPanelManager.isCheckingNPCs)
            NPCPanelManager.ToggleNPCs?.Invoke(true);
    }

    private void HandleTap(int place)
    {
        var isDoubleTap = place == targetItemListOrdinal && Clock.RealTime - lastTapTime < DOUBLE_TAP_SECONDS;
        lastTapTime = Clock.RealTime;
        Select(place);
        if (isDoubleTap)
            RequestTradingForCurrentItem();
    }

    private void HandleOffer(SaleDetails sale)
    {
        var ware = itemTile.Icon;
        var outcome = visit.Close(sale);
        if (outcome.Refusal is { } refusal)
            ShowRefusal(refusal, outcome.RefusalSeconds);
        else
            ShowDealReaction(sale, outcome, ware);
        Select(visit.FirstStockedPlace(targetItemListOrdinal));
    }

    private void ShowQuickViewCurrentItem()
    {
        if (Selection is { } stack)
            QuickView.instance.Show(stack.itemDetails, showContentsIfContainer: false);
    }

    private void Select(int place)
    {
        targetItemListOrdinal = place;
        Refresh();
    }

    private void Refresh()
    {
        var stack = Selection;
        foreach (var (place, slot) in inventorySlots.Index())
        {
            var isSelected = stack is not null && place == targetItemListOrdinal;
            slot.Show(visit.Stacks.ElementAtOrDefault(place), isSelected, hasRoomForPrice: visit.Stacks.Count <= 9);
        }
        (offers.IsInteractive, offers.Opacity) = (!visit.IsEnding, visit.IsEnding ? .5f : 1);
        (itemPanel.IsActive, note.IsActive, sortOrder.IsActive) = (stack is not null, stack is null, stack is not null);
        if (stack is null)
        {
            note.Text = visit.IsEnding ? $"{npc.displayName} has to be getting on." : "Nothing there but the counter.";
            NavigationPanel.HideForwardButton?.Invoke();
            return;
        }

        var item = stack.itemDetails;
        item.DisplayItem(itemTile, itemName);
        (itemTile.Count, itemType.Text) = ($"x{stack.quantity}", item.displayableItemTypeWithQuality);
        itemDetails.Text = item.GetComparisonDisplayDetails(null).ReplaceLineEndings("  ");
        itemPrice.Text = $"{BrindlemarkUtils.MoneyString(item.itemPrice)} gp";
        itemPrice.Colour = TradingVisit.PurseOfBuyer(npc, visit.Operation) < item.itemPrice
            ? Tone.Loss
            : Tone.BrassLight;
        var caption = visit.IsCustomerBuying
            ? NavigationPanel.FORWARDCAPTION_SellItem
            : NavigationPanel.FORWARDCAPTION_BuyItem;
        NavigationPanel.ShowForwardButton?.Invoke(false, caption);
    }
}
