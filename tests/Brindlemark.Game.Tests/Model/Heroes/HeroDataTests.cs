/*
 * Checks the rules kept by the hero's own data: experience, recalculation, damage, death, weapons
 * in hand, loading and battle plans. Tests that need the catalogues or a player start a TestGame
 * in their own body and end it through using. The helpers at the end serve several of them:
 * Veteran raises a hero through the ordinary levelling calls, and Saved turns a hero into text so
 * that two states can be compared whole. After a Restart the hero is read again from
 * PlayerData.instance.
 */
using System.Text;

namespace Brindlemark.Game.Tests;

public class HeroDataTests
{
    [Fact]
    public void The_experience_table_is_bounded_at_both_ends()
    {
        var table = new HeroClassDefinition();
        table.CreateLevelingData();
        // Index n holds the experience at which level n + 1 begins, so index 1 is the 250 needed
        // for level 2.
        Assert.Equal([0, 250, 520, 820, 1150, 1520, 1920], table.XPForLevel[..7]);
        // A threshold belongs to the level it opens: 249 is still level 1 and 250 is level 2. The
        // largest possible amount stops at 61, one above heroMaxLevel.
        Assert.Equal((1, 2, 61, 60), (table.GetLevelForXP(249), table.GetLevelForXP(250),
            table.GetLevelForXP(long.MaxValue), table.heroMaxLevel));
    }

    [Fact]
    public void Rebuilding_adds_skills_effects_and_equipment_once_however_often_it_runs()
    {
        using var game = TestGame.Start();
        var hero = Veteran(game, 10);
        var plainHealth = hero.maxHealth;
        hero.heroClass!.AssignStartingEquipment(hero);
        Assert.True(hero.LearnSkill(Skill("Thick Skin").uid, 0, "", 0));
        game.Effect("Steady Hand").ApplyTo(hero);
        hero.RecalculateHeroDetails(null, false, false);
        // The first recalculation may change the hero; the second must not. The snapshot therefore
        // lies between the two.
        var once = Saved(hero);
        hero.RecalculateHeroDetails(null, false, false);

        Assert.Equal(once, Saved(hero));
        // Shows that the skill, effect and equipment did add something, since two equal states
        // alone would also result if nothing were applied.
        Assert.True(hero.maxHealth > plainHealth);
        Assert.Equal(hero.learningPointsTotal - Skill("Thick Skin").skillCost, hero.learningPointsAvailable);
    }

    /// <summary>
    /// A physical blow of 10 on the helmet loses the cap's 3 and the hero's 1.5, and the 5.5 left
    /// costs 6; on the bare feet it costs the full 10. Resistance to fire of 100 still lets half of
    /// 7 through, 3.5, which costs 4. A negative blow does not heal, and one of 999 takes no more
    /// than the 42 health there is.
    /// </summary>
    [Theory]
    [InlineData(ResistanceType.physical, EquipmentSlotType.Helmet, 10, 6, true)]
    [InlineData(ResistanceType.physical, EquipmentSlotType.Feet, 10, 10, false)]
    [InlineData(ResistanceType.physical, EquipmentSlotType.Helmet, 2, 0, true)]
    [InlineData(ResistanceType.none, EquipmentSlotType.Helmet, 10, 10, false)]
    [InlineData(ResistanceType.fire, EquipmentSlotType.Helmet, 7, 4, true)]
    [InlineData(ResistanceType.none, EquipmentSlotType.Helmet, -5, 0, false)]
    [InlineData(ResistanceType.none, EquipmentSlotType.Helmet, 999, 42, false)]
    public void Armour_counts_where_it_is_worn_and_a_resistance_keeps_a_share(
        ResistanceType type, EquipmentSlotType where, int blow, int lost, bool isResisted)
    {
        using var game = TestGame.Start();
        var hero = game.AddHero();
        var cap = hero.GetSlotByType(EquipmentSlotType.Helmet).item = game.MakeItem("Patched Tunic");
        (cap.armor, hero.bonusArmor, hero.resistFire) = (3, 1.5f, 100);

        Assert.Equal(isResisted, hero.TakeDamage(where, null, "a test", blow, type, out _, out _, .5f));
        // damageTaken records the health really lost, not the size of the blow.
        Assert.Equal((hero.maxHealth - lost, lost), (hero.currentHealth, hero.damageTaken));
    }

