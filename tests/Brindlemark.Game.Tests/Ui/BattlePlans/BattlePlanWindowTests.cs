using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Tests;

public class BattlePlanWindowTests
{
    private const string ATTACK = "Standard Attack";

    [Fact]
    public void Heal_when_hurt_else_strike_is_said_in_a_few_taps_and_found_again_after_a_restart()
    {
        using var game = TestGame.Start();
        var hero = game.Enlist();
        game.FillBelt(hero, "Small Healing Potion");
        game.ShowPlan(hero);

        game.Click("AddAction");
        game.Click("Offer_Patch Up");
        Assert.Contains($"When down to 50% of own health ({hero.maxHealth / 2} left)", game.Text("PlanRow_1"));
        Assert.Equal("AP Cost: 2/6", game.Text("PlanCost"));

        game.Click("PlanRow_1");
        Assert.Contains("Small Healing Potion", game.Text("Uses_BeltSlot1"));
        game.Slide("TriggerSlider", .25f);
        game.Click("Target_Anyone Hurt");
        game.Click("CloseSettings");
        game.Restart();
        game.ShowPlan(PlayerData.instance.heroes[0]);

        Assert.Matches("(?s)30%.*Anyone Hurt", game.Text("PlanRow_1"));
    }

    [Fact]
    public void Another_trigger_keeps_the_value_within_its_own_range()
    {
        using var game = TestGame.Start();
        var hero = game.Enlist();
        hero.SetPlan("Patch Up", ATTACK);
        game.ShowPlan(hero);
        Assert.Contains("Missing Item!", game.Text("PlanRow_0"));
        game.Click("PlanRow_0");

        game.Click("Trigger_No Waste");
        game.Slide("TriggerSlider", 0);
        Assert.Equal(50, hero.currentBattlePlan.heroActions[0].rawTriggerValue);
        game.Click("Trigger_Damage So Far");
        Assert.Equal("When the target has lost 41 health or more", game.Text("TriggerCaption"));

        game.Click("TriggerHelp");
        Assert.Equal("Target Is Hurt", game.Text("CardTitle"));
        Assert.All(ContentLibrary.Current.All<HeroActionTrigger>(), trigger => Assert.Equal(
            trigger.triggerDisplayName, Glossary.GetGlossaryEntry(trigger.glossaryKey)!.title, ignoreCase: true));
    }

    [Fact]
    public void A_refused_offer_changes_nothing_and_is_on_offer_again_when_points_come_free()
    {
        using var game = TestGame.Start();
        var hero = game.Enlist("Haymaker");
        hero.SetPlan("Big Swing", "Patch Up");
        game.ShowPlan(hero);

        game.Click("AddAction");
        game.Click("Offer_Patch Up");
        Assert.Contains(PlanEditor.INSUFFICIENT_POINTS, game.Text("Offer_Patch Up"));
        Assert.True(game.Shows(DisplayErrorMessage.CHANGEBATTLEPLAN_NOT_ENOUGH_ACTIONPOINTS));
        game.PressKey(Key.Escape);

        game.Click("Replace_0");
        Assert.Equal("Available Action Points: 3", game.Text("PlanPointsLeft"));
        game.Click("Offer_Big Swing");
        Assert.Equal(["Big Swing", "Patch Up"], Moves(hero));
        game.Click("Replace_0");
        game.Click("Offer_Patch Up");
        Assert.Equal(["Patch Up", "Patch Up"], Moves(hero));
        Assert.True(game.IsShown("PlanWarning"));
    }

    [Theory]
    [InlineData("Pocketeer", "Replace_1", "Out of the Hedge", $"Battle Actions.*{ATTACK}.*Out of the Hedge.*Post-Battle")]
    [InlineData("Doorward", "Replace_1", "Pack a Spare", $"Pre-Battle Actions\nBattle Actions.*{ATTACK}.*Pack a Spare")]
    [InlineData("Doorward", "Replace_0", "Refill the Belt", $"Post-Battle Actions.*Refill the Belt.*{ATTACK}")]
    public void A_replacement_keeps_its_place_and_the_rows_stand_in_the_order_of_the_fight(
        string kind, string replaced, string move, string rows)
    {
        using var game = TestGame.Start();
        var hero = game.Enlist(kind, level: 20);
        hero.SetPlan(ATTACK, ATTACK);
        game.ShowPlan(hero);

        game.Click(replaced);
        game.Click($"Offer_{move}");

        Assert.Equal(move, hero.currentBattlePlan.heroActions[replaced[^1] - '0'].heroAction!.name);
        Assert.Matches($"(?s){rows}", game.Text("PlanList"));
    }

