/*
 * Checks rules that sit with the hero in and around a fight: weapon damage, being held, two-handed
 * weapons, idle time and conditions on moves. Fights here are stepped with ExecuteRound, so a test
 * knows exactly how many rounds have passed and can compare them with the hero's attackCount.
 */
namespace Brindlemark.Game.Tests;

public sealed class HeroInCombatTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_skill_for_fists_helps_the_empty_hand_only()
    {
        var hero = game.Enlist("Haymaker", level: 10);
        // Read before the skill is taught, as the measure that an armed hand must not exceed
        // afterwards.
        var armed = hero.rightWeaponAtts.damage;

        game.Teach(hero, "Bare Knuckles");
        Assert.Equal(armed, hero.rightWeaponAtts.damage);
        hero.UnEquipItem(hero.ItemIn(EquipmentSlotType.WeaponRight));
        Assert.True(hero.rightWeaponAtts.damage > 0);
    }

    [Fact]
    public void A_held_hero_sits_two_rounds_out_and_the_log_says_so_once()
    {
        var hero = game.Enlist();
        var fight = game.StartFight(game.MakeMonsters((Dummies.Kind(), 1)), hero);
        // The effect is dated to round 1, so its rounds are counted from the first one played
        // below. Of three rounds two are lost, which leaves one attack.
        game.Effect("Stunned").ApplyTo(hero, fight)!.combatRoundCreated = 1;

        for (var round = 0; round < 3; round++)
            fight.ExecuteRound();

        Assert.Equal((1, 1), (fight.Times("still seeing stars"), fight.Seat(hero).attackCount));
    }

    [Fact]
    public void A_two_handed_weapon_is_still_one_thing_after_a_load()
    {
        game.Dress(game.Enlist("Hedgebow", level: 20), "Oak Bow");

        game.Restart();

        var hero = PlayerData.instance.heroes[0];
        Assert.True(hero.hasTwoHandedWeapon);
        // Compares references: a load that made two equal bows, one for each hand, would fail
        // here.
        Assert.Same(hero.ItemIn(EquipmentSlotType.WeaponRight), hero.ItemIn(EquipmentSlotType.WeaponLeft));
    }

    [Fact]
    public void The_idle_clock_stands_while_the_window_is_minimised_and_hears_of_an_expeditions_end()
    {
        var hero = game.Enlist();
        game.Minimise(3600);
        game.RunFor(10);
        var trip = game.Send("Tana Meadow", hero);
        // The hour spent minimised must not count, only the ten seconds that were run, with some
        // room for the steps of the clock.
        Assert.InRange(hero.accumulatedIdleTime, 9, 12);

        // The hero is taken off the trip before it ends, and the clock gets a value that no real
        // time has. Only the news of the trip's end can then set it to the present.
        hero.ClearExpeditionData(trip.expeditionId, false);
        hero.lastIdleTimeCommenced = -1;
        trip.CompleteExpedition(false);

        Assert.Equal(BrindlemarkUtils.currentTimeInSeconds, hero.lastIdleTimeCommenced);
    }

    [Theory]
    [InlineData("COMBAT_ROUND_TIMEOUT", RuleComparison.LessThan, "0.04", true)]
    [InlineData("roundCounter", RuleComparison.GreaterThan, "2", false)]
    public void A_condition_on_the_fight_decides_whether_a_move_is_made(
        string field, RuleComparison comparison, string value, bool strikesAtOnce)
    {
        // The condition is added to the shared move before the hero is enlisted. It names its
        // field by text, and the value is text too, so both a decimal and a whole number are
        // tried.
        HeroClassDatabase.GetHeroActionByName("Standard Attack")!.usageConditions.Add(new CombatSessionGameCondition
        {
            combatSessionProperty = field, comparison = comparison, comparisonValue = value,
        });
        var hero = game.Enlist();
        var fight = game.StartFight(game.MakeMonsters((Dummies.Kind(), 1)), hero);
        GameManager.isDebugging = true;

        for (var round = 0; round < 3; round++)
            fight.ExecuteRound();

        // A counter greater than 2 is first reached in the third round, so that case strikes once.
        // The other condition holds in each of the three rounds.
        Assert.Equal(strikesAtOnce ? 3 : 1, fight.Seat(hero).attackCount);
        Assert.Contains(TestGame.LogLines, line => line.Message.StartsWith($"Property '{field}' is type 'Field'"));
    }
}
