/*
 * Paints air and water, the dim outline of the house, then the surface, whose slanting rays fall
 * over it, and in front of these the passages, wings, bed, barrier, weed and fish. ReserveRooms
 * has to run before the fish are placed, as Scatter avoids only circles already taken. PaintWing
 * draws one room around its own origin for EachRoom and fills it by index; the other methods draw
 * straight in map units.
 */
using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Map;

/// <summary>
/// A tollhouse on the bed of the fen: gabled wings in slanting light, weed, fish and a striped barrier.
/// </summary>
public sealed class SunkenHouse : Underground
{
    private const float SURFACE = 330;

    protected override void Paint()
    {
        Backdrop(0, SURFACE, "6F86A4", "E6DDB4");
        Backdrop(SURFACE, 1200, "6FC4C4", "2A7486");
        Backdrop(1200, Painter.HEIGHT, "2A7486", "0F2C44");
        PaintHouse();
        PaintSurface();
        ReserveRooms();
        Passages("6F9490", "1F4A58", "356A74");
        EachRoom(PaintWing);
        Shape($"M-20 2140Q240 2060 520 2130T1100 2120T1460 2090V2600H-20Z", "8A9470", "3F5450");
        PaintBarrier();
        foreach (var x in (float[])[30, 110, 190, 1260, 1340, 1410])
            Weed(x, Dice.Range(300f, 620f));
        foreach (var (index, fish) in Scatter(11, 460, 2000, 52).Index())
        {
            // Indices 3 and 7 are jellyfish; the rest are salmon, copper for even and frost for
            // odd.
            Pen.Icon(index % 4 == 3 ? "jellyfish" : "salmon", Box(fish.X - 45, fish.Y - 45, 90, 90),
                index % 4 == 3 ? Dye.Magic : index % 2 == 0 ? Dye.Copper : Dye.Frost);
        }
    }

    private void PaintHouse()
    {
        Patch($"M180 2200V900L420 700V560L720 370L1020 560V700L1260 900V2200Z", Hex("123C50", .45f));
        Masonry(new(180, 900, 1260, 2200), 120, 60, .12f);
        for (var y = 1060; y < 2000; y += 300)
        {
            for (var x = 300; x < 1200; x += 210)
                Patch($"M{x - 36} {y}v-80q36 -70 72 0v80Z", Hex("0A2434", .5f));
        }
    }

    private void PaintSurface()
    {
        foreach (var x in (float[])[260, 620, 900, 1280, 1560])
        {
            // A ray is 90 wide at the surface and 230 at its end, 1300 further down, leaning left;
            // the one from 1560 starts outside the map and slants into it.
            using var ray = Svg($"M{x} {SURFACE}h90l-260 1300h-230Z");
            Pen.Gradient(ray, [Hex("EAFFF4", .3f), Hex("EAFFF4", 0)]);
        }

        Band($"M60 240V560M220 240V520", "6B4A36", 20);
        Band($"M-20 268H250", "A9794A", 22);
        Shape($"M1130 290H1380Q1350 366 1290 366H1200Q1150 350 1130 290Z", "A9794A", "5E3A25");
        Trace($"M1330 366Q1370 460 1340 560", Tone.Ink, 6, [10, 12]);
        Pen.Icon("anchor", Box(1285, 550, 110, 110), Dye.Iron);
        for (var x = -20; x < WIDTH; x += 120)
            Trace($"M{x} {SURFACE}q30 -16 60 0t60 0", Hex("EAFFF4"), 10);
    }

    private void PaintWing(int index)
    {
        string[] wreckage =
            ["locked-chest Timber", "coral #F0907A", "ringing-bell Gold", "coins-pile Gold", "scallop Bone"];
        Shape(Rect(Inset(Chamber, -14)), "8FB0A4", "587F7C");
        Masonry(Inset(Chamber, -14), 88, 45, .22f);
        Shape($"M-226 150V-50Q-210 -156 0 -166Q210 -156 226 -50V150Z", "17404E", "2F7480");
        Pen.Glow(0, 0, 230, Hex("A5F0DC", .5f), .7f);
        Furnish(wreckage[index % 5], wreckage[(index + 3) % 5]);
        Shape($"M-296 -184L-220 -256H220L296 -184Z", "A8604C", "62403E");
        Trace($"M-250 -220H250", Tone.Ink.Fade(.35f), 4);
        Patch($"M120 -253H218L288 -187Q250 -150 236 -190Q200 -140 180 -200Q130 -190 120 -253Z", Hex("5F9A5A"));
        Band($"M-274 164H274", "7FA098", 20);
    }

    private void PaintBarrier()
    {
        Band($"M1090 2140V2010", "6B4A36", 30);
        Band($"M1040 2070L1370 1800", "FBEFD3", 28);
        Trace($"M1040 2070L1370 1800", Hex("D9483F"), 28, [22, 70]);
        // The bar passes the post's 1090 at 2070 - 50 * 270 / 330, about 2029, so the nail sits
        // where the two cross.
        Pen.Nail(1090, 2029, 14);
    }

    private void Weed(float x, float height)
    {
        var bend = height / 4;
        // Four curves, a quarter of the height apiece; t mirrors the bend before it, so the stem
        // sways left and right. A height of 400 climbs from 2200 to 1800 in steps of 100.
        Band($"M{x} 2200q-44 {-bend / 2} 0 {-bend}t0 {-bend}t0 {-bend}t0 {-bend}",
            Dice.Value < .5f ? "4F9A5E" : "7FB058", 16);
    }
}
