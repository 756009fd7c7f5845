namespace Brindlemark.Game.Ui.Lessons;

/// <summary>Dims the screen behind a lesson's note, all but the controls that it speaks of.</summary>
public sealed class Spotlight : Node
{
    private (SKRect Frame, float Radius)[] lit = [];
    private SKColor colour;
    private Sprite? sprite;

    public void Show(TutorialStep step)
    {
        Place = new(step.backgroundFadeOutAnchorMin, step.backgroundFadeOutAnchorMax, default, default);
        SetAndRedraw(ref colour, step.backgroundFadeOutColor);
        SetAndRedraw(ref sprite, Sprites.Tinted(step.backgroundFadeOutSprite, colour));
    }

    /// <param name="frames">In the units of the column.</param>
    public void Light((SKRect Frame, float Radius)[] frames)
    {
        if (!frames.SequenceEqual(lit))
            SetAndRedraw(ref lit, frames);
    }

    protected override void Draw(DrawContext context)
    {
        using var restore = new SKAutoCanvasRestore(context.Canvas);
        foreach (var (frame, radius) in lit)
        {
            // The hard edge lies under the outline.
            using var hole = new SKRoundRect(frame, radius);
            hole.Offset(-Rect.Left, -Rect.Top);
            context.Canvas.ClipRoundRect(hole, SKClipOperation.Difference);
        }
        if (sprite is null)
            context.Fill(Box, colour);
        else
            context.DrawKept(sprite, Box, 0, sprite.Draw);
    }
}
