namespace Brindlemark.Game.Ui.Frame;

public sealed partial class Message
{
    private const float TOP = 262;

    private ParchmentBand textMessage = null!;

    private void BuildTree() => textMessage = Add(new ParchmentBand { Name = "MessageBand", MinHeight = 240 });

    private void Unroll(string text, bool isFullWidth)
    {
        textMessage.Text = text;
        textMessage.Place = isFullWidth ? Place.Top(Place.FIT, TOP) : Place.Anchored(Anchor.Top, 0, TOP);
        textMessage.Tween(Tweens.SCALE, .24f, Ease.OutBack, share => textMessage.Stretch = new(1, share));
    }
}
