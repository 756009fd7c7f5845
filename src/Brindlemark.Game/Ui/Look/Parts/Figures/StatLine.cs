/*
 * Lays out a line with an optional picture, a left text that wraps and a right text, on a wash
 * whose colour makes the stripe.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>Two columns of text, every other line on a faint stripe.</summary>
public class StatLine : Wash
{
    public StatLine()
    {
        (Radius, MinHeight) = (14, 96);
        // The empty node between the texts grows into the spare width and so pushes the right text
        // to the edge.
        Add(new Row
        {
            Padding = (24, 8), Gap = 22,
            Children =
            [
                Picture = new Picture { Width = 70, Height = 70, IsActive = false },
                LeftLabel = new ThemedText { Name = "Left", Style = TextStyle.Strong, Wraps = true },
                new Node { Grow = 1 },
                RightLabel = new ThemedText
                {
                    Name = "Right", Style = TextStyle.Small, Colour = Tone.TextSoft, Align = Alignment.End,
                },
            ],
        });
    }

    public Picture Picture { get; }

    public ThemedText LeftLabel { get; }

    public ThemedText RightLabel { get; }

    public Sprite? Icon
    {
        get => Picture.Sprite;
        set => (Picture.Sprite, Picture.IsActive) = (value, value is not null);
    }

    public string Left { get => LeftLabel.Text; set => LeftLabel.Text = value; }

    public string Right { get => RightLabel.Text; set => RightLabel.Text = value; }

    /// <summary>
    /// The wash's colour is the only record of the stripe: setting this replaces any other colour,
    /// and any visible colour reads as striped.
    /// </summary>
    public bool IsStriped { get => Colour.Alpha > 0; set => Colour = value ? Tone.Stripe : SKColors.Empty; }
}
