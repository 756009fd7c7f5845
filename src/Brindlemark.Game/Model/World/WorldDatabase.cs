/*
 * Serves worlds, locations, loot tables and trap tables to callers, largely through static members
 * that read the shared instance. HandleLoaded runs Init, which takes the assets from
 * ContentLibrary.Current, indexes locations and loot tables by their ids and tells each location
 * its world. Until that has run, instance is null and the static members throw. The order of the
 * worlds list carries meaning: paging and the first and last flags are worked out from
 * neighbouring entries.
 */
namespace Brindlemark.Game.Model.World;

/// <summary>The catalogue of worlds with their locations, and of the tables of loot and traps.</summary>
[ContentFolder("world/catalogue")]
public sealed partial class WorldDatabase : Asset
{
    public static WorldDatabase instance = null!;

    /// <summary>In map order, the dungeons last.</summary>
    [NotSaved] public List<WorldData> worlds = [];
    [NotSaved] public List<TrapConfiguration> trapConfigurations = [];
    [NotSaved] public List<WorldLocationLootDrop> lootDrops = [];

    private readonly Dictionary<string, WorldLocation> locationsByUID = [];
    private readonly Dictionary<string, WorldLocationLootDrop> lootDropsByGuid = [];

    public static int totalLocationCount => instance.locationsByUID.Count;
    /// <summary>
    /// The appended 0 keeps Max from throwing when there are no locations; the answer is then 0.
    /// </summary>
    public static int maxWorldLocationLevel =>
        instance.locationsByUID.Values.Select(place => place.level).Append(0).Max();
    public static int dungeonWorldCounts => instance.worlds.Count(world => world.isDungeon);
    public static int nonDungeonWorldCount => instance.worlds.Count - dungeonWorldCounts;

    public IEnumerable<WorldLocation> allLocations => worlds.SelectMany(world => world.locations);

    public static WorldData? GetWorldByUID(string? uid) => instance.worlds.Find(world => world.uid == uid);
    /// <summary>
    /// A dictionary throws on a null key, so a null uid is looked up as an empty one.
    /// </summary>
    public static WorldLocation? GetWorldLocationByUID(string? uid) =>
        instance.locationsByUID.GetValueOrDefault(uid ?? "");
    public static WorldLocationLootDrop? GetLootDropByUID(string? guid) =>
        instance.lootDropsByGuid.GetValueOrDefault(guid ?? "");

    public static TrapConfiguration? GetTrapConfigurationByID(string? uid) =>
        instance.trapConfigurations.Find(table => table.uid == uid);

    /// <summary>Paging stops at a dungeon, and there is none from inside one.</summary>
    public WorldData? WorldBefore(string worldUID) => Neighbour(worldUID, -1);

    /// <inheritdoc cref="WorldBefore"/>
    public WorldData? WorldAfter(string worldUID) => Neighbour(worldUID, 1);

    public WorldData? GetWorldByName(string worldName) => worlds.Find(world => world.worldName == worldName);

    public bool WorldExists(string worldName) => GetWorldByName(worldName) is not null;

    /// <summary>
    /// A given uid decides alone and both names are ignored; the names count only when the uid is
    /// null or empty.
    /// </summary>
    public bool WorldLocationExists(string worldName, string locationName, string? locationUID) =>
        string.IsNullOrEmpty(locationUID)
            ? GetWorldByName(worldName)?.WorldLocationExists(locationName, locationUID) == true
            : locationsByUID.ContainsKey(locationUID);

    /// <summary>
    /// Both level bounds are inclusive. Returns null when nothing fits, before any number is drawn.
    /// </summary>
    public WorldLocation? GetRandomLocation(int minLevel, int maxLevel, bool mustBeExplored)
    {
        var candidates = allLocations.Where(place => place.level >= minLevel && place.level <= maxLevel
            && (!mustBeExplored || PlayerData.instance.isLocationExplored(place.uid))).ToList();
        return candidates.Count == 0 ? null : candidates[Chance.Range(0, candidates.Count)];
    }

    public void Init(WorldDatabase database, bool forceInit)
    {
        if (instance is not null && !forceInit)
            return;

        instance = database;
        worlds = [.. ContentLibrary.Current.All<WorldData>()];
        trapConfigurations = [.. ContentLibrary.Current.All<TrapConfiguration>()];
        lootDrops = [.. ContentLibrary.Current.All<WorldLocationLootDrop>()];
        // The indexes outlive a forced reload, so without clearing them TryAdd would keep the
        // entries of the previous load.
        locationsByUID.Clear();
        lootDropsByGuid.Clear();
        foreach (var (index, table) in lootDrops.Index())
            Register(table, index);
        foreach (var (index, world) in worlds.Index())
        {
            world.isFirstWorld = index == 0;
            // True when the next entry is a dungeon or missing. With worlds A, B and dungeon D, A
            // gets false, B gets true because D follows, and D gets true because nothing does.
            world.isLastWorld = worlds.ElementAtOrDefault(index + 1) is not { isDungeon: false };
            foreach (var location in world.locations)
            {
                // If two locations share a uid, the first one keeps the index entry, and no error
                // is logged.
                locationsByUID.TryAdd(location.uid, location);
                location.SetWorld(world);
            }
        }
    }

    protected internal override void HandleLoaded() => Init(this, forceInit: true);

    /// <summary>
    /// A table with a blank or repeated guid stays in lootDrops but cannot be found by guid; of two
    /// equal guids the first wins.
    /// </summary>
    private void Register(WorldLocationLootDrop table, int index)
    {
        if (table.guid == "")
            Log.Error($"WorldDatabase(Init): Error - null loot drop GUId for entry #{index} : {table}!");
        else if (!lootDropsByGuid.TryAdd(table.guid, table))
            Log.Error($"WorldDatabase(Init): Duplicate lootdrop uid '{table.guid}' for {table}");
    }

    /// <summary>
    /// An unknown uid gives index -1 and so null. ElementAtOrDefault covers both ends of the list:
    /// from index 0 a step of -1 asks for entry -1 and gets null.
    /// </summary>
    private WorldData? Neighbour(string worldUID, int step)
    {
        var index = worlds.FindIndex(world => world.uid == worldUID);
        return index >= 0 && !worlds[index].isDungeon
            && worlds.ElementAtOrDefault(index + step) is { isDungeon: false } neighbour ? neighbour : null;
    }
}
