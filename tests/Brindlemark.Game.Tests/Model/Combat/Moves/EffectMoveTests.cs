/*
 * Checks moves that bestow or remove effects: chance payloads, cures, songs and poultices. Each
 * test puts heroes in a sparring bout and either lets the plan decide with Turn, where null means
 * that no move was ready, or forces a move with Do, then reads the active effects, attributes or
 * health.
 */
namespace Brindlemark.Game.Tests;

public class EffectMoveTests
{
    /// <summary>
    /// A draw of 20 lies under both 30 and 60 and gives both songs, 45 gives the Working Song
    /// alone, and 80 neither. Separate draws would sometimes give the Walking Song alone. The hero
    /// is source and target at once, yet Shield Arm must not show up.
    /// </summary>
    [Fact]
    public void One_draw_serves_all_payloads_and_none_goes_to_the_source()
    {
        using var game = TestGame.Start();
        var hero = game.Enlist();
        GameEffectChancePayload Payload(int chance, string effect, PayloadTarget target = PayloadTarget.Targets) =>
            new() { chance = chance, gameEffects = [game.Effect(effect)], payloadTarget = target };
        var move = new HeroBestowEffectsAction
        {
            bestowEffectChancePayloads =
            [
                Payload(30, "Walking Song"), Payload(60, "Working Song"), Payload(0, "Stunned"),
                Payload(100, "Shield Arm", PayloadTarget.Source),
            ],
        };

        var outcomes = Enumerable.Range(0, 100).Select(_ =>
        {
            // Clears the effects of the previous round, which would otherwise be counted again.
            hero.Rest();
            new Sparring(game, [1], hero).Do(hero, move, hero);
            return string.Join('+', hero.activeEffects.Select(effect => effect.gameEffect!.name));
        });

        Assert.Equal(["", "Walking Song+Working Song", "Working Song"], outcomes.Distinct().Order());
    }

    [Fact]
    public void A_cure_waits_for_somebody_ailing_and_then_rids_the_whole_row()
    {
        using var game = TestGame.Start();
        var (front, beside, healer) = (game.Enlist(), game.Enlist(name: "Bo"), game.Enlist("Poulticer", "Ida", 4));
        healer.SetPlan("Cure All Round");
        var bout = new Sparring(game, [1], front, beside, healer);
        Assert.Null(bout.Turn(healer));

        // Two ailments on two heroes and one helpful effect: a single cure must take both ailments
        // and leave Shield Arm.
        game.Effect("Poisoned").ApplyTo(front, bout.Fight);
        game.Effect("Burning").ApplyTo(beside, bout.Fight);
        game.Effect("Shield Arm").ApplyTo(beside, bout.Fight);

        Assert.Equal("Cure All Round", bout.Turn(healer));
        Assert.Equal(["Shield Arm"],
            front.activeEffects.Concat(beside.activeEffects).Select(effect => effect.gameEffect!.name));
    }

    [Fact]
    public void Songs_never_pile_up()
    {
        using var game = TestGame.Start();
        var (bard, rival) = (game.Enlist("Balladeer"), game.Enlist("Balladeer", "Bo"));
        var (walking, working, round) =
            (game.Move("Walking Song"), game.Move("Working Song"), game.Move("Round of the Long Table"));
        bard.SetPlan(round.name);
        var bout = new Sparring(game, [1], bard, rival);

        bout.Do(bard, walking, bard);
        // While his first song lasts the bard may not start another, and the rival may not repeat
        // the one being sung. A different song from the rival, or the round from the bard, is
        // still allowed.
        Assert.False(bout.Can(bard, working, bard) || bout.Can(rival, walking, rival));
        Assert.True(bout.Can(rival, working, rival) && bout.Can(bard, round, bard));

        bout.Do(bard, round, bard);
        // Noted after the first round, so the second must leave both the attributes and the count
        // of two effects unchanged.
        var heartened = rival.GameAttributesToString();
        bout.Do(bard, round, bard);
        Assert.Equal((2, heartened), (rival.activeEffects.Count, rival.GameAttributesToString()));
    }

    [Fact]
    public void A_poultice_goes_to_whoever_has_lost_enough()
    {
        using var game = TestGame.Start();
        var (front, healer) = (game.Enlist(level: 10), game.Enlist("Poulticer", "Ida", 10));
        healer.SetPlan("Poultice", "Standard Attack");
        var bout = new Sparring(game, [1], front, healer);

        // At 24 points lost the healer still strikes; the decrement below makes it 25, and the
        // poultice is due.
        front.currentHealth -= 24;
        Assert.Equal("Standard Attack", bout.Turn(healer));
        var wounded = --front.currentHealth;
        Assert.Equal("Poultice", bout.Turn(healer));

        Assert.True(front.currentHealth > wounded);
        Assert.Contains("Ida slaps on a poultice.\nMaribel Rook takes a cool poultice", bout.Fight.Story());
    }
}
