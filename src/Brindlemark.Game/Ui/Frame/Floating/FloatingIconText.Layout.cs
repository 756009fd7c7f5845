/*
 * Builds the toast's one child and fills it for each message; the first padding value is 30 beside
 * an icon and 52 without one.
 */
namespace Brindlemark.Game.Ui.Frame;

public sealed partial class FloatingIconText
{
    private Toast toast = null!;

    private void BuildTree()
    {
        (Place, Padding) = (Place.Anchored(Anchor.Top, 0, 0), (40, 0));
        toast = Add(new Toast());
    }

    private void Show(Sprite? sprite, string text)
    {
        (toast.Icon, toast.Text) = (sprite, text);
        toast.Padding = (sprite is null ? 52 : 30, 18, 52, 18);
    }
}
