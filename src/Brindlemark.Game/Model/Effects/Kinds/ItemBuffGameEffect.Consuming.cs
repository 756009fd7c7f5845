using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Model.Effects;

public sealed partial class ItemBuffGameEffect
{
    /// <summary>Leaves the list of consumables and asks which item the one at this place is to be used on.</summary>
    public void SelectItemTargetForActorConsumingItem(IGameEffectTarget consumer, int inventoryIndex)
    {
        GameManager.instance.Leave(GameState.ChooseItemToConsume);
        var hero = consumer as HeroData;
        var supplies = hero?.accessableInventory ?? ((CrafterData)consumer).accessableInventory;
        var consumable = supplies[inventoryIndex].itemDetails;
        var eligible = hero is null
            ? targetItemFilter.GetItemSelection((CrafterData)consumer, [this])
            : targetItemFilter.GetItemSelection(hero, [this]);
        var entries = eligible.Select(EntryFor).ToList();
        consumer.PreprocessUsableItemListForEffect(entries, this);

        ChooseItem.OnRequestDisplayItems?.Invoke(
            GameState.ChooseItemToConsume, ItemSelectionHeading, entries, HandleChosen, HandleInspected,
            emptyText: noItemsAvailableMessage);

        ItemInstance? Worn(int entry) =>
            hero is null ? null : EquippingUtils.GetEquipmentById(hero, entries[entry].uniqueItemInstanceId);

        ItemInstance? Chosen(int entry) =>
            Worn(entry) ?? supplies.GetInventoryItemByUID(entries[entry].uniqueItemInstanceId);

        void HandleInspected(int entry)
        {
            if (Chosen(entry) is { } item)
                QuickView.instance.Show(item, true, false);
        }

        void HandleChosen(int entry)
        {
            var isWorn = Worn(entry) is not null;
            if (Chosen(entry) is { } item && Enchant(item, consumer, consumable, isWorn))
            {
                SpendCharge(supplies, inventoryIndex);
                if (isWorn)
                {
                    hero!.RecalculateHeroDetails(null, false, false);
                    hero.Refresh();
                }
            }
            GameManager.instance.Leave(GameState.ChooseItemToConsume);
        }
    }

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

    private static ChooseItemEntryData EntryFor(ItemSelectionResult result, int position)
    {
        var item = result.itemInstance;
        return new ChooseItemEntryData(item)
        {
            itemTemplateName = item.templateDisplayName,
            itemNotAvailableReason = item.plainTypeWithQuality,
            vanillaDescription = item.GetComparisonDisplayDetails(null),
            hasEffects = item.activeEffects.Count + item.attackEffects.Count + item.equipEffects.Count > 0,
            listIndex = position,
            playerInventoryIndex = result.inventoryIndex < 0 ? position : result.inventoryIndex,
        };
    }
}
