/*
 * Checks the moves that drink, throw, pack, refill or use up what a hero carries in the belt, and
 * the triggers that decide when. Most tests get a hero from Belted, then either let the plan
 * choose with Turn or force one move with Do in a sparring bout; those about chests, chores and
 * dungeons send the hero on a trip instead. Belt reads the pockets back by slot, with null for an
 * empty one, and Owned shows what is left in the player's stock.
 */
namespace Brindlemark.Game.Tests;

public class BeltMoveTests
{
    private const string SMALL = "Small Healing Potion";
    private const string LARGE = "Large Healing Potion";
    private const string PICK = "Bent Wire";
    private const string ATTACK = "Standard Attack";

    [Fact]
    public void A_hero_heals_when_hurt_with_the_strongest_potion_and_else_strikes()
    {
        using var game = TestGame.Start();
        var hero = Belted(game, SMALL, LARGE, LARGE);
        hero.SetPlan("Patch Up", ATTACK);
        var bout = new Sparring(game, [1], hero);

        Assert.Equal(ATTACK, bout.Turn(hero));
        // At full health the plan passed over Patch Up and struck. At 5 it drinks, and of the two
        // equal large potions the one in the lower slot goes first, leaving slot 3 filled.
        hero.currentHealth = 5;
        Assert.Equal("Patch Up", bout.Turn(hero));

        Assert.True(hero.currentHealth > 100);
        Assert.Equal([SMALL, null, LARGE, null], Belt(hero));
        Assert.Equal(EquipmentSlotType.BeltSlot2, Assert.Single(bout.Seat(hero).itemsConsumedOrLost).sourceSlot);
    }

    [Fact]
    public void No_tonic_is_drunk_where_there_is_nobody_to_fight()
    {
        using var game = TestGame.Start();
        var hero = Belted(game, "Quickstep Draught");
        hero.SetPlan("Take a Tonic", ATTACK);

        game.StartFight([], hero).FightOut();

        Assert.Equal("Quickstep Draught", Belt(hero).First());
    }

    /// <summary>
    /// The maximum is set to 100, so points and percentages coincide. Share of Damage at 25 fires
    /// at 75 health, with 25 lost, and waits at 76. Damage So Far at 30.4 fires at 69, with 31
    /// lost, and waits at 70, where 30 is still too little.
    /// </summary>
    [Theory]
    [InlineData("Own Health", 30, 30, 31)]
    [InlineData("Share of Damage", 25, 75, 76)]
    [InlineData("Target Health", 40, 40, 41)]
    [InlineData("Damage So Far", 30.4f, 69, 70)]
    public void A_trigger_fires_from_its_value_on_by_the_health_of_the_moment(
        string name, float value, int fires, int waits)
    {
        using var game = TestGame.Start();
        var hero = game.Enlist();
        var trip = game.Send("Old Clay Pit", hero);
        hero.HealthBoost(100 - hero.maxHealth);
        var trigger = ContentLibrary.Current.Find<HeroActionTrigger>(name)!;
        bool FiresAt(int health)
        {
            hero.currentHealth = health;
            // The hero is passed as the target too, which lets one health value drive both the own
            // and the target triggers.
            return trigger.TriggerConditionMet(
                hero, trip.combatSession!.GetCombatantById(hero.uniqueId)!, new() { rawTriggerValue = value });
        }

        Assert.Equal((true, false), (FiresAt(fires), FiresAt(waits)));
    }

