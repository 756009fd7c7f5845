/*
 * Draws the inner sprite into a layer of its own and multiplies the finished picture by the tint,
 * so a half-transparent tint does not let its overlapping strokes show through.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>Another sprite, multiplied by a colour.</summary>
public sealed record TintedSprite(Sprite Sprite, SKColor Tint) : Sprite
{
    public override float Aspect => Sprite.Aspect;

    public override float Overhang => Sprite.Overhang;

    public override void Draw(SKCanvas canvas, SKRect box)
    {
        using var filter = SKColorFilter.CreateBlendMode(Tint, SKBlendMode.Modulate);
        using var paint = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(paint);
        Sprite.Draw(canvas, box);
        canvas.Restore();
    }
}
