/*
 * Exercises the player's record through its own methods: gold, boosts, clocks, perks, shop and
 * inventory, containers, hero levels, trades, lessons and expeditions. xUnit builds a new instance
 * of the class for each test, so the field starts a game before each one and Dispose ends it
 * afterwards. The tests work on the static PlayerData.instance that this start leaves behind,
 * which is why Live looks it up at each use instead of keeping a reference. The lesson test builds
 * a separate record, because it needs a list that is already faulty.
 */
namespace Brindlemark.Game.Tests;

public sealed class PlayerDataTests : IDisposable
{
    private readonly TestGame game = TestGame.Start(settles: false);

    private static PlayerData Live => PlayerData.instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_change_of_gold_is_announced_once_and_its_history_saved()
    {
        Live.gold = 1000;
        // Listening starts after the gold was set to 1000, so the list holds the second change
        // alone.
        List<long> heard = [];
        GameEventManager.OnPlayerDataChange += player => heard.Add(player.gold);

        Live.gold = 750;

        Assert.Equal([750], heard);
        // The text pins the order of the three keys as well as their values; the last is 750 -
        // 1000 = -250.
        Assert.Contains("\"_previousGold\": 1000,\n\t\"_newGoldAmount\": 750,\n\t\"_lastGoldChange\": -250",
            Persistence.toJSONString(Live));
    }

    [Fact]
    public void A_boost_runs_below_zero_and_a_restart_replaces_it()
    {
        // 1800 - 1805 leaves -5: the remainder is not cut off at zero, while a boost that was
        // never started answers 0.
        Live.StartBoost("b", 10, 1800);
        Live.DecrementBoosts(1805);
        Assert.Equal((-5, 0), (Live.BoostSecondsRemaining("b"), Live.BoostSecondsRemaining("never")));

        // The new run gives 600, not 595, so the overrun is not carried over. Single() would throw
        // if the old entry stayed beside the new one.
        Live.StartBoost("b", 20, 600);
        Assert.Equal((20, 600), (Live.globalBoosts.Single().amount, Live.BoostSecondsRemaining("b")));
    }

    [Fact]
    public void A_checkpoint_counts_whole_seconds_and_keeps_elapsed_time_the_larger()
    {
        (Live.secondsElapsed, Live.secondsPlayed) = (100, 150);
        // Only 2 of the 2.9 seconds count. 150 + 2 = 152 ends up in secondsElapsed and 100 + 2 =
        // 102 in secondsPlayed, so the pair, set with the smaller value in secondsElapsed, comes
        // out exchanged.
        game.Time.Advance(2.9);

        Live.CheckPoint();

        Assert.Equal((152, 102, BrindlemarkUtils.currentTimeInSeconds),
            (Live.secondsElapsed, Live.secondsPlayed, Live.lastStopEpochTime));
    }

    [Fact]
    public void Time_away_postpones_recurring_perks_but_not_idle_ones()
    {
        var perks = ContentLibrary.Current.All<RecurringTimePerk>();
        // One perk of each sort, in the order that the final assertion expects. ToList matters:
        // without it each enumeration would build new records that still say 50, and the change
        // made through the crafter would not be seen.
        var held = new[] { perks.First(perk => perk is not IdleTimePerk), perks.First(perk => perk is IdleTimePerk) }
            .Select(perk => new PerkAcquiredDetails { perkUID = perk.uid, lastFiredEpochTime = 50 }).ToList();
        Live.crafters[0].perks.AddRange(held);

        Live.AddInactiveSecondsToAllTimers(3600);

        Assert.Equal([3650, 50], held.Select(record => record.lastFiredEpochTime));
    }

    [Fact]
    public void Goods_go_to_a_shelf_and_come_back_only_if_they_fit()
    {
        ExpectError("more items than in inventory");
        game.EmptyInventory(1);
        game.GiveItem("Healing Potion", 4);
        // Three of the four potions move, and 3 items at 4 seconds each give the 12 seconds to
        // sell.
        Live.MoveInventoryToShop(0, 3, 9, 4, 0);
        Assert.Equal((1, 3, 12),
            (Live.inventory[0].quantity, Live.shopInventory[0].quantity, Live.shopInventory[0].secondsToSell));

        // Five are asked for but one is left, which is the error expected above. That one still
        // moves, and its inventory slot becomes free.
        Live.MoveInventoryToShop(0, 5, 9, 4, 0);
        Assert.Equal((1, 1, 2),
            (Live.inventoryFreeSlotCount, Live.shopInventory[1].quantity, Live.countShopSlotsBeingSold));
        // A single item needs 1 × 4 seconds, so this slot is now collectable and no longer counted
        // as occupied.
        Live.shopInventory[1].secondsOnSale = 4;
        Assert.Equal((1, 1), (Live.countShopCollectableSlots, Live.countShopSlotsOccupied));

        // The knife takes the only inventory slot, so the three potions cannot return until
        // another slot is bought.
        game.GiveItem("Eel Knife");
        Assert.False(Live.ReturnShopItemToInventory(Live.shopInventory[0]));
        Live.PurchaseInventorySlot();
        Assert.True(Live.ReturnShopItemToInventory(Live.shopInventory[0]));
        Assert.Equal((3, Live.shopOwnedSlots - 1), (Live.inventory[1].quantity, Live.countShopAvailableSlots));
    }

