/*
 * Damages the combat unit behind the holder through TakeDamage, then reports in the combat log the
 * health that was actually lost; a holder that AsCombatUnit cannot resolve is left alone.
 */
namespace Brindlemark.Game.Model.Effects;

/// <summary>Hurts its holder each time it fires.</summary>
public sealed class DamageEffect : GameEffect
{
    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record)
    {
        if (AsCombatUnit(holder) is not { } victim)
            return;
        var attacker = source as ICombatUnit;
        // The results that TakeDamage hands out are discarded, so this reading is the baseline for
        // the log: 80 before and 65 after is logged as 15, while no change, or no session, logs
        // nothing.
        var healthBefore = victim.currentHealth;
        victim.TakeDamage(
            defaultDamageLocation, attacker, $"{attacker?.combatLogName ?? effectName}_{name}", record.effectMagnitude,
            resistenceType, out _, out _, resistedDamageModifier);

        if (combatSession is not null && victim.currentHealth != healthBefore)
        {
            new EffectMessage(combatLogEffectAppliedMessage).Source(source).Target(victim).Health(victim)
                .Damage(Math.Abs(victim.currentHealth - healthBefore)).LogTo(combatSession);
        }
    }

    public override void CustomEffectWearsOffLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record,
        bool forcedByRevive) => EffectWearsOffLogic(combatSession, holder, source, record, forcedByRevive);
}
