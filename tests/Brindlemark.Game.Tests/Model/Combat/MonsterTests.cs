/*
 * Checks how monsters choose and carry out their actions, what their cards show, and what the
 * content check reports. Turns drives most tests: it raises the round counter and gives a turn to
 * the first monster only, so heroes do not strike back and no end of round is processed. The
 * shared hero Hilda has health enough to outlast a thousand such turns. Monsters come from Dummies
 * where one rule is tested, and from the real content where the content itself matters.
 */
namespace Brindlemark.Game.Tests;

public sealed class MonsterTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();
    private readonly HeroData hero;

    public MonsterTests()
    {
        hero = game.Enlist(name: "Hilda");
        // Raises the maximum far beyond what the dummies can do, and the next line fills the
        // health up to it.
        hero.HealthBoost(100_000);
        hero.currentHealth = hero.maxHealth;
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// With two actions a turn, six rounds allow 12 bites. A cooldown of 1 bars the second bite of
    /// the same round, leaving 6. A cooldown of 2 also bars the next round, leaving rounds 1, 3 and
    /// 5. A limit of 1 leaves a single bite.
    /// </summary>
    [Theory]
    [InlineData(0, 999, 12)]
    [InlineData(1, 999, 6)]
    [InlineData(2, 999, 3)]
    [InlineData(0, 1, 1)]
    public void Cooldown_and_limit_thin_out_two_actions_a_turn(int cooldown, int limit, int bitesInSixRounds)
    {
        var bite = Dummies.Attack();
        (bite.cooldownRounds, bite.maxTimesAllowedPerCombatSession) = (cooldown, limit);
        var kind = Dummies.Kind(actions: bite);
        kind._attacksPerRound = 2;

        var fight = Turns(6, StartFight(kind));

        // A point is counted for each bite made and none for an action that was barred.
        Assert.Equal((bitesInSixRounds, bitesInSixRounds), (fight.Times("bites"), fight.mobStrategyPoints));
    }

    [Fact]
    public void Chances_are_bands_and_nothing_behind_a_must_is_considered()
    {
        var kind = Dummies.Kind("Sack", 9, Dummies.Attack("nips"), Dummies.Attack("kicks"), Dummies.Attack("spits at"));
        // The bands were 33, 66 and 100. With the first cut to 20, about 200 of 1000 turns should
        // nip, which the range below allows for.
        kind.mobActionTemplates[0].chance = 20;
        kind.mobActionTemplates[1].mustExecuteIfPossible = true;

        var fight = Turns(1000, StartFight(kind));

        Assert.InRange(fight.Times("nips"), 160, 260);
        // Nips and kicks make up all the turns, so the third action, which stands behind the one
        // that must be done, was not reached once.
        Assert.Equal(1000, fight.Times("nips") + fight.Times("kicks"));
    }

    [Fact]
    public void An_attack_stays_with_the_hero_it_chose_and_is_critical_on_a_held_one()
    {
        var other = game.Enlist(name: "Other", level: 30);
        var monsters = game.MakeMonsters((Dummies.Kind(actions: Dummies.Attack()), 1));
        var fight = Turns(20, game.StartFight(monsters, hero, other));
        // Twenty turns have hurt exactly one of the two heroes, so the first choice was kept.
        var chosen = Assert.Single([hero, other], one => one.damageTaken > 0);

        game.Effect("Webbed").ApplyTo(chosen, fight);

        // The dummy attack is never critical by chance, and the count covers the twenty earlier
        // turns too. The single critical hit is therefore due to the web.
        Assert.Equal(1, Turns(1, fight).Times("[Critical]"));
    }

    [Fact]
    public void A_held_monster_says_so_and_does_nothing()
    {
        var fight = StartFight(Dummies.Kind(actions: Dummies.Attack()));
        game.Effect("Stunned").ApplyTo(fight.MOBInstances[0], fight);
        // The remark has to be the last thing in the log, so no bite came after it.
        Assert.EndsWith("\nSack #1 is Stunned for 2 Rounds", Turns(1, fight).Story());
    }

    [Fact]
    public void A_healer_waits_for_somebody_who_needs_it_and_tells_what_was_really_gained()
    {
        var heal = new MOBHealActionTemplate
        {
            actionVerb = "%SOURCE% mends %TARGET% for %AMOUNT%. %targetHP%", minHealAmount = 9, maxHealAmount = 9,
            minHealthAmount = 0.5f, targetSelection = MOBHealActionTargetSelection.MostDamagedInSide,
        };
        var fight = game.StartFight(
            game.MakeMonsters((Dummies.Kind("Nurse", 10, heal), 1), (Dummies.Kind("Rat", 10), 1)), hero);

        // With 6 of 10 health the rat is above the limit of one half, and the nurse does nothing.
        // With 5 it is exactly on the limit and is healed.
        fight.MOBInstances[1].currentHealth = 6;
        Assert.Empty(Turns(1, fight).combatLog);
        fight.MOBInstances[1].currentHealth = 5;
        // The heal is worth 9, but only 5 were missing, and the log has to name the 5.
        Assert.Equal("Nurse #1 mends Rat #2 for 5. (10/10Hp)", Turns(1, fight).Story());
    }

    /// <summary>
    /// Hilda stands in front and Back in the fourth place. Self together with the whole side
    /// reaches both sacks, though only the first one acts. Nobody is hurt, so there is no most
    /// damaged enemy and the action does not take place.
    /// </summary>
    [Theory]
    [InlineData(MOBBestowEffectTargetSelection.RandomEnemyInFront, false, "Hilda")]
    [InlineData(MOBBestowEffectTargetSelection.RandomEnemyInBack, false, "Back")]
    [InlineData(MOBBestowEffectTargetSelection.Self, true, "Sack #1, Sack #2")]
    [InlineData(MOBBestowEffectTargetSelection.MostDamagedEnemy, false, "")]
    public void An_effect_is_bestowed_once_on_those_selected(
        MOBBestowEffectTargetSelection selection, bool isForAll, string holders)
    {
        var curse = new MOBBestowEffectActionTemplate
        {
            actionVerb = "%SOURCE% mutters.", targetSelection = selection, targetAllSide = isForAll,
            mustNotHaveAnyOfTheSameEffects = true, effectsToBestow = [new() { gameEffect = game.Effect("Poisoned") }],
        };
        // Three turns are played, yet the action is told once at most, because those selected
        // already have the effect from the first turn.
        var fight = Turns(3,
            game.StartFight(
                game.MakeMonsters((Dummies.Kind(actions: curse), 2)), hero, null, null, game.Enlist(name: "Back")));

        // The names are joined in the order of combatants, which the expected text has to follow.
        Assert.Equal(holders, string.Join(", ", fight.combatants
            .Where(member => member.HasActiveGameEffectByUID(game.Effect("Poisoned").uid))
            .Select(member => member.combatant!.name)));
        Assert.Equal(holders == "" ? 0 : 1, fight.Times("mutters"));
    }

    [Fact]
    public void The_cards_figures_are_those_of_a_whole_turn()
    {
        var (nip, kick) = (Dummies.Attack(damage: 2), Dummies.Attack(damage: 3));
        (nip.maxDamage, nip.criticalChance, kick.maxDamage, kick.criticalChance) = (5, 10, 8, 20);
        var kind = Dummies.Kind("Sack", 9, nip, kick, new MOBHealActionTemplate { strategicMultiplier = 1.5f });
        (kind._attacksPerRound, kind.level) = (2, 4);

        // These figures cover the whole turn in spite of their names: the lowest minimum 2 and the
        // highest maximum 8, each taken for two attacks, give 4 and 16.
        Assert.Equal((4, 16), (kind.minDamagePerAttack, kind.maxDamagePerAttack));
        Assert.Equal(13.33, kind.totalCriticalChance, 2);
        // Level 4 times the heal's multiplier of 1.5 gives 6.
        Assert.Equal(6, kind.CreateInstance(1).strategicDifficultyLevel);
        // The text of a single attack keeps to its own range and leaves the number of attacks out.
        Assert.Equal("Damage: 2 - 5", nip.quickViewQuality);
    }

    [Fact]
    public void A_bear_mends_until_its_jar_is_empty_and_bandits_pass_the_pot_round()
    {
        var fight = StartFight(game.Monster("Honey Bear"));
        var bear = fight.MOBInstances[0];
        bear.currentHealth = 20;
        // Only the end of the round is called, which is where the bear mends. It gains 12 in all
        // and stops when the jar is empty, before the six rounds have made it whole.
        for (var round = 0; round < 6; round++)
            bear.EndOfCombatRound(fight);
        Assert.Equal((32, 0), (bear.currentHealth, bear.activeEffectCount));
        Assert.EndsWith("looks into the jar. It is empty.", fight.Story());

        var bandits = game.MakeMonsters((game.Monster("Pot Bandit"), 3));
        fight = game.StartFight(bandits, hero);
        bandits.ForEach(bandit => bandit.currentHealth = 50);
        var stew = bandits[0].mobActions.Find(action => action.actionTemplate is MOBBestowEffectActionTemplate)!;
        stew.ExecuteActionUsingTemplate(fight, fight.Seat(bandits[0]), 1);
        // One bandit acts and all three gain the same 24, the cook included.
        Assert.All(bandits, bandit => Assert.Equal(74, bandit.currentHealth));
    }

    [Fact]
    public void The_content_check_knows_a_writers_slips()
    {
        var (cow, qimak) = (game.Monster("Cross Cow"), game.Monster("Grey Qimak"));
        // Chances are cumulative, so the reversed list falls from one entry to the next and ends
        // below 100: two slips at once.
        cow.mobActionTemplates.Reverse();
        cow.displaySprite = qimak.displaySprite;
        cow.longDescription = new MOBTemplate().longDescription;
        qimak.attacks.First().resistance = ResistanceType.none;
        ((MOBBestowEffectActionTemplate)qimak.mobActionTemplates[1].actionTemplate).targetSelection =
            MOBBestowEffectTargetSelection.Ally_RandomInSide;

        // The errors are joined into one text, so their order and any further errors do not
        // matter.
        var told = string.Join("\n", ContentLibrary.Current.Check().Errors);

        Assert.All(["below previous", "below 100", "like another monster", "nasty", "past armour", "chooses nobody"],
            words => Assert.Contains(words, told));
    }

    /// <summary>
    /// The counter goes up before the turn, so a new fight begins with round 1. The same fight is
    /// returned, to let a check follow directly.
    /// </summary>
    private static CombatSession Turns(int rounds, CombatSession fight)
    {
        var monster = fight.MOBInstances[0];
        for (var i = 0; i < rounds; i++)
        {
            fight.roundCounter++;
            monster.DoMOBTurn(fight, fight.Seat(monster));
        }

        return fight;
    }

    private CombatSession StartFight(MOBTemplate kind) => game.StartFight(game.MakeMonsters((kind, 1)), hero);
}
