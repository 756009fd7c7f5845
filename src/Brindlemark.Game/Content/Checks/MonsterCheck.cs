using System.Text.RegularExpressions;

namespace Brindlemark.Game.Content;

/// <summary>
/// A monster needs a name and a picture of its own, and actions that are drawn, find somebody and say what they do.
/// </summary>
internal sealed partial class MonsterCheck : IContentCheck
{
    public void Check(ContentLibrary content, ContentReport report)
    {
        var (names, pictures) = (new HashSet<string>(), new HashSet<string>());
        foreach (var monster in content.All<MOBTemplate>())
        {
            foreach (var mistake in monster.FindMistakes().Concat(MistakesOf(monster)))
                report.Error(monster, mistake);
            if (!names.Add(monster.MOBName))
                report.Error(monster, $"another monster is called '{monster.MOBName}' too");
            if (monster.sprite is { } sprite && !pictures.Add(Sprites.NameOf(sprite)))
                report.Error(monster, "looks just like another monster");
        }

        foreach (var action in content.All<MOBActionTemplate>())
        {
            foreach (var mistake in MistakesOf(action))
                report.Error(action, mistake);
        }

        foreach (var evaluator in content.All<CombatSessionEvaluator>())
        {
            if (evaluator.randomValueMin > evaluator.randomValueMax)
                report.Error(evaluator, "randomValueMin is above randomValueMax");
            if (evaluator.survivorPercentageWeighting > 0)
                report.Suggestion(evaluator, "survivors count per percent: a party that loses nobody scores 100");
        }
    }

    private static IEnumerable<string> MistakesOf(MOBTemplate monster)
    {
        if (monster.sprite is null)
            yield return "has no picture";
        if (monster.maxHealth <= 0)
            yield return "has no health";
        if (monster.minBounty > monster.maxBounty)
            yield return "minBounty is above maxBounty";
        if (monster.attacksPerRound <= 0 || !monster.attacks.Any())
            yield return "never attacks";
        if (monster.pronouns is { subjectPronoun: "they", isSubjectPronounPlural: false })
            yield return "needs isSubjectPronounPlural, lest players read 'they dodges'";
    }

    private static IEnumerable<string> MistakesOf(MOBActionTemplate action)
    {
        if (action.displayName == "" || action.displaySprite.sprite is null)
            yield return "needs a displayName and a displaySprite for the monster's card";

        var mistake = action switch
        {
            MOBAttackActionTemplate { targetingProfile: not { targetGroup: TargetGroupSide.Enemies } } =>
                "needs a targetingProfile that aims at enemies",
            MOBAttackActionTemplate { targetingProfile.ignoreWeaponRangeLimits: false } =>
                "its targetingProfile asks for a weapon's reach, which a monster does not have",
            MOBAttackActionTemplate attack when attack.minDamage > attack.maxDamage => "minDamage is above maxDamage",
            MOBAttackActionTemplate { resistance: ResistanceType.none } =>
                "has no resistance, so it walks past armour; an ordinary blow is physical",
            MOBAttackActionTemplate { percentageDamageToAbsorbAsHealth: < 0 or > 1 }
                or MOBHealActionTemplate { minHealthAmount: > 1 }
                or MOBBestowEffectActionTemplate { minHealthAmount: > 1 } => "its share of health must be 0 to 1",
            MOBHealActionTemplate heal when heal.minHealAmount > heal.maxHealAmount =>
                "minHealAmount is above maxHealAmount",
            MOBBestowEffectActionTemplate { effectsToBestow: [] } => "bestows nothing",
            MOBBestowEffectActionTemplate { canChoose: false } => "its targetSelection chooses nobody",
            _ => null,
        };
        if (mistake is not null)
            yield return mistake;

        // A card shows these texts right above those of the effects.
        var (texts, effects) = action switch
        {
            MOBAttackActionTemplate attack =>
                (attack.description, attack.effectsToApplyToTargets.Select(entry => entry.gameEffect)),
            MOBBestowEffectActionTemplate gift => (
                $"{gift.description}\n{gift.qualityDetails}\n{gift.descriptionDetails}",
                gift.effectsToBestow.Select(entry => entry.gameEffect)),
            _ => ("", []),
        };
        foreach (var time in Times().Matches(texts).Select(match => match.Value).Distinct())
        {
            if (!effects.Any(effect => effect.briefDescription.Contains(time)))
                yield return $"says '{time}', and the briefDescription of its effects does not";
        }
    }

    [GeneratedRegex(@"\bfor (half an|[a-z]+|\d+) (turn|round|minute|hour|trip)s?\b")]
    private static partial Regex Times();
}
