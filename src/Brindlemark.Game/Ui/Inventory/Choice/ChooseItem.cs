/*
 * Shows any list of items or recipes that a caller sends through OnRequestDisplayItems.
 * DisplayListOfItems stores the request, applies the sort order remembered for its title, fills
 * the rows and pushes the caller's game state. The caller's list is sorted in place, and a press
 * reports a position in it, so the caller looks its entry up in that same list. This class never
 * pops the state itself; that is left to the callbacks.
 */
namespace Brindlemark.Game.Ui.Inventory;

/// <summary>The one screen on which the player picks from a list of items or recipes.</summary>
public sealed partial class ChooseItem : InitializeableComponent, IBarScreen
{
    public const string HEADING_CRAFT_ITEMS = "Craft Items";
    public const string HEADING_KNOWN_ITEMS = "Known Items";

    /// <summary>Followed by the title: each list remembers its own order.</summary>
    private const string ORDER_PREFERENCE = "CHOOSE_ITEM";

    /// <summary>A longer list needs the wall where the workshop's shelf hangs.</summary>
    private const int ROWS_ABOVE_SHELF = 4;

    /// <summary>
    /// Null until Init has subscribed, so callers invoke it with a null check.
    /// </summary>
    public static ItemChoiceRequest? OnRequestDisplayItems;

    /// <summary>
    /// The caller's own list, not a copy: each sorting reorders it for the caller as well.
    /// </summary>
    private List<ChooseItemEntryData> currentList = [];
    private GameState shownState;
    /// <summary>
    /// Has an effect only if the list holds an entry; headerCount stays 0 for an empty one.
    /// </summary>
    private bool firstItemIsInitialSelection;
    private bool allowNullSelection;
    private bool isDisplayingQuantityInsteadOfLevel;
    private bool isDisplayingQualityAtStartOfDescription;
    private Action<int>? currentSelectedItemCallback;
    private Action<int>? currentSelectedItemLeftCallback;
    private Action? noSelectionCallback;

    /// <summary>
    /// An empty list offers no "nothing" choice, even if the request allows it.
    /// </summary>
    BarOffer IBarScreen.Offer => new(null, allowNullSelection && currentList.Count > 0 ? HandleNoSelection : null,
        shownState == GameState.ChooseItemToEquip ? NavigationPanel.FORWARDCAPTION_EquipNothing : "Nothing");

    /// <summary>How many entries at the start stand above the list and stay out of the sorting.</summary>
    private int headerCount => firstItemIsInitialSelection && currentList.Count > 0 ? 1 : 0;

    /// <summary>
    /// Sorts in place, leaving some entries at the start where they are; equal keys keep their order.
    /// </summary>
    public static void CreateSortedList(List<ChooseItemEntryData> entries, ChooseItemSortBy order, int fixedEntries = 0)
    {
        // Runs lazily, so it has to be read into a new list before the entries change. The number
        // of fixed entries must lie between 0 and the list's count, or RemoveRange below throws.
        var free = entries.Skip(fixedEntries);
        // An order that matches no case leaves the entries as they are.
        List<ChooseItemEntryData> sorted =
        [
            .. order switch
            {
                ChooseItemSortBy.nameASC => free.Order(new ChooseItemEntryDataSortByName()),
                ChooseItemSortBy.nameDESC => free.OrderDescending(new ChooseItemEntryDataSortByName()),
                ChooseItemSortBy.levelASC => free.Order(new ChooseItemEntryDataSortByLevel()),
                ChooseItemSortBy.levelDESC => free.OrderDescending(new ChooseItemEntryDataSortByLevel()),
                ChooseItemSortBy.priceASC => free.OrderBy(entry => entry.price),
                ChooseItemSortBy.priceDESC => free.OrderByDescending(entry => entry.price),
                ChooseItemSortBy.qualityASC => free.OrderBy(entry => entry.quality),
                ChooseItemSortBy.qualityDESC => free.OrderByDescending(entry => entry.quality),
                _ => free,
            },
        ];
        // The sorted entries are all those after the fixed ones, so this cuts the whole tail. With
        // one fixed entry, C, B, A gives the sorted tail A, B; two entries are removed from index
        // 1, and the list ends as C, A, B.
        entries.RemoveRange(fixedEntries, sorted.Count);
        entries.AddRange(sorted);
    }

    public override void Init()
    {
        BuildTree();
        // Comes after BuildTree because the handler writes to the nodes at once.
        OnRequestDisplayItems += DisplayListOfItems;
    }

