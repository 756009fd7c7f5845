/*
 * Gives combat conditions one way to look up a member by name and compare it with an authored
 * text. A subclass builds its Question through Ask and passes its live object to Compare, which
 * refuses a missing one. Compare settles reals and some questions about flags itself and leaves
 * the rest to ConditionEvaluatorUtility.Evaluate.
 */
using System.Globalization;

namespace Brindlemark.Game.Model.Conditions;

/// <summary>
/// Compares a named member of a fight or of a combatant; unlike other conditions it also knows reals.
/// </summary>
public abstract class CombatMemberCondition : GameCondition, IAsksMemberByName
{
    public RuleComparison comparison;

    /// <summary>As a text, also for a number.</summary>
    public string comparisonValue = "";

    public abstract MemberQuestion Question { get; }

    /// <summary>
    /// The cast goes by number, so GameConditionPropertyType and AttributeType must keep Field and
    /// Property in the same order.
    /// </summary>
    protected MemberQuestion Ask(Type subject, GameConditionPropertyType kind, string member) =>
        new([subject], (AttributeType)kind, member, comparison, comparisonValue, AcceptsReals: true);

    protected bool Compare(object? subject, string subjectName)
    {
        if (subject is null)
        {
            return ConditionEvaluatorUtility.Refuse(
                $"{GetType().Name}: {subjectName} value has not been loaded for '{name}'!");
        }

        var question = Question;
        var value = MemberTable.Of(subject.GetType()).Find(question.Member, question.Kind)?.Read(subject);
        CombatTrace.Write(
            $"Property '{question.Member}' is type '{question.Kind}' and is being compared to '{comparisonValue}'");
        if (value is float or bool)
            CombatTrace.Write($"{value.GetType().Name} value is '{value}' compared to '{comparisonValue}'");

        // A live 0.4 asked LessThan "0.5" gives an order below 0, so yes. A member that was not
        // found leaves value null and falls to the last arm, where Evaluate logs the error and
        // answers no.
        var answer = value switch
        {
            float real when float.TryParse(comparisonValue, CultureInfo.InvariantCulture, out var authored) =>
                ConditionEvaluatorUtility.Holds(comparison, real.CompareTo(authored)),
            bool when comparison is not (RuleComparison.Equal or RuleComparison.NotEqualTo) => true,
            _ => ConditionEvaluatorUtility.Evaluate(
                subject, question.Kind, question.Member, comparison, comparisonValue),
        };
        CombatTrace.Write($"Result of '{name}' is '{answer}'");
        return Traced(answer);
    }
}
