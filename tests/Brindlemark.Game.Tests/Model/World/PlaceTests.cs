/*
 * Checks how places open, which monsters wait there, how stories and errands take a place over,
 * and what the content check reports. Tests of rules in play start a TestGame, while those that
 * only read or spoil content use LoadContent and need no running game. Monsters are compared by
 * name through NamesAt, which clears the place first and so makes it decide again who is waiting.
 * Explore stands in for a win where a test needs the count of victories to rise.
 */
namespace Brindlemark.Game.Tests;

public class PlaceTests
{
    /// <summary>
    /// Read anew at each use, because Restart loads the player's data again and a stored reference
    /// could go stale.
    /// </summary>
    private static PlayerData Player => PlayerData.instance;

    /// <summary>
    /// The first four worlds are regions linked in a chain, and the next two are dungeons with no
    /// neighbours. World 3 is therefore the last one although more follow it in the list.
    /// </summary>
    [Fact]
    public void Paging_runs_through_the_regions_and_stops_at_the_dungeons()
    {
        TestGame.LoadContent();
        var worlds = WorldDatabase.instance.worlds;
        Assert.Equal([null, worlds[0], worlds[1], worlds[2], null, null], worlds[..6].Select(map => map.previousWorld));
        Assert.Equal([worlds[1], worlds[2], worlds[3], null, null, null], worlds[..6].Select(map => map.nextWorld));
        Assert.Equal((true, false, true), (worlds[0].isFirstWorld, worlds[2].isLastWorld, worlds[3].isLastWorld));
    }

    /// <summary>
    /// The pit asks for level 3 and a victory at the orchard.
    /// </summary>
    [Fact]
    public void A_place_opens_to_heroes_of_its_level_after_a_victory_at_the_one_before()
    {
        using var game = TestGame.Start();
        var (pit, orchard) = (game.Location("Old Clay Pit"), game.Location("Wobbly Orchard"));
        var (veteran, novice) = (game.Enlist(level: 3), game.Enlist(level: 2));
        // This records a visit without a victory, which must not open the pit.
        Player.RecordWorldLocationExplored(orchard.uid, false, true);
        Assert.False(pit.isUnlocked([veteran]));

        game.Explore(orchard.name);
        // Empty places in a party are passed over, but a single hero below the level keeps the
        // whole party out.
        Assert.Equal((true, false), (pit.isUnlocked([null, veteran]), pit.isUnlocked([veteran, novice])));
    }

    /// <summary>
    /// The limits are inclusive: a draw of 30 and minute 600 still pass. Zero and 3 wins fit the
    /// cycle of 3, while 4 leaves a remainder of 1. In the last row 6 wins fit, so minute 601 alone
    /// causes the refusal.
    /// </summary>
    [Theory]
    [InlineData(30, 0, 0, true)]
    [InlineData(31, 0, 0, false)]
    [InlineData(0, 3, 600, true)]
    [InlineData(0, 4, 600, false)]
    [InlineData(0, 6, 601, false)]
    public void A_group_comes_within_its_chance_its_cycle_and_its_hours(int draw, int victories, int minute, bool comes)
    {
        var group = new LocationConditionalMOBGroup
        {
            percentageChance = 30, modularCycle = 3, dailyMinuteMaxWindow = 600,
        };
        Assert.Equal(comes, group.EvaluateCondition(minute, victories, draw, []));
    }

    /// <summary>
    /// Asking again does not reroll the monsters; a win does. A lone monster has no number, while
    /// two of a kind become #1 and #2.
    /// </summary>
    [Fact]
    public void The_same_monsters_wait_until_the_place_is_won_and_a_full_purse_brings_out_the_tollmen()
    {
        using var game = TestGame.Start();
        var toll = game.Location("Bramble Toll");
        Assert.Single(Enumerable.Range(0, 5).Select(_ => NamesAt(game.Location("Hen Lane"))).Distinct());
        Assert.Equal(["Barn Nibbler", "Barn Nibbler #1, Barn Nibbler #2"], Enumerable.Range(0, 20).Select(_ =>
        {
            game.Explore("Hen Lane");
            return NamesAt(game.Location("Hen Lane"));
        }).Distinct().Order());

        // The group index is set when the monsters are asked for, so this call must come before
        // the index is read.
        NamesAt(toll);
        Assert.Equal(1, toll.chosenMOBGroupIndex);
        // No win is needed here: the richer purse alone makes group 0 pass, and it is tried before
        // group 1.
        Player.gold = 5001;
        Assert.Equal(("Hedge Tollman #1, Hedge Tollman #2, Toll Archer", 0), (NamesAt(toll), toll.chosenMOBGroupIndex));
    }

