namespace Brindlemark.Game.Ui.Inventory;

public abstract partial class BaseInventoryWindow
{
    public InventoryItemView? currentSelection;
    public string currentItemName = "";

    /// <summary>The selected stack's position in the shown list; -1 for none.</summary>
    public int currentInventoryOrdinal = -1;

    /// <summary>Whether the bar's forward button is this screen's to show and hide.</summary>
    protected static bool ownsForwardButton => GameManager.instance.gameState == GameState.Inventory;

    /// <summary>
    /// Selects the first stack from an ordinal on (for -1, from the selection on), or else the page's first.
    /// </summary>
    public void SelectFirstNonEmptyItem(int minOrdinal)
    {
        var from = minOrdinal >= 0 ? minOrdinal : currentInventoryOrdinal;
        var filled = inventorySlots.FindAll(view => IsFilled(view.itemQuantity));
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
        detailPanel.Show(stack, showIndividualPrice);
        ShowForwardButton(stack is not null);
    }

    public void ShowSelectionFrameAroundEntry(InventoryItemView view) => view.isSelected = true;

    public virtual void HideSelectedItem() => detailPanel.Show(null, showIndividualPrice);

    public void ClearDisplayItem()
    {
        HideSelectedItem();
        currentSelection?.isSelected = false;
        (currentSelection, currentItemName, currentInventoryOrdinal) = (null, "", -1);
        ShowForwardButton(false);
    }

    /// <summary>Switches between the price of one and that of the whole stack.</summary>
    public void ChangePriceDisplay()
    {
        showIndividualPrice = !showIndividualPrice;
        if (currentSelection is not null) DisplaySelectedItem(currentSelection);
    }

    public void ShowQuickViewCurrentItem() => currentSelection?.DoQuickView();

    public virtual void SetupInventoryForwardNavigation() => SelectFirstNonEmptyItem(-1);

    private void ShowForwardButton(bool isWanted)
    {
        if (!ownsForwardButton) return;

        var caption = selectedItemMode == InventorySelectedItemMode.Discarding
            ? NavigationPanel.FORWARDCAPTION_DiscardItem
            : NavigationPanel.FORWARDCAPTION_SellItem;
        if (isWanted) NavigationPanel.ShowForwardButton?.Invoke(false, caption);
        else NavigationPanel.HideForwardButton?.Invoke();
    }
}
