/*
 * Reads the numbers out of effect and item descriptions, whether in digits or in words, and looks
 * for each among the values of the record that the text belongs to. FiguresIn turns the matches of
 * a regex into floats, FiguresOf lists the floats that an effect can justify, and Except leaves
 * the told figures that nothing backs. A test fails by naming the records with such leftovers. The
 * comparison runs one way: a value that the text leaves out is no failure.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Brindlemark.Game.Tests;

/// <summary>The figures typed into the texts of effects and of what is consumed, held against their records.</summary>
public sealed partial class EffectTextTests
{
    /// <summary>
    /// Keys are lower case because FiguresIn lowers the text first. Shares stand as percentages and
    /// times as seconds. A wording added to a regex below needs an entry here, or it reaches
    /// float.Parse and throws.
    /// </summary>
    private static readonly Dictionary<string, float> Words = new()
    {
        ["one"] = 1, ["two"] = 2, ["three"] = 3, ["four"] = 4, ["a tenth"] = 10, ["a fifth"] = 20, ["a quarter"] = 25,
        ["ten minutes"] = 600, ["a quarter of an hour"] = 900, ["half an hour"] = 1800, ["an hour"] = 3600,
    };

    [Fact]
    public void Effects_tell_no_figure_that_their_records_lack() =>
        Assert.Empty(TestGame.LoadContent().All<GameEffect>().Where(effect =>
            FiguresIn(Figure(), $"{effect.briefDescription} {effect.baseEffectDescription}")
                .Except(FiguresOf(effect)).Any()).Select(effect => effect.name));

    [Fact]
    public void Goods_promise_no_more_than_a_plain_piece_gives() =>
        Assert.Empty(TestGame.LoadContent().All<ItemTemplate>().Where(item => item.consumeEffects.Count > 0)
            .Where(item => FiguresIn(Promise(), item.shortDescription)
                .Except(item.consumeEffects.SelectMany(FiguresOf)).Any())
            .Select(item => $"{item.name}: {item.shortDescription}"));

    private static IEnumerable<float> FiguresIn(Regex figure, string text) => figure.Matches(text.ToLowerInvariant())
        .Select(match => match.Groups[1].Value)
        .Select(told =>
            Words.TryGetValue(told, out var value) ? value : float.Parse(told, CultureInfo.InvariantCulture));

    private static IEnumerable<float> FiguresOf(GameEffect effect)
    {
        float[] figures =
            [effect.effectAmount, effect.duration, effect.effectAmount * effect.resistedDamageModifier];
        // Attribute values lose their sign, as a text tells a loss of 5 as "5". Shares become
        // whole percentages, so 0.25 is compared as 25. Effects that carry other effects are
        // followed recursively.
        return figures.Concat(effect switch
        {
            GameAttributeBoostEffect boost =>
                AttributeAccessor.All.Select(attribute => Math.Abs(attribute.Get(boost.effectAttributes))),
            GainExperienceEffect lesson =>
                [MathF.Round(100 * lesson.levelingXPPercentGranted), lesson.hardMaxXPGranted],
            ExpeditionTimeEffect road => [MathF.Round(100 * road.percentageToReduceExpedition)],
            ExpeditionLootEffect finds => [finds.additionalQuantityFactor],
            ItemBuffGameEffect treatment => FiguresOf(treatment.gameEffectToDeploy),
            BestowGameEffectsOnTargetGroup feast =>
                feast.gameEffectPayloads.SelectMany(payload => payload.gameEffects).SelectMany(FiguresOf),
            _ => [],
        });
    }

    /// <summary>
    /// The hour alternatives come before the fractions, so "a quarter of an hour" is read as 900
    /// and not as 25.
    /// </summary>
    [GeneratedRegex(@"\b(\d[\d,]*|(?:a quarter of |half )?an hour|a (?:tenth|fifth|quarter)|one|two|three|four)\b")]
    private static partial Regex Figure();

    /// <summary>Of the many figures in the town's chatter, only those that speak of the effect.</summary>
    [GeneratedRegex(@"\b(\d+|two|three|four|a quarter|ten minutes)"
        + "(?= health| rounds| jobs| tries| polite keys| of work| of a hero| faster)")]
    private static partial Regex Promise();
}
