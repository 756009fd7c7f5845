using System.Globalization;

namespace Brindlemark.Game.Sounds;

/// <summary>A piece for a few players, who go through it several times and never twice alike.</summary>
/// <param name="Beat">Seconds of the shortest note.</param>
/// <param name="Melody">Bars between "|". A note is its letter and octave, "-" holds it a beat more, "." rests.</param>
/// <param name="Chords">One for each bar, "m" for minor.</param>
/// <param name="Picking">For each beat, which tone of the chord is plucked, from the bass up; "." for none.</param>
/// <param name="Drum">"O" strikes low, "x" high. These are the strong beats, whether the drum plays or not.</param>
internal sealed partial record Tune(
    string Name, float Beat, string Melody, string Chords, string Picking, string Drum, params Round[] Rounds)
{
    private const int LEAD_IN = 2;
    private const float RING_OUT = 4;
    private const float LOUDNESS = SoundLibrary.LOUDNESS * .4f;

    private readonly string[] chords = Chords.Split(' ');

    public int Bar => Picking.Length;

    /// <summary>Of a round.</summary>
    public int Beats => chords.Length * Bar;

    /// <summary>Every time the clip is made, the lute and the flute change places.</summary>
    public SoundClip ToClip()
    {
        var end = TimeOf(Rounds.Length * Beats);
        var swaps = false;
        return new(Name, end + RING_OUT, () =>
        {
            var take = new Take(end + RING_OUT, Name.Length) { LongestFade = .08f };
            for (var beat = 0; beat < LEAD_IN * Bar; beat++)
                Accompany(take, TimeOf(beat - LEAD_IN * Bar), beat, withDrum: false, withBass: true);
            for (var round = 0; round < Rounds.Length; round++)
                Play(take, round, swaps);
            swaps = !swaps;
            take.Run(end, .07f, (_, at, note) => take.Lute(at, note, .42f, 3.5f), TonesAt(Beats - 1));
            take.AddRoom(.4f, .8f);
            return take.Finish(LOUDNESS, over: Beats * Beat);
        });
    }

    public IReadOnlyList<Note> ReadMelody()
    {
        var beats = Melody.Split([' ', '|', '\n'], StringSplitOptions.RemoveEmptyEntries);
        return
        [
            .. from start in Enumerable.Range(0, beats.Length)
            let name = beats[start]
            where name is not ("-" or ".")
            let length = 1 + beats.Skip(start + 1).TakeWhile(beat => beat == "-").Count()
            let octave = int.Parse(name[^1..], CultureInfo.InvariantCulture)
            select new Note(start, length, Semitone(name) + 12 * (octave + 1)),
        ];
    }

    /// <summary>Root and fifth in the bass, then the chord above them.</summary>
    public float[] TonesAt(int beat)
    {
        var chord = chords[beat / Bar];
        var root = 33 + (Semitone(chord) + 3) % 12;
        return [root, root + 7, root + 12, root + 19, root + 24, root + (chord.EndsWith('m') ? 27 : 28)];
    }

    private static int Semitone(string note) => "C D EF G A B".IndexOf(note[0]) + (note.Contains('#') ? 1 : 0);

    /// <summary>Start and length count in beats.</summary>
    internal readonly record struct Note(int Start, int Length, int Pitch)
    {
        public int End => Start + Length;
    }
}
