namespace Brindlemark.Game.Ui.Inspector;

/// <summary>A row of a card with up to three buttons.</summary>
public sealed class QuickViewTripleButton : Row
{
    private readonly Pool<ThemedButton> buttons;

    public QuickViewTripleButton()
    {
        (Gap, Padding) = (32, (12, 10));
        buttons = new(this, () => new ThemedButton { Grow = 1 });
    }

    public void Clear() => buttons.HideAll();

    public void AddButton(string caption, SKColor colour, Action action)
    {
        var button = buttons.Take();
        (button.Name, button.Caption) = ($"CardButton {caption}", caption);
        (button.Mood, button.OnClick) = (ButtonMoods.Of(colour), action);
    }
}
