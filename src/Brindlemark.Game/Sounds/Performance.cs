namespace Brindlemark.Game.Sounds;

/// <summary>One playing of a tune, made phrase by phrase: whole, it would take many megabytes.</summary>
/// <param name="swaps">The lute and the flute change places.</param>
internal sealed class Performance(Tune tune, bool swaps)
{
    private const float LOUDNESS = SoundLibrary.LOUDNESS * .35f;

    private readonly Take take = new(tune.TimeOf(tune.Phrase) + Take.LONGEST_RING, tune.Name.Length)
    {
        LongestFade = .08f,
    };

    private readonly IReadOnlyList<Note> melody = tune.ReadMelody();

    /// <summary>All phrases are equally loud, whoever plays them.</summary>
    public IEnumerable<short[]> Play() => PlayPhrases().SelectMany(phrase => phrase);

    private IEnumerable<List<short[]>> PlayPhrases()
    {
        var echoes = new Echoes(.4f, .8f);
        var (length, end) = (tune.Phrase * tune.Beat, tune.TimeOf(tune.BeatsOfAllRounds));
        for (var beat = -Tune.LEAD_IN * tune.Bar; beat < 0; beat++)
            Accompany(beat, tune.Bar * Tune.LEAD_IN + beat, Round.Lute);
        for (var start = 0; start < tune.BeatsOfAllRounds; start += tune.Phrase)
        {
            PlayPhrase(start);
            if (start + tune.Phrase == tune.BeatsOfAllRounds)
                take.Run(end, .07f, (_, at, note) => take.Lute(at, note, .42f, 3.5f), tune.TonesAt(tune.Beats - 1));
            yield return take.CutAt(tune.TimeOf(start + tune.Phrase), LOUDNESS, length, echoes);
        }
        yield return take.CutAt(end + Take.LONGEST_RING, LOUDNESS, length, echoes);
    }

    private void PlayPhrase(int start)
    {
        var (index, first) = (start / tune.Beats, start % tune.Beats);
        var (round, before) = (tune.Rounds[index], index > 0 ? tune.Rounds[index - 1] : 0);
        // What the round before did not have comes in with the second half.
        if (first < tune.Beats / 2)
            round &= before | ~(Round.Second | Round.Drum);
        if (swaps && (round & (Round.Marimba | Round.Concertina | Round.Low)) == 0)
            round ^= Round.Flute;
        foreach (var note in Of(round.HasFlag(Round.Runs) ? Tune.AddRuns(melody) : melody))
            PlayMelody(note, round);
        if (round.HasFlag(Round.Second))
        {
            foreach (var note in Of(tune.AddSecond(melody)))
                Sound(round.HasFlag(Round.Flute) ? Round.Lute : Round.Flute, note, .4f);
        }
        for (var beat = 0; beat < tune.Phrase; beat++)
            Accompany(start + beat, first + beat, round);

        IEnumerable<Note> Of(IEnumerable<Note> part) => part
            .Where(note => note.Start >= first && note.Start < first + tune.Phrase)
            .Select(note => note with { Start = note.Start + start - first });
    }

    private void PlayMelody(Note note, Round round)
    {
        // Every phrase is one breath.
        var breath = MathF.Sin(MathF.PI * (note.Start % tune.Phrase) / tune.Phrase);
        var level = (.88f + .12f * breath) * (note.Start % tune.Bar == 0 ? 1 : .82f) * take.Random.Range(.9f, 1f);
        var lower = note with { Pitch = note.Pitch - 12 };
        if (round.HasFlag(Round.Low))
            Sound(round, lower, level * 1.2f);
        else
            Sound(round, note, level);
        if (round.HasFlag(Round.Octaves))
            Sound(Round.Lute, lower, level * .5f);
    }

    private void Sound(Round player, Note note, float level)
    {
        var at = tune.TimeOf(note.Start);
        var length = tune.TimeOf(note.End) - at;
        at += take.Random.Range(0f, .012f);
        // Quick notes are struck lightly, or they would pile up.
        var stroke = level * MathF.Pow(Math.Min(1, length), .2f);
        if (player.HasFlag(Round.Flute))
            take.Flute(at, note.Pitch, length + .04f, level);
        else if (player.HasFlag(Round.Concertina))
            take.Concertina(at, note.Pitch, length + .04f, level);
        else if (player.HasFlag(Round.Marimba))
            take.Marimba(at, note.Pitch, stroke * 1.6f);
        else
            take.Lute(at, note.Pitch, stroke, Math.Min(6 * length, 1.3f + length));
    }

    /// <param name="when">The beat from where the melody begins.</param>
    /// <param name="beat">The same in the round.</param>
    private void Accompany(int when, int beat, Round round)
    {
        var (at, tones) = (tune.TimeOf(when), tune.TonesAt(beat));
        var (bar, place, isThin) = (beat / tune.Bar, beat % tune.Bar, round.HasFlag(Round.Thin));
        var (pick, stroke) = (tune.Picking[place] - '0', round.HasFlag(Round.Drum) ? tune.Drum[place] : '.');
        var bass = isThin ? 0 : tune.BassAt(beat, melody);
        if (bass > 0)
            take.Lute(at, bass, pick == 0 ? .42f : .3f, (tune.Bar - place) * tune.Beat * 1.6f);
        // The last chord of a phrase rings for half a bar.
        var rings = !isThin && (bar + 1) * tune.Bar % tune.Phrase == 0 && place <= tune.Bar / 2;
        if (rings && pick == 0)
            take.Run(at + .05f, .05f, (_, time, note) => take.Lute(time, note, .18f, 2.5f), tones[2..]);
        else if (!rings && (pick > 0 || (pick == 0 && isThin)))
        {
            // The second half turns the pattern over.
            var tone = pick == 0 ? 2 : beat < tune.Beats / 2 ? pick : 7 - pick;
            take.Lute(at + take.Random.Range(0f, .014f), tones[tone], take.Random.Range(.26f, .36f), 1.5f);
        }
        if (stroke == 'O')
            take.Thud(at, 92, .26f);
        else if (stroke == 'x')
            take.Wood(at, 480, .1f);
    }
}
