/*
 * Plays whole fights through the running game and checks what they leave behind: log, belts, gold,
 * kills and the number of sessions in progress. A test sends heroes out, lets time pass with
 * RunUntil or RunFor, and then reads the trip's combatSession. xUnit builds the class anew for
 * each case, so each gets its own game, and Dispose ends it. After a Restart the heroes and trips
 * held from before are out of date, so the tests fetch them again through Player.
 */
namespace Brindlemark.Game.Tests;

public sealed class CombatEngineTests : IDisposable
{
    private const string PIT = "Old Clay Pit";
    private const string EXCHANGE = "Eel Exchange";

    private readonly TestGame game = TestGame.Start();

    /// <summary>
    /// Reads the instance afresh at each use, so that after a restart the tests see the loaded
    /// player and not the earlier one.
    /// </summary>
    private static PlayerData Player => PlayerData.instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Fights_are_fought_one_after_the_other_and_each_party_is_told_once_that_its_time_is_up()
    {
        // told counts both parties, ended only the fight whose leader is Second, which is why 2
        // and 1 are expected at the end.
        var (told, ended) = (0, 0);
        GameEventManager.OnExpeditionTimeComplete += (_, _) => told++;
        GameEventManager.OnEndOfCombatEvent += (_, _, leader) => ended += leader.heroName == "Second" ? 1 : 0;
        var first = game.Send(PIT, game.Enlist(level: 9));
        // The first place is left empty, so the leader has to be found further back for the
        // handler above to count this fight.
        var second = game.Send("Hen Lane", null, game.Enlist(name: "Second", level: 9));

        game.RunUntil(() => first.combatSession!.roundCounter + second.combatSession!.roundCounter > 0);
        Assert.Equal(2, CombatSession.SessionsInProgress);
        game.RunUntil(() => CombatSession.SessionsInProgress == 1);
        // One fight is over while the other has not begun its first round: that is what shows they
        // do not take turns round by round.
        Assert.Contains(0, new[] { first.combatSession!.roundCounter, second.combatSession!.roundCounter });
        game.RunFor(first.secondsToCompleteExpedition + 30);

        Assert.Equal((2, 1), (told, ended));
        Assert.Matches(@"(?s)Searching for Loot.* items? found!", first.combatSession.Story());
    }

    [Fact]
    public void A_place_plays_the_same_until_it_is_won_and_leaves_the_games_own_draws_alone()
    {
        (string Fight, int NextDraw) Attempt(int seed)
        {
            // The same monsters each time, though a place that was won would send others.
            var hero = game.Enlist(level: 3);
            Player.BeginExpedition(
                [hero], game.Location(PIT), game.MakeMonsters((game.Monster("Clay Beetle"), 2)), null);
            var trip = hero.expedition!;
            // Seeded only after the trip has begun, so the seed could reach nothing but the fight
            // itself.
            Chance.Seed(seed);
            game.RunUntil(() => trip.combatSession!.isCombatFinalized);
            // The story is cut before the loot, and the next draw is taken straight after the
            // fight, to see whether the fight used up any of the game's numbers.
            var outcome = (trip.combatSession!.Story().Split("Searching")[0], Chance.Range(0, int.MaxValue));
            Player.ClearExpedition(trip, false);
            game.RunUntil(() => Player.activeExpeditions.Count == 0);
            return outcome;
        }

        var (one, other) = (Attempt(1), Attempt(2));
        // Winning the place is what may change the fight there: the last line repeats seed 1 and
        // must get another story.
        game.Explore(PIT);

        Assert.Equal(one.Fight, other.Fight);
        // After seeding with 2, the draw behind the fight is still the first one of that seed, so
        // the fight drew nothing from Chance.
        Assert.Equal(new Generator(2).Range(0, int.MaxValue), other.NextDraw);
        Assert.NotEqual(one.Fight, Attempt(1).Fight);
    }

