/*
 * Checks how the score, groups, monsters and visit counts decide what a fight yields, how finds
 * are packed and trapped, and how bonuses change the gold. Each test except the first starts its
 * own TestGame, which also sets the PlayerData and content that the static accessors reach. Table
 * tests build rows with Row and roll them with Grab at Hen Lane, while trip tests send heroes out,
 * let them come home and read the trip. The last test plays the places through from departure to
 * settlement.
 */
using static Brindlemark.Game.Model.World.ValueDeterminationPolicy;

namespace Brindlemark.Game.Tests;

public class LootTests
{
    /// <summary>
    /// The rows that use this item expect one piece at most, and none while a piece is already out
    /// in the world.
    /// </summary>
    private const string UNIQUE = "Odalind's Yardstick";

    private static PlayerData Player => PlayerData.instance;

    /// <summary>
    /// With the range 10 to 20, RelativeScale places the score between from and to: 25 in 0..100
    /// gives 12.5, cut to 12, and 80 in 60..100 is halfway, so 15. A span of no width yields the
    /// maximum instead of dividing by zero. HundredLinear ignores from and to, so 80 gives 18, and
    /// a score of 150 is held at 20. HundredStepped gives 0 for 59 because that lies below from.
    /// </summary>
    [Theory]
    [InlineData(RelativeScale, 25, 0, 100, 12)]
    [InlineData(RelativeScale, 80, 60, 100, 15)]
    [InlineData(HundredStepped, 59, 60, 100, 0)]
    [InlineData(RelativeScale, 60, 60, 60, 20)]
    [InlineData(HundredLinear, 80, 60, 100, 18)]
    [InlineData(HundredLinear, 150, 0, 100, 20)]
    public void A_range_follows_the_score(ValueDeterminationPolicy method, int score, int from, int to, int value) =>
        Assert.Equal(value,
            new DistributedValueRange { valuationMethod = method, min = 10, max = 20 }.GetValue(score, from, to));

    /// <summary>
    /// The finds and the 40 gold passed in must end up on the trip as they are, with nothing rolled
    /// from the place's own table.
    /// </summary>
    [Fact]
    public void A_result_that_was_reached_elsewhere_replaces_the_finds_and_the_gold()
    {
        using var game = TestGame.Start();
        var trip = game.Send("Tana Meadow", game.Enlist());
        List<ItemQuantity> finds = [new(game.MakeItem("Tana Leaves"), 3)];

        trip.ResolveQuestCombat(finds, [], 40, 1, 2);

        Assert.Equal((finds, 40), (trip.lootItems, trip.lootGold));
    }

    /// <summary>
    /// Neighbouring rows with the same group id form a run, and one row of it drops. Rows that fail
    /// the score test do not break a run, so Tana Leaves and Barn Wool still compete across the two
    /// failing rows. River Clay has no group and ends the run, which makes Hedge Twigs a run of its
    /// own that drops each time.
    /// </summary>
    [Fact]
    public void Each_run_of_a_group_drops_one_of_its_rows_that_pass()
    {
        using var game = TestGame.Start();
        // Grab rolls with a score of 50, so a minimum of 51 and a maximum of 49 each miss by one.
        var (beyondTheScore, belowTheScore) = (Row(game, "Tin Pebbles"), Row(game, "Small Bones"));
        (beyondTheScore.minScore, belowTheScore.maxScore) = (51, 49);
        LocationLootItem[] rows =
        [
            Row(game, "Tana Leaves", "g"), beyondTheScore, belowTheScore, Row(game, "Barn Wool", "g"),
            Row(game, "River Clay"), Row(game, "Hedge Twigs", "g"),
        ];
        // Thirty rolls give both outcomes of the first run room to appear, and sorting the
        // distinct results makes the comparison independent of their order.
        var drops = Enumerable.Range(0, 30).Select(_ => Names(Grab(game, [], rows)));
        Assert.Equal(
            ["Barn Wool, River Clay, Hedge Twigs", "Tana Leaves, River Clay, Hedge Twigs"], drops.Distinct().Order());
    }

