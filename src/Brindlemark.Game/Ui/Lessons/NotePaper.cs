namespace Brindlemark.Game.Ui.Lessons;

/// <summary>What a lesson's words stand on: parchment, or the picture that the step brings.</summary>
public sealed class NotePaper : Scroll
{
    private const float TILE = 160;
    private const float BORDER = 32;

    private (Sprite? Sprite, bool IsTiled, bool FillsCentre) picture;

    protected override object State => (Tail, picture);

    public void Show(TutorialStep step) => SetAndRedraw(ref picture, (
        step.spriteWindow, step.spriteWindowImageType == WindowImageType.Tiled,
        step.spriteWindowImageTypeFillCenter
        || step.spriteWindowImageType is WindowImageType.Simple or WindowImageType.Filled));

    // Pictures are drawn anew for each size, so their borders keep their width without being sliced.
    protected override void Paint(Painter painter, SKRect box)
    {
        if (picture.Sprite is not { } sprite)
        {
            base.Paint(painter, box);
            return;
        }
        using var restore = new SKAutoCanvasRestore(painter.Canvas);
        painter.Canvas.ClipRect(box);
        if (!picture.FillsCentre)
            painter.Canvas.ClipRect(Shapes.Inset(box, BORDER), SKClipOperation.Difference);
        var tile = picture.IsTiled ? new SKSize(TILE, TILE) : box.Size;
        for (var y = box.Top; y < box.Bottom; y += tile.Height)
        {
            for (var x = box.Left; x < box.Right; x += tile.Width)
                sprite.Draw(painter.Canvas, SKRect.Create(new SKPoint(x, y), tile));
        }
    }
}
