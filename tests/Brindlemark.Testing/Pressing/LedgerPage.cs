namespace Brindlemark.Testing;

/// <summary>What the player has at one moment, and all by which a change from there can be explained.</summary>
internal sealed class LedgerPage
{
    public LedgerPage(TestGame visit)
    {
        Piles = [.. Goods.PilesOf(Game)];
        Unbooked = Goods.Of(Piles);
        foreach (var kind in Game.itemTemplateHistory)
        {
            Unbooked.Enter(kind.itemTemplateUID, kind.soldToNPCCount + kind.soldInShopCount
                - kind.foundCount - kind.craftedCount - kind.purchasedFromNPCCount);
        }
        Jobs = [.. Game.crafters.Select(crafter => crafter.currentCraftingRequest)];
        Heroes = [.. Game.heroes];
        Missions = Game.activeMissions.ToDictionary(mission => mission, mission => mission.itemsToRemoveFromInventory);
        Belts = Game.activeExpeditions.SelectMany(trip => trip.combatSession?.combatants ?? [])
            .Where(seat => seat.isHero).ToDictionary(seat => seat, seat => TakenFromBelt(seat).ToList());
        Bags = Game.activeExpeditions.Where(trip => trip.isDungeon)
            .ToDictionary(trip => trip, trip => Goods.Piles(trip.expeditionInventoryItems).ToList());
        Question = DialogBox.isShowingDialog ? visit.Text(visit.Stage.Root.Find<DialogBox>()!) : "";
    }

    public PlayerData Game { get; } = PlayerData.instance;

    public GameState State { get; } = GameManager.instance.gameState;

    public TutorialLesson? Lesson { get; } = LessonSetUp.Playing;

    public List<(ItemInstance Item, int Count)> Piles { get; }

    /// <summary>What is held, less what the journal has as found, made or bought, plus what it has as sold.</summary>
    public Goods Unbooked { get; }

    public List<CraftingRequest> Jobs { get; }

    public List<HeroData> Heroes { get; }

    /// <summary>With the number of items that each is still to take.</summary>
    public Dictionary<ActiveMission, int> Missions { get; }

    public Dictionary<CombatantOrderedParticipant, List<ItemInstance>> Belts { get; }

    public Dictionary<ExpeditionData, List<(ItemInstance Item, int Count)>> Bags { get; }

    public string Question { get; }

    public static IEnumerable<ItemInstance> TakenFromBelt(CombatantOrderedParticipant seat) =>
        seat.itemsConsumedOrLost.Select(used => used.item).Concat(seat.beltItemsToRecover);
}
