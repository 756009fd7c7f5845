/*
 * Runs the shop shelves through static delegates that Init fills, so other code can ask for a
 * redraw or drive a hold without a reference to the window. Each boost tick advances the sales in
 * ShelfSales, and every change to stock or shelves ends in DisplayShopItems, which has the views
 * read their state again. A tap on a bare place leads to a hint or a purchase, a sold shelf goes
 * through Collect, and a held one runs the timer in HandleSellingItemShop.
 */
namespace Brindlemark.Game.Ui.Shop;

/// <summary>The shelves: collect what has sold, hold a stack to take it back, buy another shelf.</summary>
public sealed partial class ShopWindow : InitializeableComponent
{
    public const string RETURNING_STRING = "Sale Cancelled in {0}s";
    public const string CANCEL_SELLING_HOLD_TIME = "SellTime";
    public const string HOW_TO_FILL =
        "Shelves are filled from the Inventory: pick something there and press Sell.";

    /// <summary>A finger that comes down on a bare place may be on its way to what has sold.</summary>
    private const float SWEEP_SECONDS = .3f;

    /// <summary>
    /// Only refreshes the views, and only while the window is shown; invoking it does not open the
    /// shop.
    /// </summary>
    public static Action? DisplayShop;

    /// <summary>Runs the timer of a held shelf on by some seconds; true once it has been held long enough.</summary>
    public static Func<ShopSellingItemAction, float, bool>? RequestSellShopItemAction;

    /// <summary>Raised after an attempt to take a stack back, and just before a collected shelf is emptied.</summary>
    public static Action<ShopItemView>? SellingShopItemListeners;
    public static Action<ShopItemView>? SoldShopItemListeners;

    public int slotsToDisplay = 30;
    public int coinsToIssue = 5;

    /// <summary>
    /// Seconds of the current hold, set back to zero by StartSelling.
    /// </summary>
    private float timeSpentSelling;
    /// <summary>
    /// Read from the preferences at each StartSelling, with 3 seconds when nothing is stored, so a
    /// changed setting counts from the next hold.
    /// </summary>
    private float sellTimeRequired;

    public override void Init()
    {
        BuildTree();
        DisplayShop += DisplayShopItems;
        RequestSellShopItemAction += HandleSellingItemShop;
        GameManager.OnBoostTick += OnSellingTick;
    }

    protected override void HandleEnabled() => DisplayShopItems();

    /// <summary>
    /// Sales advance while the window is closed too; the redraw is then skipped, and HandleEnabled
    /// catches up on the next opening.
    /// </summary>
    private void OnSellingTick()
    {
        if (ShelfSales.Tick(ShopItemView.ShopSellingSpeed))
            GameManager.instance.CheckMainMenuOverlays();
        DisplayShopItems();
    }

    /// <summary>
    /// The hint waits SWEEP_SECONDS so that Collect can still cancel it when the same finger goes
    /// on to a sold shelf.
    /// </summary>
    private void HandleEmptyPlace(ShopItemView view)
    {
        SoundManager.instance.DoButtonClick();
        if (view.IsLocked)
            OfferShelf();
        else
            CallLater(TellHowToFill, SWEEP_SECONDS);
    }

    private void TellHowToFill()
    {
        // The window may have closed during the delay.
        if (IsShown)
            FloatingTextManager.RequestShowText?.Invoke(HOW_TO_FILL, keepStatic: true);
    }

