using System.Text;
using System.Text.RegularExpressions;

namespace Brindlemark.Game.Tests;

public class NothingIsLostTests
{
    private const string SLOT = "Ruzizu_1.json";
    private const string BACKUP = "Ruzizu_1.bkup";

    private static PlayerData Live => PlayerData.instance;

    [Theory]
    [InlineData(FailingFolder.Failure.Killed)]
    [InlineData(FailingFolder.Failure.KilledWhileWriting)]
    [InlineData(FailingFolder.Failure.DiskFull)]
    public void A_save_that_fails_at_any_step_leaves_the_newest_complete_game(FailingFolder.Failure failure)
    {
        ExpectError(failure == FailingFolder.Failure.DiskFull ? "No space left on device" : "");
        HashSet<long> found = [];
        for (var (step, hasFailed) = (0, true); hasFailed; step++)
        {
            var disk = new FailingFolder();
            using var game = StartWithTwoSaves(disk);
            disk.FailAfter(step, failure);
            SaveWith(game, 3000);
            hasFailed = disk.HasFailed;
            var isInPlace = disk.Committed.Contains(SLOT);
            if (failure == FailingFolder.Failure.DiskFull)
                Assert.Equal(!isInPlace, game.Shows("problem writing"));

            disk.Mend();
            game.Kill(settles: false);

            Assert.Equal((step, isInPlace ? 3000 : 2000), (step, Live.gold));
            found.Add(Live.gold);
        }
        Assert.Equal(2, found.Count);
    }

    [Fact]
    public void A_recovery_that_is_killed_at_any_step_can_be_done_again()
    {
        for (var (step, hasFailed) = (0, true); hasFailed; step++)
        {
            var disk = new FailingFolder();
            using var game = StartWithTwoSaves(disk);
            disk.Write(SLOT, "torn"u8.ToArray());
            disk.FailAfter(step, FailingFolder.Failure.KilledWhileWriting);
            game.Kill(settles: false);
            hasFailed = disk.HasFailed;

            disk.Mend();
            game.Kill(settles: false);

            Assert.Equal((step, 1000), (step, Live.gold));
        }
    }

    [Theory]
    [InlineData(SLOT)]
    [InlineData(SLOT, BACKUP)]
    public void A_slot_that_would_not_open_at_the_start_is_never_written(params string[] held)
    {
        ExpectError("The file is in use");
        var disk = new FailingFolder();
        using var game = StartWithTwoSaves(disk);
        var before = (disk.ReadText(SLOT), disk.ReadText(BACKUP));
        disk.Held.UnionWith(held);
        game.MeetsDailyReward = true;

        game.Kill(secondsAway: 86_400, settles: false);
        game.RunUntil(() => game.Shows("Saved game #1 could not be opened"));
        disk.Held.Clear();
        SaveWith(game, 5);
        game.RunFor(130);
        game.Restart();

        Assert.Equal((2000, before), (Live.gold, (disk.ReadText(SLOT), disk.ReadText(BACKUP))));
        Assert.True(game.Shows("Loyalty Bonus"));
    }

    [Fact]
    public void A_text_that_is_no_game_gives_way_to_the_backup()
    {
        using var game = StartWithTwoSaves(new MemoryFolder());
        game.Folder.WriteSafely(SLOT, "{}");
        game.Kill(settles: false);
        Assert.Equal(1000, Live.gold);
    }

    [Fact]
    public void A_backup_without_its_slot_file_outlives_the_next_game_there()
    {
        using var game = StartWithTwoSaves(new MemoryFolder());
        var backup = game.Folder.ReadText(BACKUP);
        game.Folder.Delete(SLOT);

        game.Kill();
        SaveWith(game, 5);

        Assert.Equal(backup, game.Folder.ReadText(BACKUP + ".kept1"));
    }

    [Fact]
    public void A_last_save_that_cannot_be_put_in_place_is_kept_beside_it_and_reported()
    {
        ExpectError("The file is in use");
        ExpectError(".unsaved1");
        var disk = new FailingFolder();
        using var game = StartWithTwoSaves(disk);
        Live.gold = 3000;
        disk.Held.Add(SLOT);

        Assert.Contains(SLOT + ".unsaved1", game.Quit());
        Assert.Equal(3000, Persistence.CreateFromJSONString(disk.ReadText(SLOT + ".unsaved1"), false)!.gold);
    }

