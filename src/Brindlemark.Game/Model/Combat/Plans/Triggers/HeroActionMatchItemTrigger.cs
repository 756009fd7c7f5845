namespace Brindlemark.Game.Model.Combat;

/// <summary>Waits until the target has lost all that the potion on the belt would heal.</summary>
public sealed class HeroActionMatchItemTrigger : HeroActionTrigger
{
    public override bool sliderIsEnabled => false;

    /// <summary>
    /// The points of health that the belt's next item for the action heals, at most half of the hero's, or, if it is
    /// thrown, takes. When there is none, those of the first kind that the action uses.
    /// </summary>
    public static float CurrentActionValue(HeroData hero, HeroActionInstruction actionInstruction) =>
        ValueFor(hero.maxHealth, hero, actionInstruction);

    public override bool TriggerConditionMet(
        HeroData hero, CombatantOrderedParticipant target, HeroActionInstruction instruction) =>
        ItemOf(hero, instruction) is { consumeEffects.Count: > 0 }
        && ValueFor(target.maxHealth, hero, instruction) <= target.damageSuffered;

    protected override float InHealth(HeroData hero, HeroActionInstruction instruction) =>
        CurrentActionValue(hero, instruction);

    private static float ValueFor(int fullHealth, HeroData hero, HeroActionInstruction instruction) =>
        (ItemOf(hero, instruction), instruction.heroAction) switch
        {
            ({ consumeEffects: [{ gameEffect: { } effect } record, ..] }, _) =>
                InPoints(effect, effect.QualityBasedEffectAmount(record.sourceItemQuality), fullHealth),
            ({ } item, _) => item.damage,
            (_, HeroUseBeltItemAction { itemToUse: [{ consumeEffects: [var effect, ..] }, ..] }) =>
                InPoints(effect, effect.effectAmount, fullHealth),
            _ => 0,
        };

    // Whoever waited for all that a strong potion heals would be dead first.
    private static float InPoints(GameEffect effect, int amount, int fullHealth) =>
        Math.Min(fullHealth / 2f, effect is RestoreHealthEffect ? fullHealth * amount / 100f : amount);

    private static ItemInstance? ItemOf(HeroData hero, HeroActionInstruction instruction) =>
        instruction.heroAction?.UsedBeltItems(hero, 1).FirstOrDefault();
}
