/*
 * Counts the listed perks that the given hero has and judges that count by the check type; without
 * a hero the answer is false.
 */
namespace Brindlemark.Game.Model.Conditions;

/// <summary>Asks how many of some perks one hero holds.</summary>
public sealed class HeroHasPerksGameCondition : HeroGameCondition
{
    public enum ComparisonType { HasAtLeastOneOf, HasExactlyOneOf, HasAllOf, HasNoneOf }

    public ComparisonType checkType;
    public List<string> perkUIDs = [];   // uids or names

    public override bool EvaluateCondition(HeroData? hero)
    {
        if (hero is null)
            return false;

        // Entries of the list are counted, not the hero's copies; an empty list gives 0, which
        // meets both HasAllOf and HasNoneOf.
        var held = perkUIDs.Count(hero.HasPerk);
        return checkType switch
        {
            ComparisonType.HasAtLeastOneOf => held > 0,
            ComparisonType.HasExactlyOneOf => held == 1,
            ComparisonType.HasAllOf => held == perkUIDs.Count,
            ComparisonType.HasNoneOf => held == 0,
            _ => false,
        };
    }
}
