/*
 * Runs one fresh game through the timetable and returns the faults found. PlayDays repeats a fixed
 * cycle: listen for refusals, play the sitting, quit, read the log and, at the end of a day,
 * report and copy. Caution, Arc and Verdict each live as one object for the whole game, so what
 * they gather carries over from sitting to sitting.
 */
namespace Brindlemark.Bot;

/// <summary>A new game, played sitting by sitting until all is seen or the last day is over.</summary>
public sealed class Playthrough(int seed, int? lastDay, bool alwaysPresses, GameCopies copies)
{
    private readonly Caution caution = new();
    private readonly Arc arc = new();
    private readonly Verdict verdict = new();

    /// <returns>What went wrong; nothing when all is well.</returns>
    public List<string> Play()
    {
        using var game = TestGame.FreshInstall(seed: seed, time: new() { UtcNow = Timetable.Beginning });
        try
        {
            PlayDays(game);
        }
        catch (VisitException failure)
        {
            verdict.Fail($"{failure}");
            copies.CopyFailure(game);
            return verdict.Conclude(isWholeGame: false);
        }
        arc.PrintMilestones();
        // Without a last day, whatever was never won, hired or told is a fault too, even if the
        // game ended in a stall.
        return verdict.Conclude(isWholeGame: lastDay is null);
    }

    private void PlayDays(TestGame game)
    {
        foreach (var sitting in Timetable.Sittings())
        {
            verdict.Listen();
            Play(game, sitting);
            var isDone = Verdict.IsGameSeen || (sitting.IsLastOfDay && Timetable.Today == lastDay);
            // Quitting comes before the report and the copy, which both read the data folder.
            if (game.Quit() is { } reason)
                verdict.Fail($"Not saved: {reason}");
            Preferences.Flush();
            verdict.ReadLog();
            if (sitting.IsLastOfDay || isDone)
            {
                arc.PrintDay(game);
                // The |= operator calls HasStalled even when isDone is true, so a stall is noted
                // on the last day too. It must come before CopyIfDue, which needs the final
                // answer.
                isDone |= verdict.HasStalled(arc.DayOfLastNews);
                copies.CopyIfDue(game, isDone);
            }
            if (isDone)
                return;
            caution.Fade();
            game.Kill(sitting.SecondsToNext);
        }
    }

    private void Play(TestGame game, Sitting sitting)
    {
        if (sitting.IsFirst)
            FollowFirstLessons(game);
        new SittingPlayer(game, sitting, caution, alwaysPresses || sitting.IsFirst).Play(arc.Observe);
    }

    private void FollowFirstLessons(TestGame game)
    {
        game.OnFrame += arc.Observe;
        foreach (var (first, seconds) in new FirstEvening(game).Play().Times)
            arc.Note(first, Timetable.Beginning.AddSeconds(seconds));
        // From here on the sitting's player calls Observe itself.
        game.OnFrame -= arc.Observe;
    }
}