    [Fact]
    public void A_fight_that_is_saved_and_loaded_after_every_step_loses_and_doubles_nothing()
    {
        var party = FittingParty.At(EXCHANGE).Enlist(game, isTidy: true);
        var potions = WithPotions(party[0]!);
        var monsters = game.Send(EXCHANGE, party).combatSession!.mobCount;

        // The session is fetched again on each pass, because the restart in the body leaves the
        // earlier one behind. The loop ends when the loaded fight is finalized.
        for (var loads = 0; Player.activeExpeditions[0].combatSession is { isCombatFinalized: false } saved; loads++)
        {
            var lines = saved.combatLog.Count;
            // A step is any change in the number of log lines, so the save falls between rounds as
            // well as inside them.
            game.RunUntil(() => saved.combatLog.Count != lines);
            game.Restart(settles: false);
            // Bounds the loop: a fight that lost its progress with each load would otherwise go on
            // for ever.
            Assert.InRange(loads, 0, 60);
            Assert.DoesNotContain(TestGame.LogLines, line => line.Level == LogLevel.Error);
        }

        var trip = game.LetComeHome(Player.activeExpeditions[0]);
        var (fight, knight) = (trip.combatSession!, Player.heroes[0]);
        Assert.Equal((true, 1, 1), (fight.isHeroVictory, fight.Times("Searching for Loot"), fight.Times("Statistics")));
        Assert.Equal(fight.roundCounter, fight.Times("Combat Round"));
        Assert.InRange(fight.Seat(knight).itemsConsumedOrLost.Count, 1, potions);
        // Potions used up and potions still on the belt must add up to the number at the start. A
        // sum too low means one was lost in a load, a sum too high that one was doubled.
        Assert.Equal(potions, fight.Seat(knight).itemsConsumedOrLost.Count + OnBelt(knight));
        ExpeditionResult.Settle(trip)!.GoHome();
        // Kills are kept per hero and per kind of monster, and both sums must equal the monsters
        // sent, however often the fight was loaded.
        Assert.Equal(monsters, Player.heroes.Sum(hero => hero.enemiesKilled));
        Assert.Equal(monsters, Player.mobTemplateHistory.Sum(record => record.killCount));
    }

    [Fact]
    public void A_boost_that_is_saved_in_the_middle_of_its_round_does_not_last_for_the_whole_fight()
    {
        var hero = game.Enlist(level: 3);
        var (fight, defence) = (game.Send(PIT, hero).combatSession!, hero.defense);
        game.RunUntil(() => fight.roundCounter == 1);
        // The boost is given in round 1 and the game is saved before that round ends, so its
        // removal has to survive the load. The defence it is compared with was read before the
        // boost.
        hero.BeginRoundBoost(new GameAttributes { defense = 45 });

        game.Restart(settles: false);
        game.RunUntil(() => Player.activeExpeditions[0].combatSession!.roundCounter > 1);

        Assert.Equal(defence, Player.heroes[0].defense);
    }

