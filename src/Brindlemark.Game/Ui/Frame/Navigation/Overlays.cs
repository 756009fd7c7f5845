namespace Brindlemark.Game.Ui.Frame;

/// <summary>Finds what lies over the screen. Overlays rank as they are drawn, by their place among all screens.</summary>
public static class Overlays
{
    /// <summary>All that are open, the topmost first.</summary>
    public static IEnumerable<IOverlay> Open => GameManager.instance.initalizeables
        .Where(screen => screen is IOverlay { IsOpen: true })
        .OrderByDescending(screen => screen.Parent?.SiblingIndex ?? 0)
        .ThenByDescending(screen => screen.SiblingIndex)
        .Cast<IOverlay>();

    public static IOverlay? Topmost => Open.FirstOrDefault();
}