    [Fact]
    public void Quitting_with_a_full_disk_keeps_the_game_open_until_it_is_saved_or_given_up()
    {
        ExpectError("No space left on device");
        ExpectError("could not be saved");
        var disk = new FailingFolder();
        using var game = StartWithTwoSaves(disk);
        Live.gold = 3000;
        disk.FailAfter(0, FailingFolder.Failure.DiskFull);

        Assert.True(IsKeptOpen("the window is closed"));
        game.PressKey(Key.Escape);
        game.RunFor(1);
        Assert.Equal((false, GameState.MainMenu), (DialogBox.isShowingDialog, GameManager.instance.gameState));

        Assert.True(IsKeptOpen("the window is closed"));
        game.ClickText("Try Again");
        Assert.True(Device.Current.IsQuitRequested && IsKeptOpen("Try Again"));
        game.ClickText("Leave");
        Assert.False(IsKeptOpen("Leave"));
        Assert.Equal(2000, game.StoredGame().gold);

        disk.Mend();
        Assert.Null(game.Quit(asksPlayer: true));
        Assert.Equal(3000, game.StoredGame().gold);

        bool IsKeptOpen(string when)
        {
            Device.Current.RequestQuit();
            Assert.True(game.Quit(asksPlayer: true) is not null, when);
            game.RunFrame();
            return !Device.Current.IsQuitRequested && DialogBox.isShowingDialog;
        }
    }

    [Fact]
    public void The_question_about_a_full_disk_ends_the_show_that_would_hide_it()
    {
        ExpectError("No space left on device");
        var disk = new FailingFolder();
        using var game = StartWithTwoSaves(disk);
        AdManager.instance.ShowRewardedVideo(AdPlacements.BOOST_XP);
        game.RunFor(1);
        disk.FailAfter(0, FailingFolder.Failure.DiskFull);

        Assert.NotNull(game.Quit(asksPlayer: true));
        game.RunFrame();
        Assert.True(AdManager.instance.CheckIsPlacementAvailable(AdPlacements.BOOST_XP));
        game.ClickText("Try Again");
        Assert.True(Device.Current.IsQuitRequested);
    }

    [Fact]
    public void Zero_bytes_after_an_enciphered_game_do_not_spoil_it()
    {
        using var game = TestGame.Start();
        var text = SaveText.Encipher(Encoding.UTF8.GetBytes(Persistence.toJSONString(Live) + "\0\0"));
        Assert.Equal(Live.uid, SaveText.Read<PlayerData>(text)?.uid);
    }

    [Fact]
    public void Time_in_which_the_machine_slept_is_not_idle_time()
    {
        using var game = TestGame.Start();
        game.RunFor(20);
        game.Sleep(3600);
        Assert.InRange(Live.crafters[0].accumulatedIdleTime, 20, 30);
    }

    [Fact]
    public void An_interrupted_save_of_another_slot_does_not_set_this_game_back()
    {
        var disk = new FailingFolder();
        using var game = StartWithTwoSaves(disk);
        disk.FailAfter(2, FailingFolder.Failure.Killed);
        Persistence.SavePlayerData(new PlayerData { uid = "other" }, true, 2);

        disk.Mend();
        game.Kill(settles: false);

        Assert.True(Persistence.hadProblemSavingData);
        Assert.Equal(2000, Live.gold);
    }

    [Theory]
    [InlineData(true, 1000)]
    [InlineData(false, 2000)]
    public void With_the_flag_set_the_backup_is_tried_first_and_then_the_slot(bool hasBackup, long gold)
    {
        using var game = StartWithTwoSaves(new MemoryFolder());
        Preferences.SetInt(Persistence.PLAYERDATA_SAVING_KEY, 1);
        Preferences.Flush();
        if (!hasBackup)
            game.Folder.Delete(BACKUP);

        game.Kill(settles: false);

        Assert.Equal(gold, Live.gold);
        Assert.Equal(hasBackup, game.Folder.Exists(SLOT + ".kept1"));
    }

