/*
 * Checks that Markup removes the tags it knows, leaves other angle brackets as text, and keeps
 * track of nested colours.
 */
namespace Brindlemark.Toolkit.Tests;

public sealed class MarkupTests
{
    [Theory]
    [InlineData("a <b>b <i>c</i></b>", "a b c")]
    [InlineData("stray</color></b> and <size=20>open", "stray and open")]
    [InlineData("1 < 2 <what> <size=big> <", "1 < 2 <what> <size=big> <")]
    [InlineData("a <<b>b", "a <b")]
    public void Only_known_tags_disappear(string source, string plain) => Assert.Equal(plain, Markup.Strip(source));

    [Fact]
    public void Closing_an_inner_colour_brings_back_the_outer_one() => Assert.Equal(
        ["red", "#00ff00", "red", null],
        Markup.Parse("<color=red>a<color=#00FF00>b</color>c</color>d").Select(span => span.Colour));

    [Fact]
    public void A_literal_name_survives_formatting_and_tags()
    {
        const string NAME = "{0} <size=300>";
        // Literal has to protect the name twice: its {0} must not be filled with 7 by
        // string.Format, and its size tag must not be taken out by Strip.
        Assert.Equal(NAME + " 7", Markup.Strip(string.Format(Markup.Literal(NAME) + " {0}", 7)));
    }
}
