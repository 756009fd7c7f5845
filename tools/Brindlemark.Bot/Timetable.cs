/*
 * Yields an endless series of sittings, reckoned from midnight UTC of a fixed first day. Each one
 * carries its start, its end and the start of the next, so the caller has to stop enumerating by
 * itself.
 */
namespace Brindlemark.Bot;

/// <summary>When the player sits down: one long evening on day 0, then five times a day.</summary>
public static class Timetable
{
    private static readonly DateTime FirstDay = new(2026, 6, 1, 0, 0, 0, DateTimeKind.Utc);
    private static readonly TimeSpan Evening = TimeSpan.FromHours(1), Break = TimeSpan.FromMinutes(15);
    private static readonly double[] Hours = [8, 12, 17, 20, 22.5];

    public static DateTime Beginning => FirstDay.AddHours(20);

    public static int Today => (Clock.UtcNow - FirstDay).Days;

    public static IEnumerable<Sitting> Sittings()
    {
        var (start, length) = (Beginning, Evening);
        for (var i = 0; ; i++)
        {
            // With five hours a day, i = 0 gives day 1 at 8:00, i = 4 day 1 at 22:30 and i = 5 day
            // 2 at 8:00.
            var next = FirstDay.AddDays(1 + i / Hours.Length).AddHours(Hours[i % Hours.Length]);
            yield return new(start, start + length, next);
            (start, length) = (next, Break);
        }
    }
}
