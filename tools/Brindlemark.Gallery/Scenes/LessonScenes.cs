/*
 * Drives a TestGame to the moments worth a picture in the lessons, the codex and the cards. Each
 * public method carries one or more Scene tags, and a repeated tag reuses the same set-up under
 * another window size or Settle value. Lesson scenes meet a lesson by its title and may then
 * follow some of its steps through Reach, while codex and card scenes mostly call
 * QuickView.instance directly. Some scenes start by calling another one, so a change to Seal or
 * Lessons also reaches Sealed and Lesson.
 */
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Lessons;

namespace Brindlemark.Gallery;

/// <summary>The lessons' notes, the codex, and the cards of the world.</summary>
public static class LessonScenes
{
    [Scene("lesson-welcome")]
    [Scene("lesson-welcome-smallest", Width = 360, Height = 640)]
    public static void Welcome(TestGame game) => game.MeetLesson("Welcome to the Brindlemark");

    [Scene("lesson-three-drawers")]
    public static void ThreeDrawers(TestGame game) => Reach(game, "Welcome to the Brindlemark", 1);

    [Scene("lesson-press")]
    [Scene("lesson-press-wide", Width = 1600, Height = 900)]
    public static void Press(TestGame game) => Reach(game, "The Kettle", 1);

    [Scene("lesson-link")]
    public static void Link(TestGame game) => game.MeetLesson("Two Books");

    [Scene("lesson-map")]
    public static void Map(TestGame game) => game.MeetLesson("The Long Way Round");

    [Scene("lesson-longest")]
    public static void Longest(TestGame game) => game.MeetLesson("More Shelves");

    [Scene("lesson-seal")]
    [Scene("lesson-seal-smallest", Width = 360, Height = 640)]
    [Scene("lesson-seal-wide", Width = 1600, Height = 900)]
    public static void Seal(TestGame game) => Reach(game, "Paid in Full", 1);

    [Scene("lesson-sealing", Settle = .3f)]
    [Scene("lesson-sealed", Settle = 1.2f)]
    public static void Sealed(TestGame game)
    {
        Seal(game);
        // Gives the step reached by Seal two seconds to play before its button is clicked.
        game.RunFor(2);
        game.Click(TutorialUI.NEXT_STEP_BUTTON_NAME);
    }

    /// <summary>
    /// Seal, TownSpeaks and LastWords stop 1, 3 and 6 steps into the same lesson, so a step added
    /// near its start shifts all three.
    /// </summary>
    [Scene("lesson-town-speaks")]
    public static void TownSpeaks(TestGame game) => Reach(game, "Paid in Full", 3);

    [Scene("lesson-last-words")]
    public static void LastWords(TestGame game) => Reach(game, "Paid in Full", 6);

    [Scene("lesson-quit")]
    public static void Quit(TestGame game)
    {
        game.MeetLesson("The Kettle");
        game.PressKey(Key.Escape);
    }

    [Scene("codex-index")]
    [Scene("codex-index-smallest", Width = 360, Height = 640)]
    [Scene("codex-index-wide", Width = 1600, Height = 900)]
    public static void Index(TestGame game) => game.Click("menuCodex");

    [Scene("codex-empty-letter")]
    public static void EmptyLetter(TestGame game) => QuickView.instance.ShowGlossary("Z");

    [Scene("codex-lessons")]
    public static void Lessons(TestGame game)
    {
        // Set before the list is opened, so the flag already holds when ShowTutorialList runs;
        // Lesson inherits it by calling this method.
        QuickView.instance.isDeveloperMode = true;
        LessonSetUp.TeachOnly([.. ContentLibrary.Current.All<TutorialLesson>()]);
        QuickView.instance.ShowTutorialList();
    }

    [Scene("codex-stories")]
    public static void Stories(TestGame game)
    {
        LessonSetUp.TeachOnly([.. ContentLibrary.Current.All<TutorialLesson>()
            .Where(lesson => lesson.tutorialType == TutorialType.Story)]);
        // Walks the catalogue, not the filtered list above, so it has to follow TeachOnly. Both
        // flags are set before the entry is shown.
        foreach (var story in LessonCatalogue.instance.tutorials)
            story.State.isStarted = story.State.isComplete = true;
        QuickView.instance.ShowGlossaryEntry("Lessons and Stories");
    }

    [Scene("codex-ledger")]
    public static void Ledger(TestGame game) => QuickView.instance.ShowGlossaryEntry("The Ledger");

    [Scene("codex-lesson")]
    public static void Lesson(TestGame game)
    {
        Lessons(game);
        // The row is found by its title, and exists to be clicked only because Lessons has opened
        // the list.
        game.Click("CardRow The Kettle");
    }

    [Scene("card-place")]
    public static void Place(TestGame game)
    {
        // The hero arrives before the card is opened, in contrast to EmptyPlace, where nobody is
        // sent.
        game.Travel("Old Clay Pit", game.Enlist(level: 20));
        QuickView.instance.Show(game.Location("Old Clay Pit"));
    }

    [Scene("card-place-empty")]
    public static void EmptyPlace(TestGame game) => QuickView.instance.Show(game.Location("Tana Meadow"));

    [Scene("card-monster")]
    public static void Monster(TestGame game) =>
        QuickView.instance.Show(MOBDatabase.instance.mobTemplates.MaxBy(monster => monster.mobActionTemplates.Count)!);

    /// <summary>
    /// Picked by what the attack does, not by name, so renamed content still works; First throws if
    /// no attack has effects on its targets.
    /// </summary>
    [Scene("card-monster-action")]
    public static void MonsterAction(TestGame game) => QuickView.instance.Show(
        ContentLibrary.Current.All<MOBAttackActionTemplate>().First(blow => blow.effectsToApplyToTargets.Count > 0));

    [Scene("card-difficulty")]
    public static void Difficulty(TestGame game) => QuickView.instance.ShowExpeditionDifficulty("3");

    private static void Reach(TestGame game, string lesson, int step)
    {
        game.MeetLesson(lesson);
        // The step counts moves after the opening: 0 would stay where MeetLesson leaves off, 3
        // calls FollowStep three times.
        for (var i = 0; i < step; i++)
            game.FollowStep();
    }
}