    /// <summary>
    /// Needs a view with stock. The takings are read first because the coins and the floating text
    /// use them after Clear has emptied the shelf.
    /// </summary>
    private void Collect(ShopItemView view)
    {
        // Cancels by method name, so it must name the method that HandleEmptyPlace passes to
        // CallLater.
        CancelCall(nameof(TellHowToFill));
        var shelf = view.shopInventoryData!;
        var takings = shelf.Takings;
        SoundManager.instance.PlaySoundEffect(SoundManager.instance.shopItemCollect, Chance.Range(0.96f, 1.03f));
        ShelfSales.Book(shelf);
        SoldShopItemListeners?.Invoke(view);
        ShelfSales.Clear(shelf);

        var purse = GoldCoinReceiver.GetGoldCoinReceiver(GoldCoinReceiver.NAV_BAR_GOLD);
        CoinBurstManager.DoCoinBurst(view.WorldCentre, purse, coinsToIssue, takings);
        // With all the texts still in use, none is shown for this shelf; the money is booked
        // already.
        takingsTexts.Find(text => !text.IsActive)?.Show(view.WorldCentre, $"+{takings:N0} gp", Tone.BrassLight);
        DisplayShopItems();
        GameManager.instance.CheckMainMenuOverlays();
    }

    /// <summary>
    /// StartSelling resets the clock and then falls through, so its own seconds count as well. With
    /// 3 seconds required, 1.4 spent gives the caption 3 - 1 = 2 and a share of about .47; at 3.0
    /// the timer hides and the result is true. StopSelling hides it and returns false.
    /// </summary>
    private bool HandleSellingItemShop(ShopSellingItemAction action, float seconds)
    {
        if (action == ShopSellingItemAction.StopSelling)
            return sellingTimer.IsActive = false;
        if (action == ShopSellingItemAction.StartSelling)
        {
            (timeSpentSelling, sellTimeRequired) = (0, Preferences.GetFloat(CANCEL_SELLING_HOLD_TIME, 3));
            if (views.Find(view => view.isHoldingDown) is { shopInventoryData: { } shelf } held)
            {
                (heldName.Text, heldPrice.Text) = (shelf.itemDetails.displayName, $"{shelf.Takings:N0} gp");
                sellingTimer.Place = TimerPlaceFor(held);
            }
        }
        timeSpentSelling += seconds;
        sellingTimerFiller.Caption = string.Format(RETURNING_STRING, sellTimeRequired - MathF.Floor(timeSpentSelling));
        sellingTimerFiller.Share = Maths.InverseLerp(0, sellTimeRequired, timeSpentSelling);
        sellingTimer.IsActive = timeSpentSelling < sellTimeRequired;
        return !sellingTimer.IsActive;
    }

    private void OnItemSelectedWhileSelling(ShopItemView view)
    {
        if (view.shopInventoryData is { } shelf && PlayerData.instance.ReturnShopItemToInventory(shelf))
            SoundManager.instance.DoItemPickUp();
        else
            SoundManager.instance.DoCantDoThatSound();
        DisplayShopItems();
        SellingShopItemListeners?.Invoke(view);
    }

    private void OfferShelf()
    {
        var price = GameManager.instance.priceNextShopSlot;
        DialogBox.RequestShowDialog?.Invoke("Purchase Slot", "Buy Shop Slot?", DialogBox.LOCKED_SPRITE, new()
        {
            buttonColor = DialogBox.BUTTON_COLOR_GREEN, spriteId = DialogBox.COINICON_SPRITE, caption = $"{price:N0}",
            buttonCallback = () => BuyShelf(price),
        });
    }

    /// <summary>
    /// The price is the one shown in the question. After a refusal OfferShelf reads the current
    /// price afresh.
    /// </summary>
    private void BuyShelf(long price)
    {
        if (!ShelfSales.TryBuyShelf(price))
        {
            // A dialog's button answers once for each question, so the question is put again.
            OfferShelf();
            DisplayErrorMessage.Request(DisplayErrorMessage.NOT_ENOUGH_GOLD);
            return;
        }
        SoundManager.instance.DoGoldComingIn();
        DisplayShopItems();
        // The last owned shelf sits at the owned count less one, so with 6 owned the view at index
        // 5 pops; an index without a view is passed over.
        views.ElementAtOrDefault(PlayerData.instance.shopOwnedSlots - 1)?.Pop(1.3f, .4f);
        DialogBox.RequestCloseDialog?.Invoke();
    }

    private void DisplayShopItems()
    {
        if (IsShown)
            views.ForEach(view => view.Refresh());
    }
}
