using System.Globalization;

namespace Brindlemark.Game.Tests;

public class ForeignSignsTests
{
    [Theory]
    [InlineData("de-DE", "9.000")]
    [InlineData("ar-SA", "9,000")]
    [InlineData("fa-IR", "9,000")]
    public void Numbers_follow_the_country_as_far_as_the_fonts_can(string culture, string written)
    {
        TestGame.ResetProgram();
        CultureInfo.CurrentCulture = new(culture);
        ReadableCulture.Adopt();
        Assert.Equal(written, $"{9000:N0}");
    }

    [Fact]
    public void A_name_takes_no_letter_that_would_be_a_box()
    {
        using var game = TestGame.Start();
        var field = game.Find("Windows").Add(new ThemedTextField { Name = "Field", Place = Place.Centre(600, 110) });
        game.Type("Field", "Zoë 李م😀Жук");
        Assert.Equal("Zoë Жук", field.Text);
    }
}
