using System.Runtime.CompilerServices;

namespace Brindlemark.Runtime;

/// <summary>One channel of 16-bit samples, made when needed. A clip that cannot be made is silent.</summary>
/// <param name="make">Gives them from -1 to 1.</param>
public sealed class SoundClip(string name, float seconds, Func<float[]> make)
{
    public const int SAMPLE_RATE = 44100;

    // Longer ones are music and fanfares: large, and heard too rarely to be worth keeping.
    private const float LONGEST_KEPT = 1.5f;

    private short[]? kept;

    public string Name => name;

    /// <summary>Seconds at pitch 1; known without making the samples.</summary>
    public float Length => seconds;

    public bool IsWorthKeeping => seconds <= LONGEST_KEPT;

    public bool IsMade => kept is not null;

    /// <summary>May take a while; safe on any thread.</summary>
    public short[] GetSamples()
    {
        try
        {
            return IsWorthKeeping ? kept ??= Pack(make()) : Pack(make());
        }
        catch (Exception failure)
        {
            Log.Error($"SoundClip({name}): stays silent: {failure.Message}");
            return kept = [];
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static short[] Pack(float[] samples)
    {
        var packed = new short[samples.Length];
        for (var i = 0; i < samples.Length; i++)
            packed[i] = (short)float.ConvertToIntegerNative<int>(float.ClampNative(samples[i], -1, 1) * short.MaxValue);
        return packed;
    }
}
