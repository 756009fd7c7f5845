/*
 * Plays single blows between one hero and one sack of 100 health and checks damage, counters and
 * the wording of the combat log. The constructor stages the fight and strips the hero of luck and
 * defences; each test then raises just the values it studies. Strike sends a blow from hero to
 * sack and Suffer sends one back, both through ExecutePhysicalAttackOnEnemy. Blows within a test
 * build on each other, so the expected health figures depend on their order.
 */
namespace Brindlemark.Game.Tests;

public sealed class BlowTests : IDisposable
{
    /// <summary>
    /// A blow without chance in it: damage is fixed at 10, accuracy is far above what is needed,
    /// and a critical chance of -1 keeps it from being critical. Tests vary it with "with", which
    /// leaves this shared record untouched.
    /// </summary>
    private static readonly Blow Sure = new()
    {
        Verb = "hits", MinDamage = 10, MaxDamage = 10, Accuracy = 200, CriticalChance = -1,
        Resistance = ResistanceType.physical, ResistedDamageModifier = 0.3f,
    };

    private readonly TestGame game = TestGame.Start();
    private readonly MOBTemplate kind = Dummies.Kind(health: 100);
    private readonly HeroData hero;
    private readonly MOBInstance sack;
    private readonly CombatSession fight;

    public BlowTests()
    {
        hero = game.Enlist(name: "Hilda", level: 10);
        hero.pronouns = Pronouns.defaultPronouns;
        // The log then says "they", which the patterns for dodged and defended blows rely on.
        hero.pronouns.isSubjectPronounPlural = true;
        fight = game.StartFight(game.MakeMonsters((kind, 1)), hero);
        sack = fight.MOBInstances[0];
        hero.criticalChance = hero.bonusLuck = hero.evade = 0;
        // Low enough that a defence is still tried but fails.
        hero.defense = -200;
    }

    private string LastLine => Markup.Strip(fight.combatLog[^1]);

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_blow_tells_what_stopped_how_much_of_it()
    {
        (kind.mobArmor, kind.mobArmorName, kind._resistFire) = (3, "sacking", 200);

        Strike(Sure);
        Assert.Equal("Hilda hits Sack #1 for 7 damage [sacking absorbed 3!] (93/100Hp)", LastLine);
        // On a monster the modifier is the part taken off: 10 × 0.3 = 3 is resisted and 7 gets
        // through. Its armour has no say against fire.
        Strike(Sure with { Resistance = ResistanceType.fire });
        Assert.Equal("Hilda hits Sack #1 for 7 damage [Resisted 3] (86/100Hp)", LastLine);
        // A critical starts from the maximum of 10, not from a roll between 4 and 10, and makes it
        // 15. Without a resistance type the armour does not count.
        Strike(Sure with { Resistance = ResistanceType.none, MinDamage = 4, IsGuaranteedCritical = true });
        Assert.Equal("[Critical] Hilda hits Sack #1 for 15 damage (71/100Hp)", LastLine);
        // The ban on criticals wins over the guarantee, so 71 drops by 7 to 64. An empty verb
        // writes no line, and the log stays at 3.
        Strike(Sure with { IsGuaranteedCritical = true, DisallowsCriticals = true, Verb = "" });
        Assert.Equal((64, 3), (sack.currentHealth, fight.combatLog.Count));
        Strike(Sure with { MinDamage = 500 });
        Assert.EndsWith("for 64 damage [sacking absorbed 3!] and kills it!", LastLine);
        // The last blow counts as the 64 health that was left and not as its 500, so the damage
        // done adds up to 7 + 7 + 15 + 7 + 64 = 100.
        Assert.Equal((1, 100, 1), (hero.enemiesKilled, hero.damageDone, hero.prestigePoints));
    }

    [Fact]
    public void Only_what_a_hero_wears_where_the_blow_lands_counts_and_a_resister_keeps_the_share()
    {
        var (tunic, full) = (hero.ItemIn(EquipmentSlotType.Armor)!, hero.maxHealth);
        (tunic.armor, hero.resistFrost) = (4, 200);

        Suffer(Sure with { Location = EquipmentSlotType.Armor });
        Suffer(Sure with { Location = EquipmentSlotType.Helmet });
        Suffer(Sure with { Resistance = ResistanceType.frost });

        // The tunic takes 4 off the blow to its own slot and nothing off the one to the helmet.
        // For a hero the modifier is the part that still hurts, so the resisted blow deals 3 where
        // a monster would take 7.
        Assert.Equal(6 + 10 + 3, full - hero.currentHealth);
        Assert.Equal(1, fight.Times($"[{tunic.itemName} absorbed 4!]"));
    }

