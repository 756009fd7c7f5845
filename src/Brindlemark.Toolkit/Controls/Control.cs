namespace Brindlemark.Toolkit;

/// <summary>Something to press, without a look of its own: subclasses draw its state.</summary>
public abstract class Control : Node
{
    protected Control()
    {
        Pointer.OnPress = _ => IsPressed = IsEnabled;
        Pointer.OnRelease = _ => IsPressed = false;
        Pointer.OnEnter = _ => IsHovered = true;
        Pointer.OnLeave = _ => IsHovered = false;
    }

    /// <summary>A control that is off still covers what lies behind it, but does nothing.</summary>
    public bool IsEnabled { get; set => SetState(ref field, value); } = true;

    public bool IsPressed { get; private set => SetState(ref field, value); }

    public bool IsHovered { get; private set => SetState(ref field, value); }

    /// <summary>It was pressed, released, entered, left, switched or given another value.</summary>
    protected virtual void HandleStateChanged() { }

    protected override void HandleDisabled() => IsPressed = IsHovered = false;

    protected bool SetState<T>(ref T store, T value)
    {
        if (!SetAndRedraw(ref store, value))
            return false;
        HandleStateChanged();
        return true;
    }
}
