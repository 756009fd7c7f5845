/*
 * Tests the rules for gathering a party and sending it off, first as bare logic and then on the
 * screen. Some tests ask an ExpeditionDraft directly through MayJoin, DepartureRefusal and SetOut;
 * others open the panel with PlanTrip or ShowMap, click and drag, and read the outcome through
 * Panel and Seating. Both helpers read the static BeginExpeditionPanel.instance, so the panel must
 * exist before they are used. A TestGame is started in each test and disposed at its end.
 */
using Brindlemark.Game.Ui.Expeditions;

namespace Brindlemark.Game.Tests;

public class ExpeditionSetUpTests
{
    private static BeginExpeditionPanel Panel => BeginExpeditionPanel.instance!;
    /// <summary>
    /// One character per seat, the first letter of the hero's name or '-' for an empty seat:
    /// "AB----" means that the first two of six are taken. Heroes need different initials to be
    /// told apart, and an empty name would throw.
    /// </summary>
    private static string Seating => string.Concat(Panel.partySoFar.Select(hero => hero?.name[0] ?? '-'));

    [Fact]
    public void The_checks_refuse_in_their_order_and_charge_only_the_party_that_goes()
    {
        using var game = TestGame.Start();
        var place = game.Location("Ditchwater Locks");
        var heroes = Enumerable.Range(0, 5).Select(i => game.Enlist(name: $"Hero {i}", level: 20)).ToList();
        var draft = new ExpeditionDraft(place, heroes[0]);
        (PlayerData.instance.gold, heroes[0].bonusCommand) = (place.questCost - 1, 0);
        heroes[1].currentBattlePlan.heroActions.Clear();

        AssertRefused("not have enough heroes");
        // Seats 1 to 4 make five heroes with the leader, one too many; removing seat 4 leaves
        // four.
        for (var i = 1; i < 5; i++)
            draft.Add(heroes[i], i);
        AssertRefused("too many heroes");
        draft.Remove(4);
        AssertRefused("lacks the command skills");
        heroes[0].bonusCommand = 3;
        // Heroes 0, 1 and 2 still lack boots here, and the refusal names the last of them.
        game.Dress(heroes[3], "Wader Boots");
        AssertRefused("Hero 2 is not going in there without Wader Boots.");
        heroes[..3].ForEach(hero => game.Dress(hero, "Wader Boots"));
        // Assigned again after hero 0 was dressed, so the command check passes whatever dressing
        // did to the bonus.
        heroes[0].bonusCommand = 3;
        AssertRefused("Hero 1 MUST have an attack action in");
        heroes[1].currentBattlePlan.Reset();
        AssertRefused("not have enough gold");

        // The gold is now twice the cost: (cost - 1) + (cost + 1). The second SetOut therefore
        // fails for a reason other than money, and the one cost left over proves a single charge.
        PlayerData.instance.gold += place.questCost + 1;
        Assert.Equal((true, false), (draft.SetOut(), draft.SetOut()));
        Assert.Equal(place.questCost, PlayerData.instance.gold);

        // Usable only before the gold is topped up, because it also checks that a refused
        // departure left the purse at one below the cost.
        void AssertRefused(string words)
        {
            Assert.Contains(words, draft.DepartureRefusal?.Text);
            Assert.False(draft.SetOut());
            Assert.Equal(place.questCost - 1, PlayerData.instance.gold);
        }
    }

    [Fact]
    public void Only_a_living_hero_at_home_may_join_and_one_below_the_level_where_the_leader_may_be_too()
    {
        using var game = TestGame.Start();
        var draft = new ExpeditionDraft(game.Location("Old Clay Pit"), game.Enlist(level: 3));
        var novice = game.Enlist(level: 2);
        // Neither the dead hero nor the one sent away may join, even at the right level. The flag
        // set further down admits the novice and changes nothing for these two.
        game.Enlist(level: 3).currentHealth = 0;
        game.Send("Tana Meadow", game.Enlist(level: 3));
        var free = game.Enlist(level: 3);

        Assert.Equal([free], PlayerData.instance.heroes.Where(draft.MayJoin));
        draft.location.heroCanBeBelowLocationLevel = true;
        Assert.Equal([novice, free], PlayerData.instance.heroes.Where(draft.MayJoin));
    }

