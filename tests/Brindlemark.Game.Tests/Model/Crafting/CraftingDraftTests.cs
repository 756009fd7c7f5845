using Brindlemark.Game.Ui.Crafters;

namespace Brindlemark.Game.Tests;

public sealed class CraftingDraftTests : IDisposable
{
    private const string POTION = "Small Healing Potion";
    private const string LEAVES = "Tana Leaves";

    private readonly TestGame game = TestGame.Start();

    public CraftingDraftTests() => game.EmptyInventory(8);

    private static CrafterData Alchemist => PlayerData.instance.crafters[0];

    public void Dispose() => game.Dispose();

    private CraftingDraft Draft(string item = POTION) => new(Alchemist, game.Kind(item));

    [Theory]
    [InlineData(1, 3)]
    [InlineData(0, 1)]
    public void The_quantity_starts_where_the_player_prefers_and_wraps_round(int startsWithMost, int start)
    {
        Preferences.SetInt("CraftQuantityStartWithMax", startsWithMost);
        game.GiveItem(LEAVES, 10);
        var draft = Draft();
        Assert.Equal((start, 3), (draft.request.quantity, draft.maxQuantity));
        draft.SetQuantity(3);
        draft.StepQuantity(1);
        Assert.Equal(1, draft.request.quantity);
        draft.StepQuantity(-1);
        Assert.Equal(3, draft.request.quantity);
    }

    [Theory]
    [InlineData(3, 1, 1, "")]
    [InlineData(3, 0, 1, DisplayErrorMessage.NOT_ENOUGH_GOLD)]
    [InlineData(2, 0, 1, ConfirmCrafting.CRAFTINGERROR_MISSING_INGREDIENTS)]
    [InlineData(3, 1, 2, ConfirmCrafting.CRAFTINGERROR_MISSING_INGREDIENTS)]
    public void A_repeat_needs_an_unlocked_recipe_then_ingredients_then_gold(
        int leaves, int gold, int recipeLevel, string reason)
    {
        game.GiveItem(LEAVES, leaves);
        PlayerData.instance.gold = gold;
        game.Kind(POTION).derivedCraftingRecipes[0].minSkillHolderLevel = recipeLevel;
        Assert.Equal(reason, CraftingHarvest.RepeatRefusal(Alchemist, game.Kind(POTION))?.Text ?? "");
    }

    [Fact]
    public void Goods_that_find_no_room_after_all_go_into_storage()
    {
        var job = game.StartJob(Alchemist, POTION, 3);
        game.EmptyInventory(1);
        game.GiveItem("Wall Honey");
        CraftingHarvest.Collect(Alchemist, CraftingAndLootSystem.CraftItem(job, false)!, job.ingredientsSupplied);
        Assert.Equal(3, PlayerData.instance.storage.Sum(slot => slot.quantity));
    }

    [Theory]
    [InlineData("added")]
    [InlineData("completed")]
    [InlineData("achievement")]
    public void A_job_pays_once_whatever_those_who_hear_of_it_do(string news)
    {
        var job = game.StartJob(Alchemist, POTION, 3);
        Alchemist.Hasten();
        if (news == "added")
            GameEventManager.OnItemAdddedToInventory += (_, _) => throw new InvalidOperationException();
        else if (news == "completed")
            CrafterData.OnCrafterRequestCompleted += (_, _, _) => throw new InvalidOperationException();
        else
            AchievementManager.CheckAchievements += (_, _) => throw new InvalidOperationException();

        Assert.Throws<InvalidOperationException>(() => CraftingHarvest.Collect(
            Alchemist, CraftingAndLootSystem.CraftItem(job, false)!, job.ingredientsSupplied));

        Assert.Equal((3, 18, false), (game.Owned(POTION), Alchemist.experience, Alchemist.isCrafting));
    }

    [Fact]
    public void Goods_of_no_class_do_not_stand_in_for_each_other()
    {
        game.Kind(POTION).derivedCraftingRecipes[0].ingredients[0].allowSwapBetweenIngredientClass = true;
        game.Kind(LEAVES).swappableIngredientClass = game.Kind("Wall Honey").swappableIngredientClass = "None";
        game.GiveItem("Wall Honey", 9);
        Assert.Equal((false, false), (Draft().canBegin, Alchemist.crafterTemplate.CraftingIsViable(Alchemist)));
    }

    [Fact]
    public void Equipment_is_made_one_piece_at_a_time()
    {
        game.GiveIngredients("Soft Jerkin", 10);
        var draft = Draft("Soft Jerkin");
        Assert.Equal((1, false), (draft.maxQuantity, draft.StepQuantity(1)));
    }

