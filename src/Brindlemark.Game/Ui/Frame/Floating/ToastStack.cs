namespace Brindlemark.Game.Ui.Frame;

/// <summary>
/// The place where toasts appear, each under the lowest one showing. They keep off the title of an open window. The
/// pool only grows.
/// </summary>
public sealed class ToastStack : InitializeableComponent
{
    private const int startingPoolDepth = 4;
    private const float minTextSpacing = 24;
    private const float TOP = 760;

    /// <summary>
    /// Below this, a toast would lie on the bar or outside the screen; the stack moves up instead.
    /// </summary>
    private const float DEEPEST = 1300;

    /// <summary>A window whose title begins below this has room for toasts above it.</summary>
    private const float LOW_TITLE = 640;

    public static ToastStack? instance;

    private readonly List<FloatingIconText> floatingIconTextPool = [];
    private List<Node> screensWithWindow = [];

    public FloatingIconText? Lowest => floatingIconTextPool.Where(toast => toast.IsActive).MaxBy(toast => toast.Bottom);

    /// <summary>The upper edge of the highest toast now showing, or where the next one will appear.</summary>
    public float HighestEdge => TOP + floatingIconTextPool.Where(toast => toast.IsActive)
        .Select(toast => toast.Shift.Y).Append(0).Min();

    public override void Init()
    {
        instance = this;
        IsInteractive = false;
        Place = Place.Fill(0, TOP, 0, 0);
        while (floatingIconTextPool.Count < startingPoolDepth)
            GrowPool();
    }

    public void Show(Sprite? sprite, string message, bool forceSingleLine, bool hideIfStateChanged)
    {
        var top = Math.Max(0, Lowest?.Bottom + minTextSpacing ?? 0);
        var toast = floatingIconTextPool.Find(toast => !toast.IsActive) ?? GrowPool();
        toast.SetDetails(sprite, message, forceSingleLine, hideIfStateChanged, top);
        if (top > DEEPEST)
            floatingIconTextPool.ForEach(other => other.Shift -= new Vector2(0, top - DEEPEST));
        KeepOffTitle();
    }

    protected override void HandleStarted() => screensWithWindow =
        [.. GameManager.instance.initalizeables.Where(screen => screen.Find<OverlayWindow>(true) is not null)];

    protected override void HandleFrame() => KeepOffTitle();

    private void KeepOffTitle()
    {
        if (!floatingIconTextPool.Exists(toast => toast.IsActive)
            || Overlays.TopmostShown(screensWithWindow)?.Find<OverlayWindow>() is not { Heading.IsShown: true } window)
            return;
        var title = window.Heading.WorldRect;
        var toasts = floatingIconTextPool.Where(toast => toast.IsActive).OrderBy(toast => toast.Shift.Y).ToList();
        if (title.Top < LOW_TITLE)
        {
            var free = title.Bottom - TOP;
            foreach (var toast in toasts)
            {
                toast.Shift = new(0, Math.Max(toast.Shift.Y, free + minTextSpacing));
                free = toast.Bottom;
            }
            return;
        }
        toasts.Reverse();
        var end = title.Top - TOP;
        foreach (var toast in toasts)
        {
            toast.Shift = new(0, Math.Min(toast.Shift.Y, end - minTextSpacing - (toast.Bottom - toast.Shift.Y)));
            end = toast.Shift.Y;
        }
    }

    private FloatingIconText GrowPool()
    {
        floatingIconTextPool.Add(Add(new FloatingIconText()));
        return floatingIconTextPool[^1];
    }
}
