namespace Brindlemark.Game.Ui.Shop;

/// <summary>The phases of holding a shelf to take its stack back.</summary>
public enum ShopSellingItemAction
{
    StartSelling = 0,
    StopSelling = 1,
    ContinueSelling = 2,
}
