namespace Brindlemark.Toolkit;

/// <summary>
/// A picture that can be drawn at any size. Equal sprites share their kept images, so kinds are records.
/// </summary>
public abstract record Sprite
{
    /// <summary>Width over height, which a picture keeps; 0 for one that stretches to any box.</summary>
    public virtual float Aspect => 1;

    /// <summary>How far it may draw beyond its box, as a share of the box's shorter side.</summary>
    public virtual float Overhang => .06f;

    public abstract void Draw(SKCanvas canvas, SKRect box);
}
