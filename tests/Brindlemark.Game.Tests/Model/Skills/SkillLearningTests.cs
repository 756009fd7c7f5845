namespace Brindlemark.Game.Tests;

public sealed class SkillLearningTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    public void Dispose() => game.Dispose();

    private static LearnableSkill Skill(string name) => SkillDatabase.instance.GetSkillByName(name)!;

    [Theory]
    [InlineData("Journeyman", 6, 400, "")]
    [InlineData("Journeyman", 6, 399, "<color=red>400 gp</color>")]
    [InlineData("Journeyman", 5, 400, "<color=red>Level 6</color><color=#00FF00FF> +2LP</color>")]
    [InlineData("Journeyman", 2, 400, "<color=red>Level 6 +2LP</color><color=#00FF00FF></color>")]
    [InlineData("Quicker Hands", 10, 0, "<color=red>Quick Hands</color>")]
    [InlineData("Steady Pour", 10, 9000, "<color=red>Journeyman</color>")]
    public void A_skill_says_what_stands_in_the_way(string skill, int level, int gold, string reason)
    {
        var crafter = game.AddCrafter("Alchemist", level: level);
        PlayerData.instance.gold = gold;
        Assert.Equal((reason, reason == ""), (Skill(skill).CannotLearnReason(crafter), Skill(skill).CanLearnSkill(crafter)));
    }

    [Fact]
    public void Learning_a_rank_pays_once_and_lifts_the_cap()
    {
        var crafter = game.AddCrafter("Alchemist", level: 6);
        PlayerData.instance.gold = 1000;
        Assert.True(crafter.LearnSkill("Journeyman"));
        Assert.False(crafter.LearnSkill("Journeyman"));
        Assert.Equal(DisplayErrorMessage.SKILLS_ALREADY_KNOW_SKILL, game.Text("ErrorLine"));
        Assert.Equal((600L, 3, "Journeyman", 39),
            (PlayerData.instance.gold, crafter.learningPointsAvailable, crafter.crafterRank, crafter.maxQualityAllowed));
    }

    [Fact]
    public void A_reset_without_gold_leaves_the_starting_rank_and_frees_the_points()
    {
        var crafter = game.AddCrafter("Alchemist", level: 6);
        game.Teach(crafter, "Journeyman", "Quick Hands");
        PlayerData.instance.gold = 0;
        crafter.ResetSkills();
        Assert.Equal(("Apprentice", "Apprentice", 5, 100f),
            (Assert.Single(crafter.skills).skillName, crafter.crafterRank, crafter.learningPointsAvailable, crafter.craftingEfficiency));
    }

    [Fact]
    public void Night_reading_adds_to_the_levels_after_it_only()
    {
        var crafter = game.AddCrafter("Alchemist", level: 12);
        game.Teach(crafter, "Night Reading");
        Assert.Equal(12, crafter.learningPointsTotal);
        crafter.lastLevel = 22;
        Assert.Equal(24, crafter.learningPointsTotal);
    }

    [Fact]
    public void A_skill_boost_of_the_town_counts_once_in_a_job()
    {
        PlayerData.instance.StartBoost(GlobalBoost.GOLD_BOOST_UID, 10, 600);
        var job = game.StartJob(PlayerData.instance.crafters[0], "Small Healing Potion");
        job.EvaluateRequest();
        Assert.Equal((10f, CrafterSkill.GLOBAL_ITEM_PRICE_BOOST_UID), (job.craftedItemGoldPriceBoostFactor, Assert.Single(job.skillsApplied)));
    }

    [Theory]
    [InlineData(0, 10)]
    [InlineData(1, 10)]
    [InlineData(3, 12)]
    public void An_attribute_skill_grows_from_the_second_level_after_learning(int levelsSince, int luck)
    {
        var skill = new GameAttributeBoostHeroSkill { baseAttributeBoost = { bonusLuck = 10 }, perLevelAttributeBoost = { bonusLuck = 1 } };
        var (hero, sum) = (game.AddHero(), new GameAttributes());
        skill.ApplyBoostIfConditionsMet(hero, hero.learningLevel - levelsSince, sum, false, false);
        Assert.Equal(luck, sum.bonusLuck);
    }

    [Theory]
    [InlineData(null, true, false, true)]
    [InlineData(null, true, true, false)]
    [InlineData(null, false, false, false)]
    [InlineData("Cinder Axe", false, true, true)]
    [InlineData("Soft Jerkin", false, true, false)]
    public void A_weapon_skill_helps_the_hand_that_fits(string? held, bool isForFists, bool listsWeapons, bool helps)
    {
        var skill = new WeaponSpecializationGameAttributeBoostHeroSkill
        {
            isEmptyFist = isForFists, itemTypes = listsWeapons ? [ItemType.Weapon] : [], baseAttributeBoost = { damage = 2 },
        };
        var hand = new GameAttributes();
        skill.ApplyBoostToStatsIfConditionsMet(game.AddHero(), held is null ? null : game.MakeItem(held), hand);
        Assert.Equal(helps ? 2 : 0, hand.damage);
    }
}
