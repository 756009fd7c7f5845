/*
 * Paints an evening town into a box from back to front: sky, a low glow, two hills, then two rows
 * of houses. One Generator runs through Town and House, so each value drawn shifts what later
 * houses get, and adding or reordering a draw rearranges the rest of the town. House and Cloud are
 * public and can be drawn without Town, on the one canvas that Painter holds.
 */
using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Look;

/// <content>The view over the town.</content>
public sealed partial class Painter
{
    /// <summary>Evening over Ruzizu: sky, hills and crooked roofs.</summary>
    public void Town(SKRect box, int seed = 3)
    {
        using var frame = Rect(box);
        // The houses start 40 units left of the box, run past its right edge and stand 8 below its
        // foot, so the clip gives the view clean edges.
        Clipped(frame, () =>
        {
            Gradient(frame, [Tone.Hex("5D7FB0"), Tone.Hex("E9A56F"), Tone.Hex("FFDF9E")]);
            Glow(box.Left + box.Width * .68f, box.Top + box.Height * .55f, box.Height * .5f,
                Tone.Hex("FFF6CF").Fade(.95f));
            Hill(box, .62f, Tone.Hex("B98C88"), 1);
            Hill(box, .72f, Tone.Hex("8C7585"), 2);
            var random = new Generator(seed);
            string[] roofs = ["B5553F", "7A4A5C", "C47A45", "5C6A7C"];
            // The back row comes first, with taller walls (.22 of the box height against .13) and
            // darker roofs, so that it shows above the front one.
            for (var layer = 0; layer < 2; layer++)
                for (var x = box.Left - 40 + layer * 50; x < box.Right; x += box.Height * (.2f + layer * .05f))
                {
                    var size = box.Height * (.17f + random.Value * .08f + layer * .06f);
                    House(x, box.Bottom + 8, size, box.Height * (.22f - layer * .09f) + random.Range(0, 30),
                        Tone.Hex(roofs[random.Range(0, 4)]).Darker(layer == 0 ? .2f : 0), random);
                }
        });
    }

    /// <summary>
    /// The seed is a plain multiplier, not a source of chance: a larger one lowers the left end and
    /// lifts the first bend. With a box from 0 to 1000, height .62 and seed 1, the ridge starts at
    /// 630, bends towards 460 and then 740, and ends at 560.
    /// </summary>
    private void Hill(SKRect box, float height, SKColor colour, int seed)
    {
        var y = box.Top + box.Height * height;
        using var hill = Svg($@"M{box.Left} {box.Bottom} V{y + seed * 10}
            C{box.Left + box.Width * .3f} {y - box.Height * .16f * seed}
            {box.Left + box.Width * .55f} {y + box.Height * .12f} {box.Right} {y - box.Height * .06f}
            V{box.Bottom}Z");
        Fill(hill, colour);
    }

    public void House(float x, float ground, float width, float height, SKColor roof, Generator random,
        SKColor? plaster = null)
    {
        using var wall = Rect(SKRect.Create(x, ground - height, width, height));
        Fill(wall, plaster ?? Tone.Hex("C9A67E"));
        Stroke(wall, Tone.Ink, 4);
        var lean = random.Range(-14, 15);
        // The eaves reach 14% of the width past each wall and start 4 below its top, which hides
        // the seam.
        using var top = Svg($@"M{x - width * .14f} {ground - height + 4}
            L{x + width / 2 + lean} {ground - height - width * .72f} L{x + width * 1.14f} {ground - height + 4}Z");
        Gradient(top, [roof.Lighter(.15f), roof]);
        Stroke(top, Tone.Ink, 4);
        var window = width * .2f;
        // A wall 100 wide and 200 high has windows of 20, in two columns, with rows at 12, 64, 116
        // and 168 from its top.
        for (var y = ground - height + window * .6f; y < ground - window; y += window * 2.6f)
            foreach (var share in height > width * .8f ? new[] { .28f, .72f } : [.5f])
            {
                using var pane = Round(
                    SKRect.Create(x + width * share - window / 2, y, window, window * 1.35f), window * .3f);
                Fill(pane, Tone.Hex("FFE08A"));
                Stroke(pane, Tone.Ink, 4);
            }
    }

    public void Cloud(float x, float y, float scale, float opacity = 1)
    {
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.Translate(x, y);
        // Scaling the canvas scales the ink as well, so a cloud at half size has an outline of 3.
        canvas.Scale(scale);
        using var cloud = Svg($@"M-130 40 Q-180 36 -176 -2 Q-170 -40 -122 -36 Q-106 -88 -48 -80 Q-10 -120 46 -88
            Q100 -96 112 -44 Q172 -42 172 2 Q172 40 124 40Z");
        Gradient(cloud, [Tone.Hex("FFFDF5").Fade(opacity), Tone.Hex("F6E2C4").Fade(opacity)]);
        Stroke(cloud, Tone.Ink.Fade(opacity), 6);
    }
}
