namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Lets a picture drift away once, at a pace and in a grey of its own.</summary>
public sealed class CloudSprite : MovingBehaviour
{
    public bool destroyWhenDone;
    public Vector2 targetScale;
    public Vector2 targetPosition;
    public float speed = 1;
    public Vector2 startPosition;
    public float elapsed;   // 0 to 1

    protected override bool IsMoving => elapsed < 1;

    protected override void HandleEnabled()
    {
        if (startPosition == Vector2.Zero)
            startPosition = Node.Shift;
        (elapsed, speed) = (0, Chance.Range(.6f, 1.1f));
        var grey = (byte)(Chance.Range(.75f, 1f) * 255);
        ((Graphic)Node).Colour = new(grey, grey, grey);
        Advance(0);
    }

    protected override void Advance(float seconds)
    {
        elapsed = Maths.Clamp01(elapsed + seconds * speed);
        Node.Stretch = Vector2.Lerp(Vector2.One, targetScale, elapsed);
        Node.Shift = Vector2.Lerp(startPosition, targetPosition, elapsed);
        if (elapsed >= 1 && destroyWhenDone)
            Node.Destroy();
    }
}
