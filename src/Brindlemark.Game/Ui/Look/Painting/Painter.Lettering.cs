namespace Brindlemark.Game.Ui.Look;

/// <content>Letters that belong to a drawing; what changes is a <see cref="ThemedText"/>.</content>
public sealed partial class Painter
{
    /// <summary>One line; <paramref name="y"/> is the middle of its capitals.</summary>
    public void Text(string text, float x, float y, TextStyle style, SKColor colour, Alignment align = Alignment.Start,
        float outline = 0) =>
        new TextLayout(text, style.Font)
            .Paint(canvas, new(x, y, x, y), colour, align, Alignment.Centre, ThemedText.InkAround(outline));
}