    /// <summary>
    /// The visit is noted before Explore adds its win, so the index equals the wins so far. The
    /// gander comes at 5 and 10 but not at 0.
    /// </summary>
    [Fact]
    public void Every_fifth_win_brings_the_gander_home_and_the_map_shows_it()
    {
        using var game = TestGame.Start();
        var pond = game.Location("Gander Pond");

        var visits = Enumerable.Range(0, 11).Select(_ =>
        {
            var isHome = NamesAt(pond) == "The Gander";
            // The map must show the first waiting monster on each visit, not just when the gander
            // is home.
            Assert.Equal(pond.GetLocationMOBs([])[0].template!.displaySprite.sprite, pond.mapLocationSprite.sprite);
            game.Explore(pond.name);
            return isHome;
        });

        Assert.Equal([5, 10], visits.Index().Where(visit => visit.Item).Select(visit => visit.Index));
    }

    /// <summary>
    /// A speed of -25 turns 600 seconds into 600 / 0.75 = 800. The other hero's +50 does not
    /// shorten the trip.
    /// </summary>
    [Fact]
    public void A_party_is_as_slow_as_its_slowest_hero()
    {
        using var game = TestGame.Start();
        var (fast, slow) = (game.Enlist(), game.Enlist());
        (fast.bonusSpeed, slow.bonusSpeed, game.Location("Hen Lane").secondsToComplete) = (50, -25, 600);
        Assert.Equal(800, game.Send("Hen Lane", fast, slow).secondsToCompleteExpedition);
    }

    /// <summary>
    /// Without monsters the place has no difficulty and no warnings. Three equal spiders would each
    /// bring the same warning, so the list must be free of duplicates.
    /// </summary>
    [Fact]
    public void Difficulty_counts_the_hurt_for_less_and_warnings_come_once_from_the_waiting_monsters()
    {
        using var game = TestGame.Start();
        var (spinney, hero) = (game.Location("The Spinney of Small Complaints"), game.Enlist(level: 10));
        Assert.Equal((0, 0), (spinney.NPCDifficulty, spinney.locationWarnings.Count));

        spinney.SetMOBsLootAndEvaluator("", new() { mobGroup = Group(game, "Nettle Spider", 3) }, null, null);
        Assert.NotEmpty(spinney.locationWarnings);
        Assert.Distinct(spinney.locationWarnings);
        Assert.Equal(spinney.NPCDifficulty - 10, spinney.DifficultyForInitialHero(hero));
        // A healthy hero of level 10 takes 10 off the difficulty; at a quarter of his health he
        // takes off only 3. The empty place beside him changes nothing.
        hero.currentHealth = hero.maxHealth / 4;
        Assert.Equal(spinney.NPCDifficulty - 3, spinney.DifficultyForHeroParty([null, hero]));
    }

    /// <summary>
    /// The four cases combine victory or defeat with leaving the result properly or being cut off
    /// there. Only a victory may release the place and bring the story's loot.
    /// </summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(true, true)]
    [InlineData(false, false)]
    [InlineData(false, true)]
    public void A_story_holds_a_place_through_restarts_until_a_party_has_won_there(bool wins, bool endsAtTheResult)
    {
        using var game = TestGame.Start();
        var pattern = new StoryLocationData
        {
            mobsOverride = new() { mobGroup = "Old Clay Pit: Clay Beetle" },
            lootOverride = "Gander Pond Finds", combatEvaluator = "Big Night",
        };
        // Applying the same story twice must leave one override, as the count after the restart
        // shows.
        pattern.StuffLocation(game.Location("Hen Lane"), "story", 2);
        pattern.StuffLocation(game.Location("Hen Lane"), "story", 2);
        game.Enlist(level: 10);
        Player.storyLocationOverrides[0].isCleared = true; // as older releases left it after a defeat
        game.Restart();
        Assert.Single(Player.storyLocationOverrides);
        // The flag set by hand must not free the place: the story's monster is still waiting after
        // loading.
        Assert.Equal("Clay Beetle", NamesAt(game.Location("Hen Lane")));
        Assert.False(game.Location("Hen Lane").CanRepeatExpedition([Player.heroes[0]]));

        game.LetComeHome(game.Send("Hen Lane", Player.heroes[0]).DecideFight(wins));
        // The restart falls between the fight and the settlement, so the outcome has to survive in
        // the save.
        game.Restart();
        var result = ExpeditionResult.Settle(Player.activeExpeditions[0])!;
        // Kill skips GoHome, so the loot and the release of the place must already be secured once
        // Settle has run.
        if (endsAtTheResult)
            game.Kill();
        else
            result.GoHome();
        Assert.Equal(wins, game.Owned("Scrap Hide") > 0);
        Assert.Equal(wins ? [] : [false], Player.storyLocationOverrides.Select(story => story.isCleared));
        // Only the beginning is compared, because Hen Lane may hold one nibbler or two numbered
        // ones.
        Assert.StartsWith(wins ? "Barn Nibbler" : "Clay Beetle", NamesAt(game.Location("Hen Lane")));
    }

