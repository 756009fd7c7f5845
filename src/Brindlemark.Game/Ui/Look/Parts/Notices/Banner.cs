/*
 * Centres one wrapping line, which may shrink to half its size, over a painted glow and five
 * stars.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>One big golden line in a glow with stars: a celebration.</summary>
public class Banner : Part
{
    public Banner()
        : base(0)
    {
        (Place, Padding) = (Place.Middle(520), (80, 0));
        Label = Add(ThemedText.Centred(TextStyle.Banner, outline: 12));
        (Label.Colour, Label.Wraps, Label.SmallestScale) = (Tone.Lamplight, true, .5f);
    }

    public ThemedText Label { get; }

    public string Text { get => Label.Text; set => Label.Text = value; }

    protected override void Paint(Painter painter, SKRect box)
    {
        // The last factor cancels the width: .43 * width * height / width / .86 is half the
        // height.
        painter.Glow(box.MidX, box.MidY, box.Width * .43f, Tone.Hex("FFD76A").Fade(.7f), box.Height / box.Width / .86f);
        (float X, float Y, float Size)[] stars = [(.1f, -90, 60), (.21f, 124, 40), (.78f, 130, 50), (.91f, -80, 66),
            (.5f, -150, 44)];
        // x is a share of the width, y a distance from the middle: at a width of 1000 the first
        // star is centred at 100, 90 units above the middle.
        foreach (var (x, y, size) in stars)
            painter.Icon("polar-star", SKRect.Create(box.Width * x - size / 2, box.MidY + y - size / 2, size, size),
                Dye.Gold, 12);
    }
}
