/*
 * Paints a disc on a string with a rim that shows the time left, and lays a picture and a time tag
 * over it. The share is held as whole steps, which also serve as the painting's state, so a new
 * picture is needed only when the step changes.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>A boost that is running: a charm on a string whose rim empties as its time goes by.</summary>
public class Charm : Part
{
    private const float RADIUS = 58;
    private const float STRING = 40;
    private const int STEPS = 60;

    /// <summary>
    /// The top is at 40 + 58 - 38 = 60, which puts the middle of the 76 high picture at 98, the
    /// disc's centre.
    /// </summary>
    private readonly Picture picture = new() { Place = Place.Anchored(Anchor.Top, 0, STRING + RADIUS - 38, 76, 76) };
    private readonly CountTag time = new() { Place = Place.Anchored(Anchor.Top, 0, STRING + 2 * RADIUS - 10) };
    private int steps = STEPS;

    public Charm()
        : base(20)
    {
        (Width, Height) = (140, STRING + 2 * RADIUS + 42);
        Add(picture);
        Add(time);
    }

    public Sprite? Icon { get => picture.Sprite; set => picture.Sprite = value; }

    public string Time { get => time.Text; set => time.Text = value; }

    /// <summary>How much is left, from 0 to 1.</summary>
    public float Share
    {
        get => steps / (float)STEPS;
        // Rounds up, so the rim empties only at 0: .501 * 60 = 30.06 becomes 31 steps. Reading the
        // share gives the rounded value.
        set => SetAndRedraw(ref steps, Maths.CeilToInt(Maths.Clamp01(value) * STEPS));
    }

    protected override object State => steps;

    protected override void Paint(Painter painter, SKRect box)
    {
        var (x, y) = (box.MidX, STRING + RADIUS);
        painter.Line(x, 0, x, y, Tone.Ink, 8);
        painter.Disc(x, y, RADIUS, Tone.Plum.Lighter(.2f), Tone.Plum.Darker(.25f));
        using var disc = Shapes.Circle(x, y, RADIUS);
        painter.Rim(disc, Tone.Night.Lighter(.2f), 10);
        // Starts at the top and runs clockwise; the sweep stays just under a full turn, so a full
        // share is still an arc.
        using var left = Shapes.Build(path => path.AddArc(disc.Bounds, -90, Share * 359.9f));
        painter.Stroke(left, Tone.BrassLight, 10);
    }
}
