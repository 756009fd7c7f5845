namespace Brindlemark.Toolkit;

/// <summary>What a node draws with: a canvas set to the node's own units, and a way to keep a drawing as an image.</summary>
public sealed class DrawContext
{
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    private readonly SKPaint layerPaint = new();
    private readonly SKPaint fillPaint = new() { IsAntialias = true };

    public SKCanvas Canvas { get; private set; } = null!;

    public float PixelsPerUnit { get; private set; }

    /// <summary>
    /// Draws <paramref name="paint"/> into an image the first time and copies that ever after. The key must be equal
    /// exactly when the drawing is (a tuple or record of all it depends on, the size aside). The drawing gets a box
    /// from 0, 0 and may reach <paramref name="overhang"/> units beyond it.
    /// </summary>
    public void DrawKept(object key, SKRect box, float overhang, Action<SKCanvas, SKRect> paint, SKPaint? finish = null)
    {
        if (box is not { Width: > 0, Height: > 0 })
            return;
        var scale = PixelsPerUnit;
        var image = ImageCache.Get(key, box.Size, overhang, scale, paint);
        var margin = ImageCache.MarginFor(overhang, scale);
        var matrix = Canvas.TotalMatrix;
        if (matrix is { SkewX: 0, SkewY: 0 } && matrix.ScaleX == scale && matrix.ScaleY == scale)
        {
            // On whole pixels an image is copied row by row, which is sharp and many times faster than sampling it.
            var corner = matrix.MapPoint(box.Location);
            Canvas.ResetMatrix();
            Canvas.DrawImage(
                image, MathF.Round(corner.X) - margin, MathF.Round(corner.Y) - margin, SKSamplingOptions.Default, finish);
            Canvas.SetMatrix(in matrix);
            return;
        }
        var target = SKRect.Create(box.Left - margin / scale, box.Top - margin / scale, image.Width / scale, image.Height / scale);
        Canvas.DrawImage(image, target, Smooth, finish);
    }

    public void Fill(SKRect box, SKColor colour, float radius = 0)
    {
        fillPaint.Color = colour;
        if (radius > 0)
            Canvas.DrawRoundRect(box, radius, radius, fillPaint);
        else
            Canvas.DrawRect(box, fillPaint);
    }

    internal void Begin(SKCanvas canvas, float pixelsPerUnit) => (Canvas, PixelsPerUnit) = (canvas, pixelsPerUnit);

    internal DrawContext At(in SKMatrix toPixels)
    {
        Canvas.SetMatrix(in toPixels);
        return this;
    }

    internal void BeginLayer(SKRect pixels, float opacity)
    {
        Canvas.ResetMatrix();
        layerPaint.Color = SKColors.White.WithAlpha((byte)(opacity * 255 + .5f));
        Canvas.SaveLayer(pixels, layerPaint);
    }

    internal void BeginClip(SKRect box, float radius)
    {
        Canvas.Save();
        if (radius <= 0)
        {
            Canvas.ClipRect(box);
            return;
        }
        using var rounded = new SKRoundRect(box, radius);
        Canvas.ClipRoundRect(rounded, antialias: true);
    }
}
