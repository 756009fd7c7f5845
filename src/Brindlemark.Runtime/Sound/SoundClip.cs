namespace Brindlemark.Runtime;

/// <summary>One channel of samples from -1 to 1, made when needed. A clip that cannot be made is silent.</summary>
public sealed class SoundClip(string name, float seconds, Func<float[]> make)
{
    public const int SAMPLE_RATE = 44100;

    // Longer ones are music: megabytes each, and heard too rarely to be worth keeping.
    private const float LONGEST_KEPT = 10;

    private float[]? kept;

    public string Name => name;

    /// <summary>Seconds at pitch 1; known without making the samples.</summary>
    public float Length => seconds;

    public bool IsMade => kept is not null;

    /// <summary>May take a while; safe on any thread.</summary>
    public float[] GetSamples()
    {
        try
        {
            return seconds > LONGEST_KEPT ? make() : kept ??= make();
        }
        catch (Exception failure)
        {
            Log.Error($"SoundClip({name}): stays silent: {failure.Message}");
            return kept = [];
        }
    }
}
