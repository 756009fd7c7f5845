namespace Brindlemark.Toolkit;

/// <summary>A rectangle of one colour: a dim, a stripe, a swatch.</summary>
public class Wash : Node
{
    public SKColor Colour { get; set => SetAndRedraw(ref field, value); }

    public float Radius { get; set => SetAndRedraw(ref field, value); }

    protected override void Draw(DrawContext context) => context.Fill(Box, Colour, Radius);
}
