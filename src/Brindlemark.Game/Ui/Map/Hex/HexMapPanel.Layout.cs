/*
 * Builds the panel's node tree: two hexagon maps over the same grid, the outline of the middle
 * cell, a sign and six arrows. Init calls BuildTree once, before SetupHexMaps, which needs both
 * maps to exist.
 */
namespace Brindlemark.Game.Ui.Map;

public sealed partial class HexMapPanel
{
    /// <summary>The places of the hero's world, kept out of sight: the hexagons have no spot for them.</summary>
    public readonly List<WorldMap> worldMaps = [new() { IsActive = false }];

    private readonly UIHexMapController hexMapController = new();
    private readonly Sign sign = new() { Icon = new IconSprite("compass") };
    private UIHexMap steppingMap = null!;
    private UIHexMap scrollingMap = null!;

    private void BuildTree()
    {
        var wilds = ContentLibrary.Current.All<GridGameMap>()[0];
        // Without sprite renderers the maps draw ImageHexTile, the kind that reports presses to
        // the swipe controller.
        steppingMap = new(wilds) { bUseSpriteRenderers = false };
        // At a moveSpeed of 3 a slide from cell to cell takes a third of a second.
        scrollingMap = new(wilds) { bUseSpriteRenderers = false, smoothStep = true, moveSpeed = 3 };
        Attach(hexMapController);
        Add(new Wash { Colour = Tone.Night, BlocksPointer = true });
        Add(new Node { ClipsChildren = true, Children = [steppingMap, scrollingMap, .. worldMaps] });
        Add(new Drawing("middle hexagon", PaintOutline) { Place = Place.Centre(256, 256), Overhang = 14 });
        Add(sign);
        Add(new Node
        {
            Place = Place.Anchored(Anchor.Bottom, 0, -280, 440, 420),
            Children =
            [
                Arrow("HexMoveNW", -120, MapMoveNW), Arrow("HexMoveNE", -60, MapMoveNE),
                Arrow("HexMoveLeft", 180, MapMoveLeft), Arrow("HexMoveRight", 0, MapMoveRight),
                Arrow("HexMoveSW", 120, MapMoveSW), Arrow("HexMoveSE", 60, MapMoveSE),
            ],
        });
    }

    private static RoundButton Arrow(string name, float degrees, Action move)
    {
        // Angles run clockwise from the right, as y points down: -120 gives (-80, -139), up and to
        // the left. The same angle turns the mark.
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new()
        {
            Name = name, Mark = "next", Diameter = 130, OnClick = move, MarkPicture = { Rotation = degrees },
            Place = Place.Anchored(Anchor.Centre, cosine * 160, sine * 160),
        };
    }

    private static void PaintOutline(Painter painter, SKRect box)
    {
        // This matches a tile's hexagon: CellWidth is 256, and a box of twice CellHeight, 384,
        // gives a side of 128, here from 64 to 192.
        using var hexagon = Shapes.Svg($"M128 0L256 64V192L128 256L0 192V64Z");
        painter.Rim(hexagon, Tone.Brass, 14);
    }
}
