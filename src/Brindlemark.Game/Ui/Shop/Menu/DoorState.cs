namespace Brindlemark.Game.Ui.Shop;

/// <summary>Where a door is in its swing.</summary>
public enum DoorState
{
    closed = 0,
    closing = 1,
    open = 2,
    opening = 3,
}
