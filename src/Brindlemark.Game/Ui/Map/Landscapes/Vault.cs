/*
 * Paints the landscape of a vault in one pass, with each layer covering what was laid down before
 * it. The backdrop, ledgers and abacus form the rear wall; columns, roof, scales and icicles stand
 * before it; passages, rooms and the hoard come last. The inherited helpers put each office in a
 * frame whose origin is its place, while everything else uses the canvas's own units. Random sizes
 * and positions come from Dice.
 */
using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Map;

/// <summary>A counting house under the ice: columns, walls of ledgers, a towering abacus and drifts of gold.</summary>
public sealed class Vault : Underground
{
    protected override void Paint()
    {
        Backdrop(0, Painter.HEIGHT, "241A40", "3F2A54");
        PaintLedgers();
        PaintAbacus();
        Column(50);
        Column(WIDTH - 50);
        Shape($"M-20 440V380L720 130L1460 380V440Z", "D5CCE4", "8E80AC");
        Shape($"M190 384L720 204L1250 384Z", "4A3868");
        Pen.Icon("scales", Box(660, 258, 120, 120), Dye.Gold);
        // Bases are 28 wide and at least 34 apart, so neighbouring icicles never touch.
        for (var x = 10f; x < WIDTH; x += Dice.Range(34f, 70f))
            Shape($"M{x - 14} 440l14 {Dice.Range(30f, 110f)}L{x + 14} 440Z", "F0FAFF", "8FD0F0");
        // Passages go down before the rooms, so that each arch hides the passage ends inside it.
        Passages("C9A24A", "7E2438", "A8384A");
        EachRoom(PaintOffice);
        PaintHoard();
    }

    private void PaintLedgers()
    {
        string[] bindings = ["7E3A4A", "3F5A7C", "4F6A54", "8A6A3C", "5A4478"];
        // The tallest book is 104, and the plank above leaves 130 - 14 = 116 free, so books never
        // reach it.
        for (var shelf = 580; shelf < FOOT; shelf += 130)
        {
            for (var x = 90f; x < WIDTH - 90; x += 27)
            {
                var height = Dice.Range(70f, 104f);
                Pen.Fill(Box(x, shelf - height, 23, height), 3, Hex(bindings[Dice.Range(0, 5)], .55f));
                Pen.Fill(Box(x + 4, shelf - height + 14, 15, 5), 0, Tone.Brass.Fade(.3f));
            }
            Pen.Fill(Box(0, shelf, WIDTH, 14), 0, Hex("17102A"));
        }
    }

    private void PaintAbacus()
    {
        Shape(Round(new(628, 930, 812, 1620), 16), "1E1636");
        for (var y = 990; y < 1600; y += 72)
        {
            Trace($"M628 {y}H812", Tone.Brass, 5);
            // Zero to three beads are pushed left and the rest sit 52 further right. With one
            // counted, the beads start at 646, 730 and 762, and the last ends at 794, inside the
            // frame's edge at 812.
            var counted = Dice.Range(0, 4);
            for (var bead = 0; bead < 3; bead++)
                Shape(Oval(Box(646 + bead * 32 + (bead < counted ? 0 : 52), y - 24, 32, 48)),
                    y % 144 == 126 ? "E8505A" : "F5C64A");
        }
        Band($"M628 930H812V1620H628Z", "A8703F", 16);
    }

    private void Column(float x)
    {
        using var shaft = Rect(new(x - 44, 440, x + 44, 2400));
        // The two points differ only in x, so the shading runs across the shaft and makes it look
        // round.
        Pen.Gradient(shaft, [Hex("7A6C9C"), Hex("D5CCE4"), Hex("6A5C8C")], new(x - 44, 0), new(x + 44, 0));
        Pen.Stroke(shaft, Tone.Ink, 6);
        Trace($"M{x - 22} 440V2400M{x} 440V2400M{x + 22} 440V2400", Tone.Ink.Fade(.25f), 4);
        Band($"M{x - 50} 470h100", "EDB84A", 34);
    }

    private void PaintOffice(int index)
    {
        string[] desk =
            ["book-pile Blood", "candle-holder Gold", "gold-stack Gold", "quill-ink Paper", "locked-chest Timber"];
        using var arch = Svg($"M-236 150V-40Q-236 -186 0 -186T236 -40V150Z");
        Pen.Gradient(arch, [Hex("3A2858"), Hex("8A64A0")]);
        Pen.Glow(0, -10, 230, Hex("FFE39A", .55f), .75f);
        // The bars are drawn straight up to -190, so the clip is what cuts them to the curve; the
        // rim painted afterwards covers their ends.
        Pen.Clipped(arch, () =>
        {
            for (var x = -220; x < 240; x += 40)
                Pen.Line(x, -190, x, 150, Tone.Brass.Fade(.3f), 5);
        });
        Pen.Rim(arch, Tone.Brass, 16);
        // The offset of 2 in a list of 5 keeps the two things different: room 4 gets the chest and
        // the candle holder.
        Furnish(desk[index % 5], desk[(index + 2) % 5]);
        Band($"M-250 162H250", "D5CCE4", 24);
    }

    private void PaintHoard()
    {
        FormattableString heaps =
            $"M-20 1960Q120 1860 260 2020T600 2170Q720 2130 840 2170Q1060 2170 1180 2020T1460 1950V2600H-20Z";
        Pen.Glow(720, 2200, 900, Hex("FFC84A", .45f), .4f);
        Shape(heaps, "FFE070", "D9982E", "8A5420");
        // Coins are strewn from 1900 down, higher than much of the heap's edge, so the same
        // outline has to confine them.
        Within(heaps, () =>
        {
            foreach (var coin in Anywhere(260, 1900, FOOT))
                Trace($"M{coin.X} {coin.Y}a17 9 0 1 0 34 0a17 9 0 1 0 -34 0", Hex("8A5420", .6f), 4);
        });
    }
}