    [Theory]
    [InlineData("ReplacingFingerprint")]
    [InlineData("SavingFingerprint")] // What earlier builds left there.
    public void A_game_that_the_player_puts_back_after_an_interrupted_save_goes_on(string noted)
    {
        var disk = new FailingFolder();
        using var game = StartWithTwoSaves(disk);
        SaveWith(game, 3000);
        var wanted = disk.ReadBytes(SLOT);
        SaveWith(game, 1000);
        disk.FailAfter(4, FailingFolder.Failure.Killed);
        SaveWith(game, 2000);

        disk.Mend();
        disk.Write(SLOT, wanted);
        disk.WriteSafely(Preferences.FILE_NAME,
            disk.ReadText(Preferences.FILE_NAME).Replace("ReplacingFingerprint", noted));
        game.Kill(settles: false);

        Assert.True(Persistence.hadProblemSavingData);
        Assert.Equal(3000, Live.gold);
    }

    [Theory]
    [InlineData("empty")]
    [InlineData("blank")]
    [InlineData("cut")]
    [InlineData("cut clear")]
    [InlineData("garbled")]
    [InlineData("mistyped")]
    public void A_damaged_file_is_set_aside_and_the_backup_takes_over(string damage)
    {
        using var game = StartWithTwoSaves(new MemoryFolder());
        var (text, json) = (game.Folder.ReadText(SLOT), Persistence.cachedJSON!);
        var damaged = damage switch
        {
            "empty" => "",
            "blank" => " \n",
            "cut" => text[..(text.Length / 128 * 64)],
            "cut clear" => json[..^40],
            "garbled" => text[..2048] + new string('A', 256) + text[2304..],
            _ => json.Replace("\"_gold\": 2000", "\"_gold\": \"lots\""),
        };
        game.Folder.WriteSafely(SLOT, damaged);

        game.Kill();

        Assert.Equal(1000, Live.gold);
        Assert.True(game.Shows("Recovered from Backup"));
        Assert.Equal(damaged, game.Folder.ReadText(SLOT + ".unreadable1"));
        Assert.Equal(1000, game.StoredGame().gold);
    }

    [Fact]
    public void A_file_damaged_during_play_never_replaces_the_backup_nor_looks_like_an_empty_slot()
    {
        using var game = StartWithTwoSaves(new MemoryFolder());
        var backup = game.Folder.ReadText(BACKUP);
        game.Folder.WriteSafely(SLOT, "torn");
        Assert.False(Persistence.GetLocalMetadataForSaveSlot(1).isEmpty);

        SaveWith(game, 3000);

        Assert.Equal((backup, 3000), (game.Folder.ReadText(BACKUP), game.StoredGame().gold));
    }

    [Fact]
    public void With_nothing_readable_a_proper_new_game_begins_and_both_files_are_kept()
    {
        using var game = StartWithTwoSaves(new MemoryFolder());
        game.Folder.WriteSafely(SLOT, "one");
        game.Folder.WriteSafely(BACKUP, "two");

        game.Kill();
        Assert.True(game.Shows("Restarting!"));
        game.Restart();
        game.Restart();

        Assert.Equal(GameManager.instance.startingGold, Live.gold);
        Assert.Equal(("one", "two"),
            (game.Folder.ReadText(SLOT + ".unreadable1"), game.Folder.ReadText(BACKUP + ".unreadable1")));
    }

