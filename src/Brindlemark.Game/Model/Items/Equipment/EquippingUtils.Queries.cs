/*
 * Answers questions about what an IEquipper wears and only reads its slots. Lookups by kind go
 * through GetEquipmentSlotItemByType, on which GetItemInSlot and then IsEmpty are built; lookups
 * by item id go through SlotHolding. A slot whose item is itself empty counts as empty, so item
 * lookups give null or a real item. EquipItemForHero and its helpers use these answers to pick
 * target slots.
 */
namespace Brindlemark.Game.Model.Items;

public static partial class EquippingUtils
{
    public static EquipmentSlotItem? GetEquipmentSlotItemByType(IEquipper holder, EquipmentSlotType slotType)
    {
        var slot = holder.availableEquipmentSlots.Find(slot => slot.slotType == slotType);
        // A holder without such a slot is reported but not stopped: the caller still gets null and
        // must allow for it.
        if (slot is null) Log.Warning($"<color=red>You asked for a non-existant slot type of '{slotType}'?</color>");
        return slot;
    }

    /// <summary>
    /// The position is an index into the holder's list, which matches the enum's numbers only while
    /// that list keeps one record per kind in order. A negative or too large position gives null.
    /// </summary>
    public static EquipmentSlotItem? GetEquipmentSlotItemByOrdinal(IEquipper holder, int position) =>
        holder.availableEquipmentSlots.ElementAtOrDefault(position);

    /// <summary>
    /// The result follows the holder's slot order, not that of the request, and kinds the holder
    /// lacks drop out without a warning.
    /// </summary>
    public static List<EquipmentSlotItem> GetEquipmentSlotsByType(
        IEquipper holder, List<EquipmentSlotType> slotTypes) =>
        holder.availableEquipmentSlots.FindAll(slot => slotTypes.Contains(slot.slotType));

    public static ItemInstance? GetItemInSlot(IEquipper holder, EquipmentSlotType slotType) =>
        GetEquipmentSlotItemByType(holder, slotType) is { isEmpty: false } slot ? slot.item : null;

    /// <summary>
    /// Items come in the order of the request, and one that fills both weapon slots appears twice,
    /// so callers that count pieces must drop duplicates.
    /// </summary>
    public static List<ItemInstance> GetItemsInSlots(IEquipper holder, List<EquipmentSlotType> slotTypes) =>
        [.. slotTypes.Select(type => GetItemInSlot(holder, type)).OfType<ItemInstance>()];

    /// <summary>
    /// A minimum of zero or less answers false. With two of three slots empty, a minimum of 2
    /// passes and 3 fails.
    /// </summary>
    public static bool areSlotsEmpty(IEquipper holder, List<EquipmentSlotType> slotTypes, int minimumNumber) =>
        minimumNumber > 0 && slotTypes.Count(type => IsEmpty(holder, type)) >= minimumNumber;

    public static bool isEmptyHanded(IEquipper holder) =>
        IsEmpty(holder, EquipmentSlotType.WeaponRight) && IsEmpty(holder, EquipmentSlotType.WeaponLeft);

    /// <summary>The first empty usable pocket, or the belt itself when there is none.</summary>
    public static EquipmentSlotType FirstEmptyBeltSlot(IEquipper holder) =>
        beltSlots.Take(holder.beltSlotsAvailable).FirstOrDefault(type => IsEmpty(holder, type), EquipmentSlotType.Belt);

    /// <summary>Every empty pocket, usable or not.</summary>
    public static List<EquipmentSlotType> emptyBeltSlots(IEquipper holder) =>
        beltSlots.FindAll(type => IsEmpty(holder, type));

    public static bool HasBeltItemByTemplateUID(IEquipper holder, string templateUID) =>
        holder.BeltItemToBeUsedByUID(templateUID, false) is not null;

    /// <summary>The slot that holds the item with this id; -1 when none does.</summary>
    public static EquipmentSlotType FindSlotWhereItemEquipped(IEquipper holder, string uniqueItemInstanceId) =>
        SlotHolding(holder, uniqueItemInstanceId)?.slotType ?? (EquipmentSlotType)(-1);

    /// <summary>
    /// Unlike the overload that takes an id, a miss gives WeaponRight, a real slot, so the answer
    /// alone does not prove that the item is worn.
    /// </summary>
    public static EquipmentSlotType FindSlotWhereItemEquipped(IEquipper holder, ItemInstance item)
    {
        if (SlotHolding(holder, item.uniqueItemInstanceId) is { } slot) return slot.slotType;

        Log.Error($"Unable to find the slot where item is equipped with instanceID={item.uniqueItemInstanceId}");
        return EquipmentSlotType.WeaponRight;
    }

    public static bool IsItemEquippedByTemplateUID(IEquipper holder, string templateUID) =>
        holder.availableEquipmentSlots.Exists(slot => !slot.isEmpty && slot.item.templateUID == templateUID);

    public static bool IsItemEquippedByItemInstanceUID(IEquipper holder, string uniqueItemInstanceId) =>
        SlotHolding(holder, uniqueItemInstanceId) is not null;

    public static ItemInstance? GetEquipmentById(IEquipper holder, string uniqueItemInstanceId) =>
        SlotHolding(holder, uniqueItemInstanceId)?.item;

    public static bool IsItemEquipped(IEquipper holder, ItemTemplateRequirement requiredItem) =>
        holder.availableEquipmentSlots.Exists(slot => !slot.isEmpty && requiredItem.MeetsRequirement(slot.item));

    public static GameAttributes GetAttributesDueToEquipment(IEquipper holder) =>
        GetAttributesDueToEquipmentSlots(holder, [.. Enum.GetValues<EquipmentSlotType>()]);

    /// <summary>The sum is taken per slot, so an item that fills two counts twice.</summary>
    public static GameAttributes GetAttributesDueToEquipmentSlots(IEquipper holder, List<EquipmentSlotType> slotTypes)
    {
        var sum = new GameAttributes();
        GetItemsInSlots(holder, slotTypes).ForEach(item => sum.AddAttributes(item, true, true));
        return sum;
    }

    /// <summary>
    /// A kind the holder has no slot for counts as empty too, whereas EquipItemIntoSlots refuses
    /// it.
    /// </summary>
    private static bool IsEmpty(IEquipper holder, EquipmentSlotType type) => GetItemInSlot(holder, type) is null;

    /// <summary>
    /// An item that sits in two slots is reported by the earlier one in the holder's list.
    /// </summary>
    private static EquipmentSlotItem? SlotHolding(IEquipper holder, string id) =>
        holder.availableEquipmentSlots.Find(slot => !slot.isEmpty && slot.item.uniqueItemInstanceId == id);
}
