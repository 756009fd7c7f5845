namespace Brindlemark.Game.Ui.Frame;

public sealed partial class TextCelebrator
{
    private Banner textMessage = null!;

    private void BuildTree() => textMessage = Add(new Banner { Name = "Celebration" });

    private void Show(string message)
    {
        textMessage.Text = message;
        textMessage.Scale = .8f;
        textMessage.ScaleTo(1, .35f, Ease.OutBack);
    }
}
