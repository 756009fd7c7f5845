/*
 * Checks how skills are learned, refused and reset, and what they do once held. The learning tests
 * set a crafter's level and the player's gold, then compare the reason for a refusal, the points
 * left and the rank. The others often build a skill with just the fields they need and call its
 * hook directly, such as OnOpeningContainer or OnFinalizingCombat, so no real fight or opening is
 * played. Steady raises a skill's figure for its holder, which tells skills that heed such boosts
 * from those that do not.
 */
namespace Brindlemark.Game.Tests;

public sealed class SkillLearningTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    public void Dispose() => game.Dispose();

    private static LearnableSkill Skill(string name) => SkillDatabase.instance.GetSkillByName(name)!;

    /// <summary>
    /// Puts a trap on an item of any kind, so a container outside a skill's list can be tried as
    /// well.
    /// </summary>
    private ItemInstance TrappedChest(string kind)
    {
        var chest = game.MakeItem(kind);
        chest.trapConfiguration = ContentLibrary.Current.All<TrapConfiguration>()[0];
        return chest;
    }

    /// <summary>
    /// Points the Steady Nerves effect at this one skill with the given amount before applying it
    /// to the holder.
    /// </summary>
    private void Steady(IGameEffectTarget holder, LearnableSkill skill, int boost)
    {
        var nerves = (SkillBoostGameEffect)game.Effect("Steady Nerves");
        (nerves.skillsToBoost, nerves.effectAmount) = ([skill], boost);
        nerves.ApplyTo(holder);
    }

    /// <summary>
    /// Journeyman asks for level 6, 400 gold and 2 learning points. Exactly 400 gold is enough. At
    /// level 5 the points suffice and stand in green beside the red level; at level 2 they are
    /// short too and move into the red part. A missing earlier skill is told by its name.
    /// </summary>
    [Theory]
    [InlineData("Journeyman", 6, 400, "")]
    [InlineData("Journeyman", 6, 399, "<color=red>400 gp</color>")]
    [InlineData("Journeyman", 5, 400, "<color=red>Level 6</color><color=#00FF00FF> +2LP</color>")]
    [InlineData("Journeyman", 2, 400, "<color=red>Level 6 +2LP</color><color=#00FF00FF></color>")]
    [InlineData("Quicker Hands", 10, 0, "<color=red>Quick Hands</color>")]
    [InlineData("Steady Pour", 10, 9000, "")]
    public void A_skill_says_what_stands_in_the_way(string skill, int level, int gold, string reason)
    {
        var crafter = game.AddCrafter("Alchemist", level: level);
        PlayerData.instance.gold = gold;
        // An empty reason and permission to learn must go together; a screen may rely on either.
        Assert.Equal((reason, reason == ""),
            (Skill(skill).CannotLearnReason(crafter), Skill(skill).CanLearnSkill(crafter)));
    }

    [Fact]
    public void A_profession_can_ask_for_a_further_skill_first()
    {
        var crafter = game.AddCrafter("Alchemist", level: 10);
        var (pour, rank) = (Skill("Steady Pour"), Skill("Journeyman"));
        // At level 10 with 9000 gold an Alchemist can otherwise learn Steady Pour, so this added
        // dependency is the only thing in the way.
        crafter.crafterTemplate.skillDependencies.Add(new() { skillUID = pour.uid, requiresSkillsUID = [rank.uid] });
        PlayerData.instance.gold = 9000;
        Assert.Equal(("<color=red>Journeyman</color>", false),
            (pour.CannotLearnReason(crafter), pour.CanLearnSkill(crafter)));
        crafter.LearnSkill(rank.skillName);
        Assert.True(pour.CanLearnSkill(crafter));
    }

    [Fact]
    public void Learning_a_rank_pays_once_and_lifts_the_cap()
    {
        var crafter = game.AddCrafter("Alchemist", level: 6);
        PlayerData.instance.gold = 1000;
        Assert.True(crafter.LearnSkill("Journeyman"));
        Assert.False(crafter.LearnSkill("Journeyman"));
        Assert.Equal(DisplayErrorMessage.SKILLS_ALREADY_KNOW_SKILL, game.Text("ErrorLine"));
        // One payment leaves 1000 - 400 = 600 gold and 5 - 2 = 3 points. The refused second
        // attempt must not have charged again.
        Assert.Equal((600L, 3, "Journeyman", 39),
            (PlayerData.instance.gold, crafter.learningPointsAvailable, crafter.crafterRank,
                crafter.maxQualityAllowed));
    }

    [Fact]
    public void A_reset_without_gold_leaves_the_starting_rank_and_frees_the_points()
    {
        var crafter = game.AddCrafter("Alchemist", level: 6);
        game.Teach(crafter, "Journeyman", "Quick Hands");
        PlayerData.instance.gold = 0;
        crafter.ResetSkills();
        // All 5 points of level 6 are free again, and the efficiency of 100 shows that nothing of
        // the taught skills lingers.
        Assert.Equal(("Apprentice", "Apprentice", 5, 100f),
            (Assert.Single(crafter.skills).skillName, crafter.crafterRank, crafter.learningPointsAvailable,
                crafter.craftingEfficiency));
    }

    [Fact]
    public void Night_reading_adds_to_the_levels_after_it_only()
    {
        var crafter = game.AddCrafter("Alchemist", level: 12);
        game.Teach(crafter, "Night Reading");
        Assert.Equal(12, crafter.learningPointsTotal);
        // Sets the level directly; the total is worked out from it. Ten further levels bring 12
        // points, from 12 to 24, so the skill adds two over one point a level.
        crafter.lastLevel = 22;
        Assert.Equal(24, crafter.learningPointsTotal);
    }

    [Fact]
    public void The_gold_boost_counts_once_in_a_job()
    {
        PlayerData.instance.StartBoost(GlobalBoost.GOLD_BOOST_UID, 10, 600);
        var job = game.StartJob(PlayerData.instance.crafters[0], "Small Healing Potion");
        job.EvaluateRequest();
        // Evaluating the request must leave a factor of 10 with one entry, not 20 with two.
        Assert.Equal((10f, CrafterSkill.GLOBAL_ITEM_PRICE_BOOST_UID),
            (job.craftedItemGoldPriceBoostFactor, Assert.Single(job.skillsApplied)));
    }

    /// <summary>
    /// Figures of 100 and -1 leave nothing to the roll. In the third row the boost lifts -1 to 100,
    /// so the crafter's boosted figure is the one that counts.
    /// </summary>
    [Theory]
    [InlineData("Farm Chest", 100, 0, true)]
    [InlineData("Farm Chest", -1, 0, false)]
    [InlineData("Farm Chest", -1, 101, true)]
    [InlineData("Cloth Sack", 100, 0, false)]
    public void A_crafter_disarms_only_the_listed_chests(string kind, int chance, int boost, bool isDisarmed)
    {
        var (crafter, chest) = (game.AddCrafter("Locksmith"), TrappedChest(kind));
        var skill = new DisarmTrapsCrafterSkill { skillFactor = chance, itemTemplates = [game.Kind("Farm Chest")] };
        Steady(crafter, skill, boost);
        skill.OnOpeningContainer(crafter, chest);
        Assert.Equal((isDisarmed, isDisarmed), (chest.isTrapsDetected, chest.trapsRemovedByUID == crafter.crafterId));
    }

    [Theory]
    [InlineData(0, 0, true, true, "Hilda smells Farm Chest")]
    [InlineData(-1, 0, false, false, "Hilda has a cold")]
    [InlineData(-1, 1, false, true, "Hilda has a cold")]
    public void After_a_fight_a_hero_sniffs_and_disarms_up_to_the_chests_own_figure(
        int margin, int boost, bool isSniffed, bool isDisarmed, string firstLine)
    {
        // The hero's skills look for chests in the trip's loot, and the fight is marked as
        // finished with its loot assigned before they are called.
        var (hero, chest) = (game.AddHero(), TrappedChest("Farm Chest"));
        var (fight, trip) = (new CombatSession { isCombatFinalized = true, isLootAssigned = true },
            new ExpeditionData { lootItems = [new(chest, 1)] });
        // Sniffing runs first, so combatLog[0] is its line. A figure equal to the chest's own is
        // enough and one below fails. A boost of 1 makes up for that when disarming but not when
        // sniffing, as the last row shows.
        foreach (var skill in (HeroSkill[])[new HeroSniffContainersSkill(), new HeroDisarmTrapsSkill()])
        {
            (skill.skillFactor, skill.itemTemplates) = (chest.constantItemPercentage + margin, [chest.itemTemplate!]);
            (skill.skillAppliedToItemDescription, skill.skillNotAppliedToItemDescription) =
                ("%HERONAME% smells %ITEMTEMPLATENAME%", "%HERONAME% has a cold");
            Steady(hero, skill, boost);
            skill.OnFinalizingCombat(hero, fight, trip);
        }
        Assert.Equal((isSniffed, isDisarmed, firstLine),
            (chest.isSniffed, chest.isTrapsDetected, Markup.Strip(fight.combatLog[0])));
    }

    [Fact]
    public void A_monster_that_a_skill_covers_twice_gives_its_bonus_once()
    {
        var (hero, rat) = (game.AddHero(), new MOBTemplate { uid = "rat", mobTemplateSize = MOBTemplateSize.tiny });
        MOBDatabase.instance.mobTemplates.Add(rat);
        // The rat is covered by its size and by its template. The bonus must be 3, not 6.
        new OpponentTypeBonusSkill
        {
            uid = "ratter", mobTemplateSizes = [rat.mobTemplateSize], mobTemplates = [rat], bonus = { damageBonus = 3 },
        }
            .OnSkillAcquired(hero, -1);
        Assert.Equal(3, hero.GetOpponentTypeBonus(rat.uid).damageBonus);
    }

    /// <summary>
    /// The first level after learning adds nothing: three levels on, the boost is 10 + 2 * 1 = 12.
    /// A perk differs, as it grows from the first level.
    /// </summary>
    [Theory]
    [InlineData(0, 10)]
    [InlineData(1, 10)]
    [InlineData(3, 12)]
    public void An_attribute_skill_grows_from_the_second_level_after_learning(int levelsSince, int luck)
    {
        var skill = new GameAttributeBoostHeroSkill
        {
            baseAttributeBoost = { bonusLuck = 10 }, perLevelAttributeBoost = { bonusLuck = 1 },
        };
        var (hero, sum) = (game.AddHero(), new GameAttributes());
        skill.ApplyBoostIfConditionsMet(hero, hero.learningLevel - levelsSince, sum, false, false);
        Assert.Equal(luck, sum.bonusLuck);
    }

    /// <summary>
    /// An empty hand is helped only if the skill is for fists and lists no item types; once weapons
    /// are listed, the fist flag no longer counts. A held item must be of a listed type, so the
    /// jerkin gets nothing.
    /// </summary>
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
            isEmptyFist = isForFists, itemTypes = listsWeapons ? [ItemType.Weapon] : [],
            baseAttributeBoost = { damage = 2 },
        };
        var hand = new GameAttributes();
        skill.ApplyBoostToStatsIfConditionsMet(game.AddHero(), held is null ? null : game.MakeItem(held), hand);
        Assert.Equal(helps ? 2 : 0, hand.damage);
    }
}
