namespace Brindlemark.Runtime;

/// <summary>From reals to whole numbers. Not-a-number gives 0 and overflow stops at the limits.</summary>
public static class Maths
{
    /// <summary>Rounds halves to the even neighbour.</summary>
    public static int RoundToInt(double value) => (int)Math.Round(value, MidpointRounding.ToEven);

    public static int FloorToInt(double value) => (int)Math.Floor(value);

    public static int CeilToInt(double value) => (int)Math.Ceiling(value);

    public static float Clamp01(float value) => value > 0 ? Math.Min(value, 1) : 0;

    /// <summary>The value at a share of the way; shares outside 0 to 1 stop at the ends.</summary>
    public static float Lerp(float from, float to, float share) => from + (to - from) * Clamp01(share);

    /// <summary>How far along the way a value lies, from 0 to 1; 0 when the way has no length.</summary>
    public static float InverseLerp(float from, float to, float value) =>
        from == to ? 0 : Clamp01((value - from) / (to - from));
}
