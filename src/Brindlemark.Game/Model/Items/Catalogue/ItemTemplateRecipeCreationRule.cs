namespace Brindlemark.Game.Model.Items;

/// <summary>Gives each of some kinds one more recipe at start-up: its first one, with additions.</summary>
[ContentFolder("workshop/recipe-rules")]
public sealed class ItemTemplateRecipeCreationRule : Asset
{
    public List<ItemTemplate> targetItems = [];

    /// <summary>What the crafter must have learned besides.</summary>
    public List<LearnableSkill> additionalSkills = [];

    /// <summary>
    /// Lets the next field decide about the ingredients' effects, in place of the first recipe's policy.
    /// </summary>
    public bool overrideEffectsPolicy;
    public IngredientEffectsBasePolicy effectsPolicyOverride;
    public List<IngredientQuantity> additionalIngredients = [];

    /// <summary>A plain factor, like the next two: 1 keeps the value, 1.5 adds half.</summary>
    public float craftingCostIncreasePercent = 1;
    public float craftingTimeIncreasePercent = 1;
    public float craftingXPIncreasePercent = 1;

    public void CreateRecipe()
    {
        foreach (var target in targetItems)
        {
            if (target.baseRecipe is { } root) CreateRecipe(target, root);
        }
    }

    public void CreateRecipe(ItemTemplate template, Recipe rootRecipe)
    {
        if (!targetItems.Contains(template)) return;

        var recipe = rootRecipe.Clone();
        recipe.uid = $"{rootRecipe.uid}_{name}";
        if (overrideEffectsPolicy) recipe.ingredientEffectsPolicy = effectsPolicyOverride;
        recipe.craftingCost = Maths.RoundToInt(craftingCostIncreasePercent * recipe.craftingCost);
        recipe.craftPointsNeeded = Maths.RoundToInt(craftingTimeIncreasePercent * recipe.craftPointsNeeded);
        recipe.craftingExperienceGiven = Maths.RoundToInt(craftingXPIncreasePercent * recipe.craftingExperienceGiven);
        recipe.requiredSkills.AddRange(additionalSkills);
        recipe.ingredients.AddRange(additionalIngredients.Select(ingredient => ingredient.Clone()));
        template.derivedCraftingRecipes.Add(recipe);
    }
}
