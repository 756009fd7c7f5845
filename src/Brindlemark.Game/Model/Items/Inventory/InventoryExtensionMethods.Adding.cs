namespace Brindlemark.Game.Model.Items;

public static partial class InventoryExtensionMethods
{
    public static bool CanAddItemToInventory(this List<ItemQuantity> slots, ItemInstance item, int numberOfItems = 1) =>
        slots.FreeSlotsCount() >= (item.isGeneric ? Math.Min(1, numberOfItems) : numberOfItems)
        || slots.isItemInstanceInList(item);

    /// <summary>Joins an equal stack or takes a free slot. A reversible addition is not announced.</summary>
    public static bool AddToInventory(
        this List<ItemQuantity> slots, ItemInstance item, int quantity = 1, bool isReversible = false)
    {
        if (slots.FindInventoryOrdinal(item) is >= 0 and var position)
        {
            slots[position].quantity += quantity;
        }
        else
        {
            if (!slots.hasFreeInventorySlot() || slots.GetFreeInventorySlot() is not { } slot) return false;
            (slot.itemDetails, slot.quantity) = (item, quantity);
        }

        if (!isReversible) GameEventManager.RaiseItemAddedToInventoryEvent(item, quantity);
        return true;
    }

    /// <summary>False when there was no room: then the items are in the storage, and the player was told.</summary>
    public static bool AddOrPutInStorage(this List<ItemQuantity> slots, ItemInstance item, int quantity)
    {
        var hasRoom = slots.Stow(item, quantity);
        AnnounceStowed(item, quantity, hasRoom);
        return hasRoom;
    }

    /// <summary>The same before anybody hears of it; <see cref="AnnounceStowed"/> has to follow.</summary>
    public static bool Stow(this List<ItemQuantity> slots, ItemInstance item, int quantity)
    {
        if (slots.AddToInventory(item, quantity, isReversible: true)) return true;

        for (var i = 0; i < quantity; i++) PlayerData.instance.storage.AddItemToStorage(item);
        return false;
    }

    public static void AnnounceStowed(ItemInstance item, int quantity, bool hasRoom)
    {
        if (hasRoom)
        {
            GameEventManager.RaiseItemAddedToInventoryEvent(item, quantity);
            return;
        }

        var noun = item.itemTemplate?.NameFor(quantity);
        FloatingIconText.ShowFloatingIconText(
            FloatingIconText.STORAGE_SPRITE, $"No room! {quantity} {noun} put in storage", false, false);
    }

    /// <summary>Adds one item to a list that grows as needed, and so never refuses.</summary>
    public static void AddItemToStorage(this List<ItemQuantity> storage, ItemInstance item)
    {
        var slot = storage.Find(entry => entry?.itemDetails is { } held
            && (string.IsNullOrEmpty(held.templateUID) || (item.isGeneric && held.Equals(item))));
        if (slot is null) storage.Add(new ItemQuantity(item, 1));
        else if (slot.itemDetails.isEmpty) (slot.itemDetails, slot.quantity) = (item, 1);
        else slot.quantity++;
    }

    public static bool CanAddContainerContentsToInventory(this List<ItemQuantity> slots, List<ItemQuantity> contents) =>
        slots.FreeSlotsCount() >= contents.Count(entry =>
            !(entry.itemDetails.itemTemplate is { isGeneric: true } && slots.isItemInstanceInList(entry.itemDetails)));

    /// <summary>How many slots it takes to put these items back: one for each that joins no stack.</summary>
    public static int countSlotsRequiredForItems(this List<ItemQuantity> slots, List<ItemQuantity> items) =>
        items.Count(entry => !IsFree(entry) && !slots.isItemInstanceInList(entry.itemDetails));

    /// <summary>
    /// Moves all of a container's contents into the list or none of them, and gives the contents when they fitted.
    /// </summary>
    public static List<ItemQuantity>? OpenContainerOrDisplayError(
        this List<ItemQuantity> slots, ItemInstance? container, bool rollBackRegardless = false)
    {
        if (container is null)
        {
            Log.Error("InventoryExtensionMethods(OpenContainerOrDisplayError): "
                + "Opening Container ItemInstance is null!");
            return null;
        }

        var contents = container.containerContents;
        if (!slots.CanAddContainerContentsToInventory(contents))
        {
            ShowNoSpaceError();
            return null;
        }

        var added = contents.TakeWhile(entry => slots.CanAddItemToInventory(entry.itemDetails, entry.quantity)
            && slots.AddToInventory(entry.itemDetails, entry.quantity, isReversible: true)).ToList();
        var isComplete = added.Count == contents.Count;
        if (!isComplete || rollBackRegardless)
        {
            added.ForEach(entry => slots.RemoveItemFromInventory(entry.itemDetails, entry.quantity));
        }
        else
        {
            PlayerData.instance.RemoveAllFromContainer(container.uniqueItemInstanceId);
            if (slots == PlayerData.instance.inventory)
                added.ForEach(entry =>
                    GameEventManager.RaiseItemAddedToInventoryEvent(entry.itemDetails, entry.quantity));
        }

        if (isComplete) return contents;

        ShowNoSpaceError();
        return [];
    }

    private static void ShowNoSpaceError() =>
        DisplayErrorMessage.Request(DisplayErrorMessage.INVENTORY_NOT_ENOUGH_SPACE);
}
