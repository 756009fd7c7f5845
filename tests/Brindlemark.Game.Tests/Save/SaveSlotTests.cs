/*
 * Covers the three save slots: how games are listed, opened, deleted and told apart, what happens
 * to a slot number out of range, who hears of a save, and where a game from the cloud is put. Each
 * test starts a game, which takes slot 1, and fills other slots with ResetPlayerToStart, which
 * also makes the new game the live one. Results are read from the stored files as well as from the
 * static state of Persistence.
 */
namespace Brindlemark.Game.Tests;

public class SaveSlotTests
{
    private static PlayerData Live => PlayerData.instance;

    [Fact]
    public void The_games_list_puts_the_live_game_first_and_the_slot_written_last_opens_next()
    {
        ExpectError("Cannot find local slot for 'LocalSave2'");
        using var game = TestGame.Start();
        var first = Live.uid;
        GameManager.instance.ResetPlayerToStart(3);
        Persistence.RefreshLocalGameMetaData();

        // Slot 3 leads because its game is live. Slot 2 is empty and is listed under a made-up
        // name, for which GetLocalSlot logs the expected error and answers -1.
        Assert.Equal([(Live.uid, 3), (first, 1), ("LocalSave2", 2)],
            Persistence.gameMetadata.Select(entry => (entry.name, entry.localSlot)));
        Assert.Equal((2, 1, -1),
            (Persistence.GetFirstEmptySlot(), Persistence.GetLocalSlot(first), Persistence.GetLocalSlot("LocalSave2")));
        game.Restart();
        Assert.Equal(3, Live.saveGameSlot);
    }

    [Fact]
    public void Games_made_in_the_same_second_are_told_apart()
    {
        using var game = TestGame.Start();
        // Without a slot number the new games go to the free slots 2 and 3.
        GameManager.instance.ResetPlayerToStart();
        GameManager.instance.ResetPlayerToStart();

        Assert.NotEqual(game.StoredGame(2).uid, game.StoredGame(3).uid);
    }

    [Fact]
    public void A_deleted_game_leaves_nothing_once_another_is_saved_in_its_slot()
    {
        using var game = TestGame.Start();
        GameManager.instance.ResetPlayerToStart(2);
        game.SaveNow();
        // Moves the live game to slot 3, so that slot 2 can be deleted while it is not being
        // played.
        GameManager.instance.ResetPlayerToStart(3);
        for (var i = 0; i < 2; i++)
        {
            Persistence.DeleteLocalGame(2);
            game.Restart();
            Persistence.SavePlayerData(Live, true, 2);
            Assert.Equal(["Ruzizu_2.json"], game.Folder.Names.Where(name => name.StartsWith("Ruzizu_2")));
            // Saves over the file just written, so the second round deletes a slot that has been
            // written more than once.
            Persistence.SavePlayerData(Live, true, 2);
        }
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(0)]
    [InlineData(4)]
    public void There_are_only_three_slots(int slot)
    {
        using var game = TestGame.Start();
        ExpectError($"There is no slot {slot}");
        Persistence.SavePlayerData(Live, true, slot);

        Assert.False(Persistence.saveFileExists(slot));
    }

    [Fact]
    public void A_failing_listener_is_no_failed_write_and_keeps_nobody_else_from_hearing()
    {
        ExpectError("listener");
        using var game = TestGame.Start();
        var heard = 0;
        // The throwing listener is registered first, so the second one hears of the save only if
        // the failure is contained.
        Persistence.OnGameSaved += (_, _, _, _) => throw new InvalidOperationException("listener");
        Persistence.OnGameSaved += (_, _, _, _) => heard++;
        Persistence.bSaveClearData = true;

        // This save notifies nobody, so the count of 1 comes from the next call alone.
        Persistence.SavePlayerData(Live, false, 1, ignoreCallback: true);
        Assert.True(Persistence.TrySaveNow(Live, 1));

        Assert.Equal(1, heard);
        Assert.Equal(Persistence.cachedJSON, game.Folder.ReadText("Ruzizu_1_clear.json"));
    }

    [Fact]
    public void A_cloud_game_goes_to_its_own_slot_or_a_free_one_and_never_over_another_game()
    {
        using var game = TestGame.Start();
        var mine = Live.uid;
        Persistence.PreferredLoadSlot = 3;

        // "a" takes the preferred slot 3 and "b" the free slot 2. The second "a" replaces the
        // first, which is kept as ".replaced". "c" finds no room and is not stored, and the last
        // "b" comes from a newer build, so slot 2 stays at 20 and the conflict is flagged.
        TakeIn("a", 10);
        TakeIn("b", 20);
        TakeIn("a", 11);
        TakeIn("c", 30);
        TakeIn("b", 21, GameManager.instance.bundleVersionCode + 1);

        Assert.Equal((mine, 20, 11), (game.StoredGame(1).uid, game.StoredGame(2).gold, game.StoredGame(3).gold));
        Assert.True(GameManager.bPlayerDataVersionConflict);
        Assert.Equal(10, Persistence.CreateFromJSONString(Persistence.LoadPath("Ruzizu_3.json.replaced"), false)?.gold);

        Live.gold = 999;
        // Resetting makes "b" the live game in slot 2, but first the game being played is saved
        // with its 999 gold in slot 1.
        TakeIn("b", 22, operation: CloudLoadOperation.ResetCurrentGame);
        Assert.Equal((22, 2, 999), (Live.gold, Live.saveGameSlot, game.StoredGame(1).gold));

        static void TakeIn(
            string uid, int gold, int build = 0, CloudLoadOperation operation = CloudLoadOperation.UpdateSlot)
        {
            var json = $$"""{"uid": "{{uid}}", "_gold": {{gold}}, "bundleVersionCode": {{build}}}""";
            Persistence.OnCloudDataLoaded(System.Text.Encoding.UTF8.GetBytes(json), operation);
            GameServices.Finish();
        }
    }
}
