/*
 * Drives one lesson by random gestures mixed with restarts and changes of save slot, and keeps
 * account of its gifts. A test makes it once the lesson is on, calls DoAnything repeatedly, then
 * LeaveTheLesson, and finally reads GotEveryGiftOnce. The comparison rests on the holdings taken
 * at construction, so it must be made before any gift that is to be counted.
 */
using Brindlemark.Game.Ui.Lessons;

namespace Brindlemark.Game.Tests;

/// <summary>Presses at random while a lesson plays, and counts the gold and the things that the lesson gives.</summary>
internal sealed class LessonPresser(TestGame game, TutorialLesson lesson)
{
    /// <summary>
    /// The sum of the letters is the same in every run, unlike a string's hash code, so a failing
    /// lesson meets the same choices again.
    /// </summary>
    private readonly Presser presser = new(game, lesson.name.Sum(letter => letter));
    private readonly (long Gold, int Goods) atFirst = Holdings(game, lesson);

    public string Story => presser.Story;

    /// <summary>Stories and rumours cannot be refused: by their end each gift has come, and none twice.</summary>
    public bool GotEveryGiftOnce
    {
        get
        {
            // A lesson that can be quit, or that has not been completed, may rightly have kept
            // back gifts, so there is nothing to compare.
            if (lesson.CanBeQuit || !State.isComplete)
                return true;
            // The first step is already showing when atFirst is taken, so its gifts are in that
            // count. Of three steps the last two are added; the step of a one-step lesson is not
            // skipped.
            var toCome = lesson.steps.Skip(lesson.steps.Count > 1 ? 1 : 0).ToList();
            return Holdings(game, lesson) == (
                atFirst.Gold + toCome.Sum(step => step.goldToGiveToPlayer),
                atFirst.Goods + toCome.SelectMany(step => step.itemsToGiveToPlayer).Sum(gift => gift.minQuantity));
        }
    }

    private TutorialState State => lesson.State;

    public void DoAnything()
    {
        if (LessonSetUp.Playing is null)
            return;
        presser.Step(
            [.. presser.Gestures, new("restart", 12, () => StartOver(presser.Restart)),
                new("switch", 12, () => StartOver(SwitchAndReturn))]);
    }

    public void LeaveTheLesson()
    {
        for (var presses = 0; presses < 20 && LessonSetUp.Playing is not null; presses++)
            game.StepBack();
    }

    /// <summary>
    /// Each item is counted once however many steps give it: five leaves given by two steps count
    /// as 5, not 10.
    /// </summary>
    private static (long, int) Holdings(TestGame game, TutorialLesson lesson) => (
        PlayerData.instance.gold,
        lesson.steps.SelectMany(step => step.itemsToGiveToPlayer).Select(gift => gift.itemTemplate!.itemName)
            .Distinct().Sum(game.Owned));

    /// <summary>
    /// Saves first, because the reset to slot 3 replaces the player. The new game must show nothing
    /// of the lesson; then the saved game is loaded again and the spare slot removed.
    /// </summary>
    private void SwitchAndReturn()
    {
        var (manager, slot) = (GameManager.instance, PlayerData.instance.saveGameSlot);
        Persistence.TrySaveNow(PlayerData.instance, slot);
        manager.ResetPlayerToStart(3);
        Assert.False(TutorialUI.isShowingUI || PlayerData.instance.tutorialStatuses.Count > 0, Story);
        manager.ResetPlayerToLoaded(
            Persistence.LoadFromSaveSlot(slot, true, ref manager.loadedBackup, ref manager.loadedNewGame), slot);
        Persistence.DeleteLocalGame(3);
    }

    private void StartOver(Action leaveAndReturn)
    {
        leaveAndReturn();
        // Set again after leaving, so that the lesson that comes back is this one. Two checks,
        // each with time to run, must bring it back unless the player was free to quit it.
        LessonSetUp.TeachOnly(game.Lesson(lesson.name));
        for (var checks = 0; checks < 2; checks++)
        {
            TutorialManager.instance.CheckPlayNextTutorial();
            game.RunFor(6);
        }
        Assert.True(LessonSetUp.Playing is not null || lesson.CanBeQuit, Story);
    }
}
