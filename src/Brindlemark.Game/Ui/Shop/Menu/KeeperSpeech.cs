namespace Brindlemark.Game.Ui.Shop;

/// <summary>The bubble in which the keeper says something, for as long as it takes to read.</summary>
public sealed class KeeperSpeech : Node
{
    private readonly Speech bubble;

    /// <param name="goBack">Brings back what was said before.</param>
    public KeeperSpeech(Action goBack)
    {
        Name = "KeeperVoice";
        bubble = Add(new Speech
        {
            Name = "KeeperSpeech", Tail = null, IsActive = false, Place = Place.Anchored(Anchor.Top, 0, 1340, 1120),
            Padding = (150, 18, 38, 18),
            Children =
            [
                new RoundButton
                {
                    Name = "PreviousTip", Mark = "back", OnClick = goBack, IgnoresLayout = true,
                    Place = Place.Anchored(Anchor.Left, 30, 0, 92, 102),
                },
                new Drawing(typeof(KeeperSpeech), PaintTail)
                {
                    Place = Place.At(540, -48, 70, 54), Overhang = 6, IgnoresLayout = true,
                },
            ],
        });
        bubble.Label.Style = TextStyle.Body with { Size = 52 };
    }

    /// <summary>Empty while the keeper is silent.</summary>
    public string Words => bubble.IsActive ? bubble.Text : "";

    /// <summary>The same words again only stay for longer.</summary>
    public void Say(string words, float seconds = 6)
    {
        CancelCalls();
        CallLater(FallSilent, seconds);
        if (words == Words)
            return;
        (bubble.Text, bubble.IsActive) = (words, true);
        bubble.Pop(.9f, .2f);
        SoundManager.instance.PlaySpeechClip(SoundLibrary.Murmur(words, ShopKeeper.ChosenGender == ShopKeeper.FEMALE));
    }

    protected override void HandleDisabled() => FallSilent();

    /// <summary>Points up at the keeper; its lower edge covers the bubble's outline.</summary>
    private static void PaintTail(Painter painter, SKRect box)
    {
        using var tail = Shapes.Svg($"M0 {box.Bottom} L{box.Right - 8} 0 L{box.Right} {box.Bottom}Z");
        using var edge = Shapes.Svg($"M4 {box.Bottom - 6} L{box.Right - 8} 0 L{box.Right} {box.Bottom - 6}");
        painter.Fill(tail, Tone.Parchment);
        painter.Stroke(edge, Tone.Ink);
    }

    private void FallSilent() => bubble.IsActive = false;
}
