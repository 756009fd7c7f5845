namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Lets a picture drift away once, at a pace and in a grey of its own, or for ever.</summary>
public sealed class CloudSprite : MovingBehaviour
{
    public bool destroyWhenDone;
    public Vector2 targetScale;
    public Vector2 targetPosition;
    public float speed = 1;
    public Vector2 startPosition;
    public float elapsed;   // 0 to 1

    /// <summary>How long it drifts at a speed of 1.</summary>
    public float seconds = 1;

    /// <summary>It comes round again and again as it was made, and goes on from where it was last seen.</summary>
    public bool isEndless;

    /// <summary>All clouds keep the same beat, so that many of them cost one frame; 0 moves them in every frame.</summary>
    public float stepsASecond;

    private double lastStep;

    protected override bool IsMoving => elapsed < 1;

    protected override void HandleEnabled()
    {
        if (startPosition == Vector2.Zero)
            startPosition = Node.Shift;
        if (!isEndless)
        {
            (elapsed, speed) = (0, Chance.Range(.6f, 1.1f));
            var grey = (byte)(Chance.Range(.75f, 1f) * 255);
            ((Graphic)Node).Colour = new(grey, grey, grey);
        }
        Show();
    }

    protected override void Advance(float frameSeconds)
    {
        elapsed += frameSeconds * speed / seconds;
        elapsed = isEndless ? elapsed % 1 : Maths.Clamp01(elapsed);
        var step = Math.Floor(Clock.GameTime * stepsASecond);
        if (stepsASecond > 0 && step == lastStep && elapsed < 1)
            return;
        lastStep = step;
        Show();
        if (elapsed >= 1 && destroyWhenDone)
            Node.Destroy();
    }

    private void Show()
    {
        Node.Stretch = Vector2.Lerp(Vector2.One, targetScale, elapsed);
        Node.Shift = Vector2.Lerp(startPosition, targetPosition, elapsed);
    }
}
