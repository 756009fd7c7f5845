/*
 * Checks how GameManager moves between screens, prices things, accounts for time away, guards save
 * slots and marks the menu's buttons. The navigation tests build a bare manager after a reset and
 * listen to its state event. Those about time, saves and badges start a whole TestGame, change the
 * player's data, let frames or clock time pass and then read the data or the screen. Player data,
 * events and the current manager are static, so tests that rely on them begin with a reset or a
 * fresh game.
 */
namespace Brindlemark.Game.Tests;

public class GameManagerTests
{
    /// <summary>
    /// Looked up at each use, so a test gets the manager of the game it has just started.
    /// </summary>
    private static GameManager Manager => GameManager.instance;

    [Fact]
    public void Back_retraces_the_states_and_ends_in_the_menu()
    {
        TestGame.ResetProgram();
        var manager = new GameManager();
        List<GameState> heard = [];
        GameManager.OnGameStateChange += (_, state) => heard.Add(state);

        manager.SetGameState(GameState.Crafting);
        manager.SetGameState(GameState.Crafting);
        manager.PushGameStateToStack(GameState.Crafting);
        manager.SetGameState((int)GameState.Journal);
        for (var i = 0; i < 3; i++)
            manager.PopGameStateFromStack();

        // The three calls that name Crafting raise two events but leave a single step back. The
        // pops then announce 1, 0 and 0: the last finds nothing to return to and still reports the
        // menu.
        Assert.Equal([1, 1, 27, 1, 0, 0], heard.Select(state => (int)state));
        Assert.Empty(manager.gameStateStack);
    }

    [Fact]
    public void A_screen_that_opens_another_as_it_returns_keeps_the_way_back()
    {
        TestGame.ResetProgram();
        var manager = new GameManager();
        manager.SetGameState(GameState.Crafting);
        manager.SetGameState(GameState.CraftingComplete);
        // Runs inside the pop, while Crafting is being announced. Opening the details there must
        // put Crafting back on the stack, so the pop may not discard an entry after raising its
        // event.
        GameManager.OnGameStateChange += (previous, _) =>
        {
            if (previous == GameState.CraftingComplete)
                manager.SetGameState(GameState.CrafterDetails);
        };
        manager.PopGameStateFromStack();
        Assert.Equal([GameState.MainMenu, GameState.Crafting], manager.gameStateStack);
    }

    [Fact]
    public void Whoever_leaves_a_screen_also_leaves_what_was_opened_on_top_of_it()
    {
        TestGame.ResetProgram();
        var manager = new GameManager();
        foreach (var state in new[] { GameState.Crafting, GameState.ChooseItemToCraft, GameState.Journal, GameState.Store })
            manager.SetGameState(state);

        manager.Leave(GameState.ChooseItemToCraft);
        // The first call dropped Store, Journal and the chooser in one go. The chooser is no
        // longer on the way back, so a repeat must not leave Crafting too.
        manager.Leave(GameState.ChooseItemToCraft);

        Assert.Equal((GameState.Crafting, 1), (manager.gameState, manager.gameStateStack.Count));
    }

    /// <summary>
    /// Counts 0 and 1 both cost the start price. After that each price builds on the one before,
    /// rounded up to the step: 140 * 1.075 = 150.5 becomes 160. At rate 1 the price still rises by
    /// one step, from 500 to 525.
    /// </summary>
    [Theory]
    [InlineData(100, 1.075f, 10, new[] { 100, 100, 110, 120, 130, 140, 160 })]
    [InlineData(100, 1.25f, 25, new[] { 100, 100, 125, 175, 225, 300, 375 })]
    [InlineData(500, 1f, 25, new[] { 500, 500, 525, 550 })]
    public void Prices_grow_by_their_rate_and_by_at_least_a_step(int start, float rate, int step, int[] prices) =>
        Assert.Equal(prices, prices.Select((_, count) => new GameManager().CalcNextPrice(start, count, rate, step)));

    [Fact]
    public void A_price_beyond_counting_never_turns_negative() =>
        Assert.Equal(int.MaxValue, new GameManager().CalcNextPrice(500, 200, 2, 25));

