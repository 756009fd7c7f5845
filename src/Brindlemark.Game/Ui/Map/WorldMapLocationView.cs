namespace Brindlemark.Game.Ui.Map;

/// <summary>The settings of a location's picture on the map.</summary>
public static partial class WorldMapLocationView
{
    public static bool bShakeLock;
}
