/*
 * Measures the opening of a plan window, two views within it and a class card, for one level 50
 * hero with a filled belt and a plan of five moves. Openings gets two actions for each: one opens
 * the view, the other goes back to where it is opened from.
 */
using Brindlemark.Game.Ui.BattlePlans;
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Bench;

/// <summary>How long the player waits for a veteran's plan, its palette, a move's settings and a card.</summary>
public static class BattlePlanFigures
{
    [Figures]
    public static void Screens(Table table)
    {
        using var game = TestGame.Start();
        using var screen = Screen.AfterLoading(game);
        var hero = game.Enlist("Pocketeer", level: 50);
        game.FillBelt(hero, "Healing Potion", "Marsh Lamp");
        hero.SetPlan("Pack a Spare", "Patch Up", "Back of the Knee", "Throw Something", "Standard Attack");
        var openings = new Openings(table, game, screen);

        openings.Measure("battle plan", () => BattlePlanWindow.ShowBattlePlanForHero!(hero),
            () => game.ShowDetails(hero));
        // The window exists only once the measurement above has opened it, and the next two work
        // on this same instance, so the order matters.
        var window = game.Stage.Root.Find<BattlePlanWindow>()!;
        openings.Measure("battle plan, palette", window.RequestAddNewAction, window.DisplayPlan);
        openings.Measure("battle plan, a move's settings",
            () => window.RequestConfigureAction(new PlanEditor(hero).Entries()[1]), window.DisplayPlan);
        openings.Measure("card of a class", () => QuickView.instance.Show(hero.heroClass!),
            QuickView.instance.CloseImmediateAll);
    }
}
