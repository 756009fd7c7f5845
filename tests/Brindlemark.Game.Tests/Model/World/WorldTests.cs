/*
 * Checks repeated expeditions, the line-up of encounters, traps and lock picking, nested
 * containers, the choice of combatants and the dots of a map path. Most tests start a TestGame and
 * then build the place, trap or fight by hand, with equal bounds so that chance plays no part. The
 * lock tests share Trapped, which gives a chest its figure and its trap configuration, and then
 * let PickLock decide what happens.
 */
namespace Brindlemark.Game.Tests;

public class WorldTests
{
    private static PlayerData Player => PlayerData.instance;

    /// <summary>
    /// The purse holds exactly one fee. The refused attempt must leave it untouched, or the second
    /// attempt could not be paid.
    /// </summary>
    [Fact]
    public void A_repeated_expedition_is_paid_keeps_its_places_and_runs_on_through_a_restart()
    {
        using var game = TestGame.Start();
        // The place needs a fee, room for two and no dungeon, or the checks on gold and party
        // below would prove nothing.
        var place = WorldDatabase.instance.worlds[0].locations.First(place =>
            place is { questCost: > 0, maxPartySize: > 1, dungeonToEnter: null });
        var (first, second) = (game.AddHero("First"), game.AddHero("Second"));
        Player.gold = place.questCost;
        second.currentHealth = 0;
        second.bonusSpeed = -50;
        first.bonusSpeed = 30;
        // A fallen hero in the party stops the repeat altogether; the others do not leave without
        // him.
        BrindlemarkUtils.RepeatExpedition(place.uid, [first, null, second]);
        Assert.Empty(Player.activeExpeditions);

        second.Revive(null);
        BrindlemarkUtils.RepeatExpedition(place.uid, [first, null, second]);
        game.Restart(secondsAway: 10.5);
        var trip = Assert.Single(Player.activeExpeditions);
        // The gap between the two heroes is kept, and the list is filled up to six places.
        Assert.Equal(["First", null, "Second", null, null, null], trip.heroPartyList.Select(hero => hero?.heroName));
        // The slower hero's -50 halves the speed and doubles the time, and the empty place yields
        // no fighter.
        Assert.Equal((0, 2f * place.secondsToComplete, 2),
            (Player.gold, trip.secondsToCompleteExpedition, trip.combatSession!.heroSide.members.Count));
        // The 10.5 seconds away count as travel time; the upper bound leaves room for a slow
        // restart.
        Assert.InRange(trip.secondsOnExpedition, 10.4f, 16f);
        Assert.True(BrindlemarkUtils.isWorldLocationBeingUsed(place.uid));
    }

    /// <summary>
    /// Both groups have a condition that fails. The first is passed over, and the last is taken all
    /// the same, so a place is not left without monsters.
    /// </summary>
    [Fact]
    public void An_encounter_numbers_only_monsters_that_share_a_name_and_the_last_group_needs_no_test()
    {
        using var game = TestGame.Start();
        static MOBGroupMember Row(string name, int count) => new()
        {
            mobTemplate = new() { MOBName = name }, minQuantity = count, maxQuantity = count,
        };
        List<GameCondition> never = [new ConstantGameCondition()];
        var place = new WorldLocation
        {
            possibleMOBGroups =
            [
                new() { requiredConditions = never, mobGroup = new() { mobs = [Row("Bear", 1)] } },
                new()
                {
                    requiredConditions = never,
                    mobGroup = new() { mobs = [Row("Rat", 2), Row("Bat", 0), Row("Cat", 1)] },
                },
            ],
        };
        // Two rats share row 1 and are numbered. The bat's count of zero takes up no row, so the
        // cat follows in row 2 and needs no number.
        Assert.Equal([("Rat #1", 1, 0), ("Rat #2", 1, 1), ("Cat", 2, 0)],
            place.GetLocationMOBs([]).Select(monster => (monster.name, monster.row, monster.column)));
    }

    /// <summary>
    /// Rows are tried in order and the removal trap is passed over. A figure of 80 reaches A at 70,
    /// and 50 misses A but reaches B at 40. A figure of 5 reaches none of the three, so the last
    /// row, C, goes off.
    /// </summary>
    [Theory]
    [InlineData(80, "A")]
    [InlineData(50, "B")]
    [InlineData(5, "C")]
    public void The_first_opening_trap_within_the_containers_figure_goes_off_and_only_once(int figure, string sprung)
    {
        using var game = TestGame.Start();
        static TrapChance Row(int from, string text, bool isRemoval = false) =>
            new()
            {
                chanceCumulative = from,
                trap = new()
                {
                    combatLogTrapTriggeredEntry = text, isContainerRemovalTrap = isRemoval,
                    heroTrapImpact = new()
                    {
                        minDamage = 10, maxDamage = 10, damageType = ResistanceType.fire, resistanceModifier = 0.3f,
                    },
                },
            };
        // This changes the shared configuration, so the chest must be given the same object.
        var traps = WorldDatabase.instance.trapConfigurations[0];
        traps.trapPayload = [Row(0, "removal", isRemoval: true), Row(70, "A"), Row(40, "B"), Row(20, "C")];
        var (hero, fight, chest) = (game.AddHero(), new CombatSession(), Trapped(game, traps, figure));
        hero.resistFire = 200;

        ContainersLocksTraps.PickLock(fight, hero, chest, null);
        // The second attempt must add neither a log entry nor damage, since the trap has already
        // gone off.
        ContainersLocksTraps.PickLock(fight, hero, chest, null);
        Assert.Equal([sprung], fight.combatLog);
        // Resistance and the modifier of 0.3 leave 3 of the 10 points.
        Assert.Equal(hero.maxHealth - 3, hero.currentHealth);
    }