    [Fact]
    public void What_is_asked_of_anybody_in_the_party_is_asked_of_all_who_set_out()
    {
        using var game = TestGame.Start();
        HeroData[] party = [.. Enumerable.Range(0, 3).Select(i => game.Enlist(name: $"Hero {i}", level: 38))];
        (party[0].bonusCommand, PlayerData.instance.gold) = (3, 5000);
        game.Explore("The Bear Library");
        game.ShowMap(party[0], "The Tall Quiet");
        game.Click("The Night Road");
        Assert.Equal("This place asks for a hero of level 40.", game.Text("ErrorLine"));

        var veteran = game.Enlist(name: "Old Ansa", level: 40);
        // At health 0 the veteran does not open the place although his level is high enough; at 1
        // he does, even while he stays outside the party.
        veteran.currentHealth = 0;
        Assert.False(MapRules.IsOpenTo(game.Location("The Night Road"), party[0]));
        veteran.currentHealth = 1;
        // The map is satisfied by a veteran at home, but departure looks at the party itself, so
        // three heroes of level 38 are refused. Seating him with them is enough; the others need
        // not reach 40.
        game.PlanTrip("The Night Road", party[0], party[1], party[2]);
        game.Click("navForward");
        Assert.Equal("This place asks for a hero of level 40.", game.Text("ErrorLine"));
        Assert.False(party[0].isOnExpedition);

        game.Click("PartyMember_3");
        game.ClickText(veteran.name);
        game.Click("navForward");
        Assert.True(party[0].isOnExpedition);
    }

    [Theory]
    [InlineData("The Back Garden")]
    [InlineData("Ditchwater Locks")]
    public void A_typed_name_in_a_refusal_reads_as_it_was_typed(string place)
    {
        using var game = TestGame.Start();
        const string NAME = "<size=9>{0}";
        var hero = game.Enlist(name: NAME, level: 20);
        hero.currentBattlePlan.heroActions.Clear();
        // A lone hero would otherwise be refused for the party's size, in words without his name.
        // Ditchwater Locks asks for boots before it asks for an attack action, so there the name
        // must survive in the boots message.
        game.Location(place).minPartySize = 1;
        var draft = new ExpeditionDraft(game.Location(place), hero);

        draft.DepartureRefusal!.Show();

        Assert.Contains(NAME, game.Text("ErrorLine"));
    }

    /// <summary>
    /// The average of 30 and 45 is 37.5 and shows as 38, between the two ends. A single hero gives
    /// one plain number in either mode.
    /// </summary>
    [Theory]
    [InlineData(false, "30-45")]
    [InlineData(true, "30/38/45")]
    public void Values_are_shown_from_the_weakest_to_the_strongest(bool showsAverage, string health)
    {
        using var game = TestGame.Start();
        HeroData[] party = [game.Enlist(level: 9), game.Enlist(level: 9)];
        (party[0].currentHealth, party[1].currentHealth) = (30, 45);

        Assert.Equal(health, new PartySummary(party, showsAverage).health);
        Assert.Equal("30", new PartySummary(party[..1], showsAverage).health);
    }

    [Theory]
    [InlineData(50)]
    [InlineData(-50)]
    public void The_time_shown_is_the_time_that_the_trip_takes(int speed)
    {
        using var game = TestGame.Start();
        var hero = game.Enlist();
        hero.bonusSpeed = speed;
        game.PlanTrip("Tana Meadow", hero);
        // Read before departure, while it is still a forecast; the expedition to compare it with
        // exists only after the click.
        var shown = game.Text("TimeRequired");
        game.Click("navForward");

        Assert.EndsWith($"{hero.expedition!.secondsToCompleteExpedition}s", shown);
    }

