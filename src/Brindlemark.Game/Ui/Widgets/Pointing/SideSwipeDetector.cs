namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Turns a fast sideways flick into one swipe for each drag.</summary>
public sealed class SideSwipeDetector : Behaviour
{
    public int deltaThreshhold = 80;       // canvas units in one drag event
    public float deltaThresholdPercent;    // 0 to 1 of the node's width; replaces the threshold unless 0
    public float secondsToWaitForNextEvent = 2;
    public Action? OnSwipeLeft;
    public Action? OnSwipeRight;

    private double lastEventFired;
    private bool pointerUp;

    protected override void HandleCreated()
    {
        Node.Pointer.DragAxis = DragAxis.Horizontal;
        Node.Pointer.OnDrag += HandleDrag;
        Node.Pointer.OnDragEnd += _ => (pointerUp, lastEventFired) = (true, 0);
    }

    protected override void HandleEnabled()
    {
        (lastEventFired, pointerUp) = (Clock.RealTime, true);
        if (deltaThresholdPercent != 0)
            deltaThreshhold = Maths.RoundToInt(Node.WorldRect.Width * deltaThresholdPercent);
    }

    private void HandleDrag(PointerEvent drag)
    {
        if (!IsShown || !pointerUp || Clock.RealTime <= lastEventFired || Math.Abs(drag.Delta.X) <= deltaThreshhold)
            return;
        (pointerUp, lastEventFired) = (false, Clock.RealTime + secondsToWaitForNextEvent);
        (drag.Delta.X < 0 ? OnSwipeLeft : OnSwipeRight)?.Invoke();
    }
}
