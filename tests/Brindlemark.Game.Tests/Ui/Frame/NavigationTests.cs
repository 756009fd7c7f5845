using Brindlemark.Game.Ui.Crafters;
using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Tests;

public sealed class NavigationTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();
    private readonly List<string> done = [];

    private static GameState State => GameManager.instance.gameState;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_press_of_escape_does_one_thing()
    {
        game.Click("menuCrafters");
        QuickView.instance.Show(game.MakeItem("Small Healing Potion"));
        Ask("Question");

        game.PressKey(Key.Escape);
        Assert.Equal((false, true), (DialogBox.isShowingDialog, QuickView.isShowing));
        game.PressKey(Key.Escape);
        game.RunFor(.3f);
        Assert.Equal((false, GameState.Crafting), (QuickView.isShowing, State));
        game.PressKey(Key.Escape);
        Assert.Equal((GameState.MainMenu, false), (State, DialogBox.isShowingDialog));
        Assert.False(game.IsShown("navBack"));
        game.PressKey(Key.Escape);
        Assert.True(game.Shows("Confirm Quit"));
        game.PressKey(Key.Escape);
        Assert.Equal((false, false), (DialogBox.isShowingDialog, Device.Current.IsQuitRequested));
    }

    [Fact]
    public void The_forward_button_does_nothing_behind_an_announcement()
    {
        game.PlanTrip("Tana Meadow", game.Enlist());
        SystemAnnouncement.RequestMakeAnnouncement!("News", "Announcements");

        game.Click("navForward");

        Assert.Equal((false, GameState.BeginExpedition), (SystemAnnouncement.isShowing, State));
        Assert.Empty(PlayerData.instance.activeExpeditions);
    }

    [Theory]
    [InlineData(GameState.ChooseNewCrafter)]
    [InlineData(GameState.OpeningContainerFromInventory)]
    [InlineData(GameState.ChooseNewPartyMember)]
    [InlineData(GameState.ExpeditionComplete)]
    public void A_screen_that_was_covered_returns_as_it_was_and_can_be_left(GameState screen)
    {
        Open(screen);
        game.RunFor(2);
        var before = (State, game.Text("Rooms"), NavigationPanel.OnNavigateBackWardClick);

        GameManager.instance.PushGameStateToStack(GameState.Store);
        game.PressKey(Key.Escape);
        game.RunFor(2);

        Assert.Equal(before, (screen, game.Text("Rooms"), NavigationPanel.OnNavigateBackWardClick));
        game.PressKey(Key.Escape);
        Assert.NotEqual(screen, State);
    }

    [Fact]
    public void Escape_closes_an_open_list_before_it_leaves_the_room()
    {
        game.Click("menuCrafters");
        game.Click("CrafterSortOrder");
        game.PressKey(Key.Escape);
        Assert.Equal((false, GameState.Crafting), (game.IsShown("DropDownCurtain"), State));
        game.PressKey(Key.Escape);
        Assert.Equal(GameState.MainMenu, State);
    }

    [Fact]
    public void Quitting_by_the_dialog_keeps_the_game()
    {
        PlayerData.instance.gold = 777;
        game.PressKey(Key.Escape);
        game.Click(DialogBox.DIALOG_BUTTON_2_NAME);
        Assert.True(Device.Current.IsQuitRequested);
        game.Restart();
        Assert.Equal(777, PlayerData.instance.gold);
    }

    [Fact]
    public void A_dialog_borrows_the_bar_and_gives_it_back_as_it_was()
    {
        OpenScreenWithActions();
        Ask("First");
        Ask("Second");
        Assert.Equal("", game.Text("navForward"));
        game.Click("navForward");
        game.Click("navBack");
        Assert.Equal(["Second yes", "Second closed"], done);

        Assert.Equal("Sell", game.Text("navForward"));
        game.Click("navForward");
        game.Click("navBack");
        Assert.Equal(["forward", "back"], done.Skip(2));
        Assert.Equal(GameState.Journal, State);
    }

    [Fact]
    public void A_dialog_button_acts_once_for_each_question()
    {
        var next = new DialogButtonSpecification { caption = "Next", buttonCallback = () => Ask("Second") };
        DialogBox.RequestShowDialog!("First", "", DialogBox.KILL_SPRITE, next);
        for (var i = 0; i < 3; i++)
            game.Click(DialogBox.DIALOG_BUTTON_1_NAME);
        DialogBox.RequestCloseDialog!();
        DialogBox.RequestCloseDialog();
        Assert.Equal(["Second yes", "Second closed"], done);
    }

    [Fact]
    public void A_double_click_does_not_answer_the_question_that_it_asks()
    {
        game.Find("Windows").Add(new Node { OnClick = () => Ask("Sure") });
        Ask("Where");
        var place = game.Find(DialogBox.DIALOG_BUTTON_1_NAME).WorldCentre;
        game.PressKey(Key.Escape);
        done.Clear();

        game.ClickAt(place);
        game.ClickAt(place);
        Assert.Equal((true, 0), (DialogBox.isShowingDialog, done.Count));
        game.RunFor(.5f);
        game.ClickAt(place);
        Assert.Equal(["Sure yes"], done);
    }

    [Fact]
    public void A_press_can_enter_a_state_and_the_back_key_can_click_a_control()
    {
        var close = new MouseClickHandler { OnClickHandler = () => done.Add("closed") };
        var enter = new MouseDownGameStateChanger { targetGameState = GameState.Journal };
        game.Click(game.Find("Windows").Add(new Node { Behaviours = [enter] }));
        Assert.Equal(GameState.Journal, State);

        game.Find("Windows").Add(new Node { Behaviours = [close, new BackButtonAsMouseClick(close)] });
        Ask("Question");
        game.PressKey(Key.Escape);
        game.PressKey(Key.Escape);
        Assert.Equal(["Question closed", "closed"], done);
    }

    [Fact]
    public void A_video_rewards_only_the_dialog_that_offered_it()
    {
        var watch = new DialogButtonSpecification
        {
            adPlacementId = "RushCrafting", buttonCallback = () => done.Add("reward"),
        };
        DialogBox.RequestShowDialog!("Hasten", "", DialogBox.HOURGLASS_SPRITE, watchButtonSpecification: watch);
        DialogBox.AdManagerNotifyAdComplete!("ReviveHero");
        DialogBox.AdManagerNotifyAdComplete("RushCrafting");
        DialogBox.RequestCloseDialog!();
        DialogBox.AdManagerNotifyAdComplete("RushCrafting");
        Assert.Equal(["reward"], done);
    }

    [Fact]
    public void The_back_key_can_be_ignored_while_the_button_still_works()
    {
        OpenScreenWithActions();
        NavigationPanel.IgnoreBackKey();
        game.PressKey(Key.Escape);
        Assert.Empty(done);
        game.Click("navBack");
        Assert.Equal(["back"], done);
    }

    [Fact]
    public void Whoever_asks_for_a_button_gets_it_until_the_screen_is_left()
    {
        game.GiveItem("Tana Leaves", 1);
        game.Click("menuInventory");
        NavigationPanel.ShowForwardButton!(false, "Wave");
        NavigationPanel.OnNavigateForwardClick = () => done.Add("waved");
        game.Click("navForward");
        Assert.Equal(("waved", "Wave"), (done.Single(), game.Text("navForward")));

        GameManager.instance.PushGameStateToStack(GameState.Store);
        Assert.Equal((null, false), (NavigationPanel.OnNavigateForwardClick, game.IsShown("navForward")));
        game.PressKey(Key.Escape);
        Assert.Equal("Sell", game.Text("navForward"));
    }

    [Fact]
    public void A_screen_that_fails_to_say_what_it_offers_can_still_be_left()
    {
        ExpectError("NullReferenceException");
        Record.Exception(() => GameManager.instance.SetGameState(GameState.ChooseNewHero)); // with nobody to recruit
        Record.Exception(() => game.RunFrame());
        Record.Exception(() => game.PressKey(Key.Escape));
        Assert.Equal(GameState.MainMenu, State);
    }

    private void OpenScreenWithActions()
    {
        GameManager.instance.SetGameState(GameState.Journal);
        NavigationPanel.OnNavigateForwardClick = () => done.Add("forward");
        NavigationPanel.OnNavigateBackWardClick = () => done.Add("back");
        NavigationPanel.ShowForwardButton!(false, NavigationPanel.FORWARDCAPTION_SellItem);
    }

    private void Ask(string name) => DialogBox.RequestShowDialog!(
        name, "Well?", DialogBox.COIN_SPRITE,
        new() { caption = "Yes", isForwardNavigation = true, buttonCallback = () => done.Add($"{name} yes") },
        onCloseAction: () => done.Add($"{name} closed"));

    private void Open(GameState screen)
    {
        switch (screen)
        {
            case GameState.ChooseNewCrafter:
                ChooseNewCrafterWindow.ShowWindow!();
                break;
            case GameState.OpeningContainerFromInventory:
                game.EmptyInventory(8);
                game.GiveContainer("Picnic Basket", "Honey Cake");
                game.Click("menuInventory");
                game.Click("openContainerButton");
                break;
            case GameState.ChooseNewPartyMember:
                HeroesList.OnDisplayHeroesForQuest!([]);
                break;
            default:
                game.ShowResult(game.LetComeHome(game.Send("Tana Meadow", game.Enlist())));
                break;
        }
    }
}
