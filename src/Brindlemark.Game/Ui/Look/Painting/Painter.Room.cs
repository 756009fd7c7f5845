using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Look;

/// <content>The shop itself: walls, light and what stands about.</content>
public sealed partial class Painter
{
    /// <summary>A papered wall under a beam, lit by two lanterns: the ground of every screen.</summary>
    public void Room(SKColor wall, bool lanterns = true)
    {
        Bands(Box(0, 0, WIDTH + 4, HEIGHT / 2), wall.Lighter(.1f), wall);
        Bands(Box(0, HEIGHT / 2, WIDTH + 4, HEIGHT / 2 + 4), wall, wall.Darker(.34f));
        Paper(Box(0, 0, WIDTH, HEIGHT), wall);
        Glow(WIDTH / 2, 300, 1100, Tone.Hex("FFD890").Fade(.34f), .8f);
        Beam(Box(-40, -30, WIDTH + 80, 70));
        if (lanterns)
        {
            Lantern(86, 40, 70, 136);
            Lantern(WIDTH - 86, 40, 70, 136);
        }
    }

    private void Paper(SKRect box, SKColor wall)
    {
        const float STEP = 120;
        using var motif = Svg($"M0 -26 Q6 -6 20 0 Q6 6 0 26 Q-6 6 -20 0 Q-6 -6 0 -26Z");
        for (var row = 0; row * STEP * .75f < box.Height + STEP; row++)
        {
            for (var x = row % 2 * STEP / 2; x < box.Width + STEP; x += STEP)
            {
                using var restore = new SKAutoCanvasRestore(canvas);
                canvas.Translate(box.Left + x, box.Top + row * STEP * .75f);
                Fill(motif, wall.Lighter(.5f).Fade(.13f));
            }
        }
    }

    public void Beam(SKRect box)
    {
        using var path = Round(box, 8);
        Wood(path, Tone.WoodDark.Lighter(.06f));
    }

    public void Lantern(float x, float top, float rope, float size = 150)
    {
        Line(x, top, x, top + rope, Tone.Ink, 12);
        var middle = top + rope + size * .46f;
        Glow(x, middle, size * 2.1f, Tone.Hex("FFCB66").Fade(.55f));
        Icon("lantern-flame", Box(x - size / 2, top + rope - 6, size, size), Dye.Of("D79A45", "FFE9A0"));
    }

    /// <summary>A board with goods on it; nothing where they would stick out at the top.</summary>
    public void Shelf(float x, float y, float width, params (string Icon, Dye Dye)[] goods)
    {
        var size = Math.Min(width / goods.Length * .96f, 168);
        var top = y - size + 8;
        if (top < 0)
            return;
        for (var i = 0; i < goods.Length; i++)
        {
            var middle = x + width * (i + .5f) / goods.Length;
            Fill(Box(middle - size * .4f, y - 12, size * .8f, 16), 8, Tone.Night.Fade(.35f));
            Icon(goods[i].Icon, Box(middle - size / 2, top, size, size), goods[i].Dye);
        }
        foreach (var bracket in new[] { x + 34, x + width - 34 })
        {
            using var support = Svg($@"M{bracket - 12} {y + 20} L{bracket + 12} {y + 20} L{bracket + 12} {y + 66}
                Q{bracket} {y + 84} {bracket - 12} {y + 66}Z");
            Fill(support, Tone.WoodDark);
            Stroke(support, Tone.Ink, 5);
        }
        using var board = Round(Box(x, y, width, 30), 8);
        Wood(board, Tone.Wood);
    }

    /// <summary>A striped cloth roof with a scalloped hem.</summary>
    public void Awning(SKRect box, int stripes = 12)
    {
        var width = box.Width / stripes;
        for (var i = 0; i < stripes; i++)
        {
            var x = box.Left + i * width;
            using var stripe = Svg($@"M{x} {box.Top} H{x + width} V{box.Bottom - width * .4f}
                Q{x + width * .9f} {box.Bottom} {x + width / 2} {box.Bottom}
                Q{x + width * .1f} {box.Bottom} {x} {box.Bottom - width * .4f}Z");
            Shade(stripe, 8, 6, .3f);
            var cloth = i % 2 == 0 ? Tone.Brick : Tone.Parchment;
            Gradient(stripe, [cloth.Darker(.18f), cloth, cloth.Lighter(.1f)]);
            Stroke(stripe, Tone.Ink, 6);
        }
    }

    /// <summary>Somebody behind the counter; <paramref name="counter"/> is its upper edge.</summary>
    public void Shopkeeper(float x, float counter, float size, Appearance look) =>
        Portraits.Draw(canvas, look, Box(x - size * .5f, counter - size * 1.2f, size, size));
}
