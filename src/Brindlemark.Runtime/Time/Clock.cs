namespace Brindlemark.Runtime;

/// <summary>The one door to time: frame time, real time since the start and the wall clock.</summary>
public static class Clock
{
    private static double screenSetLoadedAt;

    public static ITimeSource Source { get; private set; } = new SystemTime();

    /// <summary>Seconds that the current frame stands for.</summary>
    public static float FrameTime { get; private set; }

    public static int FrameCount { get; private set; }

    /// <summary>The sum of all frame times; it stands still while the loop does.</summary>
    public static double GameTime { get; private set; }

    /// <summary>Real seconds since the program started, pauses included.</summary>
    public static double RealTime => Source.SecondsSinceStart;

    public static double TimeSinceScreenSetLoaded => GameTime - screenSetLoadedAt;

    public static DateTime UtcNow => Source.UtcNow;

    public static DateTime LocalNow => TimeZoneInfo.ConvertTimeFromUtc(UtcNow, Source.Zone);

    public static void MarkScreenSetLoaded() => screenSetLoadedAt = GameTime;

    /// <summary>Starts counting afresh from another source.</summary>
    public static void Use(ITimeSource source)
    {
        Source = source;
        FrameTime = 0;
        FrameCount = 0;
        GameTime = 0;
        screenSetLoadedAt = 0;
    }

    internal static void BeginFrame(float seconds)
    {
        FrameTime = seconds;
        GameTime += seconds;
        FrameCount++;
    }
}
