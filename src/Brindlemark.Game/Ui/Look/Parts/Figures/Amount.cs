/*
 * Lays a picture and a figure side by side in a row, passes its properties on to the two, and ties
 * the picture's size to the text style.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>Coins, or another picture, and a figure: a price.</summary>
public sealed class Amount : Row
{
    public Amount()
    {
        // Both children must exist before Style is set below, since its setter writes to both.
        Picture = Add(new Picture { Sprite = Skin.Coin });
        Label = Add(new ThemedText { Name = "Figure", Colour = Tone.BrassLight });
        (Gap, Style) = (18, TextStyle.Figure);
    }

    public Picture Picture { get; }

    public ThemedText Label { get; }

    public Sprite? Icon { get => Picture.Sprite; set => Picture.Sprite = value; }

    public string Text { get => Label.Text; set => Label.Text = value; }

    public SKColor Colour { get => Label.Colour; set => Label.Colour = value; }

    /// <summary>The picture grows with it.</summary>
    public TextStyle Style
    {
        get => Label.Style;
        set
        {
            Label.Style = value;
            // A text size of 40 gives a picture 64 units square.
            Picture.Width = Picture.Height = value.Size + 24;
        }
    }
}