    [Fact]
    public void Going_back_leaves_one_thing_at_a_time_and_never_an_empty_plan()
    {
        using var game = TestGame.Start();
        var hero = game.Enlist();
        hero.SetPlan("Patch Up", "Patch Up");
        game.ShowPlan(hero);
        foreach (var (control, overlay) in new[] { ("AddAction", "Palette"), ("PlanRow_0", "MoveSettings") })
        {
            game.Click(control);
            Assert.True(game.IsShown(overlay));
            game.PressKey(Key.Escape);
            Assert.False(game.IsShown(overlay));
        }

        game.DoubleClick("Remove_0");
        Assert.Equal(["Patch Up"], Moves(hero));
        game.Click("Remove_0");
        game.PressKey(Key.Escape);

        Assert.Equal(GameState.HeroDetails, GameManager.instance.gameState);
        Assert.Equal([ATTACK], Moves(hero));
        Assert.True(game.Shows("Battle Plan defaulted to Standard Attack"));
    }

    [Fact]
    public void The_plan_that_is_chosen_is_the_one_written_and_fought_with()
    {
        using var game = TestGame.Start();
        var hero = game.Enlist("Poulticer", level: 5);
        game.Teach(hero, "Plan B");
        game.ShowPlan(hero);

        game.Click("PlanChooser");
        game.Click("Option1");
        game.Click("AddAction");
        game.Click("Offer_Poultice");

        Assert.Equal("Plan #2", hero.currentBattlePlan.name);
        Assert.Equal([1, 2], hero.battlePlans.Select(plan => plan.heroActions.Count));

        game.Click("navBack");
        hero.ResetSkills();
        game.ShowPlan(hero);
        Assert.Equal("Plan #2", game.Text("PlanChooser"));
        game.Click("PlanChooser");
        Assert.Equal("Plan #1", game.Text("DropDownCurtain"));
    }

    [Fact]
    public void The_cards_lead_from_a_class_to_its_moves_and_on_to_what_they_use()
    {
        using var game = TestGame.Start();
        QuickView.instance.Show(HeroClassDatabase.GetHeroClassByName("Haymaker")!);
        game.RunFor(.3f);
        Assert.Matches(@"Crit\.Chance:\s+7%\s+0\.15%", game.Text("Inspector"));

        game.Click("CardRow Level 1: Big Swing");
        Assert.True(game.Shows("Cooldown: 2 rounds"));
        game.Click($"CardRow {ATTACK}");
        Assert.False(game.Shows("Cooldown"));

        QuickView.instance.Show(game.Move("Patch Up"));
        game.Click("CardRow Healing Potion");
        Assert.Contains("Healing Potion", game.Text("CardTitle"));
    }

    [Fact]
    public void Painting_only_what_changed_leaves_no_stale_pixel()
    {
        using var game = TestGame.Start(width: 450, height: 800);
        var hero = game.Enlist(level: 8);
        game.ShowPlan(hero);
        using var watch = new PaintWatch(game);

        foreach (var control in (string[])
        [
            "AddAction", "Offer_Patch Up", "PlanRow_1", "TriggerSlider", "Trigger_No Waste", "Target_Anyone Hurt",
            "CloseSettings", "Replace_0", "Offer_Over Here", "Remove_1", "navBack",
        ])
        {
            game.Click(control);
            game.RunFor(.4f);
        }

        Assert.Empty(watch.Faults);
    }

    private static IEnumerable<string> Moves(HeroData hero) =>
        hero.currentBattlePlan.heroActions.Select(entry => entry.heroAction!.name);
}
