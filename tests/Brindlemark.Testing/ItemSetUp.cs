namespace Brindlemark.Testing;

/// <summary>Makes items and puts them into the live game's inventory.</summary>
public static class ItemSetUp
{
    public static ItemTemplate Kind(this TestGame game, string name) =>
        ItemDatabase.GetTemplateByName(name) ?? throw new ArgumentException($"There is no item called '{name}'.");

    /// <summary>An item of exactly this quality that nobody owns yet; a container comes empty.</summary>
    public static ItemInstance MakeItem(this TestGame game, string name, int quality = 0)
    {
        var kind = game.Kind(name);
        var id = kind.BaseItem.uniqueItemInstanceId + "_made";
        return CraftingAndLootSystem.CreateItemOfQuality(
            kind, quality, id, false, CraftingAndLootSystem.LOOTSOURCE_TUTORIAL);
    }

    /// <summary>Adds a stack, with a further slot for it when the inventory is full.</summary>
    public static ItemInstance GiveItem(this TestGame game, string name, int quantity = 1, int quality = 0)
    {
        var item = game.MakeItem(name, quality);
        while (!PlayerData.instance.inventory.AddToInventory(item, quantity))
        {
            PlayerData.instance.PurchaseInventorySlot();
        }
        return item;
    }

    /// <summary>Gives a stack of each of these kinds, in all qualities and in believable amounts.</summary>
    public static void GiveAssortment(this TestGame game, IEnumerable<ItemTemplate> kinds)
    {
        foreach (var (i, kind) in kinds.Index())
        {
            game.GiveItem(kind.name, kind.isGeneric ? 1 + i * 7 % 40 : 1, (77 + i * 23) % 101);
        }
    }

    /// <summary>How many of a kind the inventory holds, whatever their quality.</summary>
    public static int Owned(this TestGame game, string name) => PlayerData.instance.inventory
        .Where(slot => slot.itemDetails.itemTemplateName == name)
        .Sum(slot => slot.quantity);

    /// <summary>Leaves the player with this many slots, all free, and nothing in storage.</summary>
    public static List<ItemQuantity> EmptyInventory(this TestGame game, int slots)
    {
        var player = PlayerData.instance;
        player.inventory.Clear();
        player.storage.Clear();
        player.inventory.PadInventory(player.inventoryOwnedSlots = slots);
        return player.inventory;
    }
}
