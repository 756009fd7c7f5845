using Brindlemark.Game.Ui.Expeditions;

namespace Brindlemark.Game.Tests;

public class CloudSynchronisationTests
{
    private static PlayerData Live => PlayerData.instance;

    [Theory]
    [InlineData(true, 50, false, false)]
    [InlineData(true, 60, false, false)]
    [InlineData(true, 61, false, true)]
    [InlineData(true, 1, true, true)]
    [InlineData(false, 500, true, false)]
    public void A_kept_game_is_uploaded_once_a_played_minute_and_whenever_it_is_left(
        bool isKept, int secondsSince, bool isQuitting, bool isUploaded)
    {
        using var game = TestGame.Start();
        game.SignIn();
        Live.CheckPoint();
        (Live.isCloudSave, Live.lastCloudSaveSeconds) = (isKept, Live.secondsPlayed - secondsSince);

        Persistence.SavePlayerData(Live, isQuitting, 1);
        Assert.Null(game.CloudCopy());
        game.RunFor(.3f);

        Assert.Equal(isUploaded, game.CloudCopy() is not null);
    }

    [Theory]
    [InlineData(100, 77, 77)]
    [InlineData(-100, 600, 600)]
    [InlineData(0, 600, 77)]
    public void After_signing_in_the_copy_that_was_played_longer_wins(int lead, long liveGold, long cloudGold)
    {
        using var game = TestGame.Start();
        (Live.secondsPlayed, Live.secondsElapsed) = (1000, 2000);
        game.PutInCloud(copy => (copy.uid, copy.secondsPlayed) = ("0-another", 5000));
        game.PutInCloud(copy => (copy.gold, copy.secondsPlayed) = (77, 1000 + lead));

        game.Synchronise();

        Assert.Equal((liveGold, cloudGold), (Live.gold, game.CloudCopy()!.gold));
        Assert.Equal(liveGold, game.StoredGame().gold);
        Assert.False(Persistence.saveFileExists(2));

        game.PutInCloud(copy => (copy.gold, copy.secondsPlayed) = (5, 9000));
        game.Synchronise();
        Assert.Equal(liveGold, Live.gold);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_copy_from_a_newer_build_is_announced_and_ends_the_synchronisation(bool isTheLiveGame)
    {
        using var game = TestGame.Start();
        Live.isCloudSave = true;
        game.PutInCloud(copy => (copy.gold, copy.secondsPlayed) = (77, 1000));
        game.PutInCloud(copy => (copy.uid, copy.bundleVersionCode) = (isTheLiveGame ? copy.uid : "0-newer", 999));

        game.Synchronise();

        Assert.True(game.Shows("One of your cloud game versions is more recent"));
        Assert.Equal((600, !isTheLiveGame), (Live.gold, Live.isCloudSave));
    }

    [Fact]
    public void A_copy_that_fell_behind_since_it_was_listed_replaces_nothing()
    {
        using var game = TestGame.Start();
        Live.secondsPlayed = 500;
        game.PutInCloud(copy => copy.secondsPlayed = 1000);
        game.SignIn();
        game.PutInCloud(copy => (copy.gold, copy.secondsPlayed) = (77, 100));

        game.RunFor(15);

        Assert.Equal(600, Live.gold);
    }

    [Theory]
    [InlineData(1, 77)]
    [InlineData(0, 600)]
    public void A_pause_before_the_synchronisation_leaves_a_copy_that_was_played_further(int lead, long cloudGold)
    {
        using var game = TestGame.Start();
        Live.isCloudSave = true;
        Live.CheckPoint();
        game.PutInCloud(copy => (copy.gold, copy.secondsPlayed) = (77, copy.secondsPlayed + lead));
        game.SignIn();

        game.Minimise(1);

        Assert.Equal(cloudGold, game.CloudCopy()!.gold);
        Assert.Equal(lead > 0, game.Shows("Error saving game 'BadInputError'"));
    }

    [Fact]
    public void The_upload_of_quitting_is_in_the_cloud_without_another_frame()
    {
        using var game = TestGame.Start();
        game.SignIn();
        (Live.isCloudSave, Live.gold) = (true, 4321);

        game.Quit();

        Assert.Equal(4321, game.CloudCopy()!.gold);
    }

    [Fact]
    public void Two_uploads_in_one_frame_keep_their_own_names()
    {
        using var game = TestGame.Start();
        game.SignIn();
        var first = Live.uid;
        (Live.isCloudSave, Live.gold) = (true, 11);

        game.SaveNow();
        GameManager.instance.ResetPlayerToStart();
        (Live.isCloudSave, Live.gold) = (true, 22);
        game.SaveNow();
        game.RunFor(.3f);

        Assert.Equal((11, 22), (game.CloudCopy(first)!.gold, game.CloudCopy()!.gold));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_game_that_gives_way_is_kept_beside_its_slot(bool isUnasked)
    {
        using var game = TestGame.Start();
        game.PutInCloud(copy => (copy.gold, copy.secondsPlayed) = (77, isUnasked ? 1000 : 0));
        game.SignIn();
        (Live.gold, Live.secondsPlayed, Live.isCloudSave) = (4321, 500, isUnasked);

        if (isUnasked)
            game.RunUntil(() => Live.gold == 77);
        else
            LoadFromPicker(game);
        game.RunFor(.3f);
        Assert.False(game.Shows("Error saving game"));
        game.Restart();

        Assert.Equal(77, Live.gold);
        game.Folder.Move("Ruzizu_1.json.replaced", "Ruzizu_1.json");
        game.Kill();
        Assert.Equal(4321, Live.gold);
    }

    [Fact]
    public void A_game_that_cannot_be_kept_does_not_give_way()
    {
        ExpectError("The file is in use");
        var disk = new FailingFolder();
        using var game = TestGame.Start(disk);
        game.PutInCloud(copy => (copy.gold, copy.secondsPlayed) = (77, 1000));
        game.SignIn();
        Live.gold = 4321;
        game.SaveNow();
        disk.Held.Add("Ruzizu_1.json.replaced");

        LoadFromPicker(game);

        Assert.Equal((4321, 4321), (Live.gold, game.StoredGame().gold));
        Assert.True(game.Shows("problem writing"));
    }

    [Theory]
    [InlineData("haggling")]
    [InlineData("results")]
    [InlineData("menuCrafters", "Alchemist_idle_action", "Craft_Small Healing Potion")]
    [InlineData("menuOptions", "tabSavedGames", "ResetGame")]
    [InlineData("menuOptions", "tabSavedGames", "GameButton")]
    [InlineData("menuOptions", "tabSavedGames", "CloudGames")]
    public void Whatever_is_open_closes_before_the_cloud_copy_goes_live(params string[] presses)
    {
        using var game = TestGame.Start();
        game.GiveIngredients("Small Healing Potion", 2);
        game.PutInCloud(copy => (copy.gold, copy.secondsPlayed) = (77, 1000));
        game.SignIn();
        if (presses is ["haggling"])
        {
            game.GiveItem("Small Healing Potion", 7, 45);
            game.OpenTrade(isBuying: true, "Oswin Farthing");
            presses = ["navForward"];
        }
        else if (presses is ["results"])
        {
            var hero = game.Enlist();
            ExpeditionCompleteWindow.ShowCompletedExpeditionForHeroWindow!(
                hero, game.LetComeHome(game.Send("Tana Meadow", hero)));
            presses = ["NextRound"];
        }
        foreach (var control in presses)
        {
            game.Click(control);
            game.RunFor(.4f);
        }

        game.RunUntil(() => Live.gold == 77);

        Assert.Equal(GameState.MainMenu, GameManager.instance.gameState);
        Assert.Equal(BackKeyTarget.Screen, NavigationPanel.Topmost);
        Assert.Empty(GameManager.instance.gameStateStack);
        Assert.Null(NavigationPanel.OnNavigateBackWardClick);
        Assert.False(GenericCloudSaveSystem.showingGamesList);
        game.Click("menuShelves");
    }

    private static void LoadFromPicker(TestGame game)
    {
        game.OpenSavedGames();
        foreach (var control in new[] { "CloudGames", "ChooseCloudGame" })
        {
            game.Click(control);
            game.RunFor(.4f);
        }
        GameServices.Finish();
    }
}
