namespace Brindlemark.Game.Model.Items;

/// <summary>
/// The operations on a list of slots, be it the inventory, the storage, a party's bag or a pile of loot. Positions
/// are stable: a slot is blanked in place, never removed.
/// </summary>
public static partial class InventoryExtensionMethods
{
    public static bool IsInventorySlotEmpty(this List<ItemQuantity> slots, int position) =>
        position >= 0 && position < slots.Count && IsFree(slots[position]);

    public static bool hasFreeInventorySlot(this List<ItemQuantity> slots) => slots.Exists(IsFree);

    public static int FreeSlotsCount(this List<ItemQuantity> slots) => slots.Count(IsFree);

    public static int UsedSlotsCount(this List<ItemQuantity> slots) => slots.Count - slots.FreeSlotsCount();

    public static ItemQuantity? GetFreeInventorySlot(this List<ItemQuantity>? slots)
    {
        for (var position = 0; position < slots?.Count; position++)
        {
            var slot = slots[position] ??= new ItemQuantity();
            if (string.IsNullOrEmpty(slot.itemDetails?.itemName)) return slot;
            if (!slot.isEmpty) continue;

            slot.Empty();
            return slot;
        }

        return null;
    }

    /// <summary>
    /// Appends free slots up to a length and blanks spent ones. Trimming loses what the cut slots held.
    /// </summary>
    public static void PadInventory(this List<ItemQuantity> slots, int targetLength, bool trimExcess = false)
    {
        foreach (var slot in slots)
        {
            if (slot is { itemDetails: null } or { isEmpty: true }) slot.Empty();
        }

        while (slots.Count < targetLength) slots.Add(new ItemQuantity { internalIndex = slots.Count });
        while (trimExcess && slots.Count > targetLength)
        {
            Log.Warning($"<color=red>Invalid inventory detected. Removing item #{slots.Count - 1} "
                + $"with target number of {targetLength}</color>");
            slots.RemoveAt(slots.Count - 1);
        }
    }

    public static List<ItemQuantity> Clone(this List<ItemQuantity>? slots) =>
        slots?.ConvertAll(slot => slot is null ? null! : new ItemQuantity(slot.itemDetails?.Clone()!, slot.quantity))
            ?? [];

    public static void ShowQuantityList(this List<ItemQuantity> slots)
    {
        Log.Info($"{slots.Count} entries:");
        foreach (var (position, slot) in slots.Index())
        {
            var item = slot.itemDetails;
            Log.Info($"  #{position + 1} - {item.itemName} ({item.itemQualityInt}) x{slot.quantity}");
        }
    }

    private static bool IsFree(ItemQuantity? slot) => slot is null or { quantity: 0 };

    /// <summary>Whether a slot holds a real item; searches pass over all others, and over damaged entries.</summary>
    private static bool IsHeld(ItemQuantity? slot) => slot is { quantity: > 0, itemDetails.isEmpty: false };
}
