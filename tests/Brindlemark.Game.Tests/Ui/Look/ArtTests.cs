/*
 * Checks the rules by which texts and colours become art. Texts are parsed into sprites and named
 * back, the art packages are searched for the icons and face parts that the game refers to, and a
 * theme record with a misspelt icon is loaded and checked until it ends as one reported error.
 * Colour tags are measured for contrast on two grounds, and button colours are mapped to moods.
 * The tests share no state of their own; the theme test resets the program before it loads
 * content.
 */
using System.Text;

namespace Brindlemark.Game.Tests;

public class ArtTests
{
    /// <summary>
    /// Plain hearts equal hearts in Ruby, so a missing colour falls back to a dye. The prefix alone
    /// does not decide the kind: face-to-face is an icon, while face-awe is a face.
    /// </summary>
    public static TheoryData<string, Sprite> SpriteTexts => new()
    {
        { "hearts", new IconSprite("hearts", Dye.Ruby) },
        { "hearts Steel", new IconSprite("hearts", Dye.Steel) },
        { "hearts #102030", new IconSprite("hearts", Dye.Of("102030")) },
        { "hearts #102030 #405060", new IconSprite("hearts", Dye.Of("102030", "405060")) },
        { "face-to-face", new IconSprite("face-to-face") },
        { "face-awe #102030", new FaceSprite("awe", Tone.Hex("102030")) },
        { "mark-plus #10203080", new MarkSprite("plus", new(0x10, 0x20, 0x30, 0x80)) },
        { "surface-plank #102030", new SurfaceSprite(Surface.Plank, Tone.Hex("102030")) },
        { "portrait-61", PortraitSprite.Of(61) },
    };

    [Theory]
    [MemberData(nameof(SpriteTexts))]
    public void A_text_names_its_sprite_and_the_sprite_knows_its_name(string text, Sprite expected)
    {
        Assert.Equal(expected, Sprites.Parse(text));
        // The name ends at the first space, so "hearts Steel" and "hearts #102030" both give back
        // "hearts".
        Assert.Equal(text.Split(' ')[0], Sprites.NameOf(expected));
    }

    [Theory]
    [InlineData("hearts Stel")]
    [InlineData("hearts #12")]
    public void A_wrong_colour_is_refused(string text) => Assert.Throws<FormatException>(() => Sprites.Parse(text));

    [Fact]
    public void Every_icon_with_a_role_and_every_part_of_every_person_is_in_the_packages()
    {
        var icons = Roles.All.SelectMany(group => group.Roles).Select(role => role.Icon)
            .Concat(QualityLook.Bands.Select(band => band.Seal));
        // The width is measured only for an icon that exists, and the icon's name serves as the
        // failure message.
        Assert.All(icons, icon => Assert.True(Icons.Has(icon) && Icons.Path(icon).Bounds.Width > 100, icon));

        var people = Enumerable.Range(0, People.COUNT).Select(People.Number).ToList();
        Assert.Equal(People.COUNT, people.Distinct().Count());
        Assert.All(people, person =>
        {
            Assert.NotEmpty(Faces.Part("head", person.Head));
            Assert.NotEmpty(Faces.Part("expression", person.Expression));
            Assert.True(person.Beard is null || Faces.Part("facialHair", person.Beard).Length > 0);
        });
    }

    [Fact]
    public void A_mistyped_icon_deep_in_a_record_is_reported_with_the_nearest_name()
    {
        TestGame.ResetProgram();
        const string THEME = """
            [{ "name": "Odd", "slotIconSpecification": [{ "backgroundDisplaySprite": "mark-gauntlett" }] }]
            """;
        var content =
            ContentLibrary.Load([new ContentFile("content/frame/theme/odd.json", Encoding.UTF8.GetBytes(THEME))]);

        new PictureCheck().Check(content, content.Report);

        // The check adds to the library's own report, so a single error also means that loading
        // reported none.
        Assert.Contains("'gauntlet'", Assert.Single(content.Report.Errors).ToString());
    }

    [Theory]
    [InlineData("red")]
    [InlineData("grey")]
    [InlineData("white")]
    [InlineData("#00ff00ff")]
    [InlineData("#101060")]
    [InlineData("#fff0c0")]
    public void A_colour_tag_can_be_read_on_wood_and_on_parchment(string tag)
    {
        // A tag that yields no colour fails at Value. The ratio must reach 4.5; 21 is that of
        // black on white.
        Assert.InRange(Emphasis.Contrast(Emphasis.OnWood(tag)!.Value, Tone.Plank), 4.5f, 21);
        Assert.InRange(Emphasis.Contrast(Emphasis.OnParchment(tag)!.Value, Tone.Parchment), 4.5f, 21);
    }

    [Theory]
    [InlineData("FFBF40", ButtonMood.Plain)]
    [InlineData("FF0000", ButtonMood.Refuse)]
    [InlineData("00FF00", ButtonMood.Confirm)]
    [InlineData("54307B", ButtonMood.Boost)]
    [InlineData("808080", ButtonMood.Off)]
    public void The_colours_that_rules_pass_become_moods(string colour, ButtonMood mood) =>
        Assert.Equal(mood, ButtonMoods.Of(Tone.Hex(colour)));
}
