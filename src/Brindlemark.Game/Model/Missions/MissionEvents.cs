namespace Brindlemark.Game.Model.Missions;

/// <summary>Missions listen to the game: they note who took part, and take what was ordered.</summary>
public static partial class MissionEvents
{
    private static PlayerData Game => PlayerData.instance;

    /// <summary>Call once in a run. Sales from the shelves need no listener: the books count them.</summary>
    public static void Listen()
    {
        CrafterData.OnCrafterRequestCompleted += HandleCraftingComplete;
        GameEventManager.OnItemSoldToNPC += HandleNPCItemSale;
        GameEventManager.OnItemAdddedToInventory += HandleInventoryItemAdded;
        GameEventManager.OnEndOfCombatEvent += HandleCombatComplete;
        GameEventManager.OnExpeditionCompleted += HandleExplorationComplete;
    }

    /// <summary>An order that is still on offer already shows who knows how.</summary>
    public static void HandleCraftingComplete(CrafterData crafter, ItemInstance item, int quantity) =>
        About(item, MissionType.SpecificItemCrafting).ForEach(order => order.AddCrafterActor(crafter.crafterId));

    public static void HandleNPCItemSale(NPC customer, SaleDetails sale, ItemInstance item, int quantity)
    {
        foreach (var mission in About(item, MissionType.SellSpecificItemToNPC))
        {
            mission.AddNPCActor(customer.UID);
            mission.AddCrafterActor(item.itemProvenance?.crafterUID);
        }
    }

    public static void HandleInventoryItemAdded(ItemInstance item, int quantity)
    {
        if (PlayerData.instance is null)
            return;
        if (item.isQuestItem
            && Game.GetMissionByID(item.questId) is { missionType: MissionType.ItemRecovery, isUnderWay: true } search)
            CompleteRecovery(search, item);
    }

    /// <summary>How many such goods go from the bench to whoever ordered them, and need no room in the bags.</summary>
    public static int CountOrdered(ItemInstance item) =>
        OrdersFor(item).Sum(order => Math.Max(order.itemsToRemoveFromInventory, 0));

    /// <summary>Gives what was ordered of goods that come off the bench to whoever ordered them.</summary>
    /// <returns>How many are left for the bags.</returns>
    public static int HandOverOrdered(ItemInstance item, int quantity)
    {
        // An order counts all that was made at once, but wares that do not stack come one by one. So it goes on
        // collecting when it is complete, until it has them all.
        foreach (var order in OrdersFor(item))
        {
            var count = Math.Clamp(order.itemsToRemoveFromInventory, 0, quantity);
            order.itemsToRemoveFromInventory -= count;
            quantity -= count;
        }
        return quantity;
    }

    public static void AnnounceHandOver(ItemInstance item, int count)
    {
        if (count <= 0 || item.itemTemplate is not { } kind)
            return;
        var goods = count == 1 ? kind.nameWithArticle : $"{count} {kind.itemNamePlural}";
        var isPlural = count > 1 || (goods.StartsWith("some ", StringComparison.Ordinal) && goods.EndsWith('s'));
        FloatingIconText.ShowFloatingIconText(kind.displaySprite,
            $"{char.ToUpperInvariant(goods[0])}{goods[1..]} {(isPlural ? "were" : "was")} collected!");
    }

    private static List<ActiveMission> OrdersFor(ItemInstance item) =>
        About(item, MissionType.SpecificItemCrafting).FindAll(order => !order.isOffered);

    private static List<ActiveMission> About(ItemInstance item, MissionType type) =>
        Game.activeMissions.FindAll(mission =>
            mission.missionType == type && mission.itemTemplateUID == item.templateUID);

    private static void CompleteRecovery(ActiveMission mission, ItemInstance item)
    {
        mission.missionStatus = MissionStatus.Complete;
        FloatingIconText.ShowFloatingIconText(item.itemTemplate?.displaySprite, $"{item.itemName} has been recovered!");
        SoundManager.instance.DoRecoveredItem();
    }
}
