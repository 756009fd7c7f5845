/*
 * Paints the night sky, the lights and a far range, then one mountain whose outline serves both as
 * a shape and as the clip for its flanks. PaintFlanks also reserves the crevasse and the frozen
 * pool, so it has to run before Strew and Scatter place animals, crags and pines. Ledges come
 * before the paths, which therefore cross their snow. Crag and Pine draw around their own origin,
 * moved and scaled by At.
 */
using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Map;

/// <summary>One enormous mountain by night, under the northern lights, with a ledge of snow for each place.</summary>
public sealed class Summit : Landscape
{
    private static FormattableString Mountain => $"""
        M740 270L850 420L920 450L1060 660L1150 690L1330 930L1460 1020V2600H-20V1000L110 840L190 800L330 580L430 540
        L560 400L630 380Z
        """;

    protected override void Paint()
    {
        Backdrop(0, 1100, "141C44", "4F5FA0");
        Stars(110, 900);
        Aurora(330, "5FF0B4", 0);
        Aurora(520, "B48AF0", 2);
        Patch($"M-20 760L90 600L200 720L1100 760L1290 560L1370 660L1460 600V1200H-20Z", Hex("5A6BA4"));
        Patch($"M90 600L130 644L96 636L66 660L52 656ZM1290 560L1336 618L1296 606L1262 636L1236 618Z", Hex("C5D4F0"));
        Shape(Mountain, "FFFFFF", "D5E4F6", "B9CFEA", "DCE9F6");
        Within(Mountain, PaintFlanks);
        Spots.ForEach(Ledge);
        TraceWays(Hex("6F8CC0", .4f), 42);
        TraceWays(Hex("F6FAFF", .7f), 28);
        Strew(2, 1700, 2200, 100, "deer Timber", "snowman #FFFFFF #7FA0B4");
        foreach (var crag in Scatter(7, 950, 1500, 40))
            Crag(crag);
        // Scatter returns the points from the top down, so nearer pines cover further ones; the
        // scale grows with them, from .55 at 1380 to about 1.18 at 2330.
        foreach (var pine in Scatter(60, 1380, 2330, 34))
            Pine(pine, .55f + (pine.Y - 1380) / 1500);
    }

    /// <summary>A curtain of light, as upright rays that fade towards the top.</summary>
    private void Aurora(float hem, string colour, float phase)
    {
        for (var x = 0f; x < WIDTH; x += 12)
        {
            // A long wave of 80 and one of 24, a third as long, move the hem by 104 units at the
            // most; phase shifts only the long one.
            var foot = hem + 80 * MathF.Sin(x / 210 + phase) + 24 * MathF.Sin(x / 70);
            using var ray = Rect(new(x, foot - Dice.Range(190f, 280f), x + 12, foot));
            // Runs from clear at the top to its strongest near the foot and back to clear, which
            // keeps the hem soft.
            Pen.Gradient(ray, [Hex(colour, 0), Hex(colour, .12f), Hex(colour, .34f), Hex(colour, .6f), Hex(colour, 0)]);
        }
    }

    private void PaintFlanks()
    {
        Patch($"M740 270L700 520L820 700L740 960L900 1250L800 1560L980 1900L900 2600H1460V270Z", Hex("5F78B8", .3f));
        Patch($"M330 580L380 800L280 1050L340 1300L160 1120L190 800Z", Hex("5F78B8", .2f));
        Shape($"M960 940Q1080 1000 1090 1140T1180 1420Q1200 1520 1100 1540Q1000 1500 1010 1330T900 1020Z", "C8F4F8",
            "6FC4E0");
        Trace($"M990 1050l50 -10M1010 1180l60 -6M1030 1300l70 -14M1060 1430l80 -12", Hex("3F8CB8", .7f), 5);
        Shape($"M-20 1560Q260 1420 620 1640T1460 1700V2600H-20Z", "EEF5FC", "B4CBE8");
        Shape($"M-20 2120Q340 1960 760 2020T1460 1980V2600H-20Z", "F6FAFF", "BDD2EC");
        Shape(Blob(1270, 2230, 170, 56), "A5DDF0", "6FB4DC");
        Trace($"M1190 2240l60 -30M1240 2252l90 -44", Hex("FFFFFF", .8f), 6);
        // This circle covers the middle of the pool; the two after it, from 1090 to 1310 and from
        // 1320 to 1540, cover most of the crevasse's height.
        Reserve(1270, 2230, 120);
        Reserve(1060, 1200, 110);
        Reserve(1100, 1430, 110);
        foreach (var drift in Anywhere(50, 700, FOOT))
            Trace($"M{drift.X} {drift.Y}q30 -14 64 -2", Hex("6F8CC0", .3f), 4);
    }

    private void Ledge(Vector2 spot) => At(spot.X, spot.Y + 50, 1, () =>
    {
        // Below this height the broad fields of snow carry the places. The return leaves only this
        // action, and At still restores the canvas.
        if (spot.Y > 1650)
            return;
        Shape($"M-160 0L-120 76L-60 92L-10 124L60 90L124 72L160 0Z", "7F8CB0", "4F5A84");
        Shape($"M-170 0Q-150 -52 0 -52T170 0Q160 30 138 22L128 62L114 26H-110L-124 70L-138 22Q-164 26 -170 0Z",
            "FFFFFF", "CFE6F8");
    });

    private void Crag(Vector2 middle) => At(middle.X, middle.Y + 30, Dice.Range(.7f, 1.05f), () =>
    {
        Shape($"M-50 0L-22 -54L-4 -40L14 -72L52 0Z", "8E9ABC", "5F6A94");
        Patch($"M14 -66L28 -40L14 -46L4 -36L0 -42ZM-22 -48L-10 -38L-30 -32Z", Hex("FFFFFF"));
    });

    private void Pine(Vector2 middle, float scale) => At(middle.X, middle.Y + 44 * scale, scale, () =>
    {
        Patch(Oval(Box(-36, -8, 84, 20)), Hex("4F68A8", .3f));
        Band($"M0 0V-20", "6B4A36", 9);
        Shape($"M0 -116L26 -76H14L38 -44H24L48 -12H-48L-24 -44H-38L-14 -76H-26Z", "3F7F74", "24504F");
        Patch($"M0 -111L20 -80L0 -88L-20 -80ZM-14 -70L-31 -48L-4 -56ZM-23 -38L-41 -16L-8 -24ZM16 -68L31 -48L12 -54Z",
            Hex("FFFFFF"));
    });
}
