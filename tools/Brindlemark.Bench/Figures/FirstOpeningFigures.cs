namespace Brindlemark.Bench;

/// <summary>
/// Every screen of a late game, the first time in a process: from the press until it is painted, or a frame of the
/// second after if that is slower, since a window that fades in paints nothing at first.
/// </summary>
public static class FirstOpeningFigures
{
    /// <summary>Followed by a game's folder: walks through that game once and prints the milliseconds.</summary>
    public const string ONE_WALK = "--one-walk";

    private const int STARTS = 3;
    private const int FRAMES_OF_A_LOOK = 10;

    [Figures]
    public static void EveryScreen(Table table)
    {
        using var game = new BusyGame();
        var openings = Enumerable.Range(0, STARTS).SelectMany(_ => FreshProcess.Figures(ONE_WALK, game.Copy()));
        var slowest = table.AddMedians(openings, "ms");
        table.Add("first opening: the slowest of all these", slowest, "ms");
    }

    public static void WalkOnce(string folder)
    {
        using var game = TestGame.FreshInstall(
            time: new() { UtcNow = new SystemTime().UtcNow }, folder: new DiskFolder(folder));
        game.RunUntil(() => GameManager.instance is { hasStarted: true });
        game.RunFor(3);
        Walk.ClearTheWay();
        using var screen = Screen.AfterLoading(game);
        Look();
        foreach (var stop in Walk.ThroughEveryRoom())
        {
            var milliseconds = Table.Milliseconds(() =>
            {
                stop.Go();
                game.RunFrame(1 / 60f);
                screen.Paint();
            });
            var slowestAfter = Look();
            if (stop.Screen is not null)
                FreshProcess.Report($"first opening: {stop.Screen}", Math.Max(milliseconds, slowestAfter));
        }
        Persistence.WaitForPendingWrites();

        // The player looks at the screen for a second of the game. Only a quarter of a real one passes, so other
        // threads have little time to prepare the next screen: this is a hasty player.
        double Look() => Enumerable.Range(0, FRAMES_OF_A_LOOK).Max(_ =>
        {
            Thread.Sleep(250 / FRAMES_OF_A_LOOK);
            return Table.Milliseconds(() =>
            {
                game.RunFrame(1f / FRAMES_OF_A_LOOK);
                screen.Paint();
            });
        });
    }
}
