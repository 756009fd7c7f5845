namespace Brindlemark.Game.Ui.Shop;

/// <summary>The shelves: collect what has sold, hold a stack to take it back, buy another shelf.</summary>
public sealed partial class ShopWindow : InitializeableComponent
{
    public const string RETURNING_STRING = "Sale Cancelled in {0}s";
    public const string CANCEL_SELLING_HOLD_TIME = "SellTime";
    public const string HOW_TO_STOCK = "Pick something in the Inventory and press Sell to put it here.";

    public static Action? DisplayShop;

    /// <summary>Raised after an attempt to take a stack back, and after a shelf was collected.</summary>
    public static Action<ShopItemView>? SellingShopItemListeners;
    public static Action<ShopItemView>? SoldShopItemListeners;

    public int slotsToDisplay = 30;
    public int coinsToIssue = 5;

    private ShopItemView? heldView;
    private float timeSpentSelling;
    private float sellTimeRequired;

    public override void Init()
    {
        BuildTree();
        DisplayShop += Refresh;
        GameManager.OnBoostTick += OnSellingTick;
    }

    protected override void HandleEnabled() => Refresh();

    protected override void HandleDisabled() => EndHold();

    protected override void HandleFrame()
    {
        if (heldView is null)
            return;
        if (Input.IsPointerHeld)
            ContinueHold(heldView, Clock.FrameTime);
        else
            EndHold();
    }

    private void OnSellingTick()
    {
        if (ShelfSales.Tick(ShopItemView.ShopSellingSpeed))
            GameManager.instance.CheckMainMenuOverlays();
        Refresh();
    }

    private void HandlePress(ShopItemView view)
    {
        if (view.shopInventoryData is { IsSelling: true } shelf)
        {
            BeginHold(view, shelf);
        }
        else if (view.shopInventoryData is not null)
        {
            Collect(view);
        }
        else
        {
            SoundManager.instance.DoButtonClick();
            if (view.IsLocked)
                OfferShelf();
            else
                FloatingIconText.ShowFloatingIconText(
                    RoomLook.Inventory.Picture, HOW_TO_STOCK, false, true);
        }
    }

    private void HandleEnter(ShopItemView view)
    {
        if (Input.IsPointerHeld && heldView is null && view.shopInventoryData is { IsSold: true })
            Collect(view);
    }

    private void Collect(ShopItemView view)
    {
        SoundManager.instance.PlaySoundEffect(SoundManager.instance.shopItemCollect, Chance.Range(0.96f, 1.03f));
        var takings = ShelfSales.Collect(view.shopInventoryData!);
        var purse = GoldCoinReceiver.GetGoldCoinReceiver(GoldCoinReceiver.NAV_BAR_GOLD);
        CoinBurstManager.DoCoinBurst(view.WorldCentre, purse, coinsToIssue, takings);
        takingsTexts.Find(text => !text.IsActive)?.Show(view.WorldCentre, $"+{takings:N0} gp", Tone.BrassLight);
        SoldShopItemListeners?.Invoke(view);
        Refresh();
        GameManager.instance.CheckMainMenuOverlays();
    }

    private void BeginHold(ShopItemView view, ShopInventoryData shelf)
    {
        if (!ShelfSales.HasRoomToTakeBack(shelf))
        {
            SoundManager.instance.DoCantDoThatSound();
            view.Shake(8, .3f);
            return;
        }
        SoundManager.instance.DoButtonClick();
        (heldView, ShelfSales.heldShelf) = (view, shelf);
        (timeSpentSelling, sellTimeRequired) = (0, Preferences.GetFloat(CANCEL_SELLING_HOLD_TIME, 3));
        heldName.Text = shelf.itemDetails.displayName;
        heldPrice.Text = $"{shelf.Takings:N0} gp";
        sellingTimer.Place = TimerPlaceFor(view);
        sellingTimer.IsActive = true;
        ContinueHold(view, 0);
    }

    private void ContinueHold(ShopItemView view, float seconds)
    {
        timeSpentSelling += seconds;
        sellingTimerFiller.Caption = string.Format(RETURNING_STRING, sellTimeRequired - MathF.Floor(timeSpentSelling));
        sellingTimerFiller.Share = Maths.Clamp01(timeSpentSelling / sellTimeRequired);
        if (timeSpentSelling < sellTimeRequired)
            return;
        EndHold();
        if (view.shopInventoryData is { } shelf && PlayerData.instance.ReturnShopItemToInventory(shelf))
            SoundManager.instance.DoItemPickUp();
        else
            SoundManager.instance.DoCantDoThatSound();
        Refresh();
        SellingShopItemListeners?.Invoke(view);
    }

    private void EndHold() => (heldView, ShelfSales.heldShelf, sellingTimer.IsActive) = (null, null, false);

    private void OfferShelf()
    {
        var price = GameManager.instance.priceNextShopSlot;
        DialogBox.RequestShowDialog?.Invoke("Purchase Slot", "Buy Shop Slot?", DialogBox.LOCKED_SPRITE, new()
        {
            buttonColor = DialogBox.BUTTON_COLOR_GREEN, spriteId = DialogBox.COINICON_SPRITE, caption = $"{price:N0}",
            buttonCallback = () => BuyShelf(price),
        });
    }

    private void BuyShelf(long price)
    {
        if (!ShelfSales.TryBuyShelf(price))
        {
            // A dialog's button answers once for each question, so the question is put again.
            OfferShelf();
            DisplayErrorMessage.RequestShowError?.Invoke(DisplayErrorMessage.NOT_ENOUGH_GOLD, 1.5f);
            return;
        }
        SoundManager.instance.DoGoldComingIn();
        Refresh();
        views.ElementAtOrDefault(PlayerData.instance.shopOwnedSlots - 1)?.Pop(1.3f, .4f);
        DialogBox.RequestCloseDialog?.Invoke();
    }

    private void Refresh()
    {
        if (IsShown)
            views.ForEach(view => view.Refresh());
    }
}
