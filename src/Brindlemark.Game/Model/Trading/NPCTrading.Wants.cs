namespace Brindlemark.Game.Model.Trading;

public static partial class NPCTrading
{
    /// <summary>The crafters' work draws a customer up to this multiple of the player's own gold.</summary>
    private const float ALLURE_PRICE_LIMIT = 1.1f;

    /// <summary>Makes the customer's wish list out of the player's stacks, the crafters' own work first.</summary>
    public static void AssignBuyingListToNPC(NPC npc, bool allowAboveBudget)
    {
        var game = PlayerData.instance;
        var stacks = game.inventory
            .Where(slot => slot.quantity > 0 && !slot.itemDetails.isEmpty)
            .Where(slot => allowAboveBudget || IsWithinBudget(npc, slot))
            .Select(slot => new NPCInventoryTracker(slot))
            .ToList();

        npc.buyingList = [];
        foreach (var crafter in game.crafters)
        {
            var work = stacks.Where(stack => stack.crafterUID == crafter.crafterId).OrderBy(stack => stack.itemPrice)
                .ToList();
            for (var drawn = 0; drawn < crafter.NPCItemAllureCount && work.Count > 0; drawn++)
                npc.buyingList.Add(RandomPick.TakeFrom(work).ToWish());
        }
        var others = stacks.FindAll(stack => stack.crafterUID.Length == 0);
        while (npc.buyingList.Count < GetNPCMaximumItemsCount(npc) && others.Count > 0)
            npc.buyingList.Add(RandomPick.TakeFrom(others).ToWish());
    }

    /// <summary>The player's own slots that the customer wants, those for a mission first, then empty places.</summary>
    public static List<ItemQuantity> GetNPCBuyingInventory(NPC npc, int listSize)
    {
        var game = PlayerData.instance;
        var inventory = game.inventory;
        var stocked = Enumerable.Range(0, inventory.Count).Where(i => inventory[i].quantity > 0).ToList();

        var wanted = game.crafters.SelectMany(crafter => stocked
            .Where(i => inventory[i].itemDetails.WasCraftedBy(crafter.crafterId))
            .Where(i => inventory[i].itemDetails.itemPrice <= game.gold * ALLURE_PRICE_LIMIT)
            .Take(crafter.NPCItemAllureCount)).ToList();
        foreach (var i in stocked)
        {
            if (wanted.Count >= GetNPCMaximumItemsCount(npc))
                break;
            if (!wanted.Contains(i) && IsWithinBudget(npc, inventory[i]) && Chance.Range(0, 100) < 50)
                wanted.Add(i);
        }

        var forMissions = MissionDefinition.SellMissionInventoryOrdinals().Distinct().ToList();
        wanted.RemoveAll(forMissions.Contains);
        var places = new List<ItemQuantity>();
        while (places.Count < listSize && forMissions.Count + wanted.Count > 0)
        {
            var index = RandomPick.TakeFrom(forMissions.Count > 0 ? forMissions : wanted);
            inventory[index].internalIndex = index;
            places.Add(inventory[index]);
        }
        return Padded(places, listSize);
    }

    private static bool IsWithinBudget(NPC npc, ItemQuantity slot) =>
        slot.itemDetails.itemPrice <= npc.gold / LOWEST_BARGAINING_PERCENTAGE;
}
