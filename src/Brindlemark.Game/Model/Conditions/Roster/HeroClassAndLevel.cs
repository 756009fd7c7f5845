namespace Brindlemark.Game.Model.Conditions;

/// <summary>Compares the number of hired heroes of a class, or of any, within a band of levels.</summary>
public sealed class HeroClassAndLevel
{
    public string name = "";
    public HeroClassDefinition? heroClassTemplate;
    public int minLevel;
    public int maxLevel;
    public RuleComparison comparison;
    public int targetValue = 1;

    public int countOfMatches => PlayerData.instance.heroes.Count(hero =>
        (heroClassTemplate is null || hero.heroClass == heroClassTemplate)
        && hero.level >= minLevel && hero.level <= maxLevel);

    public bool EvaluateCondition() =>
        ConditionEvaluatorUtility.ComparisonCheck(comparison, countOfMatches, targetValue);
}
