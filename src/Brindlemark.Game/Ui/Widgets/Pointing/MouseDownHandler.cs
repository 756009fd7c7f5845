namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Tells a press from a double click and a short press from a long one, and repeats a held press.</summary>
public sealed class MouseDownHandler : Behaviour
{
    // Shared, so that a quick press on one control after a release on another is a double click too.
    public static bool bPointerDown;
    public static double lastUpTime;

    public Action? PointerDownActions;
    public Action? PointerDoubleClickActions;
    public Action? PointerShortPressActions;
    public Action? PointerLongPressActions;
    public float longPressTime = .3f;      // seconds, as are the other times
    public float doubleClickDelay = .1f;
    public bool repeatIfHeldDown;
    public float startRepeatRate = 1.5f;
    public float reduceRepeatRate = .9f;   // each interval over the one before
    public float minRepeatTime = .1f;
    public int id;
    public int downCount;

    private double downTime;
    private float currentRepeatRate;
    private double newRepeatTime;
    private bool myPointerDown;

    public void OnPointerDown(PointerEvent? eventData = null)
    {
        (downTime, myPointerDown) = (Clock.GameTime, true);
        (currentRepeatRate, newRepeatTime) = (startRepeatRate, downTime + startRepeatRate);
        var isFirst = (lastUpTime == 0 || downTime - lastUpTime > doubleClickDelay) && !bPointerDown;
        downCount++;
        bPointerDown = true;
        (isFirst ? PointerDownActions : PointerDoubleClickActions)?.Invoke();
    }

    /// <summary>A press that turned into scrolling is neither short nor long.</summary>
    public void OnPointerUp(PointerEvent? eventData = null)
    {
        (myPointerDown, lastUpTime, bPointerDown) = (false, Clock.GameTime, false);
        if (eventData is not { IsCancelled: true })
            (lastUpTime - downTime >= longPressTime ? PointerLongPressActions : PointerShortPressActions)?.Invoke();
    }

    protected override void HandleEnabled()
    {
        Node.Pointer.OnPress += OnPointerDown;
        Node.Pointer.OnRelease += OnPointerUp;
    }

    protected override void HandleFrame()
    {
        bPointerDown = Input.IsPointerHeld;
        if (!bPointerDown || !repeatIfHeldDown || !myPointerDown || Clock.GameTime < newRepeatTime)
            return;
        currentRepeatRate = Math.Max(minRepeatTime, currentRepeatRate * reduceRepeatRate);
        newRepeatTime = Clock.GameTime + currentRepeatRate;
        PointerDownActions?.Invoke();
    }

    protected override void HandleDisabled()
    {
        Node.Pointer.OnPress -= OnPointerDown;
        Node.Pointer.OnRelease -= OnPointerUp;
        (myPointerDown, bPointerDown, lastUpTime) = (false, false, 0);
    }
}
