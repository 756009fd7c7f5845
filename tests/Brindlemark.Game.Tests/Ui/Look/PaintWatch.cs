namespace Brindlemark.Game.Tests;

/// <summary>
/// Paints a visit as a window does, only what changed, and holds each frame against one that is painted whole.
/// </summary>
internal sealed class PaintWatch : IDisposable
{
    /// <summary>A smoothed edge differs a little by where the area around it was cut.</summary>
    private const int TOLERANCE = 24;

    private readonly TestGame game;
    private readonly Stage stage;
    private readonly SKBitmap kept;
    private readonly SKBitmap whole;

    public PaintWatch(TestGame game)
    {
        (this.game, stage) = (game, game.Stage);
        kept = new(stage.PixelSize.Width, stage.PixelSize.Height);
        whole = new(kept.Info);
        game.OnFrame += Check;
    }

    /// <summary>The smallest nodes at the places where the two pictures differed.</summary>
    public SortedSet<string> Faults { get; } = [];

    public void Dispose()
    {
        game.OnFrame -= Check;
        kept.Dispose();
        whole.Dispose();
    }

    private void Check()
    {
        Paint(kept);
        stage.RedrawAll();
        Paint(whole);
        if (FirstDifference() is not { } pixel)
            return;
        var point = stage.PixelsToCanvas(new(pixel % kept.Width, pixel / kept.Width));
        var suspects = stage.Root.Branch().Where(node => SKRect.Inflate(node.WorldRect, 12, 12).Contains(point))
            .OrderBy(node => node.Size.X * node.Size.Y).Take(2);
        Faults.Add(string.Join(" or ", suspects));
        whole.GetPixelSpan().CopyTo(kept.GetPixelSpan());
    }

    private void Paint(SKBitmap onto)
    {
        using var canvas = new SKCanvas(onto);
        stage.Paint(canvas);
    }

    private int? FirstDifference()
    {
        ReadOnlySpan<byte> one = kept.GetPixelSpan(), other = whole.GetPixelSpan();
        for (var at = 0; (at += one[at..].CommonPrefixLength(other[at..])) < one.Length; at++)
        {
            if (Math.Abs(one[at] - other[at]) > TOLERANCE)
                return at / kept.BytesPerPixel;
        }
        return null;
    }
}
