namespace Brindlemark.Game.Ui.Look;

/// <summary>A green arrow on its parent's upper right corner: a level waits to be claimed.</summary>
public sealed class LevelUpMark : Part
{
    public LevelUpMark()
        : base(20) => (Width, Height, Place) = (80, 72, Place.Anchored(Anchor.TopRight, 28, -12));

    protected override void HandleEnabled() => this.Pop(1.6f, .4f);

    protected override void Paint(Painter painter, SKRect box)
    {
        painter.Canvas.Scale(box.Width / 80, box.Height / 72);
        using var arrow = Shapes.Svg($"M40 0 L80 40 H58 V72 H22 V40 H0Z");
        painter.Shade(arrow, 5, 5, .5f);
        painter.Gradient(arrow, [Tone.Hex("D8F08A"), Tone.Leaf]);
        painter.Stroke(arrow, Tone.Ink, 6);
    }
}
