/*
 * Asks conditions about the player's things, heroes, places and visitors while a game is running.
 * Where one event should change the answer, AssertTurns asks before and after it; the theories
 * instead set up a state and compare the answer with a table. Conditions read the state of the
 * running game at the moment they are asked, so the same object can be asked again after a change.
 * Each test starts its own game and disposes of it at the end.
 */
using Brindlemark.Game.Ui.Lessons;

namespace Brindlemark.Game.Tests;

/// <summary>Each condition is asked before and after the one thing that should turn its answer.</summary>
public class LiveConditionTests
{
    private const RuleComparison AT_LEAST = RuleComparison.GreaterThanOrEqualTo;

    private static PlayerData Player => PlayerData.instance;

    private static WorldLocation Lane => ContentLibrary.Current.Find<WorldLocation>("Hen Lane")!;

    [Fact]
    public void An_item_can_be_crafted_once_its_ingredients_are_there()
    {
        using var game = TestGame.Start();
        game.EmptyInventory(4);
        game.GiveItem("Tana Leaves", 2);
        var condition = new CanCraftItemCondition
        {
            itemTemplates = [new() { itemTemplate = game.Kind("Small Healing Potion"), quantity = 1 }],
        };
        // A potion takes three leaves: two are not enough, and the one added here completes them.
        AssertTurns(condition.EvaluateCondition, () => game.GiveItem("Tana Leaves"));
    }

    /// <summary>
    /// Two potions need six leaves, so five fail. A recipe for level 9 is not known yet, however
    /// many leaves there are. In the last case there are three leaves in all, but of two qualities
    /// and so in two piles.
    /// </summary>
    [Theory]
    [InlineData(5, 0, 2, 1, false)]
    [InlineData(6, 0, 2, 1, true)]
    [InlineData(6, 0, 2, 9, false)]
    [InlineData(2, 1, 1, 1, false)] // two piles take a skill
    public void Only_known_recipes_count_and_each_item_needs_its_own_ingredients(
        int leaves, int betterLeaves, int quantity, int recipeLevel, bool isCraftable)
    {
        using var game = TestGame.Start();
        game.EmptyInventory(4);
        game.GiveItem("Tana Leaves", leaves);
        if (betterLeaves > 0)
            game.GiveItem("Tana Leaves", betterLeaves, 50);
        var potion = game.Kind("Small Healing Potion");
        // The level is set on the recipe itself, so the amount of leaves stays the same and only
        // the knowledge of the recipe differs between the cases.
        potion.derivedCraftingRecipes[0].minSkillHolderLevel = recipeLevel;
        var condition = new CanCraftItemCondition
        {
            itemTemplates = [new() { itemTemplate = potion, quantity = quantity }],
        };
        Assert.Equal(isCraftable, condition.EvaluateCondition());
    }

    [Theory]
    [InlineData(HeroClassAndLevelRuleType.AtLeastOneOf, false, true, true)]
    [InlineData(HeroClassAndLevelRuleType.AllOf, false, false, true)]
    [InlineData(HeroClassAndLevelRuleType.NoneOf, true, false, false)]
    public void Heroes_are_counted_against_each_requirement(
        HeroClassAndLevelRuleType type, bool withNone, bool withOne, bool withTwo)
    {
        using var game = TestGame.Start();
        // The first requirement is met from one hero on, the second from two. With none, one and
        // two heroes, zero, one and both requirements hold, which tells the three rule types
        // apart.
        var condition = new HasHeroOfClassCondition
        {
            ruleType = type,
            heroClassAndLevelRequirements =
            [
                new() { maxLevel = 99, comparison = AT_LEAST },
                new() { maxLevel = 99, comparison = AT_LEAST, targetValue = 2 },
            ],
        };
        // The question comes before the hero is added, so the answers are for a roster of none,
        // one and two.
        foreach (var expected in (bool[])[withNone, withOne, withTwo])
        {
            Assert.Equal(expected, condition.EvaluateCondition());
            game.AddHero();
        }
    }

    [Fact]
    public void A_perk_listed_by_name_and_by_uid_counts_twice()
    {
        using var game = TestGame.Start();
        var (hero, perk) = (game.AddHero(), SkillDatabase.instance.startingHeroPerks[0]);
        hero.heroPerks.Add(new PerkAcquiredDetails(hero.uniqueUnitId, perk.uid, 1, "", ""));
        var conditions = Enum.GetValues<HeroHasPerksGameCondition.ComparisonType>()
            .Select(type => new HeroHasPerksGameCondition { checkType = type, perkUIDs = [perk.uid, perk.name] });
        // The hero has the perk once, but both entries of the list match it, so two matches are
        // counted. The answers stand in the order of the enum's values; a new comparison type
        // needs its own answer here.
        Assert.Equal([true, false, true, false], conditions.Select(condition => condition.EvaluateCondition(hero)));
    }

