/*
 * Fills the bags and opens them, or opens the list for choosing an item. The bag must be filled
 * before the window is requested, and Sorting and BuySlot click in the window that Stocked leaves
 * open. Choice lists are mostly built here and handed to ChooseItem directly, while two recipe
 * scenes reach it through the crafters' menu. Kinds supplies a spread of items from the whole
 * database.
 */
using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Gallery;

/// <summary>The bags and the item choice list.</summary>
public static class InventoryScenes
{
    /// <summary>
    /// Picks kinds at even steps through the database. With 200 kinds and a count of 22 the step is
    /// 200 / 22 = 9, so indexes 0, 9 and so on to 189 are taken, and Take cuts off 198. The count
    /// must lie between 1 and itemCount: zero, or a count that makes the step 0, throws a division
    /// error once the result is read.
    /// </summary>
    private static IEnumerable<ItemTemplate> Kinds(int count) =>
        ItemDatabase.instance.itemTemplates.Where((_, i) => i % (ItemDatabase.itemCount / count) == 0).Take(count);

    [Scene("inventory")]
    [Scene("inventory-small", Width = 360, Height = 640)]
    [Scene("inventory-wide", Width = 1920, Height = 1080)]
    public static void Stocked(TestGame game)
    {
        game.EmptyInventory(26);
        game.GiveItem("Small Healing Potion", 14, 77);
        game.GiveAssortment(Kinds(22));
        InventoryWindow.RequestShowMainInventory!();
    }

    [Scene("inventory-empty")]
    public static void Empty(TestGame game)
    {
        game.EmptyInventory(5);
        InventoryWindow.RequestShowMainInventory!();
    }

    [Scene("inventory-longest")]
    public static void Longest(TestGame game)
    {
        game.EmptyInventory(1);
        game.GiveItem("Old Birch Staff", 1, 100);
        game.GiveAssortment(Kinds(100));
        // Goes straight into storage and not through the bag, so the storage has something in it
        // too.
        PlayerData.instance.storage.AddItemToStorage(game.MakeItem("Oak Bow"));
        InventoryWindow.RequestShowMainInventory!();
    }

    [Scene("inventory-chest")]
    public static void Chest(TestGame game)
    {
        game.EmptyInventory(8);
        // GiveItem returns the chest that went into the bag, so it can be unlocked in the same
        // statement.
        game.GiveItem("Farm Chest", 1, 45).isUnlocked = true;
        InventoryWindow.RequestShowMainInventory!();
    }

    [Scene("inventory-sorting")]
    public static void Sorting(TestGame game)
    {
        Stocked(game);
        game.Click("SortOrder");
    }

    [Scene("inventory-buy-slot")]
    public static void BuySlot(TestGame game)
    {
        Stocked(game);
        game.Click("locked_0");
    }

    [Scene("inventory-party")]
    public static void PartyBag(TestGame game)
    {
        game.GiveItem("Tana Leaves", 3, 40);
        // The party's bag is a list of its own, built from made items, so nothing here enters the
        // player's inventory. It holds nine Tana Leaves of the same quality as the player's three,
        // and one each of six other picks.
        List<ItemQuantity> bag = [new(game.MakeItem("Tana Leaves", 40), 9),
            .. Kinds(6).Select(kind => new ItemQuantity(game.MakeItem(kind.name, 50), 1))];
        // Works on the list itself, so it has to come before the list is handed to the window.
        bag.PadInventory(30);
        InventoryWindow.RequestShowDungeonInventory!(bag, 5);
    }

    /// <summary>
    /// PurchaseInventorySlot is passed as a method and not called, so opening the panel buys
    /// nothing.
    /// </summary>
    [Scene("inventory-purchase-panel")]
    public static void PurchasePanel(TestGame game) =>
        GenericPurchaseSlotPanel.OnShowPurchaseWindow!(500, PlayerData.instance.PurchaseInventorySlot,
            GameState.BuyInventorySlot);

    [Scene("choose-craft")]
    [Scene("choose-craft-small", Width = 360, Height = 640)]
    public static void Recipes(TestGame game)
    {
        var crafter = PlayerData.instance.crafters[0];
        // The level is raised before the list is made, because CreateItemListForCrafting reads the
        // crafter it is given.
        crafter.lastLevel = 50;
        var entries = crafter.crafterTemplate.CreateItemListForCrafting(crafter, false, true);
        ChooseItem.OnRequestDisplayItems!(
            GameState.ChooseItemToCraft, ChooseItem.HEADING_KNOWN_ITEMS, entries, null, null);
    }

    [Scene("choose-first")]
    public static void FirstRecipe(TestGame game)
    {
        game.GiveItem("Tana Leaves", 9);
        game.Click("menuCrafters");
        game.Click("Alchemist_idle_action");
    }

    [Scene("choose-craft-nothing")]
    public static void NoRecipe(TestGame game)
    {
        // The new blacksmith gets no materials, unlike the alchemist in FirstRecipe, who is handed
        // leaves first. The button's name starts with the profession.
        game.AddCrafter("Blacksmith");
        game.Click("menuCrafters");
        game.Click("Blacksmith_idle_action");
    }

    [Scene("choose-equip")]
    public static void Weapons(TestGame game)
    {
        var inventory = game.EmptyInventory(1);
        // Only stands in for the worn weapon: it lies in the bag and serves as the one that the
        // others are compared with.
        var worn = game.GiveItem("Copper Shortsword", 1, 45);
        game.GiveItem("Bow of Second Thoughts", 1, 100);
        game.GiveAssortment(ItemDatabase.instance.itemTemplates.Where(
            kind => kind is { isWeapon: true, itemLevel: > 20 }));
        // The filter lets everything through, and the callback then fills two texts on each entry.
        // The field for the reason an item is not available carries its type and quality here, and
        // the description carries the comparison with the shortsword.
        var entries = inventory.ToChoices(_ => true, (entry, item) =>
            (entry.itemNotAvailableReason, entry.vanillaDescription) =
                (item.displayableItemTypeWithQuality, item.GetComparisonDisplayDetails(worn)));
        ChooseItem.OnRequestDisplayItems!(GameState.ChooseItemToEquip, "Right Hand", entries, null, null, true, true);
    }

    [Scene("choose-consume")]
    public static void Treats(TestGame game)
    {
        // Usable kinds of all sorts go into the bag, and the query below narrows them to those a
        // crafter can consume.
        game.GiveAssortment(ItemDatabase.instance.itemTemplates.Where(kind => kind.isUsable));
        var entries = PlayerData.instance.inventory.GetConsumeableInventoryItems(ItemConsumeTarget.Crafter, "", []);
        ChooseItem.OnRequestDisplayItems!(
            GameState.ChooseItemToConsume, "Consume Item", entries, null, null, allowNoSelection: true,
                showQuantity: true);
    }

    /// <summary>
    /// The list is empty on purpose, so emptyText is what there is to read.
    /// </summary>
    [Scene("choose-nothing")]
    public static void Nothing(TestGame game) => ChooseItem.OnRequestDisplayItems!(
        GameState.ChooseItemToConsume, "Consume Item", [], null, null, emptyText: "You have no consumable items");
}
