namespace Brindlemark.Game.Ui.Journal;

/// <summary>The letter of an index between its neighbours, with a button for each way round the alphabet.</summary>
public sealed class LetterPager : Row
{
    private readonly ThemedText letter = ThemedText.Centred(TextStyle.Banner with { Size = 130 }, outline: 6);
    private readonly ThemedText before = Neighbour();
    private readonly ThemedText after = Neighbour();

    /// <param name="turn">Is given -1 for the letter before and 1 for the next.</param>
    public LetterPager(Action<int> turn)
    {
        (Height, Padding) = (160, (40, 10, 40, 0));
        (letter.Name, letter.Colour, letter.Width) = ("JournalLetter", Tone.BrassLight, 220);
        Children =
        [
            new RoundButton { Name = "JournalPrevious", Mark = "back", Diameter = 112, OnClick = () => turn(-1) },
            new Node { Grow = 1 },
            new Pressable { OnClick = () => turn(-1), Children = [before] },
            letter,
            new Pressable { OnClick = () => turn(1), Children = [after] },
            new Node { Grow = 1 },
            new RoundButton { Name = "JournalNext", Mark = "next", Diameter = 112, OnClick = () => turn(1) },
        ];
    }

    public void Show(char shown) => (before.Text, letter.Text, after.Text) =
        ($"{PlayerJournal.MoveLetter(shown, -1)}", $"{shown}", $"{PlayerJournal.MoveLetter(shown, 1)}");

    private static ThemedText Neighbour() => new()
    {
        Style = TextStyle.Title with { Size = 96 }, Colour = Tone.TextSoft.Fade(.5f), Align = Alignment.Centre,
        MinWidth = 200,
    };
}
