/*
 * Turns a live value and an authored text into a yes or no. For numbers, ComparisonCheck parses
 * the text as the live value's type, reduces the two to an order and lets Holds judge it; texts
 * and flags are only tested for equality, through HoldsForEquality. Whatever cannot be parsed or
 * compared ends in Refuse, so an unreadable number answers no even to NotEqualTo.
 */
using System.Globalization;

namespace Brindlemark.Game.Model.Conditions;

/// <summary>The comparisons that conditions are made of; the live value is always on the left.</summary>
public static partial class ConditionEvaluatorUtility
{
    /// <summary>Asks in order up to the first no; an empty list holds.</summary>
    public static bool AllHold(this IEnumerable<GameCondition> conditions) =>
        conditions.All(condition => condition.EvaluateCondition());

    public static bool ComparisonCheck(RuleComparison comparison, long attributeValue, string comparisonValue) =>
        long.TryParse(comparisonValue, CultureInfo.InvariantCulture, out var authored)
            ? Holds(comparison, attributeValue.CompareTo(authored))
            : Unreadable(comparisonValue, nameof(Int64));

    /// <summary>
    /// A live 10 asked LessThan "12" gives an order below 0, so yes. "5000000000" does not fit an
    /// int and is refused here, though the overload for long reads it.
    /// </summary>
    public static bool ComparisonCheck(RuleComparison comparison, int attributeValue, string comparisonValue) =>
        int.TryParse(comparisonValue, CultureInfo.InvariantCulture, out var authored)
            ? ComparisonCheck(comparison, attributeValue, authored)
            : Unreadable(comparisonValue, nameof(Int32));

    /// <summary>
    /// Upper and lower case differ, and a live null equals an empty text.
    /// </summary>
    public static bool ComparisonCheck(RuleComparison comparison, string? attributeValue, string comparisonValue) =>
        HoldsForEquality(comparison, (attributeValue ?? "") == comparisonValue);

    /// <summary>
    /// "true" and "True" can both be read, "1" cannot.
    /// </summary>
    public static bool ComparisonCheck(RuleComparison comparison, bool attributeValue, string comparisonValue) =>
        bool.TryParse(comparisonValue, out var authored)
            ? HoldsForEquality(comparison, attributeValue == authored)
            : Unreadable(comparisonValue, nameof(Boolean));

    public static bool ComparisonCheck(RuleComparison comparison, int attributeValue, int comparisonValue) =>
        Holds(comparison, attributeValue.CompareTo(comparisonValue));

    /// <param name="order">Below 0 when the live value is the smaller one, 0 when both are equal.</param>
    public static bool Holds(RuleComparison comparison, int order) => comparison switch
    {
        RuleComparison.LessThan => order < 0,
        RuleComparison.LessThanOrEqualTo => order <= 0,
        RuleComparison.GreaterThan => order > 0,
        RuleComparison.GreaterThanOrEqualTo => order >= 0,
        _ => HoldsForEquality(comparison, order == 0),
    };

    /// <summary>
    /// Holds has already dealt with the four comparisons by order, so a number is refused here only
    /// for an unknown one; a text or a flag is refused for LessThan and its like as well.
    /// </summary>
    internal static bool HoldsForEquality(RuleComparison comparison, bool isEqual) => comparison switch
    {
        RuleComparison.Equal => isEqual,
        RuleComparison.NotEqualTo => !isEqual,
        _ => Refuse($"Unknown comparison value of '{comparison}'"),
    };

    private static bool Unreadable(string text, string typeName) =>
        Refuse($"ConditionEvaluatorUtility(ComparisonCheck): '{text}' cannot be read as {typeName}");

    /// <summary>
    /// Gives back false so that a check can log its error and answer no in one expression.
    /// </summary>
    internal static bool Refuse(string error)
    {
        Log.Error(error);
        return false;
    }
}
