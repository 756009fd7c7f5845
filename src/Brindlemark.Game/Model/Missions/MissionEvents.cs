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

    public static void HandleCraftingComplete(CrafterData crafter, ItemInstance item, int quantity) =>
        About(item, MissionType.SpecificItemCrafting).FirstOrDefault()?.AddCrafterActor(crafter.crafterId);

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

        // An order may be complete before all its wares are here: those that do not stack are added one by one, and
        // those in the storage come later. So it goes on collecting until it has them all.
        if (item.itemProvenance is not { isCraftedItem: true })
            return;
        foreach (var order in About(item, MissionType.SpecificItemCrafting).Where(order => !order.isOffered))
            quantity -= Collect(order, item, Math.Min(quantity, order.itemsToRemoveFromInventory));
    }

    private static List<ActiveMission> About(ItemInstance item, MissionType type) =>
        Game.activeMissions.FindAll(mission =>
            mission.missionType == type && mission.itemTemplateUID == item.templateUID);

    private static void CompleteRecovery(ActiveMission mission, ItemInstance item)
    {
        mission.missionStatus = MissionStatus.Complete;
        FloatingIconText.ShowFloatingIconText(item.itemTemplate?.displaySprite, $"{item.itemName} has been recovered!");
        SoundManager.instance.DoRecoveredItem();
    }

    private static int Collect(ActiveMission order, ItemInstance item, int count)
    {
        // What a party puts into its own bags in a dungeon is announced, too, and is collected once it comes home.
        if (count <= 0 || item.itemTemplate is not { } kind || !Game.inventory.isItemInstanceInList(item))
            return 0;
        Game.inventory.RemoveItemFromInventory(item, count);
        order.itemsToRemoveFromInventory -= count;
        order.AssessProgress();
        var article = kind.itemName is ['A' or 'E' or 'I' or 'O' or 'U', ..] ? "An" : "A";
        FloatingIconText.ShowFloatingIconText(kind.displaySprite, count == 1
            ? $"{article} {kind.itemName} was collected!"
            : $"{count} {kind.itemNamePlural} were collected!");
        return count;
    }
}
