namespace Brindlemark.Game.Ui.Inventory;

/// <summary>What the forward button and a double tap do with the selected stack.</summary>
public enum InventorySelectedItemMode
{
    Selling = 0,
    Discarding = 1,
}
