namespace Brindlemark.Game.Ui.Shop;

public sealed partial class TradingWindow : InitializeableComponent
{
    public static Action<NPC>? DisplayTradingForNPC;
}
