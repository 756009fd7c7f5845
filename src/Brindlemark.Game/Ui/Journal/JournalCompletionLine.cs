namespace Brindlemark.Game.Ui.Journal;

/// <summary>One statistic: what is counted, and a bar of how much of it is done.</summary>
public sealed class JournalCompletionLine : Wash
{
    private readonly Picture picture = new() { Width = 84, Height = 84 };
    private readonly ThemedText label = new() { Style = TextStyle.Body with { Size = 48 }, Grow = 1 };
    private readonly Bar bar = new() { Width = 620, Height = 64 };

    public JournalCompletionLine()
    {
        (Colour, Radius, Height) = (Tone.Stripe, 22, 116);
        Add(new Row { Padding = (24, 0, 28, 0), Gap = 26, Children = [picture, label, bar] });
    }

    public void Set(string icon, string caption, string progressText, float fraction)
    {
        Name = $"Progress {caption.TrimEnd(':')}";
        (picture.Sprite, label.Text) = (Sprites.Parse(icon), $"<i>{caption}</i>");
        (bar.Caption, bar.Share) = (progressText, fraction);
        bar.Colour = fraction >= 1 ? Tone.Leaf : null;
    }
}
