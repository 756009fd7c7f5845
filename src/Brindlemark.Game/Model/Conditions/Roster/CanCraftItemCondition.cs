namespace Brindlemark.Game.Model.Conditions;

/// <summary>Asks whether any of some items could be made now, or none of them.</summary>
public sealed class CanCraftItemCondition : GameCondition
{
    /// <summary>Each with the quantity that must be possible at once.</summary>
    public List<ItemTemplateQuantity> itemTemplates = [];

    /// <summary>"Equal" for any of them, "NotEqualTo" for none.</summary>
    public RuleComparison comparison;

    public override bool EvaluateCondition() =>
        ConditionEvaluatorUtility.HoldsForEquality(comparison, itemTemplates.Exists(IsCraftable));

    private static bool IsCraftable(ItemTemplateQuantity wanted)
    {
        var makers = PlayerData.instance.crafters
            .FindAll(crafter => crafter.crafterTemplate == wanted.itemTemplate.craftedBy);
        return wanted.itemTemplate.derivedCraftingRecipes
            .Exists(recipe => makers.Exists(recipe.IsUnlocked) && recipe.amountCraftable >= wanted.quantity);
    }
}