    [Fact]
    public void A_fall_costs_prestige_and_holds_experience_back_until_the_revival()
    {
        using var game = TestGame.Start();
        var hero = game.AddHero();
        hero.prestigePoints = 450;
        foreach (var effect in new[] { "Sweet Luck", "Webbed" })
            game.Effect(effect).ApplyTo(hero);
        hero.TakeDamage(EquipmentSlotType.Armor, null, "a goose", 999, ResistanceType.none, out _, out _, 0);
        // Experience won while fallen is not added yet: the figure stays 0 until Revive, which
        // then brings the 300 and, being past 250, a new level.
        hero.IncrementExperience(300, false);
        Assert.Equal((350, "a goose", 0L, false),
            (hero.prestigePoints, hero.causeOfDeath, hero.experience, hero.isIdle));
        Assert.Empty(hero.accessableInventory);

        hero.Revive(null);
        Assert.Equal((300L, true, hero.maxHealth), (hero.experience, hero.hasLevelledUp, hero.currentHealth));
        // Of the two effects applied before the fall, only this one may remain.
        Assert.Equal("Sweet Luck", Assert.Single(hero.activeEffects).gameEffectName);
    }

    [Fact]
    public void A_two_handed_weapon_fills_and_frees_both_hands()
    {
        using var game = TestGame.Start();
        var hero = game.AddHero();
        // One instance is placed in both slots, which is how a two-handed weapon is held. Its luck
        // of 3 must therefore count once, not as 6.
        var bow = hero.GetSlotByType(EquipmentSlotType.WeaponRight).item =
            hero.GetSlotByType(EquipmentSlotType.WeaponLeft).item = game.MakeItem("Bent Bow");
        bow.bonusLuck = 3;
        var luck = hero.luck;
        hero.RecalculateHeroDetails(null, false, false);
        Assert.Equal((true, luck + 3, bow.damage), (hero.hasTwoHandedWeapon, hero.luck, hero.rightWeaponAtts.damage));

        Assert.True(hero.UnEquipItem(bow));
        // The tuple is evaluated from left to right, so the hands and luck are read before the
        // second removal, which must report false because nothing is left to take off.
        Assert.Equal((true, luck, false), (hero.isEmptyHanded, hero.luck, hero.UnEquipItem(bow)));
    }

    /// <summary>Each weapon is worth 10 of accuracy and of damage, and a shield nothing.</summary>
    [Theory]
    [InlineData("Kitchen Sword", null, 10, 10)]
    [InlineData("Kitchen Sword", "Lid Shield", 10, 10)]
    [InlineData("Kitchen Sword", "Kitchen Sword", 10, 20)]
    [InlineData(null, "Kitchen Sword", 10, 10)]
    [InlineData("Bent Bow", "Bent Bow", 10, 10)]
    public void A_departure_counts_the_hands_that_strike(string? right, string? left, int accuracy, int damage)
    {
        using var game = TestGame.Start();
        var hero = game.AddHero();
        game.Teach(hero, "Dual Wield", "Dual Wield Adept");
        var held = Make(right);
        hero.GetSlotByType(EquipmentSlotType.WeaponRight).item = held;
        // The bow must be the same instance in both hands; making it again for the left would give
        // the hero two bows.
        hero.GetSlotByType(EquipmentSlotType.WeaponLeft).item = right == "Bent Bow" ? held : Make(left);

        // Accuracy is averaged and damage added up over the striking hands. Two swords give 10 and
        // 20, while a shield must not pull the average down to 5.
        Assert.Equal((accuracy, $"{damage}"), (hero.averageWeaponAccuracy, new PartySummary([hero], false).damage));

        ItemInstance? Make(string? name)
        {
            if (name is null)
                return null;
            var item = game.MakeItem(name);
            (item.accuracy, item.bonusAccuracy, item.bonusDamage) = (name == "Lid Shield" ? 0 : 10, 0, 0);
            item.damage = item.accuracy;
            // A new id for each item keeps two Kitchen Swords from passing for one weapon held in
            // both hands.
            item.uniqueItemInstanceId = Guid.NewGuid().ToString();
            return item;
        }
    }

