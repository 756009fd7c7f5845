using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Game.Tests;

public class HomecomingTests
{
    private const string PIT = "Old Clay Pit";
    private const double YEAR = 365 * 86400d;

    private static PlayerData Player => PlayerData.instance;

    private static ExpeditionData Trip => Assert.Single(Player.activeExpeditions);

    [Theory]
    [InlineData("setting out")]
    [InlineData("fighting")]
    [InlineData("walking")]
    [InlineData("at the result")]
    [InlineData("home, unsaved")]
    public void Whenever_the_program_ends_everything_is_paid_once(string moment)
    {
        using var game = TestGame.Start();
        game.EmptyInventory(8);
        var hero = game.Enlist(level: 8);
        var (gold, experience) = (Player.gold, hero.experience);
        var trip = game.Send(PIT, hero);
        if (moment != "setting out")
            game.RunUntil(() => moment == "fighting" ? trip.combatSession!.roundCounter > 0 : trip.hasUnClaimedCombat);
        game.SaveNow();
        var result = moment is "at the result" or "home, unsaved"
            ? ExpeditionResult.Settle(game.LetComeHome(trip))
            : null;
        if (moment == "home, unsaved")
            result!.GoHome();

        game.Kill(secondsAway: 60);
        if (result is null)
        {
            game.RunUntil(() => ExpeditionResult.IsReady(Trip));
            result = ExpeditionResult.Settle(Trip)!;
            ExpeditionResult.Settle(Trip)!.GoHome();
            game.Restart();
        }

        Assert.Empty(Player.activeExpeditions);
        Assert.Equal((gold + result.Gold, experience + 200, false),
            (Player.gold, Player.heroes[0].experience, Player.heroes[0].isOnExpedition));
        Assert.InRange(result.Gold, 5, 20);
        Assert.Equal((result.Loot[0].quantity, result.Loot[0].quantity), (game.Owned("River Clay"),
            (int)Player.GetItemTemplateHistoryByUID(game.Kind("River Clay").uid).foundCount));
        Assert.Equal((1, 1, result.Session.mobCount), (Player.numberOfVictories,
            Player.GetWorldLocationVictoryCount(game.Location(PIT).uid), Player.numberOfMOBsKilled));
    }

    [Fact]
    public void Survivors_share_the_boosted_experience_and_the_fallen_count_a_failure()
    {
        using var game = TestGame.Start();
        AdPlacements.Reward(AdPlacements.BOOST_XP);
        HeroData[] party = [.. Enumerable.Range(0, 4).Select(_ => game.Enlist(level: 8))];
        var before = party[0].experience;
        party[0].ItemIn(EquipmentSlotType.WeaponRight)!.bonusExperience = 100;
        party[3].currentHealth = 0;
        game.Travel("Hen Lane", party);
        Assert.Equal([(74, 1, 0), (37, 1, 0), (37, 1, 0), (0, 0, 1)], party.Select(hero =>
            ((int)(hero.experience - before), (int)hero.expeditionsCompleted, (int)hero.expeditionsFailed)));
    }

    [Fact]
    public void A_defeat_pays_nothing_and_opens_nothing()
    {
        using var game = TestGame.Start();
        var (gold, hero) = (Player.gold, game.Enlist());
        var result = ExpeditionResult.Settle(game.LetComeHome(game.Send(PIT, hero).DecideFight(false)))!;
        result.Repeat();
        Assert.Equal((gold, 0, 0, 1, false),
            (Player.gold, hero.experience, game.Owned("River Clay"), Player.numberOfDefeats, hero.isOnExpedition));
        Assert.False(Player.isLocationExplored(game.Location(PIT).uid));
    }

    [Theory]
    [InlineData(-YEAR, 1000)]
    [InlineData(YEAR, YEAR + 1000)]
    public void A_clock_set_back_keeps_the_way_made_and_a_year_away_ends_the_trip(double away, double onTheRoad)
    {
        using var game = TestGame.Start();
        game.Send("The Long Meadow", game.Enlist(level: 10));
        game.RunFor(1000);
        game.Restart(away);
        Assert.InRange(Trip.secondsOnExpedition, onTheRoad - 2, onTheRoad + 10);
        Assert.Equal((away > 0, away > 0), (ExpeditionResult.IsReady(Trip), Trip.notifiedTimeComplete));
    }

    [Fact]
    public void A_dungeon_is_walked_room_by_room_through_restarts_and_only_what_is_carried_comes_home()
    {
        using var game = TestGame.Start();
        game.EmptyInventory(30);
        Enumerable.Range(0, 3).ToList().ForEach(_ => game.Enlist(level: 25));
        game.Explore("The Sack Loft");
        game.Travel("The Mill Door", [.. Player.heroes]);
        Assert.False(game.Location("The Rat Exchequer").isUnlocked(Trip.heroPartyList));
        Assert.True(game.Location("The Mill Door").isEmptyParty);

        foreach (var room in (string[])["The Sack Loft", "The Gear Room", "The Rat Exchequer", "The Grindstone"])
        {
            game.Kill();
            Assert.True(game.Location(room).isUnlocked(Trip.heroPartyList) && !Trip.isDungeonCleared, room);
            game.Travel(room, Player.heroes[0]);
        }

        var again = game.Travel("The Sack Loft", Player.heroes[0]);
        Assert.Equal((0, 0, 0), (again.Gold, again.ExperienceShare, again.Loot.Count));
        Assert.Equal((true, 30, 1),
            (Trip.isDungeonCleared, Player.inventory.FreeSlotsCount(), Player.numberOfExpeditions));

        var carried = Trip.expeditionInventoryItems.FindAll(stack => stack.quantity > 0).Take(5)
            .Select(stack => stack.itemDetails.itemTemplateName).ToList();
        again.GoHome();
        game.Restart();
        Assert.Equal(carried, Player.inventory.Take(5).Select(stack => stack.itemDetails.itemTemplateName));
        Assert.Equal(3, Player.inventory[0].itemDetails.containerContents.Count);
        Assert.Contains(carried, name => name.StartsWith("Receipt"));
        Assert.Equal(WorldDatabase.instance.worlds[0].uid, Player.heroes[0].lastWorldViewed);
    }

