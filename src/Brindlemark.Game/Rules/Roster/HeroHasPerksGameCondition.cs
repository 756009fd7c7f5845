/*
 * Counts the entries of perkUIDs that the hero holds and judges that number by checkType.
 */
namespace Brindlemark.Game.Rules;

/// <summary>Asks how many of some perks one hero holds.</summary>
public sealed class HeroHasPerksGameCondition : HeroGameCondition
{
    public enum ComparisonType { HasAtLeastOneOf, HasExactlyOneOf, HasAllOf, HasNoneOf }

    public ComparisonType checkType;
    public List<string> perkUIDs = [];   // uids or names

    /// <summary>
    /// A null hero fails every check, HasNoneOf included. With an empty list HasAllOf and HasNoneOf
    /// pass, and the other two fail.
    /// </summary>
    public override bool EvaluateCondition(HeroData? hero) =>
        hero is not null && (checkType, perkUIDs.Count(hero.HasPerk)) switch
    {
        (ComparisonType.HasAtLeastOneOf, > 0) or (ComparisonType.HasExactlyOneOf, 1) or (ComparisonType.HasNoneOf, 0) =>
            true,
        (ComparisonType.HasAllOf, var held) => held == perkUIDs.Count,
        _ => false,
    };
}
