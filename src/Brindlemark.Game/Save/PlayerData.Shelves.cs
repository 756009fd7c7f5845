namespace Brindlemark.Game.Save;

public sealed partial class PlayerData
{
    public bool shopHasFreeSlot => GetFreeShopSlot() is not null;

    public int countShopAvailableSlots => shopInventory.Count(IsFree);

    public int countShopCollectableSlots =>
        shopInventory.Count(shelf => !IsFree(shelf) && shelf.secondsOnSale >= shelf.secondsToSell);

    public int countShopSlotsBeingSold =>
        shopInventory.Count(shelf => !IsFree(shelf) && shelf.secondsOnSale < shelf.secondsToSell);

    public int countShopSlotsOccupied => countShopSlotsBeingSold;

    /// <summary>Adds a shelf; the caller has charged its price.</summary>
    public void PurchaseShopSlot()
    {
        shopOwnedSlots++;
        AppendShelf();
    }

    /// <summary>
    /// Makes the list of shelves exactly that long. Goods on a shelf that goes are kept in the storage.
    /// </summary>
    public void PadShopInventoryToSize(int size)
    {
        if (shopInventory.Count < size)
            shopOwnedSlots = size;
        while (shopInventory.Count < size)
            AppendShelf();
        while (shopInventory.Count > Math.Max(size, 0))
        {
            if (!IsFree(shopInventory[^1]))
                storage.Add(new ItemQuantity
                {
                    itemDetails = shopInventory[^1].itemDetails, quantity = shopInventory[^1].quantity,
                });
            shopInventory.RemoveAt(shopInventory.Count - 1);
        }
    }

    public ShopInventoryData? GetFreeShopSlot() => shopInventory.Find(IsFree);

    /// <summary>Puts a copy of the item on the first free shelf. A shelf keeps no record of the experience.</summary>
    public bool AddInventoryToShop(
        ItemInstance item, int quantity, long unitPrice, int unitSellTime, long experiencePerItem)
    {
        if (GetFreeShopSlot() is not { } shelf)
            return false;
        shelf.quantity = quantity;
        shelf.itemDetails = item.Clone();
        shelf.pricePerItem = unitPrice;
        shelf.secondsOnSale = 0;
        shelf.secondsToSell = int.CreateSaturating((long)quantity * unitSellTime);
        return true;
    }

    /// <summary>Moves as many of the items as the slot holds onto a free shelf.</summary>
    public void MoveInventoryToShop(
        int inventoryIndex, int quantity, long unitPrice, int unitSellTime, long experiencePerItem)
    {
        var slot = inventory[inventoryIndex];
        if (slot.quantity < quantity)
        {
            Log.Error("Trying to sell more items than in inventory!");
            quantity = slot.quantity;
        }
        if (quantity > 0 && AddInventoryToShop(slot.itemDetails, quantity, unitPrice, unitSellTime, experiencePerItem))
            inventory.RemoveItemFromInventory(inventoryIndex, quantity);
    }

    /// <summary>False, with nothing changed, when the goods do not fit.</summary>
    public bool ReturnShopItemToInventory(ShopInventoryData shelf)
    {
        if (!IsFree(shelf) && (inventory.FreeSlotsCount() < inventory.countSlotsRequiredForItems([shelf])
            || !inventory.AddToInventory(shelf.itemDetails, shelf.quantity, false)))
        {
            return false;
        }
        shelf.Empty();
        return true;
    }

    /// <summary>Frees a shelf whose sale was collected.</summary>
    public void RemoveShopItem(int shelfIndex)
    {
        shopInventory[shelfIndex].quantity = 0;
        shopInventory[shelfIndex].itemDetails.itemName = "";
    }

    private static bool IsFree(ShopInventoryData shelf) =>
        shelf.quantity <= 0 || string.IsNullOrEmpty(shelf.itemDetails?.itemName);

    private void AppendShelf() =>
        shopInventory.Add(new ShopInventoryData { shopInventoryOrdinal = shopInventory.Count });
}
