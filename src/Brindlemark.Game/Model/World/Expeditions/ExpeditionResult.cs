namespace Brindlemark.Game.Model.World;

/// <summary>
/// The settling of a fight whose time has run out, and the ways on from it. Everything is paid and saved by
/// <see cref="Settle"/>; settling the same fight again pays nothing.
/// </summary>
public sealed class ExpeditionResult
{
    private const string MUST_BE_PLANNED = "The next trip there must be planned on the map.";

    private ExpeditionResult(ExpeditionData expedition, CombatSession session, WorldLocation location)
    {
        Expedition = expedition;
        Session = session;
        Location = location;
        Party = expedition.heroPartyList;
        if (!IsVictory || expedition.clearedLocationUIDs.Contains(location.uid) || session.survivingHeroCount < 1)
            return;

        Loot = expedition.lootItems.Where(stack => stack.quantity > 0)
            .Select(stack => new ItemQuantity(stack.itemDetails, stack.quantity)).ToList();
        Gold = expedition.lootGold;
        ExperienceShare = (int)MathF.Ceiling(
            (expedition.expeditionBoostXPFactor + 100) / 100f * location.locationXP / session.survivingHeroCount);
    }

    public ExpeditionData Expedition { get; }
    public CombatSession Session { get; }

    /// <summary>Where the fight was; the party of a gate has already moved on from there.</summary>
    public WorldLocation Location { get; }

    public List<HeroData?> Party { get; }
    public List<ItemQuantity> Loot { get; } = [];
    public int Gold { get; }

    /// <summary>For each survivor, before the hero's own bonus.</summary>
    public int ExperienceShare { get; }

    public bool IsVictory => Session.isHeroVictory;
    public bool IsAtGate => Location.dungeonToEnter is not null;

    /// <summary>Why the party cannot set out again as it is: the place's own reasons, then those of the map.</summary>
    public Refusal? RepeatRefusal => CanRepeat
        ? new ExpeditionDraft(Location, Party.Find(hero => hero is not null)).DepartureRefusal
        : new(
            Party.Any(hero => hero is { currentHealth: <= 0 }) ? "Nobody sets out again without the fallen."
            : PlayerData.instance.gold < Location.questCost ? $"Another trip would cost {Location.questCost:N0} gp."
            : MUST_BE_PLANNED,
            Refusal.LONG);

    private bool CanRepeat => !Expedition.isDungeon && !Location.blockRepeats && Location.CanRepeatExpedition(Party);

    /// <summary>The party is back, and its fight has been computed to the end.</summary>
    public static bool IsReady(ExpeditionData expedition) => expedition is
        { hasReturned: false, isTimeComplete: true, hasUnClaimedCombat: true, worldLocation: not null };

    /// <summary>None while the expedition is not ready, or while its finds have no room at home.</summary>
    /// <param name="expedition">The expedition to settle.</param>
    /// <param name="onPaid">Runs before a party steps through a gate, and so leaves its fight behind.</param>
    public static ExpeditionResult? Settle(ExpeditionData expedition, Action? onPaid = null)
    {
        if (!IsReady(expedition) || expedition.slotsMissingForLoot > 0)
            return null;

        var game = PlayerData.instance;
        var result = new ExpeditionResult(expedition, expedition.combatSession!, expedition.worldLocation!);
        result.Record(game);
        onPaid?.Invoke();
        if (result.IsAtGate)
            result.PassGate(game);
        Persistence.SavePlayerData(game, false, game.saveGameSlot);
        AchievementManager.CheckAchievements?.Invoke(AchievementEvent.ExpeditionComplete, "");
        return result;
    }

    /// <summary>Ends the expedition: after a trip, after a defeat, or to leave a dungeon.</summary>
    public void GoHome()
    {
        if (Expedition.hasReturned)
            return;
        if (Expedition.isDungeon)
            Expedition.ReturnToTown();
        else
            PlayerData.instance.ClearExpedition(Expedition, IsVictory);
    }

    /// <summary>
    /// Comes home and, where the same party can, sets out again. Those who wait there by then may prevent it.
    /// </summary>
    /// <returns>Why nobody has set out.</returns>
    public Refusal? Repeat()
    {
        var refusal = Expedition.hasReturned ? new(MUST_BE_PLANNED, Refusal.LONG) : RepeatRefusal;
        GoHome();
        return refusal ?? Refusal.When(
            !BrindlemarkUtils.RepeatExpedition(Location.uid, Party), MUST_BE_PLANNED, Refusal.LONG);
    }

    /// <summary>Leaves a won fight of a dungeon behind; the party waits to be told the next room.</summary>
    public void GoOn() => Expedition.ContinueDungeon();

    private void Record(PlayerData game)
    {
        game.mostRecentWorldLocationUID = IsVictory ? Location.uid : "";
        Expedition.isWaitingForDirections |= Expedition.isDungeon && IsVictory;
        if (Expedition.isClaimed)
            return;

        if (IsVictory && !Expedition.clearedLocationUIDs.Contains(Location.uid))
            Expedition.clearedLocationUIDs.Add(Location.uid);
        var heroes = Party.OfType<HeroData>().ToList();
        heroes.ForEach(Credit);
        var haveRoom = Loot.ConvertAll(stack => HandOver(game, stack));
        Expedition.Close(isCancelling: false); // before anybody hears of it, so that nothing is paid twice
        game.gold += Gold;
        foreach (var (stack, hasRoom) in Loot.Zip(haveRoom))
            InventoryExtensionMethods.AnnounceStowed(stack.itemDetails, stack.quantity, hasRoom);
        heroes.FindAll(hero => hero.hasLevelledUp).ForEach(hero => hero.Refresh());
        Expedition.CompleteExpedition(isCancelling: false);
        if (Party.OfType<HeroData>().FirstOrDefault() is { } leader)
            MapRules.BringOutPlaces(leader);
    }

    private void Credit(HeroData hero)
    {
        var survived = hero.currentHealth > 0;
        hero.CreditExpeditionExperience(survived ? ExperienceShare : 0, survived);
    }

    private bool HandOver(PlayerData game, ItemQuantity stack)
    {
        var item = stack.itemDetails;
        game.GetItemTemplateHistoryByUID(item.templateUID).RecordFound(stack.quantity, item.itemPrice, Location.uid);
        var bag = Expedition.isDungeon ? Expedition.expeditionInventoryItems : game.inventory;
        if (Expedition.isDungeon && bag.FreeSlotsCount() == 0)
            bag.Add(new ItemQuantity { internalIndex = bag.Count });
        return bag.Stow(item, stack.quantity);
    }

    private void PassGate(PlayerData game)
    {
        Location.ClearLocation(IsVictory);
        if (!IsVictory)
            return;
        game.RemoveStoryLocationOverridesByLocation(Location.uid);
        Expedition.EnterDungeon();
    }
}
