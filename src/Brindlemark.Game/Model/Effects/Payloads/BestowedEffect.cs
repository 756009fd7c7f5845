namespace Brindlemark.Game.Model.Effects;

/// <summary>An effect that a quality band gives to a new item.</summary>
public sealed class BestowedEffect
{
    /// <summary>The item's list that receives it.</summary>
    public ActiveEffectType targetEffectCollection;

    /// <summary>In percent, with each hit.</summary>
    public int chanceOfFiring = 100;
    public GameEffect gameEffect = null!;

    public void BestowOnItem(ItemInstance item, int quality) => item.AddEffectToTarget(
        targetEffectCollection,
        new ActiveEffect(
            gameEffect.uid, gameEffect.displayEffectName, chanceOfFiring, gameEffect.effectDurationUnit,
            gameEffect.QualityBasedDuration(quality), gameEffect.effectRepeatingUnit,
            gameEffect.QualityBasedEffectAmount(quality), "", item.uniqueItemInstanceId, quality, item.templateUID,
            item.itemName));
}
