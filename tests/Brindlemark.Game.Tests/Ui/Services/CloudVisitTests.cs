/*
 * Tests cloud saves from signing in through upload, choice and removal to the signs shown while a
 * transfer runs. Each test works the list of saved games, mostly through Press, which clicks
 * controls in turn and lets time pass after each. The cloud belongs to the TestGame and can be
 * handed to a second one, as for two machines, or set to null for none. Live always means the game
 * started or loaded last, so values of an earlier one are kept first.
 */
using Brindlemark.Game.Ui.Services;

namespace Brindlemark.Game.Tests;

public class CloudVisitTests
{
    private static PlayerData Live => PlayerData.instance;

    [Fact]
    public void A_game_synchronised_on_one_machine_is_picked_into_an_empty_slot_of_another()
    {
        using var first = TestGame.Start();
        // The watch covers the first machine only and ends before the second starts.
        using (var watch = new PaintWatch(first))
        {
            Live.gold = 4321;
            first.OpenSavedGames();
            Press(first, "Login", "CloudToggle");
            Assert.Equal("Sync ⮉", first.Text("GameButton"));
            Press(first, "GameButton", "CloudGames", "CloseServiceWindow", "Achievements", "CloseServiceWindow");
            Assert.True(first.Shows("In the cloud as of"));
            Assert.Empty(watch.Faults);
        }
        var uid = Live.uid;

        using var second = TestGame.Start();
        // Gives the second machine's game an identity of its own, so that it is not taken for the
        // game in the cloud.
        Live.uid = "the-second-machines";
        second.Cloud = first.Cloud;
        second.Restart();
        second.OpenSavedGames();
        Assert.False(second.IsShown("LoadCloudGame"));
        Press(second, "Login", "Game#2-LocalSave3/LoadCloudGame");
        Assert.True(second.Shows("Test bench's Games"));
        Press(second, "ChooseCloudGame");
        // Choosing a cloud game only writes it into slot 3; the live game keeps its 600. Loading
        // is a separate step, and the row now bears the fetched UID.
        Assert.Equal((600, 4321), (Live.gold, second.StoredGame(3).gold));

        Press(second, $"Game#2-{uid}/GameButton");
        second.ClickText("Load");
        Assert.Equal((4321, true), (Live.gold, Live.isCloudSave));
    }

    [Fact]
    public void The_switch_offers_to_remove_only_a_copy_that_was_uploaded()
    {
        using var game = TestGame.Start();
        game.SignIn();
        game.OpenSavedGames();

        // On and off again with no upload in between: there is no copy, so the button must not
        // offer to remove one. Below, the upload comes between the two clicks.
        Press(game, "CloudToggle", "CloudToggle");
        Assert.Equal("Active", game.Text("GameButton"));
        Press(game, "CloudToggle", "GameButton", "CloudToggle");
        Assert.Equal("Remove", game.Text("GameButton"));
        Press(game, "GameButton", "CloseOptions");
        game.Minimise(1);

        Assert.Null(game.CloudCopy());
        Assert.Equal((600, false), (game.StoredGame().gold, game.StoredGame().isCloudSave));
    }

    [Fact]
    public void The_picker_shows_the_newest_three_deletes_on_request_and_may_take_the_live_game_back()
    {
        using var game = TestGame.Start();
        // This copy keeps the live game's UID and is the oldest. The three that follow, a second
        // apart, push it out of the newest three.
        game.PutInCloud(copy => copy.gold = 77);
        foreach (var uid in new[] { "a", "b", "c" })
        {
            game.RunFor(1);
            game.PutInCloud(copy => copy.uid = uid);
        }
        game.SignIn();
        game.OpenSavedGames();

        Press(game, "CloudGames");
        game.PressKey(Key.Escape);
        Assert.Equal(GameState.GameOptions, GameManager.instance.gameState);
        Assert.False(GenericCloudSaveSystem.showingGamesList);
        Press(game, "CloudGames");
        Assert.False(game.IsShown($"CloudGame-{Live.uid}"));
        // Deleting b makes room, so the live game's older copy moves into the list and can be
        // chosen.
        Press(game, "CloudGame-b/DeleteCloudGame", "dialogButton2");
        Assert.Null(game.CloudCopy("b"));
        Assert.True(game.Shows("Played less than the game you are playing"));
        Press(game, $"CloudGame-{Live.uid}/ChooseCloudGame");

        Assert.Equal(77, Live.gold);
    }

