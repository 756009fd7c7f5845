namespace Brindlemark.Game.Sounds;

internal sealed partial record Tune
{
    /// <summary>A long note steps towards the next in its last beat, where that is the same or a third away.</summary>
    public static IEnumerable<Note> AddRuns(IReadOnlyList<Note> melody)
    {
        foreach (var (note, next) in melody.Zip([.. melody.Skip(1), default]))
        {
            var runs = note.Length > 1 && note.End == next.Start && Math.Abs(next.Pitch - note.Pitch) is 0 or 3 or 4;
            yield return runs ? note with { Length = note.Length - 1 } : note;
            if (runs)
                yield return new(note.End - 1, 1, StepFrom(note.Pitch, next.Pitch, melody));
        }
    }

    /// <summary>A voice below the melody, which moves on strong beats and no further than it must.</summary>
    public IReadOnlyList<Note> AddSecond(IReadOnlyList<Note> melody)
    {
        List<Note> second = [];
        int[] strong = [.. Enumerable.Range(0, Beats).Where(IsStrong), Beats];
        foreach (var (beat, end) in strong.Zip(strong.Skip(1)))
        {
            var above = melody.FirstOrDefault(note => note.Start <= beat && beat < note.End).Pitch;
            if (above == 0)
                continue;
            var last = second.LastOrDefault(new Note(-1, 0, above - 4));
            // Thirds and sixths are sweet, a fourth or fifth is worth it where it saves a leap.
            var pitch = above - Enumerable.Range(3, 7)
                .Where(gap => TonesAt(beat).Any(tone => (above - gap - tone) % 12 == 0))
                .MinBy(gap => Math.Abs(above - gap - last.Pitch) + (gap switch { 6 => 12, 5 or 7 => 3, _ => 0 }));
            if (last.End == beat && last.Pitch == pitch)
                second[^1] = last with { Length = end - last.Start };
            else
                second.Add(new(beat, end - beat, pitch));
        }
        return second;
    }

    public bool IsStrong(int beat) => Drum[beat % Bar] != '.';

    private static int StepFrom(int pitch, int towards, IReadOnlyList<Note> scale)
    {
        var way = towards < pitch ? -1 : 1;
        return pitch + (scale.Any(note => (note.Pitch - pitch - 2 * way) % 12 == 0) ? 2 * way : way);
    }

    /// <summary>The root, then the fifth, and from phrase to phrase a step in between; 0 for nothing.</summary>
    private float BassAt(int beat)
    {
        var (tones, place, next) = (TonesAt(beat), beat % Bar, (beat + 1) % Beats);
        return place == 0 ? tones[0]
            : place == Drum.LastIndexOfAny(['O', 'x']) ? tones[1]
            : next % (4 * Bar) == 0 ? StepFrom((int)TonesAt(next)[0], (int)tones[0], ReadMelody())
            : 0;
    }

    /// <summary>In seconds, for a beat counted from where the melody begins; the last two bars slow down.</summary>
    private float TimeOf(int beat)
    {
        var late = Math.Max(0, beat - Rounds.Length * Beats + 2 * Bar);
        return .1f + Beat * (LEAD_IN * Bar + beat + .09f * late * late / Bar);
    }

    private void Play(Take take, int index, bool swaps)
    {
        var (round, before, start) = (Rounds[index], index > 0 ? Rounds[index - 1] : 0, index * Beats);
        if (swaps && (round & (Round.Marimba | Round.Concertina | Round.Low)) == 0)
            round ^= Round.Flute;
        var melody = ReadMelody();
        foreach (var note in round.HasFlag(Round.Runs) ? AddRuns(melody) : melody)
        {
            // Every four bars are one breath.
            var breath = MathF.Sin(MathF.PI * (note.Start % (4 * Bar)) / (4 * Bar));
            var level = (.88f + .12f * breath) * (note.Start % Bar == 0 ? 1 : .82f) * take.Random.Range(.9f, 1f);
            var lower = note with { Pitch = note.Pitch - 12 };
            if (round.HasFlag(Round.Low))
                Sound(round, lower, level * 1.2f);
            else
                Sound(round, note, level);
            if (round.HasFlag(Round.Octaves))
                Sound(Round.Lute, lower, level * .5f);
        }
        foreach (var note in AddSecond(melody).Where(note => Has(Round.Second, note.Start)))
            Sound(round.HasFlag(Round.Flute) ? Round.Lute : Round.Flute, note, .4f);
        for (var beat = 0; beat < Beats; beat++)
            Accompany(take, TimeOf(start + beat), beat, Has(Round.Drum, beat), withBass: !round.HasFlag(Round.Thin));

        // What the round before did not have comes in with the second half.
        bool Has(Round part, int beat) => round.HasFlag(part) && (beat >= Beats / 2 || before.HasFlag(part));

        void Sound(Round player, Note note, float level)
        {
            var at = TimeOf(start + note.Start);
            var length = TimeOf(start + note.End) - at;
            at += take.Random.Range(0f, .012f);
            // Quick notes are struck lightly, or they would pile up.
            var stroke = level * MathF.Pow(Math.Min(1.5f, length), .2f);
            if (player.HasFlag(Round.Flute))
                take.Flute(at, note.Pitch, length + .04f, level);
            else if (player.HasFlag(Round.Concertina))
                take.Concertina(at, note.Pitch, length + .04f, level);
            else if (player.HasFlag(Round.Marimba))
                take.Marimba(at, note.Pitch, stroke * 1.6f);
            else
                take.Lute(at, note.Pitch, stroke, Math.Min(6 * length, 1.3f + length));
        }
    }

    private void Accompany(Take take, float at, int beat, bool withDrum, bool withBass)
    {
        var (tones, pick, stroke) = (TonesAt(beat), Picking[beat % Bar] - '0', Drum[beat % Bar]);
        var bass = withBass ? BassAt(beat) : 0;
        if (bass > 0)
            take.Lute(at, bass, pick == 0 ? .42f : .3f, (Bar - beat % Bar) * Beat * 1.6f);
        // The last chord of a phrase rings for half a bar.
        var rings = withBass && beat / Bar % 4 == 3 && beat % Bar <= Bar / 2;
        if (rings && pick == 0)
            take.Run(at + .05f, .05f, (_, when, note) => take.Lute(when, note, .18f, 2.5f), tones[2..]);
        else if (!rings && (pick > 0 || (pick == 0 && !withBass)))
        {
            // The second half turns the pattern over.
            var tone = pick == 0 ? 2 : beat < Beats / 2 ? pick : 7 - pick;
            take.Lute(at + take.Random.Range(0f, .014f), tones[tone], take.Random.Range(.26f, .36f), 1.5f);
        }
        if (withDrum && stroke == 'O')
            take.Thud(at, 92, .26f);
        else if (withDrum && stroke == 'x')
            take.Wood(at, 480, .1f);
    }
}
