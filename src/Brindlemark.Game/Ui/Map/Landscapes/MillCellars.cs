/*
 * Paints the open air down to TURF first, then the earth below it, and on that the gears, the
 * passages and the cellars, with later layers covering parts of the earlier ones. PaintCellar is
 * handed to EachRoom and draws one room around its own origin, choosing the goods by the room's
 * index. The heap of flour comes last and lies over whatever reaches down to it.
 */
using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Map;

/// <summary>Timbered cellars in the brown earth under a mill, white with flour, among wooden gears.</summary>
public sealed class MillCellars : Underground
{
    private const float TURF = 450;

    protected override void Paint()
    {
        Backdrop(0, TURF, "7FA8CC", "F8DDA8");
        Pen.Cloud(110, 200, .6f);
        Pen.Cloud(1350, 150, .5f);
        PaintMill();
        // Painted after the mill, so the earth hides whatever of it hangs below TURF; the strip of
        // turf then covers the seam.
        Backdrop(TURF, Painter.HEIGHT, "7A5638", "33211A");
        Stones(110, TURF + 40, Hex("C9A070", .16f));
        Shape($"M-20 {TURF - 14}H1460v36q-105 30 -210 0t-210 0t-210 0t-210 0t-210 0t-210 0t-220 0Z", "8DB650");
        Trace($"M90 480q30 70 -10 130t20 120m-14 -150q60 20 70 80", Hex("4A3020"), 9);
        Trace($"M1330 480q-30 60 10 110t-10 100m4 -130q-50 20 -70 70", Hex("4A3020"), 9);
        PaintWorks();
        Passages("8A5A38", "4A3426", "6B4C34");
        EachRoom(PaintCellar);
        Shape($"M-20 2330Q100 2040 300 2200Q420 2170 560 2290Q760 2200 960 2290Q1240 2060 1460 2240V2600H-20Z",
            "FFFAEC", "C9B48E");
    }

    private void PaintMill()
    {
        Shape($"M470 {TURF}V250H970V{TURF}Z", "F3E2BC", "D9C094");
        Band($"M470 350H970M590 250V450M850 250V450M470 450L590 350M970 450L850 350", "6B4226", 10);
        Shape($"M410 270L540 60H900L1030 270Z", "B5553F", "7E3A30");
        Shape($"M670 {TURF}V370Q720 310 770 370V{TURF}Z", "33211A");
        Wheel(1090, 390, 112, "9A6B3F", 12);
        Stand("wheat Gold", 330, TURF, 110);
        Stand("wheelbarrow Timber", 180, TURF, 120);
    }

    private void PaintWorks()
    {
        Band($"M1230 500V2100", "5E3A25", 30);
        Wheel(1230, 760, 150, "A8763F", 14);
        Wheel(1330, 1640, 190, "8A5A38", 16);
        Wheel(1230, 1950, 96, "B67C4B", 9);
        Wheel(110, 1930, 170, "8A5A38", 15);
        Wheel(350, 2050, 70, "B67C4B", 8);
    }

    private void PaintCellar(int index)
    {
        string[] stores = ["powder-bag Paper", "barrel Timber", "powder-bag #E3CF9B", "rat Stone", "cheese-wedge Gold"];
        Shape(Rect(Chamber), "A8845A", "D9B884");
        Masonry(Chamber, 100, 47, .14f);
        Pen.Glow(0, -20, 250, Hex("FFE9A0", .6f), .7f);
        Ghost("cobweb", -190, -120, 100, Hex("FFFAEC", .55f));
        Patch($"M-250 150V110Q-190 70 -110 130Q40 110 140 134Q210 90 250 104V150Z", Hex("FFFAEC"));
        // A step of 2 among five entries means that the two are never the same one: room 3 gets
        // the rat and the first powder bag.
        Furnish(stores[index % 5], stores[(index + 2) % 5]);
        // Posts go before beams, so that the beams hide their cut ends and the straight foot of
        // the flour.
        Band($"M-250 150V-180M250 150V-180M250 -110L180 -180", "8A5A38", 24);
        Band($"M-272 -180H272M-272 160H272", "A8703F", 28);
    }
}
