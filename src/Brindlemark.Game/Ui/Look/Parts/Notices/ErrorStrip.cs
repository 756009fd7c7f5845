/*
 * Gives Notice a bell picture and centred words, and paints a rounded, inked gradient behind them.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>A refusal, in red across the top of everything.</summary>
public class ErrorStrip : Notice
{
    public ErrorStrip()
        : base(84)
    {
        (MinHeight, Padding, Place) = (116, (32, 16), Place.Top(Place.FIT, 34, 60));
        (Icon, Label.Align) = (new IconSprite("ringing-bell"), Alignment.Centre);
    }

    /// <summary>
    /// Part keys its kept images by this, so another error colour gets its own painting.
    /// </summary>
    protected override object State => Skin.Error;

    protected override void Paint(Painter painter, SKRect box)
    {
        using var shape = Shapes.Round(box, 30);
        painter.Shade(shape);
        painter.Gradient(shape, [Skin.Error, Skin.Error.Darker(.32f)]);
        painter.Stroke(shape, Tone.Ink);
    }
}
