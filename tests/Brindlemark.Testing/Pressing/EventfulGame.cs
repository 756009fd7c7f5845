namespace Brindlemark.Testing;

/// <summary>
/// Gives a game what random presses seldom lead to: gold, containers, treats and gear, a fallen hero, a party that
/// waits in a dungeon, and missions that are easily done.
/// </summary>
public static class EventfulGame
{
    private const string ORIGIN = CraftingAndLootSystem.LOOTSOURCE_MISSIONREWARD;

    public static void MakeEventful(this TestGame game, int seed)
    {
        var (dice, player, kinds) = (new Generator(seed), PlayerData.instance, ItemDatabase.instance.itemTemplates);
        player.gold += 100_000;
        Give(kinds.Where(kind => kind.isContainer), 8);
        Give(kinds.Where(kind => kind.consumeEffects.Count > 0), 10);
        Give(kinds.Where(kind => kind.equippableLocations.Count > 0), 10);
        if (player.heroes.Count > 0)
        {
            AddFallenAndDelver(game, dice);
            AddEasyMissions(dice);
        }
        game.SaveNow();

        void Give(IEnumerable<ItemTemplate> among, int piles)
        {
            foreach (var kind in among.OrderBy(_ => dice.Value).Take(piles))
            {
                var item = CraftingAndLootSystem.CreateLootItem(ORIGIN, ORIGIN, kind, false, 0, 100);
                player.PurchaseInventorySlot();
                player.inventory.AddToInventory(item, kind.isGeneric ? 3 : 1, isReversible: true);
            }
        }
    }

    /// <summary>A full board of missions, many of which ask for one thing or for nothing more.</summary>
    private static void AddEasyMissions(Generator dice)
    {
        foreach (var definition in MissionDatabase.instance.missionDefinitions.Where(_ => dice.Value < .4f))
            definition.CreateMission();
        foreach (var mission in PlayerData.instance.activeMissions.Where(_ => dice.Value < .6f).ToList())
        {
            MissionBoard.Accept(mission);
            mission.quantity = Math.Min(mission.quantity, dice.Range(0, 2));
        }
    }

    private static void AddFallenAndDelver(TestGame game, Generator dice)
    {
        game.Enlist(name: "Late Lamented").currentHealth = 0;
        var gates = WorldDatabase.instance.allLocations.Where(place => place.dungeonToEnter is not null
            && MapRules.PartyAt(place) is null).ToList();
        if (gates.Where(place => place == gates[0] || PlayerData.instance.isLocationExplored(place.uid))
            .MinBy(_ => dice.Value) is { } gate)
            game.Travel(gate.name, game.Champion());
    }
}
