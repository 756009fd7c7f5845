namespace Brindlemark.Game.Tests;

/// <summary>The toolkit's texts, set in the game's real fonts.</summary>
public sealed class TextFittingTests
{
    private const string WORDS = "A kettle that remembers every tea";

    [Theory]
    [InlineData(1.2f, false, false)]
    [InlineData(.9f, true, false)]
    [InlineData(.5f, true, true)]
    public void A_long_line_first_shrinks_then_ends_in_dots(float shareOfWidth, bool isShrunk, bool isCut)
    {
        var width = new ThemedText { Text = WORDS }.Measure().X * shareOfWidth;
        var layout = Show(new ThemedText { Text = WORDS, Place = Place.At(0, 0, width, 60) }).Layout;
        Assert.Equal((isShrunk, isCut, 1), (layout.Font.Size < TextStyle.Body.Size, layout.IsCut, layout.Lines.Count));
        Assert.InRange(layout.Size.X, 1, width + 1);
    }

    [Theory]
    [InlineData(.9f, 1)]
    [InlineData(.8f, 2)]
    public void A_text_that_wraps_can_shrink_a_little_to_stay_on_its_line(float shareOfWidth, int lines)
    {
        var width = new ThemedText { Text = WORDS }.Measure().X * shareOfWidth;
        var text = Show(new ThemedText
        {
            Text = WORDS, Wraps = true, TightestLine = .85f, Place = Place.At(0, 0, width),
        });
        Assert.Equal((lines, lines == 1), (text.Layout.Lines.Count, text.Layout.Font.Size < TextStyle.Body.Size));
    }

    [Theory]
    [InlineData("One\nTwo", false)]
    [InlineData("One\nTwo\nThree", true)]
    public void Only_a_line_too_many_makes_a_text_smaller_and_ends_it_in_dots(string text, bool isCut)
    {
        var label = Show(new ThemedText { Text = text, Wraps = true, MaxLines = 2, Place = Place.At(0, 0, 400, 200) });
        var layout = label.Layout;
        Assert.Equal((isCut, isCut), (layout.IsCut, layout.Font.Size < TextStyle.Body.Size));
    }

    [Fact]
    public void A_wrapped_text_is_as_high_as_its_lines_and_finds_characters_by_their_place_in_the_source()
    {
        const string SOURCE = $"<b>{WORDS}</b> and\r\nhums to <color=white>qimaks</color> ⇄ 12.";
        var text = Show(new ThemedText { Text = SOURCE, Wraps = true, Place = Place.At(100, 100, 560) });
        Assert.Equal(3, text.Layout.Lines.Count);
        Assert.Equal(3 * TextStyle.Body.Size * text.Font.Leading, text.Size.Y, 1f);
        foreach (var index in new[] { SOURCE.IndexOf('A'), SOURCE.IndexOf('q'), SOURCE.IndexOf('2') })
        {
            var box = text.BoxOfCharacter(index)!.Value;
            Assert.Equal(index, text.CharacterAt(text.LocalToWorld(new(box.MidX, box.MidY))));
        }
        Assert.Null(text.BoxOfCharacter(SOURCE.IndexOf('=')));
        Assert.Equal(-1, text.CharacterAt(new(50, 50)));
    }

    [Fact]
    public void An_unreadable_font_is_logged_and_a_face_without_letters_does_no_harm()
    {
        TestGame.ResetProgram();
        Assert.Null(FontFamily.Open("torn.ttf", new MemoryStream([1, 2, 3])));
        Assert.Empty(new TextLayout("Still here", new(new(SKTypeface.Empty), 44)).Lines);
        ExpectError("torn.ttf");
    }

    private static ThemedText Show(ThemedText text)
    {
        new Stage(720, 1280).Root.Add(text).UpdateLayout();
        return text;
    }
}
