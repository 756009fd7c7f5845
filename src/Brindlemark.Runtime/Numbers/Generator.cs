using System.Numerics;

namespace Brindlemark.Runtime;

/// <summary>
/// A seedable sequence of draws that is the same on every machine. Rules draw from <see cref="Chance"/>; what is only
/// for show (grain, sparks, noise) takes a generator of its own, so that looks never change an outcome.
/// </summary>
public sealed class Generator(int seed)
{
    private const int REAL_STEPS = (1 << 24) - 1;

    private ulong state = (uint)seed;

    /// <summary>A real from 0 to 1, both included.</summary>
    public float Value => (Next() >> 40) / (float)REAL_STEPS;

    /// <summary>
    /// A whole number from <paramref name="from"/> up to, but not including, <paramref name="until"/>.
    /// </summary>
    /// <remarks>
    /// Equal bounds give that bound; with reversed bounds it is still the second one that is left out.
    /// </remarks>
    public int Range(int from, int until)
    {
        long span = (long)until - from;
        return span == 0 ? from : (int)(from + Math.Sign(span) * (long)(Next() % (ulong)Math.Abs(span)));
    }

    /// <summary>A real between the bounds, both included.</summary>
    public float Range(float from, float to) => float.Lerp(from, to, Value);

    public Vector3 InsideUnitSphere()
    {
        Vector3 point;
        do
            point = new(Range(-1f, 1f), Range(-1f, 1f), Range(-1f, 1f));
        while (point.LengthSquared() > 1);
        return point;
    }

    // SplitMix64: neighbouring seeds give unrelated sequences, which matters because counters are used as seeds.
    private ulong Next()
    {
        var mixed = state += 0x9E3779B97F4A7C15;
        mixed = (mixed ^ (mixed >> 30)) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ (mixed >> 27)) * 0x94D049BB133111EB;
        return mixed ^ (mixed >> 31);
    }
}
