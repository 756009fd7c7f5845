/*
 * Works the options window as a player would, from switches and sound to saved games, the cloud
 * copy, statistics and the network warning. Most tests begin with Open, which gives the live game
 * a recognisable amount of gold and opens the window. They then click controls by name and compare
 * three places that can disagree: the stored preferences, the live PlayerData and the game on
 * disk.
 */
using Brindlemark.Game.Ui.Options;
using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Tests;

public class OptionsTests
{
    /// <summary>
    /// Follows the game being played: once another slot is loaded, this is that slot's data. Tests
    /// that need the earlier game's UID keep it beforehand.
    /// </summary>
    private static PlayerData Live => PlayerData.instance;

    private static bool HasNoTutorials => Preferences.GetBool(SetupOptions.PREFERENCE_DisableTutorials, false);

    [Fact]
    public void Every_setting_acts_at_once_and_is_kept_for_the_next_start()
    {
        using var game = Open();
        // Each of these values is the opposite of what AssertChanged expects, so none of the three
        // can pass there without having changed.
        Assert.Equal((false, true, true),
            (HasNoTutorials, SetupOptions.bSmoothStepProgressBars, Device.Current.IsVSyncOn));

        foreach (var control in new[]
        {
            "Toggle: Disable Tutorials", "Toggle: Smooth Progress Bars", "Toggle: VSync On", "Language: Deutsch",
        })
            game.Click(control);
        game.Click("tabSound");
        game.Slide("MusicVolume", .5f);
        game.Click("MuteGame");
        Assert.True(game.Shows(SetupOptions.MASTER_VOLUME_CAPTION_MUTED));
        game.Click("tabShopkeeper");
        game.Click("FemaleShopkeeper");
        AssertChanged();

        // The same check runs before and after the restart: first for the immediate effect, then
        // for what was kept.
        game.Restart();
        AssertChanged();

        static void AssertChanged()
        {
            Assert.Equal((true, false, false), (HasNoTutorials,
                SetupOptions.bSmoothStepProgressBars, Device.Current.IsVSyncOn));
            Assert.Equal((LocalizationManager.GERMAN, 0f), (LocalizationManager.selectedLanguage, Audio.GlobalVolume));
            // The slider at .5 comes out at about -14 decibels. The music channel keeps that level
            // although muting has set the global volume to 0, so the two are held apart.
            Assert.InRange(Audio.GetDecibels(SoundManager.MUSIC_CHANNEL), -15, -13);
            // The fallback of 1 differs from the expected 0, so a missing entry cannot pass.
            Assert.Equal(0, Preferences.GetInt("ShopKeeperGender", 1));
        }
    }

    [Fact]
    public void The_notice_for_everything_and_the_single_notices_exclude_each_other()
    {
        using var game = Open();
        // The two single notices may be on together, and both leave the general one off. Switching
        // the general one on then clears both.
        game.Click("Toggle: When all crafting complete");
        game.Click("Toggle: When all expeditions complete");
        Assert.Equal((1, 1, 0), Stored());

        game.Click("Toggle: When everything completes");
        Assert.Equal((0, 0, 1), Stored());

        // A fallback of -1 tells a preference that was never written from one stored as 0.
        static (int, int, int) Stored() => (Preferences.GetInt("NotifyWhenLastItemCrafted", -1),
            Preferences.GetInt("NotifyWhenLastExpeditionComplete", -1),
                Preferences.GetInt("NotifyWhenEverythingComplete", -1));
    }

    [Fact]
    public void Opening_saves_and_each_Escape_closes_one_thing()
    {
        using var game = Open();
        // Open sets the gold after the start and before the click on the options, so finding 4242
        // on disk shows that opening them has saved.
        Assert.Equal(4242, game.StoredGame().gold);
        Assert.False(game.IsShown("ResetGame"));
        game.Click("tabSavedGames");
        game.Click("ResetGame");
        // Visitors are not checked while the question is open; the first Escape has to start that
        // again.
        Assert.False(NPCPanelManager.isCheckingNPCs);

        game.PressKey(Key.Escape);
        Assert.Equal((false, GameState.GameOptions), (DialogBox.isShowingDialog, GameManager.instance.gameState));
        // Unchanged gold shows that Escape declined the reset instead of confirming it.
        Assert.Equal((4242, true), (Live.gold, NPCPanelManager.isCheckingNPCs));

        game.PressKey(Key.Escape);
        Assert.Equal((false, GameState.MainMenu, false),
            (DialogBox.isShowingDialog, GameManager.instance.gameState, game.IsShown("ResetGame")));
    }

