namespace Brindlemark.Game.Ui.Widgets;

/// <summary>A grid's cells for windows up to a certain shape.</summary>
public sealed class RatioSizing
{
    public string name = "";
    public float ratio;   // the largest width over height that it serves
    public Vector2 gridSize;
    public Vector2 spacing;
    public RectOffset padding = new();

    public void ApplyToGrid(Grid grid) => new GridDimensions(gridSize, spacing, padding).ApplyToGrid(grid);
}