    [Fact]
    public void Heroes_are_added_by_taps_and_moved_swapped_and_left_behind_by_dragging()
    {
        using var game = TestGame.Start();
        var (anna, bert) = (game.Enlist(name: "Anna", level: 7), game.Enlist(name: "Bert", level: 7));
        (anna.bonusCommand, bert.bonusCommand) = (1, 0);
        game.PlanTrip("Bramble Toll", anna, bert);
        Assert.Equal("AB----", Seating);

        game.Drag("PartyMember_0", "PartyMember_4");
        // Seats count from 0 and combatPosition from 1, so seat 4 is position 5. Dropping on an
        // empty seat moves the hero, and on a taken one swaps the two.
        Assert.Equal(("-B--A-", 5), (Seating, anna.combatPosition));
        Assert.EndsWith("!)", game.Text("PartySize"));
        game.Drag("PartyMember_1", "PartyMember_4");
        Assert.Equal("-A--B-", Seating);

        // The bin may be inactive when no drag is going on, so it is looked up with inactive
        // controls and aimed at by its centre.
        var bin = Panel.Find("DeleteMember", includeInactive: true)!;
        game.Drag(game.Find("PartyMember_4").WorldCentre, bin.WorldCentre);
        // Anna is the last one left and stays seated, while Bert before her was removed and got
        // position -1.
        game.Drag(game.Find("PartyMember_1").WorldCentre, bin.WorldCentre);
        Assert.Equal(("-A----", -1, -1), (Seating, bert.combatPosition, Panel.currentMemberIndex));
    }

    [Fact]
    public void The_party_and_its_go_button_come_back_from_the_list_and_from_a_hero_s_page()
    {
        using var game = TestGame.Start();
        game.PlanTrip("Old Clay Pit", game.Enlist(name: "Anna", level: 3));

        game.Click("PartyMember_3");
        Assert.Equal(GameState.ChooseNewPartyMember, GameManager.instance.gameState);
        game.PressKey(Key.Escape);
        // Leaving the list without a choice must also forget the seat that was to be filled.
        Assert.Equal(-1, Panel.addMemberPosition);
        game.DoubleClick("PartyMember_0");
        Assert.Equal(GameState.HeroDetails, GameManager.instance.gameState);
        game.PressKey(Key.Escape);

        Assert.Equal(("A-----", "Go!"), (Seating, game.Text("navForward")));
        game.Click("navForward");
        Assert.Equal(GameState.Heroes, GameManager.instance.gameState);
    }

    [Fact]
    public void In_a_dungeon_nobody_joins_or_leaves_and_each_room_shows_its_own_warnings()
    {
        using var game = TestGame.Start();
        var (anna, bert) = (game.Champion("Anna"), game.Champion("Bert"));
        game.Travel("Number Nine Lift", anna, bert);
        game.ShowMap(anna, "Number Nine Pit");
        game.Click("The Coal Choir");

        game.Click("PartyMember_3");
        // Called directly to show that the panel itself refuses, not merely its controls.
        Panel.RemoveMember(1);
        Assert.Equal((GameState.BeginExpedition, "AB----"), (GameManager.instance.gameState, Seating));
        // Needed because Assert.All passes on an empty collection.
        Assert.NotEmpty(Panel.worldLocation!.locationWarnings);
        Assert.All(Panel.worldLocation.locationWarnings, warning => Assert.True(game.IsShown(warning.name)));

        game.Drag("PartyMember_1", "PartyMember_5");
        anna.bonusCommand = 5;
        game.Click("navForward");
        // Changing seats is still allowed in a dungeon: seat 5 becomes position 6 and index 5 of
        // the expedition's party list.
        Assert.Equal((GameState.QuestMap, 6), (GameManager.instance.gameState, bert.combatPosition));
        Assert.Equal(bert, anna.expedition!.heroPartyList[5]);
    }

    [Fact]
    public void From_the_map_into_a_dungeon_painting_only_what_changed_leaves_no_stale_pixel()
    {
        using var game = TestGame.Start(width: 450, height: 800);
        var (anna, bert) = (game.Champion("Anna"), game.Champion("Bert"));
        Preferences.SetBool(Ui.Options.SetupOptions.PREFERENCE_AtmosphericEffects, true);
        // Declared after the game, so it is disposed before it. The effects are switched on first,
        // which puts them under watch from the start.
        using var watch = new PaintWatch(game);

        game.PlanTrip("The Mill Door", anna, bert);
        game.Drag("PartyMember_1", "PartyMember_4");
        game.Click("navForward");
        game.Explore("The Back Garden");
        game.ShowMap(anna);
        game.RunFor(1.5f);
        game.Click("MapScrollRight");
        game.RunFor(.6f);
        game.ShowMap(anna, "The Undermill");

        Assert.True(watch.Faults.Count == 0, $"Stale pixels at:\n{string.Join('\n', watch.Faults)}");
    }
}
