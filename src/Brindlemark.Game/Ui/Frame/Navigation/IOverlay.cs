namespace Brindlemark.Game.Ui.Frame;

/// <summary>
/// A screen that may lie over any other and leaves the game state alone. While it is open, going back closes it and
/// not the screen below, and lessons wait. The menu and the options have no bar, so the window needs a button that
/// closes it, too.
/// </summary>
public interface IOverlay
{
    /// <summary>Which overlay it is, where other code must know; all others share one value.</summary>
    BackKeyTarget Target => BackKeyTarget.Overlay;

    /// <summary>False from the moment it is closed, even while its window still fades.</summary>
    bool IsOpen { get; }

    /// <summary>Goes back, as the back key and the bar's back button do. Some only go back by one step.</summary>
    void Close();

    /// <summary>Closes when the game returns to the menu by itself, unless the player must see or answer it.</summary>
    void CloseForMenu()
    {
    }
}
