namespace Brindlemark.Game.Ui.Shop;

public sealed partial class ShopItemView : Node
{
    public static float ShopSellingSpeed = 1;
}
