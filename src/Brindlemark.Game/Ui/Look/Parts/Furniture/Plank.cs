namespace Brindlemark.Game.Ui.Look;

/// <summary>A board nailed to the wall: the ground of list rows and of small panels.</summary>
public class Plank() : Part(SHADE)
{
    /// <summary>Every other row of a list is a little darker.</summary>
    public bool IsOdd { get; set => SetAndRedraw(ref field, value); }

    /// <summary>In place of the theme's colour.</summary>
    public SKColor? Colour { get; set => SetAndRedraw(ref field, value); }

    protected override object State => (Wood, Skin.PlankEdge);

    protected override Type PaintedAs => typeof(Plank);

    private SKColor Wood => Colour ?? Skin.Plank.Darker(IsOdd ? .2f : 0);

    protected sealed override void Paint(Painter painter, SKRect box) => painter.Plank(box, Wood, Skin.PlankEdge);
}