    [Fact]
    public void A_party_that_waits_in_a_dungeon_stays_there_through_an_upgrade_and_its_next_fight_is_this_build_s()
    {
        using var game = TestGame.Start();
        game.Travel("The Mill Door", game.Enlist(level: 25));
        var dungeon = Trip.worldUID;
        Trip.gameManagerBundleVersionCode = --Player.bundleVersionCode;
        game.Restart();
        Assert.Equal((GameManager.instance.bundleVersionCode, true, dungeon), (Player.bundleVersionCode,
            Player.heroes[0].isWaitingForDungeonDirections, Player.heroes[0].lastWorldViewed));

        game.Send("The Sack Loft", Player.heroes[0]);
        game.Restart(secondsAway: 600);
        game.RunFor(5);
        Assert.True(ExpeditionResult.IsReady(Trip));
    }

    [Theory]
    [InlineData("repair")]
    [InlineData("upgrade")]
    [InlineData("list of heroes")]
    public void A_hero_whose_dungeon_trip_was_dropped_finds_the_way_back_to_the_region(string by)
    {
        using var game = TestGame.Start();
        game.Travel("The Mill Door", game.Enlist(level: 25));
        var release = BuildReleaseHistory.instance.releaseNotes[0];
        if (release.resetExpeditions = by == "upgrade")
            Player.bundleVersionCode--;
        else
            Player.activeExpeditions.Clear();
        if (by != "list of heroes")
            ValidationManager.ValidateCurrentPlayerDataSetup();
        game.ShowHeroes();
        game.Click("Doorward_action");
        Assert.Equal(WorldDatabase.instance.worlds[0], MapPanel.instance!.currentWorld);
    }

    [Theory]
    [InlineData("defeated", false)]
    [InlineData("overloaded", false)]
    [InlineData("overloaded, with a porter", true)]
    [InlineData("overloaded, with a fallen porter", false)]
    [InlineData("in a room that is gone", true)]
    [InlineData("without room at home", true)]
    public void A_unique_find_comes_home_or_can_be_found_again(string party, bool comesHome)
    {
        using var game = TestGame.Start();
        game.EmptyInventory(party == "without room at home" ? 0 : 10);
        var porter = party.EndsWith("porter") ? game.Enlist(level: 25) : null;
        if (porter is not null)
            game.Teach(porter, "Strong Back");
        game.Travel("The Mill Door", game.Enlist(level: 25), porter);
        if (party.EndsWith("fallen porter"))
            porter!.currentHealth = 0;
        var (sack, unique) = (game.MakeItem("Cloth Sack"), game.MakeItem("Odalind's Yardstick"));
        Player.uniqueItemsBeingTracked.Add(new(unique));
        Player.AddItemToContainer(sack.uniqueItemInstanceId, unique, 1);
        for (var stack = 0; stack < (party.StartsWith("overloaded") ? 5 : 0); stack++)
            Trip.expeditionInventoryItems.AddToInventory(game.MakeItem("Kitchen Sword"));
        Trip.expeditionInventoryItems[20] = new(sack, 1);

        if (party == "defeated")
            ExpeditionResult.Settle(game.LetComeHome(game.Send("The Sack Loft", Player.heroes[0]).DecideFight(false)));
        else if (party == "in a room that is gone")
            SavedJson.ReadInto("""{"_worldLocationUID": "gone"}""", Trip);
        else
            Trip.ReturnToTown();
        game.Restart();

        Assert.Empty(Player.activeExpeditions);
        Assert.Equal((false, comesHome, comesHome), (Player.heroes[0].isOnExpedition,
            Player.UniqueItemAlreadyExists(unique.templateUID),
            Player.inventory.Concat(Player.storage).Any(stack => stack.itemDetails.containerContents.Count > 0)));
    }

    [Fact]
    public void Only_what_can_be_carried_needs_room_at_home_and_a_porter_who_is_up_again_carries_again()
    {
        using var game = TestGame.Start();
        var porter = game.Enlist(level: 25);
        game.Teach(porter, "Strong Back");
        game.Travel("The Mill Door", game.Enlist(level: 25), porter);
        var (health, most) = (porter.currentHealth, Trip.carryingCapacity);
        porter.currentHealth = 0;
        Assert.InRange(Trip.carryingCapacity, 1, most - 1);
        porter.currentHealth = health;
        Assert.Equal(most, Trip.carryingCapacity);

        for (var stack = 0; stack < most + 2; stack++)
            Trip.expeditionInventoryItems.AddToInventory(game.MakeItem("Kitchen Sword"));
        game.EmptyInventory(most);
        Assert.Equal((0, null), (Trip.expeditionOverflowCount, MapRules.ExitRefusal(Trip)));
        game.EmptyInventory(most - 1);
        Assert.Equal(1, Trip.expeditionOverflowCount);
    }

    [Fact]
    public void Another_game_does_not_meet_the_monsters_that_this_one_has_slain()
    {
        using var game = TestGame.Start();
        game.LetComeHome(game.Send(PIT, game.Enlist(level: 10)));
        ValidationManager.ValidateCurrentPlayerDataSetup();
        Assert.All(game.Location(PIT).GetLocationMOBs([]), monster => Assert.True(monster.currentHealth > 0));
    }
}
