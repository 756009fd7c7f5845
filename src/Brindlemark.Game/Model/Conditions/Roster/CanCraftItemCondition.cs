namespace Brindlemark.Game.Model.Conditions;

/// <summary>Asks whether any of some items could be made now, or none of them.</summary>
public sealed class CanCraftItemCondition : GameCondition
{
    public List<ItemTemplateQuantity> itemTemplates = [];
    public RuleComparison comparison;

    public override bool EvaluateCondition() =>
        ConditionEvaluatorUtility.HoldsForEquality(comparison, itemTemplates.Exists(IsCraftable));

    private static bool IsCraftable(ItemTemplateQuantity wanted) =>
        PlayerData.instance.crafters.Exists(crafter => crafter.crafterTemplate == wanted.itemTemplate.craftedBy)
        && wanted.itemTemplate.derivedCraftingRecipes.Any(recipe => recipe.amountCraftable >= wanted.quantity);
}