    [Fact]
    public void Wasting_nothing_waits_for_the_potion_that_would_really_be_drunk()
    {
        using var game = TestGame.Start();
        var hero = Belted(game, SMALL, LARGE);
        hero.SetPlan("Patch Up");
        var entry = hero.currentBattlePlan.heroActions[0];
        entry.heroActionTriggerUID = ContentLibrary.Current.Find<HeroActionTrigger>("No Waste")!.uid;
        var bout = new Sparring(game, [1], hero);

        // Leaves the hero one point short of the threshold. If the value were 80.5, it would round
        // up to 81 and 80 points would be taken: no drink yet, but the next point lost brings it
        // on. Belted has rested the hero, so the count starts from full health.
        hero.currentHealth -= (int)MathF.Ceiling(HeroActionMatchItemTrigger.CurrentActionValue(hero, entry)) - 1;
        Assert.Null(bout.Turn(hero));
        hero.currentHealth--;
        Assert.Equal("Patch Up", bout.Turn(hero));

        Assert.Equal([SMALL, null, null, null], Belt(hero));
        Assert.Equal(hero.maxHealth, hero.currentHealth);
    }

    /// <summary>
    /// The maximum is 300, so the cap is 150. An amount of 30 waits for 90 lost points, which is 30
    /// percent; 100 and 340 would both ask for more than half and are held at 150.
    /// </summary>
    [Theory]
    [InlineData("Second Opinion", "Mend Everything", 30, 90)]
    [InlineData("Second Opinion", "Mend Everything", 100, 150)]
    [InlineData("Grand Healing Potion", "Mend a Legend", 340, 150)]
    public void A_strong_potion_waits_for_what_it_heals_but_never_beyond_half_of_the_health(
        string potion, string effect, int amount, int lost)
    {
        using var game = TestGame.Start();
        var hero = Belted(game, potion);
        hero.HealthBoost(300 - hero.maxHealth);
        game.Effect(effect).effectAmount = amount;
        hero.SetPlan("Patch Up");
        var entry = hero.currentBattlePlan.heroActions[0];
        entry.heroActionTriggerUID = ContentLibrary.Current.Find<HeroActionTrigger>("No Waste")!.uid;
        var bout = new Sparring(game, [1], hero);

        // One point too healthy: with 90 to lose this is 211, where the hero waits, and the
        // decrement below makes it 210, where the potion is drunk.
        hero.currentHealth = 300 - lost + 1;
        Assert.Equal(lost, HeroActionMatchItemTrigger.CurrentActionValue(hero, entry));
        Assert.Null(bout.Turn(hero));
        hero.currentHealth--;
        Assert.Equal("Patch Up", bout.Turn(hero));

        // With an empty belt the caption speaks of the next one.
        Assert.Equal(hero.maxHealth * lost / 300f, HeroActionMatchItemTrigger.CurrentActionValue(hero, entry), .01f);
    }

    [Fact]
    public void A_flask_splashes_the_target_and_its_neighbours()
    {
        using var game = TestGame.Start();
        var hero = Belted(game, "Marsh Lamp");
        var bout = new Sparring(game, [4, 1], hero);

        // Aimed at the second of the four in the first group, so the splash reaches the first and
        // third while the fourth and the lone fifth stay whole. The flask is then gone, and the
        // move cannot be repeated.
        bout.Do(hero, game.Move("Throw Something"), bout.Monsters[1]);

        Assert.Equal(bout.Monsters[..3], bout.Monsters.FindAll(monster => monster.currentHealth < Sparring.STURDY));
        Assert.False(bout.Can(hero, game.Move("Throw Something"), bout.Monsters[1]));
    }

    /// <summary>
    /// A chance of 100 uses the potion up and -1 keeps it from being used. In the last row nothing
    /// was lost, so even a certain recovery must not add a second potion.
    /// </summary>
    [Theory]
    [InlineData(100, 0, 0)]
    [InlineData(100, 100, 1)]
    [InlineData(-1, 100, 1)]
    public void An_item_is_lost_or_found_again_but_never_doubled(int consumed, int recovered, int left)
    {
        using var game = TestGame.Start();
        var hero = Belted(game, SMALL);
        var bout = new Sparring(game, [1], hero);

        bout.Do(hero, new HeroUseBeltItemAction
        {
            itemToUse = [game.Kind(SMALL)], chanceOfItemConsumed = consumed,
            percentageChanceToRecoverItemAfterCombat = recovered,
        }, hero);
        bout.Seat(hero).RecoverBeltItems();

        // The potion is either in the belt or on the list of used items, so the two counts add up
        // to one.
        Assert.Equal((left, 1 - left), (Belt(hero).Count(name => name == SMALL), bout.Seat(hero).usedItems.Count));
    }

