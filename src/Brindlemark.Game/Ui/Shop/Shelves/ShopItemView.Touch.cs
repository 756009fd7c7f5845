/*
 * Turns touches on a shelf into sales requests. HandlePress sorts the press by the shelf's state,
 * and only a selling shelf begins a hold. BeginHold sends StartSelling, HandleFrame sends
 * ContinueSelling with the frame's time until the pointer lifts or the answer is true, and EndHold
 * sends StopSelling.
 */
using static Brindlemark.Game.Ui.Shop.ShopSellingItemAction;

namespace Brindlemark.Game.Ui.Shop;

public sealed partial class ShopItemView
{
    public bool isHoldingDown { get; private set; }

    protected override void HandleFrame()
    {
        if (!isHoldingDown)
            return;
        if (!Input.IsPointerHeld)
        {
            EndHold();
        }
        else if (ShopWindow.RequestSellShopItemAction?.Invoke(ContinueSelling, Clock.FrameTime) == true)
        {
            // Ended first, so the callback finds no held shelf.
            EndHold();
            CallbackOnClickWhenSelling?.Invoke(this);
        }
    }

    protected override void HandleDisabled()
    {
        // A view switched off in mid-hold still sends StopSelling and lets go of heldShelf.
        if (isHoldingDown)
            EndHold();
    }

    private void HandlePress()
    {
        if (shopInventoryData is not { } shelf)
            CallbackOnClickWhenEmpty?.Invoke(this);
        else if (shelf.IsSold)
            CallbackOnClickWhenSold?.Invoke(this);
        else
            BeginHold(shelf);
    }

    /// <summary>A finger drawn along the shelves collects them one after the other.</summary>
    private void HandleEnter()
    {
        if (Input.IsPointerHeld && shopInventoryData is { IsSold: true })
            CallbackOnClickWhenSold?.Invoke(this);
    }

    private void BeginHold(ShopInventoryData shelf)
    {
        // Checked before the hold begins, since the stack needs somewhere to go.
        if (!ShelfSales.HasRoomToTakeBack(shelf))
        {
            SoundManager.instance.DoCantDoThatSound();
            DisplayErrorMessage.RequestShowError?.Invoke(
                DisplayErrorMessage.INVENTORY_NOT_ENOUGH_SPACE, 1.5f, playSound: false);
            this.Shake(8, .3f);
            return;
        }
        (isHoldingDown, ShelfSales.heldShelf) = (true, shelf);
        ShopWindow.RequestSellShopItemAction?.Invoke(StartSelling, 0);
        SoundManager.instance.DoButtonClick();
    }

    private void EndHold()
    {
        (isHoldingDown, ShelfSales.heldShelf) = (false, null);
        ShopWindow.RequestSellShopItemAction?.Invoke(StopSelling, 0);
    }
}
