namespace Brindlemark.Game.Ui.Map;

/// <summary>The sheet that every map is drawn on.</summary>
public static class MapSheet
{
    /// <summary>
    /// Content counts in fractions from the lower left corner; the canvas counts units from the upper left.
    /// </summary>
    public static Vector2 PointOf(Vector2 fractions) =>
        AnchorOf(fractions) * new Vector2(Painter.WIDTH, Painter.HEIGHT);

    /// <summary>A box with its middle at fractions of the parent.</summary>
    public static Place Around(Vector2 fractions, Vector2 size) =>
        new(AnchorOf(fractions), AnchorOf(fractions), -size / 2, size / 2);

    /// <summary>
    /// Paints a world's landscape beside the loop, so that it is ready when its page comes into view.
    /// </summary>
    public static void PaintAhead(WorldData world, Stage stage)
    {
        var (landscape, scale) = (world.mapSprite, stage.PixelsPerUnit);
        if (landscape is not null)
            Task.Run(() => Picture.Prepare(landscape, new(Painter.WIDTH, Painter.HEIGHT), scale));
    }

    private static Vector2 AnchorOf(Vector2 fractions) => fractions with { Y = 1 - fractions.Y };
}
