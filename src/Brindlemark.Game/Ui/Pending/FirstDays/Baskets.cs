namespace Brindlemark.Game.Ui.Pending;

/// <summary>Packs the raw ingredients that the crafters lack, always of one quality so that they stack.</summary>
public static class Baskets
{
    public const string LEAVES = "Tana Leaves";

    private const int QUALITY = 15;
    private const int FIRST_LEAVES = 18;
    private const int LEAVES_IN_A_BASKET = 30;
    private const int BATCHES_OF_ANYTHING_ELSE = 5;

    private static PlayerData Game => PlayerData.instance;

    /// <summary>Leaves if they have run out, then what is missing for the recipes that are nearest to hand.</summary>
    public static List<ItemQuantity> Pack(string bringer)
    {
        var shortages = Game.crafters.SelectMany(WareUses.KnownRecipes)
            .Select(known => known.Recipe.ingredients.FindAll(IsLacking))
            .Where(lacking => lacking.TrueForAll(line => line.template is { isLootOnly: true, isGeneric: true }))
            .OrderBy(lacking => !lacking.Exists(IsLeaves) || lacking.Count > 1)
            .ThenBy(lacking => lacking.Count + Chance.Range(0f, 1.5f));
        return
        [
            .. shortages.SelectMany(lacking => lacking).DistinctBy(line => line.template)
                .Take(NPCTrading.NPC_ITEMSLOTS_MINIMUM).Select(line => Stack(line.template!, Amount(line), bringer)),
        ];
    }

    public static ItemQuantity Stack(ItemTemplate ware, int quantity, string bringer) => new(
        CraftingAndLootSystem.CreateLootItem(NPCTrading.WARES_SOURCE, bringer, ware, false, QUALITY, QUALITY, 1)!,
        quantity);

    private static bool IsLacking(IngredientQuantity line) =>
        !Game.inventory.containsItemQuantity(line.ingredientUID, line.quantity);

    private static bool IsLeaves(IngredientQuantity line) => line.template?.itemName == LEAVES;

    private static int Amount(IngredientQuantity line) =>
        !IsLeaves(line) ? line.quantity * BATCHES_OF_ANYTHING_ELSE
        : Game.numberOfItemsCrafted == 0 ? FIRST_LEAVES
        : LEAVES_IN_A_BASKET;
}
