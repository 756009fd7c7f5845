namespace Brindlemark.Game.App;

public static partial class BrindlemarkUtils
{
    /// <summary>
    /// All the experience that a level needs. Each level's share grows by the rate; totals snap to the step.
    /// </summary>
    public static long GetXPForLevel(int level, int level2XP, float levelIncreaseRate, long roundToNearest) =>
        level switch
        {
            1 => 0,
            <= 2 => level2XP,
            _ => TotalsFromLevel2(level2XP, levelIncreaseRate, roundToNearest).ElementAt(level - 2),
        };

    /// <summary>
    /// The level reached with so much experience. Where the totals stop rising, it is the last with a total of its own.
    /// </summary>
    public static int GetLevelFromXP(int xp, int level2XP, float levelIncreaseRate, long roundToNearest)
    {
        var (level, reached) = (1, 0L);
        foreach (var total in TotalsFromLevel2(level2XP, levelIncreaseRate, roundToNearest))
        {
            if (total > xp || total <= reached)
                break;
            (level, reached) = (level + 1, total);
        }
        return level;
    }

    // In single precision on purpose: saved levels were earned against exactly these totals.
    private static IEnumerable<long> TotalsFromLevel2(int level2XP, float rate, long step)
    {
        long total = level2XP;
        for (var increment = level2XP * rate; ; increment *= rate)
        {
            yield return total;
            total = Maths.RoundToInt((increment + total) / step) * step;
        }
    }
}
