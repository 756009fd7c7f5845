namespace Brindlemark.Game.Model.Items;

public sealed partial class ItemInstance
{
    /// <summary>Gives a hero who has just put the item on its attributes and its equip effects.</summary>
    public void Equip(HeroData equipper, EquipmentSlotType slotToEquip)
    {
        foreach (var effect in equipEffects)
        {
            if (Chance.Range(0, 101) > effect.effectFiringChance || effect.gameEffect is not { } asset) continue;

            equipper.AddEffectToTarget(ActiveEffectType.OngoingEffect, new ActiveEffect(
                asset.uid, asset.name, 100, asset.effectDurationUnit, asset.duration, asset.effectRepeatingUnit,
                effect.effectMagnitude, slotToEquip, uniqueItemInstanceId, effect.sourceItemQuality, templateUID,
                itemName, itemName, equipper.uniqueId));
        }

        // Last, since it is this rebuild of the hero that makes the effects count.
        BrindlemarkUtils.ApplyEquippedItemStatsToHero(equipper, this);
    }

    /// <summary>Why taking it would change nobody; one effect that works is enough.</summary>
    public Refusal? TakingRefusal(IGameEffectTarget consumer)
    {
        var refusals = consumeEffects.ConvertAll(effect => effect.gameEffect?.TakingRefusal(consumer, effect));
        return refusals.Contains(null) ? null : refusals.FirstOrDefault();
    }

    public void Consume(IGameEffectTarget consumer) => Consume(null, [consumer]);

    /// <summary>Fires the consume effects. Taking the item out of its slot is up to the caller.</summary>
    public void Consume(CombatSession? combatSession, List<IGameEffectTarget> targets)
    {
        foreach (var effect in consumeEffects.ToList())
        {
            if (effect.gameEffect is { } asset)
            {
                asset.ExecuteEffect(combatSession, targets, null, this, asset.receivingEffectCollection);
            }
        }
    }
}
