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
    public const int LEAD_IN = 2;

    private const int BARS_OF_A_PHRASE = 4;

    private readonly string[] chords = Chords.Split(' ');

    public int Bar => Picking.Length;

    public int Phrase => BARS_OF_A_PHRASE * Bar;

    /// <summary>Of a round.</summary>
    public int Beats => chords.Length * Bar;

    public int BeatsOfAllRounds => Rounds.Length * Beats;

    /// <summary>Every time it is played, the lute and the flute change places.</summary>
    public SoundClip ToClip()
    {
        var swaps = true;
        var seconds = TimeOf(BeatsOfAllRounds) + Take.LONGEST_RING;
        return new(Name, seconds, () => new Performance(this, swaps = !swaps).Play());
    }

    /// <summary>In seconds, for a beat counted from where the melody begins; the last two bars slow down.</summary>
    public float TimeOf(int beat)
    {
        var late = Math.Max(0, beat - BeatsOfAllRounds + 2 * Bar);
        return .1f + Beat * (LEAD_IN * Bar + beat + .09f * late * late / Bar);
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

    public bool IsStrong(int beat) => Drum[beat % Bar] != '.';

    private static int Semitone(string note) => "C D EF G A B".IndexOf(note[0]) + (note.Contains('#') ? 1 : 0);
}
