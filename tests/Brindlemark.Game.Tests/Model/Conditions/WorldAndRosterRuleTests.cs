/*
 * Checks the rules by which content reacts to the player's stock, party, map and screens, and the
 * values that are worked out or drawn at random when they are read. Most tests build a small state
 * in a running game and compare one rule's answer with a table. Some of the state is kept from one
 * reading to the next, such as the fair's appearance and the place drawn last, so in those tests
 * the order of the steps is part of what is checked.
 */
using Brindlemark.Game.Ui.Lessons;

namespace Brindlemark.Game.Tests;

public class WorldAndRosterRuleTests
{
    private static PlayerData Player => PlayerData.instance;

    /// <summary>
    /// Alone, each stack is compared by itself: 3 is less than 5, and neither reaches 5. Together
    /// they make 7, which reaches 5 but no longer equals 3. A quality of at least 50 leaves only
    /// the stack of 4. With 99 no stack is left, and then even LessThan says no, so it does not
    /// hold for something the player lacks.
    /// </summary>
    [Theory]
    [InlineData(RuleComparison.LessThan, 5, false, 0, true)]
    [InlineData(RuleComparison.GreaterThanOrEqualTo, 5, false, 0, false)]
    [InlineData(RuleComparison.GreaterThanOrEqualTo, 5, true, 0, true)]
    [InlineData(RuleComparison.GreaterThanOrEqualTo, 5, true, 50, false)]
    [InlineData(RuleComparison.Equal, 3, false, 0, true)]
    [InlineData(RuleComparison.Equal, 3, true, 0, false)]
    [InlineData(RuleComparison.LessThan, 5, false, 99, false)]
    public void Stacks_of_three_and_four_are_counted_alone_or_together(RuleComparison comparison, int quantity,
        bool adds, int quality, bool holds)
    {
        using var game = TestGame.Start();
        game.EmptyInventory(4);
        game.GiveItem("Tana Leaves", 3, 10);
        game.GiveItem("Tana Leaves", 4, 80);
        var rule = new HasItemTemplateRule
        {
            templateName = "Tana Leaves", quantity = quantity, quantityComparison = comparison, allowSplitStacks = adds,
            quality = quality, qualityComparison = RuleComparison.GreaterThanOrEqualTo,
        };
        Assert.Equal(holds, new HasItemCondition { hasItemConditions = [rule] }.EvaluateCondition());
    }

    [Theory]
    [InlineData(HeroRuleType.LeadHero, false)]
    [InlineData(HeroRuleType.AnyHero, true)]
    [InlineData(HeroRuleType.NoHero, false)]
    [InlineData(HeroRuleType.AllHeroes, false)]
    public void A_party_rule_asks_the_heroes_it_names(HeroRuleType type, bool holds)
    {
        using var game = TestGame.Start();
        var (bare, dressed) = (game.AddHero("Bare"), game.AddHero("Dressed"));
        dressed.heroClass!.AssignStartingEquipment(dressed);
        ItemTemplateRequirement Item(string name, int group) => new()
        {
            templateUID = game.Kind(name).uid, itemTemplateName = name, groupId = group,
        };
        var rule = new HeroRuleRequirements
        {
            ruleType = type, equipmentRuleType = EquipmentRuleConditions.HasOnlyOneFromEachGroup,
            equippedItems = [Item("Kitchen Sword", 0), Item("Bent Bow", 0), Item("Lid Shield", 1)],
        };
        // The empty place is passed over. An empty party fails under all four types, even NoHero.
        Assert.Equal((holds, false), (rule.EvaluateConditions([null, bare, dressed]), rule.EvaluateConditions([])));
    }

