/*
 * Paints a farm landscape from back to front: sky, hills with their fields, water, ways, windmill,
 * growth and roofs. Later shapes cover earlier ones, so the order in Paint is part of the picture.
 * Waters and windmill also call Reserve before PaintGrowth asks Scatter and Strew for places, and
 * anything that growth should keep clear of belongs ahead of it too.
 */
using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Map;

/// <summary>
/// A summer morning over patchwork fields, with the town's roofs below, a brook and the old windmill.
/// </summary>
public sealed class Farmland : Landscape
{
    /// <summary>
    /// Bank, water and ripples are drawn from this one path, so they keep to the same course.
    /// </summary>
    private static FormattableString Brook => $"""
        M1110 440C1160 560 1050 640 1120 780S1060 1000 1110 1130S1330 1300 1310 1480S1420 1800 1370 1980
        S1250 2200 1290 2400
        """;

    protected override void Paint()
    {
        PaintSky();
        Shape($"M-20 400Q240 290 560 350T1100 360T1460 340V900H-20Z", "B4CF9C", "8DB684");
        Field($"M1130 640Q1300 620 1460 690V860Q1300 800 1160 830Z", "D9CB78", 14);
        // Each nearer hill overlaps the land behind it, so a field goes after its own hill and
        // before the next.
        Shape($"M-20 720Q260 620 620 730T1460 800V1400H-20Z", "A9CF7E", "7FB068");
        Field($"M-20 1010Q160 980 380 1040L350 1120Q150 1080 -20 1120Z", "B795C9", -70);
        Shape($"M-20 1180Q300 1260 700 1200T1460 1130V1900H-20Z", "BDD470", "93B954");
        Field($"M300 1330Q520 1290 790 1330L770 1630Q520 1590 250 1620Z", "EBC65A", 8);
        Field($"M-20 1440L270 1400L225 1600L-20 1610Z", "B08352", 78);
        Shape($"M-20 1690Q360 1590 760 1700T1460 1640V2600H-20Z", "A5CD60", "6FA445");
        Field($"M780 2190Q980 2150 1200 2200L1190 2340H760Z", "EBC65A", -12);
        foreach (var tuft in Anywhere(170, 480, FOOT))
            Trace($"M{tuft.X} {tuft.Y}l-7 -13m7 13v-17m0 17l7 -13", Hex("3F6D2E", .3f), 3);
        PaintWaters();
        TraceWays(Hex("6B5230", .55f), 50);
        // The lighter way is 9 narrower than the dark one below it, which leaves an edge of 4.5 on
        // either side.
        TraceWays(Hex("E3C88E"), 41);
        // The bridge is the ways drawn again as planks inside this box over the brook, so it must
        // follow both the water and the plain ways.
        Within($"M1060 590H1165V720H1060Z", PaintBridge);
        Windmill(120, 520);
        PaintGrowth();
        PaintTown();
    }

    private void PaintSky()
    {
        // The sky ends at 440, below the edge of the first hill, which starts at 400, so no gap
        // opens between them.
        Backdrop(0, 440, "6FB0DC", "FBE9BC");
        Pen.Glow(1130, 290, 300, Hex("FFF8D8"));
        Patch($"M560 420L760 270L850 330L980 240L1130 350L1250 280L1440 380V440Z", Hex("9DB4CC"));
        Pen.Cloud(130, 130, .7f);
        Pen.Cloud(1340, 270, .5f);
    }

    /// <summary>Furrows run at an angle, and a hedge grows all around.</summary>
    private void Field(FormattableString outline, string crop, float degrees)
    {
        using var field = Svg(outline);
        Pen.Fill(field, Hex(crop));
        Pen.Clipped(field, () => At(field.Bounds.MidX, field.Bounds.MidY, 1, () =>
        {
            // Furrows reach about 320 from the field's middle, and half its diagonal must stay
            // within that whatever the angle. The largest field is 540 by 340, which makes 319.
            for (var y = -330; y < 330; y += 26)
                Pen.Line(-340, y, 340, y, Hex(crop).Darker(.25f), 6);
        }, degrees));
        // Both strokes share one dash, so each lighter mark sits on a dark one and leaves 4.5 of
        // it on either side.
        Pen.Stroke(field, Hex("2F5228"), 27, [1, 19]);
        Pen.Stroke(field, Hex("5E9A48"), 18, [1, 19]);
    }

