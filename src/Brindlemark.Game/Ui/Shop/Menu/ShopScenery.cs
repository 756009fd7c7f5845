/*
 * Paints the still parts of the shop in canvas units, without keeping any state. Back, Awning,
 * Counter and DoorLeaf each fill the box they are given, and within each of them later strokes
 * cover earlier ones, so the order of calls is part of the picture. Doorway, COUNTER and
 * WindowPane are public so that other nodes can line up with the painting, as WindowSky does.
 */
using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Shop;

/// <summary>What never moves in the shop: walls, windows, shelves of wares, the awning and the counter.</summary>
public static class ShopScenery
{
    /// <summary>The upper edge of the counter.</summary>
    public const float COUNTER = 1560;

    private const float FRAME = 48;

    /// <summary>
    /// Ends at 850 + 730 = 1580, which is 20 units below the counter's upper edge.
    /// </summary>
    public static readonly SKRect Doorway = Box(1104, 850, 290, 730);

    private static readonly SKRect Window = Box(420, 670, 560, 920);

    /// <summary>The window without its frame.</summary>
    public static SKRect WindowPane => Inset(Window, FRAME / 2);

    public static void Back(Painter painter, SKRect box)
    {
        // The beam is drawn 40 units too wide on either side; the clip cuts off what hangs over.
        painter.Canvas.ClipRect(box);
        painter.Room(RoomLook.Shop.Wall, lanterns: false);
        Opening(painter, Window, seed: 3);
        Opening(painter, Doorway, seed: 5);
        painter.Shelf(24, 970, 340, ("round-potion", Dye.RedBrew), ("standing-potion", Dye.GreenBrew));
        painter.Shelf(24, 1230, 340, ("round-shield", Dye.Timber), ("book-pile", Dye.Magic));
        painter.Lantern(392, 580, 80, 160);
        painter.Lantern(1030, 580, 80, 160);
        painter.Town(Box(0, 150, box.Width, 410), 8);
        // Comes last to hide two edges: the town ends at 560 and the lanterns begin at 580, both
        // within the beam's 540 to 590.
        painter.Beam(Box(-40, 540, box.Width + 80, 50));
    }

    public static void Awning(Painter painter, SKRect box)
    {
        painter.Awning(Box(-20, 130, box.Width + 40, 112));
        painter.Beam(Box(-40, -30, box.Width + 80, 180));
    }

    public static void Counter(Painter painter, SKRect box)
    {
        using var front = Rect(Box(-40, 60, box.Width + 80, box.Height));
        // Begins at 0 and ends at 84, over a front that starts at 60, so no gap shows between
        // them.
        using var top = Round(Box(-40, 0, box.Width + 80, 84), 18);
        painter.Wood(front, Tone.WoodDark);
        painter.Wood(top, Tone.WoodLight);
    }

    public static void DoorLeaf(Painter painter, SKRect box)
    {
        using var leaf = Niche(Inset(box, 16));
        painter.Gradient(leaf, [Tone.Brick.Lighter(.08f), Tone.Brick.Darker(.3f)]);
        painter.Clipped(leaf, () =>
        {
            // A leaf 400 wide gets lines at 100, 200 and 300; the margin of 1 keeps a fourth off
            // the edge.
            for (var x = box.Width / 4; x < box.Width - 1; x += box.Width / 4)
                painter.Line(x, 0, x, box.Height, Tone.Ink.Fade(.5f), 5);
            foreach (var y in new[] { 300f, 560 })
            {
                painter.Line(70, y, box.Width, y, Tone.Ink, 34);
                painter.Line(70, y, box.Width, y, Dye.Iron.Main, 22);
                painter.Nail(80, y, 8);
            }
        });
        painter.Stroke(leaf, Tone.Ink);
        painter.Disc(box.MidX, 160, 58, Tone.Lamplight, Tone.Amber);
        painter.Line(box.MidX - 56, 160, box.MidX + 56, 160, Tone.Ink, 7);
        painter.Line(box.MidX, 104, box.MidX, 216, Tone.Ink, 7);
        painter.Disc(62, 430, 20, Tone.BrassLight, Tone.Brass, Tone.BrassDark);
    }

    private static void Opening(Painter painter, SKRect box, int seed)
    {
        using var view = Niche(box);
        painter.Clipped(view, () => painter.Town(box, seed));
        // Ink at 48 under wood at 34 leaves a dark rim of 7 on either side.
        painter.Stroke(view, Tone.Ink, FRAME);
        painter.Stroke(view, Tone.Wood, 34);
    }
}
