namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Turns a node from one angle to another by the shorter way, once.</summary>
public sealed class FlatSpriteRotator : MovingBehaviour
{
    public float startRotation;   // degrees, clockwise
    public float endRotation;
    public float timeToRotate;
    public float elapsed;
    public Node? spriteTransform;   // its own node unless given

    protected override void Advance(float seconds)
    {
        elapsed += seconds;
        var turn = MathF.IEEERemainder(endRotation - startRotation, 360);
        (spriteTransform ?? Node).Rotation = startRotation + turn * Maths.Clamp01(elapsed / timeToRotate);
        IsEnabled = elapsed < timeToRotate;
    }
}