    [Theory]
    [InlineData(0, 1440, true)]
    [InlineData(-60, 60, true)]
    [InlineData(60, 120, false)]
    [InlineData(60, -60, false)]
    [InlineData(120, 60, true)]
    public void A_window_of_the_day_may_reach_over_midnight(int opensIn, int closesIn, bool isVisible)
    {
        using var game = TestGame.Start();
        // The first case gives the window itself, from 0 to 1440; the others are distances from
        // the present time.
        var now = closesIn == 1440 ? 0 : BrindlemarkUtils.CurrentTimeOfDayInSeconds();
        var rule = new WorldLocationVisibilityCondition
        {
            dailySecondsMinWindow = now + opensIn, dailySecondsMaxWindow = now + closesIn,
        };
        // A window that opens later than it closes runs over midnight. If it is now 1000, opening
        // at 1120 and closing at 1060 shuts the place only between those two, so it is visible.
        // Opening at 1060 and closing at 940 puts the present time in the gap.
        Assert.Equal(isVisible, rule.EvaluateRule(new WorldLocation(), null));
    }

    [Fact]
    public void The_fair_comes_after_every_eighth_victory_and_stays_until_it_is_visited()
    {
        using var game = TestGame.Start();
        var (fair, lane, hero) = (Place("The Travelling Fair"), Place("Hen Lane"), game.AddHero());
        // Victories add up from call to call, so each answer depends on the calls before it.
        bool ShowsAfter(WorldLocation place, int victories)
        {
            for (var i = 0; i < victories; i++)
                Player.RecordWorldLocationExplored(place.uid, true, false);
            return fair.isVisibleLocation(hero);
        }

        // Seven victories are too few and the eighth brings the fair. Winning at the fair itself
        // sends it away. Eight more bring it back, and one beyond that does not make it leave,
        // since it has not been visited.
        Assert.Equal([false, true, false, true, true],
            [ShowsAfter(lane, 7), ShowsAfter(lane, 1), ShowsAfter(fair, 1), ShowsAfter(lane, 8), ShowsAfter(lane, 1)]);
    }

    [Fact]
    public void The_fair_comes_after_its_victory_although_nobody_looks_at_the_map()
    {
        using var game = TestGame.Start();
        var hero = game.Enlist(level: 10);
        game.Explore([.. Enumerable.Repeat("Hen Lane", 7)]);
        game.Travel("Hen Lane", hero);
        // This victory is one past the eighth, and nobody has asked for the fair in between. It is
        // visible at the end only if its coming was noted at the victory itself and not when the
        // map was looked at.
        game.Travel("Hen Lane", hero);
        Assert.True(Place("The Travelling Fair").isVisibleLocation(hero));
    }

    [Theory]
    [InlineData("currentHealthPercent", RuleComparison.LessThan, "0.5", true)]
    [InlineData("damageSuffered", RuleComparison.Equal, "30", true)]
    [InlineData("isAlive", RuleComparison.Equal, "false", false)]
    [InlineData("isAlive", RuleComparison.GreaterThan, "true", true)]
    [InlineData("combatSide", RuleComparison.Equal, "", false, "Unknown property type")]
    [InlineData("attackCount", RuleComparison.Equal, "0", false, "has no Property")]
    public void A_combatant_is_asked_for_a_property_by_name(
        string member, RuleComparison comparison, string value, bool holds, string error = "")
    {
        // The two last cases log an error and answer no: a property of a type that cannot be
        // compared, and a name that is no property.
        ExpectError(error);
        TestGame.ResetProgram();
        var rule = new CombatantOrderedParticipantGameCondition
        {
            copProperty = member, copPropertyType = GameConditionPropertyType.Property, comparison =
                comparison, comparisonValue = value,
        };
        // With 10 of 40 health left the share is 0.25, which is below 0.5, and the damage suffered
        // is 30.
        Assert.Equal(holds, rule.EvaluateCondition(new CombatantOrderedParticipant(new MOBInstance
        {
            currentHealth = 10, maxHealth = 40,
        })));
    }

