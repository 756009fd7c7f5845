namespace Brindlemark.Runtime;

/// <summary>Where real time and the wall clock come from.</summary>
public interface ITimeSource
{
    double SecondsSinceStart { get; }

    DateTime UtcNow { get; }

    TimeZoneInfo Zone { get; }
}
