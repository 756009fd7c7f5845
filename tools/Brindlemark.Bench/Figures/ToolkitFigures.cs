/*
 * Paints stages of the game's own widgets into a software canvas: one fixed page of tiles, and one
 * long list that is scrolled to its end. Both groups load the content, build a tree under a
 * stage's root and time its painting through the table. The private helpers derive icon, quality
 * and texts from an index alone, so a repeated run draws the same picture.
 */
namespace Brindlemark.Bench;

/// <summary>What the tree costs, in software at 720 by 1280.</summary>
public static class ToolkitFigures
{
    /// <summary>
    /// Each cell holds one tile and two texts, which gives the 30 tiles and 60 texts that the row's
    /// name states in plain digits.
    /// </summary>
    private const int TILES = 30;
    private const int ROWS = 500;

    /// <summary>
    /// IconOf goes round these names: index 9 takes entry 9 % 6 = 3, the ring.
    /// </summary>
    private static readonly string[] Icons = ["round-potion", "broadsword", "bread", "ring", "mushroom", "ore"];

    [Figures]
    public static void Page(Table table)
    {
        TestGame.LoadContent();
        var stage = new Stage(720, 1280);
        using var screen = new Screen(stage);
        stage.Root.Add(new Room(RoomLook.Inventory, "Inventory"));
        stage.Root.Add(new Grid
        {
            Place = Room.Content, Columns = 5, CellSize = new(0, 300), Gap = new(20),
            Children = [.. Enumerable.Range(0, TILES).Select(Cell)],
        });
        var bar = stage.Root.Add(new Bar { Place = Place.Bottom(58, 100, 40), Caption = "4m 12s" });

        var withTree = table.Time("full redraw, 30 tiles and 60 texts", screen.PaintAll, 101);
        using var recorder = new SKPictureRecorder();
        // The timed redraws left nothing to paint, so the tree is marked for redrawing again;
        // otherwise the recording would lack the page.
        stage.RedrawAll();
        stage.Paint(recorder.BeginRecording(SKRect.Create(stage.PixelSize)));
        using var calls = recorder.EndRecording();
        var bare = table.Time("the same drawing calls without the tree", () => screen.Canvas.DrawPicture(calls), 101);
        // Both are medians in milliseconds, so 6 over 4 would read as 1.5 times.
        table.Add("tree over bare calls", withTree / bare, "times");
        table.Time("a frame in which one bar moves", () =>
        {
            // The share moves in each frame and wraps at 1, so no frame finds the bar at rest.
            bar.Share = (bar.Share + .013f) % 1;
            stage.RunFrame(1 / 60f);
            screen.Paint();
        }, 101);
        stage.RunFrame(1 / 60f);
        table.Add("drawn in a frame in which nothing changes", screen.Paint(), "pixels");
    }

    [Figures]
    public static void Scrolling(Table table)
    {
        TestGame.LoadContent();
        var stage = new Stage(720, 1280);
        using var screen = new Screen(stage);
        stage.Root.Add(new Room(RoomLook.Inventory, "Inventory"));
        var list = stage.Root.Add(new ThemedList<Plank>
        {
            Place = Room.Content, RowHeight = 208, Gap = 20, MakeRow = MakeRow, FillRow = FillRow,
        });
        list.Refill(ROWS);
        screen.Paint();
        var frames = new List<double>();
        // A row and its gap take 228, so a step of 90 brings in a new row only about every third
        // frame. The slowest frame is therefore shown beside the median.
        while (list.Offset < list.MaxOffset)
        {
            frames.Add(Table.Milliseconds(() =>
            {
                list.Offset += 90;
                stage.RunFrame(1 / 60f);
                screen.Paint();
            }));
        }
        table.Add("scrolling 500 rows: a frame", Table.Median(frames), "ms");
        table.Add("scrolling 500 rows: the slowest frame", frames.Max(), "ms");
    }

    private static Sprite IconOf(int index) => Sprites.Parse(Icons[index % Icons.Length])!;

    private static Column Cell(int index) => new()
    {
        Children =
        [
            new Tile { Width = 190, Height = 190, Icon = IconOf(index), Quality = index % 8 },
            new ThemedText { Text = $"Ware {index}", Style = TextStyle.Label, Align = Alignment.Centre },
            new ThemedText
            {
                Text = $"<color=yellow>{index * 137}</color> gold", Style = TextStyle.Small, Align = Alignment.Centre,
            },
        ],
    };

    private static Plank MakeRow() => new()
    {
        Children =
        [
            new Row { Padding = 24, Gap = 40, Children = [new Tile(), new ThemedText { Grow = 1, Wraps = true }] },
        ],
    };

    private static void FillRow(Plank row, int index)
    {
        var tile = row.Find<Tile>()!;
        (row.IsOdd, tile.Icon, tile.Quality) = (index % 2 == 1, IconOf(index), index % 8);
        // The caption is found by its place, so MakeRow must keep the text second, after the tile.
        var caption = (ThemedText)tile.Parent!.Children[1];
        caption.Text = $"<b>Ware number {index}</b>\nWorth <color=yellow>{index * 137}</color> gold";
    }
}
