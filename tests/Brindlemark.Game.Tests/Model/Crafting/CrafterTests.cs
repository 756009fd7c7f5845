namespace Brindlemark.Game.Tests;

public sealed class CrafterTests : IDisposable
{
    private const string POTION = "Small Healing Potion";

    private readonly TestGame game = TestGame.Start();

    private static CrafterData Alchemist => PlayerData.instance.crafters[0];

    public void Dispose() => game.Dispose();

    [Fact]
    public void Levels_are_earned_at_their_thresholds_and_claimed_one_at_a_time()
    {
        var (crafter, profession) = (Alchemist, Alchemist.crafterTemplate);
        Assert.Equal([1, 2, 59, 60, 60],
            new[] { 29, 30, profession.GetXPForLevel(60) - 1, profession.GetXPForLevel(99), long.MaxValue }
            .Select(profession.GetLevelFromXP));
        Assert.Equal((1, 0), (crafter.learningPointsTotal, crafter.learningPointsAvailable));

        crafter.IncrementExperience(profession.GetXPForLevel(3));
        crafter.DoLevelUp();
        Assert.Equal((3, 2, 1, 2),
            (crafter.level, crafter.lastLevel, crafter.learningPointsAvailable, crafter.crafterLevelAcquired.Count));
        Assert.DoesNotContain(profession.CreateItemListForCrafting(crafter, false, false), entry => entry.level == 3);
        crafter.DoLevelUp();
        Assert.Contains(profession.CreateItemListForCrafting(crafter, false, false), entry => entry.level == 3);
    }

    [Fact]
    public void A_crafter_never_gets_an_id_that_the_game_already_holds()
    {
        Preferences.DeleteKey("CrafterID");
        game.AddCrafter("Alchemist");
        Preferences.DeleteKey("CrafterID");
        game.AddCrafter("Alchemist");
        Assert.Distinct(PlayerData.instance.crafters.Select(crafter => crafter.crafterId));
    }

    [Theory]
    [InlineData("Tailor", 0, "")]
    [InlineData("Provisioner", 0, "Class not yet Available")]
    [InlineData("Provisioner", 1, "Location not discovered")]
    public void A_profession_says_what_must_happen_before_it_can_be_hired(
        string profession, int moreCrafters, string reason)
    {
        for (var i = 0; i < moreCrafters; i++)
            game.AddCrafter("Tailor");
        Assert.Equal(reason, CrafterDatabase.GetCrafterTemplateByName(profession)!.CannotHireReason());
    }

    [Fact]
    public void Skills_effects_and_boosts_set_the_pace_and_a_boost_that_ends_stops_counting()
    {
        game.Teach(Alchemist, "Quick Hands");
        game.Effect("Strong Tea").ApplyTo(Alchemist);
        var tea = game.Effect("Strong Tea").QualityBasedEffectAmount(0);
        PlayerData.instance.StartBoost(GlobalBoost.MINOR_EFFICIENCY_BOOST_UID, 40, 20);
        game.StartJob(Alchemist, POTION, 50);
        game.RunFor(10);
        Assert.Equal(15 + tea / 10f, Alchemist.craftPoints, .01f);
        game.RunFor(15);
        Assert.Equal(110 + tea, Alchemist.craftingEfficiency);
    }

    [Fact]
    public void A_job_of_many_days_still_moves_with_every_short_frame()
    {
        game.StartJob(Alchemist, POTION).craftPointsNeeded = 1_000_000;
        Alchemist.craftPoints = 600_000;
        for (var frame = 0; frame < 1440; frame++)
            Alchemist.IncrementCrafting(1 / 144f, 1);
        Assert.Equal(600_010, Alchemist.craftPoints, .1f);
    }

    [Fact]
    public void An_effect_that_lasts_two_jobs_improves_exactly_two()
    {
        game.Effect("Careful Hands").ApplyTo(Alchemist);
        var boosts = Enumerable.Range(0, 3).Select(_ =>
        {
            Alchemist.ResetCrafting();
            return game.StartJob(Alchemist, POTION).crafterEffectsQualityBoostFactor > 0;
        });
        Assert.Equal([true, true, false], boosts.ToList());
    }

