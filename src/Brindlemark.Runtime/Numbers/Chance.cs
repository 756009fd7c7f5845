using System.Numerics;

namespace Brindlemark.Runtime;

/// <summary>The one generator that all rules draw from.</summary>
public static class Chance
{
    private static Generator generator = new(Guid.NewGuid().GetHashCode());

    /// <inheritdoc cref="Generator.Value"/>
    public static float Value => generator.Value;

    public static void Seed(int seed) => generator = new Generator(seed);

    /// <summary>Draws from another sequence from now on; the one returned goes on where it was when put back.</summary>
    public static Generator Exchange(Generator other) => Interlocked.Exchange(ref generator, other);

    /// <inheritdoc cref="Generator.Range(int, int)"/>
    public static int Range(int from, int until) => generator.Range(from, until);

    /// <inheritdoc cref="Generator.Range(float, float)"/>
    public static float Range(float from, float to) => generator.Range(from, to);

    public static Vector3 InsideUnitSphere() => generator.InsideUnitSphere();
}
