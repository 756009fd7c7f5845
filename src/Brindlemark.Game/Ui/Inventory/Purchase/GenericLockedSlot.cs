namespace Brindlemark.Game.Ui.Inventory;

/// <summary>A padlocked place that can be bought for gold.</summary>
public sealed class GenericLockedSlot : Pressable
{
    public long price;
    public Action? purchaseAction;
    public GameState purchasingGameState;

    public GenericLockedSlot()
    {
        imageBackground = Add(new Slot());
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
        if (background is not null) (Find<Picture>() is { Name: "Ground" } ground ? ground : AddGround()).Sprite = background;
        if (foreground is not null) (imageForeground.Sprite, imageBackground.Mark) = (foreground, "");
    }

    public void HandlePointerDown() => Click();

    public void ShowLockedShop() =>
        (imageForeground.Sprite, imageBackground.Mark) = (null, Sprites.IconOf(GUITheme.instance.inventorySlotLockedSymbol));

    public void SetSlotType() => ShowLockedShop();

    private Picture AddGround()
    {
        var ground = Add(new Picture { Name = "Ground" });
        ground.MoveToBack();
        return ground;
    }
}
