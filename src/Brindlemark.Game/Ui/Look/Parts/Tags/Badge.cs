/*
 * Paints a wax blob whose sign and colour change together through IsOffer.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>A blob of wax on its parent's upper right corner: red "!" waits for you, blue "?" is an offer.</summary>
public sealed class Badge : Tag
{
    private static readonly SKColor Wax = Tone.Hex("D94A3A");

    public Badge()
        : base(TextStyle.Figure, Wax, 20)
    {
        Width = 80;
        Height = 80;
        Text = "!";
        Label.SmallestScale = .5f;
        Place = Place.Anchored(Anchor.TopRight, 22, -22);
    }

    /// <summary>
    /// Read back from Text, so a sign set there directly would leave the colour behind.
    /// </summary>
    public bool IsOffer { get => Text == "?"; set => (Text, Colour) = value ? ("?", Tone.Sky) : ("!", Wax); }

    protected override void HandleEnabled() => this.Pop(1.5f);

    /// <summary>
    /// A height of 80 gives size 54; the floor of 1 keeps a height of 0 from asking for size 0.
    /// </summary>
    protected override void HandleResized() =>
        Label.Style = TextStyle.Figure with { Size = Math.Max(1, Size.Y * .675f) };

    protected override void Paint(Painter painter, SKRect box)
    {
        using var wax = Shapes.Wax(box.MidX, box.MidY, box.Height / 2);
        painter.Shade(wax, 6, 5, .5f);
        painter.Gradient(wax, [Colour.Lighter(.18f), Colour.Darker(.16f)]);
        painter.Stroke(wax, Tone.Ink, 6);
    }
}
