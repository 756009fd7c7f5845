using Brindlemark.Game.Ui.Lessons;

namespace Brindlemark.Game.Tests;

/// <summary>Does anything at all to a lesson, and keeps count of the gold that its notes promise and pay.</summary>
internal sealed class LessonPresser(TestGame game, TutorialLesson lesson)
{
    private readonly Generator dice = new(lesson.name.Sum(letter => letter));
    private readonly List<string> deeds = [];
    private readonly (long Gold, int Goods) atFirst = Holdings(game, lesson);

    public string Story => string.Join(", ", deeds);

    /// <summary>Stories and rumours cannot be refused: by their end each gift has come, and none twice.</summary>
    public bool GotEveryGiftOnce
    {
        get
        {
            if (lesson.CanBeQuit || !State.isComplete)
                return true;
            var toCome = lesson.steps.Skip(lesson.steps.Count > 1 ? 1 : 0).ToList();
            return Holdings(game, lesson) == (
                atFirst.Gold + toCome.Sum(step => step.goldToGiveToPlayer),
                atFirst.Goods + toCome.SelectMany(step => step.itemsToGiveToPlayer).Sum(gift => gift.minQuantity));
        }
    }

    private TutorialState State => lesson.State;

    public void DoAnything()
    {
        var spot = SomeSpot();
        (string Name, Action Do)[] choices =
        [
            ("press", () => game.ClickAt(spot)),
            ("press", () => game.ClickAt(spot)),
            ("double click", () => Array.ForEach([spot, spot], game.ClickAt)),
            ("drag", () => game.Drag(spot, Anywhere())),
            ("wheel", () => game.Stage.Pointer.Wheel(spot, new(0, 3))),
            ("escape", () => game.PressKey(Key.Escape)),
            ("wait", () => game.RunFor(dice.Range(.1f, 6f))),
            ("minimise", () => game.Minimise(dice.Range(1, 600))),
            ("resize", () => game.Stage.Resize(dice.Range(360, 1600), dice.Range(640, 1300))),
            ("restart or switch", StartOver),
        ];
        var (name, deed) = choices[dice.Range(0, choices.Length)];
        if (LessonSetUp.Playing is null)
            return;
        deeds.Add(name);
        deed();
        game.RunFor(dice.Range(.02f, .5f));
    }

    /// <summary>Uses only what the screen offers: closing what lies on top, Next, and Quit.</summary>
    public void LeaveTheLesson()
    {
        for (var presses = 0; presses < 20 && LessonSetUp.Playing is not null; presses++)
        {
            if (LessonSetUp.Overlay.isConfirmingQuit)
                game.Click(DialogBox.DIALOG_BUTTON_2_NAME);
            else if (NavigationPanel.Topmost != BackKeyTarget.Screen)
                game.PressKey(Key.Escape);
            else if (game.IsShown(TutorialUI.NEXT_STEP_BUTTON_NAME))
                game.Click(TutorialUI.NEXT_STEP_BUTTON_NAME);
            else
                game.Click(TutorialUI.QUIT_BUTTON_NAME);
            game.RunFor(.3f);
        }
    }

    private static (long, int) Holdings(TestGame game, TutorialLesson lesson) => (
        PlayerData.instance.gold,
        lesson.steps.SelectMany(step => step.itemsToGiveToPlayer).Select(gift => gift.itemTemplate!.itemName)
            .Distinct().Sum(game.Owned));

    private Vector2 Anywhere() => new(dice.Range(0f, game.Stage.Size.X), dice.Range(0f, game.Stage.Size.Y));

    /// <summary>Mostly on something that answers, or little would ever happen.</summary>
    private Vector2 SomeSpot()
    {
        var controls = game.Stage.Root.Branch()
            .Where(node => node.TakesPresses && game.Stage.Pointer.NodeAt(node.WorldCentre) == node).ToList();
        return controls.Count > 0 && dice.Range(0, 4) > 0
            ? controls[dice.Range(0, controls.Count)].WorldCentre
            : Anywhere();
    }

    private void StartOver()
    {
        if (dice.Range(0, 2) == 0)
        {
            game.Restart();
        }
        else
        {
            var (manager, slot) = (GameManager.instance, PlayerData.instance.saveGameSlot);
            Persistence.TrySaveNow(PlayerData.instance, slot);
            manager.ResetPlayerToStart(3);
            Assert.False(TutorialUI.isShowingUI || PlayerData.instance.tutorialStatuses.Count > 0, Story);
            manager.ResetPlayerToLoaded(
                Persistence.LoadFromSaveSlot(slot, true, ref manager.loadedBackup, ref manager.loadedNewGame), slot);
            Persistence.DeleteLocalGame(3);
        }
        LessonSetUp.TeachOnly(game.Lesson(lesson.name));
        for (var checks = 0; checks < 2; checks++)
        {
            TutorialManager.instance.CheckPlayNextTutorial();
            game.RunFor(6);
        }
        Assert.True(LessonSetUp.Playing is not null || lesson.CanBeQuit, Story);
    }
}
