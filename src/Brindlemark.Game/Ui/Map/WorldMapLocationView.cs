namespace Brindlemark.Game.Ui.Map;

/// <summary>One place on the map.</summary>
public sealed partial class WorldMapLocationView : Node
{
    public static readonly Dictionary<string, WorldMapLocationView> locationsByName = [];
    public static bool bShakeLock;

    /// <summary>Takes the id of an expedition whose fight is over.</summary>
    public static Action<string>? AdviseExpeditionCombatCompleted;

    public static WorldMapLocationView? GetWorldMapLocationViewByName(string name) =>
        locationsByName.GetValueOrDefault(name);
}
