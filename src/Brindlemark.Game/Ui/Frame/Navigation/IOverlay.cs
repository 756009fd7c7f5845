namespace Brindlemark.Game.Ui.Frame;

/// <summary>
/// A screen that may lie over any other and leaves the game state alone. While it is open, going back closes it and
/// not the screen below, and lessons wait.
/// </summary>
public interface IOverlay
{
    /// <summary>For those that others must tell apart.</summary>
    BackKeyTarget Target => BackKeyTarget.Overlay;

    bool IsOpen { get; }

    /// <summary>What the back key and the counter's back button do, be it only a step.</summary>
    void Close();

    /// <summary>The game returns to the main menu by itself. What the player has yet to see or answer stays.</summary>
    void CloseForMenu()
    {
    }
}
