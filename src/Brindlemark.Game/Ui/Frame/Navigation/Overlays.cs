namespace Brindlemark.Game.Ui.Frame;

/// <summary>Finds what lies over the screen. Overlays rank as they are drawn, by their place among all screens.</summary>
public static class Overlays
{
    /// <summary>All that are open, the topmost first.</summary>
    public static IEnumerable<IOverlay> Open => GameManager.instance.initalizeables
        .Where(screen => screen is IOverlay { IsOpen: true })
        .OrderByDescending(Rank)
        .Cast<IOverlay>();

    public static IOverlay? Topmost => Open.FirstOrDefault();

    /// <summary>The topmost screen of a kind that shows, be it an overlay or not.</summary>
    public static T? TopmostShown<T>() where T : class => GameManager.instance.initalizeables
        .Where(screen => screen is T && screen.IsShown)
        .MaxBy(Rank) as T;

    private static (int Layer, int Place) Rank(Node screen)
    {
        var placed = screen.Parent as GamePanel ?? screen;
        return (placed.Parent?.SiblingIndex ?? 0, placed.SiblingIndex);
    }
}
