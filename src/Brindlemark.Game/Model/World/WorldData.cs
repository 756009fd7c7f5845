namespace Brindlemark.Game.Model.World;

/// <summary>A map of locations, or a dungeon of rooms.</summary>
[ContentFolder("world/worlds")]
public sealed class WorldData : Asset
{
    public string uid = "";
    public string worldName = "";
    public bool isDungeon;

    /// <summary>In a dungeon the first entry is the entrance.</summary>
    public List<WorldLocationDetails> worldLocationDetails = [];

    /// <summary>For a dungeon: the map that a hero sees after leaving it.</summary>
    public WorldData? exitLastViewedWorld;

    public IEnumerable<WorldLocation> locations =>
        worldLocationDetails.Select(entry => entry.worldLocation).OfType<WorldLocation>();

    public WorldLocation? GetWorldLocationByUID(string locationUID) =>
        locations.FirstOrDefault(location => location.uid.Equals(locationUID, StringComparison.OrdinalIgnoreCase));

    public void ResetAllLocations()
    {
        foreach (var location in locations)
            location.DestroyParty();
    }
}
