/*
 * Sends heroes on real trips in a running test game and checks what their missions make of the
 * kills, finds and defeats they bring home. Start leaves one level 30 hero and accepts a mission
 * for the rest of the test to use. Travel makes a whole trip in one call; Send, LetComeHome,
 * Settle and GoHome take it in steps, so that a test can change the loot, restart the game or
 * abandon the mission in between. Credit is expected at settling or homecoming, so the order of
 * those steps matters.
 */
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Tests;

/// <summary>Missions that send heroes out, on real expeditions.</summary>
public class MissionExpeditionTests
{
    private const string GARDEN = "The Back Garden";
    private const string LANE = "Hen Lane";

    /// <summary>
    /// Looked up again at each use, so Hero and Mission follow whatever player is current after a
    /// Restart, where a local variable would keep the earlier object.
    /// </summary>
    private static PlayerData Player => PlayerData.instance;

    private static HeroData Hero => Player.heroes[0];

    /// <summary>
    /// Indexing throws on an empty list, so the tests do not read this after they have claimed or
    /// rejected the mission.
    /// </summary>
    private static ActiveMission Mission => Player.activeMissions[0];

    [Theory]
    [InlineData("Go and Look")]
    [InlineData("See Them There")]
    [InlineData("Late for Supper")]
    [InlineData("I Left It There")]
    public void One_trip_to_the_right_place_completes_the_errand_even_across_a_restart(string name)
    {
        using var game = Start(name);
        // A trip to the wrong place comes first and must leave both the status and the list of
        // helpers as they were.
        game.Travel(GARDEN, Hero);
        Assert.Equal((MissionStatus.In_Progress, 0), (Mission.missionStatus, Mission.missionActorDetails.Count));

        game.Send(LANE, Hero);
        // The restart falls between the fight and its settling. The mission must still be under
        // way then, and finish through the expedition read anew from Hero.
        game.RunUntil(() => Hero.expedition!.hasUnClaimedCombat);
        game.Restart();
        Assert.True(Mission.isUnderWay);
        ExpeditionResult.Settle(game.LetComeHome(Hero.expedition!))!.GoHome();

        Assert.True(Mission.isComplete);
        Assert.Equal(Hero, Assert.Single(Mission.missionActorDetails).hero);
        // One of the four errands brings a thing home, hence 1 for that name and 0 for the others.
        // Claiming must take it out of the inventory again.
        Assert.Equal(name == "I Left It There" ? 1 : 0, Player.inventory.Count(slot => slot.itemDetails.isQuestItem));
        Assert.True(MissionBoard.Claim(Mission));
        Assert.DoesNotContain(Player.inventory, slot => slot.itemDetails.isQuestItem);
    }

    [Theory]
    [InlineData("Fewer of Those")]
    [InlineData("Baskets to Fill")]
    [InlineData("Worth the Walk")]
    public void Kills_and_finds_add_up_from_trip_to_trip(string name)
    {
        // Nibbler missions must ask for at least three, so that the kills have something to add up
        // to: one for 2 is turned down, one for 3 is taken. Any other mission must want Barn Wool
        // from Hen Lane.
        using var game = Start(name, mission => mission.mobTemplate is { MOBName: "Barn Nibbler", }
            ? mission.quantity > 2
            : mission.itemTemplate?.name == "Barn Wool" && mission.worldLocationName == LANE);
        var shares = new List<float>();
        // The limit of 12 trips turns a mission that makes no headway into a failed assertion
        // instead of an endless loop.
        while (!Mission.isComplete && shares.Count < 12)
        {
            game.Travel(LANE, Hero);
            game.Restart();
            shares.Add(Mission.progressShare);
        }

        Assert.True(Mission.isComplete);
        // Holds only if each trip raised the share above zero and above the one before. Shares of
        // 0.25, 0.25 and 1 would shrink to 0.25 and 1 on the left and fail.
        Assert.Equal(shares.Where(share => share > 0).Distinct().Order(), shares);
        Assert.Equal(Hero, Assert.Single(Mission.missionActorDetails).hero);
    }

