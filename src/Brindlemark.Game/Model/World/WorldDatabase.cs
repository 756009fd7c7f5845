namespace Brindlemark.Game.Model.World;

/// <summary>The catalogue of worlds with their locations, and of the tables of loot and traps.</summary>
[ContentFolder("world/catalogue")]
public sealed class WorldDatabase : Asset
{
    public static WorldDatabase instance = null!;

    /// <summary>In map order, the dungeons last.</summary>
    [NotSaved] public List<WorldData> worlds = [];
    [NotSaved] public List<TrapConfiguration> trapConfigurations = [];
    [NotSaved] public List<WorldLocationLootDrop> lootDrops = [];

    private readonly Dictionary<string, WorldLocation> locationsByUID = [];

    public static int totalLocationCount => instance.locationsByUID.Count;
    public static int maxWorldLocationLevel =>
        instance.locationsByUID.Values.Select(place => place.level).Append(0).Max();
    public static int dungeonWorldCounts => instance.worlds.Count(world => world.isDungeon);
    public static int nonDungeonWorldCount => instance.worlds.Count - dungeonWorldCounts;

    public static WorldData? GetWorldByUID(string? uid) => instance.worlds.Find(world => world.uid == uid);
    public static WorldLocation? GetWorldLocationByUID(string? uid) =>
        instance.locationsByUID.GetValueOrDefault(uid ?? "");
    public static WorldLocationLootDrop? GetLootDropByUID(string? guid) =>
        instance.lootDrops.Find(table => table.guid == guid);

    public static TrapConfiguration? GetTrapConfigurationByID(string? uid) =>
        instance.trapConfigurations.Find(table => table.uid == uid);

    public void Init(WorldDatabase database, bool forceInit)
    {
        if (instance is not null && !forceInit)
            return;

        instance = database;
        worlds = [.. ContentLibrary.Current.All<WorldData>()];
        trapConfigurations = [.. ContentLibrary.Current.All<TrapConfiguration>()];
        lootDrops = [.. ContentLibrary.Current.All<WorldLocationLootDrop>()];
        locationsByUID.Clear();
        foreach (var world in worlds)
        {
            foreach (var location in world.locations)
            {
                locationsByUID.TryAdd(location.uid, location);
                location.SetWorld(world);
            }
        }
    }

    protected internal override void HandleLoaded() => Init(this, forceInit: true);
}
