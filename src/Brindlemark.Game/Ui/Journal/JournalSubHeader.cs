namespace Brindlemark.Game.Ui.Journal;

/// <summary>A heading that folds its entries away.</summary>
public sealed class JournalSubHeader : Pressable
{
    private readonly Picture arrow = new() { Sprite = Sprites.Parse("mark-next #EDB84A"), Width = 56, Height = 56 };
    private readonly ThemedText text = new() { Style = TextStyle.Caption, Grow = 1 };

    public JournalSubHeader() => Add(new Wash
    {
        Colour = Tone.Stripe, Radius = 22, MinHeight = 120,
        Children = [new Row { Padding = (32, 0), Gap = 28, Children = [arrow, text] }],
    });

    public void Setup(string title, bool highlight, bool isExpanded, Action headingAction)
    {
        (Name, OnClick) = ($"Fold {title.Split(" (")[0]}", headingAction);
        (text.Text, text.Colour) = (title, highlight ? Tone.BrassLight : Tone.Text);
        arrow.Rotation = isExpanded ? 90 : 0;
    }
}
