/*
 * Puts wrapping words on parchment with its tail 84 units down, which the least height of 150
 * leaves room for.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>What somebody to its left says.</summary>
public sealed class Speech : Scroll
{
    public Speech()
    {
        (Tail, Padding, MinHeight) = (84, (38, 18), 150);
        Label = Add(new ThemedText { Name = "Words", OnParchment = true, Wraps = true });
    }

    public ThemedText Label { get; }

    public string Text { get => Label.Text; set => Label.Text = value; }
}
