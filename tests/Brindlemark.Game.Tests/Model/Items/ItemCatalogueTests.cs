/*
 * Checks the item catalogue: validation of templates, suggested numbers, reports to the content
 * writer, renamed items, random draws, derived recipes and export. Most tests take a template
 * through game.Kind and change it in place before calling the code under test. Such changes reach
 * the catalogue itself, so each case starts its own game and disposes of it.
 */
namespace Brindlemark.Game.Tests;

public sealed class ItemCatalogueTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    /// <summary>
    /// Each row names a template, spoils one thing about it and gives a fragment of the problem
    /// expected. The spoiling is a delegate run inside the test, because the templates can be
    /// reached only once a game has started. The price row sits just one above 20000 times the
    /// item's level.
    /// </summary>
    public static TheoryData<string, Action<ItemTemplate>, string> Mistakes => new()
    {
        { "Oak Bow", kind => kind.uid = "short", "too short GUID" },
        { "Oak Bow", kind => kind.damage = 0, "Weapons must have Damage > 0" },
        { "Oak Bow", kind => kind.qualityProfile = null, "has no quality profile" },
        { "Oak Bow", kind => kind.craftingRecipes.Add(kind.craftingRecipes[0]), "same UID as a previous recipe" },
        { "Oak Bow", kind => kind.itemPrice = 20000 * kind.itemLevel + 1, "price is very high" },
        { "Oak Bow", kind => kind.equipEffects.Add(GameEffectDatabase.GetGameEffect("Burning")!),
        "not 'Until Unequipped'" },
        { "Healing Potion", kind => kind.consumeEffects.Clear(), "allow attack effects to be INHERITED" },
        { "Healing Potion", kind => kind.equippableLocations.RemoveAt(5), "not completely covered" },
        { "Tana Leaves", kind => kind.isLootOnly = false, "No crafter supplied" },
        { "Tana Leaves", kind => kind.swappableIngredientClass = "Moon greens", "Unknown swappableIngredientClass" },
        { "Lost Button", kind => kind.itemType = ItemType.Metal_Ingredient, "is not used in any recipes" },
        { "Copper Ring", kind => kind.evade = 1, "Non-armor item cannot have an Evade value" },
        { "Leather Cap", kind => kind.equippingRequiresSkills.Clear(), "Light Armor does not have matching" },
        { "Leather Cap", kind => kind.itemSubtype = ItemSubtype.Armor_Clothing, "Clothing Armor has a mismatched" },
        { "Farm Chest", kind => ((ItemTemplateContainer)kind).allowedItems.Clear(), "NO CONTENTS for Quality=0" },
        { "Farm Chest", kind => ((ItemTemplateContainer)kind).goldMaxAmount = -1, "Maximum Gold Amount" },
    };

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Discovery does not enumerate the rows, because delegates cannot be serialised as test data.
    /// </summary>
    [Theory]
    [MemberData(nameof(Mistakes), DisableDiscoveryEnumeration = true)]
    public void Validation_names_the_writers_mistake(string name, Action<ItemTemplate> spoil, string problem)
    {
        spoil(game.Kind(name));

        Assert.Contains(problem, game.Kind(name).FindProblem());
    }

    [Fact]
    public void Validation_raises_a_find_to_the_minimums_of_its_level()
    {
        var kind = game.Kind("Lost Button");
        (kind.itemLevel, kind.itemPrice, kind.craftingCost, kind.craftPointsNeeded, kind.sellTimeSeconds) =
            (3, 1, 2, 0, 5);

        // Numbers that are too low do not fail validation: it returns true and raises them in the
        // template itself, here the price from 1 to 3 and the sell time from 5 to 18.
        Assert.True(kind.Validate(force: true));
        Assert.Equal(
            (3, 15, 150, 18), (kind.itemPrice, kind.craftingCost, kind.craftPointsNeeded, kind.sellTimeSeconds));
    }

    [Fact]
    public void Suggestions_follow_from_the_ingredients()
    {
        static IngredientQuantity Part(int level, int labour) =>
            new() { craftingIngredient = new ItemTemplate { itemLevel = level, craftingCost = labour, itemPrice = 3 } };

        var recipe = new Recipe { ingredients = [Part(2, 7), Part(4, 7)] };
        var made = new ItemTemplate { itemLevel = 5 };

        // The two ingredients cost 3 each, which makes 6; their quantities are left at the
        // default.
        Assert.Equal(6, GameBalancing.RecipeIngredientCost(recipe, made));
        Assert.Equal(35, GameBalancing.suggestCraftingCostForRecipe(recipe, made));
        Assert.Equal(70, GameBalancing.suggestCraftingPointsForRecipe(recipe, made));
        Assert.Equal(
            (5, 3600), (GameBalancing.suggestCraftPointsPerLevel(0), GameBalancing.suggestCraftPointsPerLevel(60)));
        Assert.Equal(54597740, GameBalancing.suggestExperiencePointsByRawLevel(50));
    }

    [Fact]
    public void The_writer_is_told_of_numbers_that_validation_would_fill_in()
    {
        game.Kind("Tana Leaves").sellTimeSeconds = 2;
        game.Kind("Small Healing Potion").craftingRecipes[0].craftPointsNeeded = 0;
        var report = new ContentReport();

        new ItemTemplateCheck().Check(ContentLibrary.Current, report);

        // Both numbers are reported with a suggestion, but only the missing crafting time counts
        // as an error.
        Assert.Contains("would take no time", Assert.Single(report.Errors).Message);
        Assert.Contains(report.Problems, note => $"{note}".Contains("sellTimeSeconds 2 (suggested 6)"));
        Assert.Contains(report.Problems, note => $"{note}".Contains("craftPointsNeeded 0 (suggested 15)"));
    }

    [Fact]
    public void The_writer_is_told_of_a_container_that_is_worth_more_shut()
    {
        game.Kind("Picnic Basket").itemPrice = 40;
        var report = new ContentReport();

        new ContainerCheck().Check(ContentLibrary.Current, report);

        Assert.Contains("sells for 40 shut", Assert.Single(report.Errors).Message);
    }

    [Fact]
    public void Old_names_are_followed_to_the_end_and_circles_end()
    {
        (string Old, string New)[] renamings =
            [("Stick", "Oak Stick"), ("Oak Stick", "Oak Bow"), ("Hen", "Egg"), ("Egg", "Hen")];
        ItemDatabase.instance.obsoleteTemplates =
            [.. renamings.Select(
                pair => new TemplateConversions { oldTemplateName = pair.Old, newTemplateName = pair.New })];

        // The name is followed through two renamings, Stick to Oak Stick to Oak Bow.
        // GetUpdatedTemplate gives null for the same name, so the two methods are not
        // interchangeable.
        Assert.Same(game.Kind("Oak Bow"), ItemDatabase.GetTemplateByName("Stick"));
        Assert.Null(ItemDatabase.GetUpdatedTemplate("Stick"));
        // Hen and Egg point at each other, so the search has to notice the circle and give null
        // instead of running on.
        Assert.Null(ItemDatabase.GetTemplateByName("Hen"));
    }

    [Fact]
    public void Random_kinds_keep_to_levels_and_types()
    {
        var drawn = Enumerable.Range(0, 200)
            .Select(_ => ItemDatabase.GetRandomTemplate([ItemType.Weapon, ItemType.Potion], 0, 4, false, false, true)!)
            .ToList();

        // Potions are asked for as well, yet with these arguments each draw must be a weapon.
        Assert.All(drawn, kind => Assert.True(
            kind is { itemLevel: <= 4, itemType: ItemType.Weapon, excludeFromRandomGeneration: false }));
        // All four levels must turn up among the 200 draws, so a choice stuck on one level fails.
        Assert.Equal([1, 2, 3, 4], drawn.Select(kind => kind.itemLevel).Distinct().Order());
    }

    [Fact]
    public void A_rule_adds_a_recipe_and_leaves_the_authored_one_alone()
    {
        var kind = game.Kind("Dunking Biscuits");
        var root = kind.baseRecipe!;

        var honeyed = kind.derivedCraftingRecipes.Single(recipe => recipe.uid == $"{root.uid}_With Honey");

        // Counting against the authored recipe also shows that it was copied: had the rule added
        // the honey to a shared list, both counts would be equal.
        Assert.Equal(root.ingredients.Count + 1, honeyed.ingredients.Count);
        Assert.Equal(game.Kind("Wall Honey").uid, honeyed.ingredients[^1].ingredientUID);
        Assert.Equal(Maths.RoundToInt(1.2f * root.craftPointsNeeded), honeyed.craftPointsNeeded);
    }

    [Fact]
    public void Splitting_adds_each_variant_once_and_keeps_the_amount()
    {
        var kind = game.Kind("Small Healing Potion");
        var skill =
            ContentLibrary.Current.All<IngredientStackSplittingCrafterSkill>().First(skill => skill.skillFactor == 1);
        // The list is cut down to one clone, so that anything after the first entry must come from
        // the splitting.
        kind.derivedCraftingRecipes = [kind.baseRecipe!.Clone()];

        kind.ApplySplittingToRecipe(skill, kind.derivedCraftingRecipes[0], 0, 0);
        // The repeated call is the point of the test: it must recognise the variant already there
        // and add no second one.
        kind.ApplySplittingToRecipe(skill, kind.derivedCraftingRecipes[0], 0, 0);

        var variant = Assert.Single(kind.derivedCraftingRecipes.Skip(1));
        // The split amounts of 2 and 1 make 3 together.
        Assert.Equal([2, 1], variant.ingredients.Select(ingredient => ingredient.quantity));
        Assert.Contains(skill, variant.requiredSkills);
    }

    [Fact]
    public void An_exported_row_has_a_cell_for_each_heading()
    {
        var lines = game.Kind("Cinder Axe").WriteTemplateToCSV(true, ",").Split("\r\n");

        // Cells are parted by the upright bar, not by the comma passed in. Zip silently drops what
        // has no partner, so the count of bars in the next check is what reveals a missing cell.
        // ToDictionary throws if a heading appears twice.
        var cells = lines[0].Split('|').Zip(lines[1].Split('|')).ToDictionary();
        Assert.Equal(lines[0].Count('|'), lines[1].Count('|'));
        Assert.Equal(("2900", "26"), (cells["Price"], cells["Damage"]));
    }
}
