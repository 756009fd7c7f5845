namespace Brindlemark.Game.Model.Conditions;

/// <summary>Counts the lessons of some types, or of any, whose two flags are exactly as given.</summary>
public sealed class TutorialTypeStateCountGameCondition : GameCondition
{
    public RuleComparison comparison;
    public int comparisonValue;
    public List<TutorialType> tutorialTypes = [];
    public bool isStarted;
    public bool isComplete;

    public override bool EvaluateCondition() => ConditionEvaluatorUtility.ComparisonCheck(
        comparison, PlayerData.instance.GetHandledTutorialCount(tutorialTypes, isStarted, isComplete), comparisonValue);
}
