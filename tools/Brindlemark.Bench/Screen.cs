namespace Brindlemark.Bench;

/// <summary>A software surface for a stage, as the window has without a GPU.</summary>
public sealed class Screen(Stage stage) : IDisposable
{
    private readonly SKSurface surface =
        SKSurface.Create(new SKImageInfo(stage.PixelSize.Width, stage.PixelSize.Height));

    public SKCanvas Canvas => surface.Canvas;

    /// <summary>As a player finds the game: the loading screen is through, and the shop was painted.</summary>
    public static Screen AfterLoading(TestGame game)
    {
        Preload.Run(game.Stage.PixelsPerUnit);
        Persistence.Rehearse();
        var screen = new Screen(game.Stage);
        screen.Paint();
        return screen;
    }

    /// <summary>Paints what changed, and says how many pixels that was.</summary>
    public long Paint() => stage.Paint(Canvas).Sum(area => (long)area.Width * area.Height);

    public void PaintAll()
    {
        stage.RedrawAll();
        Paint();
    }

    public void Dispose() => surface.Dispose();
}
