/*
 * Goes through the item database and makes what is found there, each time with one freshly hired
 * crafter. RecipesOf collects the pairs of item and recipe for a profession, and HireAlone resets
 * the shared player data before each pair, so that many rounds can run in one game. The first test
 * plays the whole way through the screens, the second calls the crafting code directly for derived
 * recipes and substitutes, and the third has containers opened. Counts of gold and goods are exact
 * because HireAlone leaves nothing over.
 */
namespace Brindlemark.Game.Tests;

/// <summary>Every item that a profession lists can really be made.</summary>
public class EveryRecipeTests
{
    /// <summary>
    /// Quality of the ingredients handed out, unless a recipe demands better ones; QualityFor makes
    /// that choice.
    /// </summary>
    private const int QUALITY = 30;
    /// <summary>
    /// The player's gold at the start of each round, so the balance after paying must be this sum
    /// less the crafting cost.
    /// </summary>
    private const long PURSE = 10_000_000;

    /// <summary>
    /// Written out by hand, so a new profession is covered by the two theories only once its name
    /// is added here.
    /// </summary>
    public static TheoryData<string> Professions =>
    [
        "Alchemist", "Tailor", "Carpenter", "Provisioner", "Blacksmith", "Locksmith", "Armorer", "Scribe", "Jeweller",
    ];

    private static PlayerData Player => PlayerData.instance;

    /// <summary>
    /// Evaluated anew on each use and without the empty slots, so the same property serves before
    /// and after collecting.
    /// </summary>
    private static IEnumerable<ItemQuantity> Stacks => Player.inventory.Where(slot => slot.quantity > 0);

    [Theory]
    [MemberData(nameof(Professions))]
    public void Every_recipe_is_chosen_paid_for_worked_and_collected_at_its_own_level(string profession)
    {
        using var game = TestGame.Start();
        game.Click("menuCrafters");
        var recipes = RecipesOf(profession, item => item.craftingRecipes);
        foreach (var (item, recipe) in recipes)
        {
            var crafter = HireAlone(game, profession, item, recipe);
            game.Click($"{profession}_idle_action");
            game.Click($"Craft_{item.name}");
            game.Click("navForward");
            // The item name stands on both sides merely to appear in a failure message. No stacks
            // may remain, as the bags held just one repetition's ingredients.
            Assert.Equal((item.name, PURSE - recipe.craftingCost, 0), (item.name, Player.gold, Stacks.Count()));

            game.Minimise(recipe.craftPointsNeeded);
            game.RunUntil(() => game.IsShown($"{profession}_claiming_action"), 2);
            // Read after the work is finished but before it is claimed, so the difference is what
            // collecting earns.
            var experience = crafter.experience;
            game.Click($"{profession}_claiming_action");
            Assert.Equal((item.name, recipe.quantityProduced, experience + recipe.craftingExperienceGiven),
                (item.name, Stacks.Sum(slot => slot.quantity), crafter.experience));
            // The product must have the plain quality even when one pile was better: ingredients
            // of 30 and 31 still give 30.
            Assert.All(Stacks, slot => Assert.Equal((item, QualityFor(recipe)),
                (slot.itemDetails.itemTemplate, slot.itemDetails.itemQualityInt)));
            // The caption may contain neither a percent sign nor the word "Missing", and it may
            // not be empty.
            Assert.DoesNotMatch("%|Missing|^$", game.Text("CraftedName"));
            game.PressKey(Key.Escape);
        }
        Assert.DoesNotContain(TestGame.LogLines, line => line.Level >= LogLevel.Warning);
    }

    /// <summary>With a further ingredient or from several stacks, as skills allow, or with a substitute.</summary>
    [Theory]
    [MemberData(nameof(Professions))]
    public void Every_derived_recipe_that_the_list_promises_can_begin_and_be_collected(string profession)
    {
        using var game = TestGame.Start();
        // Adds to the derived recipes the variants that WithStandIns builds from the ordinary
        // ones.
        foreach (var (item, recipe) in RecipesOf(profession, item =>
            [.. item.derivedCraftingRecipes, .. item.craftingRecipes.SelectMany(WithStandIns)]))
        {
            var crafter = HireAlone(game, profession, item, recipe);
            var draft = new CraftingDraft(crafter, item);
            // A negative index means that no recipe is viable, in which case the item would not be
            // listed.
            Assert.True(BrindlemarkUtils.FindFirstViableRecipeIndex(item, crafter, true) >= 0,
                $"{item.name} from {recipe.SummaryIngredients()} is not listed");
            Assert.True(draft.canBegin, $"{item.name} from {recipe.SummaryIngredients()}: {draft.StartRefusal?.Text}");

            // The waiting is left out here: the paid request is turned into goods by CraftItem at
            // once, and Collect delivers them to the bags.
            crafter.RequestCrafting(draft.Pay()!);
            var job = crafter.currentCraftingRequest;
            var made = CraftingAndLootSystem.CraftItem(job, false)!;
            CraftingHarvest.Collect(crafter, made, job.ingredientsSupplied);
            Assert.Equal((item.name, recipe.quantityProduced), (item.name, Stacks.Sum(slot => slot.quantity)));
        }
    }

