namespace Brindlemark.Bench;

/// <summary>A software surface for a stage, as the window has without a GPU.</summary>
public sealed class Screen(Stage stage) : IDisposable
{
    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo(stage.PixelSize.Width, stage.PixelSize.Height));

    public SKCanvas Canvas => surface.Canvas;

    /// <summary>Paints what changed, and says how many pixels that was.</summary>
    public long Paint() => stage.Paint(Canvas).Sum(area => (long)area.Width * area.Height);

    public void PaintAll()
    {
        stage.RedrawAll();
        Paint();
    }

    public void Dispose() => surface.Dispose();
}