    /// <summary>
    /// Three rats and the given beetles meet a row of count 2. When both kinds are required, a
    /// missing beetle leaves nothing. Multiplying per monster gives 2 x (3 + 1) = 8 leaves in one
    /// stack. The sword row has no such flag but still expects four pieces while both kinds are
    /// there, in stacks of one because swords do not pile up. The unique item stays at one whatever
    /// the multiplier.
    /// </summary>
    [Theory]
    [InlineData(false, false, 1, "Tana Leaves", new[] { 2 })]
    [InlineData(false, false, 0, "Tana Leaves", new int[0])]
    [InlineData(true, true, 1, "Tana Leaves", new[] { 8 })]
    [InlineData(true, false, 1, "Kitchen Sword", new[] { 1, 1, 1, 1 })]
    [InlineData(true, true, 1, UNIQUE, new[] { 1 })]
    public void Required_monsters_multiply_a_row(bool anyOne, bool perMonster, int beetles, string item, int[] stacks)
    {
        using var game = TestGame.Start();
        var (rat, beetle, row) = (game.Monster("Barn Nibbler"), game.Monster("Clay Beetle"), Row(game, item, count: 2));
        row.requiredMOBs = [new() { MOBTemplate = rat }, new() { MOBTemplate = beetle }];
        (row.requiredMOBsIsOR, row.multiplyDropByMOBs) = (anyOne, perMonster);
        var monsters = game.MakeMonsters((rat, 3), (beetle, beetles));
        Assert.Equal(stacks, Grab(game, monsters, row).Select(find => find.quantity));
    }

    /// <summary>
    /// The place keeps one chance value for a visit, so the rows for 0..50 and 51..100 exclude each
    /// other although they are tested separately. Over 101 visits the expected split is exactly 51
    /// to 50, as if each value from 0 to 100 came up once; independent draws would not give that
    /// reliably.
    /// </summary>
    [Fact]
    public void One_chance_value_serves_a_whole_visit_and_the_next_visit_gets_another()
    {
        using var game = TestGame.Start();
        var (low, high, third) = (Row(game, "Tana Leaves"), Row(game, "Barn Wool"), Row(game, "River Clay"));
        (low.randomPercentMax, high.randomPercentMin, high.randomPercentMax) = (50, 51, 100);
        (third.everyXFactor, third.everyXRemainder) = (3, 1);
        List<string> visits = [];
        for (var visit = 0; visit < 101; visit++)
        {
            visits.Add(Names(Grab(game, [], low, high, third)));
            // Explore adds the win that moves the cycle on, and DestroyParty ends the visit.
            // Without this pair the next Grab would meet the same visit again.
            game.Explore("Hen Lane");
            game.Location("Hen Lane").DestroyParty();
        }

        Assert.Equal((51, 50), (visits.Count(Has("Tana Leaves")), visits.Count(Has("Barn Wool"))));
        // The row with factor 3 and remainder 1 drops when the wins so far leave 1 after division
        // by 3. No win precedes visit 0, so it drops at visits 1 and 4.
        Assert.Equal([false, true, false, false, true], visits[..5].Select(Has("River Clay")));

        static Func<string, bool> Has(string name) => finds => finds.Contains(name);
    }

