namespace Brindlemark.Game.Ui.Shop;

public sealed partial class ShopWindow : InitializeableComponent
{
    public static Action? DisplayShop;
}
