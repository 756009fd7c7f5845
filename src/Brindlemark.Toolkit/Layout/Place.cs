namespace Brindlemark.Toolkit;

/// <summary>
/// A rectangle in a parent: two anchors as fractions of the parent, and the offsets of the upper left and lower right
/// corner from them. On an axis whose second offset is <see cref="FIT"/> the node's content gives the size.
/// </summary>
public readonly record struct Place(Vector2 AnchorMin, Vector2 AnchorMax, Vector2 OffsetMin, Vector2 OffsetMax)
{
    /// <summary>In place of a width or height: as large as the content.</summary>
    public const float FIT = float.NaN;

    public static Place Fill(Insets inset = default) =>
        new(Vector2.Zero, Vector2.One, new(inset.Left, inset.Top), new(-inset.Right, -inset.Bottom));

    public static Place Fill(float left, float top, float right, float bottom) => Fill((left, top, right, bottom));

    /// <summary>From the parent's upper left corner.</summary>
    public static Place At(float x, float y, float width = FIT, float height = FIT) =>
        Anchored(Anchor.TopLeft, x, y, width, height);

    public static Place At(SKRect box) => At(box.Left, box.Top, box.Width, box.Height);

    /// <summary>With its middle at a point counted from the parent's upper left corner.</summary>
    public static Place Around(float x, float y, float width, float height) =>
        At(x - width / 2, y - height / 2, width, height);

    public static Place Centre(float width = FIT, float height = FIT) => Anchored(Anchor.Centre, 0, 0, width, height);

    /// <summary>Lays the node's own anchor point on the parent's, then moves it right by x and down by y.</summary>
    public static Place Anchored(Vector2 anchor, float x, float y, float width = FIT, float height = FIT)
    {
        var known = new Vector2(float.IsNaN(width) ? 0 : width, float.IsNaN(height) ? 0 : height);
        var corner = new Vector2(x, y) - known * anchor;
        return new(anchor, anchor, corner, corner + new Vector2(width, height));
    }

    /// <summary>A strip across the parent, so far below its upper edge.</summary>
    public static Place Top(float height = FIT, float distance = 0, float sides = 0) =>
        Strip(0, distance, height, sides);

    /// <summary>A strip across the parent, so far above its lower edge.</summary>
    public static Place Bottom(float height = FIT, float distance = 0, float sides = 0) =>
        Strip(1, -distance, height, sides);

    /// <summary>A strip across the parent's middle, moved down by y.</summary>
    public static Place Middle(float height = FIT, float y = 0, float sides = 0) => Strip(.5f, y, height, sides);

    /// <summary>Between fractions of the parent.</summary>
    public static Place Fractions(float left, float top, float right, float bottom) =>
        new(new(left, top), new(right, bottom), default, default);

    internal SKRect Resolve(SKRect parent, Node node)
    {
        var (origin, size) = (new Vector2(parent.Left, parent.Top), new Vector2(parent.Width, parent.Height));
        var (min, max) = (origin + AnchorMin * size + OffsetMin, origin + AnchorMax * size + OffsetMax);
        var extent = max - min;
        if (float.IsNaN(extent.X))
        {
            extent.X = node.Measure(size.X > 0 ? size.X : float.PositiveInfinity).X;
            min.X -= extent.X * AnchorMin.X;
        }
        if (float.IsNaN(extent.Y))
        {
            extent.Y = node.Measure(extent.X).Y;
            min.Y -= extent.Y * AnchorMin.Y;
        }
        return SKRect.Create(min.X, min.Y, Math.Max(0, extent.X), Math.Max(0, extent.Y));
    }

    /// <summary>How large a parent must be to hold the node here.</summary>
    internal Vector2 Needs(float room, Node node)
    {
        var (extent, span) = (OffsetMax - OffsetMin, AnchorMax - AnchorMin);
        var content = node.Measure(float.IsNaN(extent.X) ? room : span.X == 0 ? extent.X : room * span.X + extent.X);
        return new(
            Need(AnchorMin.X, span.X, OffsetMin.X, extent.X, content.X),
            Need(AnchorMin.Y, span.Y, OffsetMin.Y, extent.Y, content.Y));
    }

    private static float Need(float anchor, float span, float offset, float extent, float content)
    {
        if (span > 0)
            return content > 0 ? (content - extent) / span : 0;
        return (float.IsNaN(extent) ? content : extent) + (anchor == 0 ? offset : 0);
    }

    private static Place Strip(float anchor, float y, float height, float sides)
    {
        var top = y - (float.IsNaN(height) ? 0 : height * anchor);
        return new(new(0, anchor), new(1, anchor), new(sides, top), new(-sides, top + height));
    }
}