    [Theory]
    [InlineData(100, 0, true)]
    [InlineData(-1, 0, false)]
    [InlineData(0, 100_000, true)]
    public void Luck_helps_both_sides_to_resist(int resistance, int luck, bool resists)
    {
        (hero.resistFire, hero.bonusLuck, kind._resistFire, kind._luck) = (resistance, luck, resistance, luck);
        // Heroes and monsters are checked by separate methods, which must agree on each row.
        Assert.Equal((resists, resists),
            (CombatSystem.CheckResist(hero, ResistanceType.fire), kind.CheckResist(ResistanceType.fire)));
    }

    [Fact]
    public void Every_defence_uses_up_a_try_but_only_an_evasion_that_succeeds()
    {
        var seat = fight.Seat(hero);
        Suffer(Sure);
        // The failed evasion has not used up the round's allowance, but the failed defence has.
        // The next blow can therefore be dodged, and the one after it meets no defence at all.
        Assert.Equal((1, 0), (seat.evadeAttempt, seat.evadeCountThisRound));
        Assert.Equal((2, 1), (seat.defendAttempt, seat.defendCountThisRound));

        (hero.evade, hero.defense) = (200, 200);
        Suffer(Sure);
        Assert.Matches("but they (dodge|evade)!$", LastLine);
        Suffer(Sure);
        Assert.Contains("damage", LastLine);

        // Allows one more defence this round. The guaranteed hit goes through without spending it,
        // so the blow after that is defended.
        hero.bonusDefends = 1;
        Suffer(Sure with { IsGuaranteedHit = true });
        Assert.Contains("damage", LastLine);
        Suffer(Sure);
        Assert.EndsWith("but they defend!", LastLine);
        // The defended blow leaves its full 10 on the weapon in the right hand as damage averted.
        Assert.Equal((1, 10), (hero.attacksEvaded, hero.ItemIn(EquipmentSlotType.WeaponRight)!.lastDamageAverted));
    }

    [Fact]
    public void The_attackers_luck_helps_and_whoever_has_missed_too_often_hits()
    {
        // The blows deal no damage, so the sack outlives all 200 of them.
        int Hits(float accuracy) => Enumerable.Range(0, 200).Count(_ =>
            Strike(Sure with { Accuracy = accuracy, MinDamage = 0, MaxDamage = 0 }));

        sack.bonusLuck = 10_000;
        // Hits are still rolled here, so the test allows a margin of ten instead of naming an
        // exact count.
        Assert.InRange(Hits(0), 0, 10);
        hero.bonusLuck = 10_000;
        Assert.InRange(Hits(0), 190, 200);

        (hero.bonusLuck, fight.roundCounter) = (0, 2);
        (fight.Seat(hero).attackCount, fight.Seat(hero).hitCount) = (100_000, 0);
        // The seat starts with 100,000 attacks and no hit, so even 200 hits in a row leave its
        // rate near 0.2 percent, far below the accuracy of 10. Each blow is therefore owed a hit,
        // despite the luck the sack still has.
        Assert.Equal(200, Hits(10));
    }

    /// <summary>
    /// The blow's own chance of -1 rules out a rolled critical, so the 15 in round 3 comes from the
    /// hero's chance of 25 and the rounds fought.
    /// </summary>
    [Theory]
    [InlineData(2, 10)]
    [InlineData(3, 15)]
    public void A_critical_is_owed_once_the_fight_has_lasted_long_enough_to_expect_one(int round, int damage)
    {
        (hero.criticalChance, fight.roundCounter) = (25, round);
        Strike(Sure);
        Assert.Equal(100 - damage, sack.currentHealth);
    }

    [Fact]
    public void A_bonus_against_the_opponent_counts_for_a_critical_hit_too()
    {
        hero.AddOpponentTypeBonus(new(kind.uid, "Test", "test") { damageBonus = 8 });

        Strike(Sure);
        Assert.Equal(100 - 18, sack.currentHealth);
        Strike(Sure with { IsGuaranteedCritical = true });
        // The bonus is added after the critical multiple: 10 × 1.5 + 8 = 23, not 18 × 1.5 = 27.
        Assert.Equal(82 - 23, sack.currentHealth);
    }

