/*
 * Checks the hex map from its grid data up to the panel that a hero travels from. A view draws a
 * fixed window of tiles around its position; a step gives the tiles new coordinates and leaves
 * them where they are on screen. The tests drive steps, edge limits, swipes and the payment for a
 * trip, and two more cover imported grids and the overview of worlds. Open and OpenPanel add the
 * view or panel to a running game and run one frame, after which the tests can read it.
 */
using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Game.Tests;

public class HexMapTests
{
    /// <summary>
    /// Odd rows lie half a tile to the right of even ones. North-west from (20, 20) therefore gives
    /// (19, 19), but from (20, 21) it gives (20, 20).
    /// </summary>
    [Theory]
    [InlineData(HexDirection.NW, 20, 19, 19)]
    [InlineData(HexDirection.NW, 21, 20, 20)]
    [InlineData(HexDirection.SE, 20, 20, 21)]
    [InlineData(HexDirection.SE, 21, 21, 22)]
    [InlineData(HexDirection.E, 20, 21, 20)]
    public void A_step_depends_on_the_row_and_leaves_the_tiles_in_place(HexDirection way, int row, int x, int y)
    {
        using var game = TestGame.Start();
        var view = Open(game, row);
        var middle = view.drawnTiles.Single(tile => (tile.x, tile.y) == (20, row));

        view.Refresh(way);

        Assert.Equal((x, y, x, y), (view.xPosition, view.yPosition, middle.x, middle.y));
        // The same tile object now has the new coordinates and still sits at the centre, in a
        // window of 135 tiles.
        Assert.Equal((9 * 15, view.WorldCentre), (view.drawnTiles.Count, middle.GetCollider2D().WorldCentre));
    }

    /// <summary>
    /// Row 7 is the last from which no step north is granted. Without smooth steps the second move
    /// is asked for there and refused. With them both are asked for while the view is still at row
    /// 8, so both pass and it ends at row 6.
    /// </summary>
    [Theory]
    [InlineData(false, 7)]
    [InlineData(true, 6)]
    public void The_edge_refuses_a_move_but_does_not_count_those_that_wait(bool isSmooth, int rowReached)
    {
        using var game = TestGame.Start();
        var view = Open(game, row: 8);
        view.smoothStep = isSmooth;

        view.MoveNW();
        view.MoveNW();
        game.RunFor(.5f);
        Assert.Equal(isSmooth, view.Shift is { X: > 0, Y: > 0 });
        game.RunFor(1.7f);

        Assert.Equal((rowReached, false), (view.yPosition, view.bIsMoving));
    }

    /// <summary>
    /// The view starts at (71, 102). Right and up moves it south-west to (70, 103), left and down
    /// moves it north-east to (71, 101), and the last swipe is too short to move it.
    /// </summary>
    [Theory]
    [InlineData(60, -10, 70, 102)]
    [InlineData(60, -60, 70, 103)]
    [InlineData(-60, 60, 71, 101)]
    [InlineData(40, -40, 71, 102)]
    public void A_swipe_moves_the_window_against_the_finger(float right, float down, int x, int y)
    {
        using var game = TestGame.Start();
        var panel = OpenPanel(game, game.Enlist());

        // The swipe is given in pixels, and the division turns it into the units of the stage.
        game.Drag(panel.WorldCentre, panel.WorldCentre + new Vector2(right, down) / game.Stage.PixelsPerUnit);
        game.RunFor(1);

        Assert.Equal((x, y), (panel.currentHexMap.xPosition, panel.currentHexMap.yPosition));
    }

    /// <summary>
    /// The exact price is enough and leaves no gold. One coin less changes nothing: the gold stays,
    /// the hero stays and the panel remains open.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(-1, false)]
    public void The_panel_starts_a_trip_only_for_its_full_price(int spare, bool starts)
    {
        using var game = TestGame.Start();
        var hero = game.Champion();
        var panel = OpenPanel(game, hero);
        panel.selectedLocation = panel.worldMaps[0].views.First(view => view.location!.questCost > 0);
        var gold = PlayerData.instance.gold = panel.selectedLocation.location!.questCost + spare;

        panel.StartQuest([hero]);

        Assert.Equal((starts, starts ? 0 : gold, !starts),
            (hero.isOnExpedition, PlayerData.instance.gold, panel.IsShown));
    }

    [Fact]
    public void An_import_lists_its_tiles_by_number_and_copies_the_grid()
    {
        var map = new ImportedGridGameMap();
        map.DoMapping(new[,] { { 0, 2, 2 }, { 2, 0, 3 } });

        // The index is the tile number: 0 occurs twice, 1 not at all and so is null, 2 three times
        // and 3 once.
        Assert.Equal([2, null, 3, 1], map.importedTileMappings.Select(tile => tile?.usageCount));
        // Inner lists are rows, so the grid is 3 wide and 2 high. Column 2 of row 1 holds 3, and
        // column 3 lies outside, which gives -1.
        Assert.Equal((3, 2, 3, -1), (map.xSize, map.ySize, map.GetTileIndexAt(2, 1), map.GetTileIndexAt(3, 1)));
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void The_overview_has_an_icon_for_each_world(bool clears, int kept)
    {
        using var game = TestGame.Start();
        var overview = game.AddRoom(new WorldMapView { clearOnStart = clears });
        // This node is there before the first frame and survives only if the overview does not
        // clear itself on starting.
        overview.transformMap.Add(new Node());
        game.RunFrame();

        Assert.Equal(WorldDatabase.instance.worlds.Count + kept, overview.transformMap.Children.Count);
    }

    private static UIHexMap Open(TestGame game, int row)
    {
        var view = game.AddRoom(new UIHexMap(ContentLibrary.Current.All<GridGameMap>()[0]) { yPosition = row });
        game.RunFrame();
        return view;
    }

    private static HexMapPanel OpenPanel(TestGame game, HeroData hero)
    {
        // The panel is added and initialised before the static hook is called, because the hook
        // may be null.
        var panel = game.AddRoom(new HexMapPanel());
        panel.Init();
        HexMapPanel.ShowMapForHero!(hero);
        game.RunFrame();
        return panel;
    }
}
