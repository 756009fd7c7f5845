using System.Diagnostics;

namespace Brindlemark.Runtime;

/// <summary>The machine's own clocks.</summary>
public sealed class SystemTime : ITimeSource
{
    private readonly long start = Stopwatch.GetTimestamp();

    public double SecondsSinceStart => Stopwatch.GetElapsedTime(start).TotalSeconds;

#pragma warning disable RS0030 // The one place that may call these.
    public DateTime UtcNow => DateTime.UtcNow;
#pragma warning restore RS0030

    public TimeZoneInfo Zone => TimeZoneInfo.Local;
}
