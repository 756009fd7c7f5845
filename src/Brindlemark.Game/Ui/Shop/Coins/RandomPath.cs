namespace Brindlemark.Game.Ui.Shop;

/// <summary>
/// The ways that coins take between two points, each wobbling differently; a few are made and then taken in turn.
/// </summary>
public sealed class RandomPath(Vector2 start, Vector2 finish)
{
    private const int POOL_SIZE = 20;
    private const int POINT_COUNT = 3;

    /// <summary>After so many points a coin would be level with its purse.</summary>
    private const float PATH_LENGTH = 4;
    private const float POINT_DEVIATION = 150;

    private readonly List<Vector2[]> pathPool = [];
    private int poolPathPointer = -1;

    public Vector2[] Next()
    {
        poolPathPointer = (poolPathPointer + 1) % POOL_SIZE;
        if (poolPathPointer == pathPool.Count)
            pathPool.Add([start, .. Enumerable.Range(1, POINT_COUNT).Select(Point), finish]);
        return pathPool[poolPathPointer];
    }

    private Vector2 Point(int number) => new(
        start.X + Chance.Range(-POINT_DEVIATION, POINT_DEVIATION), Maths.Lerp(start.Y, finish.Y, number / PATH_LENGTH));
}
