namespace Brindlemark.Runtime;

/// <summary>
/// A clock that moves only when told to. Setting <see cref="UtcNow"/> makes the wall clock jump alone.
/// </summary>
public sealed class ManualTime : ITimeSource
{
    public double SecondsSinceStart { get; private set; }

    public DateTime UtcNow { get; set; } = new(2026, 6, 1, 12, 0, 0, DateTimeKind.Utc);

    public TimeZoneInfo Zone => TimeZoneInfo.Utc;

    public void Advance(double seconds)
    {
        SecondsSinceStart += seconds;
        UtcNow = UtcNow.AddSeconds(seconds);
    }
}
