/*
 * Sends parties out, brings them home and finds them again in activeExpeditions. BeginExpedition
 * ties heroes and expedition together by a shared expeditionId, creates the expedition or sets up
 * the one that goes on, and then starts it; ClearExpedition is its counterpart. The searches go
 * through the list each time, and those by dungeon or location skip parties that have returned.
 * The counts read the state of each expedition and its combat session, which may be null.
 */
namespace Brindlemark.Game.Save;

public sealed partial class PlayerData
{
    public int activeExpeditionCount => activeExpeditions.Count;

    /// <summary>
    /// An expedition without a combat session, or with a fight not yet finalized, does not match.
    /// </summary>
    public int numberOfPendingFailedExpeditions =>
        activeExpeditions.Count(expedition =>
            expedition.combatSession is { isCombatFinalized: true, isHeroVictory: false });

    /// <summary>
    /// Unlike a defeat, a victory leaves this count as soon as it is claimed.
    /// </summary>
    public int numberOfPendingVictoriousExpeditions => activeExpeditions.Count(expedition =>
        expedition is { isClaimed: false, combatSession: { isCombatFinalized: true, isHeroVictory: true } });

    /// <summary>Those who are home and cannot hand over their finds.</summary>
    public int partiesWithoutRoom =>
        activeExpeditions.Count(expedition => expedition is { isTimeComplete: true, slotsMissingForLoot: > 0 });

    /// <summary>The locations and worlds that expeditions, missions and stories use, repeats included.</summary>
    public List<string> activeLocationUIDs =>
    [
        .. activeExpeditions.SelectMany(expedition => new[] { expedition.worldLocationUID, expedition.worldUID }),
        .. activeMissions.Select(mission => mission.worldLocationUID).Where(uid => !string.IsNullOrEmpty(uid)),
        .. storyLocationOverrides.Select(story => story.locationUID),
    ];

    /// <summary>Sends a party out, or on to the next room of its dungeon. The party is padded to six places.</summary>
    public void BeginExpedition(
        List<HeroData?> party, WorldLocation location, List<MOBInstance> enemyParty,
            ExpeditionData? continuingExpedition)
    {
        // Pads the caller's own list, so the caller sees the added nulls, too.
        while (party.Count < ExpeditionData.PARTY_PLACES)
            party.Add(null);
        // A party that goes on keeps its id, which is what HeroesOnExpedition counts by; a new id
        // is drawn here, before the expedition exists, because the heroes are given it first.
        var id = continuingExpedition?.expeditionId ?? Guid.NewGuid().ToString();
        // Places are handed out from 1: the hero at index 2 gets place 3. Empty places are skipped
        // but keep their number.
        for (var place = 0; place < party.Count; place++)
            party[place]?.AssignToExpedition(place + 1, id);

        var expedition = continuingExpedition;
        if (expedition is null)
        {
            // Only a new expedition is added to the list and counted; going on to the next room
            // reuses the object, so a dungeon of five rooms adds 1 to _numberOfExpeditions.
            expedition = new ExpeditionData(id, location.level, location.partySeed, location.uid, party, enemyParty);
            activeExpeditions.Add(expedition);
            _numberOfExpeditions++;
            // Followers, too, next look at the map that they have last seen.
            foreach (var hero in party.OfType<HeroData>())
                hero.lastWorldViewed = location.world?.uid ?? hero.lastWorldViewed;
        }
        else
        {
            expedition.SetupForExploration(location.uid, party, enemyParty);
        }
        // Needed on both paths, and only after the party and its enemies have been set.
        expedition.StartTheExpedition(location.uid);
    }

    /// <summary>Releases the location and the heroes and brings the expedition home.</summary>
    public void ClearExpedition(ExpeditionData expedition, bool isCompleted)
    {
        expedition.worldLocation?.ClearLocation(isCompleted);
        // A location left without completing it keeps its story overrides, so the story can still
        // be played there.
        if (isCompleted)
            RemoveStoryLocationOverridesByLocation(expedition.worldLocationUID);
        expedition.ReturnToTown();
    }

    /// <summary>
    /// Returns null when there is none; callers that expect a miss can switch the warning off.
    /// </summary>
    public ExpeditionData? GetExpeditionById(string expeditionId, bool warnIfNotFound = true)
    {
        var found = activeExpeditions.Find(expedition => expedition.expeditionId == expeditionId);
        if (found is null && warnIfNotFound)
            Log.Warning($"<color=red>Unable to locate an expedition with id={expeditionId}</color>");
        return found;
    }

    public ExpeditionData? GetExpeditionInDungeon(string worldUID) =>
        activeExpeditions.Find(expedition => expedition.worldUID == worldUID && !expedition.hasReturned);

    public ExpeditionData? GetExpeditionAtLocation(string locationUID, bool alsoIfDungeonEntrance = false)
    {
        // With the flag, the dungeon behind the entrance is looked up, so that a party in any of
        // its rooms is found by the entrance's uid as well.
        var dungeon = alsoIfDungeonEntrance ? WorldDatabase.GetWorldLocationByUID(locationUID)?.dungeonToEnter : null;
        return activeExpeditions.Find(expedition => !expedition.hasReturned
            && (expedition.worldLocationUID == locationUID || expedition.worldUID == dungeon?.uid));
    }

    public bool isLocationBeingExplored(string worldOrLocationUID)
    {
        // Takes a world or a location, and hasReturned is not asked: a party that is home still
        // counts while its expedition is in the list.
        var locations = BrindlemarkUtils.AllLocationUIDsInWorld(worldOrLocationUID);
        return activeExpeditions.Exists(expedition => locations.Contains(expedition.worldLocationUID));
    }

    public int HeroesOnExpedition(string expeditionId) => heroes.Count(hero => hero.expeditionId == expeditionId);

    /// <summary>
    /// Searches the fights of all expeditions; one without a combat session adds no combatants.
    /// </summary>
    public MOBInstance? GetMOBInstanceByUID(string uniqueId) => activeExpeditions
        .SelectMany(expedition => expedition.combatSession?.combatants ?? [])
        .FirstOrDefault(combatant => combatant.uniqueId == uniqueId)?.mobInstance;
}
