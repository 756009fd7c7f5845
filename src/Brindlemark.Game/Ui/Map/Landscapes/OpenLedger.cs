/*
 * Draws a ledger from the cover up: leaves, ruled lines, written entries and signature, then the
 * paths as ribbons, with the rooms as slips of paper on top. PaintEntries writes the lines of the
 * page itself, while PaintEntry draws one room around its own origin for EachRoom. IsSettled is
 * read in a single place, where it adds the stroke through the last line.
 */
using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Map;

/// <summary>The first leaf of a ledger as large as a house: ruled lines, wet ink, and a name at the foot.</summary>
public sealed class OpenLedger : Underground
{
    private const float TOP = 300;
    private const string INK = "33406E";

    /// <summary>Page zero is paid, too.</summary>
    public bool IsSettled { get; init; }

    protected override void Paint()
    {
        Backdrop(0, Painter.HEIGHT, "4A2E20", "24140E");
        Shape(Round(new(18, TOP - 70, WIDTH - 18, 2600), 60), "8E3446", "5A1E30");
        PaintLeaves();
        PaintRuling();
        PaintEntries();
        PaintSignature();
        TraceWays(Tone.Ink, 76);
        TraceWays(Hex("B24456"), 62);
        EachRoom(PaintEntry);
        Stand("quill #F2E2C0 #8C6A48", 1270, 690, 360);
        Stand("quill-ink #4A5A8C", 150, 2180, 190);
    }

    private void PaintLeaves()
    {
        // Counts down so that leaf 0, the page itself, is painted last. Lower leaves stick out by
        // 9 units more at the sides: leaf 5 starts at 56, leaf 0 at 101.
        for (var leaf = 5; leaf >= 0; leaf--)
        {
            var side = 56 + 9 * (5 - leaf);
            Shape(Round(new(side, TOP - 36 + leaf * 7, WIDTH - side, 2600), 26), leaf == 0 ? "FFF4D8" : "DCC596");
        }
        // Clips to the sides of the top leaf, so that light and stains stay off the edges of the
        // leaves below.
        Within($"M101 {TOP}H{WIDTH - 101}V2600H101Z", () =>
        {
            Pen.Glow(WIDTH / 2, 1250, 1000, Hex("FFFFFF", .5f), 1.3f);
            foreach (var stain in Anywhere(7, TOP, FOOT))
                Patch(Blob(stain.X, stain.Y, Dice.Range(30f, 110f), Dice.Range(24f, 80f)), Hex("C79A5A", .13f));
        });
    }

    private void PaintRuling()
    {
        for (var y = TOP + 110; y < FOOT; y += 74)
            Trace($"M110 {y}H{WIDTH - 110}", Hex("86A2C8", .5f), 4);
        Trace($"M222 {TOP}V2600M236 {TOP}V2600", Hex("C84A54", .55f), 5);
    }

    /// <summary>The four great debts, struck out, and the founder's promise, which is open until the end.</summary>
    private void PaintEntries()
    {
        foreach (var (line, debt) in new[] { "A mill", "A ferry", "A shift", "Three pennies", "A promise" }.Index())
        {
            // The step of 74 is that of the ruling: the first line stands at 1046, 30 above the
            // rule at 1076. A character counts as 10 units of half the width, so the seven of "A
            // ferry" are struck from 650 to 790.
            var (y, reach) = (TOP + 746 + line * 74, debt.Length * 10);
            Pen.Text(debt, WIDTH / 2, y, TextStyle.Strong with { Size = 38 }, Hex(INK, .85f), Alignment.Centre);
            if (line < 4 || IsSettled)
                Trace($"M{WIDTH / 2 - reach} {y + 6}q{reach} -16 {2 * reach} -4", Hex("B23A48"), 7);
        }
    }

    /// <summary>What the founder put at the foot of the page, with everything it took to get there.</summary>
    private void PaintSignature()
    {
        Trace($"M330 2010C420 1780 520 1700 470 1900S420 2120 560 1980 620 1800 640 1930", Hex(INK, .32f), 16);
        Trace($"M640 1930Q660 2060 760 1960T830 1950 960 1930", Hex(INK, .32f), 16);
        Trace($"M960 1930C1050 1740 1090 1760 1050 1900S980 2120 1180 1980", Hex(INK, .32f), 16);
        Trace($"M300 2120C560 2040 900 2060 1210 2110C1020 2070 700 2110 520 2150", Hex(INK, .32f), 10);
    }

    private void PaintEntry(int index)
    {
        // Taken in pairs by index, so the order matters: room 2 gets the two chairs, room 3 the
        // candle holder and the seal, and room 4 starts again.
        string[] things =
            ["pencil-brush Timber", "goat #BFA27A", "magnifying-glass Gold", "papers Paper", "wooden-chair Timber",
                "wooden-chair Timber", "candle-holder Gold", "wax-seal Blood"];
        Shape($"M-244 -176L-120 -184 10 -174 132 -186 246 -172 252 -20 242 150 110 158 -20 148 -140 160 -250 148 -244 10Z",
            "FFFBEE", "EAD6A8");
        Pen.Glow(0, -20, 230, Hex("FFE39A", .6f), .7f);
        Trace($"M-214 -130H214M-214 -60H214M-214 10H214M-214 80H214", Hex("86A2C8", .4f), 4);
        Furnish(things[index * 2 % 8], things[(index * 2 + 1) % 8]);
    }
}
