namespace Brindlemark.Game.App;

public static partial class ExtensionMethods
{
    /// <summary>Compares the subject's public property of that name, or else its field.</summary>
    public static bool EvaluateCondition(
        object? targetObject, string targetAttribute, RuleComparison comparison, string comparisonValue) =>
        ConditionEvaluatorUtility.Evaluate(targetObject, null, targetAttribute, comparison, comparisonValue);
}
