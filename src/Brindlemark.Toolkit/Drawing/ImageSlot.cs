namespace Brindlemark.Toolkit;

/// <summary>What tells one kept image from all others. Its sizes are pixels, the margin included.</summary>
internal readonly record struct ImageSlot(object Key, int Width, int Height, int Margin, float Scale)
{
    private const int LARGEST_SIDE = 8192;

    public static ImageSlot For(object key, SKSize size, float overhang, float scale)
    {
        var margin = (int)MathF.Ceiling(overhang * scale);
        return new(key, Pixels(size.Width), Pixels(size.Height), margin, scale);

        int Pixels(float units) => Math.Clamp((int)MathF.Ceiling(units * scale - .01f) + 2 * margin, 1, LARGEST_SIDE);
    }

    /// <summary>Notes the strokes of a drawing, which any thread can then turn into pixels.</summary>
    public SKPicture Record(SKSize size, Action<SKCanvas, SKRect> paint)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(Width, Height));
        canvas.Translate(Margin, Margin);
        canvas.Scale(Scale);
        paint(canvas, SKRect.Create(size));
        return recorder.EndRecording();
    }
}
