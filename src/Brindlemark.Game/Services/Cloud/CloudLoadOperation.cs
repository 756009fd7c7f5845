namespace Brindlemark.Game.Services;

/// <summary>What becomes of a game that arrives from the cloud.</summary>
public enum CloudLoadOperation
{
    ResetCurrentGame,
    UpdateSlot,
}
