/*
 * Arranges the screens of a hero's battle plan for the gallery. FirstPlan and Tidy enlist a hero
 * and open the plan; several other scenes call one of them and click on from there. Rows and their
 * buttons are numbered from 0, so changing the order of moves in a plan changes what those clicks
 * open.
 */
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Gallery;

/// <summary>A hero's plan, the moves on offer, a move's settings, and the cards of classes and moves.</summary>
public static class BattlePlanScenes
{
    private const string ATTACK = "Standard Attack";
    private const string POTION = "Small Healing Potion";

    [Scene("plan-first")]
    public static void FirstPlan(TestGame game) => game.ShowPlan(game.Enlist());

    [Scene("plan")]
    [Scene("plan-small", Width = 360, Height = 640)]
    [Scene("plan-wide", Width = 1600, Height = 900)]
    public static void Tidy(TestGame game)
    {
        // Other scenes click rows of this plan by number: 1 is Patch Up, 2 Shield Shove and 3
        // Throw Something.
        var hero = game.Enlist(level: 30);
        game.FillBelt(hero, POTION, "Hearty Healing Potion");
        hero.SetPlan("Pack a Spare", "Patch Up", "Shield Shove", "Throw Something", ATTACK, "Refill the Belt");
        game.ShowPlan(hero);
    }

    [Scene("plan-empty")]
    public static void Empty(TestGame game)
    {
        // Only the first row is removed, so the plan ends up empty only as long as a new hero
        // starts with a single move.
        FirstPlan(game);
        game.Click("Remove_0");
    }

    [Scene("plan-wrong-weapon")]
    public static void WrongWeapon(TestGame game)
    {
        // The sword is put on after the plan is set, so that the plan still holds moves chosen for
        // the earlier weapon. KeepAttacksInPlans comes after the change, to work on the plan with
        // the sword in hand.
        var hero = game.Enlist("Hedgebow", "Tobin Marsh", 30);
        hero.SetPlan("Two Arrows", "Long Shot");
        game.Dress(hero, "Bog Sword");
        hero.KeepAttacksInPlans();
        game.ShowPlan(hero);
    }

    [Scene("plan-fullest")]
    public static void Overspent(TestGame game)
    {
        // A long name, three kinds of belt item and ten moves, Patch Up twice among them, crowd
        // the screen. The two skills are taught before the plan is set.
        var hero = game.Enlist("Poulticer", "Wilhelmina Thistlewood-Weatherbeaten", 60);
        game.Teach(hero, "Plan B", "Plan C");
        game.FillBelt(hero, "Grand Healing Potion", "Clear-Head Cordial", "Lucky Horseshoes");
        hero.SetPlan("Pass the Salts", "Pitch a Horseshoe", "Big Poultice", "Round of the Long Table",
            "Finish the Argument", "Shield Shove", "Thunder Clap", "Patch Up", "Patch Up", ATTACK);
        game.ShowPlan(hero);
    }

    [Scene("plan-palette-first")]
    public static void FirstOffers(TestGame game)
    {
        FirstPlan(game);
        game.Click("AddAction");
    }

    [Scene("plan-palette")]
    [Scene("plan-palette-small", Width = 360, Height = 640)]
    public static void Offers(TestGame game)
    {
        var hero = game.Enlist("Pocketeer", "Wilhelmina Thistlewood-Weatherbeaten", 8);
        hero.SetPlan("Opening Remark", ATTACK, "Patch Up", "Refill the Belt");
        game.ShowPlan(hero);
        game.Click("AddAction");
    }

    [Scene("plan-replace")]
    public static void Replacing(TestGame game)
    {
        // Starts from the full plan, where number 2 is Shield Shove.
        Tidy(game);
        game.Click("Replace_2");
    }

    [Scene("plan-settings")]
    [Scene("plan-settings-small", Width = 360, Height = 640)]
    [Scene("plan-settings-wide", Width = 1600, Height = 900)]
    public static void Healing(TestGame game)
    {
        Tidy(game);
        game.Click("PlanRow_1");
    }

    [Scene("plan-settings-fullest")]
    public static void FullBelt(TestGame game)
    {
        // Deeper Belt is taught before the five potions go on the belt, and the belt is filled
        // before the plan opens.
        var hero = game.Enlist("Poulticer", level: 20);
        game.Teach(hero, "Deeper Belt");
        game.FillBelt(hero, POTION, "Hearty Healing Potion", "Grand Healing Potion", POTION, POTION);
        hero.SetPlan("Patch Up", ATTACK);
        game.ShowPlan(hero);
        game.Click("PlanRow_0");
        // This button belongs to the settings of the move, so the row has to be clicked first.
        game.Click("Trigger_No Waste");
    }

    [Scene("plan-settings-attack")]
    public static void Striking(TestGame game)
    {
        FirstPlan(game);
        game.Click("PlanRow_0");
    }

    [Scene("plan-settings-no-item")]
    public static void DryBelt(TestGame game)
    {
        Tidy(game);
        // Row 3 is Throw Something, while the belt filled by Tidy holds nothing but healing
        // potions.
        game.Click("PlanRow_3");
    }

    [Scene("card-hero-class")]
    public static void ClassCard(TestGame game) =>
        QuickView.instance.Show(HeroClassDatabase.GetHeroClassByName("Pocketeer")!);

    [Scene("card-move")]
    public static void MoveCard(TestGame game) => QuickView.instance.Show(game.Move("Big Swing"));

    [Scene("card-move-belt")]
    public static void BeltMoveCard(TestGame game) => QuickView.instance.Show(game.Move("Patch Up"));
}
