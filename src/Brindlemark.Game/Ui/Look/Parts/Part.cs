namespace Brindlemark.Game.Ui.Look;

/// <summary>
/// A piece of the look that is painted once for each size and state, and shown as an image ever after.
/// </summary>
public abstract class Part : Node
{
    /// <summary>Room for an ink line and the shade below it.</summary>
    protected const float SHADE = 36;

    private readonly Action<SKCanvas, SKRect> paint;

    protected Part(float overhang) => (Overhang, paint) = (overhang, (canvas, box) => Paint(new Painter(canvas), box));

    /// <summary>All that the painting depends on, the size aside.</summary>
    protected virtual object? State => null;

    /// <summary>The class that does the painting, so that its heirs can share its images.</summary>
    protected virtual Type PaintedAs => GetType();

    /// <summary>Records the image ahead of its first showing; may be called on any thread.</summary>
    public void Prepare(SKSize size, float pixelsPerUnit) =>
        ImageCache.Prepare((PaintedAs, State), size, Overhang, pixelsPerUnit, paint);

    protected abstract void Paint(Painter painter, SKRect box);

    protected override void Draw(DrawContext context) => DrawImage(context, Box);

    protected void DrawImage(DrawContext context, SKRect box) =>
        context.DrawKept((PaintedAs, State), box, Overhang, paint);
}
