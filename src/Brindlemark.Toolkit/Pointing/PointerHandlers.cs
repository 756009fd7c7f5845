namespace Brindlemark.Toolkit;

/// <summary>
/// A node's pointer events. Each goes to the nearest node, from the one hit upward, that listens for it.
/// </summary>
public sealed class PointerHandlers
{
    public Action<PointerEvent>? OnPress { get; set; }

    /// <summary>Goes to the pressed node wherever the pointer is, unless that node was hidden in between.</summary>
    public Action<PointerEvent>? OnRelease { get; set; }

    public Action<PointerEvent>? OnClick { get; set; }

    /// <summary>The pointer has rested for <see cref="LongPressSeconds"/>; no click follows.</summary>
    public Action<PointerEvent>? OnLongPress { get; set; }

    public Action<PointerEvent>? OnEnter { get; set; }

    public Action<PointerEvent>? OnLeave { get; set; }

    public Action<PointerEvent>? OnDragStart { get; set; }

    public Action<PointerEvent>? OnDrag { get; set; }

    public Action<PointerEvent>? OnDragEnd { get; set; }

    /// <summary>A drag ended over this node.</summary>
    public Action<PointerEvent>? OnDrop { get; set; }

    public Action<PointerEvent>? OnWheel { get; set; }

    public float LongPressSeconds { get; set; } = .5f;

    /// <summary>A drag that sets out the other way is left to the nodes above.</summary>
    public DragAxis DragAxis { get; set; }

    /// <summary>For a control that means the same in every scene, and may be pressed in quick succession.</summary>
    public bool TakesDoubleClicks { get; set; }

    internal bool TakesPresses => (OnPress ?? OnRelease ?? OnClick ?? OnLongPress) is not null;

    internal bool TakesDrag(Vector2 way) => (OnDragStart ?? OnDrag ?? OnDragEnd) is not null
        && DragAxis != (Math.Abs(way.X) > Math.Abs(way.Y) ? DragAxis.Vertical : DragAxis.Horizontal);
}