    [Theory]
    [InlineData("Strong Tea", true, false)]
    [InlineData("Tana Leaves", false, true)]
    public void An_items_effects_are_counted(string item, bool hasOne, bool hasNone)
    {
        using var game = TestGame.Start();
        // The tea carries the first of these effects but not the second, and the leaves carry
        // neither. So no item has the whole list, and the third answer is false for both.
        List<GameEffect> filter = [game.Kind("Strong Tea").consumeEffects[0], game.Effect("Singed Eyebrows")];
        Assert.Equal([hasOne, hasNone, false], Enum.GetValues<EffectCheckLogic>().Select(type =>
            new ItemInstanceHasEffectCondition { checkType = type, effectFilter = filter }
                .EvaluateCondition(game.MakeItem(item))));
    }

    [Fact]
    public void The_most_recent_victory_counts_only_until_the_next_place_is_visited()
    {
        using var game = TestGame.Start();
        var recent = new WorldLocationMostRecentVictoryCondition { worldLocation = Lane, comparisonValue = 1 };
        var ever = new WorldLocationVictoryCondition { worldLocation = Lane, comparisonValue = 1 };
        AssertTurns(recent.EvaluateCondition, () =>
        {
            Player.RecordWorldLocationExplored(Lane.uid, true, false);
            Player.mostRecentWorldLocationUID = Lane.uid;
        });
        // Only the recent condition looks at this field. The victory itself stays on record, so
        // the other condition goes on holding.
        Player.mostRecentWorldLocationUID = "elsewhere";
        Assert.Equal((false, true), (recent.EvaluateCondition(), ever.EvaluateCondition()));
    }

    [Fact]
    public void A_place_opens_after_odd_victories_and_any_listed_crafter_spares_the_list_of_all()
    {
        using var game = TestGame.Start();
        var rule = new WorldLocationCondition
        {
            previouslyExplored = true, modValueToCheck = 2, modRemainderForTrue = 1,
            hasAllCraftersOfType = [CrafterDatabase.GetCrafterTemplateByName("Jeweller")!],
        };
        Player.RecordWorldLocationExplored(Lane.uid, true, false);
        // After one victory only the missing jeweller keeps the place shut. Naming a crafter whom
        // the player does have in the other list opens it, although the jeweller is still missing.
        AssertTurns(() => rule.EvaluateRule(Lane, []),
            () => rule.hasAnyCrafterOfType = [Player.crafters[0].crafterTemplate]);
        Player.RecordWorldLocationExplored(Lane.uid, true, false);
        Assert.False(rule.EvaluateRule(Lane, []));
    }

    [Fact]
    public void A_customer_is_known_and_then_waits_in_the_shop()
    {
        using var game = TestGame.Start();
        var known = new NPCGameCondition { sourceTemplate = NPCDatabase.GetNPCTemplateByName("Random Villager") };
        var waiting = new NPCCustomerGameCondition { customerCount = 1 };
        AssertTurns(known.EvaluateCondition, () => game.MeetCustomer("Random Villager"));
        // The first question here must be answered with no, which shows that meeting a customer
        // does not yet put one in the shop.
        AssertTurns(waiting.EvaluateCondition, () => game.BringCustomer());
    }

    [Fact]
    public void The_rule_tester_writes_each_answer_for_the_first_hero()
    {
        using var game = TestGame.Start();
        game.AddHero("Hilda");
        game.AddHero("Osk");
        var rule = new HeroPropertyGameCondition
        {
            name = "Is Osk", heroDataProperty = "heroName", comparisonValue = "Osk",
        };
        game.Stage.Root.Attach(new RuleTester { testRules = [rule] });
        game.RunFrame();
        // Asked without a hero, the condition looks at all of them and finds Osk. The tester asks
        // about the first one, Hilda, and therefore writes False for the same rule.
        Assert.True(rule.EvaluateCondition());
        Assert.Contains(TestGame.LogLines, line => Markup.Strip(line.Message) == "Rule 'Is Osk' value is False");
    }

    /// <summary>
    /// The question before the change matters as much as the one after it: without it, a condition
    /// that is true from the start would pass.
    /// </summary>
    private static void AssertTurns(Func<bool> ask, Action change)
    {
        Assert.False(ask());
        change();
        Assert.True(ask());
    }
}
