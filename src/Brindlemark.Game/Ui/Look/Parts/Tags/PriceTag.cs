/*
 * Paints a paper tag with clipped upper corners and suits its lettering to the paper's colour.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>A paper tag that hangs from a shelf's edge, as wide as its text.</summary>
public sealed class PriceTag : Tag
{
    public PriceTag()
        : base(TextStyle.Label, Tone.Parchment, 20) => (Height, Padding) = (58, (26, 2, 26, 0));

    protected override void HandleColoured()
    {
        // Above 7 against ink, the ground counts as parchment and the outline goes; at 7 or below
        // the words get an outline of 3.
        Label.OnParchment = Emphasis.Contrast(Colour, Tone.Ink) > 7;
        Label.Outline = Label.OnParchment ? 0 : 3;
    }

    protected override void Paint(Painter painter, SKRect box)
    {
        using var tag = Shapes.Svg($"M0 12 L14 0 H{box.Right - 14} L{box.Right} 12 V{box.Bottom} H0Z");
        painter.Shade(tag, 6, 5, .4f);
        painter.Gradient(tag, [Colour.Lighter(.15f), Colour.Darker(.06f)]);
        painter.Stroke(tag, Tone.Ink, 5);
    }
}
