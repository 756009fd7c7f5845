namespace Brindlemark.Game.Ui.Map;

/// <summary>What the rules ask of the map screen.</summary>
public static partial class MapPanel
{
    /// <summary>The world whose map is in focus.</summary>
    public static WorldData? focusWorld;

    public static HeroData? selectedHero;
}
