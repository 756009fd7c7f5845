namespace Brindlemark.Game.Ui.Map;

/// <summary>
/// Paints one map, 1440 by 2560 units. It is told where the world's places and paths lie, so that roads, islands and
/// rooms follow the content, and trees keep out of the way.
/// </summary>
public abstract partial class Landscape
{
    protected const float WIDTH = Painter.WIDTH;
    protected const float FOOT = Painter.BAR_TOP;

    /// <summary>What is taken, as circles: x, y and radius.</summary>
    private readonly List<Vector3> taken = [];

    protected Painter Pen { get; private set; } = null!;

    /// <summary>Seeded, so that a map is the same at every painting.</summary>
    protected Generator Dice { get; } = new(7);

    /// <summary>The middle of each place, its name plate included.</summary>
    protected List<Vector2> Spots { get; private set; } = [];

    protected List<Vector2[]> Ways { get; private set; } = [];

    public void Paint(Painter painter, WorldData? world)
    {
        Pen = painter;
        Spots =
            [.. world?.locations.Select(place => MapSheet.PointOf(place.locationPercent) + new Vector2(0, 40)) ?? []];
        Ways = [.. world?.worldLocationPaths.Select(PointsOf) ?? []];
        Spots.ForEach(spot => Reserve(spot.X, spot.Y, 125));
        foreach (var point in Ways.SelectMany(way => way))
            Reserve(point.X, point.Y, 22);
        Paint();
    }

    protected abstract void Paint();

    protected void Reserve(float x, float y, float radius) => taken.Add(new(x, y, radius));

    /// <summary>
    /// Up to so many free points between two heights, from the back to the front; they are then taken.
    /// </summary>
    protected List<Vector2> Scatter(int count, float top, float bottom, float radius)
    {
        List<Vector2> points = [];
        for (var tries = 0; tries < count * 30 && points.Count < count; tries++)
        {
            var point = new Vector2(Dice.Range(0, WIDTH), Dice.Range(top, bottom));
            if (taken.Exists(circle => Vector2.Distance(point, new(circle.X, circle.Y)) < circle.Z + radius))
                continue;
            points.Add(point);
            Reserve(point.X, point.Y, radius);
        }

        return [.. points.OrderBy(point => point.Y)];
    }

    /// <summary>Strews things where there is room, taking the kinds in turn.</summary>
    protected void Strew(int count, float top, float bottom, float size, params string[] sprites)
    {
        foreach (var (index, point) in Scatter(count, top, bottom, size * .55f).Index())
            Stand(sprites[index % sprites.Length], point.X, point.Y + size / 2, size * Dice.Range(.85f, 1.1f));
    }

    /// <summary>So many points anywhere between two heights, for what may lie under anything.</summary>
    protected IEnumerable<Vector2> Anywhere(int count, float top, float bottom) =>
        Enumerable.Range(0, count).Select(_ => new Vector2(Dice.Range(0, WIDTH), Dice.Range(top, bottom)));

    /// <summary>Strokes all paths at once, so that forks melt into one another.</summary>
    protected void TraceWays(SKColor colour, float width, float[]? dash = null, float drop = 0)
    {
        using var ways = Shapes.Build(path =>
        {
            foreach (var way in Ways)
                path.AddPoly([.. way.Select(point => new SKPoint(point.X, point.Y + drop))], false);
        });
        using var paint = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, Color = colour, StrokeWidth = width,
            StrokeJoin = SKStrokeJoin.Round, StrokeCap = dash is null ? SKStrokeCap.Round : SKStrokeCap.Butt,
            PathEffect = dash is null ? null : SKPathEffect.CreateDash(dash, 0),
        };
        Pen.Canvas.DrawPath(ways, paint);
    }

    private static Vector2[] PointsOf(WorldLocationPath path) =>
    [
        MapSheet.PointOf(path.startPointLocation),
        .. path.pathPoints.Select(point => MapSheet.PointOf(point.waypoint)),
        MapSheet.PointOf(path.targetPointLocation),
    ];
}
