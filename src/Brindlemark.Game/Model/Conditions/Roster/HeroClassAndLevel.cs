namespace Brindlemark.Game.Model.Conditions;

/// <summary>Compares the number of hired heroes of a class, or of any, within a band of levels.</summary>
public sealed class HeroClassAndLevel
{
    public string name = "";

    /// <summary>Any, while it is empty.</summary>
    public HeroClassDefinition? heroClassTemplate;
    public int minLevel;

    /// <summary>Set it: up to level 0 there is nobody.</summary>
    public int maxLevel;
    public RuleComparison comparison;

    /// <summary>How many of them.</summary>
    public int targetValue = 1;

    public int countOfMatches => PlayerData.instance.heroes.Count(hero =>
        (heroClassTemplate is null || hero.heroClass == heroClassTemplate)
        && hero.level >= minLevel && hero.level <= maxLevel);

    public bool EvaluateCondition() =>
        ConditionEvaluatorUtility.ComparisonCheck(comparison, countOfMatches, targetValue);
}