    [Theory]
    [InlineData("Baskets to Fill")]
    [InlineData("Worth the Walk")]
    public void Whoever_brings_the_goods_has_helped_be_it_from_elsewhere_and_in_a_chest(string name)
    {
        using var game = Start(name);
        // The mission is moved to the garden while the hero goes to Hen Lane, so the goods cannot
        // count for having been found in the right place.
        Mission.worldLocationUID = game.Location(GARDEN).uid;
        var trip = game.LetComeHome(game.Send(LANE, Hero));
        var chest = game.MakeItem("Farm Chest");
        Player.AddItemToContainer(chest.uniqueItemInstanceId, game.MakeItem(Mission.itemTemplate!.name), 1);
        // Replaces all the loot of the trip, which leaves the content of the chest as the one
        // source of the goods.
        trip.lootItems = [new ItemQuantity(chest, 1)];
        game.Restart();

        ExpeditionResult.Settle(Hero.expedition!)!.GoHome();

        Assert.Equal(Hero, Assert.Single(Mission.missionActorDetails).hero);
    }

    [Fact]
    public void Goods_from_a_dungeon_count_for_the_party_that_found_them()
    {
        using var game = Start("Baskets to Fill");
        game.Explore("The Sack Loft");
        Mission.worldLocationUID = game.Location(GARDEN).uid;
        game.Travel("The Mill Door", Hero);
        var trip = game.LetComeHome(game.Send("The Sack Loft", Hero));
        trip.lootItems = [new ItemQuantity(game.MakeItem(Mission.itemTemplate!.name), 1)];
        game.Restart();

        // GoHome is not called here: the count and the helper must be there after Settle alone.
        ExpeditionResult.Settle(Hero.expedition!);

        Assert.Equal((1, Hero), (Mission.progressCount, Assert.Single(Mission.missionActorDetails).hero));
    }

    [Fact]
    public void A_beaten_party_is_paid_for_the_monsters_it_took_along()
    {
        using var game = Start("Fewer of Those", mission => mission.mobTemplate?.MOBName == "Barn Nibbler");
        Mission.worldLocationUID = game.Location(GARDEN).uid;
        var trip = game.Send(LANE, Hero).DecideFight(forHeroes: false);
        game.RunUntil(() => trip.hasUnClaimedCombat);
        // One monster is dead in a fight that the party loses, which gives the exact count of 1
        // below. Nobody is credited until the trip is settled.
        trip.combatSession!.MOBInstances[0].currentHealth = 0;
        Assert.Empty(Mission.missionActorDetails);
        game.Restart();

        var result = ExpeditionResult.Settle(game.LetComeHome(Hero.expedition!))!;
        result.GoHome();

        Assert.Equal((false, 1, Hero),
            (result.IsVictory, Mission.progressCount, Assert.Single(Mission.missionActorDetails).hero));
    }

    [Fact]
    public void The_lead_hero_is_the_partys_leader_however_quick_the_others_are()
    {
        using var game = Start("Go and Look");
        var quick = game.Enlist("Hedgebow", "Hob", level: 50);

        var trip = game.LetComeHome(game.Send(LANE, Hero, quick));
        // The fight lists the level 50 hero before the level 30 one, though Hero was sent first.
        // The mission must keep the order of sending, not that of the fight.
        Assert.Equal([quick, Hero], trip.combatSession!.heroes);
        ExpeditionResult.Settle(trip)!.GoHome();

        Assert.Equal([Hero, quick], Mission.missionActorDetails.Select(actor => actor.hero));
    }

    [Fact]
    public void Who_brings_a_lost_thing_is_told_once_the_party_is_home()
    {
        using var game = Start("I Left It There");
        var trip = game.Send(LANE, Hero);
        // The status changes while the party is still out. Until it is home, neither view may give
        // the find away: no helper is named and the card still says In Progress.
        game.RunUntil(() => Mission.missionStatus == MissionStatus.Updated);
        game.ShowMission(Mission);
        Assert.False(game.Shows("Who helped") || game.Shows(Hero.heroName));
        QuickView.instance.Show(Mission);
        Assert.Equal("Status: In Progress", game.Text("CardQuality"));

        ExpeditionResult.Settle(game.LetComeHome(trip))!.GoHome();

        Assert.Equal(Hero, Assert.Single(Mission.presentActors).hero);
    }

