namespace Brindlemark.Runtime;

/// <summary>The mixer: what is playing and how loud. A host with a sound device makes it heard.</summary>
public static class Audio
{
    /// <summary>The named volume that bears on every channel.</summary>
    public const string MASTER = "Master";

    private static readonly List<Voice> Playing = [];
    private static readonly Dictionary<string, float> Decibels = [];

    /// <summary>Heard by the host, which sends the voice to its speakers.</summary>
    public static event Action<Voice>? OnVoiceStarted;

    /// <summary>From 0 to 1, over everything.</summary>
    public static float GlobalVolume { get; set; } = 1;

    public static IReadOnlyList<Voice> Voices => Playing;

    public static void SetDecibels(string channel, float decibels) => Decibels[channel] = decibels;

    public static float GetDecibels(string channel) => Decibels.GetValueOrDefault(channel);

    public static float GainOf(string channel) =>
        GlobalVolume * MathF.Pow(10, (GetDecibels(MASTER) + (channel == MASTER ? 0 : GetDecibels(channel))) / 20);

    public static void Reset()
    {
        Playing.ForEach(voice => voice.IsStopped = true);
        Playing.Clear();
        Decibels.Clear();
        GlobalVolume = 1;
    }

    internal static void Start(Voice voice)
    {
        Playing.Add(voice);
        OnVoiceStarted?.Invoke(voice);
    }

    internal static void Advance(float seconds)
    {
        foreach (var voice in Playing)
            voice.Position += seconds * voice.Source.Pitch;
        Playing.RemoveAll(voice => !voice.IsPlaying);
    }
}
