/*
 * Carries out the forward action on the selected stack: a sale or a discard, according to
 * selectedItemMode. The bar's button and a double tap both reach HandleForward; the request
 * methods then get their stack from StackToPartWith, which shows a refusal if there is one. The
 * change itself waits for the sale or dialog callback and ends in DisplayList, which gets the
 * ordinal so that the selection can move on when the stack is gone. SelectedStack is null in any
 * game state but Inventory, so requests made then do nothing.
 */
using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Ui.Inventory;

public sealed partial class InventoryWindow
{
    public bool disableDoubleTapSelling;

    /// <summary>
    /// Without a selected stack the handler is null, but the caption is still given.
    /// </summary>
    BarOffer IBarScreen.Offer => new(null, SelectedStack is null ? null : HandleForward, IsDiscarding
        ? NavigationPanel.FORWARDCAPTION_DiscardItem
        : NavigationPanel.FORWARDCAPTION_SellItem);

    private bool IsDiscarding => selectedItemMode == InventorySelectedItemMode.Discarding;

    /// <summary>None while another window stands in front.</summary>
    private ItemQuantity? SelectedStack => GameManager.instance.gameState == GameState.Inventory
        && currentSelection?.itemQuantity is { isEmpty: false } stack ? stack : null;

    public void DisableDoubleTapSelling() => disableDoubleTapSelling = true;

    public void EnableDoubleTapSelling() => disableDoubleTapSelling = false;

    public override void OnItemDoubleTapCallback(InventoryItemView view)
    {
        // The selection must be set first, because HandleForward acts on the selected stack and
        // not on the view.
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
        ShopWindow.DisplayShop?.Invoke();
        CheckStorage();
    }

    /// <summary>
    /// Searches from the current ordinal on, so the stack that was on offer stays selected if its
    /// place is still filled.
    /// </summary>
    public void SaleCancelled(SaleDetails sale) => SetupInventoryForwardNavigation();

    public void RequestDiscardCurrentItem()
    {
        if (StackToPartWith(BagRules.DiscardRefusal) is not { } stack) return;

        // The ordinal is copied now because the button is pressed later, when
        // currentInventoryOrdinal may differ.
        var (kind, ordinal) = (stack.itemDetails.itemTemplate, currentInventoryOrdinal);
        // A single piece is named with "the" and the singular, three pieces with "3 x" and the
        // plural.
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
        if (IsDiscarding) RequestDiscardCurrentItem();
        else RequestSaleOfCurrentItem();
    }

    /// <summary>The selected stack, unless there is none or it must stay; then the player is told why.</summary>
    private ItemQuantity? StackToPartWith(Func<ItemInstance, Refusal?> refusalFor)
    {
        if (SelectedStack is not { } stack) return null;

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
