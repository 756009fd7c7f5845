/*
 * Paints the shop building and the things before it, in fixed coordinates of the main column.
 * Whatever is painted later covers what came before, so the order of the statements runs from back
 * to front and must be kept. The instance methods share one painter, already shifted to the
 * column; the static one for the door leaf is handed its own and works from the origin, with the
 * same outline as the lit doorway.
 */
using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.App;

public sealed partial class ShopFront
{
    /// <summary>The leaf alone, from its upper left corner, so that it can swing.</summary>
    public static void PaintDoor(Painter painter)
    {
        using var leaf = DoorShape(0, 0);
        painter.Wood(leaf, Tone.Hex("3F7F78"), shade: false);
        painter.Line(50, 40, 50, 350, Tone.Ink.Fade(.5f), 6);
        painter.Line(100, 40, 100, 350, Tone.Ink.Fade(.5f), 6);
        using var pane = Circle(74, 110, 36);
        painter.Fill(pane, Lamp);
        painter.Stroke(pane, Tone.Ink);
        painter.Nail(124, 210, 12);
    }

    /// <summary>
    /// Rises 290 from the lower left, arches over 148 and comes down again. The control points lie
    /// 80 above the shoulders and a cubic curve reaches three quarters of that, so the crown just
    /// touches y: for 1620 the shoulders are at 1680 and the foot at 1970. This fills the 148 by
    /// 350 of Doorway, so change both together.
    /// </summary>
    private static SKPath DoorShape(float x, float y) => Svg($"M{x} {y + 350} v-290 c0 -80 148 -80 148 0 v290Z");

    /// <summary>
    /// Taking a FormattableString leaves the formatting of the numbers to Svg. A plain string would
    /// be formatted in the current culture beforehand, where a decimal comma could split a number.
    /// </summary>
    private void Lines(FormattableString data, SKColor colour, float width)
    {
        using var lines = Svg(data);
        painter.Stroke(lines, colour, width);
    }

