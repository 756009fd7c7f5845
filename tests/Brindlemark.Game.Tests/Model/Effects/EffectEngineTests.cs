/*
 * Checks the life of an effect on its holder: how a second dose stacks, which ticks count, how a
 * record ends, how it survives a load and how it is put into words. The constructor starts a game
 * and a fight in which a monster of 30 health stands alone. Many tests first change fields of the
 * Poisoned definition and then apply it, so that order matters. Time is driven by hand through
 * HandleEffectUsage, and the results are read from health, the held records and the combat log.
 */
using static Brindlemark.Game.Model.Effects.EffectTimeUnit;

namespace Brindlemark.Game.Tests;

public sealed class EffectEngineTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();
    private readonly MOBInstance monster;
    private readonly CombatSession fight;

    public EffectEngineTests()
    {
        monster = game.MakeMonster(30);
        fight = new CombatSession([], [monster], "trip", 1);
    }

    /// <summary>
    /// Looked up at each use, yet the tests rely on getting the same definition back: a field set
    /// through one read must hold for the next ApplyTo.
    /// </summary>
    private GameEffect Poison => game.Effect("Poisoned");

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(StackingPolicy.AddToDuration, 7, 2)]
    [InlineData(StackingPolicy.TakesLargestDuration, 4, 2)]
    [InlineData(StackingPolicy.IncreasesMagnitude, 3, 7)]
    [InlineData(StackingPolicy.TakesLargestMagnitude, 3, 5)]
    [InlineData(StackingPolicy.TakesLargestMagnitudeAndDuration, 4, 5)]
    [InlineData(StackingPolicy.None, 3, 2)]
    [InlineData((StackingPolicy)3, 3, 2)]
    public void A_second_dose_follows_the_stacking_policy(StackingPolicy policy, int duration, int magnitude)
    {
        (Poison.stackingPolicy, Poison.combatLogCannotStackMessage) = (policy, "%target% refuses %AMOUNT%.");
        Poison.ApplyTo(monster, fight, magnitude: 2, duration: 3);
        // The doses differ in both numbers, so the outcome shows which was used: 3 + 4 = 7 rounds
        // for AddToDuration, 2 + 5 = 7 magnitude for IncreasesMagnitude. A policy value outside
        // the enum's names, here 3, ends like None.
        Poison.ApplyTo(monster, fight, magnitude: 5, duration: 4);

        var held = Assert.Single(monster.activeEffects);
        Assert.Equal((duration, magnitude), (held.effectDuration, held.effectMagnitude));
        // An unchanged (3, 2) means the second dose was refused, and the message then carries the
        // refused 5, not the held 2.
        Assert.Equal((duration, magnitude) == (3, 2) ? "Qimak #1 refuses 5." : "Qimak #1 is poisoned.", LastLine());
    }

    [Theory]
    [InlineData("Steady Hand", false)]
    [InlineData("Sweet Luck", true)]
    public void A_prohibited_class_refuses_only_effects_of_its_own_time_unit(string held, bool isApplied)
    {
        // Both held effects have their class prohibited in turn. Steady Hand blocks the poison,
        // while Sweet Luck does not and leaves two records on the sword.
        Poison.prohibitedEffectStackingClasses = [game.Effect(held).stackingClass];
        var sword = game.MakeItem("Kitchen Sword");
        game.Effect(held).ApplyTo(sword, fight);

        Assert.Equal(isApplied, Poison.ApplyTo(sword, fight) is not null);
        Assert.Equal(isApplied ? 2 : 1, sword.activeEffectCount);
    }

    /// <summary>
    /// Four rounds of poison at 2 a bite. A paused warm-up comes on top, giving five rounds and
    /// four bites (30 to 22). Without the pause, the warm-up uses one of the four rounds, leaving
    /// three bites (30 to 24).
    /// </summary>
    [Theory]
    [InlineData(1, true, new[] { 30, 28, 26, 24, 22 })]
    [InlineData(0, true, new[] { 28, 26, 24, 22 })]
    [InlineData(1, false, new[] { 30, 28, 26, 24 })]
    public void Poison_warms_up_bites_each_round_and_wears_off(int warmUp, bool pausesCountdown, int[] healthByRound)
    {
        (Poison.cyclesBeforeEffectIsApplied, Poison.durationCountdownPausedUntilWarmedUp) = (warmUp, pausesCountdown);
        Poison.ApplyTo(monster, fight);

        foreach (var health in healthByRound)
        {
            Assert.Single(monster.activeEffects);
            // A tick of a foreign unit comes first in each round. If it counted, the poison would
            // bite twice or end early, and the health figures would not match.
            monster.HandleEffectUsage(expedition, "", fight);
            monster.HandleEffectUsage(combatRound, "", fight);
            Assert.Equal(health, monster.currentHealth);
        }
        Assert.Empty(monster.activeEffects);
        Assert.Contains("Qimak #1 takes 2 from the poison. (26/30Hp)", fight.combatLog);
        Assert.Equal("Qimak #1 is rid of the poison.", LastLine());
    }

    [Fact]
    public void An_effect_counted_in_executions_ends_with_its_last_firing()
    {
        (Poison.effectDurationUnit, Poison.cyclesBeforeEffectIsApplied) = (EffectExecutions, 0);
        // With one execution and no warm-up, the first round both bites (30 - 2 = 28) and removes
        // the record.
        Poison.ApplyTo(monster, fight, duration: 1);
        monster.HandleEffectUsage(combatRound, "", fight);
        Assert.Equal((28, 0), (monster.currentHealth, monster.activeEffectCount));
    }

    [Theory]
    [InlineData(30, false)]
    [InlineData(2, true)]
    public void The_dead_and_the_revived_lose_effects_in_silence(int bite, bool isRevived)
    {
        Poison.cyclesBeforeEffectIsApplied = 0;
        var record = Poison.ApplyTo(monster, fight, magnitude: bite)!;
        monster.HandleEffectUsage(combatRound, "", fight);
        // Counted after the bite, so that the comparison below covers just what ExpireEffect adds.
        // A bite of 30 kills the monster; a bite of 2 leaves it alive and relies on isRevived for
        // the silence.
        var lines = fight.combatLog.Count;

        record.ExpireEffect(fight, isRevived);
        Assert.Equal((0, lines), (monster.activeEffectCount, fight.combatLog.Count));
    }

    [Fact]
    public void A_typed_name_is_neither_formatted_nor_filled_nor_read_as_markup()
    {
        const string NAME = "{0} <b>%AMOUNT%";
        // The doubled braces come out single and the last percent sign stays, while the braces,
        // tag and placeholder inside the hero's name must come through untouched.
        Poison.combatLogDurationEffectBestowedMessage = "{{%target%}}%CRLF%%AMOUNT%%";
        Poison.ApplyTo(game.AddHero(NAME), fight);
        Assert.Equal($"{{{NAME}}}\n2%", LastLine());
    }

    [Fact]
    public void A_record_that_ends_an_older_one_during_a_walk_is_met_once()
    {
        var records = "abc".Select(id => new ActiveEffect($"{id}", "", 1, expedition, 2, instant, 1, "", "")).ToList();
        var (oldest, newest) = (records[0], records[2]);
        ActiveEffect[] expected = [newest, records[1]];

        // The tuple is there for its side effect: Remove runs while the walk is under way. Taking
        // out the oldest moves the newest from index 2 to 1, where a plain countdown would meet it
        // again.
        Assert.Equal(expected, records.LastToFirst().Select(record => (record, records.Remove(oldest)).record));
    }

    [Fact]
    public void An_effect_of_an_unknown_kind_is_reported_once()
    {
        var lost = new ActiveEffect("a lost uid", "old cake", 100, expedition, 2, instant, 1, "", "");
        PlayerData.instance.crafters[0].AddEffectToTarget(ActiveEffectType.OngoingEffect, lost);
        game.RunFor(1);
        ExpectError(Assert.Single(TestGame.LogLines, line => line.Level == LogLevel.Error).Message);
    }

    [Fact]
    public void A_saved_record_finds_its_holder_and_its_renamed_effect_again()
    {
        // Announced before the record exists, because its name cannot be resolved until the rename
        // is entered after the restart.
        ExpectError("Unable to find game effect 'old cake'");
        var hero = game.AddHero();
        var record = new ActiveEffect("a lost uid", "old cake", 100, expedition, 2, instant, 1, "", "Qimak #3");
        hero.AddEffectToTarget(ActiveEffectType.OngoingEffect, record);
        game.Restart();
        GameEffectDatabase.instance.updatedEffects.Add(new() { oldName = "Old Cake", newName = "sweet luck" });

        // The hero is fetched again because the restart loads new objects, and the record must
        // point to the loaded one. The rename matches although the case differs in both names, and
        // the source loses its number: "Qimak #3" is shown as "Qimak".
        hero = PlayerData.instance.heroes.Single();
        var loaded = hero.activeEffects.Single(effect => effect.uniqueEffectId == record.uniqueEffectId);
        Assert.Same(hero, loaded.activeEffectOwner);
        Assert.Same(game.Effect("Sweet Luck"), loaded.gameEffect);
        Assert.Equal("Qimak", loaded.sourceDisplayName);
    }

    [Theory]
    [InlineData(combatRound, 1, "1 Round", "Poisoned [1 Rounds]")]
    [InlineData(attacks, 3, "3 Attacks", "Poisoned [3 Hits]")]
    [InlineData(craftingRequests, 2, "2 Crafting Tasks", "Poisoned")]
    [InlineData(realWorldSeconds, 90, "1m30s", "Poisoned")]
    [InlineData(permanent, -99, "Permanent", "Poisoned [Permanent]")]
    public void What_is_left_is_told_in_the_records_own_unit(
        EffectTimeUnit unit, int left, string remaining, string name)
    {
        var record = Poison.CreateActiveEffectFromUnit(null, 0, left);
        // Set on the finished record, so both texts must follow the record's unit and not that of
        // the Poisoned definition. The name gets a suffix for rounds, attacks and permanence, but
        // none for crafting requests or seconds.
        record.effectDurationUnit = unit;
        Assert.Equal((remaining, name), (record.remainingDurationDisplay, record.usageBasedDisplayName));
    }

    [Fact]
    public void Quality_scales_amounts_and_firing_chances_along_their_curves()
    {
        (Poison.effectAmount, Poison.amountQualityCurve) = (7, Curve.Linear(1, 2));
        var onHit =
            new AttackGameEffectChance { effectFiringPercentChance = 40, qualityModifier = Curve.Linear(.5f, 1) };

        // The factor runs from 1 to 2, so quality 50 gives 7 * 1.5 = 10.5, which becomes 10.
        Assert.Equal([7, 10, 14], new[] { 0, 50, 100 }.Select(Poison.QualityBasedEffectAmount));
        // Quality is held within 0 to 100: -5 gives 40 * .5 = 20 and 140 gives the full 40.
        Assert.Equal([20, 30, 40], new[] { -5, 50, 140 }.Select(onHit.realizedEffectFiringChance));
        // A curve with a single key has no effect: the chance stays at 40 instead of dropping to
        // 20.
        onHit.qualityModifier = new Curve((0, .5f));
        Assert.Equal(40, onHit.realizedEffectFiringChance(0));
    }

    private string LastLine() => Markup.Strip(fight.combatLog[^1]);
}
