/*
 * Draws one page of currentInventoryList into a fixed set of slot views and keeps the selection in
 * step. Init builds the views; enabling draws the page and picks a stack. Disabling drops the
 * selection and the list, so the list must be set again before the next enabling for a page to be
 * drawn. Paging, sorting and refreshing all end in DisplayList, which has DrawSlot fill each view
 * and then restores or moves the selection. That selection is held as a position in the whole
 * list, not on the page.
 */
namespace Brindlemark.Game.Ui.Inventory;

/// <summary>A paged grid over a list of slots that it does not own, with one stack selected and described.</summary>
public abstract partial class BaseInventoryWindow : InitializeableComponent
{
    public const int MAX_USABLE_INVENTORY_SLOTS = 999;

    public readonly int pageSize = 30;
    public int maxPages = 3;
    public int currentPage;
    public int maxUsableItemCount = 30;
    public InventoryMode inventoryMode;
    public InventorySelectedItemMode selectedItemMode;
    public bool showIndividualPrice = true;

    /// <summary>None while the screen is hidden.</summary>
    public List<ItemQuantity>? currentInventoryList;

    // What the page last drawn holds.
    public int emptyCount;
    public int lockedCount;
    public int itemCount;

    protected readonly List<InventoryItemView> inventorySlots = [];
    protected readonly List<PagingWidget> widgets = [];

    public override void Init()
    {
        BuildTree();
        widgets.ForEach(widget => widget.Init());
    }

    public virtual void HandleEnabling()
    {
        // The delegate is static, so HandleDisabling must take this off again, or the hidden
        // window would go on being called and kept in memory.
        RuzizuDropDown.OnOptionSelected += DisplaySortedList;
        sortOrder.SelectedIndex = -1;
        PagingWidgetHasBeenSelected(Math.Clamp(currentPage, 0, maxPages - 1));
        SetupInventoryForwardNavigation();
    }

    public virtual void HandleDisabling()
    {
        ClearDisplayItem();
        RuzizuDropDown.OnOptionSelected -= DisplaySortedList;
        currentInventoryList = null;
    }

    /// <summary>Sorts the list itself, so the order stays.</summary>
    public void DisplaySortedList(int sortIndex)
    {
        if (currentInventoryList is null) return;

        BrindlemarkUtils.CreateSortedList(currentInventoryList, (ChooseItemSortBy)sortIndex);
        // Needed when the order came from OnOptionSelected, which leaves this drop-down untouched.
        // SelectOption would not do here, as it invokes this method again, without end.
        sortOrder.SelectedIndex = sortIndex;
        DisplaySortedList();
    }

    public void DisplaySortedList() => DisplayList(true, -1);

    /// <summary>
    /// Draws the page. The selection survives by its ordinal; a lost one moves on to the next stack if asked.
    /// </summary>
    public virtual void DisplayList(bool selectFirstItem, int lastSoldOrdinal)
    {
        if (currentInventoryList is not { } list) return;
        // An ordinal of -1 or past the end yields null here, so a selection whose stack is gone is
        // cleared before the page is drawn.
        if (!IsFilled(list.ElementAtOrDefault(currentInventoryOrdinal))) ClearDisplayItem();

        lockedCount = itemCount = emptyCount = 0;
        foreach (var (position, view) in inventorySlots.Index()) DrawSlot(view, position, list);

        if (inventorySlots.Find(view => view.inventoryOrdinal == currentInventoryOrdinal) is { } selected)
        {
            OnItemSelectedCallback(selected);
        }
        else if (selectFirstItem)
        {
            // Also reached when the selection lies on another page. With -1 the search starts at
            // the old ordinal: going from 5 to page 1 it takes the first candidate from 30 on;
            // going from 65 to page 0 nothing is that high, so the page's first is taken.
            SelectFirstNonEmptyItem(lastSoldOrdinal);
        }
    }

    public void ClearList() => inventorySlots.ForEach(view => view.isEmpty = true);

    public void RefreshInventory() => PagingWidgetHasBeenSelected(currentPage);

    public virtual void PagingWidgetHasBeenSelected(int page)
    {
        currentPage = page;
        DisplayList(true, -1);
    }

    public void NextPage() => PagingWidgetHasBeenSelected((currentPage + 1) % maxPages);

    /// <summary>
    /// Adding maxPages first keeps the remainder from going negative: from page 0 of 3, (0 + 3 - 1)
    /// % 3 = 2.
    /// </summary>
    public void PreviousPage() => PagingWidgetHasBeenSelected((currentPage + maxPages - 1) % maxPages);

    public abstract void RequestBuySlot(InventoryItemView? view);

    public abstract void AddLockedInventoryItem();

    protected override void HandleEnabled() => HandleEnabling();

    protected override void HandleDisabled() => HandleDisabling();

    private static bool IsFilled(ItemQuantity? stack) => stack is { isEmpty: false, itemDetails.isEmpty: false };

    private void DrawSlot(InventoryItemView view, int position, List<ItemQuantity> list)
    {
        var ordinal = pageSize * currentPage + position;
        var stack = list.ElementAtOrDefault(ordinal);
        view.isSelected = false;
        if (IsFilled(stack))
        {
            // itemCount holds the filled stacks drawn before this one on the page, so with a limit
            // of 20 the 21st is marked as not usable.
            var isCarried = itemCount < maxUsableItemCount;
            var joinsStackAtHome = isCarried && selectedItemMode == InventorySelectedItemMode.Discarding
                && PlayerData.instance.inventory.FindInventoryOrdinal(
                    stack!.itemDetails.templateUID, stack.itemDetails.itemQualityInt) >= 0;
            view.Setup(ordinal, stack, isCarried, joinsStackAtHome, OnItemSelectedCallback, OnItemDoubleTapCallback);
            view.Name = $"item_{itemCount++}";
        }
        else if (inventoryMode == InventoryMode.Unavailable
            && (ordinal >= list.Count || position >= maxUsableItemCount))
        {
            view.SetupUnavailable(ordinal);
            view.Name = $"unavailable_{(ordinal >= list.Count ? lockedCount++ : ++emptyCount)}";
        }
        else if (ordinal >= list.Count)
        {
            view.SetupLocked(ordinal, RequestBuySlot, RequestBuySlot);
            // Puts the price on the page's first padlock only; lockedCount starts from 0 at each
            // drawing.
            if (lockedCount == 0) view.imageBackground.Price = $"{GameManager.instance.priceNextInventorySlot:N0} gp";
            view.Name = $"locked_{lockedCount++}";
        }
        else
        {
            view.Setup(ordinal, null, true, false, null, null);
            view.Name = $"empty_{++emptyCount}";
        }
    }
}