    private void PaintHouse()
    {
        // Goes first because the roof must cover its feet: the box ends at 552, while the ridge
        // there runs at about 536.
        painter.Icon("cat", Box(586, 424, 128, 128), Dye.Of("4A3F55", "FFD977"));
        using (var chimney = Svg($"M900 640 h120 v330 h-120Z"))
        {
            painter.Gradient(chimney, [Tone.Hex("B0705A"), Tone.Hex("7E4A40")]);
            painter.Stroke(chimney, Tone.Ink);
            Lines($"M900 720 h120 M900 800 h120 M960 640 v80 M930 720 v80 M990 720 v80 M960 800 v80",
                Tone.Ink.Fade(.5f), 5);
            painter.Plank(Box(884, 618, 152, 40), Tone.Hex("8A5448"));
        }
        foreach (var (x, y, scale) in new[] { (984f, 574f, .32f), (1030, 512, .44f), (1000, 440, .56f) })
            painter.Cloud(x, y, scale, .6f);

        Wall(Box(330, 1440, 780, 540));
        // Juts out 50 on either side and overlaps the lower wall by 20. The beam at 1446, 42 wide,
        // then covers 1425 to 1467 and with it the joint.
        Wall(Box(280, 1060, 880, 400));
        Beams("M300 1080 H1140 M300 1446 H1140 M300 1080 V1446 M1140 1080 V1446");
        Beams("M520 1080 V1446 M920 1080 V1446 M320 1430 L500 1100 M1120 1430 L940 1100");
        Beams("M350 1470 V1970 M1090 1470 V1970 M350 1966 H1090 M872 1470 V1970");

        using (var roof = Svg($@"M196 1092 C300 960 430 760 560 560 Q720 500 880 560
            C1010 760 1140 960 1244 1092 Q720 1040 196 1092Z"))
        {
            painter.Shade(roof);
            painter.Gradient(roof, [Tone.Hex("D06A4A"), Tone.Hex("A3463A"), Tone.Hex("7E3234")]);
            painter.Clipped(roof, () =>
            {
                // Odd rows shift by 40, half a shingle, so that the joints alternate. The rows run
                // from 160 to beyond 1280, wider than the roof's 196 to 1244, and the clip cuts
                // off the rest.
                for (var row = 0; row < 10; row++)
                    for (var x = 160f + row % 2 * 40; x < 1280; x += 80)
                        Lines($"M{x} {590 + row * 52} q40 54 80 0", Tone.Ink.Fade(.42f), 6);
            });
            painter.Stroke(roof, Tone.Ink, 9);
        }
        Window(Box(600, 1116, 240, 296),
            () => painter.Shopkeeper(720, 1420, 270, keeper with { Expression = "calm", Waves = true }));
        Window(Box(358, 1180, 128, 190));
        Window(Box(956, 1180, 128, 190));
        using (var dormer = Circle(720, 810, 84))
        {
            painter.Gradient(dormer, [Tone.Hex("FFEFB0"), Tone.Hex("F5A94A")]);
            painter.Stroke(dormer, Tone.Ink, 34);
            painter.Stroke(dormer, Timber.Lighter(.2f), 20);
            painter.Line(720, 730, 720, 890, Tone.Ink, 9);
            painter.Line(640, 810, 800, 810, Tone.Ink, 9);
        }

        Window(Box(404, 1580, 432, 268), () => painter.Shelf(
            410, 1830, 420,
            ("round-potion", Dye.RedBrew), ("round-shield", Dye.Timber), ("crystal-ball", Dye.Sapphire)));
        // Follows the shop window because it hangs over it: its box reaches down to 1616, and the
        // pane begins at 1580.
        painter.Awning(Box(372, 1492, 500, 124), 8);
        using (var doorway = DoorShape(Doorway.Left, Doorway.Top))
        {
            painter.Gradient(doorway, [Tone.Hex("FFF0B8"), Tone.Hex("F7B552")]);
            painter.Stroke(doorway, Tone.Ink);
        }
        painter.Line(1110, 1500, 1262, 1500, Tone.Ink, 20);
        painter.Line(1150, 1500, 1150, 1546, Tone.Ink, 8);
        painter.Line(1236, 1500, 1236, 1546, Tone.Ink, 8);
        painter.Plank(Box(1110, 1540, 166, 166), Tone.WoodLight);
        painter.Icon("two-coins", Box(1130, 1558, 126, 126), Dye.Gold);
    }

    private void Wall(SKRect box)
    {
        using var wall = Rect(box);
        painter.Gradient(wall, [Plaster, Plaster.Darker(.22f)]);
        painter.Stroke(wall, Tone.Ink);
    }

    private void Beams(string data)
    {
        using var beams = SKPath.ParseSvgPathData(data);
        // The narrower timber leaves an ink rim of 6.5 on each side. Beams of one call are a
        // single path, so their timber merges where they cross; a later call draws its rims over
        // the earlier beams.
        painter.Stroke(beams, Tone.Ink, 42);
        painter.Stroke(beams, Timber, 29);
    }

    private void Window(SKRect box, Action? inside = null)
    {
        painter.Glow(box.MidX, box.MidY, box.Width * .95f, Lamp.Fade(.5f));
        using var pane = Round(box, 20);
        painter.Gradient(pane, [Tone.Hex("FFF0B8"), Tone.Hex("F7B552")]);
        if (inside is null)
        {
            painter.Line(box.MidX, box.Top, box.MidX, box.Bottom, Tone.Ink, 9);
            painter.Line(box.Left, box.MidY, box.Right, box.MidY, Tone.Ink, 9);
        }
        else
        {
            painter.Clipped(pane, inside);
        }
        // The frame comes after the contents because it reaches 16 into the pane, and so hides the
        // ends of the bars or the edge of the clipped picture.
        painter.Stroke(pane, Tone.Ink, 32);
        painter.Stroke(pane, Timber.Lighter(.2f), 19);
        painter.Plank(Box(box.Left - 26, box.Bottom + 6, box.Width + 52, 34), Tone.Wood);
    }

    private void PaintFront()
    {
        Dye[] blossoms = [Dye.Of("F58A94", "FFE08A"), Dye.Of("FFF3D9", "F5C64A")];
        for (var i = 0; i < 5; i++)
            painter.Icon("flowers", Box(396 + i * 88, 1838, 92, 92), blossoms[i % 2]);
        painter.Icon("barrel", Box(206, 1790, 210, 210), Dye.Timber);
        painter.Icon("wooden-crate", Box(1076, 1850, 170, 170), Dye.Timber);
        painter.Icon("pumpkin", Box(1196, 1900, 140, 140), Dye.Of("F08A2E", "7A3A1A"));
        // Painted after the crate, whose box begins at 1850, so that the cheese, ending at 1880,
        // rests on top of it.
        painter.Icon("cheese-wedge", Box(1096, 1770, 110, 110), Dye.Gold);
        painter.Line(92, 1500, 92, 2010, Tone.Ink, 30);
        painter.Line(92, 1500, 92, 2004, Tone.Hex("5B6470"), 14);
        painter.Lantern(92, 1330, 0, 200);
    }
}
