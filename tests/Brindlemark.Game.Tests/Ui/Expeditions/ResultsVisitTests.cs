/*
 * Tests the window that settles a finished trip: what it pays, when it opens and closes, and where
 * its buttons lead. Returned supplies a trip already won and back home; tests that need a defeat,
 * a dungeon or an unfinished fight put one together from Send, DecideFight and LetComeHome.
 * ShowResult then opens the window, and the tests press its buttons and compare State and Player.
 * Payment happens on opening, so gold and free slots must be arranged before ShowResult.
 */
using Brindlemark.Game.Ui.Expeditions;

namespace Brindlemark.Game.Tests;

public class ResultsVisitTests
{
    private static PlayerData Player => PlayerData.instance;

    private static GameState State => GameManager.instance.gameState;

    [Fact]
    public void The_result_shows_what_was_paid_and_cannot_be_closed_before_it_was_seen()
    {
        using var game = TestGame.Start();
        // The tuple is evaluated from left to right, so the gold is read before the trip is
        // played.
        var (gold, trip) = (Player.gold, Returned(game, "Old Clay Pit", level: 8));
        // Only a moment passes before Escape, which must not close the window yet, though the loot
        // gold is already paid.
        game.ShowResult(trip, .1f);
        game.PressKey(Key.Escape);
        Assert.Equal((GameState.ExpeditionComplete, gold + trip.lootGold), (State, Player.gold));

        game.RunFor(1);
        Assert.Equal($"x{game.Owned("River Clay")}", game.Text("Reward_0"));
        Assert.EndsWith($" {trip.lootGold}gp!", game.Text("GoldFound"));
        Assert.EndsWith($"({trip.combatEvaluation})", game.Text("RewardsHeading"));
        Assert.StartsWith("XP +200 ", game.Text("ResultXP"));
        // The second click must neither pay again nor lead past the hero list.
        game.DoubleClick("ExpeditionDone");
        Assert.Equal((GameState.Heroes, gold + trip.lootGold, false),
            (State, Player.gold, Player.heroes[0].isOnExpedition));
    }

    [Theory]
    [InlineData(100, true)]
    [InlineData(-100, false)]
    public void Again_sends_the_party_out_once_if_the_fare_can_be_paid(int spareGold, bool setsOut)
    {
        using var game = TestGame.Start();
        var trip = Returned(game, "Honeywall", level: 15);
        trip.worldLocation!.questCost = 500;
        // The loot is added when the result opens, so the purse then holds exactly 500 +
        // spareGold. With 600 the fare leaves 100 and one trip, in spite of the double click; with
        // 400 nothing is taken.
        Player.gold = 500 + spareGold - trip.lootGold;
        game.ShowResult(trip);
        game.DoubleClick("RepeatExpedition");
        game.RunFor(.5f);
        Assert.Equal((GameState.Heroes, setsOut ? 1 : 0, setsOut ? 100 : 400),
            (State, Player.activeExpeditions.Count, Player.gold));
        Assert.Equal(!setsOut, game.Shows("Another trip would cost 500 gp."));
    }

    [Fact]
    public void Again_says_so_when_those_who_wait_there_next_must_be_planned_for()
    {
        using var game = TestGame.Start();
        var trip = Returned(game, "Bramble Toll", level: 15);
        trip.worldLocation!.possibleMOBGroups[0].isRepeatStopper = true;
        // Enough for the fare, so the refusal can only come from the group that stops repeats.
        Player.gold = 6000;
        game.ShowResult(trip);
        game.Click("RepeatExpedition");
        game.RunFor(.5f);
        Assert.Empty(Player.activeExpeditions);
        Assert.True(game.Shows("The next trip there must be planned on the map."));
    }

    [Fact]
    public void Again_asks_of_the_party_what_the_map_asks()
    {
        using var game = TestGame.Start();
        var trip = Returned(game, "Honeywall", level: 15);
        Player.gold = 6000;
        game.ShowResult(trip);
        // Emptied after the window has opened, so the party must be checked at the click and not
        // beforehand.
        Player.heroes[0].currentBattlePlan.heroActions.Clear();
        game.Click("RepeatExpedition");
        game.RunFor(.5f);
        Assert.Empty(Player.activeExpeditions);
        Assert.True(game.Shows("MUST have an attack action"));
    }

    [Fact]
    public void Nothing_is_settled_before_the_fight_is_over_or_while_the_finds_have_no_room()
    {
        using var game = TestGame.Start();
        var trip = game.Send("Hen Lane", game.Enlist(level: 8));
        trip.HastenExpedition(false, 1, 0, false);
        game.EmptyInventory(2);
        // The trip is not home yet, so this call must settle nothing. The next one comes after the
        // return but finds two free slots, too few for the loot; the window stays shut, the trip
        // unclaimed and the slots free.
        game.ShowResult(trip, 0);
        game.ShowResult(game.LetComeHome(trip), .1f);
        Assert.True(game.Shows("Not enough free space in inventory"));
        Assert.Equal((GameState.MainMenu, false, 2), (State, trip.isClaimed, Player.inventory.FreeSlotsCount()));
    }

