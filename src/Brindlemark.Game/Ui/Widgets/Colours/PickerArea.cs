namespace Brindlemark.Game.Ui.Widgets;

/// <summary>
/// An area from which the held pointer picks a colour. Positions count from its lower left corner, upward.
/// </summary>
public abstract class PickerArea : Node
{
    public bool isOver;
    public bool isDown;
    public Vector2 mousePosition;
    public Vector2 relativePosition;

    protected PickerArea()
    {
        Overhang = 26;
        Pointer.OnPress = press => Follow(press, isOver = isDown = true);
        Pointer.OnDrag = drag => Follow(drag, isOver && isDown);
        Pointer.OnEnter = entry => Follow(entry, (isOver = true) && isDown);
        Pointer.OnLeave = _ => isOver = false;
        Pointer.OnRelease = _ => isDown = false;
    }

    public float ImageWidth => Size.X;

    public float ImageHeight => Size.Y;

    /// <summary>Takes the pointer's place as shares of the width and the height.</summary>
    protected abstract void Pick(float across, float up);

    protected override void HandleDisabled() => isOver = isDown = false;

    /// <summary>Draws the ink around the area and, if given, a ring at the picked place.</summary>
    protected void DrawFrame(Painter painter, Vector2? picked)
    {
        painter.Stroke(Box, 10, Tone.Ink);
        if (picked is not { } share)
            return;
        using var ring = Shapes.Circle(share.X * ImageWidth, (1 - share.Y) * ImageHeight, 16);
        painter.Rim(ring, Tone.Text, 6);
    }

    private void Follow(PointerEvent pointer, bool isPicking)
    {
        if (!isPicking)
            return;
        mousePosition = pointer.Position;
        var local = WorldToLocal(mousePosition);
        relativePosition = local with { Y = ImageHeight - local.Y };
        Pick(Maths.Clamp01(relativePosition.X / ImageWidth), Maths.Clamp01(relativePosition.Y / ImageHeight));
    }
}
