namespace Brindlemark.Game.Tests;

public sealed class TunesTests
{
    [Fact]
    public void Every_tune_is_well_made() => Assert.All(Tunes.All, tune =>
    {
        Assert.Matches(@"^([A-G]#?\d|[-.|\s])+$", tune.Melody);
        Assert.Matches("^([A-G]#?m?( |$))+$", tune.Chords);
        Assert.Equal(
            tune.Chords.Split(' ').Select(_ => tune.Bar),
            tune.Melody.Split('|').Select(bar => bar.Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries).Length));
        Assert.Equal((tune.Bar, 0), (tune.Drum.Length, tune.Beats % tune.Phrase));
        Assert.InRange(tune.ToClip().Length, 60, 150);
        Assert.Empty(FaultsOf(tune));
    });

    [Fact]
    public void No_two_tunes_begin_alike_or_share_chords_or_picking()
    {
        Assert.Distinct(Tunes.All.Select(tune => tune.Chords));
        Assert.Distinct(Tunes.All.Select(tune => tune.Picking));
        Assert.Distinct(Tunes.All.Select(tune => tune.ReadMelody()).Select(
            melody => string.Join(' ', melody.Skip(1).Take(5).Select(note => note.Pitch - melody[0].Pitch))));
    }

    private static IEnumerable<string> FaultsOf(Tune tune)
    {
        var melody = tune.ReadMelody();
        if ((melody[^1].Pitch - tune.TonesAt(tune.Beats - 1)[0]) % 12 != 0)
            yield return "does not come home";
        var held = melody.Concat(tune.AddSecond(melody)).Where(note => note.Length > 1).ToArray();
        for (var beat = 0; beat < tune.Beats; beat++)
        {
            var (bar, tones) = (beat / tune.Bar + 1, tune.TonesAt(beat));
            var heard = held.Where(note => note.Start <= beat && beat < note.End)
                .Select(note => (float)note.Pitch)
                .Concat(tones)
                .ToArray();
            if (tune.IsStrong(beat) && heard.Any(high => heard.Any(low => high > low && (high - low) % 12 is 1 or 6)))
                yield return $"bar {bar}: a held note rubs";
            var (now, next) = melody.Zip(melody.Skip(1)).FirstOrDefault(pair => pair.First.Start == beat);
            var fits = tones.Any(tone => (now.Pitch - tone) % 12 == 0) || Math.Abs(next.Pitch - now.Pitch) <= 2;
            if (beat % tune.Bar == 0 && !fits)
                yield return $"bar {bar}: begins outside its chord and leaps on";
            if (now.Length > 0 && now.Pitch is < 64 or > 83)
                yield return $"bar {bar}: out of reach of a voice";
            // Signals sound D, F sharp and A at any moment.
            if (heard.Append(now.Pitch).Any(pitch => pitch % 12 is 3 or 5 or 10))
                yield return $"bar {bar}: has a D sharp, F or A sharp";
        }
    }
}
