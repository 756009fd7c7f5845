/*
 * Turns a crafting request into a finished item. CraftItem derives the quality and caps it, has
 * CreateItemOfQuality build the item, lets the ingredients pass on attributes and effects, adds
 * the boosts, prices the item and names it last. Ingredients and recipe entries are paired by
 * position, so the supplied list has to be in the recipe's order. DeriveQuality and
 * AverageIngredientQuality change neither request nor item, and can be called without crafting
 * anything.
 */
namespace Brindlemark.Game.Model.Items;

public static partial class CraftingAndLootSystem
{
    /// <summary>A crafted item is worth at least its labour and ingredients times this.</summary>
    public const float STANDARD_PROFIT_MULTIPLIER = 1.08f;

    /// <summary>
    /// The item that a job makes; one instance stands for the whole batch. A preview leaves no trace.
    /// </summary>
    public static ItemInstance? CraftItem(CraftingRequest craftingRequest, bool preview)
    {
        if (ItemDatabase.GetTemplateByUID(craftingRequest.itemTemplateUID) is not { } template
            || craftingRequest is not { crafterData: { } crafter, craftingRecipe: { } recipe })
        {
            Log.Error($"CraftingAndLootSystem(CraftItem): Nobody can craft '{craftingRequest.itemTemplateUID}'!");
            return null;
        }

        var supplied = craftingRequest.ingredientsSupplied;
        var derived = DeriveQuality(craftingRequest, template, supplied);
        // Only a quality above the cap sets the flag: 82 under a cap of 80 gives 80 and true,
        // while exactly 80 gives false. The request is written to in a preview as well.
        craftingRequest.qualityCapReached = derived > craftingRequest.maxQualityAllowed;
        var quality = Math.Min(derived, craftingRequest.maxQualityAllowed);

        var item = CreateItemOfQuality(
            template, quality, GetCraftedItemId(crafter, preview), recipe.zeroTemplateAttributesWhenCrafted);
        ApplyIngredientPolicyToItem(item, recipe, supplied);
        ApplyEffectIngredientPolicyToItem(item, recipe, supplied);
        (item.itemSource, item.itemSourceId) = ("crafter", crafter.crafterId);
        // Follows the ingredient policies, so that the boosts come on top of what was inherited.
        item.AddAttributes(craftingRequest.craftingBoostedAttributes, true, true);
        item.itemPrice = BoostedPrice(item.itemPrice, craftingRequest, recipe);
        item.itemProvenance = new ItemProvenance(crafter, template.uid, template.itemLevel);
        if (!preview)
        {
            // A quantity of three with a recipe that yields four counts as 12 items made.
            crafter.GetCrafterTemplateHistoryByUID(template.uid)
                .RecordNewItem(quality, craftingRequest.quantity * recipe.quantityProduced);
        }

        // With fewer ingredients than the recipe lists, the name is made from the recipe's dummy
        // list instead.
        var namesakes = supplied.Count < recipe.ingredients.Count ? recipe.ingredientDummyList : supplied;
        item.itemName = ItemNamingDatabase.instance.GenerateItemName(item, namesakes);
        return item;
    }

    /// <summary>The quality that ingredients, practice and boosts give, before the crafter's rank caps it.</summary>
    public static int DeriveQuality(
        CraftingRequest craftingRequest, ItemTemplate? template, List<ItemQuantity> ingredientsUsed) =>
        Maths.RoundToInt(
            craftingRequest.craftedItemHistoryBoost
            + AverageIngredientQuality(ingredientsUsed, craftingRequest.craftingRecipe)
            + craftingRequest.craftedItemTypeSpecializationsQualitySkillBoost
            + craftingRequest.ingredientSpecializationsFinalItemQualitySkillBoost
            + craftingRequest.crafterEffectsQualityBoostFactor + craftingRequest.crafterPerksQualityBoostFactor);

    /// <summary>The mean quality by quantity and by the recipe's weights.</summary>
    public static int AverageIngredientQuality(List<ItemQuantity>? ingredients, Recipe? recipe)
    {
        if (ingredients is null || recipe is null) return 0;

        float sum = 0, weight = 0;
        // Zip stops at the shorter list, so ingredients not yet supplied leave the mean alone. A
        // mismatch is only logged and still counts.
        foreach (var (position, (wanted, entry)) in recipe.ingredients.Zip(ingredients).Index())
        {
            if (!Matches(wanted, entry.itemDetails))
            {
                Log.Warning("<color=yellow>Ingredient order for provided does not match the recipe! Ingredient "
                    + $"#{position} is '{entry.itemDetails.itemTemplateName}' and recipe is "
                    + $"'{wanted.template?.itemName}</color>");
            }

            // Three of quality 40 at weight 1 and one of quality 80 at weight 2 give (120 + 160) /
            // (3 + 2) = 56.
            sum += wanted.qualityWeighting * (entry.quantity * entry.itemDetails.itemQualityInt);
            weight += wanted.qualityWeighting * entry.quantity;
        }

        // No ingredients, or weights that are all zero, would otherwise divide zero by zero.
        return weight == 0 ? 0 : Maths.RoundToInt(sum / weight);
    }

    /// <summary>The quality's price with the value boosts, and never less than the cost with a profit.</summary>
    private static int BoostedPrice(int qualityPrice, CraftingRequest request, Recipe recipe)
    {
        var cost = recipe.craftingCost + request.ingredientsSupplied.Sum(entry => entry.itemDetails.itemPrice);
        var boosts = request.craftedItemGoldPriceBoostFactor + request.crafterEffectsItemPriceBoostFactor
            + request.crafterPerksPriceBoostFactor;
        // The boosts are percentages that are added together. A quality price of 150 with boosts
        // of 10 becomes 165 before the floor is compared; a price of 100 without boosts, at a cost
        // of 110, is lifted to the floor of 119.
        var floor = Maths.CeilToInt((STANDARD_PROFIT_MULTIPLIER + boosts / 100) * cost);
        return Math.Max(qualityPrice + (int)Math.Ceiling((double)qualityPrice * boosts / 100), floor);
    }
}
