namespace Brindlemark.Game.Ui.Services;

/// <summary>A window that lies over whichever room is open and leaves the game state alone.</summary>
public abstract class ServiceWindow : InitializeableComponent
{
    /// <summary>The one that shows, which the back key is meant for.</summary>
    public static ServiceWindow? Open { get; private set; }

    /// <summary>Leaves the window as the back key does.</summary>
    public abstract void Close();

    protected override void HandleEnabled() => Open = this;

    protected override void HandleDisabled()
    {
        if (Open == this)
            Open = null;
    }
}
