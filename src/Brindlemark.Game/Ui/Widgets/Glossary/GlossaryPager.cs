using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Widgets;

/// <summary>The codex's big letter between the two buttons that step it.</summary>
public sealed class GlossaryPager : Row
{
    public readonly ThemedText textLetterDisplay;

    public GlossaryPager()
    {
        Add(new RoundButton { Name = "PreviousLetter", Mark = "back", Diameter = 112, OnClick = PreviousLetter });
        textLetterDisplay = Add(ThemedText.Centred(TextStyle.Banner with { Size = 130 }, outline: 6));
        (textLetterDisplay.Name, textLetterDisplay.Colour, textLetterDisplay.Grow) = ("Letter", Tone.BrassLight, 1);
        Add(new RoundButton { Name = "NextLetter", Mark = "next", Diameter = 112, OnClick = NextLetter });
    }

    public void PreviousLetter() => QuickView.instance.PreviousGlossaryLetter();

    public void NextLetter() => QuickView.instance.NextGlossaryLetter();

    public void Display(string text) => textLetterDisplay.Text = text;
}
