using Brindlemark.Game.Ui.Crafters;

namespace Brindlemark.Game.Ui.Lessons;

/// <summary>Compares a named member of the crafter whose details are on screen.</summary>
public sealed class CrafterPropertyCondition : GameCondition, IAsksMemberByName
{
    public string crafterDataProperty = "";
    public RuleComparison comparison;

    /// <summary>As a text, also for a number.</summary>
    public string comparisonValue = "";

    public MemberQuestion Question =>
        new([typeof(CrafterData)], null, crafterDataProperty, comparison, comparisonValue);

    public override bool EvaluateCondition() =>
        CrafterDetails.instance?.currentCrafter is { } crafter && ConditionEvaluatorUtility.Evaluate(
            crafter, null, crafterDataProperty, comparison, comparisonValue);
}
