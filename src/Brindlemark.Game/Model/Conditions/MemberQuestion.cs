namespace Brindlemark.Game.Model.Conditions;

/// <summary>A comparison of a member by name, as the content check sees it.</summary>
/// <param name="Subjects">The classes that may be asked; one of them must have the member.</param>
/// <param name="Kind">Null when the name alone decides.</param>
/// <param name="AcceptsReals">The combat conditions also compare reals.</param>
public sealed record MemberQuestion(
    Type[] Subjects, AttributeType? Kind, string Member, RuleComparison Comparison, string Value,
        bool AcceptsReals = false);
