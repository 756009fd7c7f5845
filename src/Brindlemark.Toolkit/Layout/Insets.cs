namespace Brindlemark.Toolkit;

/// <summary>Distances from the four edges. Written as one number, as (sides, top and bottom), or as all four.</summary>
public readonly record struct Insets(float Left, float Top, float Right, float Bottom)
{
    public Vector2 Size => new(Left + Right, Top + Bottom);

    public static implicit operator Insets(float all) => new(all, all, all, all);

    public static implicit operator Insets((float X, float Y) both) => new(both.X, both.Y, both.X, both.Y);

    public static implicit operator Insets((float Left, float Top, float Right, float Bottom) each) =>
        new(each.Left, each.Top, each.Right, each.Bottom);

    public SKRect Shrink(SKRect box) => SKRect.Create(
        box.Left + Left, box.Top + Top, Math.Max(0, box.Width - Size.X), Math.Max(0, box.Height - Size.Y));
}
