namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Turns its node a little at each tick of the game.</summary>
public sealed class RotateObjectOnGameTime : Behaviour
{
    public float rotateSpeed;   // degrees a second, clockwise

    public void DoRotate() => Node.Rotation += rotateSpeed * Clock.FrameTime;

    protected override void HandleEnabled() => GameManager.OnGameTick += DoRotate;

    protected override void HandleDisabled() => GameManager.OnGameTick -= DoRotate;
}