    [Fact]
    public void Every_container_that_needs_a_crafter_is_opened_by_one()
    {
        using var game = TestGame.Start();
        game.Click("menuCrafters");
        var kinds = ItemDatabase.instance.itemTemplates.FindAll(item => item is { isContainer: true, craftedBy: { } });
        Assert.NotEmpty(kinds);
        foreach (var kind in kinds)
        {
            var profession = kind.craftedBy!.name;
            HireAlone(game, profession, kind, kind.derivedCraftingRecipes[0]);
            game.GiveContainer(kind.name, "Wall Honey").isUnlocked = false;
            game.Click($"{profession}_idle_action");
            // Choosing a container starts the job directly, with no confirmation to press as for a
            // recipe.
            game.Click($"Craft_{kind.name}");
            game.Minimise(kind.craftPointsNeeded);
            game.RunUntil(() => game.IsShown($"{profession}_claiming_action"), 2);
            game.Click($"{profession}_claiming_action");
            // The bags may also hold what HireAlone handed out, so the 3 Wall Honey from the
            // container are looked for among the stacks.
            Assert.Contains(Stacks, slot => slot is { quantity: 3, itemDetails.itemTemplateName: "Wall Honey" });
            game.RunFor(3);
            game.PressKey(Key.Escape);
        }
    }

    /// <summary>
    /// Containers are left out because they are opened, not made. The check for an empty list keeps
    /// a loop over nothing from passing as success.
    /// </summary>
    private static List<(ItemTemplate, Recipe)> RecipesOf(string profession, Func<ItemTemplate, List<Recipe>> pick)
    {
        List<(ItemTemplate, Recipe)> recipes =
        [
            .. from item in CrafterDatabase.GetCrafterTemplateByName(profession)!.craftableItems
            where !item.isContainer
            from recipe in pick(item)
            select (item, recipe),
        ];
        Assert.NotEmpty(recipes);
        return recipes;
    }

    /// <summary>
    /// Replaces one line at a time and never combines replacements: two swappable lines with 3 and
    /// 4 kinds in their classes give 7 variants, not 12. The exchange is made on a clone of the
    /// recipe, and the quantity is carried over.
    /// </summary>
    private static IEnumerable<Recipe> WithStandIns(Recipe recipe)
    {
        foreach (var (i, line) in recipe.ingredients.Index().Where(entry => entry.Item.allowSwapBetweenIngredientClass))
        {
            foreach (var standIn in ItemDatabase.instance.itemTemplates.Where(kind =>
                kind.swappableIngredientClass == line.template!.swappableIngredientClass))
            {
                var variant = recipe.Clone();
                variant.ingredients[i] = new(standIn, standIn.uid) { quantity = line.quantity };
                yield return variant;
            }
        }
    }

    /// <summary>
    /// A highest demand of 45 gives 45, one of 20 gives 30. Max throws on an empty sequence, so a
    /// recipe needs at least one ingredient.
    /// </summary>
    private static int QualityFor(Recipe recipe) =>
        Math.Max(QUALITY, recipe.ingredients.Max(line => line.minimumQuality));

    /// <summary>The only crafter, just able to make it, and bags that hold exactly what one repetition takes.</summary>
    private static CrafterData HireAlone(TestGame game, string profession, ItemTemplate item, Recipe recipe)
    {
        Player.crafters.Clear();
        Player.gold = PURSE;
        game.EmptyInventory(16);
        foreach (var (i, line) in recipe.ingredients.Index())
        {
            // Equal goods would stack, so a second pile of one kind is a point better.
            var earlierPiles = recipe.ingredients.Take(i).Count(other => other.template == line.template);
            game.GiveItem(line.template!.name, line.quantity, QualityFor(recipe) + earlierPiles);
        }
        // The lowest level that meets both limits: item level 4 and a required level of 7 give 7.
        var crafter = game.AddCrafter(profession, level: Math.Max(item.itemLevel, recipe.minSkillHolderLevel));
        game.Teach(crafter, ["Expert", .. recipe.requiredSkills.Select(skill => skill.name)]);
        // One frame passes so that an open workshop can show the new crafter before the caller
        // presses its button.
        game.RunFrame();
        return crafter;
    }
}
