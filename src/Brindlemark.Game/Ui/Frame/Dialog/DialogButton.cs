namespace Brindlemark.Game.Ui.Frame;

/// <summary>One of the dialog's two ordinary buttons. It acts at most once for each question.</summary>
public sealed class DialogButton : ThemedButton
{
    private Action? clickCallback;

    public DialogButton() => OnClick = HandlePress;

    /// <summary>Without a description the button is hidden.</summary>
    public void Setup(DialogButtonSpecification? wanted)
    {
        IsActive = wanted is not null;
        if (wanted is null)
            return;
        Icon = DialogBox.GetSpriteByName(wanted.spriteId)?.sprite;
        Caption = wanted.caption;
        Mood = ButtonMoods.Of(wanted.buttonColor);
        clickCallback = wanted.buttonCallback;
    }

    private void HandlePress()
    {
        // Spent before it runs, because the action may ask the next question with this very button.
        var action = clickCallback;
        clickCallback = null;
        action?.Invoke();
    }
}
