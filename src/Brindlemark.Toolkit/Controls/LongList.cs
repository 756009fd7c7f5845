namespace Brindlemark.Toolkit;

/// <summary>
/// A scrolled list of equally high rows that keeps only the visible ones alive and refills them as it moves.
/// </summary>
public class LongList<TRow> : ScrollView where TRow : Node
{
    private readonly Dictionary<int, TRow> rows = [];
    private readonly Stack<TRow> spare = [];

    public required Func<TRow> MakeRow { get; init; }

    /// <summary>Makes a row show the entry of that index.</summary>
    public required Action<TRow, int> FillRow { get; init; }

    public required float RowHeight { get; set => SetAndLayOut(ref field, value); }

    public float Gap { get; set => SetAndLayOut(ref field, value); }

    public int Count { get; private set; }

    public IEnumerable<TRow> VisibleRows => rows.OrderBy(pair => pair.Key).Select(pair => pair.Value);

    private float Pitch => RowHeight + Gap;

    /// <summary>Says how many entries there are now, and fills the visible rows again.</summary>
    public void Refill(int count)
    {
        Count = count;
        Retire(0, count - 1);
        foreach (var (index, row) in rows.ToArray())
            FillRow(row, index);
        InvalidateLayout();
    }

    public void RevealRow(int index)
    {
        UpdateLayout();
        Reveal(index * Pitch, index * Pitch + RowHeight + Padding.Size.Y);
    }

    protected override Vector2 MeasureContent(float room) => new(0, Math.Max(0, Count * Pitch - Gap));

    protected override void ArrangeChildren(SKRect inside)
    {
        SetContentLength(MeasureContent(inside.Width).Y + Padding.Size.Y);
        HandleScrolled();
    }

    protected override void HandleScrolled()
    {
        var first = Math.Max(0, (int)((Offset - Padding.Top) / Pitch));
        var last = Size.Y > 0 ? Math.Min(Count - 1, (int)((Offset + Size.Y - Padding.Top) / Pitch)) : -1;
        Retire(first, last);
        var inside = Padding.Shrink(Box);
        for (var index = first; index <= last; index++)
        {
            if (!rows.TryGetValue(index, out var row))
            {
                rows[index] = row = spare.TryPop(out var used) ? used : MakeRow();
                FillRow(row, index);
                row.IsActive = true;
                if (row.Parent is null)
                    Add(row);
            }
            row.Arrange(SKRect.Create(inside.Left, inside.Top + index * Pitch, inside.Width, RowHeight));
            row.Shift = new(0, -Offset);
        }
    }

    private void Retire(int first, int last)
    {
        foreach (var (index, row) in rows)
        {
            if (index >= first && index <= last)
                continue;
            rows.Remove(index);
            row.IsActive = false;
            spare.Push(row);
        }
    }
}
