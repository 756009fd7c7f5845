namespace Brindlemark.Toolkit;

/// <summary>What the pointer did, in canvas units of the stage.</summary>
public sealed class PointerEvent
{
    public required Vector2 Position { get; init; }

    public Vector2 PressPosition { get; init; }

    /// <summary>The way since the last drag event; for the wheel, notches, positive downward.</summary>
    public Vector2 Delta { get; init; }

    /// <summary>The topmost node under the pointer.</summary>
    public Node? Over { get; init; }

    /// <summary>The node that is being dragged.</summary>
    public Node? Dragged { get; init; }

    /// <summary>For a release: another node took the press over as a drag, or the window lost the pointer.</summary>
    public bool IsCancelled { get; init; }

    internal bool IsPassedOn { get; set; }

    /// <summary>Lets the next node above that has such a handler hear the event too.</summary>
    public void PassOn() => IsPassedOn = true;
}
