namespace Brindlemark.Toolkit;

/// <summary>Children in equal cells, row by row.</summary>
public class Grid : Node
{
    /// <summary>0: as many cells as fit.</summary>
    public int Columns { get; set => SetAndLayOut(ref field, value); }

    /// <summary>A width of 0 divides the grid's among the columns; a height of 0 makes cells square.</summary>
    public Vector2 CellSize { get; set => SetAndLayOut(ref field, value); }

    public Vector2 Gap { get; set => SetAndLayOut(ref field, value); }

    /// <summary>Where the block of cells stands when it is narrower than the grid.</summary>
    public Alignment Align { get; set => SetAndLayOut(ref field, value); } = Alignment.Centre;

    protected override Vector2 MeasureContent(float room)
    {
        var (columns, cell) = Cells(room);
        var rows = (ArrangedChildren.Count + columns - 1) / columns;
        return Vector2.Max(new Vector2(columns, rows) * (cell + Gap) - Gap, Vector2.Zero);
    }

    protected override void ArrangeChildren(SKRect inside)
    {
        var (columns, cell) = Cells(inside.Width);
        var step = cell + Gap;
        var left = inside.Left + Align.Before(inside.Width - (columns * step.X - Gap.X));
        var items = ArrangedChildren;
        for (var i = 0; i < items.Count; i++)
            items[i].Arrange(
                SKRect.Create(left + i % columns * step.X, inside.Top + i / columns * step.Y, cell.X, cell.Y));
    }

    private (int Columns, Vector2 Cell) Cells(float room)
    {
        room = float.IsFinite(room) ? room : Stage.MIN_WIDTH;
        var fitting = CellSize.X > 0 ? (int)((room + Gap.X) / (CellSize.X + Gap.X) + .001f) : 1;
        var columns = Math.Max(1, Columns > 0 ? Columns : fitting);
        var width = CellSize.X > 0 ? CellSize.X : Math.Max(0, (room + Gap.X) / columns - Gap.X);
        return (columns, new(width, CellSize.Y > 0 ? CellSize.Y : width));
    }
}