    [Fact]
    public void Rows_that_step_over_the_poisoned_are_told_of_once_also_when_a_load_comes_between()
    {
        var (front, back, poison) = (game.Enlist(name: "Ann"), game.Enlist(name: "Bea"), game.Effect("Poisoned"));
        var fight = game.Send("Miller's Weir", front, null, null, back).combatSession!;
        poison.cyclesBeforeEffectIsApplied = 0;
        foreach (var member in fight.combatants)
        {
            // Heroes only refill their belts and monsters cannot hit, so nothing but the poison
            // kills, and the deaths come when the test wants them.
            member.heroData?.SetPlan("Refill the Belt");
            member.mobInstance?.accuracy = -999;
            // Only the front rows are poisoned and brought down to 1 health. Those behind stay
            // well and have a gap to step into.
            if (member.rawRow > 1)
                continue;
            member.heroData?.currentHealth = 1;
            member.mobInstance?.currentHealth = 1;
            poison.ApplyTo(member.combatant!, fight);
        }

        game.RunUntil(() => fight.Times("has died!") == 2);
        // The load comes after both deaths are told. Whether the advance was told before or after
        // it, the log may hold it only once.
        game.Restart(settles: false);
        fight = Player.activeExpeditions[0].combatSession!;
        game.RunUntil(() => fight.roundCounter > 2);

        // The shorter text also matches Bea's own line, so 2 means one advance for each side.
        Assert.Equal((1, 2), (fight.Times("Bea advances!"), fight.Times(" advance")));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_fight_of_another_build_or_against_a_lost_monster_is_called_off_and_paid_back(bool isOutdated)
    {
        var party = FittingParty.At(EXCHANGE).Enlist(game, isTidy: false);
        // WithPotions halves the hero's health, so it must run before the health is read.
        var (potions, health) = (WithPotions(party[0]!), party[0]!.currentHealth);
        // Gold is read after the party has been sent and the cost paid, which is why the refund is
        // added to it below.
        var (trip, gold) = (game.Send(EXCHANGE, party), Player.gold);
        // Waits for a potion to be drunk, so that there is something to give back. The wound and
        // the web that follow are further traces the refund has to wipe out.
        game.RunUntil(() => OnBelt(party[0]!) < potions);
        party[0]!.currentHealth = 1;
        game.Effect("Webbed").ApplyTo(party[0]!, trip.combatSession);
        if (isOutdated)
        {
            trip.gameManagerBundleVersionCode--;
        }
        else
        {
            trip.npcParty[0].MOBTemplateUID = trip.npcParty[0].MOBTemplateName = "Forgotten";
            // Both errors are announced before the restart, since it is the load that reports
            // them.
            ExpectError("'Forgotten'");
            ExpectError("Error validating expedition #0");
        }

        game.Restart();

        var knight = Player.heroes[0];
        Assert.Empty(Player.activeExpeditions);
        Assert.Equal((health, potions, true), (knight.currentHealth, OnBelt(knight), knight.isIdle));
        Assert.Equal((gold + game.Location(EXCHANGE).questCost, 0), (Player.gold, Player.numberOfDefeats));
    }

    [Fact]
    public void A_monsters_action_or_a_heros_move_that_is_gone_is_passed_over()
    {
        var trip = game.Send(PIT, game.Enlist(level: 9));
        // The names are spoiled in the live objects and looked up again on loading. The level 9
        // hero must still win, so neither gap may stop the fight.
        trip.combatSession!.MOBInstances[0].mobActions[0].actionTemplateName = "Forgotten";
        Player.heroes[0].currentBattlePlan.heroActions[0].heroActionUID = "forgotten";

        game.Restart();

        Assert.True(game.LetComeHome(Player.activeExpeditions[0]).combatSession!.isHeroVictory);
    }

    [Fact]
    public void A_fight_that_throws_is_lost_and_holds_nobody_up()
    {
        ExpectError("GameManager(CombatEngine)");
        var (broken, sound) = (game.Send(PIT, game.Enlist(level: 9)), game.Send("Hen Lane", game.Enlist(level: 9)));
        // Without its list of actions the monster's turn throws, which is the failure this test
        // needs.
        broken.combatSession!.MOBInstances[0].mobActions = null!;

        // The exception comes out of the first run. The second run shows that the game goes on and
        // that the sound fight is still played to its end.
        Assert.Throws<VisitException>(() => game.RunFor(2));
        game.RunFor(2);

        Assert.Equal((true, false), (broken.combatSession.isCombatFinalized, broken.combatSession.isHeroVictory));
        Assert.Equal((true, 0), (sound.combatSession!.isHeroVictory, CombatSession.SessionsInProgress));
    }

    [Fact]
    public void A_fight_stays_behind_with_the_game_that_is_switched_away_from()
    {
        var fight = game.Send(PIT, game.Enlist(level: 3)).combatSession!;
        game.RunUntil(() => fight.roundCounter == 1);

        GameManager.instance.ResetPlayerToStart();
        game.RunFor(2);

        // The old session is still held here, and its counter must stand at 1: the engine has let
        // go of it and plays no further round.
        Assert.Equal((1, 0), (fight.roundCounter, CombatSession.SessionsInProgress));
    }

    private static int OnBelt(HeroData hero) => EquippingUtils.beltSlots.Count(slot => hero.ItemIn(slot) is not null);

    // Hurt enough to drink at once.
    private int WithPotions(HeroData hero)
    {
        foreach (var pocket in hero.emptyBeltSlots)
            game.Dress(hero, "Small Healing Potion", pocket);
        // Patch Up stands before the attack, so a hurt hero reaches for a potion first.
        hero.SetPlan("Patch Up", "Standard Attack");
        hero.currentHealth = hero.maxHealth / 2;
        return OnBelt(hero);
    }
}
