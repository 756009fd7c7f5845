namespace Brindlemark.Game.Ui.Inventory;

public sealed partial class InventoryWindow
{
    /// <summary>
    /// Moves the first stack of the overflow storage back, if there is room, and says how many are left.
    /// </summary>
    public void CheckStorage()
    {
        if (BagRules.FetchFromStorage())
        {
            SoundManager.instance.DoStorageCleared();
            FloatingIconText.ShowFloatingIconText(
                FloatingIconText.STORAGE_SPRITE, "An item was recovered from storage!");
            DisplayList(true, -1);
        }

        var left = PlayerData.instance.storage.Count;
        textStorage.Text = left == 0 ? "" : $"{left} item{(left == 1 ? "" : "s")} in storage";
    }

    public override void RequestBuySlot(InventoryItemView? view) =>
        AskToBuySlot($"{GameManager.instance.priceNextInventorySlot:N0}");

    /// <summary>Appends a padlocked tile of its own to the grid.</summary>
    public override void AddLockedInventoryItem() =>
        containerTransform.Add(new GenericLockedSlot { Name = $"locked_{lockedCount++}" }).Setup(
            GameManager.instance.priceNextInventorySlot,
            () => AskToBuySlot($"{GameManager.instance.priceNextInventorySlot}"),
            GameState.BuyInventorySlot);

    private void AskToBuySlot(string price) => DialogBox.RequestShowDialog?.Invoke(
        "Purchase Slot", "Buy Inventory Slot?", DialogBox.LOCKED_SPRITE,
        new DialogButtonSpecification
        {
            caption = price, spriteId = DialogBox.COINICON_SPRITE, buttonColor = DialogBox.BUTTON_COLOR_GREEN,
            buttonCallback = BuySlot,
        });

    private void BuySlot()
    {
        if (BagRules.BuyPlace() is { } refusal)
        {
            refusal.Show();

            // A dialog's button acts only once, and the gold may yet come in.
            RequestBuySlot(null);
            return;
        }

        SoundManager.instance.DoGoldComingIn();
        PagingWidgetHasBeenSelected((PlayerData.instance.inventory.Count - 1) / pageSize);
        DialogBox.RequestCloseDialog?.Invoke();
    }
}