    /// <summary>
    /// Nine finds must fit into four places. The chest swallows swords 1 to 4, then the quest sword
    /// 7 moves to the front, followed by the chest and swords 5 and 6. The unique item is the one
    /// left over.
    /// </summary>
    [Fact]
    public void Packing_fills_the_chest_keeps_quest_items_first_and_gives_a_lost_unique_item_back_to_the_world()
    {
        using var game = TestGame.Start();
        // The number serves as the item's quality, so the assertions below can tell otherwise
        // equal swords apart by itemQualityInt.
        List<ItemQuantity> loot =
            [.. Enumerable.Range(1, 7).Select(number => new ItemQuantity(game.MakeItem("Kitchen Sword", number), 1))];
        loot[^1].itemDetails.questId = "errand";
        loot.AddRange(Grab(game, [], Row(game, UNIQUE)));
        // The unique item is in the loot list now, so a second roll of the same row finds nothing.
        Assert.Empty(Grab(game, [], Row(game, UNIQUE)));
        var chest = game.MakeItem("Farm Chest", 99);
        loot.Add(new(chest, 1));

        LootSystem.PackLootDrop(loot, null, 4);
        Assert.Equal([1, 2, 3, 4], chest.containerContents.Select(find => find.itemDetails.itemQualityInt));
        Assert.Equal([7, 99, 5, 6], loot.Select(find => find.itemDetails.itemQualityInt));
        // The item dropped for lack of room can be found again. If packing merely discarded it,
        // the world would count it as taken for good.
        Assert.Single(Grab(game, [], Row(game, UNIQUE)));
    }

    /// <summary>
    /// Each stack hit loses one piece, not the whole stack. Nine flat slots exceed the three filled
    /// ones, so three pieces go, and 1 percent still costs one.
    /// </summary>
    [Theory]
    [InlineData(InventoryDamageScope.FlatSlots, 9, 3)]
    [InlineData(InventoryDamageScope.PercentageSlots, 50, 2)]
    [InlineData(InventoryDamageScope.PercentageSlots, 1, 1)]
    public void Damage_to_the_stock_takes_one_piece_a_stack(InventoryDamageScope scope, int slots, int lost)
    {
        using var game = TestGame.Start();
        game.EmptyInventory(5);
        string[] kinds = ["Tana Leaves", "River Clay", "Hedge Twigs"];
        Array.ForEach(kinds, kind => PlayerData.instance.inventory.AddToInventory(game.MakeItem(kind), 4));
        var impact = new InventoryTrapImpact
        {
            inventoryDamageScope = scope, minSlots = slots, maxSlots = slots,
            destroyedItemDescription = "Lost %itemtemplatename%",
        };
        impact.ApplyImpact(game.MakeItem("Cloth Sack"));
        // Three stacks of four make 12 pieces. Counting the kinds that are down to 3 proves that
        // no stack was hit twice, and the sum proves that nothing else went missing.
        Assert.Equal((lost, 12 - lost), (kinds.Count(kind => game.Owned(kind) == 3), kinds.Sum(game.Owned)));

        // DestroyNextItem works from the end of itemsDestroyed, so the name is read before the
        // call. The notice needs some frames to appear, hence RunUntil.
        var last = impact.itemsDestroyed[^1].itemTemplateName;
        impact.DestroyNextItem();
        game.RunUntil(() => game.Shows($"Lost {last}"));
    }

    /// <summary>
    /// Bonuses do not add up: the highest one among living heroes counts. Of 10, 15 and the dead
    /// hero's 90, that is 15, and 50 x 1.15 = 57.5 becomes 58.
    /// </summary>
    [Fact]
    public void The_best_living_bonus_raises_the_gold()
    {
        using var game = TestGame.Start();
        // A single gold row with equal bounds takes chance out of the amount, so the bonus alone
        // explains a difference.
        game.Location("Tana Meadow").loot!.lootDropItems =
            [new() { isGold = true, quantityRange = { min = 50, max = 50 } }];
        HeroData[] party = [game.Enlist(), game.Enlist(), game.Enlist()];
        var trip = game.LetComeHome(game.Send("Tana Meadow", party));
        Assert.Equal(50, trip.lootGold);

        (party[0].bonusGold, party[1].bonusGold, party[2].bonusGold, party[2].currentHealth) = (10, 15, 90, 0);
        // Assigning a second time starts again from the table's 50 and not from the gold already
        // on the trip.
        trip.AssignLoot();
        Assert.Equal(58, trip.lootGold);
    }

