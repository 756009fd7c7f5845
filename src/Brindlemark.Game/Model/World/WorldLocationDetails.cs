namespace Brindlemark.Game.Model.World;

/// <summary>One entry of a world's list of locations.</summary>
public sealed class WorldLocationDetails
{
    public WorldLocation? worldLocation;

    public string name => worldLocation?.displayName ?? "EMPTY LOCATION";
}
