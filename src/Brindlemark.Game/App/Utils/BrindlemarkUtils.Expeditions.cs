/*
 * Sends a party out again, tells whether a location is in use, lists the uids of a world's
 * locations and spaces the dots of a path. RepeatExpedition charges the gold and begins the
 * expedition on the PlayerData instance only after its checks have passed. CreatePathWay gets the
 * place of each dot from CalculateWayPointPosition.
 */
namespace Brindlemark.Game.App;

// Repeating expeditions, and questions about worlds and their paths.
public static partial class BrindlemarkUtils
{
    /// <returns>Whether the living have set out.</returns>
    public static bool RepeatExpedition(string locationUID, IReadOnlyList<HeroData?> party)
    {
        if (WorldDatabase.GetWorldLocationByUID(locationUID) is not { } location
            || !location.CanRepeatExpedition(party))
            return false;

        var game = PlayerData.instance;
        // A null does not match the pattern for the fallen, so empty places stay in the list while
        // dead heroes are taken out.
        var newParty = party.Where(hero => hero is not { currentHealth: <= 0 }).ToList();
        location.CheckMOBs(newParty, game.numberOfExpeditions + 1);
        // This is also true for an empty list, so a party of only dead heroes and empty places
        // stops here, before any gold is spent.
        if (newParty.TrueForAll(hero => hero is null))
            return false;

        game.gold -= location.questCost;
        game.BeginExpedition(newParty, location, location.GetLocationMOBs(newParty), null);
        return true;
    }

    /// <summary>
    /// An empty uid is ruled out first, or it would match missions and trips whose own location uid
    /// is empty.
    /// </summary>
    public static bool isWorldLocationBeingUsed(string worldLocationUID) => !string.IsNullOrEmpty(worldLocationUID)
        && (PlayerData.instance.activeMissions.Exists(mission => mission.worldLocationUID == worldLocationUID)
            || PlayerData.instance.activeExpeditions.Exists(trip => trip.worldLocationUID == worldLocationUID));

    /// <summary>The uid itself, then the locations of that world or of the dungeon behind that location.</summary>
    public static List<string> AllLocationUIDsInWorld(string worldID)
    {
        var world = WorldDatabase.GetWorldByUID(worldID)
            ?? WorldDatabase.GetWorldLocationByUID(worldID)?.dungeonToEnter;
        // A uid that belongs to neither a world nor a location with a dungeon gives a list with
        // just itself.
        return [worldID, .. world?.locations.Select(location => location.uid) ?? []];
    }

    /// <summary>Dots at equal steps between two points, neither of them included.</summary>
    public static List<WorldLocationPathWaypoint> CreatePathWay(Vector2 start, Vector3 end, int pointCount) =>
    [
        .. Enumerable.Range(0, Math.Max(pointCount, 0)).Select(ordinal => new WorldLocationPathWaypoint
        {
            pointOrdinal = ordinal,
            waypoint = CalculateWayPointPosition(start, new Vector2(end.X, end.Y), ordinal + 1, pointCount + 1),
        }),
    ];

    /// <summary>
    /// The cast comes before the division, as whole numbers would give 0 for each dot before the
    /// end. Three dots from x = 0 to x = 8 are points 1 to 3 of 4, so they lie at 2, 4 and 6.
    /// </summary>
    public static Vector2 CalculateWayPointPosition(Vector2 start, Vector2 end, int pointNumber, int totalPoints) =>
        Vector2.Lerp(start, end, Maths.Clamp01((float)pointNumber / totalPoints));
}
