/*
 * Offers up to three buttons in a card's row, each filled and shown by its own setter through Set.
 * Clear hides all three, so a row that is used again should be cleared before the wanted buttons
 * are set.
 */
namespace Brindlemark.Game.Ui.Inspector;

/// <summary>A row of a card with up to three buttons; only those that were set show.</summary>
public sealed class QuickViewTripleButton : Row
{
    private readonly ThemedButton button1 = new() { Grow = 1 };
    private readonly ThemedButton button2 = new() { Grow = 1 };
    private readonly ThemedButton button3 = new() { Grow = 1 };

    public QuickViewTripleButton() => (Gap, Padding, Children) = (32, (12, 10), [button1, button2, button3]);

    public void SetButton1(string caption, SKColor colour, Action? action) => Set(button1, caption, colour, action);

    public void SetButton2(string caption, SKColor colour, Action? action) => Set(button2, caption, colour, action);

    public void SetButton3(string caption, SKColor colour, Action? action) => Set(button3, caption, colour, action);

    /// <summary>
    /// Captions and actions stay on the hidden buttons until the next setter replaces them.
    /// </summary>
    public void Clear() => button1.IsActive = button2.IsActive = button3.IsActive = false;

    /// <summary>
    /// The node's name follows the caption, as in "CardButton Sell". The button shows even when the
    /// action is null.
    /// </summary>
    private static void Set(ThemedButton button, string caption, SKColor colour, Action? action)
    {
        (button.Name, button.Caption, button.IsActive) = ($"CardButton {caption}", caption, true);
        (button.Mood, button.OnClick) = (ButtonMoods.Of(colour), action);
    }
}
