namespace Brindlemark.Game.Ui.Widgets;

/// <summary>A line of two texts, each of which may open an entry of the codex.</summary>
public sealed class DoubleTextLine : StatLine
{
    public readonly FixedGlossaryLink linkLeft;
    public readonly FixedGlossaryLink linkRight;

    public DoubleTextLine()
    {
        (linkLeft, linkRight) = (textLeft.Attach(new FixedGlossaryLink()), textRight.Attach(new FixedGlossaryLink()));
        MinHeight = 80;
        (textLeft.Style, textRight.Style, textRight.Colour) = (TextStyle.Body, TextStyle.Strong, Tone.Text);
        Clear();
    }

    public Wash image => this;

    public ThemedText textLeft => LeftLabel;

    public ThemedText textRight => RightLabel;

    public bool isEmpty => Left == "" && Right == "";

    /// <summary>Also takes the stripe away, so set <see cref="StatLine.IsStriped"/> afterwards.</summary>
    public void Set(string left, string right, string leftLink = "", string rightLink = "")
    {
        (Left, linkLeft.link, textLeft.IsInteractive) = (left, leftLink, leftLink != "");
        (Right, linkRight.link, textRight.IsInteractive) = (right, rightLink, rightLink != "");
        image.Colour = SKColors.Empty;
    }

    public void Clear() => Set("", "");
}
