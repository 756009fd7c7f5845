/*
 * Checks the rectangles that places, columns, grids and long lists work out, with numbers that can
 * be redone by hand. Each test gives Show a small tree and measures the node it gets back. Sizes
 * are read straight after a change; only the shortened list runs a frame first.
 */
namespace Brindlemark.Toolkit.Tests;

public sealed class LayoutTests : StageTest
{
    /// <summary>
    /// The parent measures 1440 by 2560 units, so Fill ends at 1440 - 30 = 1410 and 2560 - 40 =
    /// 2520. A side that the place leaves open comes from the 200 by 100 child.
    /// </summary>
    public static TheoryData<Place, SKRect> Places => new()
    {
        { Place.Fill(10, 20, 30, 40), new(10, 20, 1410, 2520) },
        { Place.Centre(), new(620, 1230, 820, 1330) },
        { Place.Anchored(Anchor.BottomRight, -40, -60, 300), new(1100, 2400, 1400, 2500) },
        { Place.Bottom(distance: 60, sides: 40), new(40, 2400, 1400, 2500) },
    };

    [Theory]
    [MemberData(nameof(Places))]
    public void A_place_resolves_against_parent_and_content(Place place, SKRect expected) =>
        Assert.Equal(
            expected, Show(new Node { Place = place, Children = [new Node { Width = 200, Height = 100 }] }).Rect);

    [Fact]
    public void A_column_fits_its_rows_and_closes_up_when_one_hides()
    {
        Node first = new() { Height = 100 }, grower = new() { Grow = 1 };
        var column = Show(new Column
        {
            Place = Place.At(0, 0, 1000), Padding = 10, Gap = 20,
            Children = [first, new Row { Gap = 30, Children = [new Node { Width = 200, Height = 50 }, grower] }],
        });
        // Height is 10 + 100 + 20 + 50 + 10 = 190; the grower starts at 10 + 200 + 30 = 240 and
        // takes what is left up to 1000 - 10.
        Assert.Equal((190, new SKRect(240, 130, 990, 180)), (column.Size.Y, grower.WorldRect));
        first.IsActive = false;
        // A hidden row gives up its gap too: 10 + 50 + 10 = 70.
        Assert.Equal((10, 70), (grower.WorldRect.Top, column.Size.Y));
    }

    [Fact]
    public void A_grid_divides_its_width_and_is_as_high_as_its_rows()
    {
        var cells = Enumerable.Range(0, 4).Select(_ => new Node()).ToList();
        var grid = Show(new Grid { Place = Place.At(0, 0, 320), Columns = 3, Gap = new(10), Children = cells });
        // Two gaps leave (320 - 20) / 3 = 100 for each column, and cells without a height come out
        // square, so two rows need 100 + 10 + 100.
        Assert.Equal((210, new SKRect(0, 110, 100, 210)), (grid.Size.Y, cells[3].Rect));
    }

    [Fact]
    public void A_long_list_keeps_only_its_visible_rows_and_follows_a_shorter_count()
    {
        var list = Show(new LongList<Node>
        {
            Place = Place.At(0, 0, 500, 450), RowHeight = 100, MakeRow = () => new(),
            FillRow = (row, index) => row.Name = $"{index}",
        });
        list.Refill(500);
        list.Offset = 20_025;
        // The window covers 20025 to 20475, which cuts into row 200 at the top and row 204 at the
        // bottom.
        Assert.Equal("200 201 202 203 204", string.Join(' ', list.VisibleRows.Select(row => row.Name)));
        Assert.Equal(-25, list.VisibleRows.First().WorldRect.Top);
        list.Refill(2);
        Run();
        Assert.Equal("0 1", string.Join(' ', list.VisibleRows.Select(row => row.Name)));
        // The three surplus rows remain as children, so count VisibleRows and not Children to
        // learn what is shown.
        Assert.Equal(5, list.Children.Count);
    }
}
