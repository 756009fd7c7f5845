using Brindlemark.Game.Ui.Expeditions;

namespace Brindlemark.Bench;

/// <summary>What coming home costs: settling, saving and showing the result of a party of six.</summary>
public static class ResultFigures
{
    private const float FRAME = 1 / 60f;

    [Figures]
    public static void Homecoming(Table table)
    {
        // On a disk, as in play: a folder in memory is written to within the frame.
        var directory = Directory.CreateTempSubdirectory("brindlemark-bench");
        using var game = TestGame.Start(new DiskFolder(directory.FullName));
        HeroData[] party = [.. Enumerable.Range(0, 6).Select(number => game.Enlist(name: $"Hero {number}", level: 30))];
        using var screen = Screen.AfterLoading(game);
        game.ShowHeroes();
        ExpeditionData trip = null!;

        Return();
        Thread.Sleep(1000);   // a look at the list, during which the next room's wall is painted
        table.Add("results: the very first opening, settled and painted", Table.Milliseconds(Open), "ms");
        table.Time("results: again, settled and painted", Open, times: 11, before: () =>
        {
            game.RunFor(1.5f);
            game.Click("ExpeditionDone");
            Return();
        });
        List<double> frames = [.. Enumerable.Range(0, 100).Select(_ => Table.Milliseconds(Show))];
        table.Add("results: a frame while the bag is turned out, painted", Table.Median(frames), "ms");
        table.Add("results: the slowest of those frames", frames.Max(), "ms");
        Persistence.WaitForPendingWrites();
        Preferences.Flush();
        directory.Delete(recursive: true);

        void Return()
        {
            game.EmptyInventory(12);
            Array.ForEach(party, hero => hero.Rest());
            trip = game.LetComeHome(game.Send("Last Lamp", party));
            game.RunFor(1);
            screen.Paint();
        }

        void Open()
        {
            ExpeditionCompleteWindow.ShowCompletedExpeditionForHeroWindow!(party[0], trip);
            Show();
        }

        void Show()
        {
            game.RunFrame(FRAME);
            screen.Paint();
        }
    }
}
