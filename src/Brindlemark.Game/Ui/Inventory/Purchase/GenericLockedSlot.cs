namespace Brindlemark.Game.Ui.Inventory;

/// <summary>A padlocked place that can be bought for gold.</summary>
public sealed class GenericLockedSlot : Pressable
{
    public long price;
    public Action? purchaseAction;
    public GameState purchasingGameState;

    private readonly Picture ground;

    public GenericLockedSlot()
    {
        ground = Add(new Picture());
        imageBackground = Add(new Slot { Colour = GUITheme.instance.shopLockedSlotBackground.Colour });
        imageForeground = Add(new Picture { Place = Place.Fractions(.25f, .14f, .75f, .64f) });
        OnClick = () => purchaseAction?.Invoke();
        ShowLockedShop();
    }

    public Slot imageBackground { get; }
    public Picture imageForeground { get; }

    /// <summary>Without a purchase action the place is not on offer yet, and shows no price.</summary>
    public void Setup(
        long slotPrice, Action? onPurchase, GameState gameState, Sprite? background = null, Sprite? foreground = null)
    {
        (price, purchaseAction, purchasingGameState) = (slotPrice, onPurchase, gameState);
        imageBackground.Price = onPurchase is null ? "" : $"{slotPrice:N0} gp";
        if (background is not null) ground.Sprite = background;
        if (foreground is not null) (imageForeground.Sprite, imageBackground.Mark) = (foreground, "");
    }

    public void HandlePointerDown() => Click();

    public void ShowLockedShop() =>
        (imageForeground.Sprite, imageBackground.Mark) =
            (null, Sprites.IconOf(GUITheme.instance.inventorySlotLockedSymbol));

    public void SetSlotType() => ShowLockedShop();
}