    [Fact]
    public void Throwing_goes_on_at_the_next_enemy_until_the_belt_is_empty()
    {
        using var game = TestGame.Start();
        var hero = Belted(game, "Lucky Horseshoes", "Lucky Horseshoes");
        var bout = new Sparring(game, [3], hero);
        bout.Monsters.ForEach(monster => monster.currentHealth = 1);
        var usual = hero.accuracy;
        // Asks for three throws with two horseshoes in the belt. Each hit fells a monster with 1
        // health, so two of the three fall before the items run out.
        var move = new HeroUseBeltItemAsWeaponAction
        {
            itemToUse = [game.Kind("Lucky Horseshoes")], numberOfItemsToUse = 3, guaranteedHit = true,
            targetingProfile = game.Move(ATTACK).targetingProfile, alteredAttributes = new() { accuracy = 10 },
        };
        move.attackedPositions.Prepare();

        bout.Do(hero, move, bout.Monsters[0]);
        // The altered accuracy is taken back here, which is why the usual value was noted before
        // the move.
        move.OnEndOfRound(hero, bout.Fight);

        Assert.Equal((1, usual), (bout.Fight.MOBSide.liveMemberCount, hero.accuracy));
        Assert.Matches("(?s)reaches for another item.*has no more items to use", bout.Fight.Story());
    }

    /// <summary>
    /// Moves are served in plan order, round after round: potion, nothing for the antidote, lamp,
    /// wire. The second round adds another potion but no second wire, since the lock is a chore. A
    /// large potion already worn counts as the first serving, so just one small one is packed.
    /// </summary>
    [Theory]
    [InlineData(null, new[] { SMALL, "Marsh Lamp", PICK, SMALL })]
    [InlineData(LARGE, new[] { LARGE, "Marsh Lamp", PICK, SMALL })]
    public void Packing_serves_each_move_in_turn_and_a_chore_only_once(string? worn, string[] packed)
    {
        using var game = TestGame.Start();
        var hero = Belted(game, worn is null ? [] : [worn]);
        game.Teach(hero, "Lock Tickling");
        hero.SetPlan("Patch Up", "Pass the Antidote", "Throw Something", "Try the Lock");
        foreach (var name in (string[])[SMALL, "Marsh Lamp", PICK])
            game.GiveItem(name, 5);

        new Sparring(game, [1], hero).Do(hero, game.Move("Pack a Spare"), hero);

        Assert.Equal(packed, Belt(hero));
        Assert.Equal(5 - packed.Count(name => name == SMALL), game.Owned(SMALL));
    }

    [Fact]
    public void Refilling_takes_the_poorest_gives_each_its_own_id_and_says_what_it_could_not_replace()
    {
        using var game = TestGame.Start();
        var hero = Belted(game, SMALL, SMALL, LARGE);
        game.GiveItem(SMALL, 1, 90);
        game.GiveItem(SMALL, 2, 10);
        var bout = new Sparring(game, [1], hero);
        // Empties all three pockets. Of the three small potions in stock, the two of quality 10 go
        // into the belt and the one of quality 90 stays behind; for the large potion there is no
        // replacement.
        for (var i = 0; i < 3; i++)
            bout.Do(hero, game.Move("Patch Up"), hero);

        bout.Do(hero, game.Move("Refill the Belt"), hero);
        // Taking one of the two restocked potions off must leave the other in place, which it
        // would not if both answered to the same id.
        hero.UnEquipItem(hero.ItemIn(EquipmentSlotType.BeltSlot1));

        Assert.Equal([null, SMALL, null, null], Belt(hero));
        Assert.Equal((10, 1), (hero.ItemIn(EquipmentSlotType.BeltSlot2)!.itemQualityInt, game.Owned(SMALL)));
        Assert.Equal([(1, 0), (2, 2)],
            bout.Seat(hero).usedItems.Select(used => (used.quantity, used.quantityRestocked)));
        Assert.Matches("unable to restock a .*Large Healing Potion", bout.Fight.Story());
    }