    [Fact]
    public void Perks_of_time_and_experience_really_act_and_experience_rounds_up_for_each_repetition()
    {
        var perk = (CrafterPerk)SkillDatabase.instance.GetPerkByName("Careful Worker")!;
        (perk.CraftedItemTimeReduction, perk.CraftedItemXPGainBoost) = (25, 10);
        Alchemist.AcquirePerk(perk);
        var job = game.StartJob(Alchemist, POTION, 3);
        Assert.Equal((24, 21), (Alchemist.SecondsToCompleteCrafting(), job.totalExperience));
    }

    [Theory]
    [InlineData(3, 0)]
    [InlineData(4, 1)]
    [InlineData(13, 2)]
    [InlineData(14, 3)]
    [InlineData(99, 10)]
    public void Practice_adds_quality_ever_more_slowly(int made, int points)
    {
        (GameTunables.instance.craftingQualityImprovementMinCount,
            GameTunables.instance.craftingQualityImprovementIncreaseRate) = (4, 1.2f);
        Assert.Equal(points, new CrafterTemplateHistory { craftedItemCount = made }.experienceWithTemplateBoost);
    }

    [Fact]
    public void Loading_repairs_skills_perks_history_and_a_job_that_could_never_be_collected()
    {
        var (crafter, quickHands) = (Alchemist, SkillDatabase.instance.GetSkillByName("Quick Hands")!);
        game.StartJob(crafter, POTION).craftingRecipe!.ingredients.Clear();
        crafter.IncrementExperience(crafter.crafterTemplate.GetXPForLevel(crafter.lastLevel = 3));
        crafter.skills.Clear();
        crafter.skills.AddRange([new("no such skill at all", 1, 1, "", ""), new(quickHands.uid[..8], 1, -1, "", "")]);
        crafter.perks.Add(new("", "no such perk", 1, "", ""));
        game.Restart();

        crafter = Alchemist;
        Assert.Equal([("Apprentice", 1), ("Quick Hands", 3)],
            crafter.skills.Select(record => (record.skillName, record.levelAcquired)));
        Assert.Equal((0, 2, false), (crafter.perks.Count, crafter.learningPointsUsed, crafter.isCrafting));
    }

    [Theory]
    [InlineData("item")]
    [InlineData("ingredient")]
    [InlineData("recipe")]
    public void A_loaded_job_that_lacks_something_frees_the_crafter(string gone)
    {
        var job = game.StartJob(Alchemist, POTION);
        if (gone == "item")
            job.itemTemplateUID = "from a later edition";
        else if (gone == "ingredient")
            job.craftingRecipe!.ingredients[0].ingredientUID = "from a later edition";
        else
            job.craftingRecipe = null;
        game.Restart();
        Assert.False(Alchemist.isCrafting);
    }

    [Fact]
    public void A_crafter_of_an_unknown_profession_neither_stops_the_load_nor_is_lost()
    {
        game.AddCrafter("Tailor", "Stranger", 7).crafterTemplateUID = "from a later edition";
        game.Restart();
        game.Click("menuCrafters");
        Assert.True(game.Shows("Stranger"));
        Assert.Equal(("from a later edition", 7),
            (PlayerData.instance.crafters[1].crafterTemplateUID, PlayerData.instance.crafters[1].level));
    }

    [Fact]
    public void Two_saved_histories_of_one_item_are_merged()
    {
        var crafter = game.AddCrafter("Tailor");
        foreach (var quality in (int[])[30, 50])
            crafter.crafterTemplateHistory.Add(
                new() { templateUID = "cap", craftedItemCount = 2, averageQuality = quality });
        var merged = crafter.GetCrafterTemplateHistoryByUID("cap");
        Assert.Equal((4, 40f), (merged.craftedItemCount, merged.averageQuality));
        Assert.Single(crafter.crafterTemplateHistory);
    }

    [Fact]
    public void Neither_work_nor_time_away_is_idle_time()
    {
        game.RunFor(100);
        game.Restart(secondsAway: 5000);
        game.StartJob(Alchemist, POTION, 50);
        Alchemist.CheckIdleStatus();
        game.RunFor(100);
        Alchemist.CheckIdleStatus();
        Assert.InRange(Alchemist.accumulatedIdleTime, 100, 112);
    }
}
