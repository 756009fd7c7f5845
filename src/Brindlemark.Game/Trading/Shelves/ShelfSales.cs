namespace Brindlemark.Game.Trading;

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

    /// <summary>Books a sold shelf and empties it. The caller pays the gold that is returned.</summary>
    public static long Collect(ShopInventoryData shelf)
    {
        if (!shelf.IsSold)
            return 0;
        var (item, takings) = (shelf.itemDetails, shelf.Takings);
        Game.GetItemTemplateHistoryByUID(item.templateUID).RecordSoldInShop(shelf.quantity, shelf.pricePerItem);
        Game.shopRevenue += takings;
        GameEventManager.RaiseItemShopInShopEvent(item, shelf.quantity, takings);
        if (item.itemTemplate is { isContainer: true })
            Game.RemoveAllFromContainer(item.uniqueItemInstanceId);
        Game.RemoveShopItem(Game.shopInventory.IndexOf(shelf));
        return takings;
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
