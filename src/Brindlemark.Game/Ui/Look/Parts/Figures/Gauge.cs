/*
 * Shows a share as the angle of a needle over a painted half circle of coloured bands. The needle
 * and hub are children placed by hand whenever the size changes, from the same radius that the
 * bands are painted with. Share is kept nowhere but in the needle's rotation, so moving it leaves
 * the dial's picture as it is.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>
/// A dial whose needle swings from cold to warm. Twice as wide as its arc is high, with the hub below.
/// </summary>
public sealed class Gauge : Part
{
    private const float HUB = 46;

    private readonly Drawing needle = new(typeof(Gauge), PaintNeedle) { Overhang = 12, Pivot = Anchor.Bottom };
    private readonly Emblem hub = new();

    public Gauge()
        : base(8)
    {
        (MinWidth, MinHeight, Share) = (304, 152 + HUB, .5f);
        (Add(needle).IgnoresLayout, Add(hub).IgnoresLayout) = (true, true);
    }

    public Sprite? Icon { get => hub.Icon; set => hub.Icon = value; }

    /// <summary>From 0, left, to 1, right.</summary>
    public float Share
    {
        get => needle.Rotation / 180 + .5f;
        // 0 turns the needle to -90 degrees, .5 leaves it upright and 1 turns it to 90.
        set => needle.Rotation = (Maths.Clamp01(value) - .5f) * 180;
    }

    protected override void HandleResized()
    {
        var radius = RadiusIn(Box);
        // The needle ends at .14 + .86 = 1 radius down, on the hub's centre, so turning about its
        // bottom keeps it on the hub.
        needle.Place = Place.At(Box.MidX - 10, radius * .14f, 20, radius * .86f);
        hub.Place = Place.Around(Box.MidX, radius, 2 * HUB, 2 * HUB);
    }

    protected override void Paint(Painter painter, SKRect box)
    {
        string[] bands = ["C8503C", "E08A2E", "E8C24A", "A9CC55", "5FA548"];
        var radius = RadiusIn(box);
        var circle = Shapes.Inset(SKRect.Create(box.MidX - radius, 0, radius * 2, radius * 2), 14);
        using var paint = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 38, Color = Tone.Ink,
        };
        // The dark arc is 12 units wider than the bands and reaches past them at both ends, which
        // leaves an outline.
        painter.Canvas.DrawArc(circle, 178, 184, false, paint);
        paint.StrokeWidth = 26;
        for (var i = 0; i < bands.Length; i++)
        {
            paint.Color = Tone.Hex(bands[i]);
            // Five bands of 35 degrees, one begun every 36, run from 180.5 to 359.5 with a dark
            // gap of 1 between them.
            painter.Canvas.DrawArc(circle, 180.5f + i * 36, 35, false, paint);
        }
    }

    /// <summary>
    /// Leaves room for the hub's lower half: a box of 304 by 198 gives min(152, 198 - 46) = 152.
    /// </summary>
    private static float RadiusIn(SKRect box) => Math.Min(box.Width / 2, box.Height - HUB);

    private static void PaintNeedle(Painter painter, SKRect box)
    {
        painter.Line(box.MidX, box.Top, box.MidX, box.Bottom, Tone.Ink, 20);
        painter.Line(box.MidX, box.Top + 2, box.MidX, box.Bottom, Tone.Text, 9);
    }
}
