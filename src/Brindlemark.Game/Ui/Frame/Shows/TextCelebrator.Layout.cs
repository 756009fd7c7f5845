namespace Brindlemark.Game.Ui.Frame;

public sealed partial class TextCelebrator
{
    private Banner banner = null!;

    private void BuildTree() => banner = Add(new Banner { Name = "Celebration" });

    private void Show(string message)
    {
        banner.Text = message;
        banner.Scale = .8f;
        banner.ScaleTo(1, .35f, Ease.OutBack);
    }
}
