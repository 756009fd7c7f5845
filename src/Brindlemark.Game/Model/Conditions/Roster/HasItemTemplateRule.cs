namespace Brindlemark.Game.Model.Conditions;

/// <summary>Compares the stacks of one kind of item and quality; without any such stack it never holds.</summary>
public sealed class HasItemTemplateRule
{
    /// <summary>The kind's name.</summary>
    public string templateName = "";
    public int quality;
    public RuleComparison qualityComparison;
    public int quantity = 1;

    /// <summary>"LessThan" does not hold when there are none at all.</summary>
    public RuleComparison quantityComparison;

    /// <summary>Lets several stacks add up to the quantity.</summary>
    public bool allowSplitStacks;

    public bool AssessRule(HasItemCondition parent, List<InventoryAssessor> stacks)
    {
        var sizes = stacks
            .Where(stack => stack.templateName == templateName && AssessQualityForInventory(parent, stack))
            .Select(stack => stack.quantity).ToList();
        if (sizes.Count == 0)
            return false;
        if (quantityComparison == RuleComparison.Equal)
            return allowSplitStacks ? sizes.Sum() == quantity : sizes.Contains(quantity);
        return Compare(parent, quantityComparison, sizes.Max(), quantity)
            || (allowSplitStacks && Compare(parent, quantityComparison, sizes.Sum(), quantity));
    }

    public bool AssessQualityForInventory(HasItemCondition parent, InventoryAssessor stack) =>
        Compare(parent, qualityComparison, stack.quality, quality);

    public bool AssessQuantityForInventory(HasItemCondition parent, InventoryAssessor stack, int quantityToCheck) =>
        Compare(parent, quantityComparison, stack.quantity, quantityToCheck);

    private static bool Compare(HasItemCondition parent, RuleComparison comparison, int live, int authored) =>
        comparison == RuleComparison.NotEqualTo
            ? ConditionEvaluatorUtility.Refuse($"HasItemCondition: '{parent.name}' is incorrectly configured!")
            : ConditionEvaluatorUtility.ComparisonCheck(comparison, live, authored);
}