    /// <summary>
    /// The potion leaves slot 1 and the horseshoe slot 2, then the recovered horseshoe takes the
    /// first free pocket, slot 1. The potion must therefore go to slot 2. A fight called off gives
    /// back the one that was drunk and leaves the stock at 1, while a refill takes it from there.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_potion_finds_another_pocket_when_something_picked_up_again_took_its_own(bool isCalledOff)
    {
        using var game = TestGame.Start();
        var hero = Belted(game, SMALL, "Lucky Horseshoes");
        game.GiveItem(SMALL);
        var bout = new Sparring(game, [1], hero);
        var pitch = (HeroUseBeltItemAsWeaponAction)game.Move("Pitch a Horseshoe");
        pitch.percentageChanceToRecoverItemAfterCombat = 100;
        bout.Do(hero, game.Move("Patch Up"), hero);
        bout.Do(hero, pitch, bout.Monsters[0]);
        bout.Seat(hero).RecoverBeltItems();

        if (isCalledOff)
            bout.Fight.CallOff();
        else
            bout.Do(hero, game.Move("Refill the Belt"), hero);

        Assert.Equal(["Lucky Horseshoes", SMALL, null, null], Belt(hero));
        Assert.Equal(isCalledOff ? 1 : 0, game.Owned(SMALL));
    }

    /// <summary>
    /// Hardness 30 opens and 31 does not, but the trap goes off either way unless this hero has
    /// disarmed it. A sprung trap is no longer trapped; a disarmed one still reads as trapped. The
    /// single wire is spent on the first chest, so the second stays locked and untouched.
    /// </summary>
    [Theory]
    [InlineData(30, false, true, "round.", true)]
    [InlineData(31, false, false, "are not speaking.", true)]
    [InlineData(30, true, true, "round.", false)]
    public void Each_lock_costs_a_pick_and_springs_its_trap_unless_disarmed(
        int hardness, bool isDisarmed, bool opens, string line, bool springs)
    {
        using var game = TestGame.Start();
        var hero = Belted(game, PICK);
        game.Teach(hero, "Lock Tickling");
        var trip = game.LetComeHome(game.Send("Old Clay Pit", hero));
        var (fight, chests) = (trip.combatSession!, new[] { Chest(game, hardness), Chest(game, hardness) });
        chests[0].trapsRemovedByUID = isDisarmed ? hero.uniqueId : "";
        trip.lootItems = [.. chests.Select(chest => new ItemQuantity(chest, 1))];

        game.Move("Try the Lock").ExecuteAction(hero, fight, fight.GetCombatantById(hero.uniqueId), null);

        Assert.Equal([(opens, !springs), (false, true)], chests.Select(chest => (chest.isUnlocked, chest.isTrapped)));
        Assert.Contains(line, fight.Story());
        Assert.EndsWith("pats empty pockets.", fight.Story());
    }

    [Fact]
    public void On_a_real_trip_the_chores_run_before_and_after_the_fight_and_no_potion_goes_astray()
    {
        using var game = TestGame.Start();
        var hero = Belted(game);
        hero.SetPlan("Pack a Spare", "Know a Short Cut", "Patch Up", ATTACK, "Refill the Belt");
        // Hurt enough from the start that Patch Up has a reason to be used in the fight.
        hero.currentHealth /= 3;
        game.GiveItem(SMALL, 10);

        var trip = game.Send("Old Clay Pit", hero);
        game.RunUntil(() => trip.combatSession!.isCombatFinalized);
        // The short cut must have counted: when the fight is over, at least 15 percent of the
        // trip's time has passed.
        Assert.True(trip.secondsOnExpedition >= .15f * trip.secondsToCompleteExpedition);
        game.Restart();

        (hero, trip) = (PlayerData.instance.heroes[0], PlayerData.instance.activeExpeditions[0]);
        var drunk = Assert.Single(trip.combatSession!.GetCombatantById(hero.uniqueId)!.usedItems).quantity;
        Assert.Equal([SMALL, SMALL, SMALL, SMALL], Belt(hero));
        // Four potions were packed and each one drunk was replaced from stock. With 2 drunk, 10 -
        // 4 - 2 leaves 4.
        Assert.Equal(10 - 4 - drunk, game.Owned(SMALL));
    }

