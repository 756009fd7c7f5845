using System.Globalization;

namespace Brindlemark.Game.Sounds;

/// <summary>
/// A piece for lute, bass, flute and a hand drum, played twice: the lute has the melody first, then the flute.
/// </summary>
/// <param name="Beat">Seconds of the shortest note.</param>
/// <param name="Melody">Bars between "|". A note is its letter and octave, "-" holds it a beat more, "." rests.</param>
/// <param name="Chords">One for each bar, "m" for minor.</param>
/// <param name="Picking">For each beat, which tone of the chord is plucked, counted upward; "." for none.</param>
internal sealed record Tune(string Name, float Beat, string Melody, string Chords, string Picking, bool HasDrum)
{
    private const int ROUNDS = 2;
    private const float RING_OUT = 4;
    private const float LOUDNESS = SoundLibrary.LOUDNESS * .9f;

    private float Bar => Beat * Picking.Length;

    public SoundClip ToClip()
    {
        var chords = Chords.Split(' ');
        var seconds = ROUNDS * chords.Length * Bar + RING_OUT;
        return new(Name, seconds, () =>
        {
            var take = new Take(seconds, Name.Length);
            for (var round = 0; round < ROUNDS; round++)
            {
                var start = .1f + round * chords.Length * Bar;
                PlayMelody(take, start, onFlute: round > 0);
                for (var bar = 0; bar < chords.Length; bar++)
                    Accompany(take, start + bar * Bar, chords[bar], HasDrum && (round > 0 || bar >= chords.Length / 2));
            }
            take.Run(
                .1f + seconds - RING_OUT, .07f, (_, at, note) => take.Lute(at, note, .5f, 3.5f), TonesOf(chords[^1]));
            take.AddRoom(.4f, .8f);
            return take.Finish(LOUDNESS);
        });
    }

    private static int Semitone(string note) => "C D EF G A B".IndexOf(note[0]) + (note.Contains('#') ? 1 : 0);

    private static float[] TonesOf(string chord)
    {
        var root = 45 + (Semitone(chord) + 3) % 12;
        var third = chord.EndsWith('m') ? 3 : 4;
        return [root, root + 7, root + 12, root + 12 + third];
    }

    private void PlayMelody(Take take, float start, bool onFlute)
    {
        var beats = Melody.Split([' ', '|', '\n'], StringSplitOptions.RemoveEmptyEntries);
        for (var i = 0; i < beats.Length; i++)
        {
            if (beats[i] is "-" or ".")
                continue;
            var note = Semitone(beats[i]) + 12 * (int.Parse(beats[i][^1..], CultureInfo.InvariantCulture) + 1);
            var length = Beat * (1 + beats.Skip(i + 1).TakeWhile(beat => beat == "-").Count());
            var at = start + i * Beat + take.Random.Range(0f, .012f);
            var level = (i % Picking.Length == 0 ? 1 : .82f) * take.Random.Range(.9f, 1f);
            if (onFlute)
                take.Flute(at, note, length * 1.02f, level * 1.1f);
            else
                take.Lute(at, note, level, 1.3f + length);
        }
    }

    private void Accompany(Take take, float start, string chord, bool withDrum)
    {
        var tones = TonesOf(chord);
        take.Lute(start, tones[0] - 12, .42f, Bar * 1.6f);
        for (var i = 0; i < Picking.Length; i++)
        {
            var at = start + i * Beat + take.Random.Range(0f, .014f);
            if (Picking[i] != '.')
                take.Lute(at, tones[Picking[i] - '0'], take.Random.Range(.26f, .36f), 1.5f);
            if (withDrum && i == 0)
                take.Thud(at, 92, .26f);
            else if (withDrum && i == Picking.Length / 2)
                take.Wood(at, 480, .1f);
        }
    }
}
