/*
 * Takes requests for floating lines through a static delegate and shows each on a pooled
 * FloatingImage. Init fills the pool and then subscribes; ShowText takes a free line or adds one,
 * and moves older rising lines out of its way. Lines free themselves by turning inactive when
 * their time is up.
 */
namespace Brindlemark.Game.Ui.Frame;

/// <summary>Shows lines that float over the screen for a few seconds.</summary>
public sealed class FloatingTextManager : InitializeableComponent
{
    private const int STARTING_POOL_DEPTH = 3;

    public delegate void TextRequest(
        string message, Action? onCompleteCallback = null, bool keepOnTop = false, bool keepStatic = false,
        float timeToShow = 3);

    public static TextRequest? RequestShowText;

    private readonly List<FloatingImage> floatingTextInstances = [];

    public override void Init()
    {
        IsInteractive = false;
        while (floatingTextInstances.Count < STARTING_POOL_DEPTH)
            GrowPool();
        RequestShowText += ShowText;
    }

    private void ShowText(string message, Action? onCompleteCallback, bool keepOnTop, bool keepStatic, float timeToShow)
    {
        // With all lines busy the pool grows, so a new text does not cut off one that is still
        // showing.
        var text = floatingTextInstances.Find(text => !text.IsActive) ?? GrowPool();
        text.ShowText(message, onCompleteCallback, keepOnTop, keepStatic, timeToShow);
        if (keepStatic)
            return;
        // Lines that come in quick succession would lie on each other: the older ones make way.
        var below = text;
        // Youngest first, so that each line is set against its newer neighbour after that one has
        // moved. Static lines take no part.
        foreach (var older in floatingTextInstances.Where(other => other.IsRising && other != text)
            .OrderBy(other => other.timeAlive))
        {
            older.KeepAbove(below);
            below = older;
        }
    }

    private FloatingImage GrowPool()
    {
        var text = Add(new FloatingImage { Name = $"FloatingTextManager_ManagedEntry#{floatingTextInstances.Count}" });
        floatingTextInstances.Add(text);
        return text;
    }
}
