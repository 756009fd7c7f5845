namespace Brindlemark.Game.Ui.Look;

/// <summary>A level on a little shield, on its parent's lower right corner.</summary>
public sealed class LevelShield : Tag
{
    public LevelShield()
        : base(TextStyle.Strong, Tone.Brick, 6)
    {
        Width = 84;
        Height = 98;
        Padding = (5, 0, 5, 10);
        Label.SmallestScale = .7f;
        Place = Place.Anchored(Anchor.BottomRight, 12, 32);
    }

    // The ink grows with the shield.
    protected override void HandleResized() => Overhang = Math.Max(6, Size.X / 14);

    protected override void Paint(Painter painter, SKRect box)
    {
        painter.Canvas.Scale(box.Width / 84, box.Height / 98);
        using var shield = Shapes.Svg($"M0 6 Q42 -6 84 6 V48 Q78 84 42 98 Q6 84 0 48Z");
        painter.Gradient(shield, [Colour.Lighter(.2f), Colour.Darker(.1f)]);
        painter.Stroke(shield, Tone.Ink, 6);
    }
}