    [Fact]
    public void A_reset_starts_afresh_in_the_same_slot_and_in_no_other()
    {
        using var game = Open();
        game.Click("Toggle: Disable Tutorials");
        game.Click("tabSavedGames");
        game.Click("ResetGame");
        game.ClickText("Reset!");

        // The reset game must already be on disk with its own UID, not only in memory.
        Assert.Equal((GameManager.instance.startingGold, Live.uid), (Live.gold, game.StoredGame().uid));
        // Slot 2 is still the first empty one, so the reset has used slot 1 alone. The disabled
        // tutorials show that preferences outlive a reset.
        Assert.Equal((2, true, GameState.MainMenu),
            (Persistence.GetFirstEmptySlot(), HasNoTutorials, GameManager.instance.gameState));
    }

    [Fact]
    public void A_fresh_game_does_not_inherit_the_play_time_of_the_one_before()
    {
        using var game = Open();
        game.RunFor(300);
        game.Click("tabSavedGames");
        game.Click("ResetGame");
        game.ClickText("Reset!");
        game.RunFor(10);
        // CheckPoint brings the played seconds up to date. Had the old game's 300 been carried
        // over, about 310 would be found instead of 10.
        Live.CheckPoint();

        Assert.InRange(Live.secondsPlayed, 9, 11);
    }

    [Fact]
    public void Games_are_created_loaded_and_deleted_from_the_list()
    {
        using var game = Open();
        // Rows are named by a position counted from 0 and by the game's UID, or by a slot name
        // when empty. Game#2 is thus slot 3.
        var first = Live.uid;
        game.Click("tabSavedGames");
        Assert.Contains("Gold:4242", game.Text($"Game#0-{first}"));
        // Changed only in memory. The 5000 found after loading this game again prove that it was
        // saved when the new one was created; the 7 below tests the same for slot 3.
        Live.gold = 5000;
        game.Click("Game#2-LocalSave3/GameButton");
        game.Click(DialogBox.DIALOG_BUTTON_2_NAME);
        var second = Live.uid;
        Assert.Equal((3, GameManager.instance.startingGold, GameState.MainMenu),
            (Live.saveGameSlot, Live.gold, GameManager.instance.gameState));

        Live.gold = 7;
        game.RunFor(3);
        game.Click("menuOptions");
        game.Click($"Game#0-{first}/GameButton");
        // Gives the card with its buttons time to come up before one of them is clicked.
        game.RunFor(.5f);
        game.Click("CardButton Load");
        Assert.Equal((first, 5000, 7), (Live.uid, Live.gold, game.StoredGame(3).gold));

        game.Click($"Game#2-{second}/GameButton");
        game.RunFor(.5f);
        game.Click("CardButton Delete");
        game.Click(DialogBox.DIALOG_BUTTON_2_NAME);
        // After the deletion the row falls back to its empty name, and the file is gone as well.
        Assert.True(game.IsShown("Game#2-LocalSave3"));
        Assert.False(Persistence.saveFileExists(3));
    }

    [Theory]
    [InlineData(true, "Recovered from Backup")]
    [InlineData(false, "Restarting!")]
    public void Loading_a_damaged_game_says_what_was_loaded_instead(bool hasBackup, string notice)
    {
        using var game = Open();
        // The text is valid JSON with a readable UID, so the game is still listed as hurt, but its
        // gold is no number and loading fails. A backup with gold 9 then takes its place; without
        // one, a new game starts.
        game.Folder.WriteSafely("Ruzizu_2.json", """{ "uid": "hurt", "_gold": "lots" }""");
        if (hasBackup)
            game.Folder.WriteSafely("Ruzizu_2.bkup", """{ "uid": "hurt", "_gold": 9 }""");
        // The files were written past the game, so its list has to be told to read them again.
        Persistence.RefreshLocalGameMetaData();
        game.Click("tabSavedGames");
        game.Click("Game#1-hurt/GameButton");
        game.RunFor(.5f);

        game.Click("CardButton Load");

        Assert.Equal((true, hasBackup), (game.Shows(notice), game.Shows("Game Loaded!")));
        // The damaged file is set aside under a new name in both cases, not overwritten.
        Assert.True(game.Folder.Exists("Ruzizu_2.json.unreadable1"));
    }

