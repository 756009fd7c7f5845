namespace Brindlemark.Game.Model.Items;

/// <summary>Somebody who wears items. An item that fills two slots sits in both.</summary>
public interface IEquipper
{
    string equipperName { get; }

    /// <summary>One record per kind of slot, in the order of the kinds.</summary>
    List<EquipmentSlotItem> availableEquipmentSlots { get; set; }
    bool hasEmptyBeltSlot { get; }
    bool hasTwoHandedWeapon { get; }
    bool isEmptyHanded { get; }
    int beltSlotsAvailable { get; }

    /// <summary>The first empty usable pocket, or <see cref="EquipmentSlotType.Belt"/> when there is none.</summary>
    EquipmentSlotType FirstEmptyBeltSlot { get; }
    List<EquipmentSlotType> emptyBeltSlots { get; }

    /// <summary>The list that items are equipped from and go back to.</summary>
    List<ItemQuantity> accessableInventory { get; }

    List<EquipmentSlotItem> GetEquipmentSlotsByType(List<EquipmentSlotType> slotTypes);

    ItemInstance? BeltItemToBeUsedByUID(string templateUID, bool removeItem);

    EquipmentSlotItem? FindSlotItemByItemInstanceUID(string uniqueItemInstanceId);

    EquipmentSlotItem? GetSlotByType(EquipmentSlotType slotType);

    GameAttributes GetAttributesDueToEquipmentSlots(List<EquipmentSlotType> slotTypes);

    /// <summary>
    /// Takes the item with this id out of every slot, with its effects and attributes; true if it was worn.
    /// </summary>
    bool UnEquipItem(ItemInstance item);
}
