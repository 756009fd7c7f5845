namespace Brindlemark.Game.Ui.Look;

/// <summary>A sum in a dark oval with its picture on the left end; as wide as the figure needs.</summary>
public class Purse : Part
{
    public Purse()
        : base(6)
    {
        (Height, MinWidth, Padding) = (100, 220, (118, 0, 36, 0));
        Coin = Add(new Picture
        {
            Sprite = Skin.Coin, IgnoresLayout = true, Place = Place.Anchored(Anchor.Left, -10, 0, 116, 116),
        });
        Figure = Add(new ThemedText
        {
            Name = "Figure", Style = TextStyle.Figure, Align = Alignment.End, SmallestScale = .6f,
        });
    }

    public Picture Coin { get; }

    public ThemedText Figure { get; }

    /// <summary>A figure that needs more is written smaller.</summary>
    public float MaxWidth { get; init; } = float.PositiveInfinity;

    public Sprite? Icon { get => Coin.Sprite; set => Coin.Sprite = value; }

    public string Text { get => Figure.Text; set => Figure.Text = value; }

    /// <summary>Shakes the coin and pops the figure: something has come in.</summary>
    public void Jingle()
    {
        Coin.ShakeRotation(14, .5f);
        Figure.Pop();
    }

    protected override Vector2 MeasureContent(float room) =>
        Vector2.Min(base.MeasureContent(room), new(MaxWidth - Padding.Size.X, float.PositiveInfinity));

    protected override void Paint(Painter painter, SKRect box)
    {
        painter.Fill(box, box.Height / 2, Tone.Night.Fade(.85f));
        painter.Stroke(box, box.Height / 2, Tone.Ink, 6);
        painter.Stroke(Shapes.Inset(box, 6), box.Height / 2 - 6, Tone.Brass.Fade(.55f), 3);
    }
}
