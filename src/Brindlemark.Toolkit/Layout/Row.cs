namespace Brindlemark.Toolkit;

/// <summary>
/// Children side by side, each as wide as it asks; those that grow share the rest. When the room is short, those
/// without a width of their own give way.
/// </summary>
public class Row : Node
{
    public float Gap { get; set => SetAndLayOut(ref field, value); }

    /// <summary>Across: by default children are centred; those that ask for no height get the row's.</summary>
    public Alignment Align { get; set => SetAndLayOut(ref field, value); } = Alignment.Centre;

    /// <summary>Along: where the children stand when none of them grows.</summary>
    public Alignment Justify { get; set => SetAndLayOut(ref field, value); }

    protected override Vector2 MeasureContent(float room)
    {
        var items = ArrangedChildren;
        var widths = Widths(items, room);
        var size = new Vector2(-Gap, 0);
        for (var i = 0; i < items.Count; i++)
        {
            var wish = items[i].Measure(widths[i]);
            size = new(size.X + Gap + Math.Min(wish.X, widths[i]), Math.Max(size.Y, wish.Y));
        }
        return Vector2.Max(size, Vector2.Zero);
    }

    protected override void ArrangeChildren(SKRect inside)
    {
        var items = ArrangedChildren;
        var widths = Widths(items, inside.Width);
        var x = inside.Left + Justify.Before(inside.Width - widths.Sum() - Gap * (items.Count - 1));
        for (var i = 0; i < items.Count; i++)
        {
            var wish = items[i].Measure(widths[i]).Y;
            var height = items[i].Height
                ?? (Align == Alignment.Stretch || wish == 0 ? inside.Height : Math.Min(wish, inside.Height));
            items[i].Arrange(SKRect.Create(x, inside.Top + Align.Before(inside.Height - height), widths[i], height));
            x += widths[i] + Gap;
        }
    }

    private float[] Widths(List<Node> items, float room)
    {
        var widths = new float[items.Count];
        var (spare, growth, yielding) = (room - Gap * (items.Count - 1), 0f, 0f);
        for (var i = 0; i < items.Count; i++)
        {
            if (items[i].Grow > 0 && float.IsFinite(room))
            {
                growth += items[i].Grow;
                continue;
            }
            spare -= widths[i] = items[i].Measure().X;
            yielding += items[i].Width is null ? widths[i] : 0;
        }
        for (var i = 0; i < items.Count; i++)
        {
            if (items[i].Grow > 0 && growth > 0)
                widths[i] = Math.Max(0, spare * items[i].Grow / growth);
            else if (spare < 0 && yielding > 0 && items[i].Width is null)
                widths[i] *= Math.Max(0, 1 + spare / yielding);
        }
        return widths;
    }
}
