using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Ui.Pending;

/// <summary>The most useful thing to do in the shop as it stands; there is always an answer.</summary>
public static class NextStep
{
    private const string CRAFTERS = "menuCrafters";
    private const string INVENTORY = "menuInventory";
    private const string SHELVES = "menuShelves";
    private const int GOLD_TO_KEEP = 200;

    /// <summary>The other professions come to town only when heroes have found their places.</summary>
    private const int CRAFTERS_WITHOUT_HEROES = 3;

    private static PlayerData Game => PlayerData.instance;

    public static Advice Find() =>
        AtTheWindow() ?? ToMakeRoom() ?? ToCollect() ?? ToSell() ?? ToMake() ?? ToGrow() ?? WhileWaiting();

    private static Advice? AtTheWindow()
    {
        var waiting = NPCPanelManager.instance.activeEntries.FindAll(place => !place.isDeparting);
        if (waiting.Find(place => place.assignedNPC?.orderedWares is not null) is { } nan)
        {
            return new(
                "Nan is at the window with ingredients. Tap her, press <b>Buy Item</b>, then <b>Max</b>.", nan.Name);
        }
        return waiting is [var first, ..]
            ? new("A customer! Tap the face at the window. Nobody waits there for long.", first.Name)
            : null;
    }

    /// <summary>Neither finished work nor bought goods can be taken in without a free place.</summary>
    private static Advice? ToMakeRoom() => !Game.inventory.hasFreeInventorySlot() && Game.shopHasFreeSlot
        ? new("The bags are full. <b>Sell</b> something from the <b>Inventory</b>, or buy more room there.", INVENTORY)
        : null;

    private static Advice? ToCollect() =>
        Game.crafters.Exists(crafter => crafter.isCraftingComplete) && Game.inventory.hasFreeInventorySlot()
            ? new("The work is done. Fetch it from the <b>Crafters</b>.", CRAFTERS)
        : Game.shopInventory.Exists(shelf => shelf.IsSold)
            ? new("Something has sold. Your money is lying on the <b>Shelves</b>.", SHELVES)
        : null;

    private static Advice? ToSell() =>
        Game.shopInventory.TrueForAll(shelf => shelf.IsFree) && Game.inventory.Exists(IsFinishedWork)
            ? new("Fine work. Tap it in the <b>Inventory</b>, then <b>Sell</b> puts it on a shelf.", INVENTORY)
            : null;

    private static Advice? ToMake()
    {
        if (Game.crafters.Count == 0)
            return new("Nobody is at the benches. Hire somebody under <b>Crafters</b>.", CRAFTERS);
        var labour = Game.crafters.Where(crafter => !crafter.isCrafting).SelectMany(LabourCosts).ToList();
        if (labour.Exists(cost => cost <= Game.gold))
        {
            return Game.numberOfItemsCrafted == 0
                ? new("Three leaves make a potion. Go to the <b>Crafters</b> and press the hammer.", CRAFTERS)
                : new("There is enough in the bags to work with, and a bench stands idle.", CRAFTERS);
        }
        if (Game.crafters.Exists(crafter => crafter.hasLevelledUp))
            return new("A crafter has earned a level. Tap the portrait to claim it.", CRAFTERS);
        return labour.Count > 0 && Game.shopInventory.TrueForAll(shelf => shelf.IsFree)
            ? new("No gold for wages. <b>Sell</b> a little from the <b>Inventory</b> first.", INVENTORY)
            : null;
    }

    private static Advice? ToGrow() =>
        Game.shopRevenue > 0 && Game.crafters.Count < CRAFTERS_WITHOUT_HEROES
        && Game.gold >= GameManager.instance.priceForNextCrafter + GOLD_TO_KEEP
            ? new("We can afford another pair of hands. Hire one under <b>Crafters</b>.", CRAFTERS)
            : null;

    private static Advice WhileWaiting() => new(
        Game.crafters.Exists(crafter => crafter.isCrafting) ? "The work is in hand. A red seal shows when it is done."
        : Game.shopInventory.Exists(shelf => shelf.IsSelling)
            ? "Shelves sell by themselves. Keep a little back: customers can be talked up."
        : "Customers bring our ingredients. They call while you stand here.");

    private static bool IsFinishedWork(ItemQuantity slot) =>
        slot is { isEmpty: false, itemDetails: { itemTemplate: { isCraftable: true } ware } }
        && WareUses.Products(ware).Count == 0;

    /// <summary>The wages for one of each thing that the crafter could begin now.</summary>
    private static IEnumerable<int> LabourCosts(CrafterData crafter) => WareUses.KnownRecipes(crafter)
        .Where(known => BrindlemarkUtils.MaxCraftableItems(known.Recipe, true) > 0)
        .Select(known => known.Recipe.craftingCost);
}
