namespace Brindlemark.Game.Ui.Frame;

/// <summary>
/// The ways that coins take between two points, each wobbling differently; a few are made and then taken in turn.
/// </summary>
public sealed class RandomPath(
    Vector2 start, Vector2 finish, int poolSize, int pointCount, float pathLength, float pointDeviation)
{
    private readonly List<Vector2[]> pathPool = [];
    private int poolPathPointer = -1;

    public Vector2[] Next()
    {
        poolPathPointer = (poolPathPointer + 1) % poolSize;
        if (poolPathPointer == pathPool.Count)
            pathPool.Add([start, .. Enumerable.Range(1, pointCount).Select(Point), finish]);
        return pathPool[poolPathPointer];
    }

    private Vector2 Point(int number) => new(
        start.X + Chance.Range(-pointDeviation, pointDeviation), Maths.Lerp(start.Y, finish.Y, number / pathLength));
}
