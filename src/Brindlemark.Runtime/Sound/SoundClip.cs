namespace Brindlemark.Runtime;

/// <summary>One channel of samples from -1 to 1, made when first needed. A clip that cannot be made is silent.</summary>
public sealed class SoundClip(string name, float seconds, Func<float[]> make)
{
    public const int SAMPLE_RATE = 44100;

    private readonly Lazy<float[]> samples = new(() =>
    {
        try
        {
            return make();
        }
        catch (Exception failure)
        {
            Log.Error($"SoundClip({name}): stays silent: {failure.Message}");
            return [];
        }
    });

    public string Name => name;

    /// <summary>Seconds at pitch 1; known without making the samples.</summary>
    public float Length => seconds;

    /// <summary>May take a while the first time; safe on any thread.</summary>
    public float[] Samples => samples.Value;

    public bool IsMade => samples.IsValueCreated;
}
