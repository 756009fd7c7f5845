namespace Brindlemark.Game.Ui.Frame;

public sealed partial class Message
{
    private const float TOP = 262;

    private ParchmentBand band = null!;

    private void BuildTree() => band = Add(new ParchmentBand { Name = "MessageBand", MinHeight = 240 });

    private void Unroll(string text, bool isFullWidth)
    {
        band.Text = text;
        band.Place = isFullWidth ? Place.Top(Place.FIT, TOP) : Place.Anchored(Anchor.Top, 0, TOP);
        band.Tween(Tweens.SCALE, .24f, Ease.OutBack, share => band.Stretch = new(1, share));
    }
}
