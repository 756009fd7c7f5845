namespace Brindlemark.Game.Ui.Inventory;

/// <summary>Asks whether to buy a slot for a price in gold.</summary>
public sealed partial class GenericPurchaseSlotPanel : InitializeableComponent
{
    public static Action<int, Action, GameState>? OnShowPurchaseWindow;
}