    [Fact]
    public void A_sign_in_is_repeated_at_the_next_start_and_a_failed_one_is_named()
    {
        using var game = TestGame.Start();
        GooglePlayWrapper.ListGamesClicked();
        Assert.True(game.Shows("GooglePlay Not authenticated!"));
        game.OpenSavedGames();
        // The second press must leave the player signed in.
        Press(game, "Login", "Login");
        Assert.Equal("Logged In", game.Text("Login"));

        // The network is away only during the restart, so the sign-in repeated there fails. It is
        // back before the options open, so the error shown stems from the start.
        Preferences.SetBool(Network.PREFERENCE_REACHABLE, false);
        game.Restart();
        Preferences.SetBool(Network.PREFERENCE_REACHABLE, true);
        game.OpenSavedGames();
        Assert.Equal(("Login", "InternalError"), (game.Text("Login"), game.Text("LoginStatus")));

        game.Restart();
        Assert.True(GooglePlayGamesManager.loggedIn);

        game.Cloud = null;
        game.Restart();
        game.OpenSavedGames();
        Assert.Equal(("Not Available", false), (game.Text("LoginStatus"), game.IsShown("CloudToggle")));
    }

    [Fact]
    public void The_spinner_of_a_transfer_that_hangs_turns_red_and_then_gives_up()
    {
        using var game = TestGame.Start();
        // Inactive nodes are included, because the spinner is hidden until a transfer runs.
        var spinner = game.Stage.Root.Find<CloudGamesIOMonitor>(includeInactive: true)!.imageTimer;
        game.SignIn();
        GenericCloudSaveSystem.instance!.GetCloudSaveGameList();
        Assert.True(spinner.IsShown);
        game.RunFrame();
        Assert.False(spinner.IsShown);
        GooglePlayGamesManager.instance!.CancelCalls();

        // Set by hand after the calls were cancelled, so nothing will ever finish this transfer.
        // The spinner is white at 9.5 seconds, red at 19.5 and gone at 20.5.
        GenericCloudSaveSystem.isWorking = true;
        game.RunFor(9.5f);
        Assert.Equal((true, SKColors.White), (spinner.IsShown, spinner.Colour));
        game.RunFor(10);
        Assert.Equal((true, SKColors.Red), (spinner.IsShown, spinner.Colour));
        game.RunFor(1);
        Assert.False(spinner.IsShown);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_notice_covers_the_synchronisation_only_when_it_is_set_to(bool isOn)
    {
        using var game = TestGame.Start();
        CloudGameSynchronizeNotifier.instance!.showOverlayWhenSyncing = isOn;
        game.PutInCloud(copy => copy.uid = "a");
        game.PutInCloud(copy => copy.uid = "b");
        game.SignIn();

        // At 10.5 seconds the notice shows only if it is set to; a second later it must be gone
        // either way.
        game.RunFor(10.5f);
        Assert.Equal(isOn, game.Shows("Loading cloud game list..."));
        game.RunFor(1);
        Assert.False(game.IsShown("CloudNotice"));
    }

    /// <summary>
    /// The pause after each click lets a window open or close before the next control is sought. A
    /// name with a slash means a control inside the one named before it.
    /// </summary>
    private static void Press(TestGame game, params string[] controls)
    {
        foreach (var control in controls)
        {
            game.Click(control);
            game.RunFor(.4f);
        }
    }
}