    [Fact]
    public void A_long_frame_is_counted_one_second_a_frame()
    {
        using var game = TestGame.Start();
        var seconds = 0;
        GameManager.OnBoostTick += () => seconds++;
        // Clears what the start left over. The 2.5 seconds then give one tick and carry 1.5 on;
        // the second frame takes another tick, and the third finds only about half a second.
        Manager.boostTick = 0;
        game.RunFrame(2.5f);
        Assert.Equal(1, seconds);
        game.RunFrame(.01f);
        game.RunFrame(.01f);
        Assert.Equal(2, seconds);
    }

    [Theory]
    [InlineData(600, false, 400)]
    [InlineData(600, true, 400)]
    [InlineData(-600, false, 1000)]
    public void Time_away_counts_once_and_never_backwards(int away, bool isWatchingVideo, int left)
    {
        using var game = TestGame.Start();
        Persistence.SavePlayerData(PlayerData.instance, false, 1, true);
        // Puts 30 seconds between the save and the pause. Time away counted from the save would
        // leave 370 instead of 400.
        game.RunFor(30);
        PlayerData.instance.StartBoost(GlobalBoost.XP_BOOST_UID, 10, 1000);
        AdManager.showingInterstitial = isWatchingVideo;

        Manager.Pause();
        game.Time.UtcNow += TimeSpan.FromSeconds(away);
        Manager.Resume();
        // A second resume must find nothing left to count, or another 600 seconds would go.
        Manager.Resume();

        Assert.Equal(left, PlayerData.instance.BoostSecondsRemaining(GlobalBoost.XP_BOOST_UID));
    }

    [Fact]
    public void A_machine_that_slept_catches_up_in_one_step()
    {
        using var game = TestGame.Start();
        var (shelf, crafter) = (game.Shelve("Small Healing Potion"), PlayerData.instance.crafters[0]);
        game.StartJob(crafter, "Small Healing Potion");
        PlayerData.instance.StartBoost(GlobalBoost.XP_BOOST_UID, 10, 30000);
        game.Time.Advance(28800);
        Manager.CatchUp(28800);
        Assert.True(shelf.secondsOnSale >= shelf.secondsToSell);
        Assert.Equal(28800, crafter.craftPoints);
        game.RunFor(10);
        // 30000 less 28800 less the 10 just run is 1190, give or take a tick. The frames after the
        // catch-up must not count the eight hours again.
        Assert.InRange(PlayerData.instance.BoostSecondsRemaining(GlobalBoost.XP_BOOST_UID), 1189, 1191);
    }

    [Fact]
    public void A_game_from_elsewhere_never_takes_the_slot_of_another()
    {
        ExpectError("Cannot find local slot");
        using var game = TestGame.Start();
        var (own, stranger) = (PlayerData.instance.uid, Persistence.CreateNewGame());
        // Slot 1 already holds the running game, so the stranger has to move to slot 2 and leave
        // the stored one alone.
        stranger.saveGameSlot = 1;
        Manager.ResetPlayerToLoaded(stranger);
        Assert.Equal((2, own), (stranger.saveGameSlot, game.StoredGame(1).uid));
    }

    [Fact]
    public void Closing_a_minimised_window_keeps_the_time_away()
    {
        using var game = TestGame.Start();
        PlayerData.instance.StartBoost(GlobalBoost.XP_BOOST_UID, 10, 1000);
        Manager.Pause();
        game.Time.Advance(600);
        game.Restart(100, settles: false);
        // Both stretches count, 600 seconds minimised and 100 closed: 1000 - 700 = 300.
        Assert.Equal(300, PlayerData.instance.BoostSecondsRemaining(GlobalBoost.XP_BOOST_UID));
    }

    [Fact]
    public void A_crash_loses_a_minute_at_most_also_after_a_change_of_game()
    {
        using var game = TestGame.Start();
        Manager.ResetPlayerToStart(1);
        PlayerData.instance.gold = 4321;
        // Just over a minute, so a periodic save must fall within it, and it must store the game
        // begun by the reset.
        game.RunFor(61);
        game.Kill();
        Assert.Equal(4321, PlayerData.instance.gold);
    }

