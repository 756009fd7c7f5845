using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Look;

/// <content>Things, people and the places for them.</content>
public sealed partial class Painter
{
    /// <summary>A tile's corner radius as a share of its width.</summary>
    public const float TILE_CORNER = .16f;

    /// <summary>A square of parchment; a quality band from 0 up gives it a frame.</summary>
    public void Tile(SKRect box, SKColor paper, int quality = -1, SKColor? edge = null)
    {
        var radius = box.Width * TILE_CORNER;
        using var path = Round(box, radius);
        Shade(path, 7, 6, .4f);
        var foot = Tone.Mix(paper, Tone.Hex("C08A4A"), .3f);
        Gradient(path, [paper.Lighter(.1f), foot]);
        if (quality >= 0)
        {
            var frame = box.Width * .065f;
            Stroke(Inset(box, frame / 2 + 2), radius - frame / 2, QualityLook.Of(quality).Colour, frame);
            Stroke(Inset(box, frame + 3), radius - frame, Tone.Ink.Fade(.55f), 3);
        }
        Stroke(path, edge ?? Tone.Ink);
    }

    public void Seal(float x, float y, float radius, int quality)
    {
        var band = QualityLook.Of(quality);
        using var disc = Circle(x, y, radius);
        Fill(disc, band.Colour);
        Stroke(disc, Tone.Ink, 5);
        // A dot of the full size would black the whole seal out.
        var reach = radius * (band.Seal == "plain-circle" ? .34f : .68f);
        Mark(band.Seal, Box(x - reach, y - reach, reach * 2, reach * 2), Tone.Ink);
    }

    /// <summary>An empty place; a glowing rim says that something fits.</summary>
    public void Slot(SKRect box, SKColor hollow, bool glowing = false)
    {
        using var path = Round(box, box.Width * TILE_CORNER);
        Gradient(path, [hollow.Fade(.6f), Tone.WoodDark.Fade(.35f)]);
        Lip(path);
        if (glowing)
            Stroke(path, Tone.BrassLight, 14);
        Stroke(path, glowing ? Tone.Ink : Tone.Ink.Fade(.85f), 6);
    }

    /// <summary>Two boards nailed across a slot that is not on offer.</summary>
    public void Boards(SKRect box, SKColor wood)
    {
        using var path = Round(box, box.Width * TILE_CORNER);
        Clipped(path, () =>
        {
            foreach (var angle in new[] { 38f, -34f })
            {
                using var restore = new SKAutoCanvasRestore(canvas);
                canvas.RotateDegrees(angle, box.MidX, box.MidY);
                using var plank = Rect(Box(box.MidX - box.Width, box.MidY - 17, box.Width * 2, 34));
                Gradient(plank, [wood.Darker(.2f), wood.Darker(.4f)]);
                Stroke(plank, Tone.Ink, 5);
            }
        });
        Stroke(path, Tone.Ink, 6);
        Nail(box.MidX, box.MidY, 8);
    }

    /// <summary>A round piece with a little shade, lit from above.</summary>
    public void Disc(float x, float y, float radius, params SKColor[] colours)
    {
        using var disc = Circle(x, y, radius);
        Shade(disc, 5, 5, .4f);
        Gradient(disc, colours);
        Stroke(disc, Tone.Ink, 6);
    }

    /// <summary>People stand in an arched niche, as things lie on square parchment.</summary>
    public void NicheWith(SKRect box, SKColor ground, SKColor rim, Action occupant)
    {
        using var niche = Niche(box);
        Shade(niche, 7, 6, .4f);
        Gradient(niche, [ground.Lighter(.28f), ground, ground.Darker(.12f)]);
        Clipped(niche, () =>
        {
            Glow(box.MidX, box.Top + box.Height * .42f, box.Width * .62f, Tone.Hex("FFF0C8").Fade(.5f));
            occupant();
        });
        Stroke(niche, Tone.Ink, INK_WIDTH + 12);
        Stroke(niche, rim, 11);
    }

    /// <summary>Head and shoulders, standing on the box's lower edge and cut off by its sides.</summary>
    public void Bust(SKRect box, Appearance look)
    {
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.ClipRect(box);
        var size = Math.Min(box.Width * 1.34f, box.Height * 1.2f);
        Portraits.Draw(canvas, look, Box(box.MidX - size * .515f, box.Bottom - size * .93f, size, size));
    }

    /// <summary>A face that shows how somebody feels.</summary>
    public void Face(float x, float y, float radius, string expression, SKColor colour)
    {
        Disc(x, y, radius, colour.Lighter(.35f), colour);
        Portraits.Expression(canvas, expression, x, y, radius);
    }
}
