namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Sways its node to and fro, as a padlock on a gate does.</summary>
public sealed class PingPonger : MovingBehaviour
{
    private const float leftSwingQ = -20;
    private const float rightSwingQ = 30;

    public float shakeSpeed = .5f;   // swings a second
    public float timer;

    /// <summary>In degrees; smaller turns add up first, since each is painted.</summary>
    public float leastTurn;

    protected override void Advance(float seconds)
    {
        var angle = float.Lerp(leftSwingQ, rightSwingQ, PingPong((timer += seconds) * shakeSpeed, 1));
        if (Math.Abs(angle - Node.Rotation) >= leastTurn)
            Node.Rotation = angle;
    }
}
