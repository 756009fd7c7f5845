/*
 * Paints the map from the back to the front: sky, far rocks and kettles, the flow of lava, then
 * the terraces from the furthest to the nearest, so the order of calls in Paint is the depth of
 * the picture. Terrace marks its cliff as taken through Reserve, and the pools, sprites and vents
 * placed afterwards keep off cliffs, places and paths by way of Scatter. The random draws share
 * one seeded Dice, so a draw added or removed shifts those that come after it.
 */
using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Map;

/// <summary>
/// Red cliffs in steps under a burning sky, with hot pools, a fall of lava and two hills on the boil.
/// </summary>
public sealed class HotTerraces : Landscape
{
    private static FormattableString Lava =>
        $"M1286 410C1300 470 1350 480 1340 560S1400 640 1390 720S1450 800 1480 820";

    protected override void Paint()
    {
        Backdrop(0, 640, "8E3A44", "FBB868");
        Pen.Glow(720, 400, 520, Hex("FFE9A0", .8f), .6f);
        Patch($"M240 600L380 340H470L520 420L760 310H880L1040 480V600Z", Hex("B5604E"));
        // The bodies reach 60 units times their scale below the foot, to 641 and 669, and the
        // ground of the terrace painted next buries that flat end.
        Kettle(150, 590, .85f);
        Kettle(1230, 600, 1.15f);
        Terrace(560, "6E4A48", "4A3034");
        // From wide to narrow: a faint glow of 90, a band of 34 edged by ink, then cores of 20 and
        // 8. The terrace at 930 comes later, as its brow near 820 has to meet the flow's lower
        // end.
        Trace(Lava, Hex("FF7A2E", .3f), 90);
        Band(Lava, "F5772E", 34);
        Trace(Lava, Hex("FFA53E"), 20);
        Trace(Lava, Hex("FFE070"), 8);
        Terrace(930, "B5654A", "7E3E34");
        Terrace(1330, "CF8050", "9A4E36");
        Terrace(1690, "E0A062", "B0603C");
        Terrace(2010, "EBBB78", "C07444");
        PaintBrow(2290, "A85A3A");
        foreach (var crack in Anywhere(60, 620, FOOT))
            Trace($"M{crack.X} {crack.Y}l16 5l10 -7l18 6", Hex("5A2A20", .25f), 4);
        TraceWays(Hex("5A2A20", .45f), 48);
        TraceWays(Hex("F3D9A8", .8f), 38);
        foreach (var pool in Scatter(9, 760, 2260, 74))
            HotPool(pool);
        Strew(12, 1000, 2240, 92, "cactus Moss", "animal-skull Bone", "stone-pile #B08A78", "cactus #7FA060");
        foreach (var vent in Scatter(12, 620, 1200, 26))
            Vent(vent);
    }

    /// <summary>A level of ground and, above it, the cliff that leads up to the level behind.</summary>
    private void Terrace(float foot, string ground, string cliff)
    {
        // No height means no cliff: the loop below is skipped and nothing is reserved, as for the
        // furthest level at 560.
        var height = foot < 600 ? 0 : 110;
        // Fourteen points from -40 to 1494 overshoot both sides of the map, and foot, used as a
        // phase, gives the levels different waves. ToArray fixes the random offsets, so that cliff
        // and ground share one edge.
        var edge = Enumerable.Range(0, 14)
            .Select(i => new SKPoint(i * 118 - 40, foot + 46 * MathF.Sin(i * .7f + foot) + Dice.Range(-16f, 16f)))
            .ToArray();
        var brow = edge.Select(point => point - new SKPoint(Dice.Range(-14f, 14f), height + Dice.Range(-14f, 14f)))
            .ToArray();
        for (var i = 1; i < edge.Length && height > 0; i++)
        {
            SKPoint[] face = [brow[i - 1], brow[i], edge[i], edge[i - 1]];
            Patch(Build(path => path.AddPoly(face, true)), Hex(cliff).Darker(i % 2 * .16f + Dice.Range(0, .1f)));
            foreach (var share in (float[])[.35f, .65f])
            {
                var (from, to) = (Vector2.Lerp(face[0], face[3], share), Vector2.Lerp(face[1], face[2], share));
                Pen.Line(from.X, from.Y, to.X, to.Y, Hex("FFD9A0", .16f), 9);
            }
            Pen.Line(brow[i].X, brow[i].Y, edge[i].X, edge[i].Y, Tone.Ink.Fade(.4f), 4);
            Pen.Line(brow[i - 1].X, brow[i - 1].Y, brow[i].X, brow[i].Y, Tone.Ink, 7);
            Reserve(edge[i].X, edge[i].Y - height / 2, 46);
        }

        // The ground goes 620 units down, more than the widest step between levels, 400, so no gap
        // shows above the next brow.
        using var level = Build(path => path.AddPoly([.. edge, new(1500, foot + 620), new(-40, foot + 620)], true));
        Pen.Gradient(level, [Hex(ground).Darker(.16f), Hex(ground), Hex(ground).Lighter(.14f), Hex(ground)]);
        Pen.Stroke(level, Tone.Ink.Fade(.7f), 5);
    }

    private void PaintBrow(float top, string rock) =>
        Shape($"M-20 {top - 50}l130 -14l90 50l150 20l60 60H1000l90 -60l170 -10l70 -44l130 10V2600H-20Z", rock);

    /// <summary>A hill with a lid, a handle and a spout.</summary>
    private void Kettle(float x, float foot, float scale) => At(x, foot, scale, () =>
    {
        Puff(Hex("FFF1E0"), Hex("B5604E"), (-212, -232, 20), (-226, -268, 28), (-200, -304, 36), (-156, -318, 26));
        Band($"M110 -170C230 -220 240 -70 160 -50", "6E4040", 26);
        Shape($"M-120 -50Q-190 -90 -222 -196L-186 -204Q-160 -140 -100 -130Z", "7A4644");
        Shape($"M-190 60Q-190 -170 -70 -204H70Q190 -170 190 60Z", "8E5450", "4A2C30");
        Pen.Glow(0, -204, 150, Hex("FFB84A", .8f), .5f);
        Shape($"M-74 -202Q0 -222 74 -202L64 -150Q52 -130 44 -172L24 -168Q10 -90 -6 -166L-40 -172Q-54 -140 -66 -170Z",
            "FFD860", "F5772E");
        Shape($"M-70 -228Q0 -282 72 -246Z", "7A4644");
        Shape(Circle(0, -270, 13), "7A4644");
    });

    private void HotPool(Vector2 middle)
    {
        // The strokes lie half inside the rim and the fill then covers that half, so 10 units of
        // pale edge and 5 of ink stay visible.
        using var pool = Blob(middle.X, middle.Y + 14, 74, 36);
        Pen.Stroke(pool, Tone.Ink, 30);
        Pen.Stroke(pool, Hex("FBEBB4"), 20);
        Pen.Gradient(pool, [Hex("2FA5B0"), Hex("8FEBDC")]);
        for (var wisp = -1; wisp <= 1; wisp++)
            Trace($"M{middle.X + wisp * 32} {middle.Y + 10}q-16 -18 0 -36t0 -36", Hex("FFFDF5", .7f), 9);
    }

    private void Vent(Vector2 middle)
    {
        Pen.Glow(middle.X, middle.Y, 60, Hex("FF8A3A", .6f), .6f);
        At(middle.X, middle.Y, 1,
            () => Trace($"M-40 2l22 -6l16 8l20 -8l24 4M-2 4l4 14l14 6M-18 -4l-4 -12", Hex("FFB84A"), 4),
            Dice.Range(-25f, 25f));
    }
}
