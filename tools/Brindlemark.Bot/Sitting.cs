namespace Brindlemark.Bot;

/// <summary>One stretch of play. In its last minutes everybody is given work for the time until the next.</summary>
public sealed record Sitting(DateTime Start, DateTime End, DateTime Next)
{
    private const double CLOSING_SECONDS = 270;
    private const double SECONDS_FOR_EACH_OF_THE_STAFF = 15;

    public bool IsFirst => Start == Timetable.Beginning;

    public bool IsLastOfDay => Next.Date > Start.Date;

    public bool IsOver => Clock.UtcNow >= End;

    /// <summary>What ends within so many seconds is still fetched in this sitting.</summary>
    public double SecondsToClosing => (End - Clock.UtcNow).TotalSeconds - CLOSING_SECONDS;

    public double SecondsToNext => (Next - Clock.UtcNow).TotalSeconds;

    /// <summary>Seconds until the player comes round to the same bench or hero again.</summary>
    public static double Round => SECONDS_FOR_EACH_OF_THE_STAFF * (Player.crafterCount + Player.heroCount);

    /// <summary>For how long a task really takes somebody away, since the player must be there to end it.</summary>
    public double Span(double seconds) =>
        Math.Max(seconds, Round) <= SecondsToClosing ? Math.Max(seconds, Round)
        : seconds <= SecondsToNext ? SecondsToNext
        : seconds + SecondsToNext / 2;
}
