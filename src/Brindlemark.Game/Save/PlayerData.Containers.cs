/*
 * Keeps the contents of all containers in one flat list, containedItems, where each entry names
 * its container by containerID, so every operation is a filter over that list. Items are told
 * apart by uniqueItemInstanceId, which Holds compares. The containers that are items themselves
 * stand in a second list, openingContainers, and neither list is updated when the other changes.
 */
namespace Brindlemark.Game.Save;

public sealed partial class PlayerData
{
    private const int ENTRIES_PER_CONTAINER = 4;

    /// <summary>A new list of the stored entries themselves: changing their quantity changes the contents.</summary>
    public List<ItemQuantity> GetContainerContents(string containerID) =>
        containedItems.FindAll(entry => entry.containerID == containerID);

    /// <summary>Stacks the item or gives it an entry of its own; false when the container is full.</summary>
    public bool AddItemToContainer(string containerID, ItemInstance item, int quantityToAdd)
    {
        var contents = GetContainerContents(containerID);
        // Only generic items look for an entry to stack on; any other item gets -1 here and so
        // takes an entry of its own.
        var match = item.isGeneric ? contents.FindIndex(entry => Holds(entry, item.uniqueItemInstanceId)) : -1;
        if (match >= 0 && item.Equals(contents[match].itemDetails))
        {
            contents[match].quantity += quantityToAdd;
            return true;
        }
        if ((match >= 0 ? match + 1 : contents.Count) >= ENTRIES_PER_CONTAINER)
            return false;
        // The id is taken by an entry whose details differ, so the caller's item itself is
        // renamed, say from "gem" to "gem_alt". Without this, a removal by id could hit the wrong
        // entry.
        if (match >= 0)
            item.uniqueItemInstanceId += "_alt";
        containedItems.Add(new ItemQuantity
        {
            itemDetails = item, quantity = quantityToAdd, containerID = containerID,
        });
        return true;
    }

    public bool ContainerHasQuestItem(string containerID) =>
        containedItems.Exists(entry => entry.containerID == containerID && entry.itemDetails is { isQuestItem: true });

    public void RemoveItemFromContainer(string containerID, string itemInstanceUID, int quantity)
    {
        // Takes from the first entry with this id and does nothing when there is none.
        var entry = containedItems.Find(entry => entry.containerID == containerID && Holds(entry, itemInstanceUID));
        // The quantity is lowered before it is tested: 5 less 3 leaves an entry of 2, while 2 less
        // 2, or 2 less 9, drops the entry. The caller is not told of a shortfall.
        if (entry is not null && (entry.quantity -= quantity) <= 0)
            containedItems.Remove(entry);
    }

    public void RemoveAllFromContainer(string containerID) =>
        containedItems.RemoveAll(entry => entry.containerID == containerID);

    /// <summary>Drops the contents of every container that is not named.</summary>
    public void RemoveAllFromOutsideList(IEnumerable<string> validContainerIDs)
    {
        // An empty list of valid ids empties every container.
        var valid = validContainerIDs.ToHashSet();
        containedItems.RemoveAll(entry => !valid.Contains(entry.containerID));
    }

    public ItemInstance? GetOpeningContainerById(string uniqueItemId) =>
        openingContainers.Find(container => container.uniqueItemInstanceId == uniqueItemId);

    /// <summary>
    /// Takes away only the container item; entries with its contents stay until one of the
    /// RemoveAll methods drops them.
    /// </summary>
    public void RemoveOpeningContainer(string uniqueItemId)
    {
        var index = openingContainers.FindIndex(container => container.uniqueItemInstanceId == uniqueItemId);
        if (index >= 0)
            openingContainers.RemoveAt(index);
    }

    /// <summary>What lies in any container.</summary>
    internal List<ItemQuantity> allContainedItems => containedItems;

    private static bool Holds(ItemQuantity entry, string uniqueItemId) =>
        entry.itemDetails?.uniqueItemInstanceId == uniqueItemId;
}