    [Fact]
    public void A_hand_edited_file_in_the_clear_is_made_playable()
    {
        ExpectError("The templateUID for ItemInstance# is empty");
        var folder = new MemoryFolder();
        folder.Write(SLOT, [.. Encoding.UTF8.Preamble, .. """

            { "startFileTime": 1, "_gold": -5, "cheat": true, "storage": null, "heroes": [{}], "activeMissions": [{}],
              "inventory": [null, { "quantity": 3, "itemDetails": null }],
              "inventoryOwnedSlots": -1, "shopOwnedSlots": 0, "lastModifiedFileTime": -9, "secondsPlayed": 1e18,
              "lastStopEpochTime": -2147483648, "npcs": [{}], "crafters": [{}], "activeExpeditions": [{}],
              "itemTemplateHistory": [{}], "tutorialStatuses": [{}], "globalBoosts": [{}, {}], }
            """u8]);

        using var game = TestGame.Start(folder);
        game.Restart();

        Assert.False(GameManager.instance.loadedNewGame);
        Assert.Equal((0, GameManager.instance.initialShopSlots), (Live.gold, Live.countShopAvailableSlots));
        Assert.Equal(GameManager.instance.initialInventorySlots, Live.inventoryFreeSlotCount);
        Assert.NotEmpty(Live.uid);
    }

    [Fact]
    public void A_game_of_a_newer_build_is_played_with_a_warning_and_never_written()
    {
        using var game = TestGame.Start();
        Live.bundleVersionCode++;
        SaveWith(game, 777);
        var (file, uid) = (game.Folder.ReadText(SLOT), Live.uid);

        game.Kill(5, settles: false);
        game.RunUntil(() => game.Shows("Saving has been disabled"));
        Assert.NotEqual(uid, Live.uid);
        var elapsed = Live.secondsElapsed;
        game.Minimise(600);
        Assert.Equal(elapsed + 600, Live.secondsElapsed);
        Live.gold++;
        game.RunFor(130);
        game.Restart();

        Assert.Equal((777, file), (Live.gold, game.Folder.ReadText(SLOT)));
    }

    [Fact]
    public void A_newer_game_that_this_build_cannot_read_stays_where_it_is()
    {
        using var game = StartWithTwoSaves(new MemoryFolder());
        const string NEWER = """{ "bundleVersionCode": 9999, "_gold": { "coins": 5, "bars": 2 } }""";
        game.Folder.WriteSafely(SLOT, NEWER);

        game.Kill(settles: false);
        game.RunUntil(() => game.Shows("Saving has been disabled"));
        game.Restart();

        Assert.Equal(NEWER, game.Folder.ReadText(SLOT));
    }

    [Fact]
    public void Numbers_edited_into_the_millions_do_not_stop_the_start()
    {
        var folder = new MemoryFolder();
        folder.WriteSafely(SLOT, """
            { "uid": "edited", "_gold": 77, "inventoryOwnedSlots": 2000000000, "shopOwnedSlots": 1e30,
              "crafters": [{ "_lastLevel": 999999999 }], "heroes": [{ "_level": 999999999 }] }
            """);

        using var game = TestGame.Start(folder, settles: false);

        Assert.Equal((77, Live.inventoryOwnedSlots), (Live.gold, Live.inventory.Count));
        Assert.Equal(CrafterTemplate.CRAFTER_MAX_LEVEL, Live.crafters[0].lastLevel);
        Assert.Equal(HeroClassDefinition.HERO_MAX_LEVEL, Live.heroes[0].level);
    }

    [Theory]
    [InlineData("skillPointsPaid", "1e38")]
    [InlineData("levelAcquired", "-1e38")]
    [InlineData("hitCount", "-1e38")]
    [InlineData("_row", "1e38")]
    [InlineData("quantity", "1e38")]
    [InlineData("stats", "1e38")]
    public void An_absurd_number_in_a_played_game_neither_stops_the_start_nor_a_fight(string key, string number)
    {
        ExpectError(key == "quantity" ? "The templateUID for ItemInstance# is empty" : "");
        using var game = TestGame.Start();
        game.PlayAtLength(staff: 4, stacks: 6, records: 6);
        game.Teach(game.Employ("Alchemist", level: 9), "Quick Hands", "Thrifty Bench");
        var hero = game.Enlist(level: 9);
        hero.AcquirePerk(ContentLibrary.Current.All<HeroPerk>().First(), "", true);
        game.Teach(hero, "Thick Skin");
        var fight = game.Send("Old Clay Pit", hero, game.Enlist(name: "Bo", level: 9)).DecideFight().combatSession!;
        game.RunUntil(() => key == "quantity" ? fight.isLootAssigned : fight.combatants.Count > 0);
        game.SaveNow();
        game.Folder.WriteSafely(SLOT, Regex.Replace(
            Persistence.toJSONString(Live), $"(?<=\"{key}\": (\\[[^]]*)?)-?[0-9]+", number));

        game.Kill(settles: false);

        Assert.False(GameManager.instance.loadedBackup);
        game.RunUntil(() => Live.activeExpeditions[0].hasUnClaimedCombat);
        Assert.True(Live.activeExpeditions[0].combatSession!.isHeroVictory);
    }

