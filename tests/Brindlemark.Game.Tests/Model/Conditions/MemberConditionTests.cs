/*
 * Covers conditions that name a member of the player or a hero in text and compare its value with
 * a text. Ask puts a known player in place and evaluates one such condition without starting a
 * game. Good names are checked for the answer and an empty log; bad ones must both answer no at
 * run time and be reported when the content is checked. The last test covers what happens with and
 * without a given hero.
 */
using System.Text;

namespace Brindlemark.Game.Tests;

public class MemberConditionTests
{
    /// <summary>
    /// Gold is ten billion, beyond the range of an int, so it must be compared as a long. Spaces
    /// around the number are ignored, equal is not greater, and text is compared with regard to
    /// case: abc is not ABC. A constant can be read like a field.
    /// </summary>
    [Theory]
    [InlineData("gold", AttributeType.Property, RuleComparison.GreaterThan, " 9999999999 ", true)]
    [InlineData("gold", AttributeType.Property, RuleComparison.GreaterThan, "10000000000", false)]
    [InlineData("shopOwnedSlots", AttributeType.Field, RuleComparison.LessThan, "5", true)]
    [InlineData("shopOwnedSlots", AttributeType.Field, RuleComparison.LessThanOrEqualTo, "4", true)]
    [InlineData("shopOwnedSlots", AttributeType.Field, RuleComparison.GreaterThanOrEqualTo, "5", false)]
    [InlineData("isCloudSave", AttributeType.Field, RuleComparison.NotEqualTo, "true", true)]
    [InlineData("uid", AttributeType.Field, RuleComparison.Equal, "ABC", false)]
    [InlineData("SAVEDESCRIPTION_VER_PREFIX", AttributeType.Field, RuleComparison.Equal, "b.", true)]
    public void The_live_value_stands_on_the_left(
        string member, AttributeType kind, RuleComparison comparison, string value, bool holds)
    {
        Assert.Equal(holds, Ask(member, kind, comparison, value));
        Assert.Empty(TestGame.LogLines);
    }

    [Theory]
    [InlineData("Gold", AttributeType.Property, RuleComparison.NotEqualTo, "1", "did you mean 'gold'")]
    [InlineData("gold", AttributeType.Field, RuleComparison.NotEqualTo, "1", "is a Property")]
    [InlineData("_gold", AttributeType.Field, RuleComparison.NotEqualTo, "1", "no member '_gold'")]
    [InlineData("averageHaggleScore", AttributeType.Field, RuleComparison.Equal, "0", "Single")]
    [InlineData("uid", AttributeType.Field, RuleComparison.LessThan, "z", "can only be Equal")]
    [InlineData("shopOwnedSlots", AttributeType.Field, RuleComparison.LessThan, "9999999999", "is no value")]
    public void A_mistake_is_a_content_error_and_a_logged_no(
        string member, AttributeType kind, RuleComparison comparison, string value, string complaint)
    {
        // The answer is no even for NotEqualTo, so a misspelt member cannot make a condition hold
        // by being unequal to everything.
        Assert.False(Ask(member, kind, comparison, value));
        ExpectError(Assert.Single(TestGame.LogLines).Message);

        const string PATH = "content/guidance/conditions/test.json";
        // With two dollar signs, single braces are plain JSON and only the doubled ones are filled
        // in. The rule is the same as the one just asked, now read as content.
        var content = ContentLibrary.Load([new ContentFile(PATH, Encoding.UTF8.GetBytes($$"""
            [{ "kind": "PlayerDataPropertyGameCondition", "name": "Rich", "playerDataProperty": "{{member}}",
               "attributeType": "{{kind}}", "comparison": "{{comparison}}", "comparisonValue": "{{value}}" }]
            """))]);
        new MemberNamesCheck().Check(content, content.Report);
        Assert.Contains(complaint, Assert.Single(content.Report.Errors).ToString());
    }

    [Fact]
    public void A_hero_condition_without_a_hero_asks_them_all()
    {
        using var game = TestGame.Start(settles: false);
        var named = new HeroPropertyGameCondition { heroDataProperty = "heroName", comparisonValue = "Odo" };
        // With no heroes at all there is nobody to match, and the answer is no.
        Assert.False(named.EvaluateCondition());

        var hilda = game.AddHero("Hilda");
        game.AddHero("Odo");

        // Without a hero, one match among all is enough. With Hilda given, only she is looked at,
        // and Odo does not help her.
        Assert.Equal((true, false), (named.EvaluateCondition(), named.EvaluateCondition(hilda)));
        var isLevelOne = new GenericFieldOrPropertyCondition { targetAttribute = "level", comparisonValue = "1" };
        Assert.True(isLevelOne.EvaluateCondition(hilda));
    }

    private static bool Ask(string member, AttributeType kind, RuleComparison comparison, string value)
    {
        // The callers count log lines after asking, so lines left by an earlier test must be gone
        // first.
        TestGame.ResetProgram();
        PlayerData.instance = new PlayerData { gold = 10_000_000_000, uid = "abc" };
        return new PlayerDataPropertyGameCondition
        {
            playerDataProperty = member, attributeType = kind, comparison = comparison, comparisonValue = value,
        }.EvaluateCondition();
    }
}
