/*
 * Hangs a parchment board with two lines of text and painted strings, which StepQueue in the
 * queue's manager switches on while activeEntries is empty.
 */
namespace Brindlemark.Game.Ui.Shop;

/// <summary>The board that hangs in the window while nobody waits there.</summary>
public sealed class OpenSign : Scroll
{
    public OpenSign()
    {
        Place = Place.Anchored(Anchor.Top, 0, 136, 620, 186);
        Children =
        [
            new ThemedText
            {
                Text = "Open", Style = TextStyle.Heading with { Size = 88 }, OnParchment = true,
                Align = Alignment.Centre,
                Place = Place.Top(100, 12),
            },
            new ThemedText
            {
                Text = "Somebody will be along.", Style = TextStyle.Aside, OnParchment = true, Align = Alignment.Centre,
                Place = Place.Bottom(56, 18),
            },
            new Drawing(typeof(OpenSign), PaintStrings) { Place = Place.Top(80, -76) },
        ];
    }

    protected override void HandleEnabled()
    {
        // Set back each time, because the last fade left it at 1 and the sign would otherwise
        // appear at once.
        Opacity = 0;
        this.FadeTo(1, .4f);
    }

    private static void PaintStrings(Painter painter, SKRect box)
    {
        // In a box 620 wide the strings hang at 50 and 570.
        foreach (var x in new[] { 50, box.Width - 50 })
            painter.Line(x, 0, x, box.Height - 6, Tone.Ink, 8);
    }
}
