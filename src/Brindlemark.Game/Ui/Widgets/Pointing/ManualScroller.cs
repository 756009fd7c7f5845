namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Lets a drag move some content up and to the left of where it was laid out.</summary>
public sealed class ManualScroller : Behaviour
{
    /// <summary>Keeps the content under the finger at sixty frames a second.</summary>
    private const float SPEED = 60;

    public required Node content;
    public Vector2 localPosition;

    protected override void HandleCreated() => Node.Pointer.OnDrag += HandleDrag;

    private void HandleDrag(PointerEvent drag) =>
        content.Shift = localPosition = Vector2.Min(content.Shift + drag.Delta * Clock.FrameTime * SPEED, Vector2.Zero);
}
