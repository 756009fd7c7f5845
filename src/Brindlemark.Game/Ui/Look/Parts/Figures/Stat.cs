/*
 * Sets a picture beside a column of caption and value on a painted chip; picture and caption start
 * hidden and appear once they are given something to show.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>A small picture with a figure beside it on a dark chip; a caption goes above the figure.</summary>
public class Stat : Part
{
    private const float LINE = 48;

    private readonly ThemedText caption = new()
    {
        Name = "Caption", Style = TextStyle.Small, Colour = Tone.TextSoft, Height = LINE, IsActive = false,
    };

    public Stat()
        : base(8)
    {
        // Caption and value are 48 high each, so both together, 96, fit into the least height.
        MinHeight = 104;
        Add(new Row
        {
            Padding = (14, 0), Gap = 16,
            Children =
            [
                Picture = new Picture { Width = 80, Height = 80, IsActive = false },
                new Column
                {
                    Grow = 1, Justify = Alignment.Centre,
                    Children = [caption,
                        Label = new ThemedText { Name = "Value", Style = TextStyle.Strong, Height = LINE }],
                },
            ],
        });
    }

    public Picture Picture { get; }

    public ThemedText Label { get; }

    public Sprite? Icon
    {
        get => Picture.Sprite;
        // Setting the sprite on Picture directly would leave it hidden; this setter switches both
        // together.
        set => (Picture.Sprite, Picture.IsActive) = (value, value is not null);
    }

    public string Value { get => Label.Text; set => Label.Text = value; }

    /// <summary>
    /// An empty caption is switched off, so that it does not remain as a blank line above the
    /// value.
    /// </summary>
    public string Caption { get => caption.Text; set => (caption.Text, caption.IsActive) = (value, value != ""); }

    public SKColor Colour { get => Label.Colour; set => Label.Colour = value; }

    protected override void Paint(Painter painter, SKRect box) => painter.Chip(box);
}
