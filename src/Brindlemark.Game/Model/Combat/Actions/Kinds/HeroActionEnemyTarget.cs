namespace Brindlemark.Game.Model.Combat;

/// <summary>An action that draws enemies onto the hero, or makes them choose again.</summary>
public sealed class HeroActionEnemyTarget : HeroAction
{
    /// <summary>What becomes of the enemies' choice.</summary>
    public EnemyTargetChange targetOperation;

    public override void ExecuteAction(HeroData hero, CombatSession combatSession,
        CombatantOrderedParticipant? target, HeroActionInstruction? actionInstruction)
    {
        if (target is not { isAlive: true })
            return;

        base.ExecuteAction(hero, combatSession, target, actionInstruction);
        var enemies = TargetingProfile.GetTargetsFromExtent(target, targetingExtent);
        foreach (var enemy in enemies)
        {
            enemy.lastTargetId = Redirect(enemy.lastTargetId, hero);

            // Each of a monster's actions remembers a target of its own, and would bring it back.
            foreach (var action in enemy.mobInstance?.mobActions ?? [])
                action.lastTargetId = Redirect(action.lastTargetId, hero);
        }

        VerbOf(hero).With("target", target.combatLogUnitName).With("targetcount", enemies.Count)
            .With("source_objective", Markup.Literal(hero.pronouns.objectPronoun)).LogTo(combatSession);
    }

    private string Redirect(string rememberedId, HeroData hero) => targetOperation switch
    {
        EnemyTargetChange.TargetHero => hero.uniqueUnitId,
        EnemyTargetChange.RemoveHeroAsTarget when rememberedId != hero.uniqueUnitId => rememberedId,
        _ => "",
    };
}
