namespace Brindlemark.Toolkit;

public partial class Node
{
    private bool needsLayout = true;
    private (float Room, Vector2 Size)? measured;

    /// <summary>Where it lies in a parent that does not arrange its children; the whole parent unless given.</summary>
    public Place Place { get; set => SetAndLayOut(ref field, value); } = Place.Fill();

    /// <summary>The width it asks of a row, column or fitted place; else its content decides.</summary>
    public float? Width { get; set => SetAndLayOut(ref field, value); }

    public float? Height { get; set => SetAndLayOut(ref field, value); }

    public float MinWidth { get; set => SetAndLayOut(ref field, value); }

    public float MinHeight { get; set => SetAndLayOut(ref field, value); }

    /// <summary>Its share of the room that the other children of a row or column leave.</summary>
    public float Grow { get; set => SetAndLayOut(ref field, value); }

    /// <summary>
    /// Keeps to its <see cref="Place"/> even in a row, column or grid, and adds nothing to the parent's size.
    /// </summary>
    public bool IgnoresLayout { get; set => SetAndLayOut(ref field, value); }

    /// <summary>Between its edges and its children.</summary>
    public Insets Padding { get; set => SetAndLayOut(ref field, value); }

    /// <summary>
    /// In the parent's units, as of the last layout; <see cref="UpdateLayout"/> brings it up to date.
    /// </summary>
    public SKRect Rect { get; private set; }

    public Vector2 Size => new(Rect.Width, Rect.Height);

    /// <summary>Its own rectangle, from 0, 0.</summary>
    public SKRect Box => new(0, 0, Rect.Width, Rect.Height);

    /// <summary>The size it would like when it may be this wide.</summary>
    public Vector2 Measure(float room = float.PositiveInfinity)
    {
        room = Width ?? room;
        if (measured is { } known && known.Room == room)
            return known.Size;
        var content = Width is null || Height is null
            ? MeasureContent(Math.Max(0, room - Padding.Size.X)) + Padding.Size
            : default;
        var size = new Vector2(Width ?? Math.Max(MinWidth, content.X), Height ?? Math.Max(MinHeight, content.Y));
        measured = (room, size);
        return size;
    }

    public void UpdateLayout() => Stage?.UpdateLayout();

    public void InvalidateLayout()
    {
        for (var node = this; node is not null; node = node.Parent)
            (node.needsLayout, node.measured) = (true, null);
    }

    /// <summary>Gives the node its rectangle; for a parent's <see cref="ArrangeChildren"/>.</summary>
    public void Arrange(SKRect rect)
    {
        var isResized = rect.Size != Rect.Size;
        if (rect != Rect)
        {
            Rect = rect;
            InvalidateBranch();
        }
        if (!isResized && !needsLayout)
            return;
        needsLayout = false;
        if (isResized)
            HandleResized();
        ArrangeChildren(Padding.Shrink(Box));
        for (var i = 0; i < children.Count; i++)
        {
            if (children[i] is { IsActive: true, IgnoresLayout: true } child)
                child.Arrange(child.Place.Resolve(Box, child));
        }
    }

    internal bool NeedsLayout => needsLayout;

    /// <summary>The children that take part in the layout.</summary>
    protected List<Node> ArrangedChildren =>
        children.FindAll(child => child is { IsActive: true, IgnoresLayout: false });

    /// <summary>The size of what is inside the padding: here, enough for every child at its place.</summary>
    protected virtual Vector2 MeasureContent(float room)
    {
        var size = Vector2.Zero;
        foreach (var child in ArrangedChildren)
            size = Vector2.Max(size, child.Place.Needs(room, child));
        return size;
    }

    protected virtual void ArrangeChildren(SKRect inside)
    {
        foreach (var child in ArrangedChildren)
            child.Arrange(child.Place.Resolve(inside, child));
    }

    /// <summary>During layout, after <see cref="Size"/> changed and before the children are arranged.</summary>
    protected virtual void HandleResized() { }

    /// <summary>
    /// For property setters: stores a new value and lays out and draws again; an equal one does nothing.
    /// </summary>
    protected bool SetAndLayOut<T>(ref T store, T value)
    {
        if (!SetAndRedraw(ref store, value))
            return false;
        InvalidateLayout();
        return true;
    }
}
