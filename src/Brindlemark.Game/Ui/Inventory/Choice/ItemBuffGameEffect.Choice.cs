/*
 * Runs the second step of using a consumable on an item. It leaves the consumables list, gathers
 * the items the effect's filter accepts and shows them through ChooseItem. A choice tries to
 * enchant the item and, if that works, spends a charge and refreshes the hero who wears it. The
 * local functions share the entries list with the screen, which sorts it, so a position is valid
 * for both.
 */
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Model.Effects;

public sealed partial class ItemBuffGameEffect
{
    /// <summary>Leaves the list of consumables and asks which item the one at this place is to be used on.</summary>
    public void SelectItemTargetForActorConsumingItem(IGameEffectTarget consumer, int inventoryIndex)
    {
        // The request below pushes the same state again, so the old one has to go first.
        GameManager.instance.Leave(GameState.ChooseItemToConsume);
        var hero = consumer as HeroData;
        // A consumer that is no hero must be a CrafterData, or the cast throws.
        var supplies = hero?.accessableInventory ?? ((CrafterData)consumer).accessableInventory;
        // The index is used again in HandleChosen to spend the charge, so the inventory must keep
        // its order while the list is open.
        var consumable = supplies[inventoryIndex].itemDetails;
        var eligible = hero is null
            ? targetItemFilter.GetItemSelection((CrafterData)consumer, [this])
            : targetItemFilter.GetItemSelection(hero, [this]);
        // A real list is needed, as it is preprocessed, sorted in place and later indexed by the
        // callbacks.
        var entries = eligible.Select(EntryFor).ToList();
        consumer.PreprocessUsableItemListForEffect(entries, this);

        ChooseItem.OnRequestDisplayItems?.Invoke(
            GameState.ChooseItemToConsume, ItemSelectionHeading, entries, HandleChosen, HandleInspected,
            emptyText: noItemsAvailableMessage);

        // Only heroes wear equipment, so for a crafter the search goes straight to the inventory.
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
            // Found out before enchanting, as Enchant needs it and the refresh below depends on
            // it.
            var isWorn = Worn(entry) is not null;
            if (Chosen(entry) is { } item && Enchant(item, consumer, consumable, isWorn))
            {
                // Reached only when Enchant returns true; an item that is missing or refused costs
                // no charge.
                SpendCharge(supplies, inventoryIndex);
                if (isWorn)
                {
                    hero!.RecalculateHeroDetails(null, false, false);
                    hero.Refresh();
                }
            }
            // Runs after a failed attempt too, so the list closes either way.
            GameManager.instance.Leave(GameState.ChooseItemToConsume);
        }
    }

    /// <summary>
    /// The entry keeps the inventory index if there is one. A negative index is replaced by the
    /// position, so -1 at position 3 becomes 3; ChooseItemEntry would otherwise take an item
    /// without quality and quantity for a mere recipe. The position is the one before sorting.
    /// </summary>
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
