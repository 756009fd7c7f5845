/*
 * Paints a flooded town at dusk from back to front: sky, water, sunken buildings, tussocks,
 * planks, plants and mist. Steeples and tussocks call Reserve as they are drawn, ahead of the
 * Scatter calls that follow them. Helpers such as Roof and Steeple draw around a local origin set
 * by At, with negative y upward.
 */
using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Map;

/// <summary>
/// Green water at dusk: a tussock for each place, planks between them, and the roofs of a drowned town.
/// </summary>
public sealed class Fen : Landscape
{
    private const float HORIZON = 390;

    protected override void Paint()
    {
        PaintDusk();
        Backdrop(HORIZON, 1000, "B9CDB4", "5C9C96");
        // Both stretches of water have the same colour at 1000, so no seam shows.
        Backdrop(1000, Painter.HEIGHT, "5C9C96", "245A60");
        // The light's reflection keeps to x 1290, below the disc in PaintDusk, and fades from
        // about .54 at 410 to almost nothing at 886.
        for (var y = HORIZON + 20; y < 900; y += 34)
            Pen.Line(1290 - Dice.Range(20f, 80f), y, 1290 + Dice.Range(20f, 80f), y, Hex("FFF3C8", (900 - y) / 900), 9);
        foreach (var ripple in Anywhere(120, HORIZON + 40, FOOT))
            Trace($"M{ripple.X} {ripple.Y}q14 9 28 0t28 0", Hex("D5F0E4", .28f), 4);

        Steeple(1330, 2200, 1.15f, 8);
        Steeple(120, 2160, .9f, -10);
        // Nearer roofs are larger: about .73 at 560 and 1.14 at 2250.
        foreach (var roof in Scatter(8, 560, 2250, 78))
            Roof(roof, .6f + roof.Y / 4200);
        Spots.ForEach(Tussock);
        // Planks come after the tussocks so that their ends lie on top of the islands.
        PaintPlanks();
        foreach (var pad in Scatter(46, 620, 2300, 24))
            LilyPad(pad);
        foreach (var clump in Scatter(36, 470, 2320, 22))
            Reeds(clump.X, clump.Y + 26);
        foreach (var bank in Anywhere(9, HORIZON, 2200))
            Pen.Glow(bank.X, bank.Y, 380, Hex("EAF6EA", .3f), .16f);
    }

    private void PaintDusk()
    {
        Backdrop(0, HORIZON, "4F5F8C", "F2CDA6");
        Stars(24, 200);
        Pen.Glow(1290, 300, 220, Hex("FFF3C8", .8f));
        Patch(Circle(1290, 300, 54), Hex("FFF8DC"));
        // These circles stand on the horizon as distant bushes, rising 12 to 38 above it. The
        // water painted afterwards hides their lower halves, so PaintDusk has to run first.
        for (var x = 0f; x < WIDTH; x += 46)
            Patch(Circle(x, HORIZON + 6, Dice.Range(18f, 44f)), Hex("5F7F80"));
        Ghost("willow-tree", 90, 322, 170, Hex("4F6F72"));
        Ghost("church", 620, 330, 130, Hex("5F7F80"), 7);
    }

    private void Tussock(Vector2 spot)
    {
        using var island = Blob(spot.X, spot.Y + 14, 168, 108, 11);
        Pen.Stroke(island, Hex("D5F0E4", .25f), 46);
        // Shape gets a copy here and below, so island can be drawn again and is disposed once, by
        // this method. Shifted 16 down, the earth shows as a bank under the green.
        At(0, 16, 1, () => Shape(new SKPath(island), "5A4630"));
        Shape(new SKPath(island), "9DB565", "66884A");
        Reeds(spot.X - 140, spot.Y - 6);
        Reeds(spot.X + 142, spot.Y + 20);
        Reserve(spot.X, spot.Y + 14, 150);
    }

    private void PaintPlanks()
    {
        TraceWays(Tone.Night.Fade(.25f), 56, drop: 14);
        TraceWays(Tone.Ink, 54);
        TraceWays(Hex("5E3A25"), 44);
        // The gaps of 4 in this dash let the darker wood below show as joints between planks of
        // 17.
        TraceWays(Hex("A9794A"), 44, [17, 4]);
    }

    private void Roof(Vector2 middle, float scale) => At(middle.X, middle.Y + 30, scale, () =>
    {
        // The ring goes first so the house stands in it; it reaches 20 beyond the eaves on both
        // sides.
        Wake(104);
        // The chimney's foot lies within the roof's outline, so the roof must be drawn over it.
        Shape($"M30 -50V-104H54V-30Z", "9A8C80");
        Shape($"M-84 0L-48 -72H44L84 0Q0 16 -84 0Z", "B5654C", "70463E");
        Trace($"M-58 -48H56M-70 -24H70", Tone.Ink.Fade(.35f), 4);
        Shape($"M-20 4V-26L-2 -44L16 -26V4Z", "FFD878");
        Patch(Blob(-46, -10, 26, 10), Hex("7FA050"));
    }, Dice.Range(-9f, 9f));

    private void Steeple(float x, float water, float scale, float lean)
    {
        // Reserve takes canvas coordinates, so it stays outside At, and its circle ignores the
        // scale.
        Reserve(x, water - 130, 130);
        At(x, water, scale, () =>
        {
            Wake(100);
            Shape($"M-52 0V-150H52V0Q0 16 -52 0Z", "C9C4AE", "6F8A78");
            Shape($"M-66 -148L0 -290L66 -148Z", "6FB5A0", "3F7F78");
            Shape($"M-28 -44V-100Q0 -140 28 -100V-44Z", "2A3A3A");
            Ghost("ringing-bell", 0, -80, 52, Tone.Brass);
        }, lean);
    }

    private void Wake(float reach)
    {
        using var ring = Oval(Box(-reach, -20, 2 * reach, 50));
        Pen.Fill(ring, Tone.Night.Fade(.15f));
        Pen.Stroke(ring, Hex("D5F0E4", .5f), 4);
    }

    private void LilyPad(Vector2 middle) => At(middle.X, middle.Y, Dice.Range(.6f, .95f), () =>
    {
        Shape($"M0 0L30 -11A36 19 0 1 0 35 5Z", "7FBF6A");
        // About three pads in ten carry a flower.
        if (Dice.Value < .3f)
            Shape($"M-6 0Q-30 -6 -26 -26L-14 -16L-6 -34L2 -16L14 -26Q18 -6 -6 0Z", "F7B8CC");
    });

    private void Reeds(float x, float foot)
    {
        for (var stalk = -1; stalk <= 1; stalk++)
        {
            // Roots stand 7 apart and tips 20, so the stalks fan out: at x 500 the right one runs
            // from 507 to 520.
            var tip = new Vector2(x + stalk * 20, foot - Dice.Range(50f, 84f));
            Trace($"M{x + stalk * 7} {foot}Q{x + stalk * 9} {foot - 36} {tip.X} {tip.Y}", Hex("2F4F2C"), 5);
            Pen.Line(tip.X, tip.Y, tip.X - stalk * 4, tip.Y + 16, Hex("6B4226"), 11);
        }
    }
}
