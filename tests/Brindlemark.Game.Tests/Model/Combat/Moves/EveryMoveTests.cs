/*
 * Plays each move that a hero class offers against each monster template of the loaded content,
 * and checks that no error is logged, that no fight reaches the round limit and that the hero's
 * attributes come out unchanged. The theory teaches the hero the class's skills, takes the list of
 * moves once and hands each pairing to Meet, which plays one fight. Hero and friend are shared by
 * all the fights, so both are rested and the belt is emptied between them.
 */
namespace Brindlemark.Game.Tests;

public class EveryMoveTests
{
    [Theory]
    [InlineData("Doorward")]
    [InlineData("Pocketeer")]
    [InlineData("Hedgebow")]
    [InlineData("Haymaker")]
    [InlineData("Poulticer")]
    [InlineData("Balladeer")]
    [InlineData("Kettlewitch")]
    public void Every_move_of_a_class_meets_every_monster_without_an_error_and_leaves_the_hero_as_before(string name)
    {
        using var game = TestGame.Start();
        Chance.Seed(12);
        var (hero, friend) = (game.Enlist(name, level: 50), game.Enlist(name: "Bo", level: 50));
        game.Teach(hero, [.. hero.heroClass!.skillTrees.SelectMany(tree => tree.nodePositions)
            .Select(node => node.skill).OfType<LearnableSkill>().Where(skill => !hero.HasSkill(skill, true))
            .Select(skill => skill.skillName)]);
        game.FillBelt(hero);
        hero.Rest();
        // Taken after the teaching, the belt and the rest, so that what skills add for good
        // belongs to the baseline and only what a fight leaves behind shows as a difference.
        var usual = hero.GameAttributesToString();
        var moves = new PlanEditor(hero).Offers;
        var linesBefore = TestGame.LogLines.Count;

        foreach (var monster in ContentLibrary.Current.All<MOBTemplate>())
        {
            foreach (var move in moves)
            {
                Meet(game, hero, friend, move, monster);
                hero.Rest();
                Assert.True(usual == hero.GameAttributesToString(), $"{move} against {monster} changed the hero.");
            }
        }

        Assert.Empty(TestGame.LogLines.Skip(linesBefore).Where(line => line.Level == LogLevel.Error).Distinct());
    }

    // The move is made once directly, since its trigger may never fire in the fight, and then as the plan has it.
    private static void Meet(TestGame game, HeroData hero, HeroData friend, HeroAction move, MOBTemplate monster)
    {
        friend.Rest();
        hero.SetPlan(move.name, "Standard Attack");
        hero.currentHealth /= 2;
        if (move is IItemUsingHeroAction { usableItemTemplates: var kinds })
            game.Dress(hero, kinds[Chance.Range(0, kinds.Count)].name, EquipmentSlotType.BeltSlot1);
        var fight = game.StartFight(game.MakeMonsters((monster, 2), (monster, 1)), hero, friend);
        var own = move.targetingProfile.targetGroup == TargetGroupSide.Allies;
        var target = own ? fight.combatants[0] : fight.MOBSide.members[0];

        move.ExecuteAction(hero, fight, target, hero.currentBattlePlan.heroActions[0]);
        move.OnEndOfRound(hero, fight);
        fight.FightOut();

        Assert.True(fight.roundCounter < CombatSession.ROUND_LIMIT, $"{move} against {monster} never ended.");
        // A placeholder such as %NAME% that nobody filled in, or the word DEFAULT, fails the
        // pairing even if the fight itself went well.
        Assert.DoesNotMatch("%[A-Za-z_]+%|DEFAULT", fight.Story());
        foreach (var pocket in EquippingUtils.beltSlots)
            hero.UnEquipItem(hero.ItemIn(pocket));
    }
}
