namespace Brindlemark.Game.Sounds;

/// <summary>
/// Every sound of the game by name, all made in code. Signals are in D major, and no tune alters a note of its chord.
/// </summary>
[KeptAcrossRuns]
public static partial class SoundLibrary
{
    /// <summary>How loud an ordinary effect is; see <see cref="Take.Loudness"/>.</summary>
    public const float LOUDNESS = .1f;

    // What sounds at every touch must not tire.
    private const float SOFT = .65f;

    private static readonly Dictionary<string, SoundClip> Clips =
        new[] { Handling(), Things(), Workshop(), Rewards(), Shop(), Shows(), Maps(), Voices() }
            .SelectMany(group => group)
            .ToDictionary(clip => clip.Name);

    public static IEnumerable<string> Names => Clips.Keys;

    public static IEnumerable<SoundClip> Effects => Clips.Values;

    public static IReadOnlyList<SoundClip> Music { get; } = [.. Tunes.All.Select(tune => tune.ToClip())];

    public static SoundClip? Find(string name) =>
        Clips.GetValueOrDefault(name) ?? Music.FirstOrDefault(track => track.Name == name);

    private static SoundClip Clip(string name, float seconds, Action<Take> play, float loudness = 1) =>
        new(name, seconds, () =>
        {
            var take = new Take(seconds, name.Sum(letter => letter));
            play(take);
            take.AddRoom(.22f);
            return [take.Finish(LOUDNESS * loudness)];
        });

    private static void Lute(Take take, float at, float note) => take.Lute(at, note);

    private static void Bell(Take take, float at, float note) => take.Bell(at, note, .6f, 1.1f);

    private static void Marimba(Take take, float at, float note) => take.Marimba(at, note);

    private static void Flute(Take take, float at, float note) => take.Flute(at, note, .16f);
}
