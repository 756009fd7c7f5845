/*
 * Checks an authored recipe against the item it makes and fills in figures left at 0. Validate
 * runs four checks in a fixed order and stops at the first that returns a text; null means that a
 * check passed. The order matters, because the first check rules out the null templates that the
 * last one would trip over, and CheckEffort sets the costs that CheckProfit compares.
 */
namespace Brindlemark.Game.Model.Crafting;

public sealed partial class Recipe
{
    public const int AbsoluteMinCraftingPointsPerLevel = 5;
    public const int AbsoluteMaxCraftingPointsPerLevel = 1800;

    /// <summary>Fills in what the author left at 0, and gives the first mistake or an empty text.</summary>
    public string Validate(ItemTemplate parent, int position)
    {
        // Cleared on each run, so a warning from an earlier run does not outlive its cause.
        lossWarning = craftingValueWarning = false;
        var problem = CheckIngredientLevels(parent) ?? CheckEffort(parent, position) ?? CheckProfit(parent)
            ?? CheckIngredients(parent);
        // Repeated skills are dropped only once all checks have passed; a faulty recipe keeps its
        // list as written.
        if (problem is null)
            requiredSkills = [.. requiredSkills.Distinct()];
        return problem ?? "";
    }

    private string? CheckIngredientLevels(ItemTemplate parent)
    {
        for (var i = 0; i < ingredients.Count; i++)
        {
            if (ingredients[i]?.template is not { } kind)
                return $"Ingredient #{i} of '{parent.itemName}' is null";
            // A higher level is accepted for loot, for the work of another profession and for
            // breakdown recipes.
            if (kind.itemLevel > parent.itemLevel && !kind.isLootOnly && kind.craftedBy == parent.craftedBy
                && !breakdownRecipe)
            {
                return $"Ingredient #{i} ('{kind.itemName}' LVL:{kind.itemLevel}) of '{parent.itemName}' "
                    + "is of higher level than parent item!";
            }
        }
        return null;
    }

    private string? CheckEffort(ItemTemplate parent, int position)
    {
        // An item without a profession gets no suggestions either, so its zeros stay and
        // CheckProfit uses the ingredient cost already stored.
        if (parent.craftedBy is null)
            return null;
        TakeSuggestions(parent);
        // Both limits grow with the item's level and are themselves allowed: level 10 accepts 50
        // to 18000 points.
        var least = AbsoluteMinCraftingPointsPerLevel * parent.itemLevel;
        var most = AbsoluteMaxCraftingPointsPerLevel * parent.itemLevel;
        if (adjustedCraftingRecipe || (craftPointsNeeded >= least && craftPointsNeeded <= most))
            return null;
        craftingValueWarning = true;
        return $"The crafting points needed for Recipe #{position} of '{parent.itemName}' is too "
            + (craftPointsNeeded < least ? $"low! (Min = {least})" : $"high! (Max = {most})");
    }

    private void TakeSuggestions(ItemTemplate parent)
    {
        recipeIngredientCost = GameBalancing.RecipeIngredientCost(this, parent);
        suggestedCraftPointsNeeded = GameBalancing.suggestCraftingPointsForRecipe(this, parent);
        suggestedCraftingCost = GameBalancing.suggestCraftingCostForRecipe(this, parent);
        suggestedCraftingXPGivenByLevel = GameBalancing.suggestExperiencePointsForRecipeByLevel(this, parent);
        suggestedCraftingXPGivenByComplexity = GameBalancing.suggestExperiencePointsForRecipeByComplexity(this, parent);
        parentItemLevel = parent.itemLevel;
        // The suggestions are all worked out before any 0 is replaced. A figure other than 0 is
        // kept, so a later run does not overwrite what this one filled in.
        if (craftingCost == 0)
            craftingCost = suggestedCraftingCost;
        // The lower suggestion wins: 40 by level and 25 by complexity give 25.
        if (craftingExperienceGiven == 0)
            craftingExperienceGiven = Math.Min(suggestedCraftingXPGivenByLevel, suggestedCraftingXPGivenByComplexity);
        if (craftPointsNeeded == 0)
            craftPointsNeeded = suggestedCraftPointsNeeded;
    }

    private string? CheckProfit(ItemTemplate parent)
    {
        // Breaking even is enough: two pieces at 50 cover a cost of 60 plus ingredients of 40.
        if (lossMakingRecipe || parent.itemPrice * quantityProduced >= craftingCost + recipeIngredientCost)
            return null;
        lossWarning = true;
        return $"Item:{parent.itemName} price of {parent.itemPrice} is too low for a profit to be made when crafting!"
            + $"\nCrafting Cost:{craftingCost}[{suggestedCraftingCost}] + Ingredients:{recipeIngredientCost}";
    }

    private string? CheckIngredients(ItemTemplate parent)
    {
        // Each line counts itself, so only a count above 1 means a duplicate.
        if (ingredients.Find(line => CountIngredientEntriesOfType(line.template!.uid) > 1)?.template is { } twice)
            return $"Multiple instances of ingredient '{twice.itemName}' in recipe for '{parent.itemName}'";
        // Stops at the first line with a problem; if every line returns an empty text, the result
        // is null, as the other checks give.
        return ingredients.Select((line, i) => line.Validate(parent, this, i)).FirstOrDefault(problem => problem != "");
    }
}
