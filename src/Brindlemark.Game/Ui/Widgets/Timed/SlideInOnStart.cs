/*
 * At the start Init fixes both ends of the way and puts the node at the first, and SlideIn sets it
 * moving after the delay. Advance then blends the shift until slideTime has passed.
 */
namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Slides its node in once. Its way is taken from the node's shift at the start.</summary>
public sealed class SlideInOnStart : MovingBehaviour
{
    public float startDelay = 2;
    public float slideTime = 1;
    public SlideInType slideInType;
    public bool destroyWhenComplete = true;
    public Vector2 startAnchoredPosition;
    public Vector2 finishAnchoredPosition;
    public float elapsedTime;
    public bool bSliding;

    protected override bool IsMoving => bSliding;

    public void Init()
    {
        // With a shift of 100 across, AbsoluteSide runs from -200 to 100, AbsoluteVertical does
        // the same for Y, and Anchored runs from the present shift to zero.
        var here = Node.Shift;
        (startAnchoredPosition, finishAnchoredPosition) = slideInType switch
        {
            SlideInType.AbsoluteSide => (here with { X = -2 * here.X }, here),
            SlideInType.AbsoluteVertical => (here with { Y = -2 * here.Y }, here),
            _ => (here, Vector2.Zero),
        };
        (elapsedTime, Node.Shift) = (0, startAnchoredPosition);
    }

    public void SlideIn() => bSliding = true;

    protected override void HandleStarted()
    {
        Init();
        CallLater(SlideIn, startDelay);
    }

    protected override void Advance(float seconds)
    {
        elapsedTime += seconds;
        bSliding = elapsedTime <= slideTime;
        Node.Shift = Vector2.Lerp(startAnchoredPosition, finishAnchoredPosition,
            Maths.Clamp01(elapsedTime / slideTime));
        // Completion switches off this behaviour only; the node stays.
        IsEnabled = bSliding || !destroyWhenComplete;
    }
}
