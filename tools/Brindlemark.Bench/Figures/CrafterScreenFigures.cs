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

        void Painted(Action step)
        {
            step();
            game.RunFrame();
            screen.Paint();
        }

        void Measure(string name, Action open, Action leave)
        {
            Painted(leave);
            table.Add($"{name}: the very first time, painted", Table.Milliseconds(() => Painted(open)), "ms");
            table.Time($"{name}: again, painted", () => Painted(open), before: () => Painted(leave));
        }

        static void ToMenu() => GameManager.instance.SetGameState(GameState.MainMenu);
        static void Turn(int page) => CrafterDetails.instance.DisplayPage(page);

        Measure("hiring window", ChooseNewHeroWindow.ChooseNewCrafer!, ToMenu);
        Measure("crafter details", () => CrafterDetails.RequestShowCrafter!(crafter), ToMenu);
        Measure("crafter details, skill tree", () => Turn(1), () => Turn(0));
        Measure("crafter details, known items", () => Turn(2), () => Turn(0));
    }
}