    /// <summary>
    /// Runs both for a new request and when the player picks an order. The index is the drop-down's
    /// option and the ChooseItemSortBy value at once, so the options must stand in the order of
    /// that enum.
    /// </summary>
    public void DisplaySortedList(int sortIndex)
    {
        // The key is made from the sign's title, so the title has to be set before this runs.
        // "Craft Items" is kept under "CHOOSE_ITEMCraft Items".
        Preferences.SetInt(ORDER_PREFERENCE + room.Sign.Title, sortIndex);
        sortOrder.SelectedIndex = sortIndex;
        CreateSortedList(currentList, (ChooseItemSortBy)sortIndex, headerCount);

        headerPlace.IsActive = headerCount > 0;
        // Filled after sorting, though its entry does not move: headerCount kept it at index 0.
        if (headerCount > 0) FillHeader();
        // Refilled first, or scrolling would ask for rows of the list before.
        itemEntryPool.Refill(currentList.Count - headerCount);
        itemEntryPool.ScrollToTop();
    }

    /// <summary>
    /// The event is static, so the handler is attached only while the screen is enabled; a hidden
    /// one must not sort its list or overwrite its stored order.
    /// </summary>
    protected override void HandleEnabled() => RuzizuDropDown.OnOptionSelected += DisplaySortedList;

    protected override void HandleDisabled() => RuzizuDropDown.OnOptionSelected -= DisplaySortedList;

    /// <summary>
    /// The fields are set before anything is drawn, since the sorting, headerCount and the row
    /// fillers read them.
    /// </summary>
    private void DisplayListOfItems(
        GameState state, string title, List<ChooseItemEntryData> entries, Action<int>? onSelect, Action<int>? onIcon,
        bool firstIsCurrent, bool allowNoSelection, Action? onNoSelection, ItemInstance? comparisonItem,
        string emptyText, bool leadWithQuality, bool showQuantity)
    {
        (shownState, currentList) = (state, entries);
        (currentSelectedItemCallback, currentSelectedItemLeftCallback, noSelectionCallback) =
            (onSelect, onIcon, onNoSelection);
        (firstItemIsInitialSelection, allowNullSelection) = (firstIsCurrent, allowNoSelection);
        (isDisplayingQualityAtStartOfDescription, isDisplayingQuantityInsteadOfLevel) = (leadWithQuality, showQuantity);

        // Must come before the sorting below, which uses the title as its preference key.
        room.Sign.Title = title;
        room.Look = state switch
        {
            GameState.ChooseItemToCraft => RoomLook.Crafters,
            GameState.ChooseItemToEquip => RoomLook.Heroes,
            _ => RoomLook.Inventory,
        };
        DisplaySortedList(Preferences.GetInt(ORDER_PREFERENCE + title));
        // Counts all entries, the header's too: four leave the shelf visible in a crafting list, a
        // fifth hides it.
        toolShelf.IsActive = state == GameState.ChooseItemToCraft && entries.Count <= ROWS_ABOVE_SHELF;
        // The pool leaves the header out, so a list holding nothing but the current choice shows
        // no sorting. A single row below it shows the drop-down but no count; two rows give "2
        // items".
        sortOrder.IsActive = itemEntryPool.Count > 0;
        textCount.Text = itemEntryPool.Count > 1 ? $"{itemEntryPool.Count} items" : "";
        (emptyNotice.Label.Text, emptyNotice.IsActive) =
            (emptyText, entries.Count == 0 && emptyText.Length > 0);

        // Pushed last, when the tree already shows the new list.
        GameManager.instance.PushGameStateToStack(state);
    }

    private void HandleNoSelection() => noSelectionCallback?.Invoke();

    private void FillHeader()
    {
        // Position 0 makes a press on the header report the first entry, as for any other row.
        // Setup turns the level shield on again, so HideLevel has to follow it.
        headerItem.Setup(currentList[0], 0, false, false);
        headerItem.ActionMark = "check";
        if (isDisplayingQuantityInsteadOfLevel) headerItem.HideLevel();
    }

    private void FillRow(ChooseItemEntry row, int index)
    {
        // Turns a row of the list into a position in currentList. With a header, row 0 shows entry
        // 1; without one, both numbers agree.
        var position = index + headerCount;
        row.Setup(currentList[position], position, isDisplayingQualityAtStartOfDescription,
            isDisplayingQuantityInsteadOfLevel);
        // Set on each fill, because a row may have served a list of another kind before.
        row.ActionMark = shownState == GameState.ChooseItemToCraft
            ? Sprites.IconOf(GUITheme.instance.iconCraftingAvailable)
            : "check";
    }
}
