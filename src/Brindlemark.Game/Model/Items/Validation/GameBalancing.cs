/*
 * Computes suggested costs, craft points and experience from item levels and recipe ingredients,
 * without changing either. The recipe formulas add up ingredient values through Total, while the
 * level formulas draw a straight line from level 1 to maxLevel through AtLevel. Round and
 * RoundDown then bring most results to a multiple of a step. CraftingItemRules also uses the
 * per-level values as minimums for loot.
 */
namespace Brindlemark.Game.Model.Items;

/// <summary>Formulas that suggest labour, time and experience to whoever writes a recipe.</summary>
public static class GameBalancing
{
    public const int minCraftingPointsPerLevel = 5;
    public const int maxCraftingPointsPerLevel = 3600;
    public const int roundCraftingPointsToNearest = 5;
    public const int roundCraftingCostToNearest = 5;
    public const int CraftingCostPerLevel = 5;
    public const int roundCraftingXPToNearest = 5;
    public const float minCraftingNumberPerLevel = 4;
    public const float maxCraftingNumberPerLevel = 10;
    /// <summary>
    /// A float, so that the division in AtLevel keeps its fraction; between whole numbers it would
    /// give 0 for all levels below the last.
    /// </summary>
    public const float maxLevel = 50;
    public const int xpLevel1 = 1000;
    public const int xpLevel50 = 54597740;

    public static int RecipeIngredientCost(Recipe recipe, ItemTemplate itemCrafted) =>
        Total(recipe, kind => kind.itemPrice);

    public static int suggestCraftingCostForRecipe(Recipe recipe, ItemTemplate itemCrafted)
    {
        var labour = Total(recipe, kind => kind.craftingCost);
        var withLevel = RoundDown(labour + CraftingCostPerLevel * itemCrafted.itemLevel, roundCraftingCostToNearest);
        // Keeps rounding from eating up the gain: with labour 14, level 1 and two ingredients, 19
        // rounds down to 15, so 14 + 2 = 16 wins.
        return Math.Max(withLevel, labour + recipe.ingredients.Count);
    }

    /// <summary>The ingredients' own time, and a tenth more for each level that the item stands above them.</summary>
    public static int suggestCraftingPointsForRecipe(Recipe recipe, ItemTemplate itemCrafted)
    {
        // An ingredient with no craft points of its own counts as 10 for each of its levels.
        var points = Total(recipe, kind => kind.craftPointsNeeded == 0 ? 10 * kind.itemLevel : kind.craftPointsNeeded);
        var levels = recipe.ingredients.ConvertAll(ingredient => ingredient.template?.itemLevel ?? 0);
        // The average is a whole number and ignores quantities. The gap is at least 1, also for an
        // empty recipe, which would otherwise divide by zero.
        var gap = levels.Count == 0 ? 1 : Math.Max(1, itemCrafted.itemLevel - levels.Sum() / levels.Count);
        // Two pieces of a level 4 ingredient without points give 80; for a level 7 item the gap is
        // 3, so 24 is added and 104 becomes 100. The lower bound is 5 * 8 = 40.
        return Math.Max(
            RoundDown(Maths.RoundToInt(gap * 0.1f * points) + points, roundCraftingPointsToNearest),
            minCraftingPointsPerLevel * Total(recipe, kind => kind.itemLevel));
    }

    public static int suggestExperiencePointsForRecipeByLevel(Recipe recipe, ItemTemplate itemToCraft)
    {
        var levelStep = itemToCraft.craftedBy?.GetXPGainForLevel(itemToCraft.itemLevel) ?? 0;
        // Spreads the experience of a level over the pieces to be made: a step of 1000 at level 1,
        // where 4 are needed, gives 250 each. Without a crafter the result is 0.
        return Round(levelStep / suggestNumberToCraftForLevel(itemToCraft.itemLevel), roundCraftingXPToNearest);
    }

    public static int suggestExperiencePointsForRecipeByComplexity(Recipe recipe, ItemTemplate itemCrafted) =>
        suggestExperiencePointsForRecipeByLevel(recipe, itemCrafted);

    public static int suggestCraftPointsPerLevel(int level) =>
        Round(AtLevel(level, minCraftingPointsPerLevel, maxCraftingPointsPerLevel), roundCraftingPointsToNearest);

    /// <summary>How many pieces of their own level crafters should make to reach the next.</summary>
    public static float suggestNumberToCraftForLevel(int level) =>
        AtLevel(level, minCraftingNumberPerLevel, maxCraftingNumberPerLevel);

    public static int suggestExperiencePointsByRawLevel(int level) =>
        Round(AtLevel(level, xpLevel1, xpLevel50), roundCraftingXPToNearest);

    /// <summary>
    /// The share is 0 at level 1 and 1 at level 50, which yields exactly the first and the last
    /// value.
    /// </summary>
    private static float AtLevel(int level, float first, float last) =>
        Maths.Lerp(first, last, (level - 1) / (maxLevel - 1));

    private static int Round(float value, int step) => step * Maths.RoundToInt(value / step);

    /// <summary>
    /// Whole-number division drops the remainder, so 27 with step 5 becomes 25.
    /// </summary>
    private static int RoundDown(int value, int step) => step * (value / step);

    /// <summary>
    /// Multiplies by the quantity of each ingredient; one without a template adds 0.
    /// </summary>
    private static int Total(Recipe recipe, Func<ItemTemplate, int> each) =>
        recipe.ingredients.Sum(ingredient => ingredient.template is { } kind ? each(kind) * ingredient.quantity : 0);
}
