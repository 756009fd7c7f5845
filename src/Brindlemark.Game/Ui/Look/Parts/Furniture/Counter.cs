namespace Brindlemark.Game.Ui.Look;

/// <summary>The shop counter along the foot of the column; its padding keeps children on its front.</summary>
public sealed class Counter : Part
{
    private const float TOP = 46;

    public Counter()
        : base(6)
    {
        (Place, Padding) = (Place.Bottom(Painter.HEIGHT - Painter.COUNTER), (0, TOP, 0, 0));
        BlocksPointer = true;
    }

    protected override void Paint(Painter painter, SKRect box)
    {
        painter.Canvas.ClipRect(box with { Top = -Overhang, Right = box.Right + 2, Bottom = box.Bottom + 2 });
        painter.Counter(box, TOP);
    }
}
