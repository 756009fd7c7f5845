namespace Brindlemark.Game.Ui.Pending;

/// <summary>The rooms that cannot be entered yet, and what the shopkeeper says at their doors.</summary>
public static class ClosedRooms
{
    /// <summary>Nothing for a room that is open.</summary>
    public static string? Excuse(string doorName) => doorName switch
    {
        _ => null,
    };
}
