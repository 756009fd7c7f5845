/*
 * Checks what effects do to a hero and a monster who face each other in a fight: healing,
 * leeching, holding, resisting, curing, injuries, levels and skills. The constructor brings the
 * hero to 50 of 100 health and gives the monster 30, so amounts and shares can be read off
 * directly. The tests apply an effect, step rounds by hand where time matters, and compare figures
 * with the combat log, which Lines gives as plain text.
 */
namespace Brindlemark.Game.Tests;

public sealed class FighterEffectTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();
    private readonly HeroData hero;
    private readonly MOBInstance monster;
    private readonly CombatSession fight;

    public FighterEffectTests()
    {
        (hero, monster) = (game.AddHero(), game.MakeMonster(30));
        // Adds the difference to 100, whatever the hero's own maximum is, so it must run before
        // currentHealth is set.
        hero.HealthBoost(100 - hero.maxHealth);
        hero.currentHealth = 50;
        fight = new CombatSession([hero], [monster], "trip", 1);
    }

    /// <summary>
    /// Evaluated anew at each read, so it shows the log as it stands at that moment.
    /// </summary>
    private IEnumerable<string> Lines => fight.combatLog.Select(line => Markup.Strip(line).Trim());

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The line names the health really gained: from 96 a heal of 20 gives 4. At full health the
    /// hero is told so, and at 0 nothing happens and nothing is logged. No row leaves a record
    /// behind.
    /// </summary>
    [Theory]
    [InlineData("Mend a Scratch", 50, 70, "Hilda takes a small sip and gains 20 health.")]
    [InlineData("Mend a Scratch", 96, 100, "Hilda takes a small sip and gains 4 health.")]
    [InlineData("Mend a Scratch", 100, 100, "Hilda is already at full health.")]
    [InlineData("Mend a Scratch", 0, 0, null)]
    [InlineData("Warm Supper", 50, 75, "Hilda takes a warm supper and gains 25 health.")]
    public void A_heal_tells_what_it_really_gave(string effect, int before, int after, string? line)
    {
        hero.currentHealth = before;
        game.Effect(effect).ApplyTo(hero, fight);
        Assert.Equal((after, line, 0), (hero.currentHealth, Lines.SingleOrDefault(), hero.activeEffectCount));
    }

    [Fact]
    public void A_potion_and_a_tonic_from_the_bags_work_on_a_hero_and_the_tonic_lasts_four_rounds()
    {
        // Accuracy is noted before the tonic is taken, as the value to which it must return.
        var (inventory, aim) = (game.EmptyInventory(2), hero.accuracy);
        game.GiveItem("Small Healing Potion");
        game.GiveItem("Steady-Hand Tonic");

        PlayerData.instance.ConsumeItemByHero(hero, 0);
        Assert.Equal(70, hero.currentHealth);
        // The tonic is still found at ordinal 1 after the potion has left ordinal 0: emptying a
        // slot does not move the others.
        PlayerData.instance.ConsumeItemByHero(hero, 1);
        Assert.Equal(0, inventory.UsedSlotsCount());
        for (var round = 0; round < 4; round++)
        {
            // Checked before the tick, so the 12 points must hold through four rounds and be gone
            // after the fourth tick.
            Assert.Equal(aim + 12, hero.accuracy);
            hero.HandleEffectUsage(EffectTimeUnit.combatRound, "", fight);
        }
        Assert.Equal(aim, hero.accuracy);
    }

    [Fact]
    public void A_held_unit_cannot_move_and_is_mentioned_from_the_next_round_on()
    {
        game.Effect("Frozen Stiff").effectRepeatingUnit = EffectTimeUnit.combatRound;
        game.Effect("Frozen Stiff").ApplyTo(monster, fight, hero);
        monster.HandleEffectUsage(EffectTimeUnit.combatRound, "", fight);
        Assert.Equal((false, "Frozen"), (monster.isMobile, monster.healthStatus));

        // No round is executed here, so the counter is raised by hand. The first tick, in the
        // round of the freezing, adds no reminder; the second does, and also ends the hold.
        fight.roundCounter++;
        monster.HandleEffectUsage(EffectTimeUnit.combatRound, "", fight);
        Assert.True(monster.isMobile);
        Assert.Equal(["Qimak #1 freezes stiff.", "Qimak #1 is still frozen.", "Qimak #1 thaws."], Lines);
    }

    /// <summary>
    /// Half of the damage really done is gained, rounded down: 5 gives 2, and 1 gives 0. A bite of
    /// 99 finds just 30 health to take and gives 15. A leech at full health takes nothing, and the
    /// victim keeps its 30.
    /// </summary>
    [Theory]
    [InlineData(50, 5, 52, 25, 2)]
    [InlineData(50, 99, 65, 0, 3)]
    [InlineData(50, 1, 50, 29, 1)]
    [InlineData(100, 5, 100, 30, 1)]
    public void A_leech_gains_its_share_of_what_it_took(
        int health, int bite, int healthAfter, int victimAfter, int lines)
    {
        var leech = (LeechHealthGameEffect)game.Effect("Sipped");
        (leech.percentDamageToLeech, hero.currentHealth) = (.5f, health);
        leech.ApplyTo(monster, fight, hero, bite);
        Assert.Equal((healthAfter, victimAfter, lines), (hero.currentHealth, monster.currentHealth, Lines.Count()));
    }

    [Fact]
    public void The_right_coat_turns_down_a_shock_and_a_hot_roast_the_cold()
    {
        // Two ticks with this resistance leave health at 50. The cold is turned down earlier:
        // ApplyTo returns null because the roast is already held.
        hero.resistShock = 200;
        game.Effect("Tingling").ApplyTo(hero, fight, monster);
        hero.HandleEffectUsage(EffectTimeUnit.combatRound, "", fight);
        hero.HandleEffectUsage(EffectTimeUnit.combatRound, "", fight);
        Assert.Equal(50, hero.currentHealth);

        game.Effect("Fire in the Belly").ApplyTo(hero);
        Assert.Null(game.Effect("Chilled").ApplyTo(hero, fight, monster));
        Assert.Equal("Hilda had a hot roast and does not notice the cold.", Lines.Last());
    }

    [Fact]
    public void A_boost_adds_its_share_once_and_takes_the_same_back()
    {
        var tonic = game.Effect("Steady Hand");
        tonic.effectAmount = 10;
        var record = tonic.ApplyTo(monster, fight, magnitude: 5)!;
        tonic.ApplyTo(monster, fight, magnitude: 5);
        // Magnitude 5 is half of the effectAmount of 10 and brings 6 points; the second dose does
        // not add to them. Expiry must take back the same 6 to return to 0.
        Assert.Equal(6, monster.accuracy);

        record.ExpireEffect(fight);
        Assert.Equal((0, 0), (monster.accuracy, monster.activeEffectCount));
    }

    [Fact]
    public void An_antidote_cures_every_listed_effect_that_is_not_permanent()
    {
        game.Effect("Poisoned").ApplyTo(hero, fight)!.MakePermanent();
        game.Effect("Badly Poisoned").ApplyTo(hero, fight);
        game.Effect("Burning").ApplyTo(hero, fight);

        // The first antidote removes Badly Poisoned. The second meets a permanent poison and a
        // burn, neither of which it cures, so it reports that it found nothing.
        game.Effect("Antidote").ApplyTo(hero, fight);
        game.Effect("Antidote").ApplyTo(hero, fight);
        Assert.Equal(["Poisoned", "Burning"], hero.activeEffects.Select(effect => effect.gameEffectName));
        Assert.Equal(
            ["Hilda feels better after the antidote.", "Hilda had nothing that the antidote could cure."],
            Lines.TakeLast(2));
    }

    [Fact]
    public void A_hero_holds_one_injury_less_than_its_limit()
    {
        var injury = game.Effect("Sprained Wrist");
        injury.stackingClass = "";
        Assert.NotNull(injury.ApplyTo(hero, fight));
        Assert.Null(injury.ApplyTo(hero, fight));
        // Two attempts leave one record and one log line.
        Assert.Equal((1, 1), (hero.activeEffectCount, Lines.Count()));
    }

    [Fact]
    public void Granted_levels_keep_a_heros_progress_and_stop_at_the_top()
    {
        var heroClass = hero.heroClass!;
        // Puts the hero halfway through level 4. Two granted levels must end halfway through level
        // 6, within 1 point for rounding.
        hero.IncrementExperience(heroClass.XPForNextLevel(3) + heroClass.XPGainForLevel(4) / 2, true);

        game.Effect("Great Deed").ApplyTo(hero, magnitude: 2);
        Assert.Equal(6, heroClass.GetLevelForXP(hero.experience));
        Assert.InRange(hero.experience - heroClass.XPForNextLevel(5) - heroClass.XPGainForLevel(6) / 2, -1, 1);

        game.Effect("Great Deed").ApplyTo(hero, magnitude: 500);
        // Past the limit the progress is dropped: experience stops exactly where the top level
        // begins.
        Assert.Equal(heroClass.XPForNextLevel(heroClass.heroMaxLevel - 1), hero.experience);
    }

    [Fact]
    public void A_book_teaches_its_skill_but_not_during_a_fight()
    {
        ExpectError("should not be used in combat");
        // Learning must not hinge on the hero's skill points. The two attempts then differ just in
        // the fight that is passed along.
        SkillDatabase.instance.GetSkillByName("Natural Manners")!.skillCost = 0;
        game.Effect("Learn Manners").ApplyTo(hero, fight);
        Assert.False(hero.HasSkill("Natural Manners", true));

        game.Effect("Learn Manners").ApplyTo(hero);
        Assert.True(hero.HasSkill("Natural Manners", true));
    }
}
