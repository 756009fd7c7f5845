/*
 * Compares a member, found by name on a live object, with an authored text. The public overloads
 * are picked by the declared type of the argument; the one for heroes goes through
 * ExtensionMethods, the others end in Evaluate. Evaluate looks the member up in the MemberTable of
 * the object's runtime type, reads it and picks the ComparisonCheck that fits the value.
 */
namespace Brindlemark.Game.Model.Conditions;

public static partial class ConditionEvaluatorUtility
{
    /// <summary>Compares a public member of an item, a crafter, a monster, a location or any other object.</summary>
    public static bool EvaluateCondition(object? targetObject, AttributeType attributeType, string targetAttribute,
        RuleComparison comparison, string comparisonValue) =>
        Evaluate(targetObject, attributeType, targetAttribute, comparison, comparisonValue);

    /// <summary>
    /// Differs from the overload for any object only in its error for a missing game.
    /// </summary>
    public static bool EvaluateCondition(PlayerData? targetObject, AttributeType attributeType, string targetAttribute,
        RuleComparison comparison, string comparisonValue) =>
        targetObject is null
            ? Refuse("GenericFieldOrPropertyCondition: targetObject value has not been loaded for 'PlayerData'!")
            : Evaluate(targetObject, attributeType, targetAttribute, comparison, comparisonValue);

    /// <summary>For a hero the name alone decides whether it is a property or a field.</summary>
    public static bool EvaluateCondition(HeroData? targetObject, AttributeType attributeType, string targetAttribute,
        RuleComparison comparison, string comparisonValue) =>
        ExtensionMethods.EvaluateCondition(targetObject, targetAttribute, comparison, comparisonValue);

    /// <param name="kind">Null takes the property of that name, or else the field.</param>
    internal static bool Evaluate(
        object? subject, AttributeType? kind, string name, RuleComparison comparison, string comparisonValue)
    {
        if (subject is null)
            return Refuse($"ConditionEvaluatorUtility(EvaluateCondition): There is nothing to read '{name}' from!");
        if (MemberTable.Of(subject.GetType()).Find(name, kind) is not { } member)
        {
            return Refuse($"ConditionEvaluatorUtility(EvaluateCondition): {subject.GetType().Name} has no " +
                $"{kind?.ToString() ?? "member"} '{name}'");
        }
        // Must come before the read: the last arm below casts to string and would throw on a value
        // of another type.
        if (!member.IsComparable)
            return Refuse($"Unknown property type of '{member.ValueType.Name}'");
        // A boxed int does not match long, so each width needs its own arm. A null matches none of
        // the typed arms and is compared as a text.
        return member.Read(subject) switch
        {
            long number => ComparisonCheck(comparison, number, comparisonValue),
            int number => ComparisonCheck(comparison, number, comparisonValue),
            bool truth => ComparisonCheck(comparison, truth, comparisonValue),
            var text => ComparisonCheck(comparison, (string?)text, comparisonValue),
        };
    }
}