    [Fact]
    public void A_lost_thing_does_not_come_home_to_a_mission_that_was_abandoned()
    {
        using var game = Start("I Left It There");
        var trip = game.LetComeHome(game.Send(LANE, Hero));
        Assert.Contains(trip.lootItems, stack => stack.itemDetails.isQuestItem);
        // A second copy lies in storage while the first is still in the unsettled loot. Rejecting
        // before settling means that both ways into the player's goods must end up without it.
        Player.storage.AddItemToStorage(Mission.missionTargetItem!.Clone());

        MissionBoard.Reject(Mission);
        ExpeditionResult.Settle(trip)!.GoHome();

        Assert.DoesNotContain(Player.inventory.Concat(Player.storage), slot => slot.itemDetails.isQuestItem);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_lost_thing_in_a_chest_is_not_found_twice_and_goes_with_its_mission(bool isWithTheLocksmith)
    {
        using var game = Start("I Left It There");
        var chest = game.MakeItem("Farm Chest");
        Player.RemoveAllFromContainer(chest.uniqueItemInstanceId);
        Player.AddItemToContainer(chest.uniqueItemInstanceId, Mission.missionTargetItem!, 1);
        // The chest is either among those being opened, where a further trip must not find the
        // thing again, or in the loot of a party that is home but not settled. Rejecting the
        // mission must empty it in both places.
        if (isWithTheLocksmith)
        {
            Player.openingContainers.Add(chest);
            Assert.DoesNotContain(game.Travel(LANE, Hero).Loot, stack => stack.itemDetails.isQuestItem);
        }
        else
        {
            game.LetComeHome(game.Send(GARDEN, Hero)).lootItems.Add(new ItemQuantity(chest, 1));
        }

        MissionBoard.Reject(Mission);

        Assert.False(chest.containsQuestItem);
    }

    [Fact]
    public void A_lost_thing_waits_for_the_next_party_when_the_first_is_beaten()
    {
        using var game = Start("I Left It There");
        var hard = game.Location("Last Lamp");
        Mission.worldLocationUID = hard.uid;
        var novice = game.Enlist(name: "Novice");
        // One point of health makes the novice lose, which the next line confirms before the
        // stronger hero goes to the same place.
        novice.currentHealth = 1;
        Assert.False(game.Travel(hard.name, novice).IsVictory);
        Assert.True(Mission.isUnderWay);

        game.Travel(hard.name, Hero);
        Assert.True(Mission.isComplete);
    }

    [Fact]
    public void A_longer_search_moves_through_the_region_until_the_places_run_out()
    {
        using var game = Start("Late for Supper");
        // With 5 here, one trip does not end the search: the mission moves to another place in the
        // same region.
        Mission.progressCountAtAcceptance = 5;
        game.Travel(LANE, Hero);
        var (lane, next) = (game.Location(LANE), Mission.worldLocation!);
        Assert.True(Mission.isUnderWay && next != lane && next.world == lane.world);

        Mission.worldLocationUID = lane.uid;
        // With all the region's places excluded there is nowhere left to move to, so the next trip
        // has to complete the mission.
        Mission.excludedLocationsUIDs = [.. lane.world!.locations.Select(place => place.uid)];
        game.Travel(LANE, Hero);
        Assert.True(Mission.isComplete);
        Assert.True(game.Shows("You found"));
    }

    /// <summary>A hero who cannot lose, and a mission at Hen Lane unless told otherwise.</summary>
    private static TestGame Start(string name, Predicate<ActiveMission>? fits = null)
    {
        var game = TestGame.Start();
        game.GrowShop(1);
        // The heroes are cleared before Enlist so that heroes[0] is the level 30 one.
        Player.heroes.Clear();
        game.Enlist(level: 30);
        game.EmptyInventory(30);
        // A condition passed in replaces the one for Hen Lane and is not added to it; a caller
        // that needs both must say so.
        game.AcceptMission(name, fits ?? (mission => mission.worldLocationName == LANE));
        return game;
    }
}
