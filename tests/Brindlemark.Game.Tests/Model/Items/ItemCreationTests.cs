namespace Brindlemark.Game.Tests;

public sealed class ItemCreationTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(100, 0, 52, false)]
    [InlineData(80, 28, 80, false)]
    [InlineData(80, 35, 80, true)]
    public void Quality_is_the_weighted_mean_plus_boosts_up_to_the_cap(int cap, int boost, int quality, bool isCapped)
    {
        // Four leaves count double: (8 × 58 + 4) / 9.
        var request = Request("Tana Extract", new(game.MakeItem("Tana Leaves", 58), 4),
            new(game.MakeItem("Dandle Petals", 4), 1));
        (request.maxQualityAllowed, request.craftedItemHistoryBoost) = (cap, boost);

        Assert.Equal(quality, CraftingAndLootSystem.CraftItem(request, true)!.itemQualityInt);
        Assert.Equal(isCapped, request.qualityCapReached);
    }

    [Fact]
    public void What_lies_in_a_found_chest_comes_from_where_the_chest_was_found()
    {
        var place = game.Location("Old Clay Pit");
        var chest = CraftingAndLootSystem.CreateLootItem(place.uid, "drop", game.Kind("Farm Chest"), false, 90, 90);

        Assert.Equal(
            [$"<b>Recovered From:</b> {place.displayName}"],
            chest.containerContents.Select(entry => entry.itemDetails.itemProvenance!.itemOrigin).Distinct());
    }

    [Fact]
    public void A_crafted_item_is_worth_more_than_it_cost_and_inherits_from_its_parts()
    {
        var (ingots, handles) = (game.MakeItem("Copper Ingots"), game.MakeItem("Tool Handles"));
        (ingots.itemPrice, handles.itemPrice) = (90, 8);
        var request = Request("Copper Shortsword", new(ingots, 1), new(handles, 1));
        request.craftingBoostedAttributes.damage = 2;

        var sword = CraftingAndLootSystem.CraftItem(request, false)!;

        Assert.Equal(113, sword.itemPrice); // 1.08 × (6 + 90 + 8), rounded up
        request.craftedItemGoldPriceBoostFactor = 10;
        (request.crafterEffectsItemPriceBoostFactor, request.crafterPerksPriceBoostFactor) = (20, 70);
        Assert.Equal(217, CraftingAndLootSystem.CraftItem(request, true)!.itemPrice);
        Assert.Equal((19 + 1, 5 + 2), (sword.accuracy, sword.damage));
        Assert.True(sword.WasCraftedBy(request.crafterId));
    }

    [Fact]
    public void A_kind_is_listed_as_strong_as_its_plainest_ingredients_make_it()
    {
        var kinds = ItemDatabase.instance.itemTemplates.FindAll(kind => kind is { isCraftable: true, isGeneric: false });
        Assert.All(kinds, kind =>
        {
            var made = CraftingAndLootSystem.CraftItem(
                Request(kind.name, kind.derivedCraftingRecipes[0].ingredientDummyList), true)!;
            Assert.Equal(made.GameAttributesToString(), kind.BaseItem.GameAttributesToString());
        });
    }

    [Fact]
    public void Samples_of_containers_are_empty_so_that_nothing_of_them_enters_the_saved_game()
    {
        foreach (var kind in ItemDatabase.containers)
            _ = (kind.BaseItem, new RewardItemQuantity { templateUID = kind.uid, quality = 80 }.sampleItem);

        Assert.Empty(PlayerData.instance.allContainedItems);
    }

    [Fact]
    public void A_preview_leaves_no_trace()
    {
        var request = Request("Small Healing Potion", new ItemQuantity(game.MakeItem("Tana Leaves"), 3));
        request.quantity = 4;
        string Craft(bool preview) => CraftingAndLootSystem.CraftItem(request, preview)!.uniqueItemInstanceId;

        var (first, second, real, next) = (Craft(true), Craft(true), Craft(false), Craft(true));

        Assert.Equal([real, real], [first, second]);
        Assert.NotEqual(real, next);
        Assert.Equal(4, request.crafterData!.GetCrafterTemplateHistoryByUID(request.itemTemplateUID).craftedItemCount);
    }

    [Theory]
    [InlineData("Tana Leaves", 12, 10)]
    [InlineData("Tana Leaves", 13, 15)]
    [InlineData("Tana Leaves", 140, 100)]
    [InlineData("Oak Bow", 13, 13)]
    public void Generic_loot_comes_in_steps_of_five(string name, int drawn, int quality) =>
        Assert.Equal(quality, Loot(name, drawn).itemQualityInt);

    [Theory]
    [InlineData(0, true)]
    [InlineData(100, false)]
    public void A_lock_chance_of_none_or_all_is_certain(int chance, bool isUnlocked)
    {
        var chest = (ItemTemplateContainer)game.Kind("Farm Chest");
        chest.chanceOfBeingLocked = chance;

        Assert.All(Enumerable.Range(0, 1000), _ =>
            Assert.Equal(isUnlocked, CraftingAndLootSystem.CreateItemOfQuality(chest, 0, "chest").isUnlocked));
    }

    [Fact]
    public void Every_allowed_kind_turns_up_in_a_container_within_its_limits()
    {
        var sack = (ItemTemplateContainer)game.Kind("Cloth Sack");
        sack.allowedItemRanges.Add(
            new(sack.allowedItems[0], minQuantity: 1, maxQuantity: 1, minQuality: 0, maxQuality: 1, rounding: 1));

        var rolled = Enumerable.Range(0, 200).Select(_ => Assert.Single(sack.GetContents(0, 10))).ToList();

        Assert.Equal(sack.allowedItems.Count, rolled.DistinctBy(entry => entry.itemTemplate).Count());
        Assert.All(rolled.Where(entry => entry.itemTemplate == sack.allowedItems[0]),
            entry => Assert.Equal(1, entry.maxQuantity));
        Assert.Equal(4, sack.GetContents(100, 0).DistinctBy(entry => entry.itemTemplate).Count());
        Assert.NotEmpty(Loot("Cloth Sack", 50).containerContents);
    }

    [Fact]
    public void A_recipe_that_leads_back_to_itself_ends()
    {
        var kind = game.Kind("Copper Shortsword");
        kind.craftingRecipes[0].ingredients[1].craftingIngredient = kind;

        Loot(kind.name, 10);

        ExpectError("leads back to itself");
    }

    [Fact]
    public void New_ids_stay_clear_of_those_in_a_game_from_another_device()
    {
        game.GiveItem("Oak Bow").uniqueItemInstanceId = "L900000";
        game.GiveItem("Pot Mace").uniqueItemInstanceId = "Locksmith_2-7-5000";

        game.Restart(0);

        Assert.True(int.Parse(Loot("Bent Bow", 0).uniqueItemInstanceId[1..]) > 900000);
        Assert.EndsWith("-5001", CraftingAndLootSystem.GetCraftedItemId(PlayerData.instance.crafters[0], true));
    }

    [Theory]
    [InlineData(IngredientEffectsBasePolicy.DontInheritEffects, "Burning", 4, "Burning 5, Blazing 2")]
    [InlineData(IngredientEffectsBasePolicy.InheritOnlyLargestEffect, "Burning", 4, "Burning 5, Burning 4")]
    [InlineData(IngredientEffectsBasePolicy.InheritOnlyLargestEffect, "Burning", 1, "Burning 5, Blazing 2, Burning 1")]
    [InlineData(IngredientEffectsBasePolicy.InheritLargestEffectPerType, "Blazing", 9, "Burning 5, Blazing 9")]
    [InlineData(IngredientEffectsBasePolicy.InheritLargestEffectPerType, "Burning", 4,
        "Burning 5, Blazing 2, Burning 4")]
    [InlineData(IngredientEffectsBasePolicy.InheritCombinedEffectsAdditive, "Blazing", 4, "Burning 5, Blazing 6")]
    public void Effects_are_inherited_by_the_policy_and_never_shared(
        IngredientEffectsBasePolicy policy, string name, int magnitude, string expected)
    {
        static ActiveEffect Effect(string name, int magnitude) => new(
            GameEffectDatabase.GetGameEffect(name)!.uid, name, 20, EffectTimeUnit.permanent, 2, EffectTimeUnit.instant,
            magnitude, "-1", "part", 50, "", "Part");

        var sword = game.MakeItem("Kitchen Sword");
        sword.attackEffects = [Effect("Burning", 5), Effect("Blazing", 2)];
        sword.equipEffects = [Effect("Burning", 5), Effect("Blazing", 2)];
        var inherited = Effect(name, magnitude);

        CraftingAndLootSystem.ApplyEffectPolicyForCrafting(sword, policy, inherited, null, null);
        CraftingAndLootSystem.ApplyEffectPolicyForCrafting(sword, policy, null, inherited, null);

        Assert.All([sword.attackEffects, sword.equipEffects], effects =>
        {
            Assert.Equal(expected, string.Join(
                ", ", effects.Select(effect => $"{effect.gameEffectName} {effect.effectMagnitude}")));
            Assert.DoesNotContain(inherited, effects);
        });
    }

    [Fact]
    public void Mittens_knitted_from_bristle_have_its_effect_and_say_so()
    {
        ItemInstance Knit(string yarn) => CraftingAndLootSystem.CraftItem(Request("Wool Mittens",
            new(game.MakeItem(yarn), 5), new(game.MakeItem("Nettle Cloth"), 1)), true)!;

        var (woollen, prickly) = (Knit("Barn Wool"), Knit("Boar Bristle"));

        Assert.Equal(("Wool Mittens", "Wool Mittens of the Wide Berth"), (woollen.itemName, prickly.itemName));
        Assert.Empty(woollen.equipEffects);
        Assert.Equal("Elbow Room", Assert.Single(prickly.equipEffects).gameEffectName);
    }

    [Fact]
    public void An_ingredient_of_an_older_game_has_its_effect_to_hand_on()
    {
        game.GiveItem("Star Steel").equipEffects.Clear();

        game.Restart(0);

        var steel = PlayerData.instance.inventory.First(slot => slot.itemDetails.itemTemplateName == "Star Steel");
        Assert.Equal("One Wish", Assert.Single(steel.itemDetails.equipEffects).gameEffectName);
    }

    private ItemInstance Loot(string name, int quality) =>
        CraftingAndLootSystem.CreateLootItem("NoLocation", "a find", game.Kind(name), false, quality, quality);

    private CraftingRequest Request(string name, params List<ItemQuantity> ingredients) => new()
    {
        crafterId = PlayerData.instance.crafters[0].crafterId,
        itemTemplateUID = game.Kind(name).uid,
        craftingRecipe = game.Kind(name).derivedCraftingRecipes[0],
        ingredientsSupplied = ingredients,
        quantity = 1,
        maxQualityAllowed = 100,
    };
}
