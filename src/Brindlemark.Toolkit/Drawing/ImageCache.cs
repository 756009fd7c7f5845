using System.Collections.Concurrent;

namespace Brindlemark.Toolkit;

/// <summary>Drawings kept as images, one per key and size. Those unused for longest go when room is short.</summary>
public static class ImageCache
{
    private const long LEAST_BUDGET = 32 << 20;
    private const int BUDGET_IN_SCREENS = 10;

    private static readonly ConcurrentDictionary<ImageSlot, Entry> Entries = new();
    private static long paintings;
    private static long bytes;

    /// <summary>Records a drawing ahead of its first use; may be called on any thread.</summary>
    public static void Prepare(object key, SKSize size, float overhang, float scale, Action<SKCanvas, SKRect> paint)
    {
        var slot = ImageSlot.For(key, size, overhang, scale);
        if (Find(slot) is null)
            Develop(slot, slot.Record(size, paint));
    }

    /// <summary>Forgets everything, for a change of theme. Only on the thread that paints.</summary>
    public static void Clear() => Shrink(0, keepsCurrent: false);

    internal static SKImage? Find(ImageSlot slot)
    {
        Entries.TryGetValue(slot, out var entry);
        entry?.LastUsed = paintings;
        return entry?.Image;
    }

    /// <summary>Turns a recording into the slot's image, and disposes the recording.</summary>
    internal static SKImage Develop(ImageSlot slot, SKPicture recording)
    {
        using var surface = SKSurface.Create(new SKImageInfo(slot.Width, slot.Height));
        using (recording)
            surface.Canvas.DrawPicture(recording);
        var made = new Entry(surface.Snapshot()) { LastUsed = paintings };
        var entry = Entries.GetOrAdd(slot, made);
        if (entry == made)
            Interlocked.Add(ref bytes, made.Bytes);
        return entry.Image;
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