    [Fact]
    public void A_cloud_copy_can_still_be_removed_after_the_next_save()
    {
        using var game = Open();
        game.SignIn();
        game.OpenSavedGames();
        game.Click("CloudToggle");
        game.Click(SaveButton());
        GameServices.Finish();
        Assert.Equal(SaveGameMetadataView.CAPTION_VIEWDETAILS, SaveButton().Caption);

        game.Click("CloudToggle");
        // The changed gold and the 61 seconds bring about another save between switching the cloud
        // off and removing the copy.
        Live.gold++;
        game.RunFor(61);
        game.Click(SaveButton());
        GameServices.Finish();

        Assert.Null(game.CloudCopy());

        // Found anew for each click, so the test never holds on to a button of an earlier list.
        ThemedButton SaveButton() => (ThemedButton)game.Find($"Game#0-{Live.uid}/GameButton");
    }

    [Fact]
    public void The_shop_has_its_atmosphere_only_when_asked_for()
    {
        using var game = TestGame.Start();
        Assert.False(game.IsShown("SunlitDust"));

        game.Click("menuOptions");
        // Written straight to the preferences, and taken up when the options close.
        Preferences.SetBool(SetupOptions.PREFERENCE_AtmosphericEffects, true);
        game.Click("CloseOptions");

        Assert.True(game.IsShown("SunlitDust"));
    }

    [Fact]
    public void A_game_that_cannot_be_saved_is_not_left_for_another()
    {
        ExpectError("No space left on device");
        var disk = new FailingFolder();
        using var game = Open(disk);
        game.Click("tabSavedGames");
        // Set only after Open, whose own save has to succeed. With 0, writing fails from the next
        // attempt on.
        disk.FailAfter(0, FailingFolder.Failure.DiskFull);
        Live.gold = 5000;

        game.Click("Game#1-LocalSave2/GameButton");
        game.Click(DialogBox.DIALOG_BUTTON_2_NAME);

        // Staying at 5000 shows that the game was not exchanged for a new one, which would have
        // the starting gold.
        Assert.Equal((5000, true), (Live.gold, game.Shows("problem writing")));
    }

    [Fact]
    public void The_statistics_follow_boosts_and_customers_and_the_artists_are_named()
    {
        using var game = Open();
        game.Click("tabStatistics");
        Live.StartBoost(GlobalBoost.XP_BOOST_UID, 10, 1800);
        NPCPanelManager.instance.deferredNPCCount = 3;
        game.RunFor(1.1f);

        // The boost of 1800 seconds reads 30m or, a little later, 29m5 and a digit. A dot does not
        // match a line break, so the gaps between the entries are bridged by a dot or a newline.
        Assert.Matches(
            @"Value Boost:\nNot Active\nQuest XP Boost:\n(29m5.s|30m)\n(.|\n)*Chances:\n3\n(.|\n)*\(75% Adj\.\)",
            game.Text("Statistics"));
        game.Click("FontLicence");
        Assert.Matches("Delapouite(.|\n)*PREAMBLE", game.Text("Credits"));
    }

    [Fact]
    public void A_lost_network_shows_within_five_seconds_and_explains_itself()
    {
        using var game = Open();
        Assert.False(game.IsShown("NoNetwork"));
        Preferences.SetBool(Network.PREFERENCE_REACHABLE, false);
        // Just over the five seconds within which the warning must appear.
        game.RunFor(5.1f);

        game.Click("NoNetwork");

        Assert.True(game.Shows(LocalizationManager.GetLocalizedString("NoNetwork_Heading")));
    }

    [Fact]
    public void The_capture_aid_writes_its_frame_into_the_data_folder()
    {
        // The unusual size lets the picture be recognised as this stage's frame.
        using var game = TestGame.Start(width: 90, height: 160, settles: false);
        game.Stage.Root.Attach(new TakeScreenshotOnFrame(game.Stage));
        game.RunFrame();

        using var picture = SKImage.FromEncodedData(game.Folder.ReadBytes("Doorway.png"));
        Assert.Equal((90, 160), (picture.Width, picture.Height));
    }

    /// <summary>
    /// The gold is set before the options open, since opening them saves. The caller disposes of
    /// the game and may pass a folder, for instance one that fails.
    /// </summary>
    private static TestGame Open(DataFolder? folder = null)
    {
        var game = TestGame.Start(folder);
        Live.gold = 4242;
        game.Click("menuOptions");
        game.RunFor(.3f);
        return game;
    }
}
