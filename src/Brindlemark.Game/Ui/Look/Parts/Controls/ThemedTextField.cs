/*
 * Draws a text field as rounded paper with a quill mark, keeping one picture for the idle state
 * and one for editing, and refuses letters its font cannot draw.
 */
using System.Text;

namespace Brindlemark.Game.Ui.Look;

/// <summary>A strip of parchment to write a name on.</summary>
public class ThemedTextField : TextField
{
    public ThemedTextField()
    {
        (MinHeight, Padding, Overhang) = (110, (34, 0, 96, 0), 12);
        (Label.Font, Label.Colour) = (TextStyle.Name.Font, Tone.Ink);
    }

    protected override bool Takes(Rune letter) => base.Takes(letter) && Label.Font.Family.CanDraw($"{letter}");

    protected override void Draw(DrawContext context) =>
        context.DrawKept((typeof(ThemedTextField), IsEditing), Box, Overhang, (canvas, box) =>
        {
            var painter = new Painter(canvas);
            using var paper = Shapes.Round(box, 24);
            painter.Gradient(paper, [Tone.ParchmentShade, Tone.Parchment, Tone.Parchment.Lighter(.3f)]);
            if (IsEditing)
                painter.Rim(paper, Tone.BrassLight, 8);
            else
                painter.Stroke(paper, Tone.Ink);
            // The mark covers 84 to 24 units from the right edge, within the right padding of 96,
            // so the text keeps clear of it.
            painter.Mark("quill", SKRect.Create(box.Right - 84, box.MidY - 30, 60, 60), Tone.Wood);
        });
}
