namespace Brindlemark.Game.Ui.Frame;

/// <summary>One button of one dialog. Its action has to close the dialog itself.</summary>
public sealed class DialogButtonSpecification
{
    public SKColor buttonColor = DialogBox.BUTTON_COLOR_BROWN;

    /// <summary>The name of one of the dialog's pictures; any other name gives a caption alone.</summary>
    public string spriteId = "none";
    public string caption = "";

    /// <summary>The video that a watch button shows; the two ordinary buttons ignore it.</summary>
    public string adPlacementId = "";
    public Action? buttonCallback;

    /// <summary>The bar's forward arrow does the same as this button.</summary>
    public bool isForwardNavigation;

    /// <summary>Marks the button that backs out of the question.</summary>
    public bool isBackwardNavigation;

    /// <summary>The red button that only closes the dialog.</summary>
    public static DialogButtonSpecification Cancel(bool isForward = false) => new()
    {
        caption = "Cancel", buttonColor = DialogBox.BUTTON_COLOR_RED,
        isForwardNavigation = isForward, isBackwardNavigation = !isForward,
        buttonCallback = () => DialogBox.RequestCloseDialog?.Invoke(),
    };
}
