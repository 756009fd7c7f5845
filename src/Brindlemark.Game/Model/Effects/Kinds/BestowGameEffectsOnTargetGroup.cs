namespace Brindlemark.Game.Model.Effects;

/// <summary>Applies other effects, each payload by its own chance, to a whole group of the player's staff.</summary>
public sealed class BestowGameEffectsOnTargetGroup : GameEffect
{
    /// <summary>What everybody in the group gets; each payload rolls its own chance, once for all.</summary>
    public List<GameEffectChancePayload> gameEffectPayloads = [];
    public BestowGameEffectsTargetGroup targetGroup;

    /// <summary>Reaches fallen heroes, too.</summary>
    public bool includeDead;

    private List<IGameEffectTarget> Group =>
        [.. PlayerData.instance.crafters.Where(IsInGroup), .. PlayerData.instance.heroes.Where(IsInGroup)];

    /// <summary>One member of the group who gets something out of one payload is enough.</summary>
    public override Refusal? TakingRefusal(IGameEffectTarget holder, ActiveEffect dose) => RefuseWhen(
        !Group.Exists(member => gameEffectPayloads.SelectMany(payload => payload.gameEffects)
            .Any(effect => effect.TakingRefusal(member, dose) is null)),
        holder, combatLogCannotStackMessage);

    /// <summary>The given targets play no part. The overrides are passed on to every effect of the payloads.</summary>
    public override ActiveEffect? ExecuteEffect(List<IGameEffectTarget> targets, EffectApplication application)
    {
        var group = Group;
        foreach (var effect in gameEffectPayloads.Where(p => Rolls(p.chance)).SelectMany(p => p.gameEffects))
        {
            effect.ExecuteEffect(
                group,
                application with { Collection = effect.receivingEffectCollection, IsAnnouncementSuppressed = true });
        }
        return null;
    }

    /// <summary>The carrier itself is never held, so it neither fires nor ends.</summary>
    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record)
    {
    }

    public override void CustomEffectWearsOffLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record,
        bool forcedByRevive)
    {
    }

    private bool IsInGroup(CrafterData crafter) => targetGroup switch
    {
        BestowGameEffectsTargetGroup.AllCrafters => true,
        BestowGameEffectsTargetGroup.AllIdleCrafters => crafter.isIdle,
        BestowGameEffectsTargetGroup.AllBusyCrafters => !crafter.isIdle,
        _ => false,
    };

    private bool IsInGroup(HeroData hero) => (hero.currentHealth > 0 || includeDead) && targetGroup switch
    {
        BestowGameEffectsTargetGroup.AllHeroes => true,
        BestowGameEffectsTargetGroup.AllBusyHeroes => hero.isOnExpedition,
        BestowGameEffectsTargetGroup.AllIdleHeroes => !hero.isOnExpedition,
        _ => false,
    };
}