    private void PaintWaters()
    {
        Trace(Brook, Hex("D9D39A"), 84);
        Band(Brook, "6DB7DB", 52);
        using var brook = Svg(Brook);
        using var course = new SKPathMeasure(brook);
        for (var way = 0f; way < course.Length; way += 50)
        {
            var point = course.GetPosition(way);
            // A ripple is 22 wide and starts 18 to 4 left of the middle, so it ends at most 18
            // right of it, inside the water's half width of 26.
            Trace($"M{point.X + Dice.Range(-18f, -4f)} {point.Y}q6 7 11 0t11 0", Hex("E6F6FC", .8f), 4);
            // Circles of 36 set 50 apart overlap: halfway between two they still reach about 26 to
            // each side, the water's edge.
            Reserve(point.X, point.Y, 36);
        }

        Shape(Blob(1110, 430, 96, 34), "8ECDE8", "6DB7DB");
        // In the brook's colour, this covers the pond's lower edge at about 464 and joins the two.
        Pen.Line(1116, 450, 1124, 490, Hex("6DB7DB"), 44);
        Shape(Blob(130, 1800, 125, 70), "8ECDE8", "5AA6CF");
        Reserve(130, 1800, 110);
        Stand("swan #FFFDF5 #E0A030", 100, 1820, 74);
    }

    private void PaintBridge()
    {
        TraceWays(Tone.Ink, 66);
        TraceWays(Hex("A9794A"), 56, [14, 4]);
    }

    private void Windmill(float x, float foot)
    {
        Reserve(x, foot - 100, 130);
        At(x, foot, 1, () =>
        {
            Shape($"M-52 0L-32 -140H32L52 0Q0 14 -52 0Z", "FBF2DC", "D9C49A");
            Shape($"M-42 -138Q0 -210 42 -138Z", "C8503C");
            Shape($"M-14 6V-30Q0 -48 14 -30V6Z", "7A5638");
            // Four sails a quarter turn apart, at 28, 118, 208 and 298 degrees around the hub.
            for (var sail = 0; sail < 4; sail++)
                At(0, -140, 1, () => Shape($"M0 0V-125H32V-34H0Z", "FFF8E6"), 28 + sail * 90);
            Pen.Nail(0, -140);
        });
    }

    private void PaintGrowth()
    {
        Reserve(430, 2330, 130);
        Reserve(60, 1050, 60);
        Reserve(220, 1060, 70);
        Strew(5, 1150, 2150, 96, "cow #F6EEDC #6B4A36", "sheep #FFFDF5 #6B5A50", "round-straw-bale Gold");
        // Trees grow with nearness: .8 at 480 and about 1.1 at 1250, which meets the fixed 1.1 of
        // the orchard below.
        foreach (var tree in Scatter(26, 480, 1250, 40))
            Tree(tree, .8f + (tree.Y - 480) / 2600, Dice.Value < .5f ? "4E8F52" : "68A550", hasApples: false);
        foreach (var tree in Scatter(16, 1640, 2200, 48))
            Tree(tree, 1.1f, "6DB04A", hasApples: true);
        foreach (var flower in Scatter(70, 900, 2300, 10))
        {
            Patch(Circle(flower.X, flower.Y, 8), Hex(Dice.Value < .6f ? "FFFDF5" : "E8604A"));
            Patch(Circle(flower.X, flower.Y, 3.5f), Hex("F5C64A"));
        }
    }

    private void Tree(Vector2 middle, float scale, string leaves, bool hasApples) => At(middle.X, middle.Y, scale, () =>
    {
        Patch(Oval(Box(-38, 44, 76, 20)), Tone.Night.Fade(.2f));
        // The trunk starts inside the crown, so the leaves have to be painted after it.
        Band($"M0 52V10", "8A5A38", 11);
        Puff(Hex(leaves), Tone.Ink, (-24, 4, 24), (24, 4, 24), (0, -20, 30), (0, 8, 24));
        Patch(Circle(-8, -26, 16), Hex(leaves).Lighter(.25f));
        if (hasApples)
            Puff(Hex("E04A3A"), Hex("7E1F24", .4f), (-24, 6, 5), (12, -18, 5), (22, 10, 5));
    });

    private void PaintTown()
    {
        string[] roofs = ["B5553F", "7A4A5C", "C47A45", "5C6A7C"];
        // Six houses share four roof colours, so the fifth and sixth repeat the first two; the 4
        // must match the array's length.
        foreach (var (index, x) in ((float[])[-10, 62, 300, 486, 560, 640]).Index())
            Pen.House(x, FOOT + 14, Dice.Range(66f, 78f), Dice.Range(34f, 58f), Hex(roofs[index % 4]), Dice,
                Hex("F3E2BC"));
    }
}
