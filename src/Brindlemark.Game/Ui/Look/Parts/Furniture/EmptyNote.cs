/*
 * Stacks a picture, a heading and a reason, centred, and has Show fill all three in one call.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>Stands in an empty list, and says why it is empty.</summary>
public sealed class EmptyNote : Column
{
    private readonly Picture picture = new() { Width = 240, Height = 240 };
    private readonly ThemedText title = ThemedText.Centred(TextStyle.Heading);
    private readonly ThemedText reason = ThemedText.Centred(TextStyle.Aside);

    public EmptyNote()
    {
        (Padding, Gap) = ((90, 70, 90, 80), 24);
        (title.Wraps, reason.Wraps, reason.Colour) = (true, true, Tone.TextSoft);
        // The row is there to centre the picture, which keeps its own width of 240 inside the
        // column.
        Children = [new Row { Justify = Alignment.Centre, Children = [picture] }, title, reason];
    }

    public void Show(Sprite? icon, string heading, string why) =>
        (picture.Sprite, title.Text, reason.Text) = (icon, heading, why);
}
