/*
 * Follows the lessons from three sides: when a newcomer reaches each first thing, what one run of
 * the scheduler costs, and what frames cost while a lesson waits for a press. The evenings are
 * played in game time and reported in seconds, while the other two measure real milliseconds.
 */
namespace Brindlemark.Bench;

/// <summary>How soon the lessons bring a newcomer to each first thing, and what they cost.</summary>
public static class LessonFigures
{
    private const int EVENINGS = 9;

    [Figures(RunsAside = true)]
    public static void FirstEvenings(Table table)
    {
        // Plays one evening for each seed from 1 to 9. ToList keeps the results, so the rows below
        // can go through them repeatedly without playing again.
        var evenings = Enumerable.Range(1, EVENINGS).Select(seed =>
        {
            using var game = TestGame.FreshInstall();
            Chance.Seed(seed);
            return new FirstEvening(game).Play().Times;
        }).ToList();
        // The names come from the first evening and are looked up in all the others, so each
        // evening has to know the same first things.
        foreach (var first in evenings[0].Keys)
        {
            table.Add($"a calm newcomer: {first}", Table.Median(evenings.Select(times => times[first])), "s");
            table.Add($"a calm newcomer: {first}, the latest of {EVENINGS}", evenings.Max(times => times[first]), "s");
        }
    }

    [Figures]
    public static void Scheduling(Table table)
    {
        using var game = TestGame.Start();
        var lessons = ContentLibrary.Current.All<TutorialLesson>().ToList();

        // Without a required screen, all conditions of every lesson are checked; the added one keeps it from starting.
        foreach (var lesson in lessons)
        {
            lesson.requiredGameStates.Clear();
            lesson.conditions.Add(new ConstantGameCondition());
        }
        LessonSetUp.TeachOnly([.. lessons]);
        game.Enlist();
        game.FillTheShop();
        table.Time($"the scheduler: a run over {lessons.Count} lessons", TutorialManager.instance.PlayNextTutorial);
    }

    [Figures]
    public static void Waiting(Table table)
    {
        const int FRAMES = 1080;
        using var game = TestGame.Start();
        using var screen = Screen.AfterLoading(game);
        game.MeetLesson("The Kettle");
        table.Add("a lesson: its first note, painted", Table.Milliseconds(() => screen.Paint()), "ms");
        game.FollowStep();
        game.RunFor(8);
        screen.Paint();

        var painted = new List<long>();
        // The 1080 frames are 18 seconds of the game. Paint returns the number of pixels it
        // painted, and a frame with 0 counts as idle: 54 busy frames would make 5%.
        var milliseconds = Table.Milliseconds(() =>
        {
            for (var i = 0; i < FRAMES; i++)
            {
                game.RunFrame(1 / 60f);
                painted.Add(screen.Paint());
            }
        });
        table.Add("a lesson that waits for a press: a frame, painted", milliseconds / FRAMES, "ms");
        var busyFrames = painted.Count(pixels => pixels > 0);
        table.Add("a lesson that waits for a press: frames that paint", 100.0 * busyFrames / FRAMES, "%");
        table.Add("a lesson that waits for a press: the most that one paints", painted.Max(), "pixels");
    }
}
