namespace Brindlemark.Game.Model.Items;

/// <summary>Buying a place in the bags, throwing things away, and fetching what waits in the storage.</summary>
public static class BagRules
{
    public static Refusal? BuyPlace()
    {
        var (player, price) = (PlayerData.instance, GameManager.instance.priceNextInventorySlot);
        if (player.gold < price)
            return new(DisplayErrorMessage.NOT_ENOUGH_GOLD);

        player.gold -= price;
        player.PurchaseInventorySlot();
        AnalyticsUtils.RecordInventorySlotPurchase(price);
        return null;
    }

    public static Refusal? DiscardRefusal(ItemInstance item) =>
        Refusal.When(item.isQuestItem, DisplayErrorMessage.INVENTORY_CANNOT_DISCARD_QUEST_ITEM, Refusal.LONG)
        ?? Refusal.When(
            item.containsQuestItem, DisplayErrorMessage.INVENTORY_CANNOT_SELL_QUEST_ITEM_CONTAINER, Refusal.LONG);

    /// <summary>
    /// Throws a stack away for good, with all that is inside; only for one without a <see cref="DiscardRefusal"/>.
    /// </summary>
    public static void Discard(ItemQuantity stack)
    {
        LootSystem.Discard([stack]);
        stack.Empty();
    }

    /// <summary>
    /// Moves the first stack of the overflow storage into the bags; false when there is none, or no room for it.
    /// </summary>
    public static bool FetchFromStorage()
    {
        var (storage, bags) = (PlayerData.instance.storage, PlayerData.instance.inventory);
        storage.RemoveAll(stack => stack.isEmpty);
        if (storage is not [var first, ..] || !bags.AddToInventory(first.itemDetails, first.quantity))
            return false;

        storage.Remove(first);
        return true;
    }
}
