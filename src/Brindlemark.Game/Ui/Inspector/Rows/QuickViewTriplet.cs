namespace Brindlemark.Game.Ui.Inspector;

/// <summary>One line of a small table on a card: a label and one or two values.</summary>
public sealed class QuickViewTriplet : Pressable
{
    private readonly Wash stripe = new() { Radius = 14 };
    private readonly ThemedText text1 = new() { Colour = Tone.TextSoft, Grow = 1 };
    private readonly ThemedText text2 = new() { Style = TextStyle.Strong, Align = Alignment.End };
    private readonly ThemedText text3 = new() { Style = TextStyle.Strong, Align = Alignment.End, MinWidth = 220 };

    public QuickViewTriplet()
    {
        MinHeight = 96;
        Add(stripe);
        Add(new Row { Padding = (24, 0), Gap = 24, Children = [text1, text2, text3] });
    }

    public void Setup(string first, string second, string third, bool isStriped)
    {
        (text1.Text, text2.Text, text3.Text) = (first, second, third);
        stripe.Colour = isStriped ? Tone.Stripe : SKColors.Empty;
        Link(null);
    }

    /// <summary>Lets a tap on the line open something; without an action it lies still.</summary>
    public void Link(Action? open) => (OnClick, IsEnabled) = (open, open is not null);
}