    /// <summary>
    /// Spoils skills, plan and slots at once and expects one load to mend them all while the level
    /// stays at 5. Both skill records must go, and the free skills come back although the list held
    /// none of them.
    /// </summary>
    [Fact]
    public void A_load_drops_what_the_catalogues_no_longer_allow_and_restores_the_free_skills()
    {
        using var game = TestGame.Start();
        var hero = Veteran(game, 5);
        hero.skills.Clear();
        hero.skills.Add(new SkillAcquiredDetails("gone", 1, 1, "", ""));
        hero.skills.Add(new SkillAcquiredDetails(Skill("Thick Skin").uid, 7, 1, "", ""));
        hero.battlePlans = [new BattlePlan { heroActions = [new("gone", 0)] }];
        // Cuts the sixteen slots to ten; the load must fill the list up again.
        hero.equipmentSlots.RemoveRange(10, 6);
        game.Restart();

        hero = PlayerData.instance.heroes[0];
        Assert.Equal(["Leather Sense", "Stud Sense", "Dual Wield"], hero.skills.Select(record => record.skillName));
        Assert.Equal(("Plan #1", true),
            (hero.currentBattlePlan.name, BrindlemarkUtils.IsHeroBattlePlanValid(hero.currentBattlePlan)));
        Assert.Equal((16, 5, 4), (hero.equipmentSlots.Count, hero.level, hero.learningPointsAvailable));
    }

    [Fact]
    public void A_hero_whose_class_has_left_the_catalogue_stays_and_keeps_the_equipment()
    {
        using var game = TestGame.Start();
        var hero = game.AddHero();
        // Has to come before the class is spoiled, because the class hands out the equipment.
        hero.heroClass!.AssignStartingEquipment(hero);
        hero.heroClassUID = hero.heroClassName = "gone";
        game.Restart();

        Assert.Contains(Assert.Single(PlayerData.instance.heroes).equipmentSlots,
            slot => slot.item is { isEmpty: false, itemTemplateName: "Lid Shield" });
    }

    [Fact]
    public void Actions_are_known_by_level_and_a_plan_needs_an_attack_for_every_round()
    {
        using var game = TestGame.Start();
        var known = BrindlemarkUtils.HeroKnownActions(Veteran(game, 3), true);
        Assert.Equal((true, false),
            (known.Contains(ActionUID("Over Here")), known.Contains(ActionUID("Pack a Spare"))));

        // These two actions alone do not make a valid plan; adding Long Shot is what turns the
        // answer.
        var plan = new BattlePlan
        {
            heroActions = [new(ActionUID("Opening Remark"), 0), new(ActionUID("Patch Up"), 0)],
        };
        Assert.False(BrindlemarkUtils.IsHeroBattlePlanValid(plan));
        plan.heroActions.Add(new(ActionUID("Long Shot"), 0));
        Assert.True(BrindlemarkUtils.IsHeroBattlePlanValid(plan));
    }

    private static LearnableSkill Skill(string name) => SkillDatabase.instance.GetSkillByName(name)!;
    private static string ActionUID(string name) => HeroClassDatabase.GetHeroActionByName(name)!.uid;
    private static string Saved(object record) => Encoding.UTF8.GetString(SavedJson.ToUtf8(record).Span);

    private static HeroData Veteran(TestGame game, int level)
    {
        var hero = game.AddHero();
        hero.IncrementExperience(hero.heroClass!.GetXPForLevel(level), false);
        // Gaining experience only raises the flag. Each level is taken by its own LevelUp call
        // until the flag clears.
        while (hero.hasLevelledUp)
            hero.LevelUp();
        return hero;
    }
}
