/*
 * Times the opening of the hiring window and of the pages of one level 50 crafter. Each row gives
 * Openings an action to measure and a second one that leads away again. The page rows come after
 * the details row, whose request gives CrafterDetails the crafter whose pages Turn then shows.
 */
using Brindlemark.Game.Ui.Crafters;
using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Bench;

/// <summary>How long the player waits for the hiring window and for a crafter's pages.</summary>
public static class CrafterScreenFigures
{
    [Figures]
    public static void Screens(Table table)
    {
        using var game = TestGame.Start();
        using var screen = Screen.AfterLoading(game);
        var crafter = game.Employ("Alchemist", level: 50);
        var openings = new Openings(table, game, screen);

        static void ToMenu() => GameManager.instance.SetGameState(GameState.MainMenu);
        static void Turn(int page) => CrafterDetails.instance.DisplayPage(page);

        openings.Measure("hiring window", ChooseNewHeroWindow.ChooseNewCrafer!, ToMenu);
        openings.Measure("crafter details", () => CrafterDetails.RequestShowCrafter!(crafter), ToMenu);
        openings.Measure("crafter details, skill tree", () => Turn(1), () => Turn(0));
        openings.Measure("crafter details, known items", () => Turn(2), () => Turn(0));
    }
}
