namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Cuts the grid it is attached to for the window's shape, at each showing.</summary>
public sealed class GridSizer : Behaviour
{
    public bool isDebugging;
    public ScreenSizeGridSetting? gridSettings;

    private Grid glg => (Grid)Node;

    protected override void HandleEnabled()
    {
        var (width, height) = Device.Current.ScreenSize;
        var area = height < width ? (Vector2)glg.WorldRect.Size.ToPoint() : new(width, height);
        gridSettings?.GetSettings(area)?.gridDimensions[0].ApplyToGrid(glg);
        if (isDebugging)
            Log.Info($"GridSizer: {glg.Name} in {width}x{height} is cut for {area}, ratio {area.X / area.Y}");
    }
}
