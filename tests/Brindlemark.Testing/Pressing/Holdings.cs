namespace Brindlemark.Testing;

/// <summary>What the player has at one moment, and what else is needed to explain a change from then on.</summary>
internal sealed class Holdings
{
    public Holdings(TestGame visit)
    {
        Piles = [.. ItemCounts.PilesOf(Game)];
        Unrecorded = ItemCounts.Of(Piles);
        foreach (var kind in Game.itemTemplateHistory)
        {
            Unrecorded.Enter(kind.itemTemplateUID, kind.soldToNPCCount + kind.soldInShopCount
                - kind.foundCount - kind.craftedCount - kind.purchasedFromNPCCount);
        }
        Jobs = [.. Game.crafters.Select(crafter => crafter.currentCraftingRequest)];
        Heroes = [.. Game.heroes];
        Missions = Game.activeMissions.ToDictionary(mission => mission, mission => mission.itemsToRemoveFromInventory);
        Belts = Game.activeExpeditions.SelectMany(trip => trip.combatSession?.combatants ?? [])
            .Where(seat => seat.isHero).ToDictionary(seat => seat, seat => TakenFromBelt(seat).ToList());
        Bags = Game.activeExpeditions.Where(trip => trip.isDungeon)
            .ToDictionary(trip => trip, trip => ItemCounts.Piles(trip.expeditionInventoryItems).ToList());
        Question = DialogBox.isShowingDialog ? visit.Text(visit.Stage.Root.Find<DialogBox>()!) : "";
    }

    public PlayerData Game { get; } = PlayerData.instance;

    public GameState State { get; } = GameManager.instance.gameState;

    public TutorialLesson? Lesson { get; } = LessonSetUp.Playing;

    public List<(ItemInstance Item, int Count)> Piles { get; }

    /// <summary>
    /// How many the player has of each kind, less those that the game's history counts as found, made or bought, plus
    /// those that it counts as sold. A change of this number needs another reason.
    /// </summary>
    public ItemCounts Unrecorded { get; }

    public List<CraftingRequest> Jobs { get; }

    public List<HeroData> Heroes { get; }

    /// <summary>The active missions, with the number of items that each is still to take from the player.</summary>
    public Dictionary<ActiveMission, int> Missions { get; }

    public Dictionary<CombatantOrderedParticipant, List<ItemInstance>> Belts { get; }

    public Dictionary<ExpeditionData, List<(ItemInstance Item, int Count)>> Bags { get; }

    public string Question { get; }

    public static IEnumerable<ItemInstance> TakenFromBelt(CombatantOrderedParticipant seat) =>
        seat.itemsConsumedOrLost.Select(used => used.item).Concat(seat.beltItemsToRecover);
}
