namespace Brindlemark.Game.Ui.Inventory;

/// <summary>
/// Asks whether to buy a slot for a price in gold; the bar's buttons answer. Nothing in the game opens it: the bags and
/// the shelves ask in a dialog.
/// </summary>
public sealed class GenericPurchaseSlotPanel : InitializeableComponent, IBarScreen
{
    public static Action<int, Action, GameState>? OnShowPurchaseWindow;

    public int priceToPurchase = 500;

    private readonly Picture imageItem = new() { Width = 220, Height = 220 };
    private readonly Amount textGold = new() { Name = "Gold", Style = TextStyle.Figure };
    private Action? purchaseAction;

    BarOffer IBarScreen.Offer => new(NavigateBackward, NavigateForward, "Buy");

    public override void Init()
    {
        IsActive = false;
        OnShowPurchaseWindow += ShowPurchaseDetails;
        Add(new OverlayWindow
        {
            Title = "Purchase Slot",
            Content =
            [
                new Column
                {
                    Gap = 32, Align = Alignment.Centre,
                    Children = [imageItem, new ThemedText { Text = "Room for one thing more." }, textGold],
                },
            ],
        });
    }

    public void ShowPurchaseDetails(int amount, Action onPurchase, GameState newGameState)
    {
        (priceToPurchase, purchaseAction) = (amount, onPurchase);
        (imageItem.Sprite, textGold.Text) = (GUITheme.instance.shopLockedItem, $"{amount}");
        GameManager.instance.PushGameStateToStack(newGameState);
        IsActive = true;
        MoveToFront();
    }

    public void NavigateForward()
    {
        if (PlayerData.instance.gold < priceToPurchase)
        {
            DisplayErrorMessage.Request(DisplayErrorMessage.NOT_ENOUGH_GOLD, 1.2f);
            return;
        }

        purchaseAction?.Invoke();
        CloseDialog();
    }

    public void NavigateBackward() => CloseDialog();

    public void CloseDialog()
    {
        IsActive = false;
        GameManager.instance.PopGameStateFromStack();
    }
}
