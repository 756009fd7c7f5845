/*
 * Builds the pit in layers: evening sky and tower, two bands of rock, the shaft, then passages
 * with rails, galleries, crystals and at last the molten floor. Rooms are reserved before the
 * crystals are scattered, because Scatter avoids only circles that are already taken. PaintGallery
 * draws one room around its own origin for EachRoom, and Crystals does the same at a scattered
 * point.
 */
using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Map;

/// <summary>
/// A pit in black rock: the winding tower, lamplit galleries, rails, crystals, and a glow from below.
/// </summary>
public sealed class Mine : Underground
{
    private const float GROUND = 470;

    protected override void Paint()
    {
        Backdrop(0, GROUND, "4A2434", "F09A58");
        Patch($"M-20 480L170 290L340 440L1060 470L1260 270L1460 440V480Z", Hex("3A2630"));
        PaintTower();
        Backdrop(GROUND, 1700, "4A4048", "221E26");
        // Begins with the colour the band above ends on, so no seam shows at 1700.
        Backdrop(1700, Painter.HEIGHT, "221E26", "6E2A1E");
        Trace($"M-20 {GROUND}H1460", Tone.Ink, 12);
        for (var y = 620; y < 2200; y += 270)
            Trace($"M-40 {y}l300 -50l260 70l330 -80l280 50l350 -70", Hex("0E0C10", .55f), Dice.Range(26f, 60f));
        Stones(90, GROUND + 30, Hex("A59AB0", .12f));
        Band($"M720 {GROUND}V600", "17131A", 120);
        Trace($"M690 300V600M750 300V600", Hex("B9B0A0"), 5);
        ReserveRooms();
        Passages("3A3238", "17131A", "7A5638");
        // Three strokes make a track: 54 wide for the rails, 44 in dark over it to leave 5 at both
        // sides, then dashes 7 long and 27 apart as sleepers.
        TraceWays(Hex("98A2AC"), 54);
        TraceWays(Hex("17131A"), 44);
        TraceWays(Hex("7A5638"), 44, [7, 27]);
        EachRoom(PaintGallery);
        foreach (var (index, vein) in Scatter(11, 560, 2080, 56).Index())
            Crystals(vein, index % 3 == 0 ? "C48AF0" : "5FC4F5");
        Pen.Glow(720, 2330, 900, Hex("FF7A2E", .7f), .3f);
        Shape($"M-20 2250q120 -40 240 0t250 0t250 0t250 0t250 0t250 0V2600H-20Z", "FFD860", "F5772E", "C8402C",
            "C8402C");
    }

    /// <summary>
    /// The legs end at a literal 470, the same height as GROUND, so the two have to change
    /// together.
    /// </summary>
    private void PaintTower()
    {
        Wheel(560, 320, 78, "8592A0", 0);
        Wheel(880, 320, 78, "8592A0", 0);
        Band($"M600 470L660 200H780L840 470M622 370H818L600 470M622 370L840 470", "6B4226", 16);
        Band($"M560 320L420 470M880 320L1020 470", "6B4226", 16);
        Stand("mine-wagon Iron", 1150, GROUND, 110);
    }

    private void PaintGallery(int index)
    {
        string[] gear =
            ["mine-wagon Iron", "stone-pile #5A545E", "war-pick Steel", "barrel Timber", "gold-nuggets Gold"];
        using var cave = Svg($"M-272 150L-284 -20L-236 -150L-110 -204L60 -190L200 -196L280 -70L270 150Z");
        Pen.Stroke(cave, Hex("5E545C"), 34);
        // Shape disposes the outline it gets, while cave still belongs to its own using, hence the
        // copy.
        Shape(new SKPath(cave), "3A2C2A", "7A5438");
        Pen.Glow(0, -10, 270, Hex("FFB84A", .65f), .7f);
        Band($"M-236 150L-220 -140M236 150L220 -140", "8A5A38", 20);
        Band($"M-246 -146H246", "A8703F", 22);
        Pen.Lantern(index % 2 == 0 ? 176 : -176, -134, 10, 64);
        Furnish(gear[index % 5], gear[(index + 1) % 5]);
        Band($"M-272 154H270", "98A2AC", 8);
    }

    private void Crystals(Vector2 middle, string colour) => At(middle.X, middle.Y + 36, Dice.Range(.8f, 1.2f), () =>
    {
        Pen.Glow(0, -34, 110, Hex(colour, .45f));
        // The nearly upright one comes last and stands in front of the two that lean.
        foreach (var (lean, scale) in ((float, float)[])[(-38, .7f), (34, .8f), (-2, 1)])
            At(0, 0, scale, () => Shape($"M-10 0L-17 -62L0 -88L17 -62L10 0Z", "F0F8FF", colour, colour), lean);
    }, Dice.Range(-30f, 30f));
}
