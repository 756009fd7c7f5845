/*
 * Fights one real battle with six heroes, stretches its log to 200 rounds and times the viewer on
 * it. Lengthen has to come before the viewer is set up, and Open and Turn both paint, so the times
 * include the drawing.
 */
using Brindlemark.Game.Ui.Expeditions;

namespace Brindlemark.Bench;

/// <summary>Opening and paging the log of the longest fight there can be.</summary>
public static class CombatLogFigures
{
    private const int ROUNDS = 200;

    [Figures]
    public static void LongestFight(Table table)
    {
        using var game = TestGame.Start();
        HeroData[] party = [.. Enumerable.Range(1, 6).Select(number => game.Enlist(name: $"Hero {number}", level: 5))];
        var trip = game.LetComeHome(game.Send("Bramble Toll", party));
        var log = Lengthen(trip.combatSession!);
        using var screen = Screen.AfterLoading(game);
        var viewer = game.Stage.Root.Add(new CombatLogViewer { Place = Place.Middle(1000) });
        viewer.Init();
        screen.Paint();

        table.Add($"log of {ROUNDS} rounds: lines", log.Count, "");
        // Timed alone and ahead of the repeated openings, which no longer bear the cost of the
        // first.
        table.Add($"log of {ROUNDS} rounds: opened and painted, the first time", Table.Milliseconds(Open), "ms");
        table.Time($"log of {ROUNDS} rounds: opened and painted", Open, before: Turn);
        table.Time($"log of {ROUNDS} rounds: a page turned and painted", Turn);

        void Open()
        {
            viewer.Setup(trip, party[0]);
            screen.Paint();
        }

        void Turn()
        {
            // Pages go round from 1 to 200: 199 leads to 200, and 200 % 200 + 1 leads back to 1.
            viewer.currentIndex = viewer.currentIndex % ROUNDS + 1;
            screen.Paint();
        }
    }

    /// <summary>Fights the first round, which has everybody in it, again and again.</summary>
    private static List<string> Lengthen(CombatSession fight)
    {
        var pages = RoundLogIndex.PagesOf(fight.combatLog);
        var first = pages.FindIndex(page => page.roundCount == 1);
        // The round ends where the next page begins, so the fight needs a page after its first
        // round.
        var round = fight.combatLog[pages[first].logEntry..pages[first + 1].logEntry];
        // Copies go in ahead of the first round, so its index stays right throughout. A fight of 7
        // rounds gets 193 copies, and its own counter ends at 200 with them.
        for (; fight.roundCounter < ROUNDS; fight.roundCounter++)
            fight.combatLog.InsertRange(pages[first].logEntry, round);
        return fight.combatLog;
    }
}
