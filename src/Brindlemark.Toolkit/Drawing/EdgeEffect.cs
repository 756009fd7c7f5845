namespace Brindlemark.Toolkit;

/// <summary>
/// A copy of a picture or text in one colour, drawn behind it: moved for a shadow, widened for an outline.
/// </summary>
public readonly record struct EdgeEffect(SKColor Colour, Vector2 Offset, float Width)
{
    public bool IsOutline => Width > 0;

    internal float Reach => Width + Math.Max(Math.Abs(Offset.X), Math.Abs(Offset.Y));

    public static EdgeEffect Outline(SKColor colour, float width) => new(colour, default, width);

    public static EdgeEffect Shadow(SKColor colour, float x, float y) => new(colour, new(x, y), 0);
}
