namespace Brindlemark.Game.Ui.Frame;

/// <summary>The place where toasts appear, each under the lowest one showing. Its pool only grows.</summary>
public sealed class ToastStack : InitializeableComponent
{
    private const int startingPoolDepth = 4;
    private const float minTextSpacing = 24;
    private const float TOP = 760;

    /// <summary>
    /// Below this, a toast would lie on the bar or outside the screen; the stack moves up instead.
    /// </summary>
    private const float DEEPEST = 1300;

    public static ToastStack? instance;

    private readonly List<FloatingIconText> floatingIconTextPool = [];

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
    }

    private FloatingIconText GrowPool()
    {
        floatingIconTextPool.Add(Add(new FloatingIconText()));
        return floatingIconTextPool[^1];
    }
}
