/*
 * Measures the map and the set-up of an expedition while five other parties travel. The local
 * functions share one game and screen, and their order matters: the set-up is opened from the map,
 * Back pops one state at a time, and the last timed opening leaves the map up for the idle and
 * sliding figures.
 */
using Brindlemark.Game.Ui.Expeditions;
using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Bench;

/// <summary>What the map and the set-up of an expedition cost, with five parties under way.</summary>
public static class MapFigures
{
    private const int IDLE_SECONDS = 30;
    private const int FRAMES_A_SECOND = 30;

    [Figures]
    public static void FiveParties(Table table)
    {
        using var game = TestGame.Start();
        using var screen = Screen.AfterLoading(game);
        var apron = game.World("The Apron");
        game.Explore([.. apron.locations.Take(12).Select(place => place.name)]);
        foreach (var place in apron.locations.Where(place => place.secondsToComplete > 60).Take(5))
            game.Send(place.name, game.Champion());
        var hero = game.Enlist(level: 7);
        game.RunFor(2);

        // A player comes through the list of heroes, and the landscape is painted while they choose.
        game.ShowHeroes();
        Look();
        table.Add("map: first opening, painted", Table.Milliseconds(OpenMap), "ms");
        Look();
        table.Add("set-up: first opening, painted", Table.Milliseconds(OpenSetUp), "ms");
        // The set-up is still open from the row above, so Back has to leave it before it can be
        // opened anew.
        table.Time("set-up: opening, painted", OpenSetUp, before: Back);
        Back();
        table.Time("map: opening, painted", OpenMap, before: Back);

        game.RunFor(5);
        Show();
        var idle = Table.Milliseconds(() =>
        {
            for (var i = 0; i < IDLE_SECONDS * FRAMES_A_SECOND; i++)
                Show(1f / FRAMES_A_SECOND);
        });
        // Milliseconds per second of the game, divided by 10 to give a percentage: 600 ms over 30
        // seconds are 20 ms a second, or 2%.
        table.Add("map: waiting with five parties under way", idle / IDLE_SECONDS / 10, "% of a core");

        List<double> frames = [];
        MapPanel.instance!.ScrollRight();
        // Only the frames that Show runs move the slide on. It has to be under way when the loop
        // begins, since Max throws on an empty list.
        while (MapPanel.instance.isScrolling)
            frames.Add(Table.Milliseconds(() => Show()));
        table.Add("map: a frame of the slide between two regions", Table.Median(frames), "ms");
        table.Add("map: its slowest frame, the first time", frames.Max(), "ms");

        void Show(float seconds = 1 / 60f)
        {
            game.RunFrame(seconds);
            screen.Paint();
        }

        // Game time and real time pass separately here: the game moves on by half a second, and
        // the sleep gives other threads a real second to work in.
        void Look()
        {
            game.RunFor(.5f);
            Show();
            Thread.Sleep(1000);
        }

        void OpenMap()
        {
            MapPanel.ShowMapForHero!(hero, apron.uid);
            Show();
        }

        void OpenSetUp()
        {
            var view = WorldMapLocationView.GetWorldMapLocationViewByName("Hen Lane")!;
            BeginExpeditionPanel.instance!.DisplayQuestDetails(view, hero, null);
            Show();
        }

        void Back()
        {
            GameManager.instance.PopGameStateFromStack();
            Show();
        }
    }
}