    [Fact]
    public void Whoever_is_held_is_always_hit()
    {
        (sack.evade, sack.rawEvadesPerRound) = (200, 1);
        game.Effect("Webbed").ApplyTo(sack, fight);

        Assert.True(Strike(Sure with { Accuracy = -200 }));

        // A hit on a held target has a counter of its own and leaves hitCount at 0, so it does not
        // improve the record of hits and misses.
        Assert.Equal((90, 0, 1), (sack.currentHealth, fight.Seat(hero).hitCount, fight.Seat(hero).hitImmobileCount));
    }

    /// <summary>
    /// 5 × 0.3 = 1.5 heals 2, while 1 × 0.3 rounds to 0 and writes no line. The hero starts at 1
    /// health to have room for the gain.
    /// </summary>
    [Theory]
    [InlineData(5, 2)]
    [InlineData(1, 0)]
    public void Stolen_life_is_rounded_and_told(int damage, int gain)
    {
        hero.currentHealth = 1;
        Strike(Sure with { MinDamage = damage, MaxDamage = damage, LifeSteal = 0.3f });
        Assert.Equal((1 + gain, Math.Sign(gain)), (hero.currentHealth, fight.Times($"Hilda absorbs {gain} health!")));
    }

    [Fact]
    public void An_effect_rides_on_a_blow_without_a_holder_and_may_need_it_to_hurt()
    {
        var poison = game.Effect("Poisoned");
        poison.doNotApplyWhenZeroDamage = true;
        var record = poison.CreateActiveEffectFromUnit(hero);
        (record.effectDurationUnit, record.effectDuration) = (EffectTimeUnit.attacks, 1);

        // A blow that deals nothing must not pass on an effect marked doNotApplyWhenZeroDamage;
        // the same record takes hold with the next one, which hurts.
        Strike(Sure with { MinDamage = 0, MaxDamage = 0, Effects = [record] });
        Assert.Empty(sack.activeEffects);
        Strike(Sure with { Effects = [record] });

        Assert.Equal(hero.uniqueId, Assert.Single(sack.activeEffects).sourceUnitId);
        Assert.DoesNotContain(TestGame.LogLines, line => line.Level == LogLevel.Error);
    }

    // With the sword, damage is ((4 + 2) × 2 + 5) × 2, since the move's multiple takes the hero's own part twice, and
    // accuracy is 50 + 10 + 3 + 3, since the sword's bonus counts as the hero's and as its own.
    [Theory]
    [InlineData(EquipmentSlotType.WeaponRight, 2, "Kitchen Sword(WeaponRight) =>Accuracy:66, Damage:34, Crit%:7,")]
    [InlineData(EquipmentSlotType.WeaponLeft, 1, "Fist =>Accuracy:28, Damage:6, Crit%:3,")]
    public void A_heros_blow_is_made_of_hero_hand_and_move(EquipmentSlotType hand, float multiple, string figures)
    {
        var sword = hero.ItemIn(EquipmentSlotType.WeaponRight)!;
        (sword.damage, sword.accuracy, sword.criticalChance, sword.bonusDamage, sword.bonusAccuracy) = (5, 10, 4, 2, 3);
        // The empty left hand is what makes the second row report a fist.
        hero.GetSlotByType(EquipmentSlotType.WeaponLeft).item = null;
        (hero.damage, hero.bonusDamage, hero.accuracy, hero.bonusAccuracy, hero.bonusCriticalChance) = (4, 2, 50, 3, 3);
        // Runs once the sword, the empty hand and the hero's own figures are in place.
        hero.DeriveWeaponAttributes();
        hero.AddOpponentTypeBonus(new(kind.uid, "Test", "test") { damageBonus = 2 });
        var move = (HeroAttackAction)HeroClassDatabase.GetHeroActionByName("Standard Attack")!;
        (move.attackDamageMultiple, CombatSystem.debugCombat) = (multiple, true);

        CombatSystem.HeroAttackEnemy(fight, hero, move, sack, hand);

        Assert.Contains(figures, fight.Story());
        // The bonus against this kind is told on its own and is not part of the damage in the
        // figures above.
        Assert.Contains("[Bonus.v.Sack: Dam:+2]", fight.Story());
    }

    /// <summary>
    /// Returns whether the blow hit, which is what the counting of hits relies on.
    /// </summary>
    private bool Strike(Blow blow) =>
        CombatSystem.ExecutePhysicalAttackOnEnemy(fight, fight.Seat(hero), fight.Seat(sack), blow);

    private void Suffer(Blow blow) =>
        CombatSystem.ExecutePhysicalAttackOnEnemy(fight, fight.Seat(sack), fight.Seat(hero), blow);
}
