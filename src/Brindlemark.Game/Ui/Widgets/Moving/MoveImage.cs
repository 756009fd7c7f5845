/*
 * Slides its node from left to right across a parent that clips it. Enabling places it at the
 * start and sets isShining after a delay; from then on Advance derives the position from the game
 * clock, so shines with equal settings move in step.
 */
namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Sweeps its node, a shine, across the parent again and again.</summary>
public sealed class MoveImage : MovingBehaviour
{
    public Vector2 startPosition;
    public Vector2 endPosition;
    public float shineTime = 2;     // sweeps' lengths from one start to the next
    public float shineSpeed = .3f;  // sweeps a second
    public float shineDelay = .3f;
    public bool isShining;

    protected override bool IsMoving => isShining;

    public void Init()
    {
        var parent = Node.Parent!;
        // The width is read next, so the layout has to be brought up to date first. A parent 400
        // wide gives a way from -300 to 300.
        parent.UpdateLayout();
        endPosition = new(.75f * parent.Size.X, 0);
        (startPosition, parent.ClipsChildren) = (-endPosition, true);
    }

    public void TriggerStart() => isShining = true;

    protected override void HandleEnabled()
    {
        // Zero stands for not yet measured, so the way is worked out once; call Init again if the
        // parent's width changes.
        if (startPosition == Vector2.Zero)
            Init();
        Node.Shift = startPosition;
        CallLater(TriggerStart, shineDelay);
    }

    protected override void HandleDisabled()
    {
        // Otherwise a start still waiting could set isShining after the node was disabled.
        CancelCalls();
        (isShining, Node.Shift) = (false, startPosition);
    }

    /// <summary>
    /// At .3 sweeps a second and a shineTime of 2, the sweep takes about 3.3 seconds, then the
    /// clamp holds the node at the end for as long again.
    /// </summary>
    protected override void Advance(float seconds) =>
        Node.Shift = Vector2.Lerp(startPosition, endPosition,
            Maths.Clamp01((float)(Clock.GameTime * shineSpeed % shineTime)));
}
