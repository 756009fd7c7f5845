namespace Brindlemark.Game.Model.Trading;

/// <summary>The clock of the shelves, and the books that are kept when one is collected, cleared or bought.</summary>
public static class ShelfSales
{
    /// <summary>The shelf under the player's finger, whose clock stands still.</summary>
    public static ShopInventoryData? heldShelf;

    private static PlayerData Game => PlayerData.instance;

    /// <summary>Lets a second pass on every shelf; true when one has sold in it.</summary>
    public static bool Tick(float sellingSpeed)
    {
        var hasSold = false;
        foreach (var shelf in Game.shopInventory)
        {
            if (!shelf.IsSelling || shelf == heldShelf)
                continue;
            shelf.secondsOnSale = Math.Max(0, shelf.secondsOnSale) + sellingSpeed;
            hasSold |= shelf.IsSold;
        }
        return hasSold;
    }

    /// <summary>Enters a sold shelf in the books; its gold is the caller's to pay.</summary>
    public static void Book(ShopInventoryData shelf)
    {
        var item = shelf.itemDetails;
        Game.GetItemTemplateHistoryByUID(item.templateUID).RecordSoldInShop(shelf.quantity, shelf.pricePerItem);
        Game.shopRevenue += shelf.Takings;
        GameEventManager.RaiseItemShopInShopEvent(item, shelf.quantity, shelf.Takings);
        MissionBoard.Assess();
    }

    /// <summary>Frees a shelf that has been booked; a container takes its contents with it.</summary>
    public static void Clear(ShopInventoryData shelf)
    {
        if (shelf.itemDetails.itemTemplate is { isContainer: true })
            Game.RemoveAllFromContainer(shelf.itemDetails.uniqueItemInstanceId);
        Game.RemoveShopItem(Game.shopInventory.IndexOf(shelf));
    }

    public static bool HasRoomToTakeBack(ShopInventoryData shelf) =>
        Game.inventory.FreeSlotsCount() >= Game.inventory.countSlotsRequiredForItems([shelf]);

    /// <summary>Buys the next shelf; false when the gold does not reach.</summary>
    public static bool TryBuyShelf(long price)
    {
        if (Game.gold < price)
            return false;
        Game.gold -= price;
        Game.PurchaseShopSlot();
        AnalyticsUtils.RecordShopSlotPurchase(price);
        return true;
    }
}