    [Fact]
    public void In_a_dungeon_the_belt_is_packed_from_the_partys_bag_but_not_with_what_a_mission_waits_for()
    {
        using var game = TestGame.Start();
        var hero = Belted(game);
        hero.SetPlan("Patch Up");
        game.GiveItem(SMALL, 5);
        var gate = ContentLibrary.Current.All<WorldLocation>().First(place => place.dungeonToEnter is not null);
        var trip = game.Send(gate.dungeonToEnter!.locations.Last().name, hero);
        var wanted = game.MakeItem(LARGE);
        wanted.questId = "errand";
        // The large potion would be the stronger choice, but its quest id keeps it in the bag. The
        // small one beside it is packed instead, and the five at home are not touched.
        hero.currentInventory.AddToInventory(wanted);
        hero.currentInventory.AddToInventory(game.MakeItem(SMALL));

        game.Move("Pack a Spare").ExecuteAction(hero, trip.combatSession!, null, null);

        Assert.Equal([SMALL, null, null, null], Belt(hero));
        Assert.Equal(5, game.Owned(SMALL));
    }

    [Fact]
    public void A_hero_whom_a_trap_fells_picks_no_further_lock()
    {
        using var game = TestGame.Start();
        var hero = Belted(game, PICK, PICK);
        var trip = game.LetComeHome(game.Send("Old Clay Pit", hero));
        trip.lootItems = [new(Chest(game, 50), 1), new(Chest(game, 50), 1)];
        hero.UnEquipItem(hero.ItemIn(EquipmentSlotType.Armor));
        hero.currentHealth = 1;
        // Seeded after the chests are made, because Chest rolls items until the hardness fits and
        // would otherwise use up an unknown number of draws.
        Chance.Seed(1);

        game.Move("Try the Lock").ExecuteAction(hero, trip.combatSession!, null, null);

        Assert.Equal(0, hero.currentHealth);
        // The first wire is spent on the chest whose trap kills; the second wire is still there,
        // so the other chest was not tried.
        Assert.Equal([null, PICK, null, null], Belt(hero));
    }

    private static ItemInstance Chest(TestGame game, int hardness)
    {
        ItemInstance chest;
        // Rolls new chests until one has the wanted hardness. A value that Farm Chest cannot roll
        // would keep this loop going forever.
        do
            chest = game.MakeItem("Farm Chest");
        while (chest.constantItemPercentage != hardness);
        (chest.isUnlocked, chest.trapConfiguration) =
            (false, ContentLibrary.Current.Find<TrapConfiguration>("Farmyard Traps"));
        return chest;
    }

    /// <summary>
    /// Clears the stock first, so that Owned counts just what a test hands out. Items fill the
    /// pockets from slot 1 in the order given, and the rest at the end brings the hero to full
    /// health.
    /// </summary>
    private static HeroData Belted(TestGame game, params string[] items)
    {
        game.EmptyInventory(10);
        var hero = game.Enlist("Poulticer", level: 30);
        game.FillBelt(hero, items);
        hero.Rest();
        return hero;
    }

    /// <summary>
    /// Evaluated lazily: the pockets are read when the result is enumerated, not when Belt is
    /// called. At the level Belted uses there are four.
    /// </summary>
    private static IEnumerable<string?> Belt(HeroData hero) =>
        EquippingUtils.beltSlots.Take(hero.beltSlotsAvailable).Select(slot => hero.ItemIn(slot)?.itemTemplateName);
}
