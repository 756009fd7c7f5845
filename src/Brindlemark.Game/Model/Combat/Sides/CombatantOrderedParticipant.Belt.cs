namespace Brindlemark.Game.Model.Combat;

// What a hero took from the belt during the fight.
public sealed partial class CombatantOrderedParticipant
{
    public void AddUsedItem(EquipmentSlotType slot, ItemInstance item, int quantityUsed)
    {
        itemsConsumedOrLost.Add(new ConsumedItem { sourceSlot = slot, item = item });
        if (usedItems.Find(used => used.templateUID == item.templateUID) is { } row)
            row.quantity += quantityUsed;
        else
            usedItems.Add(new(item.templateUID, item.itemTemplate?.itemName ?? item.itemName, quantityUsed));
    }

    public void AddBeltItemToRecoverAfterCombat(ItemInstance item) => beltItemsToRecover.Add(item);

    /// <summary>Puts back what was picked up again. What finds no pocket is not lost but goes into the bag.</summary>
    public void RecoverBeltItems()
    {
        if (heroData is not { } hero)
            return;

        foreach (var item in beltItemsToRecover)
        {
            var pocket = hero.FirstEmptyBeltSlot;
            if (pocket == EquipmentSlotType.Belt || !EquippingUtils.EquipItemIntoSlots(hero, item, [pocket]))
            {
                Log.Error("THIS SHOULD NEVER HAPPEN THAT NO BELT SLOT IS AVAILABLE AFTER USING A BELT SLOT ITEM!");
                hero.currentInventory.AddOrPutInStorage(item, 1);
            }
        }

        beltItemsToRecover.Clear();
    }

    /// <summary>Undoes the use of items, for a fight that is called off.</summary>
    public void RecoverUsedItems()
    {
        if (heroData is not { } hero)
            return;

        Log.Info("RECOVERING USED ITEMS???");
        foreach (var used in itemsConsumedOrLost)
        {
            if (BeltUse.PocketFor(hero, used.sourceSlot) is not { } pocket
                || !EquippingUtils.EquipItemIntoSlots(hero, used.item, [pocket]))
            {
                hero.currentInventory.AddOrPutInStorage(used.item, 1);
            }
        }

        itemsConsumedOrLost.Clear();
    }
}
