namespace Brindlemark.Toolkit;

public sealed partial class TextLayout
{
    [ThreadStatic]
    private static SKPaint? pen;

    /// <summary>The upper left corner of a line when the text stands in a box.</summary>
    public Vector2 CornerOf(int line, SKRect box, Alignment across, Alignment down) => new(
        box.Left + across.Before(box.Width - lines[line].Width),
        box.Top + down.Before(box.Height - Size.Y) + lines[line].Top);

    /// <param name="palette">What the names in colour tags look like; by default, what they say.</param>
    public void Paint(
        SKCanvas canvas, SKRect box, SKColor colour, Alignment across = Alignment.Start,
        Alignment down = Alignment.Centre,
        IReadOnlyList<EdgeEffect>? effects = null, Func<string, SKColor?>? palette = null)
    {
        var paint = pen ??= new SKPaint { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
        for (var i = 0; i < effects?.Count; i++)
        {
            paint.Style = effects[i].IsOutline ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
            paint.StrokeWidth = effects[i].Width * 2;
            foreach (var run in runs)
                PaintRun(run, effects[i].Offset, Faded(effects[i].Colour));
        }
        paint.Style = SKPaintStyle.Fill;
        foreach (var run in runs)
        {
            var tagged = run.ColourName is null ? null : (palette ?? Markup.ParseColour)(run.ColourName);
            PaintRun(run, default, tagged is { } own ? Faded(own) : colour);
        }

        SKColor Faded(SKColor other) => other.WithAlpha((byte)(other.Alpha * colour.Alpha / 255));

        void PaintRun(Run run, Vector2 offset, SKColor tone)
        {
            var at = CornerOf(run.Line, box, across, down) + offset - new Vector2(0, lines[run.Line].Top);
            paint.Color = tone;
            if (run.Glyphs is not null)
                canvas.DrawText(run.Glyphs, at.X, at.Y, paint);
            else if (TextFont.Signs.TryGetValue(run.Sign, out var drawSign))
                drawSign(canvas, SKRect.Create(run.SignBox.Location + (SKPoint)at, run.SignBox.Size), tone);
        }
    }
}
