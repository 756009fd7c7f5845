namespace Brindlemark.Game.Ui.Widgets;

/// <summary>The grids for one exact window size.</summary>
public sealed class ScreenSizeSetting
{
    public string name = "";
    public float scalingFactor = .5f;
    public Vector2 screenSize;
    public bool isVerified;   // somebody has looked at it in that size
    public List<GridDimensions> gridDimensions = [];

    public ScreenSizeSetting()
    {
    }

    public ScreenSizeSetting(string name, Vector2 screenSize, Vector2 gridSize, Vector2 spacing, RectOffset padding) =>
        (this.name, this.screenSize, gridDimensions) = (name, screenSize, [new(gridSize, spacing, padding)]);
}
