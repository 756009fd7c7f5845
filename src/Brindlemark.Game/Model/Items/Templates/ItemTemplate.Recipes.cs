/*
 * Keeps two views of the authored recipes, each built on first read and then held: the recipes in
 * use, and the uids of the kinds they ask for. ApplySplittingToRecipe extends the first view, with
 * SplitIngredient building one variant for each way to divide a quantity. Later changes to the
 * authored list do not show in a view that is already built.
 */
namespace Brindlemark.Game.Model.Items;

public partial class ItemTemplate
{
    private List<Recipe>? _derivedCraftingRecipes;
    private List<string>? _ingredientTemplateUIDs;

    public Recipe? baseRecipe => craftingRecipes.FirstOrDefault();

    /// <summary>
    /// The recipes in use: copies of the authored ones, plus those that rules and skills add at start.
    /// </summary>
    public List<Recipe> derivedCraftingRecipes
    {
        get => _derivedCraftingRecipes ??= craftingRecipes.ConvertAll(recipe => recipe.Clone());
        set => _derivedCraftingRecipes = value;
    }

    /// <summary>The kinds that the authored recipes ask for, each once.</summary>
    public List<string> ingredientTemplateUIDs => _ingredientTemplateUIDs ??=
    [
        .. craftingRecipes.SelectMany(recipe => recipe.ingredients).Select(ingredient => ingredient.template)
            .OfType<ItemTemplate>().Select(kind => kind.uid).Distinct(),
    ];

    public bool recipeAlreadyExists(Recipe recipe) => derivedCraftingRecipes.Exists(known => known.Equals(recipe));

    /// <summary>Adds the variants of a recipe in which one ingredient may come from several smaller stacks.</summary>
    public void ApplySplittingToRecipe(
        IngredientStackSplittingCrafterSkill skill, Recipe recipe, int recipeIndex, int ingredientIndex)
    {
        var entry = recipe.ingredients[ingredientIndex];
        // A variant notes the skill and the ingredient, so passing it in again does not split its
        // parts further.
        if (recipe.isSkillAlreadyApplied(skill.uid, entry.ingredientUID)) return;

        // The fraction is dropped after adding one: a factor of 2 asks for 3 parts, and so does
        // 2.5.
        var splits = (int)(skill.skillFactor + 1);
        foreach (var (number, parts) in IngredientSplitting.GetSplitPossibilities(entry.quantity, splits).Index())
        {
            if (parts.Contains(0))
            {
                Log.Error($"Error while processing split for OriginalQty={entry.quantity} and NumSplits={splits} "
                    + $"on Recipe #{recipeIndex}. Quantity is ZERO!");
            }

            var variant = SplitIngredient(recipe, ingredientIndex, parts);
            variant.RegisterSkillApplied(skill.uid, entry.ingredientUID);
            variant.uid = $"{recipe.uid}_{skill.uid}_{number}";
            // This grows the list in use, so a caller must not be walking that same list with
            // foreach.
            if (!recipeAlreadyExists(variant)) derivedCraftingRecipes.Add(variant);
        }
    }

    private static Recipe SplitIngredient(Recipe recipe, int ingredientIndex, IReadOnlyList<int> parts)
    {
        // Quantities are changed in the clone below, so Recipe.Clone has to copy the ingredients
        // too, or the source recipe would change with it.
        var variant = recipe.Clone();
        var first = variant.ingredients[ingredientIndex];
        first.quantity = parts[0];
        // With parts 3, 2 and 1, the entry itself takes 3, and copies with 2 and 1 are appended.
        foreach (var quantity in parts.Skip(1))
        {
            var part = first.Clone();
            part.quantity = quantity;
            variant.ingredients.Add(part);
        }

        // A fixed order makes parts 1, 2, 3 and 3, 2, 1 end as the same list. Positions may shift,
        // so ingredientIndex need not hold for the variant.
        variant.ingredients =
        [
            .. variant.ingredients.OrderBy(entry => entry.ingredientUID, StringComparer.Ordinal)
                .ThenByDescending(entry => entry.quantity),
        ];
        return variant;
    }
}
