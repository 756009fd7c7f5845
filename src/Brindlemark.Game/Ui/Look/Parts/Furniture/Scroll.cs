namespace Brindlemark.Game.Ui.Look;

/// <summary>Parchment, for what people say and what the shop announces; with a tail it is a speech bubble.</summary>
public class Scroll() : Part(62)
{
    /// <summary>How far below the upper edge a tail points to the left; none without.</summary>
    public float? Tail { get; set => SetAndRedraw(ref field, value); }

    protected override object? State => Tail;

    protected override void Paint(Painter painter, SKRect box) => painter.Scroll(box, Tail);
}
