/*
 * Takes items out of a list of slots by position, by equality, by unique id or by quest. The first
 * three end in the overload that takes a position, which lowers the quantity and blanks a spent
 * slot in place, so other positions stay valid. Quest removal blanks whole slots itself and leaves
 * changes inside containers to PlayerData. It shares CarriesQuestItem with the quest query, so
 * both agree on what counts.
 */
namespace Brindlemark.Game.Model.Items;

public static partial class InventoryExtensionMethods
{
    public static void RemoveItemFromInventory(this List<ItemQuantity> slots, int position, int amount)
    {
        if (position < 0 || position >= slots.Count)
        {
            Log.Warning($"Inventory ordinal value of {position} is not valid with inventory size of {slots.Count}");
            return;
        }

        var slot = slots[position];
        slot.quantity -= amount;
        // Taking 5 from a stack of 3 leaves -2, which counts as empty, and Empty sets it back to 0
        // with a blank item. The caller is not told of the shortfall.
        if (slot.isEmpty) slot.Empty();
    }

    /// <summary>Takes from the first equal stack only, even when that holds fewer.</summary>
    public static void RemoveItemFromInventory(this List<ItemQuantity> slots, ItemInstance item, int amount)
    {
        // A generic quest item equals nothing, not even itself, and must still be removable.
        var position =
            slots.FindIndex(slot => IsHeld(slot) && (slot.itemDetails == item || slot.itemDetails.Equals(item)));
        if (amount > 0 && position >= 0) slots.RemoveItemFromInventory(position, amount);
    }

    /// <summary>
    /// All or nothing: the stack must hold the full amount, otherwise nothing is taken and the
    /// result is false.
    /// </summary>
    public static bool RemoveItemFromInventory(this List<ItemQuantity> slots, string uniqueItemId, int amount)
    {
        var position = slots.FindIndex(slot =>
            IsHeld(slot) && slot.itemDetails.uniqueItemInstanceId == uniqueItemId && slot.quantity >= amount);
        if (position >= 0) slots.RemoveItemFromInventory(position, amount);
        return position >= 0;
    }

    /// <summary>Removes a quest's items, also from inside containers, or those containers with them.</summary>
    public static bool RemoveQuestItemFromInventory(
        this List<ItemQuantity> slots, string questId, bool removeContainerIfFoundInside)
    {
        var carriers = slots.FindAll(slot => CarriesQuestItem(slot, questId));
        foreach (var slot in carriers)
        {
            // Kept in a local because Empty puts a new blank item into the slot.
            var item = slot.itemDetails;
            if (item.questId == questId)
            {
                slot.Empty();
            }
            else if (removeContainerIfFoundInside)
            {
                PlayerData.instance.RemoveAllFromContainer(item.uniqueItemInstanceId);
                slot.Empty();
            }
            else
            {
                // FindAll copies the matches first, so removing entries from the container cannot
                // disturb this loop.
                foreach (var entry in item.containerContents.FindAll(entry => entry.itemDetails.questId == questId))
                {
                    PlayerData.instance.RemoveItemFromContainer(
                        item.uniqueItemInstanceId, entry.itemDetails.uniqueItemInstanceId, 1);
                }
            }
        }

        return carriers.Count > 0;
    }

    public static bool isQuestItemInInventory(this List<ItemQuantity> slots, string questId) =>
        slots.Exists(slot => CarriesQuestItem(slot, questId));

    /// <summary>
    /// Looks one level deep, not into containers within containers. The length test stops an empty
    /// id from matching items whose questId is empty as well.
    /// </summary>
    private static bool CarriesQuestItem(ItemQuantity slot, string questId) =>
        questId.Length > 0 && IsHeld(slot)
        && (slot.itemDetails.questId == questId
            || (IsContainer(slot)
                && slot.itemDetails.containerContents.Exists(entry => entry.itemDetails.questId == questId)));

    private static bool IsContainer(ItemQuantity slot) => slot.itemDetails.itemTemplate is { isContainer: true };
}
