namespace Brindlemark.Game.Ui.Look;

/// <summary>Outlines, in canvas units.</summary>
public static class Shapes
{
    public static SKRect Box(float x, float y, float width, float height) => SKRect.Create(x, y, width, height);

    public static SKRect Inset(SKRect box, float by) =>
        new(box.Left + by, box.Top + by, box.Right - by, box.Bottom - by);

    public static SKPath Build(Action<SKPathBuilder> draw)
    {
        using var builder = new SKPathBuilder();
        draw(builder);
        return builder.Detach();
    }

    /// <summary>A path written in SVG's short notation.</summary>
    public static SKPath Svg(FormattableString data) => SKPath.ParseSvgPathData(FormattableString.Invariant(data));

    public static SKPath Rect(SKRect box) => Build(path => path.AddRect(box, SKPathDirection.Clockwise));

    public static SKPath Round(SKRect box, float radius) =>
        Build(path => path.AddRoundRect(box, radius, radius, SKPathDirection.Clockwise));

    public static SKPath Circle(float x, float y, float radius) =>
        Build(path => path.AddCircle(x, y, radius, SKPathDirection.Clockwise));

    public static SKPath Oval(SKRect box) => Build(path => path.AddOval(box, SKPathDirection.Clockwise));

    /// <summary>The arched niche that people stand in.</summary>
    public static SKPath Niche(SKRect box) => Build(path =>
    {
        var arch = box.Width / 2;
        path.MoveTo(box.Left, box.Bottom - 26);
        path.LineTo(box.Left, box.Top + arch * .82f);
        path.CubicTo(box.Left, box.Top + arch * .2f, box.Left + arch * .45f, box.Top, box.MidX, box.Top);
        path.CubicTo(box.Right - arch * .45f, box.Top, box.Right, box.Top + arch * .2f, box.Right,
            box.Top + arch * .82f);
        path.LineTo(box.Right, box.Bottom - 26);
        path.QuadTo(box.Right, box.Bottom, box.Right - 26, box.Bottom);
        path.LineTo(box.Left + 26, box.Bottom);
        path.QuadTo(box.Left, box.Bottom, box.Left, box.Bottom - 26);
        path.Close();
    });

    /// <summary>A sign's outline: a plank with a round bite out of each corner.</summary>
    public static SKPath Notched(SKRect box, float notch)
    {
        using var bites = Build(path =>
        {
            foreach (var x in new[] { box.Left, box.Right })
                foreach (var y in new[] { box.Top, box.Bottom })
                    path.AddCircle(x, y, notch, SKPathDirection.Clockwise);
        });
        using var plank = Rect(box);
        return plank.Op(bites, SKPathOp.Difference);
    }

    /// <summary>A speech bubble whose tail points to the left at the given height.</summary>
    public static SKPath Bubble(SKRect box, float radius, float tail)
    {
        using var body = Round(box, radius);
        using var point = Svg($"M{box.Left + 4} {tail - 26} L{box.Left - 54} {tail + 14} L{box.Left + 4} {tail + 34}Z");
        return body.Op(point, SKPathOp.Union);
    }

    /// <summary>A blob of sealing wax.</summary>
    public static SKPath Wax(float x, float y, float radius)
    {
        var rim = new SKPoint[120];
        for (var i = 0; i < rim.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / rim.Length);
            var reach = radius * (1 + .035f * MathF.Sin(i * MathF.Tau * 9 / rim.Length));
            rim[i] = new(x + cos * reach, y + sin * reach);
        }
        return Build(path => path.AddPoly(rim, true));
    }
}
