namespace Brindlemark.Game.Ui.Shop;

/// <summary>A coin of a burst: hidden while it is free, shown while it carries gold to a purse.</summary>
public sealed class GameCoin : Sketch
{
    private const float SIZE = 96;

    public long amount;
    public GoldCoinReceiver? targetReceiver;

    public GameCoin()
    {
        (Place, Overhang, Key) = (Place.Around(0, 0, SIZE, SIZE), 8, typeof(GameCoin));
        Painting = (canvas, box) =>
        {
            var pen = new Painter(canvas);
            pen.Disc(box.MidX, box.MidY, SIZE / 2 - 4, Tone.BrassLight, Tone.Brass, Tone.BrassDark.Lighter(.2f));
            pen.Stroke(Shapes.Inset(box, 17), SIZE, Tone.BrassDark, 4);
            pen.Mark("crown", Shapes.Inset(box, 28), Tone.BrassDark);
        };
    }

    public long TakeGold()
    {
        var gold = amount;
        amount = 0;
        return gold;
    }
}
