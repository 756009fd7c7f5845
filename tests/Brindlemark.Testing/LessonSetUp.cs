using Brindlemark.Game.Ui.Lessons;

namespace Brindlemark.Testing;

/// <summary>Chooses which lessons a visit meets, and follows them by real presses.</summary>
public static class LessonSetUp
{
    /// <summary>The lesson on screen, if any.</summary>
    public static TutorialLesson? Playing => TutorialUI.isShowingUI ? View.currentLesson : null;

    public static TutorialUI View => TutorialManager.instance.tutorialPlayer;

    /// <summary>What the note on screen asks to have pressed; none while that has yet to appear.</summary>
    public static Node? AskedFor => Playing is not { } lesson ? null
        : View.Find(TutorialUI.NEXT_STEP_BUTTON_NAME) ?? View.OutlinedControls.FirstOrDefault(control =>
            lesson.currentStep.AllowedOtherObjectNameAdvancesStep(control.Name));

    public static TutorialLesson Lesson(this TestGame game, string name) =>
        ContentLibrary.Current.Find<TutorialLesson>(name) ?? throw new VisitException($"There is no lesson '{name}'.");

    /// <summary>Makes these the only lessons of this run.</summary>
    public static void TeachOnly(params TutorialLesson[] lessons)
    {
        var catalogue = LessonCatalogue.instance;
        (catalogue.welcomeTutorial, catalogue.tutorials, catalogue.storiesAndGuides) = (null, [.. lessons], []);
        TutorialManager.instance?.LoadTutorialKeys();
        TutorialManager.instance?.LoadTutorialIndex(true);
    }

    /// <summary>Waits until the scheduler has begun or resumed the lesson, the only one of this run.</summary>
    public static TutorialLesson AwaitLesson(this TestGame game, TutorialLesson lesson)
    {
        TeachOnly(lesson);
        TutorialManager.instance.CheckPlayNextTutorial();
        game.RunUntil(() => Playing == lesson, 10, $"the start of '{lesson}'");
        game.RunFor(.3f);
        return lesson;
    }

    /// <summary>Does what the note on screen asks for.</summary>
    public static void FollowStep(this TestGame game)
    {
        game.RunUntil(() => AskedFor is not null, 60, $"the control of '{game.Text("LessonWords")}'");
        var control = AskedFor!;
        game.Click(control);
        game.RunFor(control is SealButton ? SealButton.SECONDS_TO_READ + .5f : .5f);
        if (NavigationPanel.Topmost == BackKeyTarget.LevelUp)
        {
            game.Click(Newcomer.NextControl()!);
            game.RunFor(.5f);
        }
    }

    /// <summary>Follows the lesson on screen until it ends or rests.</summary>
    public static void FollowLesson(this TestGame game, Action<TutorialStep>? atEachStep = null)
    {
        for (var lesson = Playing; lesson is not null && Playing == lesson;)
        {
            var step = lesson.currentStep;
            atEachStep?.Invoke(step);
            game.FollowStep();
            if (Playing == lesson && lesson.currentStep == step)
                throw new VisitException($"'{lesson}' does not go on from: {step.stepInstructions}");
        }
    }
}
