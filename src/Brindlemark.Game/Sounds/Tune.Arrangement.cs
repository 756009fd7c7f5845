namespace Brindlemark.Game.Sounds;

// What the players add to the melody.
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
            if (last.End == beat && last.Pitch == pitch && beat % Phrase > 0)
                second[^1] = last with { Length = end - last.Start };
            else
                second.Add(new(beat, end - beat, pitch));
        }
        return second;
    }

    /// <summary>The root, then the fifth, and from phrase to phrase a step in between; 0 for nothing.</summary>
    public float BassAt(int beat, IReadOnlyList<Note> melody)
    {
        var (tones, place, next) = (TonesAt(beat), beat % Bar, (beat + 1) % Beats);
        return place == 0 ? tones[0]
            : place == Drum.LastIndexOfAny(['O', 'x']) ? tones[1]
            : next % Phrase == 0 ? StepFrom((int)TonesAt(next)[0], (int)tones[0], melody)
            : 0;
    }

    private static int StepFrom(int pitch, int towards, IReadOnlyList<Note> scale)
    {
        var way = towards < pitch ? -1 : 1;
        return pitch + (scale.Any(note => (note.Pitch - pitch - 2 * way) % 12 == 0) ? 2 * way : way);
    }
}