    /// <summary>
    /// Of three heroes one has fallen, so the two targets are certain without fixing the chance.
    /// </summary>
    [Fact]
    public void A_chest_that_boils_over_soaks_two_of_those_who_stand()
    {
        using var game = TestGame.Start();
        HeroData[] party = [game.Enlist(level: 30), game.Enlist(level: 30), game.Enlist(level: 30)];
        var (fight, chest) = (game.StartFight([], party), game.MakeItem("Kettle Safe"));
        party[1].currentHealth = 0;

        ContentLibrary.Current.Find<Trap>("Boiling Over")!.DetonateTrap(fight, party[0], chest);

        Assert.Equal("Soaked", party[0].healthStatus);
        Assert.Equal([party[0], party[2]],
            party.Where(hero => hero.activeEffects.Exists(effect => effect.gameEffect?.name == "Soaked")));
        // Each of the two is hurt but survives, for which level 30 gives them enough health.
        Assert.All([party[0], party[2]], hero => Assert.InRange(hero.currentHealth, 1, hero.maxHealth - 1));
    }

    /// <summary>
    /// The skill's limit is 45 and inclusive. One point more and the trap goes off, which shows as
    /// an effect on the locksmith.
    /// </summary>
    [Theory]
    [InlineData(45, true)]
    [InlineData(46, false)]
    public void A_skill_disarms_containers_up_to_its_factor(int figure, bool isDisarmed)
    {
        using var game = TestGame.Start();
        var locksmith = game.Employ("Locksmith", level: 10);
        Assert.True(locksmith.LearnSkill("Bench Caution", 0));
        var chest = Trapped(game, WorldDatabase.instance.trapConfigurations[0], figure);
        ContainersLocksTraps.PickLock(null, locksmith, chest, null);
        // The effect needs some time to arrive; checking at once could mistake a sprung trap for a
        // disarmed one.
        game.RunFor(1);
        Assert.Equal((isDisarmed, isDisarmed), (chest.isTrapsDetected, locksmith.activeEffects.Count == 0));
    }

    /// <summary>
    /// A chest has four places. If the contents do not fit, three stacks go in and the fourth place
    /// holds another container. Eight stacks thus become 3 + box, 3 + box and 2, which counts as 4,
    /// 4, 2.
    /// </summary>
    [Theory]
    [InlineData(4, new[] { 4 })]
    [InlineData(5, new[] { 4, 2 })]
    [InlineData(8, new[] { 4, 4, 2 })]
    public void Long_contents_form_a_chain_of_containers_and_nothing_is_lost(int stacks, int[] entriesByDepth)
    {
        using var game = TestGame.Start();
        var outer = game.MakeItem("Farm Chest");
        LootSystem.PutItemsIntoSpecifiedContainer(outer,
            [.. Enumerable.Range(0, stacks)
                .Select(i => new ItemQuantity { itemDetails = game.MakeItem("Kitchen Sword", i), quantity = 1 })]);

        List<int> found = [];
        // Follows the container inside each container until one has none, counting the entries at
        // each depth.
        for (var box = outer; box is not null; box = box.containerContents.Find(entry =>
            entry.itemDetails.itemTemplate!.isContainer)?.itemDetails)
            found.Add(box.containerContents.Count);
        Assert.Equal(entriesByDepth, found);
    }

    /// <summary>
    /// The figures are current and maximum health. Members 1 and 2 tie at 8, so the first is the
    /// toughest; member 2 has lost the most, 22 of 30, and member 3 is weakest yet unhurt.
    /// </summary>
    [Fact]
    public void Pickers_pass_over_the_fallen_and_prefer_the_first_among_equals()
    {
        using var game = TestGame.Start();
        List<CombatantOrderedParticipant> row = [.. new[] { (0, 50), (8, 10), (8, 30), (3, 3) }.Select(health =>
            new CombatantOrderedParticipant(
                new MOBInstance { currentHealth = health.Item1, maxHealth = health.Item2 }))];
        Assert.Equal([1, 3, 2, 3],
            new[] { row.toughestMember(), row.weakestMember(), row.mostDamaged(), row.leastDamaged() }
                .Select(member => row.IndexOf(member!)));
        // One living member makes the random choice certain, and a row of fallen ones gives null.
        Assert.Equal((row[1], null), (row[..2].randomMember(), row[..1].toughestMember()));
    }

    /// <summary>
    /// Three dots cut the way into four equal steps. The third coordinate does not enter the
    /// result.
    /// </summary>
    [Fact]
    public void A_path_leaves_out_both_ends() => Assert.Equal([new(1, 2), new(2, 4), new Vector2(3, 6)],
        BrindlemarkUtils.CreatePathWay(Vector2.Zero, new(4, 8, 9), 3).Select(dot => dot.waypoint));

    /// <summary>
    /// Sets the figure through the saved form, so the string must match the field name in saves.
    /// </summary>
    private static ItemInstance Trapped(TestGame game, TrapConfiguration traps, int figure)
    {
        var chest = game.MakeItem("Farm Chest");
        SavedJson.ReadInto($$"""{"_constantItemPercentage": {{figure}}}""", chest);
        chest.trapConfiguration = traps;
        return chest;
    }
}
