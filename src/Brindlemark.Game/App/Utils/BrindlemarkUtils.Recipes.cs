/*
 * Works out how often the player's inventory allows a recipe to be made, and finds the first
 * recipe in a list that can be made at all. Both index searches call MaxCraftableItems with swaps
 * allowed, and a recipe is viable when the count is above zero.
 */
namespace Brindlemark.Game.App;

public static partial class BrindlemarkUtils
{
    /// <summary>
    /// The cap on the count, and also the result for a recipe without ingredients.
    /// </summary>
    private const int MOST_CRAFTINGS = 999;

    /// <summary>
    /// How often the recipe can be made when each ingredient draws on one stack of its own, the largest.
    /// </summary>
    public static int MaxCraftableItems(Recipe selectedRecipe, bool allowSwapsIfRecipePermits)
    {
        var inventory = PlayerData.instance.inventory;
        var craftings = MOST_CRAFTINGS;
        // Positions of the stacks that earlier ingredients use. Each lookup receives them, so that
        // one stack is not counted for two ingredients.
        List<int> taken = [];
        foreach (var ingredient in selectedRecipe.ingredients)
        {
            var position = -1;
            var amount = inventory.AmountOfTemplateInInventory(
                ingredient.ingredientUID, ref position, ingredient.quantity, ingredient.minimumQuality, taken);
            if (allowSwapsIfRecipePermits
                && ingredient is { allowSwapBetweenIngredientClass: true, craftingIngredient: { } template })
            {
                var swapped = inventory.MaxAmountOfTemplateItemOfIngredientClassInInventory(
                    template.swappableIngredientClass, out var swapPosition, ingredient.quantity,
                        ingredient.minimumQuality, taken);
                // On a tie the ingredient itself is preferred to a swap. Amount and position
                // change together, since the position is what gets marked as taken.
                if (swapped > amount)
                    (amount, position) = (swapped, swapPosition);
            }
            taken.Add(position);
            // The scarcest ingredient decides: 7 held at 3 each allow 2 craftings, even if another
            // ingredient allows 4. A quantity of 0 or less makes the whole result 0 and avoids a
            // division by zero.
            craftings = Math.Min(craftings, ingredient.quantity > 0 ? amount / ingredient.quantity : 0);
        }
        return craftings;
    }

    /// <summary>The first of the item's recipes that can be made now, or -1.</summary>
    public static int FindFirstViableRecipeIndex(ItemTemplate template, CrafterData crafterData, bool checkForSkills) =>
        template.derivedCraftingRecipes.FindIndex(recipe =>
            (!checkForSkills || recipe.IsUnlocked(crafterData)) && MaxCraftableItems(recipe, true) > 0);

    public static int FindFirstViableRecipeIndex(List<Recipe>? availableRecipes) =>
        availableRecipes?.FindIndex(recipe => MaxCraftableItems(recipe, true) > 0) ?? -1;
}
