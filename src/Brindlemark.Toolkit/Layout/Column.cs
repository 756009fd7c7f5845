namespace Brindlemark.Toolkit;

/// <summary>Children one below the other, each as high as it asks; those that grow share the rest.</summary>
public class Column : Node
{
    public float Gap { get; set => SetAndLayOut(ref field, value); }

    /// <summary>Across: by default every child without a width of its own is as wide as the column.</summary>
    public Alignment Align { get; set => SetAndLayOut(ref field, value); } = Alignment.Stretch;

    /// <summary>Along: where the children stand when none of them grows.</summary>
    public Alignment Justify { get; set => SetAndLayOut(ref field, value); }

    protected override Vector2 MeasureContent(float room)
    {
        var size = new Vector2(0, -Gap);
        foreach (var child in ArrangedChildren)
        {
            var wish = child.Measure(room);
            size = new(Math.Max(size.X, wish.X), size.Y + Gap + wish.Y);
        }
        return Vector2.Max(size, Vector2.Zero);
    }

    protected override void ArrangeChildren(SKRect inside)
    {
        var items = ArrangedChildren;
        var growth = items.Sum(child => child.Grow);
        var spare = inside.Height - Gap * (items.Count - 1)
            - items.Sum(child => child.Grow > 0 ? 0 : child.Measure(inside.Width).Y);
        var y = inside.Top + (growth > 0 ? 0 : Justify.Before(spare));
        foreach (var child in items)
        {
            var isStretched = Align == Alignment.Stretch;
            var width = child.Width
                ?? (isStretched ? inside.Width : Math.Min(inside.Width, child.Measure(inside.Width).X));
            var height = child.Grow > 0 ? Math.Max(0, spare * child.Grow / growth) : child.Measure(inside.Width).Y;
            var x = inside.Left + (isStretched ? Alignment.Centre : Align).Before(inside.Width - width);
            child.Arrange(SKRect.Create(x, y, width, height));
            y += height + Gap;
        }
    }
}
