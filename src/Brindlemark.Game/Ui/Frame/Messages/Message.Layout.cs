namespace Brindlemark.Game.Ui.Frame;

public sealed partial class Message
{
    /// <summary>On the menu this is the keeper's counter, which leaves the customers and the drawers free.</summary>
    private const float TOP = 1400;

    private ParchmentBand textMessage = null!;

    private void BuildTree() => textMessage = Add(new ParchmentBand { Name = "MessageBand", MinHeight = 240 });

    private void Unroll(string text, bool isFullWidth)
    {
        (textMessage.Text, textMessage.IsActive) = (text, true);
        textMessage.Place = isFullWidth ? Place.Top(Place.FIT, TOP) : Place.Anchored(Anchor.Top, 0, TOP);
        textMessage.Tween(Tweens.SCALE, .24f, Ease.OutBack, share => textMessage.Stretch = new(1, share));
    }
}
