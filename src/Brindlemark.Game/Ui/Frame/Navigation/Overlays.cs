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

    /// <summary>The topmost of some screens that shows, be it an overlay or not.</summary>
    public static Node? TopmostShown(List<Node> screens)
    {
        Node? topmost = null;
        foreach (var screen in screens)
        {
            if (screen.IsShown && (topmost is null || Rank(screen) > Rank(topmost)))
                topmost = screen;
        }
        return topmost;
    }

    private static int Rank(Node screen)
    {
        const int MOST_IN_A_LAYER = 1000;
        var placed = screen.Parent as GamePanel ?? screen;
        return MOST_IN_A_LAYER * (placed.Parent?.SiblingIndex ?? 0) + placed.SiblingIndex;
    }
}
