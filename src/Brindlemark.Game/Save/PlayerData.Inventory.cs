/*
 * Covers the bags, that is the inventory slots, together with searches that reach further. Slots
 * are addressed by position, so a used-up slot is emptied and stays in its place. looseItems joins
 * bags, shop shelves, storage, expedition loot and supplies, container items and worn gear; Has
 * adds what lies inside containers. The other searches each cover fewer places.
 */
namespace Brindlemark.Game.Save;

public sealed partial class PlayerData
{
    public int inventoryUsedSlotCount => inventory.UsedSlotsCount();

    /// <summary>
    /// Owned slots less used ones: 20 owned with 14 used leave 6.
    /// </summary>
    public int inventoryFreeSlotCount => inventoryOwnedSlots - inventoryUsedSlotCount;

    /// <summary>Every item that the player has outside of containers.</summary>
    internal IEnumerable<ItemInstance> looseItems => inventory.Concat(shopInventory).Concat(storage)
        .Concat(activeExpeditions.SelectMany(trip => trip.lootItems.Concat(trip.expeditionInventoryItems)))
        .Where(slot => !slot.isEmpty).Select(slot => slot.itemDetails)
        .Concat(openingContainers).Concat(heroes.SelectMany(hero => hero.wornItems));

    /// <summary>Adds a slot; the caller has charged its price.</summary>
    public void PurchaseInventorySlot()
    {
        // The number owned and the list grow together, or the count of free slots would no longer
        // fit the list.
        inventoryOwnedSlots++;
        // The index is read before the slot is added, so it equals the slot's position: the 21st
        // slot gets 20.
        inventory.Add(new ItemQuantity { internalIndex = inventory.Count });
    }

    /// <summary>
    /// The index must be that of an existing slot. False means that nothing was used up and the
    /// hero is unchanged.
    /// </summary>
    public bool ConsumeItemByHero(HeroData hero, int inventoryIndex)
    {
        var slot = inventory[inventoryIndex];
        // Asks for a positive quantity and an item that is not empty and whose template is usable;
        // a null anywhere on the way fails the match, too.
        if (slot is not { quantity: > 0, itemDetails: { isEmpty: false, itemTemplate.isUsable: true } item })
            return false;
        item.Consume(hero);
        // The item takes effect first and is counted off afterwards, since emptying the slot ends
        // its hold on the item.
        if (--slot.quantity <= 0)
            slot.Empty();
        return true;
    }

    public bool IsQuestItemInInventory(string questId, bool checkStorage) =>
        inventory.isQuestItemInInventory(questId) || (checkStorage && storage.isQuestItemInInventory(questId));

    /// <summary>
    /// Clears the bags and the storage alike, whereas IsQuestItemInInventory looks into storage
    /// only on request.
    /// </summary>
    public void RemoveQuestItemFromInventory(string questId, bool removeContainerIfFoundInside)
    {
        inventory.RemoveQuestItemFromInventory(questId, removeContainerIfFoundInside);
        storage.RemoveQuestItemFromInventory(questId, removeContainerIfFoundInside);
    }

    /// <summary>An item in the inventory or on a hero; storage, shelves and containers are not searched.</summary>
    public ItemInstance? GetItemByUID(string uniqueItemId)
    {
        // The bags come first; heroes are searched only when the item is not there.
        if (inventory.GetInventoryItemByUID(uniqueItemId) is { } item)
            return item;
        var wearer = heroes.Find(hero => EquippingUtils.IsItemEquippedByItemInstanceUID(hero, uniqueItemId));
        return wearer is null ? null : EquippingUtils.GetEquipmentById(wearer, uniqueItemId);
    }

    /// <summary>Whether there is one in the bags, on a shelf, on a hero, on the road or in a container.</summary>
    public bool Has(ItemTemplate kind) => looseItems.Concat(allContainedItems.Select(entry => entry.itemDetails))
        .Any(item => item.templateUID == kind.uid);

    /// <summary>
    /// Asks the list of tracked unique items, not the places where items lie.
    /// </summary>
    public bool UniqueItemAlreadyExists(string itemTemplateUID) =>
        uniqueItemsBeingTracked.Exists(tracked => tracked.itemDetails?.itemTemplate?.uid == itemTemplateUID);

    /// <summary>
    /// One line for each slot, numbered from 0 like the index that ConsumeItemByHero takes.
    /// </summary>
    public string ToInventoryString() => "Inventory\n---------" + string.Concat(inventory.Select((slot, index) =>
        slot.itemDetails is { isEmpty: false } item
            ? $"\n#{index}\tUID:{item.uniqueItemInstanceId}\tName:{item.itemName} Quality:{item.itemQualityInt} " +
              $"Qty:{slot.quantity} isGeneric:{item.isGeneric}"
            : $"\n#{index}\tEMPTY SLOT"));
}
