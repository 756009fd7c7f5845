namespace Brindlemark.Game.Model.Effects;

/// <summary>An injury that a crafter can carry only so many times at once.</summary>
public sealed class CrafterInjuryGameEffect : GameEffect
{
    /// <summary>How many of this injury a crafter can have at once.</summary>
    public int maxNumberPerVictim = 2;

    /// <summary>Has no effect.</summary>
    public InjuryType injuryType;

    /// <summary>Has no effect.</summary>
    public int minDamage;

    /// <summary>Has no effect.</summary>
    public int maxDamage;

    /// <summary>Has no effect.</summary>
    public EquipmentSlotType damageLocations;

    /// <summary>Takes the targets that are at their limit out of the caller's list.</summary>
    public override ActiveEffect? ExecuteEffect(List<IGameEffectTarget> targets, EffectApplication application)
    {
        targets.RemoveAll(target => CountOn(target) >= maxNumberPerVictim);
        var record = base.ExecuteEffect(targets, application);
        foreach (var crafter in targets.OfType<CrafterData>())
            crafter.CalculateEfficiency();
        return record;
    }

    /// <summary>Whether the holder would still be below the limit with one more.</summary>
    public bool NewInjuryWithinLimits(IGameEffectTarget holder) => CountOn(holder) + 1 < maxNumberPerVictim;

    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record) =>
        Log.Info(
            $"CrafterInjuryGameEffect(CustomEffectLogic): Crafter '{holder.effectTargetName}' has sustained "
            + $"'{displayEffectName}' injury!");

    public override void CustomEffectWearsOffLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record,
        bool forcedByRevive) => EffectWearsOffLogic(combatSession, holder, source, record, forcedByRevive);
}
