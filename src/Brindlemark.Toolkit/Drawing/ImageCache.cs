using System.Collections.Concurrent;

namespace Brindlemark.Toolkit;

/// <summary>Drawings kept as images, one per key and size in pixels. Those unused for longest go when room is short.</summary>
public static class ImageCache
{
    private const long LEAST_BUDGET = 40 << 20;
    private const int BUDGET_IN_SCREENS = 10;
    private const int LARGEST_SIDE = 8192;

    private static readonly ConcurrentDictionary<(object Key, int Width, int Height, float Scale), Entry> Entries = new();
    private static long paintings;
    private static long bytes;

    /// <summary>Records a drawing ahead of its first use; may be called on any thread.</summary>
    public static void Prepare(object key, SKSize size, float overhang, float pixelsPerUnit, Action<SKCanvas, SKRect> paint) =>
        Get(key, size, overhang, pixelsPerUnit, paint);

    /// <summary>Forgets everything, for a change of theme. Only on the thread that paints.</summary>
    public static void Clear() => Shrink(0, keepsCurrent: false);

    internal static int MarginFor(float overhang, float scale) => (int)MathF.Ceiling(overhang * scale);

    internal static SKImage Get(object key, SKSize size, float overhang, float scale, Action<SKCanvas, SKRect> paint)
    {
        var margin = MarginFor(overhang, scale);
        var (width, height) = (Pixels(size.Width), Pixels(size.Height));
        if (!Entries.TryGetValue((key, width, height, scale), out var entry))
        {
            using var surface = SKSurface.Create(new SKImageInfo(width, height));
            surface.Canvas.Translate(margin, margin);
            surface.Canvas.Scale(scale);
            paint(surface.Canvas, SKRect.Create(size));
            var made = new Entry(surface.Snapshot());
            entry = Entries.GetOrAdd((key, width, height, scale), made);
            if (entry == made)
                Interlocked.Add(ref bytes, made.Bytes);
        }
        entry.LastUsed = paintings;
        return entry.Image;

        int Pixels(float units) => Math.Clamp((int)MathF.Ceiling(units * scale - .01f) + 2 * margin, 1, LARGEST_SIDE);
    }

    internal static void Trim(SKSizeI screen)
    {
        var budget = Math.Max(LEAST_BUDGET, 4L * screen.Width * screen.Height * BUDGET_IN_SCREENS);
        if (bytes > budget)
            Shrink(budget * 7 / 8, keepsCurrent: true);
        paintings++;
    }

    private static void Shrink(long budget, bool keepsCurrent)
    {
        foreach (var (key, entry) in Entries.ToArray().OrderBy(pair => pair.Value.LastUsed))
        {
            if (bytes <= budget || (keepsCurrent && entry.LastUsed == paintings))
                return;
            Entries.TryRemove(key, out _);
            Interlocked.Add(ref bytes, -entry.Bytes);
            entry.Image.Dispose();
        }
    }

    private sealed class Entry(SKImage image)
    {
        public SKImage Image => image;

        public long Bytes { get; } = 4L * image.Width * image.Height;

        public long LastUsed { get; set; }
    }
}
