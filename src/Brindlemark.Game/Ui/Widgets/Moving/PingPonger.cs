namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Sways its node to and fro, as a padlock on a gate does.</summary>
public sealed class PingPonger : MovingBehaviour
{
    private const float leftSwingQ = -20;
    private const float rightSwingQ = 30;

    public float shakeSpeed = .5f;   // swings a second
    public float timer;

    protected override void Advance(float seconds) =>
        Node.Rotation = float.Lerp(leftSwingQ, rightSwingQ, PingPong((timer += seconds) * shakeSpeed, 1));
}
