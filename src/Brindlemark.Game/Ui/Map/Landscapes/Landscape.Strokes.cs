using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Map;

// Short ways to lay paint. Outlines are in SVG's notation and colours are "RRGGBB".
public abstract partial class Landscape
{
    protected static SKColor Hex(string colour, float opacity = 1) => Tone.Hex(colour).Fade(opacity);

    /// <summary>A gradient across the whole width.</summary>
    protected void Backdrop(float top, float bottom, string from, string to) =>
        Pen.Bands(new(-4, top, WIDTH + 4, bottom + 4), Hex(from), Hex(to));

    /// <summary>An inked shape, in one colour or shading downward through several.</summary>
    protected void Shape(FormattableString outline, params string[] colours) => Shape(Svg(outline), colours);

    /// <summary>Disposes the outline.</summary>
    protected void Shape(SKPath outline, params string[] colours)
    {
        using (outline)
        {
            if (colours is [var only])
                Pen.Fill(outline, Hex(only));
            else
                Pen.Gradient(outline, [.. colours.Select(colour => Hex(colour))]);
            Pen.Stroke(outline, Tone.Ink, 6);
        }
    }

    /// <summary>A shape without ink.</summary>
    protected void Patch(FormattableString outline, SKColor colour) => Patch(Svg(outline), colour);

    /// <summary>Disposes the outline.</summary>
    protected void Patch(SKPath outline, SKColor colour)
    {
        using (outline)
            Pen.Fill(outline, colour);
    }

    protected void Trace(FormattableString line, SKColor colour, float width, float[]? dash = null)
    {
        using var path = Svg(line);
        Pen.Stroke(path, colour, width, dash);
    }

    /// <summary>A thick line between two lines of ink: a beam, a river, a rope.</summary>
    protected void Band(FormattableString line, string colour, float width)
    {
        Trace(line, Tone.Ink, width + 11);
        Trace(line, Hex(colour), width);
    }

    protected void Within(FormattableString outline, Action paint)
    {
        using var path = Svg(outline);
        Pen.Clipped(path, paint);
    }

    /// <summary>Paints in a frame of its own: moved to a point, scaled and turned.</summary>
    protected void At(float x, float y, float scale, Action paint, float degrees = 0)
    {
        using var restore = new SKAutoCanvasRestore(Pen.Canvas);
        Pen.Canvas.Translate(x, y);
        Pen.Canvas.RotateDegrees(degrees);
        Pen.Canvas.Scale(scale);
        paint();
    }

    /// <summary>A sprite with its foot on a point, and a little shade under it.</summary>
    protected void Stand(string sprite, float x, float foot, float size)
    {
        Patch(Oval(Box(x - size * .4f, foot - size * .14f, size * .8f, size * .18f)), Tone.Night.Fade(.2f));
        Sprites.Parse(sprite).Draw(Pen.Canvas, Box(x - size / 2, foot - size, size, size));
        Reserve(x, foot - size / 2, size / 2);
    }

    /// <summary>An icon in one flat colour, for what is far off or half hidden.</summary>
    protected void Ghost(string icon, float x, float y, float size, SKColor colour, float degrees = 0) =>
        Pen.Mark(icon, Box(x - size / 2, y - size / 2, size, size), colour, degrees);

    /// <summary>An uneven oval.</summary>
    protected SKPath Blob(float x, float y, float across, float down, int corners = 9)
    {
        var rim = Enumerable.Range(0, corners).Select(i => MathF.SinCos(i * MathF.Tau / corners))
            .Select(turn => new Vector2(x, y) + new Vector2(turn.Cos * across, turn.Sin * down) * Dice.Range(.9f, 1.2f))
            .ToArray();
        return Build(path =>
        {
            path.MoveTo((rim[^1] + rim[0]) / 2);
            for (var i = 0; i < corners; i++)
                path.QuadTo(rim[i], (rim[i] + rim[(i + 1) % corners]) / 2);
            path.Close();
        });
    }

    /// <summary>Circles (x, y, radius) under one common outline: a crown of leaves, a puff of steam.</summary>
    protected void Puff(SKColor colour, SKColor outline, params (float X, float Y, float Radius)[] balls)
    {
        foreach (var (x, y, radius) in balls)
            Patch(Circle(x, y, radius + 5), outline);
        foreach (var (x, y, radius) in balls)
            Patch(Circle(x, y, radius), colour);
    }

    /// <summary>Courses of stones or bricks, as dark joints.</summary>
    protected void Masonry(SKRect wall, float length, float height, float strength)
    {
        for (var row = 0; wall.Top + row * height < wall.Bottom; row++)
        {
            var y = wall.Top + row * height;
            Pen.Fill(Box(wall.Left, y, wall.Width, 4), 0, Tone.Night.Fade(strength));
            for (var x = wall.Left + (row % 2 + 1) * length / 2; x < wall.Right; x += length)
                Pen.Fill(new(x, y + 4, x + 4, Math.Min(y + height, wall.Bottom)), 0, Tone.Night.Fade(strength));
        }
    }

    protected void Stars(int count, float bottom)
    {
        foreach (var star in Anywhere(count, 40, bottom))
            Patch(Circle(star.X, star.Y, Dice.Range(2f, 5f)), Hex("FFF6DC", Dice.Range(.5f, 1f)));
    }
}
