namespace Brindlemark.Game.App;

/// <summary>The small calculations and texts that all parts of the game share; this file has the game clock.</summary>
public static partial class BrindlemarkUtils
{
    private const int SECONDS_OF_A_STALLED_JOB = 31 * 24 * 60 * 60;

    /// <summary>Every stored time counts seconds from here.</summary>
    public static DateTime epochStart => new(2022, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    public static int currentTimeInSeconds => (int)currentTime;

    /// <summary>The game clock with fractions of a second.</summary>
    public static double currentTime => (Clock.UtcNow - epochStart).TotalSeconds;

    public static DateTime SecondsToDateTime(long seconds) => epochStart.AddSeconds(seconds);

    public static string SecondsToDisplayableDateTime(long seconds) =>
        SecondsToDateTime(seconds).ToString("yyyy-MM-dd", System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>Seconds since local midnight.</summary>
    public static int CurrentTimeOfDayInSeconds() => (int)Clock.LocalNow.TimeOfDay.TotalSeconds;

    /// <summary>
    /// Reads a date that may have been written day first or month first; the present when it is neither.
    /// </summary>
    public static DateTime ParseDateTime(string? timeString)
    {
        if (DateTime.TryParse(timeString, out var time))
            return time;
        if (timeString is { Length: >= 5 } text && DateTime.TryParse($"{text[3..5]}/{text[..2]}{text[5..]}", out time))
            return time;
        return Clock.LocalNow;
    }

    /// <summary>"1d2h5s", or "1d 2h 5s"; parts that are zero are left out, and only the seconds get no blank.</summary>
    public static string SecondsToTimeString(long seconds, bool addSpaces = false)
    {
        if (seconds <= 0)
            return "0s";
        var blank = addSpaces ? " " : "";
        return Part(seconds / 86400, "d", blank) + Part(seconds / 3600 % 24, "h", blank)
            + Part(seconds / 60 % 60, "m", blank) + Part(seconds % 60, "s", "");

        static string Part(long count, string unit, string after) => count > 0 ? $"{count}{unit}{after}" : "";
    }

    /// <summary>
    /// The seconds that a job of so many craft points takes; an efficiency of 100 makes a point a second.
    /// </summary>
    public static int GetCraftPointsForEfficiency(int totalPoints, float efficiency) => efficiency switch
    {
        100 => totalPoints,
        <= 0 => SECONDS_OF_A_STALLED_JOB,
        _ => Maths.RoundToInt(totalPoints * 100f / efficiency),
    };
}
