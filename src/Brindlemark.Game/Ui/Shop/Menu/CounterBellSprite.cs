/*
 * Draws the bell in a design space 136 units wide, scaled to the width of the box it is given.
 */
namespace Brindlemark.Game.Ui.Shop;

/// <summary>The brass bell on the counter, on its wooden foot.</summary>
public sealed record CounterBellSprite : Sprite
{
    public override void Draw(SKCanvas canvas, SKRect box)
    {
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.Translate(box.Left, box.Top);
        // Height plays no part in the scale, so the box should be about square; at a width of 136
        // the scale is 1.
        canvas.Scale(box.Width / 136);

        var painter = new Painter(canvas);
        using var knob = Shapes.Round(Shapes.Box(50, 20, 36, 16), 8);
        using var dome = Shapes.Svg($"M14 108 C14 62 40 46 68 46 C96 46 122 62 122 108Z");
        using var foot = Shapes.Round(Shapes.Box(4, 108, 128, 22), 10);
        using var shine = Shapes.Svg($"M34 90 Q38 68 58 62");
        // The stem is drawn first, so that the knob and the dome cover its two ends.
        painter.Line(68, 30, 68, 48, Tone.Ink, 14);
        foreach (var (shape, colour) in new[] { (knob, Tone.Brass), (dome, Tone.Brass), (foot, Tone.WoodDark) })
        {
            painter.Gradient(shape, [colour.Lighter(.35f), colour, colour.Darker(.2f)]);
            painter.Stroke(shape, Tone.Ink);
        }
        painter.Stroke(shine, Tone.Text, 7);
    }
}
