/*
 * Plays the lessons of the game's content from start to end, first as they are meant to be played
 * and then by random presses, and checks that no lesson gets stuck or leaves anything behind. The
 * names come from the content itself, so a new lesson is covered without a change here.
 * AssertReadable is handed to FollowLesson and looks at each step before it is carried out. Two
 * further tests time a newcomer's first evening and watch for stale pixels.
 */
using Brindlemark.Game.Ui.Lessons;

namespace Brindlemark.Game.Tests;

public class EveryLessonTests
{
    /// <summary>
    /// Evaluated when the cases are gathered, before a test has started a game, so it loads the
    /// content by itself. Passing names rather than lessons lets each test look up the lesson of
    /// its own game.
    /// </summary>
    public static TheoryData<string> Lessons =>
        [.. TestGame.LoadContent().All<TutorialLesson>().Select(lesson => lesson.name)];

    private static PlayerData Player => PlayerData.instance;

    [Theory]
    [MemberData(nameof(Lessons))]
    public void It_starts_where_it_is_due_points_at_real_controls_and_is_played_to_its_end(string name)
    {
        using var game = TestGame.Start();
        var lesson = game.MeetLesson(name);

        game.FollowLesson(step => AssertReadable(game, step));
        // A story may pause until a fight is won. The fight is then won on the spot, and the same
        // lesson is awaited again and followed through its remaining steps.
        if (!lesson.State.isComplete)
        {
            WinTheStorysFight(game);
            game.AwaitLesson(lesson);
            game.FollowLesson(step => AssertReadable(game, step));
        }

        Assert.True(lesson.State.isComplete);
        Assert.Empty(Player.storyLocationOverrides);
        // Controls that cannot be found and map marks that fail are looked for by their words,
        // whatever level they were logged at.
        Assert.DoesNotContain(TestGame.LogLines, line =>
            line.Level == LogLevel.Error
            || line.Message.Contains("Unable to locate object") || line.Message.Contains("HighlightWorldMap"));
    }

    [Theory]
    [MemberData(nameof(Lessons))]
    public void No_order_of_presses_keys_and_restarts_holds_the_player_or_loses_a_gift(string name)
    {
        using var game = TestGame.Start();
        var lesson = game.MeetLesson(name);
        var presser = new LessonPresser(game, lesson);

        // Sixty random acts at most; a lesson that completes sooner ends the loop.
        for (var i = 0; i < 60 && !lesson.State.isComplete; i++)
            presser.DoAnything();
        presser.LeaveTheLesson();

        // Neither the lesson's display nor the mark of a lesson in progress may remain, and the
        // pointer may have no gate left that holds back presses. The presser's story serves as the
        // message, so that a failure shows which acts led to it.
        Assert.False(TutorialUI.isShowingUI || TutorialManager.tutorialIsInProgress, presser.Story);
        Assert.Null(game.Stage.Pointer.Gate);
        Assert.True(presser.GotEveryGiftOnce, presser.Story);
    }

    [Theory]
    [InlineData(360, 640)]
    [InlineData(1600, 900)]
    public void A_newcomer_is_led_to_potion_shelf_hero_and_customer_within_eight_minutes(int width, int height)
    {
        using var game = TestGame.FreshInstall(width, height);

        var evening = new FirstEvening(game).Play();

        Assert.Equal(
            ["Welcome to the Brindlemark", "The Kettle", "Behind the Window", "Somebody to Send Out", "The First Walk"],
            evening.LessonsMet.Take(5));
        // The limits are in seconds, so 2 * 60 is two minutes. Each mark has its own limit, which
        // tells at which stage an evening has become too slow.
        Assert.InRange(evening.Times[FirstEvening.POTION], 0, 2 * 60);
        Assert.InRange(evening.Times[FirstEvening.SHELF], 0, 3 * 60);
        Assert.InRange(evening.Times[FirstEvening.HERO_OUT], 0, 6 * 60);
        Assert.InRange(evening.Times[FirstEvening.DEAL], 0, 8 * 60);
        Assert.True(game.Owned("Tana Leaves") > 0);
    }

    [Fact]
    public void Notes_outlines_and_the_codex_leave_no_stale_pixel()
    {
        using var game = TestGame.Start(width: 450, height: 800);
        game.MeetLesson("Behind the Window");
        // Made only after the lesson has been met, so the painting of the start is not watched. It
        // is also disposed before the game it watches, as using declarations are undone in reverse
        // order.
        using var watch = new PaintWatch(game);

        game.FollowLesson();
        foreach (var control in new[] { "menuCodex", "NextLetter", "LetterStrip" })
        {
            game.Click(control);
            game.RunFor(.4f);
        }

        Assert.True(watch.Faults.Count == 0, $"Stale pixels at:\n{string.Join('\n', watch.Faults)}");
    }

    private static void AssertReadable(TestGame game, TutorialStep step)
    {
        // Of controls that each lead to the next step, such as the places of the queue, only one need be there.
        var named = step.allowedOtherObjects.Where(entry => entry is { showHighlight: true, advancesStep: false });
        Assert.All(named, entry => Assert.True(game.IsShown(entry.otherObjectName), entry.otherObjectName));

        // Outlines and note are examined only once the step asks for something; before that there
        // may be nothing in place to measure.
        game.RunUntil(() => LessonSetUp.AskedFor is not null, 60, step.stepInstructions);
        // Looks inside each outlined control that leads on. If a button within it takes presses
        // but does not itself lead on, a player who hits that button would act and still have the
        // note in front of them.
        var pressable = LessonSetUp.View.OutlinedControls.SelectMany(control => control.Branch().Skip(1)
            .Where(part => part is { IsShown: true, TakesPresses: true } && GoesOn(control)));
        Assert.All(pressable, part => Assert.True(GoesOn(part), $"{part.Name} acts and leaves the note behind"));
        var note = game.Find(nameof(TutorialStepDisplay)).WorldRect;
        // The note has to lie wholly on the stage and may not cover any control that it points at.
        Assert.True(SKRect.Create(game.Stage.Size.X, game.Stage.Size.Y).Contains(note), step.stepInstructions);
        Assert.DoesNotContain(LessonSetUp.View.OutlinedControls, control => control.WorldRect.IntersectsWith(note));

        bool GoesOn(Node control) => step.AllowedOtherObjectNameAdvancesStep(control.Name);
    }

    private static void WinTheStorysFight(TestGame game)
    {
        // Assert.Single also guards the travel below: with no override, or with two, it would be
        // unclear which fight the story is waiting for.
        var story = Assert.Single(Player.storyLocationOverrides);
        var result = game.Travel(story.location!.name, Player.heroes[0]);
        Assert.True(result.IsVictory);
        // Compares kinds, not numbers: two rats and a wolf match a group with one row for each.
        // Both sides are sorted because the order of the monsters does not matter.
        Assert.Equal(
            story.group!.mobs.Select(row => row.mobTemplate.name).Order(),
            result.Session.MOBInstances.Select(monster => monster.template!.name).Distinct().Order());
    }
}
