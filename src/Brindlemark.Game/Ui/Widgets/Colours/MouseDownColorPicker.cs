namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Picks the colour under the pointer from a picture.</summary>
public sealed class MouseDownColorPicker : PickerArea
{
    public required Sprite colorPickerReference;
    public required Picture imageSelectedColor;

    protected override void Pick(float across, float up)
    {
        using var pixel = new SKBitmap(1, 1);
        using var canvas = new SKCanvas(pixel);
        canvas.Clear();
        canvas.Translate(-Math.Min((int)(across * ImageWidth), ImageWidth - 1),
            -Math.Min((int)((1 - up) * ImageHeight), ImageHeight - 1));
        colorPickerReference.Draw(canvas, Box);
        imageSelectedColor.Colour = pixel.GetPixel(0, 0);
    }

    protected override void Draw(DrawContext context)
    {
        context.DrawKept(colorPickerReference, Box, 0, colorPickerReference.Draw);
        DrawFrame(new Painter(context.Canvas), null);
    }
}
