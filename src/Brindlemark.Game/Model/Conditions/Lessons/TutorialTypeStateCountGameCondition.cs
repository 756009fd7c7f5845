namespace Brindlemark.Game.Model.Conditions;

/// <summary>Counts the lessons of some types, or of any, whose two flags are exactly as given.</summary>
public sealed class TutorialTypeStateCountGameCondition : GameCondition
{
    public RuleComparison comparison;

    /// <summary>How many of them.</summary>
    public int comparisonValue;

    /// <summary>Any, while it is empty.</summary>
    public List<TutorialType> tutorialTypes = [];

    /// <summary>Counts those that have begun, or have not; so with the next one.</summary>
    public bool isStarted;
    public bool isComplete;

    public override bool EvaluateCondition() => ConditionEvaluatorUtility.ComparisonCheck(
        comparison, PlayerData.instance.GetHandledTutorialCount(tutorialTypes, isStarted, isComplete), comparisonValue);
}
