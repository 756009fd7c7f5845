/*
 * Centres a caption and draws a faint line to each side of it, ending in a diamond. The lines are
 * worked out from the label's laid out width at each drawing. Both diamonds come from one kept
 * picture.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>A brass heading between two rules.</summary>
public sealed class Heading : Node
{
    private const float DIAMOND = 12;

    public Heading()
    {
        (MinHeight, Overhang) = (96, 4);
        Label = Add(new ThemedText
        {
            Name = "Caption", Style = TextStyle.Heading, Colour = Tone.BrassLight, Align = Alignment.Centre,
        });
        GUITheme.instance?.windowHeadingSpecification.ApplyToText(Label);
    }

    public ThemedText Label { get; }

    public string Text
    {
        get => Label.Text;
        set
        {
            // The lines depend on the caption's width, so the heading itself must be redrawn with
            // the label.
            if (Label.Text != value)
                Redraw();
            Label.Text = value;
        }
    }

    protected override void Draw(DrawContext context)
    {
        var (half, middle) = (Label.Layout.Size.X / 2 + 34, Box.MidY);
        // A long caption leaves no room for lines, so they are left out: in a heading 600 wide,
        // from a text width above 600 - 2 * 74 = 452.
        if (half + 40 > Size.X / 2)
            return;
        context.Fill(new(0, middle - 2, Box.MidX - half, middle + 2), Tone.Brass.Fade(.5f));
        context.Fill(new(Box.MidX + half, middle - 2, Size.X, middle + 2), Tone.Brass.Fade(.5f));
        foreach (var x in (ReadOnlySpan<float>)[Box.MidX - half, Box.MidX + half])
            context.DrawKept(typeof(Heading), SKRect.Create(x - DIAMOND, middle - DIAMOND, 2 * DIAMOND, 2 * DIAMOND), 2,
                PaintDiamond);
    }

    private static void PaintDiamond(SKCanvas canvas, SKRect box)
    {
        // The points count from the picture's own top left corner: top (12, 0), right (24, 12),
        // then the box's lower edge and left (0, 12).
        using var diamond = Shapes.Svg($"M{DIAMOND} 0 l{DIAMOND} {DIAMOND} L{DIAMOND} {box.Bottom} L0 {DIAMOND}Z");
        new Painter(canvas).Fill(diamond, Tone.Brass);
    }
}
