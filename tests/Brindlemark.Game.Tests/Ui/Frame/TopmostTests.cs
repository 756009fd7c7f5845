using Brindlemark.Game.Ui.Crafters;
using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Inventory;
using Brindlemark.Game.Ui.Missions;
using Brindlemark.Game.Ui.Services;
using Brindlemark.Game.Ui.Shop;
using Brindlemark.Game.Ui.Videos;

namespace Brindlemark.Game.Tests;

public sealed class TopmostTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    private static GameState State => GameManager.instance.gameState;

    /// <summary>Each overlay that the player can leave, and whether it outlasts a return to the menu.</summary>
    public static TheoryData<string, BackKeyTarget, bool> Cases => new()
    {
        { nameof(StreetTheatre), BackKeyTarget.Video, true },
        { nameof(DialogBox), BackKeyTarget.Dialog, false },
        { nameof(QuickView), BackKeyTarget.Inspector, false },
        { nameof(SystemAnnouncement), BackKeyTarget.Announcement, true },
        { nameof(HeroLevelupDetails), BackKeyTarget.LevelUp, false },
        { nameof(DailyReward), BackKeyTarget.ServiceWindow, true },
        { nameof(HonoursWindow), BackKeyTarget.ServiceWindow, false },
        { nameof(CloudGamePicker), BackKeyTarget.ServiceWindow, false },
    };

    public void Dispose() => game.Dispose();

    [Theory]
    [MemberData(nameof(Cases))]
    public void An_overlay_is_left_before_the_room_below_it_and_lessons_wait(
        string overlay, BackKeyTarget target, bool outlastsReturn)
    {
        var lesson = new TutorialLesson { name = "Trial", uid = "trial", steps = [new() { stepInstructions = "Go" }] };
        GameManager.instance.SetGameState(GameState.Heroes);

        Open(overlay);
        LessonSetUp.TeachOnly(lesson);
        TutorialManager.instance.CheckPlayNextTutorial();
        game.RunFor(1);
        Assert.Equal((target, null), (NavigationPanel.Topmost, LessonSetUp.Playing));
        LessonSetUp.TeachOnly();
        LeaveBy(() => game.PressKey(Key.Escape));

        // A video covers the bar, too.
        Open(overlay);
        Assert.Equal(target != BackKeyTarget.Video, game.IsReachable(game.Find("navBack")));
        LeaveBy(() => game.Click(target == BackKeyTarget.Video ? "SkipVideo" : "navBack"));

        game.AwaitLesson(lesson);
        Open(overlay);
        Assert.Equal((target, false), (NavigationPanel.Topmost, game.IsShown("LessonWords")));
        LeaveBy(() => game.PressKey(Key.Escape));
        Assert.True(game.IsShown("LessonWords"));
        TutorialManager.instance.QuitTutorial();

        Open(overlay);
        GameManager.instance.ReturnToMainMenu();
        Assert.Equal((GameState.MainMenu, outlastsReturn ? target : BackKeyTarget.Screen),
            (State, NavigationPanel.Topmost));
    }

    [Theory]
    [InlineData(nameof(SystemAnnouncement), nameof(QuickView), nameof(DialogBox), nameof(StreetTheatre))]
    [InlineData(nameof(HeroLevelupDetails), nameof(QuickView), nameof(SystemAnnouncement), nameof(DialogBox))]
    [InlineData(nameof(HonoursWindow), nameof(CloudGamePicker), nameof(DialogBox))]
    public void Escape_leaves_one_overlay_after_the_other_and_then_the_room(params string[] overlays)
    {
        GameManager.instance.SetGameState(GameState.GameOptions);
        Array.ForEach(overlays, Open);

        foreach (var overlay in overlays.Reverse())
        {
            Assert.True(game.IsShown(overlay));
            game.PressKey(Key.Escape);
            game.RunFor(.5f);
            Assert.Equal((overlay, false, GameState.GameOptions), (overlay, game.IsShown(overlay), State));
        }
        game.PressKey(Key.Escape);
        Assert.Equal(GameState.MainMenu, State);
    }

    [Fact]
    public void Nothing_is_left_behind_the_notice_of_a_synchronisation()
    {
        GameManager.instance.SetGameState(GameState.Heroes);
        CloudGameSynchronizeNotifier.instance!.showOverlayWhenSyncing = true;
        CloudGameSynchronizeNotifier.RequestDisplayNotifier!("Wait");

        game.PressKey(Key.Escape);
        Assert.Equal((true, GameState.Heroes), (game.IsShown("CloudNotice"), State));
    }

    /// <summary>
    /// A new window that dims the game either is an overlay, and gets its case above, or belongs to a room, uses the
    /// bar's buttons while it shows, and is named here.
    /// </summary>
    [Fact]
    public void Every_window_that_dims_the_game_is_an_overlay_or_uses_the_bar()
    {
        string[] useBar =
        [
            nameof(CraftingComplete), nameof(DialogReviveHero), nameof(GenericPurchaseSlotPanel),
            nameof(MissionDetailsView), nameof(SellItemQuantity),
        ];
        var screens = GameManager.instance.initalizeables.ToLookup(screen => screen is IOverlay);

        Assert.Equal(Cases.Select(row => (string)row[0]).Append(nameof(CloudGameSynchronizeNotifier)).Order(),
            screens[true].Select(screen => screen.Name).Order());
        Assert.Equal(useBar, screens[false]
            .Where(screen => screen.Parent is not GamePanel && screen.Find<Dim>(includeInactive: true) is not null)
            .Select(screen => screen.Name).Order());
    }

    private void LeaveBy(Action press)
    {
        press();
        game.RunFrame();
        Assert.Equal((BackKeyTarget.Screen, GameState.Heroes), (NavigationPanel.Topmost, State));
        game.RunFor(.5f);
    }

    private void Open(string overlay)
    {
        switch (overlay)
        {
            case nameof(StreetTheatre):
                AdManager.instance.ShowRewardedVideo(AdPlacements.BOOST_XP);
                break;
            case nameof(DialogBox):
                DialogBox.RequestShowDialog!("Sure", "Well?", DialogBox.COIN_SPRITE);
                break;
            case nameof(QuickView):
                QuickView.instance.Show(game.MakeItem("Small Healing Potion"));
                break;
            case nameof(SystemAnnouncement):
                SystemAnnouncement.RequestMakeAnnouncement!("News", "Announcements");
                break;
            case nameof(HeroLevelupDetails):
                HeroLevelupDetails.DisplayLevelupDetails!(game.Enlist());
                break;
            case nameof(DailyReward):
                var reward = game.Stage.Root.Find<DailyReward>(includeInactive: true)!;
                reward.DestroyChildren();
                reward.isTesting = true;
                reward.Init();
                break;
            case nameof(HonoursWindow):
                HonoursWindow.instance.ShowAchievements(new([], []));
                break;
            case nameof(CloudGamePicker):
                game.SignIn();
                CloudGamePicker.instance.Offer("Copies", 3, (_, _) => { });
                GameServices.Finish();
                break;
        }
        game.RunFor(.5f);
    }
}
