/*
 * Builds the error strip, which a press hides, and puts a message on it; BuildTree must run before
 * Show, as Init sees to.
 */
namespace Brindlemark.Game.Ui.Frame;

public sealed partial class DisplayErrorMessage
{
    private ErrorStrip strip = null!;
    private Selection imageBorder = null!;

    private ThemedText textError => strip.Label;

    private void BuildTree() => strip = Add(new ErrorStrip
    {
        Name = "ErrorLine", Pointer = { OnPress = _ => HideError() },
        Children = [imageBorder = new Selection { IgnoresLayout = true }],
    });

    private void Show(string message, bool hasBorder)
    {
        textError.Text = message;
        imageBorder.IsActive = hasBorder;
        // Starts 40 units off its place, so that a repeated error visibly moves again.
        strip.Shift = new(0, -40);
        strip.ShiftTo(default, .2f, Ease.OutBack);
    }
}
