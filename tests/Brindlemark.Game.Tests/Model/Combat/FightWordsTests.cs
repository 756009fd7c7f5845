/*
 * Checks the wording of the combat log against the real content: the verbs of attacks, effects
 * given to a whole side, and the order in which fire and death are told. The tests go through the
 * content library where they can, so a newly written move or howl is checked too.
 * AssertToldInOneLine lets the effects run out and then counts the log entries.
 */
namespace Brindlemark.Game.Tests;

public sealed class FightWordsTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_blow_is_told_in_words_that_stay_true_when_it_misses()
    {
        var content = ContentLibrary.Current;
        var verbs = content.All<MOBAttackActionTemplate>().Select(attack => attack.actionVerb)
            .Concat(content.All<HeroAttackAction>().Select(move => move.actionVerb));
        // The verb must end in a preposition because a miss uses it as well: "strikes at Rat #1
        // but misses" is true, "hits Rat #1 but misses" would not be.
        Assert.All(verbs, verb => Assert.Matches(" (at|for|from|of|on|to|towards)$", verb));
        Assert.All(content.All<MOBAttackActionTemplate>().Where(attack => attack.effectsToApplyToTargets.Count > 0),
            attack => Assert.DoesNotContain("plain", attack.description));
    }

    [Fact]
    public void What_a_whole_side_gains_and_loses_again_is_told_in_one_line()
    {
        HeroData[] choir = [game.Enlist("Balladeer"), game.Enlist(name: "Bo"), game.Enlist(name: "Ida")];
        // Only effects with a duration are taken, since the check below waits for them to run out.
        var howls = ContentLibrary.Current.All<MOBBestowEffectActionTemplate>()
            .Where(howl => howl.targetAllSide && howl.effectsToBestow.TrueForAll(gift => gift.gameEffect.duration > 0));
        foreach (var howl in howls)
        {
            // Each howl gets its own fight, so its log starts empty. Three monsters share the
            // effect, and one line each would be noticed.
            var fight = game.StartFight(game.MakeMonsters((Dummies.Kind(actions: howl), 3)), choir);
            fight.roundCounter = 1;
            fight.MOBInstances[0].DoMOBTurn(fight, fight.Seat(fight.MOBInstances[0]));
            AssertToldInOneLine(fight);
        }

        foreach (var song in ContentLibrary.Current.All<HeroBardSongAction>())
        {
            var fight = game.StartFight(game.MakeMonsters((Dummies.Kind(), 1)), choir);
            song.ExecuteAction(choir[0], fight, fight.Seat(choir[0]), null);
            AssertToldInOneLine(fight);
        }
    }

    [Theory]
    [InlineData("Marsh Lamp", "is on fire", "scalding")]
    [InlineData("Jar of Slag", "is properly ablaze", "slag")]
    public void Nobody_catches_fire_after_dying_of_the_heat(string flask, string fire, string heat)
    {
        var hero = game.Enlist();
        game.FillBelt(hero, flask);
        hero.SetPlan("Throw Something");

        var fight = game.StartFight(game.MakeMonsters((Dummies.Kind(health: 1), 1)), hero).FightOut();

        // The pattern fixes the order: the monster catches fire first and then dies of the heat.
        // It has only 1 health, so the damage told is 1 and not the flask's full strength.
        Assert.Matches($@"(?s){fire}.*takes 1 from the {heat}\. \(0/1Hp\)", fight.Story());
    }

    private static void AssertToldInOneLine(CombatSession fight)
    {
        // Makes sure that something was given at all, as the checks below would say little about a
        // move without effect.
        Assert.Contains(fight.combatants, member => member.activeEfects!.Count > 0);
        // Nine rounds must outlast the longest effect under test. Content that lasts longer fails
        // at the next check.
        for (var round = 0; round < 9; round++)
            fight.combatants.ForEach(member => member.ProcessEndOfCombatRound(fight));
        Assert.DoesNotContain(fight.combatants, member => member.activeEfects!.Count > 0);
        // The one entry tells of the gain, so the fading away of the effects may add none.
        Assert.Single(fight.combatLog);
    }
}
