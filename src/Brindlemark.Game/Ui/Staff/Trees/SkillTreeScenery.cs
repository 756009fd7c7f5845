/*
 * Paints the backdrop of the skill trees in three layers, back to front: sky, foliage, soil. Show
 * stores the name, colour and trees, and Paint derives the ground level from the first tree's
 * head. All layers draw from one generator seeded by the name, so the same name and trees give the
 * same picture. The order and number of draws matter: one more star would move every tuft and
 * pebble after it.
 */
namespace Brindlemark.Game.Ui.Staff;

/// <summary>
/// What a skill tree stands in: an evening sky, foliage around every skill above the head, and soil for the
/// roots. All of it is dim, so that the skills stay the brightest things on the board.
/// </summary>
public sealed class SkillTreeScenery() : Part(0)
{
    private const int STARS = 46;
    private const int TUFTS_PER_SKILL = 7;
    private const float GROUND_ABOVE_HEAD = 70;

    private static readonly SKColor Foliage = Tone.Hex("27503A");
    private static readonly SKColor Grass = Tone.Hex("4A6B38");

    private (string Name, SKColor Colour, List<SkillTreeDefinition> Trees) calling = ("", default, []);

    protected override object State => calling.Name;

    /// <summary>Paints one in miniature, on any thread: the first painting of a run takes twice as long.</summary>
    public static void Rehearse()
    {
        var scenery = new SkillTreeScenery();
        // With no tree in the library the list is empty, and Paint returns before it draws.
        scenery.Show("", Foliage, [.. ContentLibrary.Current.All<SkillTreeDefinition>().Take(1)]);
        scenery.Prepare(new(Painter.WIDTH, Painter.HEIGHT), pixelsPerUnit: .01f);
    }

    /// <summary>The name of the profession or class decides where every tuft and star stands.</summary>
    public void Show(string name, SKColor colour, List<SkillTreeDefinition> trees) =>
        SetAndRedraw(ref calling, (name, colour, trees));

    protected override void Paint(Painter painter, SKRect box)
    {
        if (calling.Trees is not ([var first, ..] and var trees))
            return;

        // The seed is the sum of the letters' codes, so names with the same letters in another
        // order share it: "ab" and "ba" both give 195.
        var chance = new Generator(calling.Name.Sum(letter => letter));
        // With a head at Y = 400 the ground is 330. Skills above that get foliage, and those below
        // it stand among the roots.
        var ground = first.headNodePosition.Y - GROUND_ABOVE_HEAD;
        var crown = trees.SelectMany(tree => tree.nodePositions.Select(tree.PositionOf)).Where(at => at.Y < ground);
        // Moves the origin to the middle of the box, where node positions count from, and shifts
        // the box to match.
        painter.Canvas.Translate(box.MidX, box.MidY);
        box.Offset(-box.MidX, -box.MidY);
        // The sky runs 80 below ground level because the turf's outline dips to 44 below it at the
        // sides. A shorter sky would leave a gap there.
        PaintSky(painter, box with { Bottom = ground + 80 }, chance);
        PaintCrown(painter, [.. crown], calling.Colour, chance);
        PaintSoil(painter, box with { Top = ground }, chance);
    }

    private static void PaintSky(Painter painter, SKRect sky, Generator chance)
    {
        painter.Bands(sky, Tone.Hex("1C2433"), Tone.Hex("4A4658"));
        for (var i = 0; i < STARS; i++)
        {
            var at = Somewhere(sky with { Bottom = sky.MidY }, chance);
            PaintBlobs(painter, [at], 0, chance.Range(2f, 5f), Tone.Lamplight.Fade(chance.Range(.3f, .8f)));
        }
    }

    // Each tree takes a tinge of its calling's colour. Red and green make mud, so the red trades have red leaves.
    private static void PaintCrown(Painter painter, List<Vector2> skills, SKColor colour, Generator chance)
    {
        // With green at 120, a red of 200 passes the limit of 180 and keeps its own darkened
        // colour, while 150 is mixed into the green.
        var leaves = colour.Red > colour.Green + 60 ? colour.Darker(.6f) : Tone.Mix(Foliage, colour.Darker(.4f), .42f);
        // Seven tufts ring each skill on a flat oval, each turned by a random part of a step.
        // ToList fixes these places: the passes below reuse them, and a second evaluation would
        // draw new numbers and part the leaves from their rims.
        var tufts = skills.SelectMany(at => Enumerable.Range(0, TUFTS_PER_SKILL).Select(i =>
        {
            var (sin, cos) = MathF.SinCos((i + chance.Value) * MathF.Tau / TUFTS_PER_SKILL);
            return at + new Vector2(0, -12) + new Vector2(cos * 70, sin * 52);
        })).ToList();
        // Fills the gap between near skills. Each pair turns up twice with the same midpoint, so
        // Distinct keeps one; the lower bound leaves out a skill paired with itself.
        var between = skills.SelectMany(one => skills.Where(other => Vector2.Distance(one, other) is > 0 and < 460)
            .Select(other => (one + other) / 2)).Distinct().ToList();
        List<Vector2> mass = [.. tufts, .. between];

        // All ink goes down before any leaf colour, so the 7 units of rim show only around the
        // outside of the mass and not between neighbouring tufts.
        foreach (var (tone, rim) in (ReadOnlySpan<(SKColor, float)>)[(Tone.Ink, 7), (leaves.Darker(.3f), 0)])
        {
            PaintBlobs(painter, tufts, 0, 85 + rim, tone);
            PaintBlobs(painter, between, 0, 116 + rim, tone);
        }
        PaintBlobs(painter, mass, 20, 58, leaves);

        foreach (var tuft in mass.Where(_ => chance.Value < .55f))
        {
            var at = tuft + new Vector2(chance.Range(-56f, 56f), chance.Range(-56f, 56f));
            PaintBlobs(painter, [at], 0, chance.Range(5f, 9f), Tone.Mix(leaves, colour.Lighter(.3f), .5f));
        }
    }

    private static void PaintSoil(Painter painter, SKRect soil, Generator chance)
    {
        var (left, right, foot) = (soil.Left - 20, soil.Right + 20, soil.Top + 44);
        using var turf = Shapes.Svg($"M{left} {foot} Q0 {foot - 150} {right} {foot} V{soil.Bottom + 20} H{left}Z");
        painter.Fill(turf, Grass);
        painter.Stroke(turf, Tone.Ink);
        // The same shape is painted again 34 lower, which leaves a strip of grass along the top.
        painter.Canvas.Translate(0, 34);
        painter.Gradient(turf, [Tone.Plank, Tone.Board.Darker(.3f)]);
        for (var i = 0; i < 30; i++)
        {
            // The shift still applies. Starting at foot, the lowest point of the curve, keeps
            // pebbles out of the grass and sky.
            var (at, size) = (Somewhere(soil with { Top = foot }, chance), chance.Range(12f, 30f));
            using var pebble = Shapes.Oval(SKRect.Create(at.X, at.Y, size, size * .62f));
            painter.Fill(pebble, Tone.WoodDark.Fade(.7f));
        }
    }

    private static void PaintBlobs(Painter painter, List<Vector2> centres, float lift, float radius, SKColor colour)
    {
        foreach (var at in centres)
        {
            using var blob = Shapes.Circle(at.X, at.Y - lift, radius);
            painter.Fill(blob, colour);
        }
    }

    private static Vector2 Somewhere(SKRect area, Generator chance) =>
        new(chance.Range(area.Left, area.Right), chance.Range(area.Top, area.Bottom));
}
