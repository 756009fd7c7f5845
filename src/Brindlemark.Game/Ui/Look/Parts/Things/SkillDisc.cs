/*
 * Paints disc, rim and glow by Standing, which is also the State of the kept image; the picture
 * and the level shield are children and change without repainting the disc.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>A skill in a tree: grey while closed, glowing when it can be learnt, in brass once held.</summary>
public class SkillDisc : Emblem
{
    private readonly LevelShield shield = new()
    {
        Name = "Level", Colour = Tone.Teal, IgnoresLayout = true, IsActive = false,
        Place = Place.Anchored(Anchor.BottomRight, 24, 30),
    };

    public SkillDisc()
    {
        MinWidth = 168;
        MinHeight = 168;
        // Room for the glow, which reaches this far past the disc: 84 + 60 = 144 from the middle
        // at the least size.
        Overhang = 60;
        // Matches Closed, the value Standing has before its setter first runs.
        Picture.IsGrey = true;
        Picture.Place = Place.Fractions(.17f, .17f, .83f, .83f);
        Add(shield);
    }

    public SkillDiscState Standing
    {
        get;
        set
        {
            SetAndRedraw(ref field, value);
            Picture.IsGrey = value == SkillDiscState.Closed;
        }
    }

    public string Level { get => shield.Text; set => (shield.Text, shield.IsActive) = (value, value != ""); }

    protected override object State => Standing;

    protected override void Paint(Painter painter, SKRect box)
    {
        var radius = Math.Min(box.Width, box.Height) / 2;
        using var disc = Shapes.Circle(box.MidX, box.MidY, radius);
        // Painted first, so that the disc covers the glow's middle.
        if (Standing == SkillDiscState.Learnable)
            painter.Glow(box.MidX, box.MidY, radius + Overhang, Tone.Hex("C8F07A").Fade(.8f));
        painter.Shade(disc);
        painter.Gradient(disc, Standing == SkillDiscState.Closed
            ? [Tone.Hex("7D858E"), Tone.Hex("565E68")]
            : [Tone.Parchment.Lighter(.2f), Tone.ParchmentShade]);
        // Open shares the grey rim of Closed, but lies on parchment.
        var rim = Standing switch
        {
            SkillDiscState.Learnable => Tone.Hex("A8DC5A"),
            SkillDiscState.Held => Tone.Brass,
            _ => Tone.Hex("8A929B"),
        };
        painter.Rim(disc, rim, 13);
    }
}
