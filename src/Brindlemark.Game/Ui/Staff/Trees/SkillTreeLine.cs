/*
 * Draws one limb of a skill tree as a box that is as long as the limb, turned to point from start
 * to end. The constructor settles the place, the angle, the bend and the room for overhanging
 * parts. Paint then works in the box's own coordinates, with x running from 0 at the start to the
 * full length at the end.
 */
namespace Brindlemark.Game.Ui.Staff;

/// <summary>
/// A tapering limb between two places of a tree: grey while closed, bare wood once open, and in sap and leaf when
/// both ends are held.
/// </summary>
public sealed class SkillTreeLine : Part
{
    private const float TAPER = .78f;   // the far end's share of the width
    private const float SAG = .09f;     // of the way it reaches sideways
    private const float LEAF_LENGTH = 66;

    private readonly bool isLit;
    private readonly bool isGrown;
    private readonly bool bearsLeaves;
    private readonly float sag;

    public SkillTreeLine(Vector2 start, Vector2 end, float width, bool isLit, bool isGrown)
        : base(0)
    {
        // From (0, 0) to (300, -400) the middle is (150, -200), the length 500 and the angle about
        // -53 degrees.
        var (middle, way) = ((start + end) / 2, end - start);
        Place = Place.Anchored(Anchor.Centre, middle.X, middle.Y, way.Length(), width);
        Rotation = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));

        // Boughs sag and turn up to the light; roots arch and turn down.
        var rises = way.Y < 0;
        this.isLit = isLit;
        this.isGrown = isGrown;
        bearsLeaves = isGrown && rises;
        // The sign of way.X keeps the bend downward for boughs on either side of the tree. A rise
        // 300 to the side gives 27, and a vertical limb gives 0 and stays straight. A level limb
        // counts as a root.
        sag = way.X * (rises ? SAG : -SAG);
        // A leaf turned by 55 degrees reaches about 54 units sideways, which the 56 allowed here
        // covers.
        Overhang = Math.Abs(sag) + (bearsLeaves ? LEAF_LENGTH - 10 : Painter.INK_WIDTH);
    }

    protected override object State => (isLit, isGrown, bearsLeaves, sag);

    protected override void Paint(Painter painter, SKRect box)
    {
        var (half, length) = (box.Height / 2, box.Width);
        var waist = half * (1 + TAPER) / 2;
        painter.Canvas.Translate(box.Left, box.MidY);
        // Leaves come first, so that the limb covers their stalks.
        if (bearsLeaves)
        {
            PaintLeaf(painter, length * .52f, sag - waist * .7f, -55);
            PaintLeaf(painter, length * .6f, sag + waist * .7f, 55);
        }

        using var limb = Shapes.Build(path =>
        {
            path.MoveTo(0, -half);
            // A quadratic curve passes halfway to its control point, so 2 * sag there bends the
            // middle by sag. At a width of 40, waist is 17.8 and the limb's middle is about 16
            // thick on each side.
            path.QuadTo(length / 2, 2 * sag - waist * .8f, length, -half * TAPER);
            path.LineTo(length, half * TAPER);
            path.QuadTo(length / 2, 2 * sag + waist * .8f, 0, half);
            path.Close();
        });
        // isGrown is tested first because a grown limb is normally lit as well.
        var bark = isGrown ? Tone.WoodLight : isLit ? Tone.Wood : Tone.Hex("7C7A80");
        painter.Fill(limb, bark);
        foreach (var aside in (float[])[-waist / 2, waist / 2])
        {
            using var furrow = Shapes.Svg($"M0 {aside} Q{length / 2} {2 * sag + aside * .7f} {length} {aside * TAPER}");
            painter.Stroke(furrow, bark.Darker(.25f), half / 9, [46, 22]);
        }
        if (isGrown)
        {
            using var sap = Shapes.Svg($"M0 0 Q{length / 2} {2 * sag} {length} 0");
            painter.Stroke(sap, Tone.BrassLight, 5 + half / 8);
        }
        painter.Stroke(limb, Tone.Ink);
    }

    private static void PaintLeaf(Painter painter, float x, float y, float degrees)
    {
        using var leaf = Shapes.Svg($"M0 0 Q24 -34 {LEAF_LENGTH} 0 Q24 34 0 0Z");
        painter.Canvas.Save();
        painter.Canvas.Translate(x, y);
        painter.Canvas.RotateDegrees(degrees);
        painter.Fill(leaf, Tone.Leaf.Lighter(.15f));
        painter.Line(0, 0, LEAF_LENGTH * .65f, 0, Tone.Leaf.Darker(.4f), 3);
        painter.Stroke(leaf, Tone.Ink, 5);
        painter.Canvas.Restore();
    }
}
