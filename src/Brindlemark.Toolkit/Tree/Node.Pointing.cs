namespace Brindlemark.Toolkit;

public partial class Node
{
    /// <summary>Its pointer events; asking for them makes the node a target.</summary>
    public PointerHandlers Pointer => Handlers ??= new();

    /// <summary>Pressed and released on it, without a drag in between.</summary>
    public Action? OnClick { get; set; }

    /// <summary>Keeps the pointer from what lies behind, even without handlers: walls, dims, windows.</summary>
    public bool BlocksPointer { get; set; }

    /// <summary>When off, the pointer passes through the whole branch.</summary>
    public bool IsInteractive { get; set; } = true;

    /// <summary>How far outside its rectangle it still takes the pointer, for targets smaller than a finger.</summary>
    public float TouchMargin { get; set; }

    internal PointerHandlers? Handlers { get; private set; }

    public bool TakesPresses => OnClick is not null || Handlers is { TakesPresses: true };

    /// <summary>The topmost node of this branch that takes the pointer at a point in the parent's units.</summary>
    internal Node? HitTest(Vector2 pointInParent, IPointerGate? gate)
    {
        if (!IsActive || !IsInteractive || !ToParent.TryInvert(out var fromParent))
            return null;
        var point = fromParent.MapPoint(pointInParent);
        if (!ClipsChildren || Box.Contains(point))
        {
            for (var i = children.Count - 1; i >= 0; i--)
            {
                if (children[i].HitTest(point, gate) is { } hit)
                    return hit;
            }
        }
        var isTarget = BlocksPointer || OnClick is not null || Handlers is not null;
        return isTarget && SKRect.Inflate(Box, TouchMargin, TouchMargin).Contains(point)
            && gate?.Admits(this) != false ? this : null;
    }
}
