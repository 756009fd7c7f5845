/*
 * Compares the numbers in the summaries of skills and perks with the values in their records. For
 * heroes the match runs both ways: each value above zero must be told, and what is told beyond
 * that must come from a move that the skill teaches. For crafters a told number merely has to
 * exist in the record. FiguresIn reads the text, and the FiguresOf overloads gather the values
 * from attribute blocks, skills and moves.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Brindlemark.Game.Tests;

/// <summary>What skills and perks promise, held against what their records give.</summary>
public sealed partial class SkillTextTests
{
    [Fact]
    public void A_heros_skills_and_perks_tell_all_their_figures_and_no_others()
    {
        var content = TestGame.LoadContent();
        var skills = content.All<HeroSkill>().Select(skill =>
            (skill.name, skill.briefImpactSummary, Gives: FiguresOf(skill),
                Teaches: skill.bestowedHeroActions.SelectMany(FiguresOf)));
        var perks = content.All<HeroPerk>().Select(perk =>
            (perk.name, perk.briefImpactSummary, Gives: FiguresOf(perk.baseAttributeBoost, perk.perLevelAttributeBoost),
                Teaches: Enumerable.Empty<float>()));
        Assert.Empty(skills.Concat(perks).Where(entry =>
        {
            var told = FiguresIn(entry.briefImpactSummary);
            // Remove takes out one occurrence at a time, so a skill that gives 5 twice must say 5
            // twice. What is left in the list afterwards has to be among the figures of the taught
            // moves.
            return !entry.Gives.All(told.Remove) || told.Except(entry.Teaches).Any();
        }).Select(entry => $"{entry.name}: {entry.briefImpactSummary} [{string.Join("; ", entry.Gives)}]"));
    }

    [Fact]
    public void A_crafters_skills_tell_no_figure_that_their_records_lack() =>
        Assert.Empty(TestGame.LoadContent().All<CrafterSkill>().Where(skill =>
            FiguresIn(skill.briefImpactSummary).Except(
            [
                skill.skillFactor, 100 * skill.skillFactor,
                (skill as CrafterRankCrafterSkill)?.maxQualityAllowed ?? 0, .. FiguresOf(skill.baseAttributeBoost),
            ]).Any()).Select(skill => $"{skill.name}: {skill.briefImpactSummary}"));

    /// <summary>The codex shows only the long description; a card has the summary above it.</summary>
    [Fact]
    public void A_long_description_opens_with_what_the_skill_does() =>
        Assert.Empty(TestGame.LoadContent().All<LearnableSkill>()
            .Where(skill => !skill.longDescription.StartsWith(skill.briefImpactSummary + ".", StringComparison.Ordinal))
            .Select(skill => skill.name));

    /// <summary>
    /// Reads digits only, so a number spelled out as a word goes unnoticed. A minus sign is
    /// dropped, which fits the absolute values in FiguresOf. The list is a fresh one that the
    /// caller may consume.
    /// </summary>
    private static List<float> FiguresIn(string text) =>
        [.. Figure().Matches(text).Select(match => float.Parse(match.Value, CultureInfo.InvariantCulture))];

    /// <summary>
    /// Zeros are left out, or a summary would have to mention each attribute that the skill does
    /// not touch.
    /// </summary>
    private static IEnumerable<float> FiguresOf(params GameAttributes[] blocks) =>
        blocks.SelectMany(block => AttributeAccessor.All.Select(attribute => Math.Abs(attribute.Get(block))))
            .Where(value => value > 0);

    private static IEnumerable<float> FiguresOf(HeroSkill skill)
    {
        // A skill without a bonus against opponents gets a blank one, so the array below needs no
        // null checks.
        var foe = (skill as OpponentTypeBonusSkill)?.bonus ?? new();
        float[] figures =
        [
            skill.skillFactor, skill.perkPointsBestowed, skill.beltLimitIncrease, skill.battlePlanIncrease,
            skill.lootCarryIncrease, foe.accuracyBonus, foe.damageBonus, foe.defenseBonus, foe.criticalChanceBonus,
            foe.criticalDamageBonus,
            skill.uid is LearnableSkill.SKILLUID_DUAL_WIELD or LearnableSkill.SKILLUID_DUAL_ADEPT
                ? HandFigures.OFF_HAND_ACCURACY_LOSS : 0,
        ];
        return figures.Where(figure => figure > 0)
            .Concat(FiguresOf(skill.baseAttributeBoost, skill.perLevelAttributeBoost));
    }

    /// <summary>
    /// Gathers what a taught move may add to the summary. An attack multiple counts as its gain in
    /// percent: 1.5 gives 50, and a move that is no attack counts as 1 and gives 0.
    /// </summary>
    private static IEnumerable<float> FiguresOf(HeroAction move)
    {
        var effects = move.bestowEffectChancePayloads.SelectMany(payload => payload.gameEffects).ToList();
        return effects.OfType<GameAttributeBoostEffect>().SelectMany(effect => FiguresOf(effect.effectAttributes))
            .Concat(effects.Select(effect => (float)effect.effectAmount))
            .Concat(move.bestowEffectChancePayloads.Select(payload => (float)payload.chance))
            .Append(MathF.Round(100 * (((move as HeroAttackAction)?.attackDamageMultiple ?? 1) - 1)));
    }

    [GeneratedRegex(@"\d+(\.\d+)?")]
    private static partial Regex Figure();
}
