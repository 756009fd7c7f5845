/*
 * Works at two times: ConsiderSkillForTemplate has the splittable ingredients of a template's
 * derived recipes turned into variants, and OnCraftingConsidered later notes the skill on a
 * request whose recipe requires it.
 */
namespace Brindlemark.Game.Model.Skills;

/// <summary>Unlocks recipe variants that take one ingredient from factor + 1 different stacks.</summary>
public sealed class IngredientStackSplittingCrafterSkill : CrafterSkill
{
    public override void OnCraftingConsidered(CrafterData crafter, CraftingRequest craftingRequest)
    {
        // Noting the skill is the whole effect; a request without a recipe is passed over.
        if (craftingRequest.craftingRecipe?.requiredSkills.Contains(this) == true)
            TryApplyTo(craftingRequest);
    }

    /// <summary>Derives the variants at start-up. They join the list being walked, and so are split in turn.</summary>
    public void ConsiderSkillForTemplate(ItemTemplate template, CrafterTemplate crafterTemplate)
    {
        if (template.craftedBy != crafterTemplate)
            return;
        for (var recipeIndex = 0; recipeIndex < template.derivedCraftingRecipes.Count; recipeIndex++)
        {
            var recipe = template.derivedCraftingRecipes[recipeIndex];
            for (var entry = recipe.ingredients.Count - 1; entry >= 0; entry--)
            {
                if (CanSplit(recipe, recipe.ingredients[entry]))
                    template.ApplySplittingToRecipe(this, recipe, recipeIndex, entry);
            }
        }
    }

    /// <summary>
    /// A factor of 2 asks for 3 stacks, so a quantity of 2 is refused. A kind that already fills
    /// two entries of the recipe is not split again.
    /// </summary>
    private bool CanSplit(Recipe recipe, IngredientQuantity ingredient) =>
        ingredient is { quantity: > 1, allowSwapBetweenIngredientClass: false, template: { isGeneric: true } kind }
        && skillFactor + 1 <= ingredient.quantity
        && recipe.CountIngredientEntriesOfType(kind.uid) == 1
        && ItemTemplateMeetsCriteria(kind);
}
