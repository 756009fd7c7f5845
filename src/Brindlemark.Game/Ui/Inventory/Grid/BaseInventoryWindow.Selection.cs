namespace Brindlemark.Game.Ui.Inventory;

public abstract partial class BaseInventoryWindow
{
    public InventoryItemView? currentSelection;
    public string currentItemName = "";

    /// <summary>The selected stack's position in the shown list; -1 for none.</summary>
    public int currentInventoryOrdinal = -1;

    /// <summary>
    /// Selects the first stack from an ordinal on (for -1, from the selection on), or else the page's first. It passes
    /// over unique things, unless there is nothing else, so that none is sold or discarded in passing.
    /// </summary>
    public void SelectFirstNonEmptyItem(int minOrdinal)
    {
        var from = minOrdinal >= 0 ? minOrdinal : currentInventoryOrdinal;
        var hasOthers = currentInventoryList?.Exists(stack => IsFilled(stack) && !stack.itemDetails.isUnique) == true;
        var filled = inventorySlots.FindAll(view => IsFilled(view.itemQuantity)
            && (!hasOthers || !view.itemQuantity!.itemDetails.isUnique
                || view.inventoryOrdinal == currentInventoryOrdinal));
        if (filled is []) ClearDisplayItem();
        else OnItemSelectedCallback(filled.Find(view => view.inventoryOrdinal >= from) ?? filled[0]);
    }

    public void OnItemSelectedCallback(InventoryItemView view)
    {
        currentSelection?.isSelected = false;
        (currentSelection, currentInventoryOrdinal) = (view, view.inventoryOrdinal);
        currentItemName = view.itemQuantity?.itemDetails.itemName ?? "";
        DisplaySelectedItem(view);
    }

    public virtual void OnItemDoubleTapCallback(InventoryItemView view) => OnItemSelectedCallback(view);

    public virtual void DisplaySelectedItem(InventoryItemView view)
    {
        var stack = IsFilled(view.itemQuantity) ? view.itemQuantity : null;
        ShowSelectionFrameAroundEntry(view);
        detailPanel.Show(stack, showIndividualPrice, isPageEmpty: itemCount == 0);
    }

    public void ShowSelectionFrameAroundEntry(InventoryItemView view) => view.isSelected = true;

    public virtual void HideSelectedItem() => detailPanel.Show(null, showIndividualPrice, isPageEmpty: itemCount == 0);

    public void ClearDisplayItem()
    {
        HideSelectedItem();
        currentSelection?.isSelected = false;
        (currentSelection, currentItemName, currentInventoryOrdinal) = (null, "", -1);
    }

    /// <summary>Switches between the price of one and that of the whole stack.</summary>
    public void ChangePriceDisplay()
    {
        showIndividualPrice = !showIndividualPrice;
        if (currentSelection is not null) DisplaySelectedItem(currentSelection);
    }

    public void ShowQuickViewCurrentItem() => currentSelection?.DoQuickView();

    /// <summary>Gives the bar's forward button a stack to act on.</summary>
    public virtual void SetupInventoryForwardNavigation() => SelectFirstNonEmptyItem(-1);
}
