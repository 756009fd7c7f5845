namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Keeps its node turning, from upright at each showing.</summary>
public sealed class SpinningSprite : MovingBehaviour
{
    public float spinSpeed = 1;   // degrees a second, clockwise

    protected override void HandleEnabled() => Node.Rotation = 0;

    protected override void Advance(float seconds) => Node.Rotation = (Node.Rotation + spinSpeed * seconds) % 360;
}
