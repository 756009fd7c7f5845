namespace Brindlemark.Runtime;

/// <summary>One channel of 16-bit samples, made when needed. A clip that cannot be made is silent.</summary>
/// <param name="make">Gives them in one part, or a long clip in several, each made when it is asked for.</param>
public sealed class SoundClip(string name, float seconds, Func<IEnumerable<short[]>> make)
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

    /// <summary>Each part may take a while; safe on any thread.</summary>
    public IEnumerable<short[]> GetParts()
    {
        if (IsWorthKeeping)
            yield return GetSamples();
        else if (kept is null)
        {
            foreach (var part in Make())
                yield return part;
        }
    }

    /// <summary>May take a while; safe on any thread.</summary>
    public short[] GetSamples()
    {
        if (kept is not null)
            return kept;
        var parts = Make().ToList();
        var samples = parts is [var whole] ? whole : [.. parts.SelectMany(part => part)];
        if (IsWorthKeeping)
            kept = samples;
        return samples;
    }

    private IEnumerable<short[]> Make()
    {
        IEnumerator<short[]>? parts = null;
        while (MakeNext() is { } part)
            yield return part;

        short[]? MakeNext()
        {
            try
            {
                parts ??= make().GetEnumerator();
                return parts.MoveNext() ? parts.Current : null;
            }
            catch (Exception failure)
            {
                Log.Error($"SoundClip({name}): stays silent: {failure.Message}");
                kept = [];
                return null;
            }
        }
    }
}
