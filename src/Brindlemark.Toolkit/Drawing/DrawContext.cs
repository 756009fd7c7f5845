using System.Collections.Concurrent;

namespace Brindlemark.Toolkit;

/// <summary>
/// What a node draws with: a canvas set to the node's own units, and a way to keep a drawing as an image.
/// </summary>
public sealed class DrawContext
{
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    private readonly SKPaint layerPaint = new();
    private readonly SKPaint fillPaint = new() { IsAntialias = true };
    private readonly Dictionary<ImageSlot, SKPicture> missing = [];
    private bool gathersMissing;

    public SKCanvas Canvas { get; private set; } = null!;

    public float PixelsPerUnit { get; private set; }

    /// <summary>
    /// Draws <paramref name="paint"/> into an image the first time and copies that ever after. The key must be equal
    /// exactly when the drawing is (a tuple or record of all it depends on, the size aside). The drawing gets a box
    /// from 0, 0 and may reach <paramref name="overhang"/> units beyond it.
    /// </summary>
    /// <param name="restingScale">How much the node and its ancestors are scaled while nothing moves.</param>
    public void DrawKept(
        object key, SKRect box, float overhang, Action<SKCanvas, SKRect> paint, SKPaint? finish = null,
        float restingScale = 1)
    {
        if (box is not { Width: > 0, Height: > 0 })
            return;
        var slot = ImageSlot.For(key, box.Size, overhang, PixelsPerUnit * restingScale);
        if ((ImageCache.Find(slot) ?? Order(slot, box.Size, paint)) is not { } image)
            return;
        var (scale, margin) = (slot.Scale, slot.Margin);
        var matrix = Canvas.TotalMatrix;
        if (matrix is { SkewX: 0, SkewY: 0 } && matrix.ScaleX == scale && matrix.ScaleY == scale)
        {
            // On whole pixels an image is copied row by row, which is sharp and many times faster than sampling it.
            var corner = matrix.MapPoint(box.Location);
            Canvas.ResetMatrix();
            Canvas.DrawImage(
                image, MathF.Round(corner.X) - margin, MathF.Round(corner.Y) - margin,
                SKSamplingOptions.Default, finish);
            Canvas.SetMatrix(in matrix);
            return;
        }
        var target = SKRect.Create(
            box.Left - margin / scale, box.Top - margin / scale, image.Width / scale, image.Height / scale);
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

    /// <summary>Until <see cref="DevelopMissing"/>, drawings that have no image yet are noted and left out.</summary>
    internal void Begin(SKCanvas canvas, float pixelsPerUnit) =>
        (Canvas, PixelsPerUnit, gathersMissing) = (canvas, pixelsPerUnit, true);

    /// <summary>Makes the noted images on all processors at once, and says whether there were any.</summary>
    internal bool DevelopMissing()
    {
        gathersMissing = false;
        if (missing.Count == 0)
            return false;
        var largestFirst = missing.OrderByDescending(order => order.Key.Width * order.Key.Height).ToList();
        missing.Clear();
        Parallel.ForEach(
            Partitioner.Create(largestFirst, EnumerablePartitionerOptions.NoBuffering),
            order => ImageCache.Develop(order.Key, order.Value));
        return true;
    }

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

    private SKImage? Order(ImageSlot slot, SKSize size, Action<SKCanvas, SKRect> paint)
    {
        if (!gathersMissing)
            return ImageCache.Develop(slot, slot.Record(size, paint));
        if (!missing.ContainsKey(slot))
            missing[slot] = slot.Record(size, paint);
        return null;
    }
}
