namespace Brindlemark.Game.Ui.Look;

/// <summary>The wooden bar along the foot of the column; its padding keeps children below its upper edge.</summary>
public sealed class FootBar : Part
{
    private const float TOP = 46;

    public FootBar()
        : base(6)
    {
        (Place, Padding) = (Place.Bottom(Painter.HEIGHT - Painter.BAR_TOP), (0, TOP, 0, 0));
        BlocksPointer = true;
    }

    protected override void Paint(Painter painter, SKRect box)
    {
        painter.Canvas.ClipRect(box with { Top = -Overhang, Right = box.Right + 2, Bottom = box.Bottom + 2 });
        painter.FootBar(box, TOP);
    }
}
