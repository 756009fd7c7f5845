/*
 * Restores health to a combat unit and tells the player what came of it. CustomEffectLogic and
 * TakingRefusal both take the amount from HealAmount, so a subclass that overrides it changes the
 * healing and the check beforehand together. HealTargetUnit then applies the amount and picks the
 * message by comparing health before and after.
 */
namespace Brindlemark.Game.Model.Effects;

/// <summary>
/// Gives a fixed amount of health back. Its "resisted" message is the one for full health, and its "cannot stack"
/// message the one for a heal that changed nothing.
/// </summary>
public class HealEffect : GameEffect
{
    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record)
    {
        if (AsCombatUnit(holder) is { } unit)
            HealTargetUnit(combatSession, unit, source, HealAmount(unit, record.effectMagnitude), record);
    }

    public override Refusal? TakingRefusal(IGameEffectTarget holder, ActiveEffect dose)
    {
        // Full health at the moment of taking is no reason to refuse an effect that fires
        // repeatedly, since later firings may find the unit hurt.
        if (effectRepeatingUnit != EffectTimeUnit.instant || holder is not ICombatUnit unit)
            return base.TakingRefusal(holder, dose);
        return RefuseWhen(unit.currentHealth == unit.maxHealth, unit, combatLogResistedMessage)
            ?? RefuseWhen(HealAmount(unit, AmountOr(dose.effectMagnitude)) == 0, unit, combatLogCannotStackMessage)
            ?? base.TakingRefusal(holder, dose);
    }

    public override void CustomEffectWearsOffLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record,
        bool forcedByRevive) => WearOffInCombatLog(combatSession, holder, record, usesCombatLogName: true);

    /// <summary>Who is healed at once sees it with the health that came back.</summary>
    public override void PlayShow(int magnitude)
    {
        if (effectRepeatingUnit != EffectTimeUnit.instant)
            base.PlayShow(magnitude);
    }

    public void HealTargetUnit(
        CombatSession? combatSession, ICombatUnit unit, IGameUnit? source, int healAmount, ActiveEffect record)
    {
        var healthBefore = unit.currentHealth;
        if (healthBefore <= 0 && !applyEvenIfTargetDead)
            return;
        // Returns before HealUnit is called; the message still names the amount that would have
        // been given.
        if (healthBefore == unit.maxHealth)
        {
            Describe(combatLogResistedMessage, 0).With("healAmount", healAmount)
                .With("healPercent", record.effectMagnitude)
                .PostEvenIfEmpty(combatSession, spriteIcon.sprite, isSingleLine: true);
            return;
        }

        unit.HealUnit(combatSession, source as ICombatUnit, record.sourceItemTemplateUID, "", healAmount);
        // The change is measured, not assumed to equal healAmount: 90 before and 100 after is
        // reported as 10, even for a heal of 25.
        var healed = Math.Abs(unit.currentHealth - healthBefore);
        if (healed == 0)
            Describe(combatLogCannotStackMessage, 0).Post(combatSession, spriteIcon.sprite, isSingleLine: true);
        else if (combatSession is not null)
            Describe(combatLogEffectAppliedMessage, healed).LogTo(combatSession);
        else
            Celebrate(Describe(combatLogEffectAppliedMessage, healed).With("targetHP", ""), healed);

        // Reads the unit's health when called, so after HealUnit the text shows the new value.
        EffectMessage Describe(string message, int change) => new EffectMessage(message).Target(unit)
            .With("targetHP", $"({unit.effectTargetHP}Hp)").Source(source, UNKNOWN_SOURCE).Amount(change)
            .Damage(change).With("itemname", record.itemName);
    }

    protected virtual int HealAmount(ICombatUnit unit, int magnitude) => magnitude;

    private void Celebrate(EffectMessage message, int healed)
    {
        message.Post(null, spriteIcon.sprite, isSingleLine: true);
        // Goes to the base because this class's own PlayShow does nothing for instant effects; the
        // show gets the health regained, not the nominal amount.
        base.PlayShow(healed);
    }
}
