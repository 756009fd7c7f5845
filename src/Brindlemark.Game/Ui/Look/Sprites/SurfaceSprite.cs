/*
 * Draws a stretchable ground or frame by passing the box and one colour to the painter method that
 * fits the Surface value. A new value needs a case in Paint, or nothing is drawn, and takes the
 * fallback Overhang unless it is given its own.
 */
using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Look;

/// <summary>A ground or a frame in one colour: what the theme's backgrounds, borders and bars are made of.</summary>
public sealed record SurfaceSprite(Surface Surface, SKColor Colour) : ArtSprite
{
    /// <summary>
    /// Holds the kind but not the colour: Sprites.Parse reads "surface-rim" back in Tone.Plank.
    /// </summary>
    public override string Name => Sprites.SURFACE + Surface.ToString().ToLowerInvariant();

    public override float Aspect => 0;

    public override float Overhang => Surface switch
    {
        Surface.Flat or Surface.Glow => 0,
        Surface.Frame or Surface.Rim => .06f,
        Surface.Ribbon => .6f,
        _ => .25f,
    };

    protected override void Paint(Painter painter, SKRect box)
    {
        switch (Surface)
        {
            case Surface.Flat: painter.Fill(box, 22, Colour); break;
            case Surface.Plank: painter.Plank(box, Colour); break;
            case Surface.Frame: painter.Frame(box, Colour); break;
            // The radius is capped at half the height: 20 for a box 40 high, 28 from a height of
            // 56.
            case Surface.Rim: painter.Stroke(box, Math.Min(28, box.Height / 2), Colour); break;
            case Surface.Tile: painter.Tile(box, Colour); break;
            case Surface.Slot: painter.Slot(box, Colour); break;
            case Surface.Boards: painter.Boards(box, Colour); break;
            case Surface.Niche: painter.NicheWith(box, Colour, Tone.Brass, () => { }); break;
            case Surface.Fill: painter.BarFill(box, Colour); break;
            case Surface.Trough: painter.Fill(box, Painter.BarRadius(box), Colour); break;
            case Surface.Ribbon: painter.Ribbon(box, Colour); break;
            // The last argument flattens the glow to the box: 200 by 50 gives .25.
            case Surface.Glow: painter.Glow(box.MidX, box.MidY, box.Width / 2, Colour, box.Height / box.Width); break;
            case Surface.Dot: painter.Disc(box.MidX, box.MidY, box.Width / 2, Colour, Colour); break;
            case Surface.Tab:
                using (var tab = Round(box, 28))
                    painter.Wood(tab, Colour, .6f, shade: false);
                break;
        }
    }
}
