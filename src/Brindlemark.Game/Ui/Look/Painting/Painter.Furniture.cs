using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Look;

/// <content>Boards, signs and the bar: what a screen is built on.</content>
public sealed partial class Painter
{
    /// <summary>A board nailed to the wall: the ground of list rows and of small panels.</summary>
    public void Plank(SKRect box, SKColor colour, SKColor? edge = null)
    {
        using var path = Round(box, 30);
        Wood(path, colour, .7f, edge: edge);
    }

    /// <summary>A wooden frame with a nail in each corner.</summary>
    public void Frame(SKRect box, SKColor wood)
    {
        using var frame = Round(box, 44);
        using var face = Round(Inset(box, 26), 24);
        using var ring = frame.Op(face, SKPathOp.Difference);
        using (new SKAutoCanvasRestore(canvas))
        {
            canvas.ClipRect(Inset(box, 20), SKClipOperation.Difference);
            Shade(frame);
        }
        // The uprights are of one shade all along, so that a piece can be cut out of them.
        Fill(ring, wood);
        Clipped(ring, () =>
        {
            Bands(box with { Bottom = box.Top + 60 }, wood.Lighter(.1f), wood);
            Bands(box with { Top = box.Bottom - 60 }, wood, wood.Darker(.16f));
            Stroke(box with { Top = box.Top + INK_WIDTH }, 44, wood.Lighter(.45f).Fade(.55f), 5);
            Grain(box with { Bottom = box.Top + 26 }, wood, 1);
            Grain(box with { Top = box.Bottom - 26 }, wood, 1);
            // The grain of the uprights runs upward: the same strips, mirrored on the diagonal.
            canvas.Concat(new SKMatrix(0, 1, 0, 1, 0, 0, 0, 0, 1));
            Grain(new(box.Top, box.Left, box.Bottom, box.Left + 26), wood, 1);
            Grain(new(box.Top, box.Right - 26, box.Bottom, box.Right), wood, 1);
        });
        Stroke(frame, Tone.Ink);
        Stroke(face, Tone.Ink, 6);
        foreach (var x in new[] { box.Left + 25, box.Right - 25 })
        {
            Nail(x, box.Top + 25);
            Nail(x, box.Bottom - 25);
        }
    }

    public void Nail(float x, float y, float radius = 11)
    {
        using var head = Circle(x, y, radius);
        Gradient(head, [Tone.BrassLight, Tone.BrassDark]);
        Stroke(head, Tone.Ink, 4);
    }

    /// <summary>A painted shop sign on two ropes that reach up by the given length.</summary>
    public void Sign(SKRect box, SKColor paint, SKColor wood, float rope)
    {
        foreach (var x in new[] { box.Left + 90, box.Right - 90 })
        {
            Line(x, box.Top - rope, x, box.Top + 20, Tone.Ink, 20);
            Line(x, box.Top - rope, x, box.Top + 20, Tone.Hex("C9A36B"), 9);
        }
        using var plank = Notched(box, 40);
        Wood(plank, wood);
        using var face = Notched(Inset(box, 22), 36);
        Gradient(face, [paint.Darker(.12f), paint, paint.Lighter(.08f)]);
        Stroke(face, Tone.Ink, 5);
    }

    /// <summary>The bar's upper edge, as thick as given, and its front below.</summary>
    public void FootBar(SKRect box, float thickness = 46)
    {
        using var front = Rect(new(box.Left - 40, box.Top + thickness - 16, box.Right + 40, box.Bottom + 30));
        Wood(front, Tone.WoodDark);
        using var top = Round(Box(box.Left - 40, box.Top, box.Width + 80, thickness), 14);
        Wood(top, Tone.WoodLight);
    }

    /// <summary>
    /// Parchment, for what people say and what the shop announces; with a tail it is a speech bubble.
    /// </summary>
    public void Scroll(SKRect box, float? tail = null)
    {
        const float RADIUS = 34;
        using var path = tail is { } y ? Bubble(box, RADIUS, y) : Round(box, RADIUS);
        Shade(path, 9, 8, .4f);
        Gradient(path,
            [Tone.Parchment.Lighter(.2f), Tone.Parchment, Tone.Mix(Tone.Parchment, Tone.ParchmentShade, .6f)]);
        Stroke(path, Tone.Ink);
    }

    /// <summary>A cloth ribbon whose tails reach 70 units out of the box to each side and 46 below.</summary>
    public void Ribbon(SKRect box, SKColor colour)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var inner = box.MidX + side * (box.Width / 2 - 90);
            var outer = box.MidX + side * (box.Width / 2 + 70);
            using var tail = Svg($@"M{inner} {box.Top + 46} H{outer} L{outer - side * 56} {box.MidY + 46}
                L{outer} {box.Bottom + 46} H{inner}Z");
            Shade(tail);
            Gradient(tail, [colour.Darker(.25f), colour.Darker(.45f)]);
            Stroke(tail, Tone.Ink);
        }
        using var band = Svg($@"M{box.Left} {box.Top + 14} Q{box.MidX} {box.Top - 22} {box.Right} {box.Top + 14}
            V{box.Bottom + 14} Q{box.MidX} {box.Bottom - 22} {box.Left} {box.Bottom + 14}Z");
        Shade(band);
        Gradient(band, [colour.Lighter(.16f), colour, colour.Darker(.1f)]);
        Stroke(band, Tone.Ink);
    }

    public static float BarRadius(SKRect box) => Math.Min(box.Height / 2, 24);

    /// <summary>What a bar is filled with, with a gleam along its top.</summary>
    public void BarFill(SKRect box, SKColor colour)
    {
        using var fill = Round(box, Math.Min(box.Height / 2, 21));
        Gradient(fill, [colour.Lighter(.3f), colour, colour.Darker(.16f)]);
        Fill(Box(box.Left + 12, box.Top + box.Height * .13f, box.Width - 24, box.Height * .17f), 6,
            SKColors.White.Fade(.28f));
    }

    /// <summary>A dark hollow under a figure or a short text.</summary>
    public void Chip(SKRect box)
    {
        using var hollow = Round(box, 22);
        Lip(hollow);
        Fill(hollow, Tone.Night.Fade(.6f));
        Stroke(hollow, Tone.Ink.Fade(.8f), 4);
    }

    /// <summary>The light that catches the lower edge of a hollow, so that it shows on dark wood too.</summary>
    public void Lip(SKPath hollow)
    {
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.ClipPath(hollow, SKClipOperation.Difference);
        canvas.Translate(0, 6);
        Fill(hollow, Tone.Text.Fade(.13f));
    }

    /// <summary>A shape with a coloured rim between two lines of ink.</summary>
    public void Rim(SKPath path, SKColor colour, float width)
    {
        Stroke(path, Tone.Ink, width + 11);
        Stroke(path, colour, width);
    }
}
