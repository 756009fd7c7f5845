using Brindlemark.Game.Ui.Heroes;

namespace Brindlemark.Game.Ui.Lessons;

/// <summary>Compares a named property of the hero whose details are on screen.</summary>
public sealed class HeroPropertyCondition : GameCondition, IAsksMemberByName
{
    /// <summary>A property of HeroData, letter for letter.</summary>
    public string heroDataProperty = "";
    public RuleComparison comparison;

    /// <summary>As a text, also for a number.</summary>
    public string comparisonValue = "";

    public MemberQuestion Question =>
        new([typeof(HeroData)], AttributeType.Property, heroDataProperty, comparison, comparisonValue);

    public override bool EvaluateCondition() =>
        HeroDetailsView.instance?.currentHero is { } hero && EvaluateCondition(hero);

    public bool EvaluateCondition(HeroData? currentHero) =>
        ConditionEvaluatorUtility.Evaluate(
            currentHero, AttributeType.Property, heroDataProperty, comparison, comparisonValue);
}
