/*
 * Lays a world's paths as rows of reusable dots and lights them as places are explored.
 * ResetConnectors hides all dots and, if the preference allows, SetupConnectors takes them up
 * again through Lay. MapIsDisplayed later compares the dots still dull with the player's progress
 * and lights those whose source has since been explored. The other part of the class resets only
 * for another world or game, which leaves old dots dull until then.
 */
namespace Brindlemark.Game.Ui.Map;

// The dotted paths between places, lit from those that are explored.
public sealed partial class WorldMap
{
    public const string PREFERENCE_ShowConnectors = "ShowConnectors";

    private const float SECONDS_A_DOT = .2f;

    public static Action? RequestConnectorReset;

    public readonly List<MapConnector> connectors = [];

    /// <summary>Whether paths light up when the page comes into focus.</summary>
    public bool drawConnectors = true;

    private PlayerData? gameOfConnectors;

    public void ResetConnectors()
    {
        // Hiding a dot is what returns it to the stock that GetFreeConnector searches.
        connectors.ForEach(connector => connector.IsActive = false);
        if (Preferences.GetBool(PREFERENCE_ShowConnectors, true))
            SetupConnectors();
    }

    public void SetupConnectors()
    {
        // Remembered so that Setup can tell when another game has been loaded and the paths must
        // be laid afresh.
        gameOfConnectors = PlayerData.instance;
        if (gameOfConnectors is null)
        {
            Log.Warning("WorldMap is firing too early, before loading of Player data!");
            return;
        }

        foreach (var path in worldData?.worldLocationPaths ?? [])
            Lay(path, IsExplored(path.sourceLocation) || IsExplored(path.targetLocation));
    }

    /// <summary>
    /// The dot comes back inactive and still counts as free, so the caller must activate it before
    /// asking for another.
    /// </summary>
    public MapConnector GetFreeConnector(bool isJunction)
    {
        if (connectors.Find(connector => !connector.IsActive && connector.isJunction == isJunction) is { } free)
            return free;
        connectors.Add(pathArea.Add(new MapConnector(isJunction) { IsActive = false }));
        return connectors[^1];
    }

    /// <summary>Lights the paths out of places explored since they were laid, and celebrates the first.</summary>
    public void MapIsDisplayed()
    {
        if (!drawConnectors)
            return;
        var unlit = connectors.Where(dot => dot is { IsActive: true, state: 0 });
        foreach (var connector in unlit.Where(dot => IsExplored(dot.sourceLocation)))
        {
            // The light runs along the path: dot 0 has no delay, dot 5 waits one second.
            connector.ShowGlowDelayed(connector.ordinal * SECONDS_A_DOT);
            // A listening celebrator sets isShowing at once, so the remaining dots of this pass
            // raise no further banner.
            if (!MapCelebrator.isShowing)
                MapCelebrator.RequestCelebrator?.Invoke(connector.sourceLocation!.displayName, true, "Explored!");
        }
    }

    /// <summary>
    /// Dungeon entrances count as explored without consulting the player's data.
    /// </summary>
    private static bool IsExplored(WorldLocation? location) =>
        location is not null && (location.isDungeonEntrance || PlayerData.instance.isLocationExplored(location.uid));

    private void Lay(WorldLocationPath path, bool isLit)
    {
        // Stands in for the name and uid of a source that has no location.
        var freeStart = $"({path.sourceUID})";
        foreach (var (ordinal, point) in path.pathPoints.Index())
        {
            var connector = GetFreeConnector(point.isJunction);
            connector.Name =
                $"{path.sourceLocation?.name ?? freeStart}_{path.targetLocation?.name ?? path.targetUID}_{ordinal}";
            connector.Setup(path.sourceLocation?.uid ?? freeStart, path.targetUID, isLit ? 1 : 0, ordinal);
            (connector.Place, connector.IsActive) = (MapSheet.Around(point.waypoint, new(connector.diameter)), true);
        }
    }
}
