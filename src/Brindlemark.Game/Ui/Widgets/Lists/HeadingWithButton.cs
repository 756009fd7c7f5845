/*
 * Lays out a heading that takes the spare width beside a confirm button, and passes clicks on to
 * buttonClickAction.
 */
namespace Brindlemark.Game.Ui.Widgets;

/// <summary>A line that calls for attention, with the one button that answers it.</summary>
public sealed class HeadingWithButton : Row
{
    public readonly ThemedText textHeading;
    public readonly ThemedButton imageButton;
    /// <summary>
    /// Read at the moment of the click, so it can be set or replaced at any time; while it is null
    /// a click does nothing.
    /// </summary>
    public Action? buttonClickAction;

    public HeadingWithButton()
    {
        (Gap, Padding) = (24, (20, 12));
        textHeading = Add(new ThemedText
        {
            Name = "Heading", Style = TextStyle.Name, Colour = Tone.BrassLight, Grow = 1,
        });
        imageButton = Add(new ThemedButton
        {
            Name = "HeadingButton", Caption = "Choose", Mood = ButtonMood.Confirm, Height = 112,
            OnClick = HeadingButtonClicked,
        });
    }

    public ThemedText textButton => imageButton.Label;

    public void HeadingButtonClicked() => buttonClickAction?.Invoke();
}
