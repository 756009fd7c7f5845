/*
 * Asks colourAt for each pixel once, on construction, and from then on only stretches the finished
 * image, with linear smoothing, into the box it is given.
 */
using System.Runtime.InteropServices;

namespace Brindlemark.Toolkit;

/// <summary>A picture made pixel by pixel, rows from the top, stretched to its box.</summary>
public sealed record PixelSprite : Sprite
{
    private readonly SKImage image;

    public PixelSprite(int width, int height, Func<int, int, SKColor> colourAt)
    {
        var pixels = new SKColor[width * height];
        // The index runs along the rows: with a width of 3, index 5 is column 2 of row 1.
        for (var i = 0; i < pixels.Length; i++)
            pixels[i] = colourAt(i % width, i / width);
        var info = new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Unpremul);
        image = SKImage.FromPixelCopy(info, MemoryMarshal.AsBytes(pixels.AsSpan()));
    }

    public override float Aspect => 0;

    public override float Overhang => 0;

    public override void Draw(SKCanvas canvas, SKRect box) =>
        canvas.DrawImage(image, box, new SKSamplingOptions(SKFilterMode.Linear));
}
