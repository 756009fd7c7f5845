namespace Brindlemark.Toolkit;

// A node remembers which pixels it and its branch covered, so that a change repaints just those.
public partial class Node
{
    private Changes changes = Changes.Branch;
    private SKMatrix toPixels;
    private SKRect ownPixels;
    private SKRect branchPixels;
    private SKRect opaquePixels;

    [Flags]
    private enum Changes { None = 0, Look = 1, Branch = 2, Below = 4 }

    /// <summary>How far its own drawing reaches beyond its rectangle: shadows, outlines.</summary>
    public float Overhang { get; set => SetAndRedraw(ref field, value); }

    /// <summary>
    /// Promises that it paints every pixel of its rectangle, so that what lies behind need not be drawn.
    /// </summary>
    public bool IsOpaque { get; set => SetAndRedraw(ref field, value); }

    /// <summary>All that its own drawing may touch, in its own units.</summary>
    protected virtual SKRect DrawnBox => SKRect.Inflate(Box, Overhang, Overhang);

    /// <summary>Says that its own drawing has changed.</summary>
    public void Redraw() => Mark(Changes.Look);

    /// <summary>Paints below the children, in its own units. Must leave the canvas's state as it was.</summary>
    protected virtual void Draw(DrawContext context) { }

    /// <summary>Paints above the children.</summary>
    protected virtual void DrawOver(DrawContext context) { }

    /// <summary>For property setters: stores a new value and draws again; an equal one does nothing.</summary>
    protected bool SetAndRedraw<T>(ref T store, T value)
    {
        if (EqualityComparer<T>.Default.Equals(store, value))
            return false;
        store = value;
        Redraw();
        return true;
    }

    internal void InvalidateBranch() => Mark(Changes.Branch);

    /// <summary>Brings the remembered pixels up to date and reports the old and new ones of whatever changed.</summary>
    internal void CollectDamage(in SKMatrix parentToPixels, SKRect clip, Damage damage, bool isParentMoved)
    {
        var what = changes;
        if (what == Changes.None && !isParentMoved)
            return;
        changes = Changes.None;
        var isMoved = isParentMoved || (what & Changes.Branch) != 0;
        var isReported = !isParentMoved && isMoved;
        if (isReported)
            damage.Add(branchPixels);
        if (Opacity <= 0)
        {
            ownPixels = branchPixels = opaquePixels = default;
            return;
        }

        if (isMoved)
            toPixels = parentToPixels.PreConcat(ToParent);
        if (isMoved || (what & Changes.Look) != 0)
            UpdateOwnPixels(clip, isMoved ? null : damage);
        CollectFromChildren(clip, damage, isMoved);
        if (isReported)
            damage.Add(branchPixels);
    }

    internal void Paint(DrawContext context, SKRect area)
    {
        if (!branchPixels.IntersectsWith(area))
            return;
        var canvas = context.Canvas;
        if (Opacity < 1)
            context.BeginLayer(branchPixels, Opacity);

        var first = children.Count - 1;
        while (first >= 0 && !(children[first].IsActive && children[first].opaquePixels.Contains(area)))
            first--;
        var isInArea = ownPixels.IntersectsWith(area);
        if (isInArea && first < 0)
            Draw(context.At(toPixels));
        if (ClipsChildren)
            context.At(toPixels).BeginClip(Box, ClipRadius);
        for (var i = Math.Max(first, 0); i < children.Count; i++)
        {
            if (children[i].IsActive)
                children[i].Paint(context, area);
        }
        if (ClipsChildren)
            canvas.Restore();
        if (isInArea)
            DrawOver(context.At(toPixels));

        if (Opacity < 1)
            canvas.Restore();
    }

    private void UpdateOwnPixels(SKRect clip, Damage? damage)
    {
        damage?.Add(ownPixels);
        // Kept images snap to whole pixels and edges are smoothed, hence the margin.
        ownPixels = Overrides.Of(GetType()).Draws
            ? SKRect.Intersect(SKRect.Inflate(toPixels.MapRect(DrawnBox), 2, 2), clip)
            : default;
        damage?.Add(ownPixels);
    }

    private void CollectFromChildren(SKRect clip, Damage damage, bool isMoved)
    {
        branchPixels = ownPixels;
        opaquePixels = IsOpaque && toPixels is { SkewX: 0, SkewY: 0 }
            ? SKRect.Intersect(toPixels.MapRect(Box), clip)
            : default;
        if (ClipsChildren)
            clip = SKRect.Intersect(clip, SKRect.Inflate(toPixels.MapRect(Box), 1, 1));
        foreach (var child in children)
        {
            if (!child.IsActive)
                continue;
            child.CollectDamage(toPixels, clip, damage, isMoved);
            if (Damage.AreaOf(child.branchPixels) > 0)
                branchPixels = Damage.AreaOf(branchPixels) > 0
                    ? SKRect.Union(branchPixels, child.branchPixels)
                    : child.branchPixels;
            if (!ClipsChildren && Damage.AreaOf(child.opaquePixels) > Damage.AreaOf(opaquePixels))
                opaquePixels = child.opaquePixels;
        }
        if (Opacity < 1)
            opaquePixels = default;
    }

    /// <summary>Gives up the pixels it covered, before it is hidden, shown or taken out.</summary>
    private void Vanish()
    {
        if (IsShown)
            Stage?.Damage.Add(branchPixels);
        branchPixels = opaquePixels = default;
        InvalidateBranch();
    }

    private void Mark(Changes change)
    {
        changes |= change;
        for (var node = Parent; node is not null; node = node.Parent)
            node.changes |= Changes.Below;
    }
}
