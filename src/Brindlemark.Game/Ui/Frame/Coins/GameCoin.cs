/*
 * Carries an amount of gold to a receiver and draws its own face, a brass disc with a crown, with
 * insets and strokes in shares of the box width so that it scales.
 */
namespace Brindlemark.Game.Ui.Frame;

/// <summary>A coin of a burst: hidden while it is free, shown while it carries gold to a purse.</summary>
public sealed class GameCoin : Picture
{
    public static readonly Sprite Face = new CoinSprite();

    public long amount;
    public GoldCoinReceiver? targetReceiver;

    public GameCoin() => (Place, Sprite) = (Place.Around(0, 0, 96, 96), Face);

    /// <summary>
    /// Empties the coin as it reads it, so the same gold cannot be paid twice: with 30 in it, the
    /// first call gives 30 and the next gives 0.
    /// </summary>
    public long TakeGold()
    {
        var gold = amount;
        amount = 0;
        return gold;
    }

    private sealed record CoinSprite : Sprite
    {
        public override void Draw(SKCanvas canvas, SKRect box)
        {
            var (painter, size) = (new Painter(canvas), box.Width);
            using var rim = Shapes.Oval(Shapes.Inset(box, size * .04f));
            painter.Gradient(rim, [Tone.BrassLight, Tone.Brass, Tone.BrassDark.Lighter(.2f)]);
            painter.Stroke(rim, Tone.Ink, size * .06f);
            painter.Stroke(Shapes.Inset(box, size * .17f), size, Tone.BrassDark, size * .04f);
            painter.Mark("crown", Shapes.Inset(box, size * .28f), Tone.BrassDark);
        }
    }
}
