using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Model.Combat;

/// <summary>Finding, spending and replacing the belt items of an action.</summary>
internal static class BeltUse
{
    /// <summary>The pockets that hold something the action can use, in the belt's order.</summary>
    public static List<EquipmentSlotItem> PocketsOf(
        this IItemUsingHeroAction action, HeroData hero, List<EquipmentSlotType> excluded) =>
        [.. FilledPockets(hero).Where(pocket =>
            !excluded.Contains(pocket.slotType) && action.usableItemTemplates.Contains(pocket.item!.itemTemplate!))];

    /// <summary>The same pockets, but in the order of the kinds that the action uses first.</summary>
    public static IEnumerable<EquipmentSlotItem> PocketsInOrderOfUse(
        this IItemUsingHeroAction action, HeroData hero, List<EquipmentSlotType> excluded) =>
        action.PocketsOf(hero, excluded)
            .OrderBy(pocket => action.usableItemTemplates.IndexOf(pocket.item!.itemTemplate!));

    /// <summary>
    /// One pocket for each usable kind, in the order in which the action uses them. Each is looked for only when the
    /// one before has been dealt with, which may have changed the belt.
    /// </summary>
    public static IEnumerable<EquipmentSlotItem> PocketsByPriority(this IItemUsingHeroAction action, HeroData hero) =>
        action.usableItemTemplates
            .Select(kind => FilledPockets(hero).FirstOrDefault(pocket => pocket.item!.templateUID == kind.uid))
            .OfType<EquipmentSlotItem>();

    public static bool HasItemFor(this IItemUsingHeroAction action, HeroData hero) =>
        action.PocketsOf(hero, []).Count > 0;

    /// <summary>Takes the item off the belt and notes whether it is lost or will be found after the fight.</summary>
    public static void Spend(
        CombatantOrderedParticipant seat, EquipmentSlotType pocket, ItemInstance item, int recoveryChance)
    {
        if (!seat.heroData!.UnEquipItem(item))
            return;

        if (recoveryChance == 0 || recoveryChance < Chance.Range(0, 101))
            seat.AddUsedItem(pocket, item, 1);
        else
            seat.AddBeltItemToRecoverAfterCombat(item);
    }

    /// <summary>
    /// The pocket that an item came from or, when something picked up again lies there now, the first free one.
    /// </summary>
    public static EquipmentSlotType? PocketFor(HeroData hero, EquipmentSlotType own)
    {
        var free = hero.emptyBeltSlots;
        return free.Contains(own) ? own : free is [var first, ..] ? first : null;
    }

    /// <summary>What a belt is filled from: in a dungeon the party's bag, else the player's inventory.</summary>
    public static List<ItemQuantity> BagsOf(HeroData hero) =>
        hero.expedition is { isInsideDungeon: true }
            ? hero.accessableInventory
            : PlayerData.instance.inventory;

    /// <summary>The positions of the stacks of a kind, but for those that a mission waits for.</summary>
    public static List<int> SparesOf(this List<ItemQuantity> bags, ItemTemplate kind) =>
        bags.GetInventoryIndexesMatchingTemplate(kind, 0, 1)
            .FindAll(position => !bags[position].itemDetails.isQuestItem);

    /// <summary>Moves one item into an empty pocket, where it gets an id of its own, and says so in the log.</summary>
    public static bool Refill(
        HeroData hero, CombatSession session, List<ItemQuantity> bags, int position, EquipmentSlotType pocket)
    {
        var itemName = bags[position].itemDetails.itemName;
        if (!bags.EquipItemForHero(hero, position, pocket))
            return false;

        session.AddCombatLogEntry($"{hero.combatLogName} restocked with a {itemName} from inventory");
        InventoryWindow.OnRefreshInventory?.Invoke();
        return true;
    }

    private static IEnumerable<EquipmentSlotItem> FilledPockets(HeroData hero) =>
        EquippingUtils.beltSlots.Select(hero.GetSlotByType).Where(pocket => !pocket.isEmpty);
}
