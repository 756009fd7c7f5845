using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Ui.Inventory;

public sealed partial class InventoryWindow
{
    public bool disableDoubleTapSelling;

    public void DisableDoubleTapSelling() => disableDoubleTapSelling = true;

    public void EnableDoubleTapSelling() => disableDoubleTapSelling = false;

    public override void SetupInventoryForwardNavigation()
    {
        base.SetupInventoryForwardNavigation();
        if (ownsForwardButton) NavigationPanel.OnNavigateForwardClick = HandleForward;
    }

    public override void OnItemDoubleTapCallback(InventoryItemView view)
    {
        base.OnItemDoubleTapCallback(view);
        if (!disableDoubleTapSelling) HandleForward();
    }

    /// <summary>Asks how much of the selected stack goes on a shelf, and at what price.</summary>
    public void RequestSaleOfCurrentItem()
    {
        if (StackToPartWith(TradingVisit.SaleRefusal) is not { } stack) return;

        InventoryItemSelectedListeners?.Invoke(currentSelection!);
        if (PlayerData.instance.shopHasFreeSlot)
        {
            SellItemQuantity.StartSellingItem(
                currentInventoryOrdinal, stack, stack.quantity, null, NPCTradingOperation.NPCisSelling, SaleWentAhead,
                SaleCancelled);
        }
        else
        {
            DisplayErrorMessage.Request(DisplayErrorMessage.SHOP_FULL);
        }
    }

    public void SaleWentAhead(SaleDetails sale)
    {
        if (inventoryMode != InventoryMode.Locked) Log.Error("Invalid operation for MAIN INVENTORY!");
        PlayerData.instance.MoveInventoryToShop(
            sale.ordinal, sale.quantityOfItems, sale.attemptedUnitPrice, sale.baseSellTime, sale.baseExperience);
        DisplayList(true, sale.ordinal);
        SetupInventoryForwardNavigation();
        ShopWindow.DisplayShop?.Invoke();
        CheckStorage();
    }

    public void SaleCancelled(SaleDetails sale) => SetupInventoryForwardNavigation();

    public void RequestDiscardCurrentItem()
    {
        if (StackToPartWith(BagRules.DiscardRefusal) is not { } stack) return;

        var (kind, ordinal) = (stack.itemDetails.itemTemplate, currentInventoryOrdinal);
        var what = stack.quantity < 2 ? $"the {kind?.itemName}" : $"{stack.quantity} x {kind?.itemNamePlural}";
        var cancel = DialogButtonSpecification.Cancel();
        var discard = new DialogButtonSpecification
        {
            caption = "Discard", buttonColor = DialogBox.BUTTON_COLOR_GREEN,
            buttonCallback = () => Discard(stack, ordinal),
        };
        DialogBox.RequestShowDialog?.Invoke(
            "Confirm Discard", $" Discard {what}?", DialogBox.EXIT_DUNGEON_SPRITE, cancel, discard);
    }

    private void HandleForward()
    {
        if (selectedItemMode == InventorySelectedItemMode.Discarding) RequestDiscardCurrentItem();
        else RequestSaleOfCurrentItem();
    }

    /// <summary>The selected stack, unless there is none or it must stay; then the player is told why.</summary>
    private ItemQuantity? StackToPartWith(Func<ItemInstance, Refusal?> refusalFor)
    {
        if (!ownsForwardButton || currentSelection?.itemQuantity is not { isEmpty: false } stack) return null;

        var refusal = refusalFor(stack.itemDetails);
        refusal?.Show();
        return refusal is null ? stack : null;
    }

    private void Discard(ItemQuantity stack, int ordinal)
    {
        BagRules.Discard(stack);
        DialogBox.RequestCloseDialog?.Invoke();
        DisplayList(true, ordinal);
    }
}
