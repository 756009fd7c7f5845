namespace Brindlemark.Game.Ui.Map;

/// <summary>One page of the map: a world's landscape with its places and paths.</summary>
public sealed partial class WorldMap : Node
{
    public delegate void LocationCompletedDelegate(WorldLocation completedLocation, ExpeditionData expedition);

    public static LocationCompletedDelegate? NotifyLocationCompleted;
}
