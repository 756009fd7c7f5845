namespace Brindlemark.Bot;

/// <summary>One stretch of play. Its last minutes are for jobs and trips that last until the next.</summary>
public sealed record Sitting(DateTime Start, DateTime End, DateTime Next)
{
    private const double CLOSING_SECONDS = 270;
    private const double SECONDS_FOR_EACH_OF_THE_STAFF = 15;

    public bool IsFirst => Start == Timetable.Beginning;

    public bool IsLastOfDay => Next.Date > Start.Date;

    public bool IsOver => Clock.UtcNow >= End;

    /// <summary>Seconds until the last minutes begin; what ends before is still collected in this sitting.</summary>
    public double SecondsToClosing => (End - Clock.UtcNow).TotalSeconds - CLOSING_SECONDS;

    public double SecondsToNext => (Next - Clock.UtcNow).TotalSeconds;

    /// <summary>Seconds that pass until the player looks after the same crafter or hero again.</summary>
    public static double RoundSeconds => SECONDS_FOR_EACH_OF_THE_STAFF * (Player.crafterCount + Player.heroCount);

    /// <summary>Seconds until something that takes so long is collected, for which the player must be there.</summary>
    public double SecondsToCollect(double seconds) =>
        Math.Max(seconds, RoundSeconds) <= SecondsToClosing ? Math.Max(seconds, RoundSeconds)
        : seconds <= SecondsToNext ? SecondsToNext
        : seconds + SecondsToNext / 2;
}
