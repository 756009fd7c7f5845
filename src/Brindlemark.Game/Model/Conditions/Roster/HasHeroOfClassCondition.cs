/*
 * Counts how many of the authored requirements hold at the moment, then lets the rule type judge
 * that count.
 */
namespace Brindlemark.Game.Model.Conditions;

/// <summary>Asks about the classes and levels of the hired heroes.</summary>
public sealed class HasHeroOfClassCondition : GameCondition
{
    public List<HeroClassAndLevel> heroClassAndLevelRequirements = [];
    public HeroClassAndLevelRuleType ruleType;

    public override bool EvaluateCondition()
    {
        var met = heroClassAndLevelRequirements.Count(requirement => requirement.EvaluateCondition());
        // With an empty list the count is 0, so AllOf and NoneOf hold and AtLeastOneOf does not.
        return Traced(ruleType switch
        {
            HeroClassAndLevelRuleType.AtLeastOneOf => met > 0,
            HeroClassAndLevelRuleType.AllOf => met == heroClassAndLevelRequirements.Count,
            _ => met == 0,
        });
    }
}
