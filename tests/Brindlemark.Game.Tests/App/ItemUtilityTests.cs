/*
 * Checks the item helpers in BrindlemarkUtils: sorting of slots, the number of items a recipe can
 * yield, and the slots needed to take worn equipment back. A fresh TestGame is started for each
 * case, because xUnit builds a new instance per case and calls Dispose after it. Tests put goods
 * into that game and then call the static helpers, which find the player's stock through shared
 * state.
 */
namespace Brindlemark.Game.Tests;

public sealed class ItemUtilityTests : IDisposable
{
    private readonly TestGame game = TestGame.Start(settles: false);

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(ChooseItemSortBy.nameASC, new[] { 70, 10, 50 })]
    [InlineData(ChooseItemSortBy.nameDESC, new[] { 10, 50, 70 })]
    [InlineData(ChooseItemSortBy.qualityASC, new[] { 10, 50, 70 })]
    [InlineData(ChooseItemSortBy.qualityDESC, new[] { 70, 50, 10 })]
    public void Sorting_leaves_free_slots_last_and_equal_names_in_rising_quality(
        ChooseItemSortBy order, int[] qualities)
    {
        // The free slot stands first, so a sort that left it in place would fail. For nameASC the
        // result is Bog Myrtle 70, then Pepper Root 10 and 50; nameDESC swaps the names but still
        // puts 10 before 50.
        List<ItemQuantity> slots =
            [new(), new(game.MakeItem("Pepper Root", 50), 1), new(game.MakeItem("Bog Myrtle", 70), 1),
                new(game.MakeItem("Pepper Root", 10), 1)];

        BrindlemarkUtils.CreateSortedList(slots, order);

        Assert.Equal(qualities, slots.Take(3).Select(slot => slot.itemDetails.itemQualityInt));
        Assert.True(slots[3].itemDetails.isEmpty);
    }

    [Fact]
    public void Each_ingredient_counts_one_stack_of_its_own()
    {
        game.GiveItem("Bog Myrtle", 9, 20);
        game.GiveItem("Bog Myrtle", 4, 60);

        Assert.Equal(4, Craftable(Myrtle(2)));
        // Two equal ingredients take separate stacks: 9 / 2 gives 4, 4 / 2 gives 2, and the
        // smaller counts. A minimum quality of 50 leaves only the stack of 4, a third ingredient
        // finds no stack, and an empty recipe gives the cap of 999.
        Assert.Equal(2, Craftable(Myrtle(2), Myrtle(2)));
        Assert.Equal(2, Craftable(Myrtle(2, minimumQuality: 50)));
        Assert.Equal(0, Craftable(Myrtle(1), Myrtle(1), Myrtle(1)));
        Assert.Equal(999, Craftable());

        IngredientQuantity Myrtle(int quantity, int minimumQuality = 0) =>
            new() { ingredientUID = game.Kind("Bog Myrtle").uid, quantity = quantity, minimumQuality = minimumQuality };

        static int Craftable(params IngredientQuantity[] ingredients) =>
            BrindlemarkUtils.MaxCraftableItems(new Recipe { ingredients = [.. ingredients] }, true);
    }

    [Fact]
    public void A_larger_stack_of_the_same_class_stands_in_only_where_swaps_are_allowed()
    {
        // Takes any class with two or more generic kinds from the content, so the test depends on
        // no particular item names.
        var kin = ItemDatabase.instance.itemTemplates.Where(kind => kind.isGeneric)
            .GroupBy(kind => kind.swappableIngredientClass)
            .First(group => $"{group.Key}" is not ("None" or "") && group.Count() > 1).ToList();
        game.GiveItem(kin[0].name, 2);
        game.GiveItem(kin[1].name, 5);
        var recipe = new Recipe { ingredients = [new(kin[0], kin[0].uid) { allowSwapBetweenIngredientClass = true }] };

        Assert.Equal((5, 2),
            (BrindlemarkUtils.MaxCraftableItems(recipe, true), BrindlemarkUtils.MaxCraftableItems(recipe, false)));
    }

    [Fact]
    public void A_two_handed_weapon_needs_one_place_and_goods_that_stack_none()
    {
        var glaive = game.MakeItem("Reaping Glaive");
        // Both hands hold the same glaive object, which must count once. The empty entry needs
        // nothing, and the potion can join the stack it was cloned from.
        List<EquipmentSlotItem> worn = [new() { item = glaive }, new() { item = glaive }, new(), new()
        {
            item = game.GiveItem("Healing Potion").Clone(),
        }];

        Assert.Equal(1,
            BrindlemarkUtils.SlotsRequiredToReturnEquipmentToInventory(PlayerData.instance.inventory, worn));
    }
}
