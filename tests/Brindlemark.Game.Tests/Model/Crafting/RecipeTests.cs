namespace Brindlemark.Game.Tests;

public sealed class RecipeTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    public void Dispose() => game.Dispose();

    /// <summary>"L3 H1" is three Tana Leaves and one Wall Honey; "P" is a better potion.</summary>
    private Recipe Make(string lines) => new()
    {
        craftingCost = 1,
        craftPointsNeeded = 10,
        ingredients = [.. lines.Split(' ').Select(line =>
            new IngredientQuantity(
                game.Kind(line[0] switch { 'L' => "Tana Leaves", 'H' => "Wall Honey", _ => "Healing Potion" }), "")
            {
                quantity = line[1] - '0',
            })],
    };

    [Theory]
    [InlineData("L2 H1", "H1 L2", true)]
    [InlineData("L2 L2 H1", "L2 H1 H1", false)]
    [InlineData("L2", "L3", false)]
    public void Recipes_are_equal_by_their_ingredients_in_any_order(string one, string other, bool areEqual) =>
        Assert.Equal(areEqual, Make(one).Equals(Make(other)));

    [Theory]
    [InlineData("L3 H1", 2)]
    [InlineData("L3 L3", 0)]
    public void Each_ingredient_needs_a_stack_of_its_own(string lines, int smallestStack)
    {
        game.EmptyInventory(2);
        game.GiveItem("Tana Leaves", 9);
        game.GiveItem("Wall Honey", 2);
        Assert.Equal(smallestStack, Make(lines).amountCraftable);
    }

    [Theory]
    [InlineData("L3", 10, "")]
    [InlineData("P1", 10, "is of higher level")]
    [InlineData("L3", 4, "too low! (Min = 5)")]
    [InlineData("L3", 1801, "too high! (Max = 1800)")]
    [InlineData("L9 H9", 10, "too low for a profit")]
    [InlineData("L1 L2", 10, "Multiple instances of ingredient 'Tana Leaves'")]
    [InlineData("L0", 10, "Is this Valid?")]
    public void Validation_names_the_first_mistake(string lines, int craftPoints, string mistake)
    {
        var recipe = Make(lines);
        recipe.craftPointsNeeded = craftPoints;
        var verdict = recipe.Validate(game.Kind("Small Healing Potion"), 0);
        Assert.Contains(mistake, verdict);
        Assert.Equal(mistake == "", verdict == "");
    }

    [Fact]
    public void A_recipe_unlocks_by_the_earned_level_and_lists_what_is_lacking()
    {
        var (recipe, crafter) = (Make("L1"), game.AddCrafter("Alchemist"));
        recipe.minSkillHolderLevel = 5;
        recipe.requiredSkills.Add(SkillDatabase.instance.GetSkillByName("Steady Pour")!);
        Assert.Equal("Crafter level is below 5\r\nCrafter is missing skill 'Steady Pour'",
            recipe.CrafterCannotCraftReason(crafter));
        game.Teach(crafter, "Steady Pour");
        Assert.False(recipe.IsUnlocked(crafter));
        crafter.IncrementExperience(crafter.crafterTemplate.GetXPForLevel(5));
        Assert.True(recipe.IsUnlocked(crafter));
    }

    [Theory]
    [InlineData(4, 2, "1+3 2+2")]
    [InlineData(7, 3, "1+1+5 1+2+4 1+3+3 2+2+3")]
    [InlineData(6, 4, "1+1+1+3 1+1+2+2")]
    [InlineData(8, 2, "")]
    [InlineData(5, 5, "")]
    [InlineData(3, 4, "")]
    public void A_quantity_splits_in_these_ways(int quantity, int parts, string splits) => Assert.Equal(splits,
        string.Join(' ',
            IngredientSplitting.GetSplitPossibilities(quantity, parts).Select(split => string.Join('+', split))));
}
