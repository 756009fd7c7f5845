using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Tests;

public class GlossaryWidgetTests
{
    private const string TEXT =
        "See <color=white><b>Mood</b></color> and\n<color=white>Fair Price</color> then <color=red>x</color>";

    private readonly BareStage bare = new();

    public GlossaryWidgetTests()
    {
        Glossary.instance = new();
        foreach (var term in (string[])["Mood", "Fair Price", "Luck"])
            Glossary.dictionary[term] = new() { entryName = term, title = term };
        bare.Show(new QuickView()).Init();
    }

    private string Opened => QuickView.isShowing ? ((Label)bare.Stage.Root.Find("CardTitle")!).Text : "";

    [Theory]
    [InlineData("See", .2f, "")]
    [InlineData("Mood", .2f, "Mood")]
    [InlineData("d</b>", .8f, "Mood")]
    [InlineData("and", .2f, "")]
    [InlineData("Price", .2f, "Fair Price")]
    [InlineData("x<", .2f, "")]
    public void Only_a_white_phrase_opens_its_entry(string at, float across, string entry)
    {
        var text = bare.Show(new ThemedText { Text = TEXT, Behaviours = [new GlossaryLink()] });
        bare.Press(PointOn(text, TEXT.IndexOf(at, StringComparison.Ordinal), across));
        Assert.Equal(entry, Opened);
    }

    [Theory]
    [InlineData(5, .2f, 0, 5, "two")]
    [InlineData(5, .8f, 0, 6, "two")]
    [InlineData(3, .2f, 0, 3, "")]
    [InlineData(5, .2f, -200, 0, "one")]
    [InlineData(5, .2f, 200, 7, "")]
    public void A_point_finds_the_nearest_edge_of_a_character(
        int character, float across, float down, int index, string word)
    {
        var text = bare.Show(new ThemedText { Text = "one two", Align = Alignment.Centre });
        var point = PointOn(text, character, across) + new Vector2(0, down);
        Assert.Equal(index, UITextUtilities.FindIntersectingCharacterIndex(text, point));
        Assert.Equal(word, UITextUtilities.FindIntersectingWord(text, point).Trim());
    }

    [Theory]
    [InlineData("<b>WWW.example.org</b>", true)]
    [InlineData("see\nhttps://example.org", true)]
    [InlineData("see www.example.org", false)]
    public void A_web_address_counts_at_the_start_of_a_line(string text, bool isLink) =>
        Assert.Equal(isLink, UITextUtilities.hasLinkText(text));

    [Fact]
    public void A_word_alone_on_its_line_brings_none_of_the_lines_above()
    {
        var text = bare.Show(new ThemedText { Text = "one\ntwo\nthree" });
        Assert.Equal("three", UITextUtilities.FindIntersectingWord(text, PointOn(text, 10, .2f)));
    }

    [Fact]
    public void A_side_of_a_line_without_a_link_lets_the_pointer_through()
    {
        var line = bare.Show(new DoubleTextLine { Place = Place.Top(80) });
        line.Set("Luck", "12", "Luck");
        Assert.Null(bare.Stage.Pointer.NodeAt(line.textRight.WorldCentre));
        bare.Press(line.textLeft.WorldCentre);
        Assert.Equal("Luck", Opened);
    }

    private static Vector2 PointOn(Label text, int character, float across)
    {
        var box = text.BoxOfCharacter(character)!.Value;
        return text.LocalToWorld(new(box.Left + box.Width * across, box.MidY));
    }
}
