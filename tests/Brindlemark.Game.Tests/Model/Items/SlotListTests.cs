namespace Brindlemark.Game.Tests;

public sealed class SlotListTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    public void Dispose() => game.Dispose();

    [Fact]
    public void An_equal_stack_is_preferred_and_a_full_list_refuses_the_rest()
    {
        var slots = game.EmptyInventory(2);
        game.GiveItem("Oak Bow");
        game.GiveItem("Tana Leaves", 2);
        var announced = 0;
        GameEventManager.OnItemAdddedToInventory += (_, quantity) => announced += quantity;

        Assert.False(slots.AddToInventory(game.MakeItem("Oak Bow")));
        slots.RemoveItemFromInventory(0, 5);
        Assert.True(slots.AddToInventory(game.MakeItem("Tana Leaves"), 3));
        Assert.True(slots.AddToInventory(game.MakeItem("Tana Leaves"), 1, isReversible: true));

        Assert.Equal(" x0, Tana Leaves x6", Listed(slots));
        Assert.Equal(3, announced);
        Assert.False(slots.CanAddItemToInventory(game.MakeItem("Oak Bow"), 2));
        Assert.True(slots.CanAddItemToInventory(game.MakeItem("Gossip Wheat"), 20));
        Assert.False(slots.RemoveItemFromInventory(slots[1].itemDetails.uniqueItemInstanceId, 7));
    }

    [Fact]
    public void The_first_of_the_largest_fitting_stacks_is_found()
    {
        var slots = game.EmptyInventory(5);
        var leaves = game.GiveItem("Tana Leaves", 9, 10).templateUID;
        game.GiveItem("Tana Leaves", 5, 40);
        game.GiveItem("Tana Leaves", 5, 50);
        game.GiveItem("Dandle Petals", 4);
        var position = 77;

        Assert.Equal((0, 77), (slots.AmountOfTemplateInInventory(leaves, ref position, 10), position));
        Assert.Equal((5, 1), (slots.AmountOfTemplateInInventory(leaves, ref position, 1, 20), position));
        Assert.Equal((5, 2), (slots.AmountOfTemplateInInventory(leaves, ref position, 1, 0, [0, 1]), position));
        Assert.Equal(
            (4, 3),
            (slots.MaxAmountOfTemplateItemOfIngredientClassInInventory("Apron greens", out position), position));
        Assert.Equal(
            (0, -1), (slots.MaxAmountOfTemplateItemOfIngredientClassInInventory("None", out position), position));
    }

    [Theory]
    [InlineData(3, "Tana Leaves x3, Oak Bow x1, Gossip Wheat x4")]
    [InlineData(2, "Tana Leaves x1,  x0")]
    public void A_container_is_emptied_whole_or_not_at_all(int size, string expected)
    {
        var slots = game.EmptyInventory(size);
        game.GiveItem("Tana Leaves");
        var sack = game.MakeItem("Cloth Sack");
        sack.itemAddedIntoContainer(game.MakeItem("Oak Bow"), 1);
        sack.itemAddedIntoContainer(game.MakeItem("Tana Leaves"), 2);
        sack.itemAddedIntoContainer(game.MakeItem("Gossip Wheat"), 4);

        Assert.Equal(size == 3, slots.OpenContainerOrDisplayError(sack) is not null);
        Assert.Equal(expected, Listed(slots));
    }

    [Fact]
    public void A_container_takes_what_fits_and_when_full_only_generic_things()
    {
        var tin = game.MakeItem("Biscuit Tin");

        Assert.False(tin.itemAddedIntoContainer(game.MakeItem("Damp Straw"), 1));
        Assert.False(tin.itemAddedIntoContainer(game.MakeItem("Avalanche Harness"), 1));
        Assert.Equal(4, Enumerable.Range(0, 5).Count(_ => tin.itemAddedIntoContainer(game.MakeItem("Copper Ring"), 1)));
    }

    [Theory]
    [InlineData(false, "Cloth Sack x1,  x0")]
    [InlineData(true, " x0,  x0")]
    public void Quest_items_are_taken_back_even_out_of_containers(bool withContainer, string expected)
    {
        var slots = game.EmptyInventory(2);
        var (sack, hidden) = (game.GiveItem("Cloth Sack"), game.MakeItem("Copper Ring"));
        hidden.questId = game.GiveItem("Tana Leaves", 3).questId = "errand";
        sack.itemAddedIntoContainer(hidden, 1);

        Assert.True(slots.RemoveQuestItemFromInventory("errand", withContainer));

        Assert.Equal(expected, Listed(slots));
        Assert.Empty(sack.containerContents);
    }

    [Fact]
    public void Tidying_merges_like_stacks_but_never_with_a_quest_stack()
    {
        ItemQuantity Leaves(int quantity, int quality) => new(game.MakeItem("Tana Leaves", quality), quantity);
        List<ItemQuantity> loot = [Leaves(1, 40), Leaves(2, 40), Leaves(4, 41), Leaves(8, 43)];
        loot[0].itemDetails.questId = "errand";

        loot.Rationalize(9, 1);

        Assert.Equal([(1, 40), (6, 41), (8, 43)], loot.Select(entry => (entry.quantity, entry.itemDetails.qualityInt)));
    }

    [Fact]
    public void Tidying_packs_an_empty_container_up_to_the_limit()
    {
        string[] names = ["Tana Leaves", "Cloth Sack", "Dandle Petals", "Copper Ring"];
        var loot = names.Select(name => new ItemQuantity(game.MakeItem(name), 1)).ToList().Rationalize(2, 0);

        Assert.Equal("Cloth Sack x1, Copper Ring x1", Listed(loot));
        Assert.Equal(2, loot[0].itemDetails.containerContents.Count);
    }

    [Fact]
    public void Consumables_are_listed_by_who_may_have_them()
    {
        var slots = game.EmptyInventory(4);
        game.GiveItem("Tana Leaves");
        game.GiveItem("Healing Potion");
        game.GiveItem("Strong Tea", 3);
        IEnumerable<int> For(ItemConsumeTarget consumer) =>
            slots.GetConsumeableInventoryItems(consumer, "Doorward", []).Select(entry => entry.playerInventoryIndex);

        Assert.Equal([2], For(ItemConsumeTarget.Crafter));
        Assert.Contains(1, For(ItemConsumeTarget.Hero));
        game.Kind("Healing Potion").allowedClasses.Add("Hedgebow");
        game.Kind("Strong Tea").consumeRequiredSkills.Add("Journeyman");
        Assert.Empty(For(ItemConsumeTarget.Hero).Concat(For(ItemConsumeTarget.Crafter)));
    }

    private static string Listed(List<ItemQuantity> slots) =>
        string.Join(", ", slots.Select(slot => $"{slot.itemDetails.itemTemplateName} x{slot.quantity}"));
}
