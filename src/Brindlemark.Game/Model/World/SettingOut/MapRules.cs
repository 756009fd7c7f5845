namespace Brindlemark.Game.Model.World;

/// <summary>What a hero finds on the map and may do there.</summary>
public static class MapRules
{
    private const float LOCK_SECONDS = 2.5f;

    /// <summary>A party inside a dungeon also counts as being at the gate that leads into it.</summary>
    public static ExpeditionData? PartyAt(WorldLocation location)
    {
        var isGate = !location.isDungeonLocation && location.dungeonToEnter is not null;
        var party = PlayerData.instance.GetExpeditionAtLocation(location.uid, isGate);
        return party is { hasReturned: false } ? party : null;
    }

    /// <summary>
    /// A place that comes after so many victories comes now, and stays, whether or not anybody looks at the map.
    /// </summary>
    public static void BringOutPlaces(HeroData leader)
    {
        foreach (var place in WorldDatabase.instance.allLocations.Where(place => place.visibilityRules.Count > 0))
            place.isVisibleLocation(leader);
    }

    /// <summary>Whether the hero may lead a party there. The party itself is asked when it sets out.</summary>
    public static bool IsOpenTo(WorldLocation location, HeroData hero) =>
        location.isUnlocked([hero], CompanyOf(hero));

    /// <summary>What the hero lacks for a place; only for one that is locked.</summary>
    public static Refusal LockRefusal(WorldLocation location, HeroData hero)
    {
        var won = location.isDungeonLocation && hero.expedition is { } party
            ? party.clearedLocationUIDs.Contains
            : new Predicate<string>(PlayerData.instance.isLocationExplored);
        var awaited = location.preceedingLocations.FindAll(uid => !won(uid));
        if (awaited.Count > 0)
        {
            var names = awaited.Select(uid => WorldDatabase.GetWorldLocationByUID(uid)?.displayName);
            return new($"Win {string.Join(" and ", names)} first.", LOCK_SECONDS);
        }
        return location.unlockConditions.Find(rule => !rule.EvaluateRule(location, [hero], CompanyOf(hero))) is { } rule
            ? RefusalBy(rule)
            : new($"{location.displayName} takes a hero of level {location.level}.", LOCK_SECONDS);
    }

    public static Refusal RefusalBy(WorldLocationCondition rule) =>
        new($"This place asks for {char.ToLowerInvariant(rule.name[0])}{rule.name[1..]}.", LOCK_SECONDS);

    /// <summary>For a place that is visible to the hero and not locked.</summary>
    public static MapErrand ErrandAt(WorldLocation location, HeroData hero)
    {
        if (!hero.isOnExpedition)
        {
            var isFree = PartyAt(location) is null && !location.isDungeonLocation;
            return isFree && hero.currentHealth > 0 ? MapErrand.SetOut : MapErrand.Refused;
        }
        if (hero.expedition is not { } party)
            return MapErrand.Refused;
        if (party.worldLocationUID == location.uid)
            return ErrandAtOwnPlace(location, party);
        var isNextRoom = location.world == party.world && !party.clearedLocationUIDs.Contains(location.uid);
        return party.isWaitingForDirections && isNextRoom ? MapErrand.GoOnInDungeon : MapErrand.Refused;
    }

    /// <summary>Who would go there: inside a dungeon the hero's whole party, elsewhere so far only the hero.</summary>
    public static List<HeroData?> VisitorsOf(WorldLocation location, HeroData hero) =>
        location.isDungeonLocation && hero.expedition is { } party ? party.heroPartyList : [hero];

    /// <summary>
    /// A gate is as hard as its dungeon's last room; where no monsters wait yet, its usual ones stand in.
    /// </summary>
    public static int DifficultyOf(WorldLocation location, HeroData hero)
    {
        var target = location.dungeonToEnter?.locations.LastOrDefault() ?? location;
        var visitors = VisitorsOf(location, hero);
        return target is { isEmptyParty: true, possibleMOBGroups: [.., { mobGroup: { } usual }] }
            ? WorldLocation.DifficultyFor(visitors, usual.usualDifficulty)
            : target.DifficultyForHeroParty(visitors);
    }

    /// <summary>Why a party cannot leave its dungeon now.</summary>
    public static Refusal? ExitRefusal(ExpeditionData party)
    {
        if (!party.isTimeComplete)
            return new(DisplayErrorMessage.EXITING_DUNGEON_WHILE_QUESTING, Refusal.LONG);
        if (!party.isClaimed)
            return new(DisplayErrorMessage.EXITING_DUNGEON_WHILE_UNCLAIMED, Refusal.LONG);
        return Refusal.When(
            party.expeditionOverflowCount > 0, DisplayErrorMessage.INVENTORY_NOT_ENOUGH_SPACE, Refusal.LONG);
    }

    /// <summary>For the question before leaving: the rooms and the stacks that this would cost, or nothing.</summary>
    public static string ExitWarning(ExpeditionData party)
    {
        var losses = new[] { LostRooms(party), LostStacks(party) }.Where(loss => loss != "").ToList();
        return losses.Count == 0 ? "" : $"\n<color=yellow>{string.Join('\n', losses)}</color>";
    }

    /// <summary>The map for a hero who may have entered or left a dungeon since another was last shown.</summary>
    public static WorldData WorldFor(HeroData hero, WorldData lastShown) =>
        hero.expedition is { isInsideDungeon: true, world: { } dungeon } ? dungeon
        : lastShown.isDungeon ? lastShown.exitLastViewedWorld ?? lastShown
        : lastShown;

    private static string LostRooms(ExpeditionData party)
    {
        var rooms = party.world?.locations.Skip(1) ?? [];   // the entrance is cleared by coming in
        return !party.isDungeonCleared && rooms.Any(room => party.clearedLocationUIDs.Contains(room.uid))
            ? "The dungeon's rooms will have to be won again."
            : "";
    }

    private static string LostStacks(ExpeditionData party)
    {
        var left = party.carriedStacks.Skip(party.carryingCapacity).ToList();
        if (left.Count == 0)
            return "";
        var loss = left.Count == 1
            ? "One stack is too much to carry and stays behind."
            : $"{left.Count} stacks are too much to carry and stay behind.";
        if (left.FindLast(stack => stack.itemDetails.itemTemplate is { isUniqueItem: true }) is { } treasure)
            loss += $" Make room in the bag for <b>{treasure.itemDetails.itemName}</b>.";
        return loss;
    }

    private static List<HeroData?> CompanyOf(HeroData hero) =>
        hero.expedition?.heroPartyList
        ?? [.. PlayerData.instance.heroes.Where(other => other is { isOnExpedition: false, currentHealth: > 0 })];

    private static MapErrand ErrandAtOwnPlace(WorldLocation location, ExpeditionData party)
    {
        if (location.secondsToComplete == 0)
            return MapErrand.SeeParty;
        if (!party.isTimeComplete)
            return MapErrand.StillUnderWay;
        if (party.isClaimed)
            return MapErrand.SeeParty;
        return ExpeditionResult.IsReady(party) ? MapErrand.SeeResult : MapErrand.Refused;
    }
}