    /// <summary>
    /// An amount of 20 used as a multiplier turns 50 into 60. The effect is spent on that trip, so
    /// the second one pays 50 again; the tuple's left-to-right evaluation fixes the order of the
    /// two trips.
    /// </summary>
    [Fact]
    public void A_multiple_raises_all_the_gold_of_its_trip()
    {
        using var game = TestGame.Start();
        game.Location("Tana Meadow").loot!.lootDropItems =
            [new() { isGold = true, quantityRange = { min = 50, max = 50 } }];
        var (hero, nose) = (game.Enlist(), (ExpeditionLootEffect)game.Effect("Nose for Treasure"));
        (nose.isGoldFoundMultiplier, nose.effectAmount) = (true, 20);
        nose.ApplyTo(hero);

        Assert.Equal((60, 50), (game.Travel("Tana Meadow", hero).Gold, game.Travel("Tana Meadow", hero).Gold));
    }

    /// <summary>
    /// Both skills may consult the boost for the same trap, yet its duration must fall by one for
    /// each trap and not for each look. The boost lasts for three traps, so the loop expects 2, 1
    /// and 0, where an effect that has been removed counts as 0.
    /// </summary>
    [Theory]
    [InlineData("Suspicious Nature")]
    [InlineData("Suspicious Nature", "Snip the Wire")]
    public void A_trap_takes_one_use_of_a_boost_however_often_a_hero_looks_at_it(params string[] skills)
    {
        using var game = TestGame.Start();
        var rogue = game.Enlist("Pocketeer", level: 60);
        game.Teach(rogue, skills);
        game.Effect("Steady Nerves").ApplyTo(rogue);
        var trip = game.LetComeHome(game.Send("Tana Meadow", rogue));

        for (var left = 2; left >= 0; left--)
        {
            var chest = game.MakeItem("Farm Chest");
            // The chest's figure is set through its saved form, so the string must match the field
            // name used in saves.
            SavedJson.ReadInto("""{"_constantItemPercentage": 100}""", chest);
            chest.trapConfiguration = ContentLibrary.Current.Find<TrapConfiguration>("Fen Traps");
            trip.lootItems = [new(chest, 1)];
            // Health is restored each round so that damage from earlier traps cannot kill the hero
            // and end the count early.
            rogue.currentHealth = rogue.maxHealth;
            // The skills get their turn at the end of combat before the loot is handled, since
            // that is when they look at the trap.
            foreach (var record in rogue.skills)
                record.heroSkill!.OnFinalizingCombat(rogue, trip.combatSession!, trip);
            ContainersLocksTraps.HandleTrappedLoot(trip.combatSession!, trip);

            var nerves = rogue.activeEffects.Find(effect => effect.gameEffectName == "Steady Nerves");
            Assert.Equal(left, nerves?.effectDuration ?? 0);
        }
    }

    /// <summary>
    /// The friend has learned the same skill in each case, so the class makes the difference: the
    /// Doorward leaves the trap armed and the leader hurt. In the last case a figure of 100 is met
    /// by a boost of 100. The friend stays unhurt throughout.
    /// </summary>
    [Theory]
    [InlineData("Doorward", 0, false)]
    [InlineData("Pocketeer", 0, true)]
    [InlineData("Pocketeer", 100, true)]
    public void A_trapped_find_hurts_the_leader_unless_a_rogue_sees_the_trap(
        string friendsClass, int figureAndBoost, bool isDisarmed)
    {
        using var game = TestGame.Start();
        var (leader, friend) = (game.Enlist(), game.Enlist(friendsClass));
        game.Teach(friend, "Suspicious Nature");
        // The amount is changed on the shared effect before ApplyTo, so the friend receives the
        // new strength.
        game.Effect("Steady Nerves").effectAmount = figureAndBoost;
        game.Effect("Steady Nerves").ApplyTo(friend);
        var trip = game.LetComeHome(game.Send("Tana Meadow", leader, friend));
        var chest = game.MakeItem("Farm Chest");
        SavedJson.ReadInto($$"""{"_constantItemPercentage": {{figureAndBoost}}}""", chest);
        chest.trapConfiguration = ContentLibrary.Current.Find<TrapConfiguration>("Fen Traps");
        trip.lootItems = [new(chest, 1)];

        ContainersLocksTraps.HandleTrappedLoot(trip.combatSession!, trip);
        Assert.Equal((isDisarmed, isDisarmed, friend.maxHealth), (leader.currentHealth == leader.maxHealth,
            !ContainersLocksTraps.IsArmedForOpening(chest), friend.currentHealth));
    }

