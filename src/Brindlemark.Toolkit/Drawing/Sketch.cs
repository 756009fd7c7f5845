namespace Brindlemark.Toolkit;

/// <summary>
/// A node drawn by a method. With a key the drawing is kept as an image; change the key to change the picture.
/// </summary>
public class Sketch : Node
{
    public Action<SKCanvas, SKRect>? Painting { get; set => SetAndRedraw(ref field, value); }

    /// <summary>Equal exactly when the drawing is, the size aside. Without one it is painted each time.</summary>
    public object? Key { get; set => SetAndRedraw(ref field, value); }

    /// <summary>For a branch that is always shown scaled: kept at that size, the image need not be sampled.</summary>
    public float RestingScale { get; set => SetAndRedraw(ref field, value); } = 1;

    protected override void Draw(DrawContext context)
    {
        if (Painting is null)
            return;
        if (Key is not null)
        {
            context.DrawKept(Key, Box, Overhang, Painting, restingScale: RestingScale);
            return;
        }
        using var restore = new SKAutoCanvasRestore(context.Canvas);
        context.Canvas.ClipRect(DrawnBox);
        Painting(context.Canvas, Box);
    }
}
