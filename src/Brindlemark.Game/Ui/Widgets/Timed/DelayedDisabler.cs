namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Hides its node a while after each showing.</summary>
public sealed class DelayedDisabler : Behaviour
{
    public float secondsToDisable = 2;

    public void Disable() => Node.IsActive = false;

    protected override void HandleEnabled() => CallLater(Disable, secondsToDisable);

    protected override void HandleDisabled() => CancelCalls();
}
