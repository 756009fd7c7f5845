namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Makes its node swell and shrink.</summary>
public sealed class OverlayBounce : MovingBehaviour
{
    public float bounceTime = 3;         // growth a second, not a duration
    public float bounceMagnitude = .1f;

    protected override void HandleEnabled() => Node.Scale = 1;

    protected override void Advance(float seconds) =>
        Node.Scale = 1 + PingPong(Clock.GameTime * bounceTime, bounceMagnitude);
}