    /// <summary>
    /// Outside a dungeon the click raises level 20 to 21. Inside one, both the portrait and the
    /// summary refuse and point to town.
    /// </summary>
    [Theory]
    [InlineData("Hen Lane", "ResultHero", true)]
    [InlineData("The Mill Door", "ResultHero", false)]
    [InlineData("The Mill Door", "HeroSummary0", false)]
    public void A_level_is_claimed_at_the_portrait_but_not_in_a_dungeon(string place, string portrait, bool isClaimed)
    {
        using var game = TestGame.Start();
        var trip = Returned(game, place, level: 20);
        game.EarnLevels(Player.heroes[0]);
        game.ShowResult(trip);
        game.Click(portrait);
        Assert.Equal((isClaimed ? 21 : 20, !isClaimed),
            (Player.heroes[0].level, game.Shows("You must first return to Town!")));
    }

    [Fact]
    public void A_result_that_was_covered_at_once_is_whole_when_it_shows_again()
    {
        using var game = TestGame.Start();
        game.ShowResult(Returned(game, "Hen Lane", level: 8), .1f);
        // Covers the window a moment after it opened, while its parts may still be appearing. On
        // return they must be complete, with none left hidden.
        GameManager.instance.PushGameStateToStack(GameState.Inventory);
        game.PressKey(Key.Escape);
        game.RunFor(1.5f);
        Assert.All(["Reward_2", "GoldFound", "RepeatExpedition", "ExpeditionDone"],
            part => Assert.True(game.IsShown(part), part));
        Assert.StartsWith("XP +100 ", game.Text("ResultXP"));
    }

    [Fact]
    public void Leaving_a_dungeon_needs_room_at_home_and_a_yes_and_ends_in_the_shop()
    {
        using var game = TestGame.Start();
        var hero = game.Enlist(level: 25);
        game.Travel("The Mill Door", hero);
        game.ShowHeroes();
        game.ShowResult(game.LetComeHome(game.Send("The Sack Loft", hero)));
        Assert.True(game.Shows(ExpeditionCompleteWindow.EXPEDITION_DUNGEON_VICTORY_TITLE));
        // With no free slot the refusal comes before the question, so no dialog may open.
        game.EmptyInventory(0);
        game.Click("AbandonDungeon");
        Assert.True(game.Shows("Not enough free space in inventory") && !DialogBox.isShowingDialog);

        game.EmptyInventory(1);
        game.Click("AbandonDungeon");
        // Escape counts as a no: the hero stays in the dungeon and the result stays open.
        game.PressKey(Key.Escape);
        Assert.Equal((GameState.ExpeditionComplete, true), (State, hero.isOnExpedition));
        game.Click("AbandonDungeon");
        GameManager.instance.SetGameState(GameState.Journal); // whatever lies on top by then
        // The yes must still work although another screen has taken over since the question was
        // asked. The one free slot then takes the sack that the hero brings home.
        game.Click(DialogBox.DIALOG_BUTTON_2_NAME);
        Assert.Equal((GameState.MainMenu, false, 1), (State, hero.isOnExpedition, game.Owned("Cloth Sack")));
    }

    [Fact]
    public void Whoever_leaves_a_dungeon_hears_that_its_rooms_must_be_won_again_until_all_are_won()
    {
        using var game = TestGame.Start();
        var hero = game.Champion();
        game.EmptyInventory(30);
        game.ShowHeroes();

        // At the entrance no room has been won, so there is nothing to lose. After the Sack Loft
        // there is, and after the Grindstone, the last of the four, neither the warning nor the
        // word abandon appears.
        Assert.Equal((true, false), Question("The Mill Door"));
        Assert.Equal((true, true), Question("The Sack Loft"));
        game.Travel("The Gear Room", hero);
        game.Travel("The Rat Exchequer", hero);
        Assert.Equal((false, false), Question("The Grindstone"));

        (bool Abandons, bool LosesRooms) Question(string place)
        {
            game.ShowResult(game.LetComeHome(game.Send(place, hero)));
            game.Click("AbandonDungeon");
            var question = (game.Shows("Abandon the Dungeon"), game.Shows("have to be won again"));
            // Declining and then closing the result keeps the hero in the dungeon, which the next
            // question depends on.
            game.PressKey(Key.Escape);
            game.Click("ExpeditionDone");
            return question;
        }
    }

    [Theory]
    [InlineData("Hen Lane", "Expedition Failed", GameState.Heroes)]
    [InlineData("The Mill Door", "Bitter Defeat", GameState.MainMenu)]
    public void A_defeat_says_so_and_leads_home(string place, string title, GameState next)
    {
        using var game = TestGame.Start();
        var hero = game.Enlist();
        game.ShowHeroes();
        game.ShowResult(game.LetComeHome(game.Send(place, hero).DecideFight(false)));
        Assert.True(game.Shows(title) && game.Shows("No Loot Recovered") && !game.IsShown("AbandonDungeon"));
        // A beaten hero does not wait in the dungeon for orders, which fits the missing
        // AbandonDungeon button; closing the result frees him.
        Assert.False(hero.isWaitingForDungeonDirections);
        game.Click("ExpeditionDone");
        Assert.Equal((next, false, true), (State, hero.isOnExpedition, game.Location(place).isEmptyParty));
    }

    /// <summary>
    /// The new hero is heroes[0] if the test has enlisted nobody before. DecideFight must come
    /// before LetComeHome, so that the outcome is fixed when the trip ends. The eight free slots
    /// make room for the loot, and ShowHeroes puts the hero list beneath the result, where closing
    /// it leads.
    /// </summary>
    private static ExpeditionData Returned(TestGame game, string place, int level)
    {
        game.EmptyInventory(8);
        var trip = game.LetComeHome(game.Send(place, game.Enlist(level: level)).DecideFight());
        game.ShowHeroes();
        return trip;
    }
}
