namespace Brindlemark.Game.Model.Effects;

public sealed partial class ItemBuffGameEffect
{
    /// <summary>Puts the deployed effect on the item for as long as this buff says, or tells why not.</summary>
    private bool Enchant(ItemInstance item, IGameEffectTarget consumer, ItemInstance consumable, bool isWorn)
    {
        var lasts = QualityBasedDuration(consumable.itemQualityInt);
        var record = !gameEffectToDeploy.WouldChange(item, receivingEffectCollection, 0, lasts)
            ? null
            : gameEffectToDeploy.ExecuteEffect(
                null, [item], consumer as IGameUnit, consumable, receivingEffectCollection, isWorn,
                overrideDuration: lasts, suppressAnnouncement: true);
        if (record is null)
        {
            var refusal = new EffectMessage(combatLogCannotStackMessage).Target(item)
                .With("targettemplatename", item.itemTemplateName).Source(consumer as IGameUnit);
            DisplayErrorMessage.Request($"{refusal}", 2);
            return false;
        }

        PlayApplySound();
        (record.effectDurationUnit, record.effectDuration) = (effectDurationUnit, lasts);
        RealtimeEffectManager.AddToTracking(record);
        return true;
    }

    private static void SpendCharge(List<ItemQuantity> supplies, int inventoryIndex)
    {
        var consumable = supplies[inventoryIndex].itemDetails;
        if (--consumable.charges > 0)
            return;
        FloatingIconText.ShowFloatingIconText(consumable.sprite, $"{consumable.itemName} was consumed", false, false);
        supplies.RemoveItemFromInventory(inventoryIndex, 1);

        // A stack is one record for all its pieces: the next piece starts with its own full charges.
        if (supplies[inventoryIndex].quantity > 0)
            consumable.charges = consumable.itemTemplate?.maxNumberOfCharges ?? 0;
    }
}