    [Fact]
    public void A_container_holds_four_entries_and_stacks_equal_goods_even_when_full()
    {
        var potion = game.MakeItem("Healing Potion", 10);
        var better = game.MakeItem("Healing Potion", 90);
        // Two potions of different quality share an id on purpose. They must not stack, so the
        // second is kept under the id with "_alt" added, by which it is removed below.
        better.uniqueItemInstanceId = potion.uniqueItemInstanceId;
        foreach (var item in new[] { potion, better, game.MakeItem("Bog Myrtle"), game.MakeItem("Pepper Root") })
            Assert.True(Live.AddItemToContainer("box", item, 2));

        Assert.False(Live.AddItemToContainer("box", game.MakeItem("Eel Knife"), 1));
        // The container is full, but an equal potion joins its entry: 2 + 5 = 7. Taking 3 from the
        // entry of 2 then removes it altogether, which leaves 7, 2, 2.
        Assert.True(Live.AddItemToContainer("box", potion.Clone(), 5));
        Live.RemoveItemFromContainer("box", potion.uniqueItemInstanceId + "_alt", 3);

        Assert.Equal([7, 2, 2], Live.GetContainerContents("box").Select(entry => entry.quantity));
    }

    /// <summary>
    /// The last two cases show the rounding: 1.5 goes up to 2, but 2.5 goes down to 2. With no
    /// heroes all three figures are 0.
    /// </summary>
    [Theory]
    [InlineData(new int[0], 0, 0, 0)]
    [InlineData(new[] { 5, 2, 5 }, 2, 4, 5)]
    [InlineData(new[] { 1, 2 }, 1, 2, 2)]
    [InlineData(new[] { 2, 3 }, 2, 2, 3)]
    public void Hero_levels_average_half_to_even(int[] levels, int lowest, int average, int highest)
    {
        foreach (var level in levels)
            SavedJson.ReadInto($$"""{"_level": {{level}}}""", game.AddHero());

        Assert.Equal((lowest, average, highest), (Live.heroMinLevel, Live.heroAverageLevel, Live.heroMaxLevel));
        Assert.Equal(levels.Length > 0, Live.HeroExistsWithName("HILDA"));
    }

    [Fact]
    public void Trades_keep_a_running_average_and_later_visitors_displace_earlier_ones()
    {
        // The scores average (50 + 70 + 90) / 3 = 70, and three trades worth 2 each give a
        // reputation of 6.
        foreach (var score in new[] { 50, 70, 90 })
            Live.RecordNPCTransaction(score, 2);
        Live.npcs = [new() { lastVisitTime = 5 }, new() { lastVisitTime = 1 }, new() { lastVisitTime = 10 }];

        Assert.Equal((3, 70, 6), (Live.numberOfTrades, Live.averageHaggleScore, Live.tradingReputation));
        Assert.Equal([Live.npcs[2], Live.npcs[1]], Live.lastXNPCs(2));
        Assert.Empty(Live.lastXNPCs(0));
    }

    [Fact]
    public void Lesson_states_drop_the_nameless_and_answer_with_the_first_of_a_repeat()
    {
        ExpectError("empty UID");
        ExpectError("already contains key 'A'");
        // The entry without a name is dropped from the list, while the second "A" stays in it but
        // is not the one that lookups return.
        var player = new PlayerData { tutorialStatuses = [new("A"), new(""), new("A"), new("B")] };

        Assert.Null(player.GetTutorialState("C", false));
        // Arguments run from left to right, so the first call creates "C" and the second, which
        // may not create, has to find that same object.
        Assert.Same(player.GetTutorialState("C", true), player.GetTutorialState("C", false));
        Assert.Same(player.tutorialStatuses[0], player.GetTutorialState("A", true));
        Assert.Equal(["A", "A", "B", "C"], player.tutorialStatuses.Select(state => state.tutorialUID));
    }

    [Fact]
    public void An_expedition_takes_its_party_and_its_end_leaves_records()
    {
        var place = WorldDatabase.instance.worlds[0].worldLocationDetails[0].worldLocation!;
        List<HeroData?> party = [null, game.AddHero()];

        Live.BeginExpedition(party, place, [game.MakeMonster()], null);

        var trip = Live.GetExpeditionAtLocation(place.uid)!;
        // The caller's own list is filled up from two places to six, and the hero at index 1 gets
        // combat position 2.
        Assert.Equal((6, 2, 1), (party.Count, party[1]!.combatPosition, Live.numberOfExpeditions));
        Assert.Equal([place.uid, trip.worldUID], Live.activeLocationUIDs);

        Live.RecordWorldLocationExplored(place.uid, true, false);
        Live.ClearExpedition(trip, true);
        Assert.Equal((0, place.level), (Live.HeroesOnExpedition(trip.expeditionId), Live.exploredMaxLevel));
        // Only the first kill of a kind answers true. The count is read last, after both calls,
        // and is 1 + 2 = 3.
        Assert.Equal((true, false, 3),
            (Live.RecordMOBTemplateKill("m", 1), Live.RecordMOBTemplateKill("m", 2), Live.countMOBTemplateKills("m")));
    }
}
