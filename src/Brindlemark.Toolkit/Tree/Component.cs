namespace Brindlemark.Toolkit;

/// <summary>
/// The life that nodes and behaviours share: created, enabled, started, every frame, disabled, destroyed. Hiding ends
/// a component's routines; its delayed calls go on until it is destroyed.
/// </summary>
public abstract class Component : Scheduler
{
    private bool isCreated;
    private bool isStarted;

    /// <summary>Whether it is on a stage and neither it nor anything above it is inactive.</summary>
    public bool IsShown { get; private set; }

    public bool IsDestroyed { get; private set; }

    internal bool IsOnFrameList { get; set; }

    /// <summary>Once, just before it is first enabled.</summary>
    protected virtual void HandleCreated() { }

    /// <summary>At every showing, also through a parent.</summary>
    protected virtual void HandleEnabled() { }

    /// <summary>Once, before its first frame.</summary>
    protected virtual void HandleStarted() { }

    protected virtual void HandleFrame() { }

    protected virtual void HandleDisabled() { }

    protected virtual void HandleDestroyed() { }

    internal void SetShown(bool isShown, Stage? stage)
    {
        if (IsShown == isShown)
            return;
        IsShown = isShown;
        if (!isShown)
        {
            StopRoutines();
            HandleDisabled();
            return;
        }
        if (Overrides.Of(GetType()).NeedsFrames)
            stage!.AddToFrames(this);
        if (!isCreated)
        {
            isCreated = true;
            HandleCreated();
        }
        if (IsShown)
            HandleEnabled();
    }

    internal void Step()
    {
        if (!isStarted)
        {
            isStarted = true;
            HandleStarted();
        }
        if (IsShown)
            HandleFrame();
    }

    internal void EndLife()
    {
        if (IsDestroyed)
            return;
        IsDestroyed = true;
        CancelCalls();
        StopRoutines();
        HandleDestroyed();
    }
}