    [Fact]
    public void New_games_take_the_free_slots_and_are_refused_when_there_is_none()
    {
        using var game = TestGame.Start();
        foreach (var slot in new[] { 2, 3 })
        {
            game.RunFor(2);
            Assert.True(Manager.ResetPlayerToStart());
            Assert.Equal(slot, PlayerData.instance.saveGameSlot);
        }
        // Slots 1 to 3 are now taken. A refusal has to leave this very object in play, not a copy
        // or a half-made game.
        var live = PlayerData.instance;

        Assert.False(Manager.ResetPlayerToStart());

        Assert.Same(live, PlayerData.instance);
        Assert.Equal(DisplayErrorMessage.ALL_SAVE_SLOTS_USED, game.Text("ErrorLine"));
    }

    [Theory]
    [InlineData("waiting")]
    [InlineData("minimised")]
    [InlineData("closed")]
    public void The_menu_marks_finished_work_and_sold_goods_however_the_time_passed(string how)
    {
        using var game = TestGame.Start();
        var crafter = PlayerData.instance.crafters[0];
        var job = game.StartJob(crafter, "Small Healing Potion");
        var shelf = game.Shelve("Small Healing Potion");
        game.RunFrame();
        Assert.False(game.IsShown("menuCraftersBadge") || game.IsShown("menuShelvesBadge"));

        // Twice the longer of the two waits, so both the job and the sale are over whichever way
        // the time passes.
        var seconds = (float)Math.Max(job.craftPointsNeeded, shelf.secondsToSell) * 2;
        Action<float> pass = how switch
        {
            "waiting" => game.RunFor,
            "minimised" => away => game.Minimise(away),
            _ => away => game.Restart(away),
        };
        pass(seconds);
        game.RunFor(.2f);
        Assert.True(game.IsShown("menuCraftersBadge") && game.IsShown("menuShelvesBadge"));
        Assert.False(game.IsShown("menuHeroesBadge") || game.IsShown("menuMissionsBadge"));

        // Read without another frame: changing the game must itself clear the marks of the former
        // one.
        Manager.ResetPlayerToStart(1);
        Assert.False(game.IsShown("menuCraftersBadge") || game.IsShown("menuShelvesBadge"));
    }

    [Theory]
    [InlineData(MissionStatus.Complete, false, true)]
    [InlineData(MissionStatus.Not_Accepted, false, true)]
    [InlineData(MissionStatus.Not_Accepted, true, false)]
    [InlineData(MissionStatus.In_Progress, false, false)]
    public void The_menu_marks_missions_that_want_a_look(MissionStatus status, bool isDeferred, bool isMarked)
    {
        using var game = TestGame.Start();
        PlayerData.instance.activeMissions.Add(new() { missionStatus = status, acceptanceDeferred = isDeferred });
        Manager.CheckMissionOverlay();
        Assert.Equal(isMarked, game.IsShown("menuMissionsBadge"));
    }

    [Fact]
    public void An_expedition_is_announced_and_then_each_hero_of_it_but_a_hero_at_home_marks_nothing()
    {
        using var game = TestGame.Start();
        // The empty place between the heroes must be skipped, and the trip is announced before its
        // heroes.
        var trip = new ExpeditionData("trip", 1, 0, "", [game.AddHero("Ann"), null, game.AddHero("Bo")], []);
        List<string> heard = [];
        GameEventManager.OnExpeditionCompleted += (_, isCancelled) => heard.Add($"trip {isCancelled}");
        GameEventManager.OnHeroExpeditionCompleted += (_, hero, isCancelled) =>
            heard.Add($"{hero.heroName} {isCancelled}");

        GameEventManager.RaiseExpeditionCompleted(trip, true);
        Manager.CheckMainMenuOverlays();

        Assert.Equal(["trip True", "Ann True", "Bo True"], heard);
        Assert.False(game.IsShown("menuHeroesBadge"));
    }

    [Fact]
    public void The_menu_marks_full_bags_until_there_is_room_again()
    {
        using var game = TestGame.Start();
        var bags = game.EmptyInventory(1);
        game.GiveItem("Small Healing Potion");
        Manager.CheckMainMenuOverlays();
        Assert.True(Manager.inventoryButtonOverlay!.IsShown);
        Assert.False(Manager.shopButtonOverlay!.IsShown);

        bags.RemoveItemFromInventory(0, 1);
        // Nothing asks for a check this time; going back to the menu has to refresh the mark by
        // itself, even with no state left to pop.
        Manager.PopGameStateFromStack();
        Assert.False(Manager.inventoryButtonOverlay.IsShown);
    }
}
