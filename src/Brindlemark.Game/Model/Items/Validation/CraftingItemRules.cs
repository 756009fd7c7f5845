/*
 * Checks how an item kind is crafted and yields one message for each problem found. Problems is a
 * lazy iterator: it runs the checks in order and hands single recipes to RecipeProblems, loot
 * without a crafter to RaiseToLootMinimums and ingredients to UseProblem. It also writes to the
 * kind, filling in the ingredient class and raising loot values, and this happens only while the
 * sequence is being read. Some checks yield an empty string when they find nothing, so an empty
 * entry is not a problem. ItemDatabase.instance must be loaded first, since classes and recipes
 * are looked up there.
 */
namespace Brindlemark.Game.Model.Items;

/// <summary>
/// Whether a kind can be come by, whether its recipes are sound, and whether an ingredient has a use.
/// </summary>
internal static class CraftingItemRules
{
    private const string PREFIX = "ItemTemplate(Validate):";

    public static IEnumerable<string> Problems(ItemTemplate kind)
    {
        // An empty class becomes the NONE class before the lookup, so a kind that names no class
        // is judged by that one.
        if (kind.swappableIngredientClass.Length == 0) kind.swappableIngredientClass = ItemTemplate.NO_INGREDIENT_CLASS;
        if (!ItemDatabase.instance.swappableIngredientClasses.Contains(kind.swappableIngredientClass))
        {
            yield return $"Unknown swappableIngredientClass value '{kind.swappableIngredientClass}' "
                + $"for item '{kind.itemName}'";
        }

        foreach (var (position, recipe) in kind.craftingRecipes.Index())
        {
            // The pattern lets both null and an empty string pass as no problem.
            if (recipe.Validate(kind, position) is { Length: > 0 } problem)
            {
                yield return $"{problem}(Recipe #{position})";
            }
        }

        if (kind.craftedBy is null)
        {
            // Without a crafter, only a loot-only kind with no recipes is accepted, and that kind
            // gets its minimum values instead of a message.
            if (kind.craftingRecipes.Count > 0 || !kind.isLootOnly)
            {
                yield return $"No crafter supplied for '{kind.itemName}'!";
            }
            else RaiseToLootMinimums(kind);
        }

        if (kind is { itemType: ItemType.Weapon_Part, isGeneric: false })
        {
            yield return $"Weapon part '{kind.itemName}' is not marked as Generic!";
        }

        if (kind.isCraftable && kind.itemType != ItemType.Container)
        {
            foreach (var problem in kind.craftingRecipes.SelectMany((_, i) => RecipeProblems(kind, i)))
            {
                yield return problem;
            }
            if (kind.qualityProfile is { } profile)
            {
                yield return profile.Validate();
                // Ends the whole sequence, so for a craftable kind with a quality profile the
                // checks below are not reached.
                yield break;
            }

            if (kind.variableQualityProfile is null)
            {
                yield return $"{PREFIX}{kind.name} has no quality profile nor variable quality profile "
                    + "for a craftable item!!";
            }
        }

        if (kind is { isCraftable: false, isGeneric: false, isLootOnly: false } and not ItemTemplateContainer)
        {
            yield return $"{PREFIX}'{kind.name}' is not generic but cannot be crafted?";
        }

        // Compares enum values, so the ingredient types must stay next to each other in ItemType,
        // from Crafted_Ingredient to Metal_Ingredient.
        if (kind.itemType is >= ItemType.Crafted_Ingredient and <= ItemType.Metal_Ingredient)
        {
            yield return UseProblem(kind);
        }
    }

    /// <summary>
    /// Lifts values that are too low for the level and leaves higher ones alone. At level 10 the
    /// price becomes at least 10, the craft points at least 665 and the selling time at least 60
    /// seconds.
    /// </summary>
    private static void RaiseToLootMinimums(ItemTemplate kind)
    {
        var level = kind.itemLevel;
        kind.itemPrice = Math.Max(kind.itemPrice, level);
        // The limit and the new value differ: at level 10 a cost of 9 becomes 50, but a cost of 10
        // stays 10.
        if (kind.craftingCost < level) kind.craftingCost = GameBalancing.CraftingCostPerLevel * level;
        kind.craftPointsNeeded = Math.Max(kind.craftPointsNeeded, GameBalancing.suggestCraftPointsPerLevel(level));
        kind.sellTimeSeconds = Math.Max(kind.sellTimeSeconds, 6 * level);
    }

    private static IEnumerable<string> RecipeProblems(ItemTemplate kind, int position)
    {
        var recipe = kind.craftingRecipes[position];
        var subject = $"{PREFIX}'{kind.name}'";
        var incomplete = $"{subject} missing recipe ingredients for craftable item recipe #{position}";
        // Looks only at earlier recipes, so of two that share a uid just the later one is
        // reported.
        if (kind.craftingRecipes.Take(position).Any(earlier => earlier.uid == recipe.uid))
        {
            yield return $"{subject} recipe #{position} has same UID as a previous recipe!";
        }

        if (recipe.ingredients is []) yield return incomplete;
        if (recipe.quantityProduced < 1)
        {
            yield return $"{subject} has quantityProduced value less than 1 for craftable item recipe #{position}";
        }

        HashSet<string?> classesMet = [];
        foreach (var (number, ingredient) in recipe.ingredients.Index())
        {
            var ingredientClass = ingredient.template?.swappableIngredientClass;
            // The class is noted before the swap check below, so a swappable ingredient also
            // clashes with an earlier one that may not be swapped. Ingredients without a template
            // share the null class.
            var isRepeated = !classesMet.Add(ingredientClass);
            if (ingredient.quantity < 1) yield return $"{incomplete}, ingredient #{number}";
            if (!ingredient.allowSwapBetweenIngredientClass) continue;

            var place = $"{PREFIX}{kind.name} Recipe #{position}, ingredient #{number}";
            if (ingredientClass == ItemTemplate.NO_INGREDIENT_CLASS)
            {
                yield return $"{place} allows swapping ingredient classes but class is NONE!";
            }

            if (isRepeated) yield return $"{place} detected same ingredient class included multiple times!";
        }
    }

    private static string UseProblem(ItemTemplate kind)
    {
        // Searches the recipes of the whole catalogue until one ingredient fits, by template, by
        // uid, or by class where swapping is allowed.
        var isUsed = ItemDatabase.instance.itemTemplates
            .SelectMany(other => other.craftingRecipes).SelectMany(recipe => recipe.ingredients)
            .Any(ingredient => ingredient.template == kind || ingredient.ingredientUID == kind.uid
                || (ingredient.allowSwapBetweenIngredientClass
                    && ingredient.template?.swappableIngredientClass == kind.swappableIngredientClass));
        return isUsed ? "" : $"{PREFIX}'{kind.name}' is not used in any recipes!";
    }
}
