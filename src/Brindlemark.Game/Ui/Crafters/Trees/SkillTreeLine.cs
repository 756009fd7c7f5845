namespace Brindlemark.Game.Ui.Crafters;

/// <summary>
/// A branch between two places of a tree: grey while closed, bare wood once open, brass when both ends are held.
/// </summary>
public sealed class SkillTreeLine : Part
{
    private readonly SKColor colour;

    public SkillTreeLine(Vector2 start, Vector2 end, float width, bool isLit, bool isGrown)
        : base(2 * Painter.INK_WIDTH)
    {
        var (middle, way) = ((start + end) / 2, end - start);
        Place = Place.Anchored(Anchor.Centre, middle.X, middle.Y, way.Length(), width);
        Rotation = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        colour = isGrown ? Tone.Brass : isLit ? Tone.WoodLight : Tone.Hex("66707C");
        IsLit = isLit;
    }

    public bool IsLit { get; }

    protected override object State => colour;

    protected override void Paint(Painter painter, SKRect box)
    {
        painter.Line(box.Left, box.MidY, box.Right, box.MidY, Tone.Ink, box.Height + 16);
        painter.Line(box.Left, box.MidY, box.Right, box.MidY, colour, box.Height + 4);
    }
}
