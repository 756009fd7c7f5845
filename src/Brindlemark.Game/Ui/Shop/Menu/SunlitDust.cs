/*
 * Lays three still shafts of light over the shop and lets sixteen motes rise through them. The
 * constructor creates the drawings once; after that Drift only changes each mote's shift and
 * opacity, fifteen times a second. Every position is worked out from the game clock and the mote's
 * index, so nothing is carried over from one step to the next.
 */
namespace Brindlemark.Game.Ui.Shop;

/// <summary>Shafts of evening light across the shop, with dust drifting in them.</summary>
public sealed class SunlitDust : Node
{
    private const int MOTES = 16;
    private const float STEPS_A_SECOND = 15;
    private const float SECONDS_TO_RISE = 26;
    private const float SWAY = 40;

    private readonly List<Drawing> motes = [];

    public SunlitDust()
    {
        Add(new Drawing(nameof(PaintShafts), PaintShafts));
        for (var i = 0; i < MOTES; i++)
        {
            var width = 26 + i % 3 * 10;
            motes.Add(Add(new Drawing(nameof(PaintMote), PaintMote) { Place = Place.At(0, 0, width, width) }));
        }
    }

    protected override void HandleEnabled() => StartRoutine(Drift());

    private static void PaintShafts(Painter painter, SKRect box)
    {
        foreach (var (left, width) in new[] { (470, 150), (760, 90), (1130, 200) })
        {
            // The shaft leans left and widens by 110: the first runs from 470–620 at the top to
            // 60–320 at the foot.
            using var shaft = Shapes.Svg($"M{left} 0 h{width} l-300 {(int)box.Bottom} h{-width - 110} Z");
            painter.Gradient(shaft, [Tone.Lamplight.Fade(0), Tone.Lamplight.Fade(.26f), Tone.Lamplight.Fade(0)]);
        }
    }

    private static void PaintMote(Painter painter, SKRect box)
    {
        painter.Glow(box.MidX, box.MidY, box.Width / 2, Tone.Lamplight);
        painter.Glow(box.MidX, box.MidY, box.Width / 4, SKColors.White);
    }

    private IEnumerable<Wait> Drift()
    {
        while (true)
        {
            foreach (var (index, mote) in motes.Index())
            {
                // Steps that are no simple fractions scatter the motes without a draw of chance.
                var risen = (float)((Clock.GameTime / SECONDS_TO_RISE + index * .382) % 1);
                // Spreads the motes evenly: number 0 at .08 of the width, number 8 at .5.
                var across = .08f + .84f * index / MOTES;
                mote.Shift = new(Size.X * across + SWAY * MathF.Sin(risen * 9 + index), Size.Y * (1 - risen));
                // Zero at both ends of the climb and full halfway, which hides the jump from the
                // top back to the foot.
                mote.Opacity = MathF.Sin(risen * MathF.PI);
            }
            yield return Wait.Seconds(1 / STEPS_A_SECOND);
        }
    }
}
