namespace Brindlemark.Game.Model.Combat;

/// <summary>Waits until the target has lost all that the potion on the belt would heal.</summary>
public sealed class HeroActionMatchItemTrigger : HeroActionTrigger
{
    public override bool sliderIsEnabled => false;

    /// <summary>
    /// The points of health that the belt's next item for the action heals or, if it is thrown, takes. When there is
    /// none, those of the first kind that the action uses, at most half of the hero's health.
    /// </summary>
    public static float CurrentActionValue(HeroData hero, HeroActionInstruction actionInstruction) =>
        (ItemOf(hero, actionInstruction), actionInstruction.heroAction) switch
        {
            ({ consumeEffects: [var record, ..] }, _) =>
                record.gameEffect?.QualityBasedEffectAmount(record.sourceItemQuality) ?? 0,
            ({ } item, _) => item.damage,
            (_, HeroUseBeltItemAction { itemToUse: [{ consumeEffects: [var effect, ..] }, ..] }) =>
                Math.Min(hero.maxHealth / 2f, effect.effectAmount),
            _ => 0,
        };

    public override bool TriggerConditionMet(
        HeroData hero, CombatantOrderedParticipant target, HeroActionInstruction instruction) =>
        ItemOf(hero, instruction) is { consumeEffects.Count: > 0 }
        && CurrentActionValue(hero, instruction) <= target.damageSuffered;

    protected override float InHealth(HeroData hero, HeroActionInstruction instruction) =>
        CurrentActionValue(hero, instruction);

    private static ItemInstance? ItemOf(HeroData hero, HeroActionInstruction instruction) =>
        instruction.heroAction?.UsedBeltItems(hero, 1).FirstOrDefault();
}
