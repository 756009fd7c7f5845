namespace Brindlemark.Game.Trading;

/// <summary>What a ware is good for in this shop, for a player who must decide whether to buy or keep it.</summary>
public static class WareUses
{
    /// <summary>The recipes that a crafter can follow at the present level, each with what it makes.</summary>
    public static IEnumerable<(ItemTemplate Product, Recipe Recipe)> KnownRecipes(CrafterData crafter) =>
        from product in crafter.crafterTemplate.craftableItems
        where product.itemLevel <= crafter.lastLevel && !product.isContainer
        from recipe in product.derivedCraftingRecipes
        where recipe.IsUnlocked(crafter)
        select (product, recipe);

    /// <summary>What the player's crafters could make with it: first what names it, then the simplest.</summary>
    public static List<ItemTemplate> Products(ItemTemplate ware) =>
    [
        .. PlayerData.instance.crafters.SelectMany(KnownRecipes)
            .Where(known => known.Recipe.ingredients.Exists(line => line.template == ware || CanStandIn(ware, line)))
            .OrderBy(known => !known.Recipe.ingredients.Exists(line => line.template == ware))
            .ThenBy(known => known.Product.itemLevel).Select(known => known.Product).Distinct(),
    ];

    /// <summary>A line for the counter, about a ware that is on offer or about one of the player's own.</summary>
    public static string Describe(ItemTemplate ware, bool isOnOffer) => Products(ware) switch
    {
        [var only] => $"<color=green>Goes into {only.itemName}.</color>",
        [var first, .. var others] => $"<color=green>Goes into {first.itemName} and {others.Count} more.</color>",
        _ when isOnOffer => "Not for your crafters, but a shelf will sell it.",
        _ => $"A shelf sells one in {BrindlemarkUtils.SecondsToTimeString(ware.sellTimeSeconds)}, at the fair price.",
    };

    private static bool CanStandIn(ItemTemplate ware, IngredientQuantity line) =>
        line.allowSwapBetweenIngredientClass && ware.swappableIngredientClass != ItemTemplate.NO_INGREDIENT_CLASS
        && line.template?.swappableIngredientClass == ware.swappableIngredientClass;
}
