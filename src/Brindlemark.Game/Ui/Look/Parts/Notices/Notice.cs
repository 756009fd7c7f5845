/*
 * Lays a picture and wrapping words in a centred row, and leaves the ground behind them for each
 * heir to paint.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>A picture and a few words that lie above the screens for a while.</summary>
public abstract class Notice : Part
{
    protected Notice(float pictureSize)
        : base(SHADE)
    {
        Picture = new Picture { Width = pictureSize, Height = pictureSize, IsActive = false };
        Label = new ThemedText { Name = "Words", Style = TextStyle.Name, Wraps = true };
        Add(new Row { Gap = 20, Justify = Alignment.Centre, Children = [Picture, Label] });
    }

    public Picture Picture { get; }

    public ThemedText Label { get; }

    public Sprite? Icon
    {
        get => Picture.Sprite;
        // Null also switches the picture off, the state in which the constructor leaves it.
        set => (Picture.Sprite, Picture.IsActive) = (value, value is not null);
    }

    public string Text { get => Label.Text; set => Label.Text = value; }
}