    [Theory]
    [InlineData("start", "Recovered from Backup")]
    [InlineData("games list", "Recovered from Backup")]
    [InlineData("cloud", "Unable to load cloud save!")]
    public void A_game_whose_repair_throws_is_set_aside_and_the_one_before_it_goes_on(string source, string notice)
    {
        ExpectError("The game in slot 1 cannot be played");
        using var game = StartWithTwoSaves(new MemoryFolder());
        var spoilt = new SkillAcquiredDetails { skillUID = "spoilt" };
        game.PutInCloud(copy => (copy.secondsPlayed, copy.crafters[0].skills[0]) = (1000, spoilt));
        if (source != "cloud")
        {
            Live.crafters[0].skills[0] = spoilt;
            SaveWith(game, 3000);
        }
        Log.OnLine += Trip;
        try
        {
            if (source == "start")
            {
                game.Kill();
            }
            else if (source == "cloud")
            {
                game.SignIn();
                game.RunUntil(() => game.Shows(notice));
            }
            else
            {
                GameManager.instance.ResetPlayerToStart(2);
                game.OpenSavedGames();
                game.Click(game.FindAll("GameButton").First());
                game.RunFor(.3f);
                game.ClickText("Load");
            }
        }
        finally
        {
            Log.OnLine -= Trip;
        }

        Assert.Equal((2000, 1), (Live.gold, Live.saveGameSlot));
        Assert.True(game.Shows(notice));
        var aside = Persistence.CreateFromJSONString(game.Folder.ReadText(SLOT + ".unreadable1"), false)!;
        Assert.Equal("spoilt", aside.crafters[0].skills[0].skillUID);
        SaveWith(game, 2001);
        game.Kill();
        Assert.Equal(2001, Live.gold);

        static void Trip(LogLevel level, string message)
        {
            if (message.Contains("'spoilt'"))
                throw new OverflowException();
        }
    }

    [Fact]
    public void A_crash_in_the_middle_of_play_loses_less_than_a_minute()
    {
        using var game = TestGame.Start();
        Live.gold = 5000;
        game.GiveItem("Healing Potion", 4);
        game.RunFor(61);
        Live.gold = 5001;

        game.Kill();

        Assert.Equal((5000, 4), (Live.gold, Live.inventory.Sum(slot => slot.quantity)));
    }

    [Fact]
    public void The_save_while_playing_writes_only_when_more_than_the_clocks_has_changed()
    {
        using var game = StartWithTwoSaves(new MemoryFolder());
        var file = game.Folder.ReadText(SLOT);
        game.Time.Advance(60);

        Persistence.SaveInBackgroundIfChanged(Live);
        Assert.Equal(file, game.Folder.ReadText(SLOT));

        Live.numberOfTrades++;
        Persistence.SaveInBackgroundIfChanged(Live);
        Assert.Equal(1, game.StoredGame().numberOfTrades);
    }

    [Fact]
    public void On_a_disk_saves_run_beside_the_loop_in_order_and_hold_the_game_of_their_moment()
    {
        var directory = Directory.CreateTempSubdirectory("brindlemark-test");
        using (var game = TestGame.Start(new DiskFolder(directory.FullName)))
        {
            var item = game.GiveItem("Healing Potion");
            List<(int Price, int Thread)> saved = [];
            Persistence.OnGameSaved += (json, _, _, _) => saved.Add(
                (Persistence.CreateFromJSONString(json, false)!.inventory[0].itemDetails.itemPrice,
                    Environment.CurrentManagedThreadId));
            for (item.itemPrice = 1; item.itemPrice <= 3; item.itemPrice++)
                Persistence.SaveInBackgroundIfChanged(Live);

            Assert.Equal(3, game.StoredGame().inventory[0].itemDetails.itemPrice);
            Assert.Equal(Enumerable.Range(1, 3).Select(price => (price, Environment.CurrentManagedThreadId)), saved);
        }
        Preferences.Load();
        directory.Delete(recursive: true);
    }

