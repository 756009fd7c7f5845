namespace Brindlemark.Game.Ui.Look;

/// <summary>The pale frame around the chosen tile, slot or disc; it lies just outside its parent.</summary>
public sealed class Selection : Part
{
    public Selection()
        : base(14) => (Place, IgnoresLayout) = (Place.Fill(-8), true);

    public bool IsRound { get; set => SetAndRedraw(ref field, value); }

    protected override object State => (IsRound, Skin.Selection);

    protected override void Paint(Painter painter, SKRect box)
    {
        var radius = IsRound ? box.Width / 2 : Math.Min(box.Width, box.Height) * Painter.TILE_CORNER + 6;
        using var frame = Shapes.Round(box, radius);
        painter.Rim(frame, Skin.Selection, 11);
    }
}
