/*
 * Wraps one canvas in the basic strokes and fills from which the larger pictures are built. Each
 * call makes its own paint and disposes of it, so no colour or style carries over to the next.
 * Calls that move, scale or clip the canvas put it back before they return. What is drawn later
 * covers what came before, so callers go from shade to fill to outline.
 */
using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Look;

/// <summary>The pen: shapes, shadows, wood and icons on one canvas. Sizes are canvas units.</summary>
public sealed partial class Painter(SKCanvas canvas)
{
    public const float WIDTH = 1440;
    public const float HEIGHT = 2560;
    public const float BAR_TOP = 2322;
    /// <summary>
    /// NicheWith counts on this: it strokes 12 wider, at 19, and lays a rim of 11 on top, which
    /// leaves 4 of ink on either side.
    /// </summary>
    public const float INK_WIDTH = 7;

    public SKCanvas Canvas => canvas;

    public void Fill(SKPath path, SKColor colour)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = colour };
        canvas.DrawPath(path, paint);
    }

    public void Fill(SKRect box, float radius, SKColor colour)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = colour };
        canvas.DrawRoundRect(box, radius, radius, paint);
    }

    /// <summary>Fills from top to bottom, or along the given line.</summary>
    public void Gradient(SKPath path, SKColor[] colours, SKPoint? from = null, SKPoint? to = null)
    {
        var bounds = path.Bounds;
        using var paint = new SKPaint { IsAntialias = true };
        // Either end may be given without the other. Beyond the ends Clamp carries on the outer
        // colours: Side starts its shade at a quarter of the width, and everything left of that
        // keeps the first colour.
        paint.Shader = SKShader.CreateLinearGradient(from ?? new(bounds.MidX, bounds.Top),
            to ?? new(bounds.MidX, bounds.Bottom), colours, SKShaderTileMode.Clamp);
        canvas.DrawPath(path, paint);
    }

    /// <summary>A gradient down a large opaque rectangle, as one flat band for each shade: ten times faster.</summary>
    public void Bands(SKRect box, SKColor top, SKColor bottom)
    {
        var reds = Math.Abs(top.Red - bottom.Red);
        // One band for each step of the channel that changes most, so neighbours differ by about
        // one shade. If red falls by 10 and the others by less, there are 11 bands; equal colours
        // give one, so the height is never divided by zero.
        var count = 1 + Math.Max(reds, Math.Max(Math.Abs(top.Green - bottom.Green), Math.Abs(top.Blue - bottom.Blue)));
        var height = box.Height / count;
        // Without antialiasing, as band edges may fall between pixels and smoothed ones would let
        // the background through as faint lines.
        using var paint = new SKPaint();
        for (var i = 0; i < count; i++)
        {
            // Each band takes the colour at its middle: with 11 bands the first is mixed at 1/22
            // and the last at 21/22.
            paint.Color = Tone.Mix(top, bottom, (i + .5f) / count);
            canvas.DrawRect(box with { Top = box.Top + i * height, Bottom = box.Top + (i + 1) * height }, paint);
        }
    }

    public void Glow(float x, float y, float radius, SKColor colour, float stretch = 1)
    {
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.Translate(x, y);
        // The origin has already moved to the centre, so the stretch changes the height of the
        // glow but not its place.
        canvas.Scale(1, stretch);
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateRadialGradient(new(0, 0), radius, [colour, colour.Fade(.45f), colour.Fade(0)],
            [0, .4f, 1], SKShaderTileMode.Clamp);
        canvas.DrawCircle(0, 0, radius, paint);
    }

    /// <summary>
    /// The line is centred on the path, so half its width falls outside the shape. A dash needs an
    /// even number of lengths, drawn and skipped in turn.
    /// </summary>
    public void Stroke(SKPath path, SKColor colour, float width = INK_WIDTH, float[]? dash = null)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, Color = colour, StrokeWidth = width,
            StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round,
        };
        if (dash is not null)
            paint.PathEffect = SKPathEffect.CreateDash(dash, 0);
        canvas.DrawPath(path, paint);
    }

    public void Stroke(SKRect box, float radius, SKColor colour, float width = INK_WIDTH)
    {
        using var path = Round(box, radius);
        Stroke(path, colour, width);
    }

    public void Line(float x1, float y1, float x2, float y2, SKColor colour, float width)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true, Color = colour, StrokeWidth = width,
            StrokeCap = SKStrokeCap.Round, Style = SKPaintStyle.Stroke,
        };
        canvas.DrawLine(x1, y1, x2, y2, paint);
    }

    /// <summary>The soft shade that a cut-out throws on what lies behind it.</summary>
    public void Shade(SKPath path, float drop = 12, float blur = 10, float opacity = .45f)
    {
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.Translate(0, drop);
        using var paint = new SKPaint { IsAntialias = true, Color = Tone.Night.Fade(opacity) };
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        canvas.DrawPath(path, paint);
    }

    /// <summary>
    /// Draw runs at once, inside the clip, so it may use paths that the caller disposes of
    /// afterwards. The clip is lifted even if draw throws, and a clip within a clip leaves only
    /// what both allow.
    /// </summary>
    public void Clipped(SKPath path, Action draw)
    {
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.ClipPath(path, SKClipOperation.Intersect, true);
        draw();
    }
}