    [Theory]
    [InlineData(3600, 3600)]
    [InlineData(-3600, 0)]
    [InlineData(20 * 365 * 86400, 20 * 365 * 86400)]
    public void A_clock_that_jumps_gives_time_but_never_takes_any(int jump, int counted)
    {
        using var game = TestGame.Start();
        var shelf = game.Shelve("Healing Potion", 50);
        shelf.secondsOnSale = 10;
        Live.StartBoost("boost", 10, 1800);
        game.SaveNow();
        var (elapsed, played) = (Live.secondsElapsed, Live.secondsPlayed);

        game.Kill(jump, settles: false);

        Assert.Equal(10f + counted, Live.shopInventory[0].secondsOnSale);
        Assert.Equal(1800 - counted, Live.BoostSecondsRemaining("boost"));
        Assert.Equal((elapsed + counted, played, -1),
            (Live.secondsElapsed, Live.secondsPlayed, Live.lastStopEpochTime));
    }

    [Theory]
    [InlineData("playing")]
    [InlineData("minimised")]
    [InlineData("closed")]
    public void A_clock_that_is_set_back_holds_up_no_party_no_perk_and_no_cure(string meanwhile)
    {
        using var game = TestGame.Start();
        var hero = game.Enlist();
        game.Effect("Wounded Pride").ApplyTo(hero);
        game.Send("Tana Meadow", hero);
        game.Bestow(Live.crafters[0], "Lodger");
        game.Effect("Singed Eyebrows").ApplyTo(Live.crafters[0]);
        game.RunFor(8);
        var before = Ages();

        if (meanwhile == "playing")
            game.Time.UtcNow -= TimeSpan.FromHours(2);
        else if (meanwhile == "minimised")
            game.Minimise(0, () => game.Time.UtcNow -= TimeSpan.FromHours(2));
        else
            game.Restart(-7200, settles: false);
        game.RunFor(5);
        game.Restart(settles: false);

        Assert.All(before.Zip(Ages(), (earlier, later) => later - earlier), passed => Assert.InRange(passed, 4, 6));

        double[] Ages() =>
        [
            Live.activeExpeditions[0].secondsOnExpedition,
            BrindlemarkUtils.currentTimeInSeconds - Live.crafters[0].perks[^1].lastFiredEpochTime,
            -Live.crafters[0].activeEffects[0].secondsUntilExpired,
            -Live.heroes[0].shown.activeEffects[0].secondsUntilExpired,
        ];
    }

    [Fact]
    public void A_perk_goes_on_paying_in_a_game_that_is_played_by_two_clocks_in_turn()
    {
        using var game = TestGame.Start();
        game.Bestow(Live.crafters[0], "Lodger");
        Live.crafters[0].perks[^1].lastFiredEpochTime += 50_000; // as earlier releases left it
        for (var i = 0; i < 3; i++)
        {
            game.Restart(-7200, settles: false);
            game.Restart(7200, settles: false);
        }
        var gold = Live.gold;
        game.RunFor(3700);
        Assert.Equal(gold + 12, Live.gold);
    }

    [Fact]
    public void Time_minimised_counts_once_and_not_as_played()
    {
        using var game = TestGame.Start();
        game.SaveNow();
        var (elapsed, played) = (Live.secondsElapsed, Live.secondsPlayed);

        game.Minimise(600);
        game.SaveNow();

        Assert.Equal((elapsed + 600, played), (Live.secondsElapsed, Live.secondsPlayed));
    }

    private static TestGame StartWithTwoSaves(DataFolder folder)
    {
        var game = TestGame.Start(folder);
        SaveWith(game, 1000);
        SaveWith(game, 2000);
        return game;
    }

    private static void SaveWith(TestGame game, long gold)
    {
        Live.gold = gold;
        game.SaveNow();
    }
}
