using System.Numerics;

namespace Brindlemark.Runtime;

/// <summary>The one generator that all rules draw from.</summary>
public static class Chance
{
    private static Generator generator = new(Guid.NewGuid().GetHashCode());

    /// <inheritdoc cref="Generator.Value"/>
    public static float Value => generator.Value;

    public static void Seed(int seed) => generator = new Generator(seed);

    /// <inheritdoc cref="Generator.Range(int, int)"/>
    public static int Range(int from, int until) => generator.Range(from, until);

    /// <inheritdoc cref="Generator.Range(float, float)"/>
    public static float Range(float from, float to) => generator.Range(from, to);

    public static Vector3 InsideUnitSphere() => generator.InsideUnitSphere();
}