    /// <summary>
    /// Three heroes of level 60 play each place with the fight decided for them, so what is tested
    /// is travel, loot and settlement rather than balance.
    /// </summary>
    [Fact]
    public void Every_place_can_be_won_and_settled_and_no_find_is_a_blank()
    {
        using var game = TestGame.Start();
        HeroData[] party = [.. Enumerable.Range(0, 3).Select(_ => game.Enlist("Haymaker", level: 60))];
        foreach (var gate in WorldDatabase.instance.allLocations.Where(place => !place.isDungeonLocation))
        {
            // A dungeon's first location is skipped because its gate is fought in its stead. The
            // rooms must follow in order, since the party moves on from one to the next.
            foreach (var place in gate.dungeonToEnter?.locations.Skip(1).Prepend(gate) ?? [gate])
            {
                // An emptied inventory leaves room for the loot, and rested heroes can set out
                // again. Without this, later places would fail because of earlier ones.
                game.EmptyInventory(5);
                Array.ForEach(party, hero => hero.Rest());
                var result = ExpeditionResult.Settle(game.LetComeHome(game.Send(place.name, party).DecideFight()))!;
                Assert.True(result is { IsVictory: true, Gold: > 0, ExperienceShare: > 0, Loot.Count: <= 4 },
                    place.name);
                Assert.All(result.Loot, find => Assert.False(find.isEmpty));
                // Inside a dungeon the party goes home only once the dungeon is cleared; going
                // home earlier would cut the run short.
                if (gate.dungeonToEnter is null || result.Expedition.isDungeonCleared)
                    result.GoHome();
            }
        }

        Assert.DoesNotContain(party, hero => hero.isOnExpedition);
        Assert.DoesNotContain(TestGame.LogLines, line => line.Level == LogLevel.Error);
        // The total counts both a gate and the first room it stands for, so one location for each
        // dungeon is taken off.
        Assert.Equal(WorldDatabase.totalLocationCount - WorldDatabase.dungeonWorldCounts,
            Player.locationsExplored.Count);
    }

    /// <summary>
    /// Equal bounds fix the quantity, and an empty group id leaves the row outside any exclusive
    /// group.
    /// </summary>
    private static LocationLootItem Row(TestGame game, string item, string group = "", int count = 1) => new()
    {
        itemTemplate = game.Kind(item), exclusiveGroupId = group, quantityRange = { min = count, max = count },
    };

    /// <summary>
    /// Rolls a fresh table made of these rows, always at Hen Lane with a score of 50. What carries
    /// over between calls therefore lives in the place or the world, not in the table. The gold is
    /// dropped.
    /// </summary>
    private static List<ItemQuantity> Grab(TestGame game, List<MOBInstance> monsters, params LocationLootItem[] rows)
    {
        var (loot, gold) = (new List<ItemQuantity>(), 0);
        new WorldLocationLootDrop { lootDropItems = [.. rows] }
            .GrabLoot(game.Location("Hen Lane"), 50, [], monsters, loot, ref gold);
        return loot;
    }

    /// <summary>
    /// Keeps the order of the drops, which the group test relies on.
    /// </summary>
    private static string Names(List<ItemQuantity> loot) =>
        string.Join(", ", loot.Select(find => find.itemDetails.itemTemplateName));
}
