namespace Brindlemark.Runtime;

/// <summary>An authored function: straight lines between keys, level before the first and after the last.</summary>
public sealed class Curve(params IEnumerable<(float Time, float Value)> keys)
{
    private readonly (float Time, float Value)[] keys = [.. keys.OrderBy(key => key.Time)];

    public IReadOnlyList<(float Time, float Value)> Keys => keys;

    public static Curve Linear(float from, float to) => new((0, from), (1, to));

    /// <summary>The value at a time; a curve without keys is 0 everywhere.</summary>
    public float Evaluate(float time)
    {
        if (keys.Length == 0)
            return 0;
        for (var i = 1; i < keys.Length; i++)
        {
            var (before, after) = (keys[i - 1], keys[i]);
            if (time < after.Time)
                return Maths.Lerp(before.Value, after.Value, Maths.InverseLerp(before.Time, after.Time, time));
        }
        return keys[^1].Value;
    }
}
