using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Ui.Lessons;

/// <summary>Compares the number of customers waiting in the shop.</summary>
public sealed class NPCCustomerGameCondition : GameCondition
{
    public int customerCount;
    public RuleComparison comparison;

    public override bool EvaluateCondition() => NPCPanelManager.instance is { } queue
        && ConditionEvaluatorUtility.ComparisonCheck(comparison, queue.activeEntryCount, customerCount);
}
