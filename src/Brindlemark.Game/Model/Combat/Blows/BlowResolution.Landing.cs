/*
 * Applies a blow that was not missed, evaded or defended. Land lets the victim take the damage,
 * and the health actually lost then feeds the statistics, the log line, the life steal and the
 * effects. FireEffects reports whether the target is dead at the end, and only then does
 * RecordKill evaluate the side and award prestige.
 */
namespace Brindlemark.Game.Model.Combat;

// A blow that got through: damage, stolen life, effects and the kill.
internal sealed partial class BlowResolution
{
    private void Land(int damage, bool isCritical)
    {
        var before = victim.currentHealth;
        victim.TakeDamage(blow.Location, striker, blow.Description, damage, blow.Resistance,
            out var absorbed, out var resisted, blow.ResistedDamageModifier);
        // A blow of 30 that takes the victim from 50 health to 28 counts as 22 done.
        var done = before - victim.currentHealth;

        attacker.heroData?.damageDone += done;
        blow.Item?.lastDamageDone = done;
        WornAt(blow.Location)?.lastDamageAverted = Math.Max(absorbed, 0);
        TellDamage(done, isCritical, ReductionNote(absorbed, resisted));
        StealLife(done);
        if (FireEffects(done))
            RecordKill();
    }

    private void StealLife(int damageDone)
    {
        // With a life steal of 0.1, 22 damage heals 2, while 4 damage rounds to 0 and heals
        // nothing.
        var heal = Maths.RoundToInt(damageDone * blow.LifeSteal);
        if (heal < 1)
            return;

        var before = striker.currentHealth;
        striker.HealUnit(session, striker, blow.Item?.templateUID ?? "", "", heal);
        // The line tells the health really gained, which may be less than the heal asked for, and
        // is left out if there was no gain.
        if (striker.currentHealth > before)
            session.AddCombatLogEntry($"  {striker.combatLogName} absorbs {striker.currentHealth - before} health!");
    }

    /// <returns>Whether the target is dead afterwards.</returns>
    private bool FireEffects(int damageDone)
    {
        if (blow.Effects is { Count: > 0 })
            CombatTrace.Write($"<color=red>THIS ATTACK INCLUDES EFFECTS!</color>");
        // This starts from whether the damage itself killed, and its result is passed to the
        // item's effects below, so they know of an earlier death.
        var isKilled = CombatSystem.ProcessPhysicalAttackEffects(
            session, target, blow.Effects, true, !target.isAlive, attacker, damageDone);
        if (blow.Item is not { } item)
            return isKilled;

        isKilled = CombatSystem.ProcessPhysicalAttackEffects(
            session, target, item.attackEffects, false, isKilled, attacker, damageDone);
        item.HandleEffectUsage(EffectTimeUnit.attacks, "", session);
        return isKilled;
    }

    private void RecordKill()
    {
        CombatTrace.Write($"<color=red>KILLED THE TARGET! '{victim.name}'</color>");
        target.combatSide?.EvaluateSide(session.combatLog);
        // Prestige needs a target with a mob template and a hero as attacker; otherwise none is
        // added.
        if (target.mobInstance?.template is { } kind)
            attacker.heroData?.prestigePoints += kind.prestigePoints;
    }
}