    [Fact]
    public void It_starts_on_the_largest_stack_steps_by_quality_and_pays_from_the_chosen_one()
    {
        game.GiveItem(LEAVES, 6, 5);
        game.GiveItem(LEAVES, 2, 50); // too few to serve
        game.GiveItem(LEAVES, 9, 10);
        game.GiveItem(LEAVES, 3, 15);
        var draft = Draft();
        List<int> qualities = [];
        for (var i = 0; i < 4; i++)
        {
            qualities.Add(draft.request.quality);
            draft.ingredients[0].AdvanceOrdinal();
            draft.CheckMaxCraftable();
        }
        Assert.Equal([10, 5, 15, 10], qualities);
        draft.Pay();
        Assert.Equal([0, 2, 9, 3], PlayerData.instance.inventory.Take(4).Select(slot => slot.quantity));
    }

    [Fact]
    public void A_split_recipe_takes_two_stacks_and_refuses_one_stack_twice()
    {
        game.GiveItem(LEAVES, 2, 15);
        game.GiveItem(LEAVES, 1, 0);
        Assert.Equal(ConfirmCrafting.CRAFTINGERROR_MISSING_INGREDIENTS, Draft().StartRefusal?.Text);

        game.Teach(Alchemist, "Second Pile");
        var draft = Draft();
        Assert.Equal((null, "Recipe 2/2", 10),
            (draft.StartRefusal, new CraftingFigures(draft).RecipeHeader, draft.request.quality));

        draft.ingredients.Find(choice => choice.baseQuantityNeeded == 1)!.AdvanceOrdinal();
        draft.CheckMaxCraftable();
        Assert.Equal(ConfirmCrafting.CRAFTINGERROR_CANNOT_USE_SAME_INGREDIENT, draft.StartRefusal?.Text);
        Assert.Null(draft.Pay());
    }

    [Fact]
    public void A_recipe_that_lacks_a_skill_is_shown_with_the_skill_and_cannot_begin()
    {
        game.GiveItem(LEAVES, 3);
        game.Kind(POTION)
            .derivedCraftingRecipes[0].requiredSkills.Add(SkillDatabase.instance.GetSkillByName("Steady Pour")!);
        var draft = Draft();
        Assert.Equal(("Missing Skill - Steady Pour", 1, false),
            (draft.StartRefusal?.Text, draft.ingredients.Count, draft.canBegin));
    }

    [Fact]
    public void The_profit_counts_every_leaf_and_the_worth_every_bottle()
    {
        var leaf = game.GiveItem(LEAVES, 6);
        game.Kind(POTION).derivedCraftingRecipes[0].quantityProduced = 2;
        var request = Draft().request;
        Assert.Equal(4 * request.itemGoldPrice - 6 * leaf.itemPrice - 2, request.totalProfit);
    }

    [Fact]
    public void Thrift_is_taken_off_once_however_often_the_job_is_looked_at()
    {
        game.Teach(Alchemist, "Thrifty Bench");
        game.GiveIngredients("Cinder Axe");
        var draft = Draft("Cinder Axe");
        draft.CheckMaxCraftable();
        var (labour, gold) = (new CraftingFigures(draft).Labour, PlayerData.instance.gold);
        Assert.Equal("Labor: 234gp (-10%)", Markup.Strip(labour.Text + labour.Boosts));
        draft.Pay();
        Assert.Equal(gold - 234, PlayerData.instance.gold);
    }

    [Fact]
    public void The_rank_caps_the_quality_that_ingredients_skills_and_perks_add_up_to()
    {
        game.GiveItem(LEAVES, 3, 20);
        game.Teach(Alchemist, "Leaf Whisperer", "Strong Corks");
        game.Bestow(Alchemist, "Careful Worker");
        Assert.Equal((19, true), (Draft().request.quality, new CraftingFigures(Draft()).IsLimitedByRank));
        game.Teach(Alchemist, "Journeyman");
        Assert.Equal((20 + 4 + 8 + 3, false), (Draft().request.quality, new CraftingFigures(Draft()).IsLimitedByRank));
    }

    [Fact]
    public void Only_the_highest_rank_of_a_group_gets_a_picture()
    {
        string Uid(string skill) => SkillDatabase.instance.GetSkillByName(skill)!.uid;
        Assert.Equal([Uid("Blurred Hands"), Uid("Thrifty Bench")],
            CraftingSkillsDisplay.VisibleSkills(
                [Uid("Quick Hands"), Uid("Blurred Hands"), Uid("Thrifty Bench"), Uid("Quicker Hands")]));
    }
}
