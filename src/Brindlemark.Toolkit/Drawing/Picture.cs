/*
 * Draws a sprite fitted into its box, effects first so that they lie behind. Each piece goes
 * through DrawKept, so the sprite's own strokes are needed only when no image is kept, and colours
 * are applied as the image is copied. The keys pair the sprite with a bool for the picture and a
 * float for an effect, so the two kinds never match.
 */
namespace Brindlemark.Toolkit;

/// <summary>Shows a sprite, centred in its rectangle; nothing without one.</summary>
public class Picture : Graphic
{
    private const int OUTLINE_COPIES = 12;

    /// <summary>
    /// Red, green and blue each become the same weighted sum, whose weights add up to 1, so white
    /// stays white; alpha is untouched.
    /// </summary>
    private static readonly SKColorFilter Grey = SKColorFilter.CreateColorMatrix(
        [.3f, .59f, .11f, 0, 0, .3f, .59f, .11f, 0, 0, .3f, .59f, .11f, 0, 0, 0, 0, 0, 1, 0]);

    public Sprite? Sprite { get; set => SetAndRedraw(ref field, value); }

    public bool IsGrey { get; set => SetAndRedraw(ref field, value); }

    /// <summary>The share that shows, from the left or from below.</summary>
    public float Fill { get; set => SetAndRedraw(ref field, Maths.Clamp01(value)); } = 1;

    public bool FillsUpward { get; set => SetAndRedraw(ref field, value); }

    protected override SKRect DrawnBox => SKRect.Inflate(Box, Reach + EffectsReach, Reach + EffectsReach);

    /// <summary>
    /// A sprite's overhang is a share of the shorter side: .06 of a picture 200 by 100 is 6 units.
    /// </summary>
    private float Reach => Math.Max(Overhang, (Sprite?.Overhang ?? 0) * Math.Min(Size.X, Size.Y));

    /// <summary>Makes a sprite's image ahead of its first showing; may be called on any thread.</summary>
    public static void Prepare(Sprite sprite, SKSize size, float pixelsPerUnit) => ImageCache.Prepare(
        (sprite, false), size, sprite.Overhang * Math.Min(size.Width, size.Height), pixelsPerUnit, sprite.Draw);

    protected override void Draw(DrawContext context)
    {
        if (Sprite is not { } sprite || Fill <= 0 || Colour.Alpha == 0)
            return;
        var box = sprite.Aspect > 0 ? Box.AspectFit(new SKSize(sprite.Aspect, 1)) : Box;
        using var restore = new SKAutoCanvasRestore(context.Canvas, Fill < 1);
        if (Fill < 1)
        {
            // The cut is measured on the fitted box, while the other sides keep DrawnBox, so
            // overhang and effects still show there.
            context.Canvas.ClipRect(FillsUpward
                ? DrawnBox with { Top = box.Bottom - box.Height * Fill }
                : DrawnBox with { Right = box.Left + box.Width * Fill });
        }
        foreach (var effect in Effects)
            DrawEffect(context, sprite, box, effect);
        // The filter gets the colour without its alpha, which the paint below applies; in both it
        // would count twice.
        using var tint = Colour.WithAlpha(255) == SKColors.White
            ? null
            : SKColorFilter.CreateBlendMode(Colour.WithAlpha(255), SKBlendMode.Modulate);
        using var finish = Colour == SKColors.White ? null : new SKPaint { Color = Colour, ColorFilter = tint };
        context.DrawKept((sprite, IsGrey), box, Reach, IsGrey ? DrawGrey : sprite.Draw, finish);
    }

    private void DrawGrey(SKCanvas canvas, SKRect box)
    {
        // The filter works on the finished layer, so overlapping strokes are blended before they
        // turn grey.
        using var paint = new SKPaint { ColorFilter = Grey };
        canvas.SaveLayer(paint);
        Sprite!.Draw(canvas, box);
        canvas.Restore();
    }

    private void DrawEffect(DrawContext context, Sprite sprite, SKRect box, EdgeEffect effect)
    {
        using var flat = SKColorFilter.CreateBlendMode(effect.Colour, SKBlendMode.SrcIn);
        using var finish = new SKPaint { Color = Colour, ColorFilter = flat };
        box.Offset(effect.Offset);
        // Colour and offset stay out of the key because they come with the copy, so shadows
        // differing only in these share an image.
        context.DrawKept((sprite, effect.Width), box, Reach + effect.Width, (canvas, place) =>
        {
            for (var i = 0; i < (effect.IsOutline ? OUTLINE_COPIES : 1); i++)
            {
                // An outline is twelve copies, 30 degrees apart on a circle of the effect's width;
                // a shadow's width of 0 leaves its one copy in place.
                var (sine, cosine) = MathF.SinCos(MathF.Tau * i / OUTLINE_COPIES);
                using var restore = new SKAutoCanvasRestore(canvas);
                canvas.Translate(cosine * effect.Width, sine * effect.Width);
                sprite.Draw(canvas, place);
            }
        }, finish);
    }
}
