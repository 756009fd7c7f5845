namespace Brindlemark.Game.Model.Conditions;

/// <summary>Counts those of some lessons whose two flags are exactly as given.</summary>
public sealed class TutorialCompleteGameCondition : GameCondition
{
    public RuleComparison comparison;

    /// <summary>How many of them.</summary>
    public int comparisonValue;
    public List<TutorialLesson> tutorials = [];

    /// <summary>
    /// Counts those that have begun, or have not; so with the next one. A lesson that is known from another game is
    /// complete without having begun.
    /// </summary>
    public bool isStarted;
    public bool isComplete;

    public override bool EvaluateCondition() => Traced(ConditionEvaluatorUtility.ComparisonCheck(
        comparison, PlayerData.instance.GetHandledTutorialCount(tutorials, isStarted, isComplete), comparisonValue));
}