    /// <summary>
    /// Three heroes give 4.5, which rounds to the even 4. Five give 7.5, which the maximum cuts to
    /// 6, but a minimum of 10 wins over that maximum. The average level of no heroes is 0.
    /// </summary>
    [Theory]
    [InlineData(GameParameterBasis.NumberOfHeroes, 3, 0, 4)]
    [InlineData(GameParameterBasis.NumberOfHeroes, 5, 0, 6)]
    [InlineData(GameParameterBasis.NumberOfHeroes, 5, 10, 10)]
    [InlineData(GameParameterBasis.HeroLevelAverage, 0, 0, 0)]
    public void A_number_rounds_halves_to_even_and_its_minimum_beats_its_maximum(
        GameParameterBasis basis, int heroes, int least, int value)
    {
        using var game = TestGame.Start();
        for (var i = 0; i < heroes; i++)
            game.AddHero();
        var number = new VariableGameParameterValue
        {
            baseValueSeed = basis, minMultiple = 1.5f, maxMultiple = 1.5f,
            hardMinLimit = least, enforceMinLimit = true, hardMaxLimit = 6, enforceMaxLimit = true,
        };
        Assert.Equal(value, number.value);
    }

    [Fact]
    public void The_place_picker_alternates_between_two_places_and_repeats_an_only_one()
    {
        using var game = TestGame.Start();
        var picker = ContentLibrary.Current.Find<RandomWorldLocationParameterValue>("Somewhere We Know")!;
        // Nothing has been explored yet, so there is no place to draw from.
        Assert.Null(picker.worldLocation);
        Player.RecordWorldLocationExplored(Place("Hen Lane").uid, true, false);
        Assert.Equal(["Hen Lane", "Hen Lane"], Draw(2));
        Player.RecordWorldLocationExplored(Place("Tana Meadow").uid, true, false);
        // The last draw was Hen Lane, so the meadow must come first now, and with two places the
        // rest follows. The picker is the same object throughout, as it has to remember that draw.
        Assert.Equal(["Tana Meadow", "Hen Lane", "Tana Meadow"], Draw(3));

        // Each reading of worldLocation is a new draw, so the property must be read once for each
        // place wanted.
        List<string> Draw(int times) => [.. Enumerable.Range(0, times).Select(_ => picker.worldLocation!.name)];
    }

    [Fact]
    public void Item_pickers_offer_what_the_workshop_can_make_and_a_list_never_repeats_itself()
    {
        using var game = TestGame.Start();
        var single = ContentLibrary.Current.Find<GameParameterItemTemplate>("Something We Make")!.itemTemplateValue!;
        Assert.Equal(("Alchemist", 1), (single.craftedBy!.crafterName, single.itemLevel));

        var ten = new ConstantGameParameterValue { constantValue = 10 };
        var lists = new GameParameterRandomItemTemplateList
        {
            allowGeneric = true, allowCraftableItems = true, maxLevel = ten, maxListSize = ten,
        };
        var (first, second) = (lists.itemTemplateValues, lists.itemTemplateValues);
        // Each reading makes a new list of ten. The union holds 20 only if no item occurs twice
        // within a list or in both lists.
        Assert.Equal((10, 20), (first.Count, first.Union(second).Count()));
    }

    [Fact]
    public void Conditions_see_the_screen_the_one_beneath_it_and_the_crafter_shown()
    {
        using var game = TestGame.Start();
        List<GameCondition> conditions =
        [
            new GameStateAndPreviousCondition
            {
                gameStates = [GameState.CrafterDetails], previousState = GameState.MainMenu,
            },
            new CrafterDetailsScreenConditions { crafterStatusCheck = CrafterStatus.Idle },
            new CrafterDetailsScreenLevellingConditions { crafterStatusCheck = CrafterLevellingStatus.HasNotLevelled },
            new HasCrafterOfTypeCondition
            {
                crafterTemplates = [CrafterDatabase.GetCrafterTemplateByName("Tailor")!], minLevel = 2, isIdle = true,
            },
        ];
        // All of them must say no first, otherwise a condition that holds on the main menu would
        // go unnoticed.
        Assert.All(conditions, condition => Assert.False(condition.EvaluateCondition()));
        // One step turns all the conditions: it employs an idle tailor of the level required and
        // puts the crafter's screen on top of the main menu.
        game.ShowDetails(game.Employ("Tailor", level: 2));
        Assert.All(conditions, condition => Assert.True(condition.EvaluateCondition()));
    }

    private static WorldLocation Place(string name) => ContentLibrary.Current.Find<WorldLocation>(name)!;
}