    /// <summary>
    /// Completing the errand clears the override only while no party is on its way. With one under
    /// way, the place keeps both its party and its evaluator, or the fight would lose its foes.
    /// </summary>
    [Fact]
    public void A_refused_errand_takes_its_monsters_along_unless_a_party_is_on_its_way_to_them()
    {
        using var game = TestGame.Start();
        var (errand, pond) = (game.Lesson("Wenna's Churn"), game.Location("Gander Pond"));
        errand.currentStepNumber = 1;
        errand.EnterCurrentStep();
        Assert.NotEqual("", pond.locationOverrideUID);
        errand.MarkTutorialComplete();
        Assert.Equal("", pond.locationOverrideUID);

        errand.EnterCurrentStep();
        // Kept from before the errand ends, to show that the place still has this same evaluator
        // afterwards.
        var evaluator = pond.combatSessionEvaluator;
        game.Send(pond.name, game.Enlist(level: 10));
        errand.MarkTutorialComplete();
        Assert.Equal((false, evaluator), (pond.isEmptyParty, pond.combatSessionEvaluator));
    }

    /// <summary>
    /// Each figure must raise exactly one complaint, so a wrong value may not set off others. The
    /// times lie just outside the limits; 86401 is a day and one second.
    /// </summary>
    [Theory]
    [InlineData("maxPartySize", 7, "Party size")]
    [InlineData("secondsToComplete", 9, "Time to complete")]
    [InlineData("secondsToComplete", 86401, "Time to complete")]
    [InlineData("level", 20, "below minimum amount")]
    public void The_content_check_finds_wrong_figures(string field, int value, string complaint)
    {
        var content = TestGame.LoadContent();
        // GetField finds public fields only, so renaming one of these or turning it into a
        // property makes the test throw here.
        typeof(WorldLocation).GetField(field)!.SetValue(content.Find<WorldLocation>("Last Lamp"), value);
        Assert.Contains(complaint, Assert.Single(content.Check().Errors).ToString());
    }

    /// <summary>
    /// Does several kinds of damage to one set of content and looks for a complaint about each. It
    /// searches the joined text instead of counting, as one change may cause more than one error.
    /// </summary>
    [Fact]
    public void The_content_check_finds_gaps_in_loot_closed_ways_lost_paths_and_ingredients_that_nobody_brings()
    {
        var content = TestGame.LoadContent();
        // With all rows ending at 49, a score of 50 finds nothing.
        content.Find<WorldLocationLootDrop>("Hen Lane Finds")!.lootDropItems.ForEach(row => row.maxScore = 49);
        content.Find<WorldLocation>("The Gear Room")!.preceedingLocations =
            [content.Find<WorldLocation>("Flour Stairs")!.uid];
        content.Find<WorldLocation>("The Eel Vault")!.maxPartySize = 1;
        content.Find<WorldLocation>("Moth Acres")!.blockRepeats = false;
        var paths = content.Find<WorldData>("The Apron")!.worldLocationPaths;
        paths.Find(path => path.targetLocation?.name == "Wobbly Orchard")!.pathPoints = [];
        paths.RemoveAll(path => path.targetLocation?.name == "Last Lamp");
        // The shards have to go from each table, since a single remaining source would satisfy the
        // check.
        foreach (var table in content.All<WorldLocationLootDrop>())
            table.lootDropItems.RemoveAll(row => row.itemTemplate?.name == "Obsidian Shards");

        var errors = string.Join('\n', content.Check().Errors);
        Assert.All(
            [
                "no results for score=50", "\"The Grindstone\": can never be reached", "'The Eel Vault' shuts out",
                "needs 'Obsidian Shards'", "\"Moth Acres\": comes and goes",
                "Hen Lane-Wobbly Orchard has no pathPoints", "\"Last Lamp\": no path",
            ],
            complaint => Assert.Contains(complaint, errors));
    }

    /// <summary>
    /// The first argument opens the line, the last one separates the columns, and a caret divides
    /// the monster entries.
    /// </summary>
    [Fact]
    public void A_place_exports_itself_as_a_line() => Assert.Equal(
        "x;Old Clay Pit;3;1;2;0;35;200;False;2 x Grey Qimak^1 x Clay Beetle",
        TestGame.LoadContent().Find<WorldLocation>("Old Clay Pit")!.ToCSVString("x", false, ";"));

    /// <summary>
    /// Equal bounds give exactly this many monsters.
    /// </summary>
    private static MOBGroup Group(TestGame game, string monster, int count) =>
        new() { mobs = [new() { mobTemplate = game.Monster(monster), minQuantity = count, maxQuantity = count }] };

    /// <summary>
    /// This is more than a look: DestroyParty clears the place, so do not call it while a party
    /// sent there still matters.
    /// </summary>
    private static string NamesAt(WorldLocation place)
    {
        place.DestroyParty();
        return string.Join(", ", place.GetLocationMOBs([]).Select(monster => monster.name));
    }
}
