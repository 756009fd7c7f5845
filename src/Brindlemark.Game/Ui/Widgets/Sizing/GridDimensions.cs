/*
 * Carries cell size, gap and padding together, so that ApplyToGrid can hand all three to a grid in
 * one step.
 */
namespace Brindlemark.Game.Ui.Widgets;

/// <summary>The cells of a grid and the room between and around them.</summary>
public sealed class GridDimensions(Vector2 gridSize, Vector2 spacing, RectOffset padding)
{
    public float scalingFactor = .5f;
    public Vector2 gridSize = gridSize;
    public Vector2 spacing = spacing;
    public RectOffset padding = padding;

    private GridDimensions()
        : this(default, default, new())
    {
    }

    /// <summary>
    /// The grid takes its padding as left, top, right, bottom, which is not the order in which
    /// RectOffset declares them.
    /// </summary>
    public void ApplyToGrid(Grid grid)
    {
        (grid.CellSize, grid.Gap, grid.Padding) = (gridSize, spacing,
            (padding.left, padding.top, padding.right, padding.bottom));
        if (GameManager.isDebugging)
            Log.Info($"ScreenSizeGridSettings(ApplyToGrid): padding now {padding.top},{padding.bottom}");
    }
}
