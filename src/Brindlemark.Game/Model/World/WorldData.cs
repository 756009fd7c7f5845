namespace Brindlemark.Game.Model.World;

/// <summary>A map of locations, or a dungeon of rooms.</summary>
[ContentFolder("world/worlds")]
public sealed class WorldData : Asset
{
    public string uid = "";

    /// <summary>Stands on its name plate.</summary>
    public string worldName = "";

    /// <summary>Reached only through a gate. List dungeons after all maps, or one cuts the way between two.</summary>
    public bool isDungeon;

    /// <summary>In a dungeon the first entry is the entrance.</summary>
    public List<WorldLocationDetails> worldLocationDetails = [];

    /// <summary>The dotted ways between its places.</summary>
    public List<WorldLocationPath> worldLocationPaths = [];

    /// <summary>For a dungeon: the map that a hero sees after leaving it.</summary>
    public WorldData? exitLastViewedWorld;

    /// <summary>The stamp over a dungeon when its last room is won.</summary>
    public string dungeonClearedMessage = "<size=20>D</size> UNGEON\n <size=20>C</size> LEARED!";

    /// <summary>
    /// Where that stamp comes down: its lower and its upper edge, in fractions of the map's height from below.
    /// </summary>
    public Vector2 clearedMessageBand = new(.35f, .65f);

    /// <summary>The painter of its landscape, such as "landscape-fen".</summary>
    public Sprite? mapResourceSprite;

    /// <summary>Takes the map's place once its last room has been won.</summary>
    public Sprite? settledMapSprite;

    /// <summary>Lies over the landscape.</summary>
    public DisplaySprite displaySpriteOverlay = new();

    /// <summary>The icon of a hero who is inside this world.</summary>
    public DisplaySprite heroExploringDisplaySprite = new();

    /// <summary>Also colours the buttons that lead to and from it.</summary>
    public SKColor nameplateBackgroundColor = SKColors.White;
    public SKColor nameplateTextColor = SKColors.White;
    public SKColor nameplateTextOutlineColor = SKColors.Black;

    /// <summary>Heard when its map opens.</summary>
    public SoundClip? viewingWorldClip;

    /// <summary>Its picture in the overview and on the way to it.</summary>
    public DisplaySprite worldIcon = new();

    /// <summary>Where its icon stands, in fractions of the overview.</summary>
    public Vector2 worldLocation;

    /// <summary>What drifts over its map.</summary>
    public List<MapEffect> worldEffectTemplates = [];

    public bool isFirstWorld { get; internal set; }
    public bool isLastWorld { get; internal set; }
    public WorldData? previousWorld => WorldDatabase.instance.WorldBefore(uid);
    public WorldData? nextWorld => WorldDatabase.instance.WorldAfter(uid);

    public Sprite? mapSprite =>
        settledMapSprite is not null && PlayerData.instance?.isLocationExplored(locations.Last().uid) == true
            ? settledMapSprite
            : mapResourceSprite;

    public IEnumerable<WorldLocation> locations =>
        worldLocationDetails.Select(entry => entry.worldLocation).OfType<WorldLocation>();

    public WorldLocation? GetWorldLocationByUID(string locationUID) =>
        locations.FirstOrDefault(location => location.uid.Equals(locationUID, StringComparison.OrdinalIgnoreCase));

    /// <summary>By display name or by uid.</summary>
    public WorldLocation? GetWorldLocationByName(string locationName, string? locationUID = null)
    {
        var found = locations.FirstOrDefault(location => location.uid == locationName
            || location.displayName.Equals(locationName, StringComparison.OrdinalIgnoreCase)
            || location.uid.Equals(locationUID, StringComparison.OrdinalIgnoreCase));
        if (found is null)
        {
            Log.Error("WorldData(GetWorldLocationByName): "
                + $"Unable to locate a world location with name='{locationName}'");
        }

        return found;
    }

    public bool WorldLocationExists(string locationName, string? locationUID) =>
        GetWorldLocationByName(locationName, locationUID) is not null;

    public bool hasWorldLocation(string nameOrUID) =>
        locations.Any(location => location.displayName == nameOrUID || location.uid == nameOrUID);

    public void ResetAllLocations()
    {
        foreach (var location in locations)
            location.DestroyParty();
    }

    public void Validate()
    {
        foreach (var location in locations)
            location.Validate();
        worldLocationPaths.ForEach(path => path.GenerateName());
    }
}
