namespace Brindlemark.Game.Ui.Services;

/// <summary>A window that lies over whichever room is open and leaves the game state alone.</summary>
public abstract class ServiceWindow : InitializeableComponent, IOverlay
{
    /// <summary>The frontmost that shows.</summary>
    public static ServiceWindow? Open => Overlays.Open.OfType<ServiceWindow>().FirstOrDefault();

    public BackKeyTarget Target => BackKeyTarget.ServiceWindow;

    public bool IsOpen => IsShown;

    public abstract void Close();

    public virtual void CloseForMenu()
    {
    }
}
