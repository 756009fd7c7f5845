/*
 * Paints a wavy band of parchment behind the centred words of a Notice.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>News on a strip of parchment from edge to edge.</summary>
public class ParchmentBand : Notice
{
    public ParchmentBand()
        : base(110)
    {
        (MinHeight, Padding, Place) = (164, (60, 30), Place.Top(Place.FIT, 192));
        (Label.Style, Label.OnParchment, Label.Align) = (TextStyle.Heading, true, Alignment.Centre);
    }

    protected override void Paint(Painter painter, SKRect box)
    {
        var (right, bottom) = (box.Right, box.Bottom);
        // The outline counts from 0, so the box must start there; at a width of 1000 it runs from
        // -4 to 1004, which puts the upright sides outside.
        using var band = Shapes.Svg($@"M-4 2 Q{right / 4} -14 {right / 2} 0 T{right + 4} -2 V{bottom - 2}
            Q{right * .75f} {bottom + 14} {right / 2} {bottom} T-4 {bottom + 2}Z");
        painter.Shade(band);
        painter.Gradient(band, [Tone.Parchment.Lighter(.2f), Tone.ParchmentShade]);
        painter.Stroke(band, Tone.Ink);
    }
}
