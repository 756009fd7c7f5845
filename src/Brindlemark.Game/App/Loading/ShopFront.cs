/*
 * Paints the street scene from back to front: sky, hill, neighbouring houses and street, then the
 * shop and its name. The origin is moved to the left edge of a centred main column, so the shop
 * keeps its fixed coordinates at any window width. Only the surroundings stretch, by way of the
 * world rectangle that is handed to the sky and the street. Their colours come from the time of
 * day, which also decides between sun and moon.
 */
using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.App;

/// <summary>Paints the shop from the street, in the middle of as much town as the window has room for.</summary>
public sealed partial class ShopFront(Painter painter, TimeOfDay light, Appearance keeper)
{
    private static readonly SKColor Plaster = Tone.Hex("EBD3A6");
    private static readonly SKColor Timber = Tone.Hex("6E452C");
    private static readonly SKColor Lamp = Tone.Hex("FFD977");

    /// <summary>In the units of the main column.</summary>
    public static SKRect Doorway => Box(908, 1620, 148, 350);

    public void Paint(SKRect box)
    {
        var margin = (box.Width - Painter.WIDTH) / 2;
        painter.Canvas.Translate(margin, 0);
        // Reaches 20 past the window on both sides, so that the side outlines of hill and street
        // fall out of sight. A box 2000 wide gives a margin of 280 and a world from -300 to 1740.
        var world = Box(-margin - 20, 0, box.Width + 40, box.Height + 20);
        PaintSky(world);
        PaintStreet(world);
        PaintHouse();
        PaintFront();
        painter.Glow(720, 210, 760, Tone.Hex("FFD27A").Fade(.4f), .42f);
        painter.Text(
            "Brindlemark", 720, 206, TextStyle.Banner with { Size = 236 }, Tone.Hex("FFD568"), Alignment.Centre, 15);
        painter.Text("Swords, soup and sundries", 720, 366, TextStyle.Heading, Tone.Text, Alignment.Centre, 5);
    }

    /// <summary>
    /// Needs exactly one blank between colours, since a second would hand Tone.Hex an empty entry.
    /// </summary>
    private static SKColor[] Colours(string gradient) => [.. gradient.Split(' ').Select(Tone.Hex)];

    private void PaintSky(SKRect world)
    {
        using var sky = Rect(world);
        painter.Gradient(sky, Colours(light.Sky), new(0, 0), new(0, 1500));
        var random = new Generator(5);
        // One star for every 24 units of width, so 85 for a world 2040 wide; by day the condition
        // fails at once.
        for (var i = 0; light.HasStars && i < world.Width / 24; i++)
        {
            var size = random.Range(3, 8);
            var star = Box(random.Range(world.Left, world.Right), random.Range(0, 900), size, size);
            painter.Fill(star, size / 2f, Tone.Hex("FFF3D0").Fade(random.Range(.35f, .95f)));
        }
        painter.Glow(1130, 620, 420, Tone.Hex("FFEFC0").Fade(.5f));
        using var disc = Circle(1130, 620, 128);
        painter.Gradient(disc, Colours(light.HasStars ? "FFFBEA F6DDA4" : "FFF2A8 FBC544"));
        painter.Stroke(disc, Tone.Ink);
        SKRect[] craters =
            light.HasStars ? [Box(1080, 560, 50, 50), Box(1160, 640, 34, 34), Box(1096, 668, 24, 24)] : [];
        foreach (var crater in craters)
            painter.Fill(crater, crater.Width / 2, Tone.Hex("EBCB8C"));

        var opacity = light.HasStars ? .55f : .95f;
        // Adds a pair of clouds for each 740 the world extends outwards. With a left edge of -800
        // there are two pairs, the second at -540 and 2070; the remainders vary their heights.
        for (var reach = 0; reach < -world.Left + 200; reach += 740)
        {
            painter.Cloud(200 - reach, 640 - reach % 500, .9f, opacity);
            painter.Cloud(1330 + reach, 840 - reach % 450, .8f, opacity);
        }
    }

    private void PaintStreet(SKRect world)
    {
        var (left, right) = (world.Left, world.Right);
        using var hill = Svg($@"M{left} 2600 V1420 C{left + 280} 1280 520 1380 760 1330
            C1060 1270 {right - 180} 1330 {right} 1400 V2600Z");
        painter.Gradient(hill, Colours(light.Hill));
        painter.Stroke(hill, Tone.Ink, 6);

        var random = new Generator(11);
        var roofs = Colours("7E4A52 54506E 8F5A48 5E4468 8F5A48");
        // A left edge of -300 gives four houses on each side, as 3 * 220 is still below 700. From
        // the third on, extra breaks the regular pattern: 106, 159, then 22.
        for (var i = 0; i * 220 < -left + 400; i++)
        {
            var extra = i < 2 ? 0 : i * 53 % 190;
            painter.House(
                150 - i * 220, 1970, 230, 330 - i % 2 * 80 + extra, roofs[i % 5], random, Tone.Hex(light.Walls));
            painter.House(
                1110 + i * 220, 1970, 230, 300 - i % 2 * 70 + extra, roofs[(i + 2) % 5], random, Tone.Hex(light.Walls));
        }

        // Covers the foot of the houses: its edge runs from 1950 at the sides to 1925 in the
        // middle, above their 1970.
        using var street = Svg($"M{left} 2600 V1950 Q720 1900 {right} 1950 V2600Z");
        painter.Gradient(street, Colours(light.Street));
        painter.Stroke(street, Tone.Ink, 6);
        for (var row = 0; row < 7; row++)
        {
            // Stones and gaps grow towards the viewer. In the last row a stone takes at most 50 +
            // 146 = 196 of its 198, so neighbours do not overlap.
            for (var x = left + row % 2 * 60 - 60; x < right; x += 150 + row * 8)
            {
                var cobble = Box(x + random.Range(0, 50), 1970 + row * 34, 60 + row * 10 + random.Range(0, 26), 20);
                painter.Fill(cobble, 10, Tone.Hex("C49F7E").Fade(.35f));
            }
        }
        painter.Glow(640, 1980, 620, Lamp.Fade(.55f), .3f);
    }
}
