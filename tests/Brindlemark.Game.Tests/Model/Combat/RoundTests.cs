/*
 * Plays fights against dummies and fitted monsters to pin down how a round proceeds: advancing,
 * ambush, turns by the plan, effects, deaths, the end of the fight and its score. Most tests
 * enlist heroes, set a plan, start a fight and then call either ExecuteRound, to look at the state
 * between rounds, or FightOut, to look at the end. Results are read from the fight's story and
 * counters and from the heroes themselves. One running game serves a test and is disposed of after
 * it.
 */
namespace Brindlemark.Game.Tests;

public sealed class RoundTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    public static TheoryData<string> FittedPlaces => [.. FittingParty.All.Select(party => party.Place)];

    public void Dispose() => game.Dispose();

    // Few fights, so wide margins; the bench holds a thousand of each against the same figures.
    [Theory]
    [MemberData(nameof(FittedPlaces))]
    public void A_fitting_party_fares_as_the_monsters_were_fitted(string place)
    {
        var fitting = FittingParty.At(place);
        foreach (var (isTidy, expected) in new[] { (false, fitting.Plain), (true, fitting.Tidy) })
        {
            var (won, lost) = fitting.Trial(game, fitting.Enlist(game, isTidy), 200);
            // The figures are percentages. With 200 fights, one more victory moves the share by
            // half a point, so a margin of 9 lets the count stray by 18 fights: an expected 60
            // passes from 51 to 69.
            Assert.True(Math.Abs(won - expected.Won) <= 9 && Math.Abs(lost - expected.Lost) <= 5,
                $"With {(isTidy ? "tidy plans" : "standard attacks")} {won:0} % are won and {lost:0} % of the health is "
                + $"lost, not {expected.Won} and {expected.Lost}. Change the monsters; or, if that is meant, the figures "
                + "in FittingParty.Places.cs, to those that the bench prints for Outcomes.");
        }

        Assert.DoesNotContain(TestGame.LogLines, line => line.Level == LogLevel.Error);
    }

    [Fact]
    public void The_log_goes_from_the_preparation_to_the_statistics()
    {
        var (scout, thief) = (game.Enlist("Hedgebow", "Scout", 30), game.Enlist("Pocketeer", "Thief", 30));
        scout.SetPlan("Know a Short Cut", "Standard Attack");
        thief.SetPlan("Opening Remark", "Standard Attack");

        var monsters = game.MakeMonsters((Dummies.Kind(health: 150), 1));
        var fight = game.StartFight(monsters, null, thief, null, scout).FightOut();

        // With (?s) the dot also matches line ends, so each .* may skip many lines and only the
        // order of the headings counts. The ambush must follow directly on the list of monsters,
        // and the thief's strike must come before the heading of the first round.
        Assert.Matches(
            @"(?s)^Expedition Preparation:.*Combatants:\nHeroes: \(2\).*MOBs: \(1\)\n  #1 - Sack #1   HP 150/150"
            + "\nThe Heroes have AMBUSHED the enemy!\nThief.*Round #1.*kills it!.*Combat Statistics:", fight.Story());
        // The last figure shows that a fight that is over no longer counts as being in progress.
        Assert.Equal((true, 2, 0), (fight.isHeroVictory, fight.survivingHeroCount, CombatSession.SessionsInProgress));
    }

    [Fact]
    public void Whoever_stands_behind_the_fallen_moves_up_before_the_opening_strikes()
    {
        var (fallen, thief) = (game.Enlist(), game.Enlist("Pocketeer", "Thief", 30));
        thief.SetPlan("Opening Remark", "Standard Attack");
        fallen.currentHealth = 0;

        var fight = game.StartFight(game.MakeMonsters((Dummies.Kind(health: 150), 1)), fallen, null, null, thief);
        // The fallen hero has the first place and the thief the fourth, which is the one right
        // behind it, so the thief has somewhere to advance to.
        fight.ExecuteRound();

        // The thief's plan opens with a move made from the ambush. The order in the pattern shows
        // that the advance comes first, so the strike is already made from the front row.
        Assert.Matches(@"(?s)Combatants:.*Thief advances!\nThe Heroes have AMBUSHED.*opening remark.*Round #1",
            fight.Story());
        Assert.Equal(1, fight.Times("advances"));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(50, false)]
    public void An_ambush_needs_every_hero_ahead_of_every_monster(int monsterInitiative, bool isAmbush)
    {
        // The slow hero decides the outcome: a bonus of 11 lies above the monster's 0 but below
        // its 50. The sneak's 100 is higher than both, so a rule that looked only at the fastest
        // hero would wrongly report an ambush in the second case.
        var (sneak, slow, kind) = (game.Enlist("Hedgebow"), game.Enlist(), Dummies.Kind());
        game.Teach(sneak, "Sneak");
        (sneak.bonusInitiative, slow.bonusInitiative, kind._initiative) = (100, 11, monsterInitiative);
        var fight = game.StartFight(game.MakeMonsters((kind, 1)), slow, sneak);

        fight.ExecuteRound();

        Assert.Equal((isAmbush, sneak), (fight.isAmbush, fight.leadHero));
        // For the hero who knows Sneak, the seat holds twice the hero's initiative plus 1 to 20.
        // An initiative of 100, for example, gives 201 to 220.
        Assert.InRange(fight.Seat(sneak).initiative - 2 * sneak.initiative, 1, 20);
        fight.ExecuteRound();
        // The ambush belongs to the opening only; the second round clears the flag.
        Assert.False(fight.isAmbush);
    }

    [Fact]
    public void A_round_that_runs_out_of_time_goes_on_with_the_next_combatant()
    {
        var hero = game.Enlist();
        var fight = game.StartFight(game.MakeMonsters((Dummies.Kind(actions: Dummies.Attack()), 5)), hero);
        // Each refresh of a hero moves the game's clock on by 0.02, so the time allowed to one
        // call of ExecuteRound runs out while monsters are still waiting for their turn.
        HeroData.OnHeroRefresh += _ => game.Time.Advance(0.02);

        fight.ExecuteRound();
        Assert.Equal(2, fight.Times("bites"));
        fight.ExecuteRound();
        fight.ExecuteRound();

        // Three calls make up a single round: two bites in the first, the other three spread over
        // the next two, and only one round heading. A call that started afresh would let the first
        // monsters bite again. The counter stands at -1 once nobody is left to act.
        Assert.Equal((5, 1, -1), (fight.Times("bites"), fight.Times("Combat Round"), fight.combatantCounter));
    }

    [Fact]
    public void Whoever_dies_of_an_effect_is_mourned_and_takes_its_own_effects_along()
    {
        var hero = game.Enlist();
        var fight = game.StartFight(game.MakeMonsters((Dummies.Kind(health: 1), 2)), hero);
        // This plan holds no attack, so the one kill that is counted must come from the poison.
        // The second sack has just 1 health as well and would fall to a blow.
        hero.SetPlan("Refill the Belt");
        var (doomed, poison, web) = (fight.MOBInstances[0], game.Effect("Poisoned"), game.Effect("Webbed"));
        (poison.cyclesBeforeEffectIsApplied, poison.resistedDamageModifier, web.expireIfCausingUnitDies) = (0, 0, true);
        poison.ApplyTo(doomed, fight, hero);
        // The web would last 9 rounds on its own. That the hero can move after one round is
        // therefore due to the death of the sack that caused it.
        web.ApplyTo(hero, fight, doomed, duration: 9);

        fight.ExecuteRound();

        Assert.Equal((1, 1, true), (fight.Times("Sack #1 has died!"), hero.enemiesKilled, hero.isMobile));
    }

    [Theory]
    [InlineData("Opening Remark")]
    [InlineData("Patch Up")]
    public void A_plan_without_a_possible_move_loses_the_fight_at_the_last_round(string move)
    {
        var hero = game.Enlist("Pocketeer", level: 20);
        hero.SetPlan(move);

        var fight = game.StartFight(game.MakeMonsters((Dummies.Kind(), 1)), hero).FightOut();

        // No standard attack steps in for a move that is impossible, so nobody is hurt and the
        // fight runs to round 200. It counts as lost although the hero survives.
        Assert.Equal((false, 1, 200), (fight.isHeroVictory, fight.survivingHeroCount, fight.roundCounter));
        Assert.Equal(CombatSession.COMBATLOG_HEROES_DEFEATED, fight.combatLog[^1]);
    }

    [Fact]
    public void A_plan_goes_round_past_what_cannot_be_done_and_falls_back_while_a_move_cools_down()
    {
        var hero = game.Enlist("Haymaker", level: 30);
        hero.SetPlan("Patch Up", "Big Swing", "Refill the Belt", "And Another");
        var fight = game.StartFight(game.MakeMonsters((Dummies.Kind(health: 100_000), 1)), hero);
        List<string?> made = [];

        // DoHeroturn is called without ExecuteRound around it, so the loop has to move the round
        // counter on by itself. The dummy's 100,000 health keeps it standing through all five
        // turns.
        for (fight.roundCounter = 1; fight.roundCounter <= 5; fight.roundCounter++)
        {
            CombatSystem.DoHeroturn(fight, fight.roundCounter, hero);
            made.Add(hero.currentHeroAction?.heroActionName);
        }

        // Patch Up and Refill the Belt cannot be done and are passed over without costing a turn.
        // In the third turn the plan is back at Big Swing, which is still cooling down, so that
        // turn goes to a Standard Attack; in the fourth it is ready again.
        Assert.Equal(["Big Swing", "And Another", "Standard Attack", "Big Swing", "And Another"], made);
    }

    [Fact]
    public void A_hero_who_is_poisoned_and_alight_dies_only_once()
    {
        var hero = game.Enlist();
        var fight = game.StartFight(game.MakeMonsters((Dummies.Kind(), 1)), hero);
        foreach (var harm in new[] { game.Effect("Poisoned"), game.Effect("Burning") })
        {
            (harm.cyclesBeforeEffectIsApplied, harm.resistedDamageModifier) = (0, 1);
            harm.ApplyTo(hero, fight);
        }

        (hero.prestigePoints, hero.currentHealth) = (450, 1);
        fight.ExecuteRound();

        // With 1 health left, either effect is enough to kill. One death costs 100 prestige, 450
        // to 350, so a second death in the same round would show as a further loss.
        Assert.Equal((0, 350), (hero.currentHealth, hero.prestigePoints));
    }

    [Fact]
    public void A_hero_who_falls_in_the_round_of_a_boost_does_not_keep_it()
    {
        var (hero, kind) = (game.Enlist(level: 10), Dummies.Kind(actions: Dummies.Attack(damage: 9999)));
        hero.SetPlan("Stand in the Way");
        // Puts the monster behind the hero, so the boost is in force when the blow of 9999 lands.
        // If the monster struck first, there would be no boost to take back.
        kind._initiative = -50;
        var before = hero.GameAttributesToString();

        var fight = game.StartFight(game.MakeMonsters((kind, 1)), hero).FightOut();

        Assert.Equal((1, 0, before), (fight.heroStrategyPoints, hero.currentHealth, hero.GameAttributesToString()));
    }

    [Fact]
    public void What_lasts_for_rounds_is_over_before_the_expedition_counts()
    {
        var (hero, poison) = (game.Enlist(level: 20), game.Effect("Poisoned"));
        (poison.effectRepeatingUnit, poison.cyclesBeforeEffectIsApplied) = (EffectTimeUnit.expedition, 0);
        var fight = game.StartFight(game.MakeMonsters((Dummies.Kind(health: 1), 1)), hero);
        poison.ApplyTo(hero, fight, duration: 99);

        fight.FightOut();

        Assert.Equal((hero.maxHealth, 0), (hero.currentHealth, hero.activeEffectCount));
    }

    [Theory]
    [InlineData(CombatSessionEvaluatorLuckPolicy.None, 0, 40 + 2 * 4 + 5)]
    [InlineData(CombatSessionEvaluatorLuckPolicy.HighestLuck, 0, 53 + 8)]
    [InlineData(CombatSessionEvaluatorLuckPolicy.AverageLuck, 0, 53 + 5)]
    [InlineData(CombatSessionEvaluatorLuckPolicy.LeadHero, 1, 100)]
    public void The_score_adds_level_luck_and_aim(CombatSessionEvaluatorLuckPolicy luck, int perSurvivor, float score)
    {
        // Minimum and maximum of the random part are both 40, so it is fixed. The level adds 8 and
        // the aim 20 * 1/4 = 5, which makes 53. Luck then adds the highest, 8, or the average of 2
        // and 8, which is 5. In the last case all heroes survive and the sum would pass 100, where
        // the score stops.
        var fight = game.StartFight([], game.Enlist(level: 4), game.Enlist(level: 6)).FightOut();
        (fight.heroes[0].bonusLuck, fight.heroes[1].bonusLuck) = (2, 8);
        (fight.heroAttackHits2, fight.heroAttackCount) = (1, 4);
        var evaluator = new CombatSessionEvaluator
        {
            randomValueMin = 40, randomValueMax = 40, pointsPerLevelAboveLocationThreshold = 2, luckPolicy = luck,
            randomizeLuckBonus = false, heroSideHitvMissWeighting = 20, survivorPercentageWeighting = perSurvivor,
        };

        Assert.Equal(score, evaluator.EvaluateCombatSession(fight));
        Assert.Equal([CombatSession.COMBATLOG_NO_ENEMIES_DETECTED], fight.combatLog);
    }
}
