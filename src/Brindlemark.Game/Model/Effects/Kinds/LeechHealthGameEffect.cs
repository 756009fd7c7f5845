namespace Brindlemark.Game.Model.Effects;

/// <summary>Moves health from its holder to the unit that caused it.</summary>
public sealed class LeechHealthGameEffect : GameEffect
{
    /// <summary>The share of the damage that heals its source, from 0 to 1.</summary>
    public float percentDamageToLeech = 1;

    /// <summary>
    /// Hurts the holder by the effect's amount. When off, nobody is hurt and the source regains a share of what it has
    /// taken itself.
    /// </summary>
    public bool leechAsAdditionalDamage;

    /// <summary>Bites also while its source needs no healing.</summary>
    public bool applyEvenIfFullHealth;

    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record)
    {
        if (AsCombatUnit(holder) is not { } victim || source is not ICombatUnit leech)
            return;
        var healthBefore = leech.currentHealth;
        var wasFull = healthBefore == leech.maxHealth;
        if (!wasFull || applyEvenIfFullHealth)
        {
            var drawn = leechAsAdditionalDamage ? Bite(combatSession, leech, victim, record) : leech.damageTaken;
            var amount = Maths.RoundToInt(drawn * percentDamageToLeech);
            if (amount < 1)
                return;
            leech.HealUnit(combatSession, leech, record.sourceItemTemplateUID, "", amount);
        }

        if (leech.currentHealth > healthBefore)
            combatSession?.combatLog.Add(
                $"  {leech.combatLogName} absorbs {leech.currentHealth - healthBefore} health!");
        else if (wasFull)
            combatSession?.combatLog.Add($"  {leech.combatLogName} cannot absorb any more health!");
    }

    public override void CustomEffectWearsOffLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record,
        bool forcedByRevive) => WearOffInCombatLog(combatSession, holder, record, usesCombatLogName: false);

    private int Bite(CombatSession? combatSession, ICombatUnit leech, ICombatUnit victim, ActiveEffect record)
    {
        var healthBefore = victim.currentHealth;
        if (healthBefore < 1)
            return 0;
        victim.TakeDamage(
            defaultDamageLocation, leech, $"{leech.combatLogName}_{name}", record.effectMagnitude, resistenceType,
            out _, out _, resistedDamageModifier);
        var lost = healthBefore - victim.currentHealth;
        if (lost <= 0)
            return 0;

        new EffectMessage(combatLogEffectAppliedMessage).With("source", leech.combatLogName).Target(victim)
            .Health(victim).Damage(lost).LogTo(combatSession);
        if (victim.currentHealth < 1)
            combatSession?.combatLog.Add($"<color=red>{victim.combatLogName} has died!</color>");
        return lost;
    }
}
