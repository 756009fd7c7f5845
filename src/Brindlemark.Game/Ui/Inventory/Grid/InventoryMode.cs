namespace Brindlemark.Game.Ui.Inventory;

/// <summary>What the places beyond a list's end are.</summary>
public enum InventoryMode
{
    /// <summary>They are for sale.</summary>
    Locked = 0,

    /// <summary>They cannot be used, and nor can empty ones beyond the carry limit.</summary>
    Unavailable = 1,
}
