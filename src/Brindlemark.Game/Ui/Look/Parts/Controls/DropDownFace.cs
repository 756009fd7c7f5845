/*
 * Draws the closed state of a drop-down as a wooden plank with a label and an arrow; its owner
 * sets the label's text and IsLit.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>A closed drop-down: the current choice and a small arrow.</summary>
public sealed class DropDownFace : Part
{
    public DropDownFace()
        : base(SHADE)
    {
        (MinHeight, Padding) = (100, (34, 0, 90, 0));
        // The right padding of 90 keeps the text clear of the arrow, which lies between 70 and 30
        // from that edge.
        Label = Add(new ThemedText { Name = "Choice" });
    }

    public ThemedText Label { get; }

    public bool IsLit { get; set => SetAndRedraw(ref field, value); }

    protected override object State => (Skin.Plank, IsLit);

    protected override void Paint(Painter painter, SKRect box)
    {
        using var plank = Shapes.Round(box, 26);
        painter.Wood(plank, Skin.Plank.Lighter(IsLit ? .16f : .08f), .5f);
        using var arrow = Shapes.Svg($"M{box.Right - 70} {box.MidY - 10} l20 24 l20 -24");
        painter.Stroke(arrow, Tone.BrassLight, 10);
    }
}
