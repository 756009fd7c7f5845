namespace Brindlemark.Bench;

/// <summary>Saving and loading the game of a keen player after half a year, on a real disk.</summary>
public static class SaveFigures
{
    /// <summary>With a folder: makes the bench open the game in it, save it once and print the milliseconds.</summary>
    public const string FIRST_SAVE = "--first-save";

    private const int STARTS = 5;

    [Figures]
    public static void KeenPlayer(Table table)
    {
        var directory = Directory.CreateTempSubdirectory("brindlemark-bench");
        using (var game = TestGame.Start(new DiskFolder(directory.FullName)))
        {
            game.PlayAtLength();
            table.Time("keen player's save: main loop held", AutoSave, before: Persistence.WaitForPendingWrites);
            table.Add("keen player's save: all threads held by the collector", CollectorPause(), "ms");
            table.Time("keen player's save: until it is on the disk", game.SaveNow, 11);
            table.Add("keen player's save: file",
                game.Folder.ReadBytes(Persistence.GetFilePathForSlot(1)).Length / 1024.0, "KB");
            table.Add("keen player's load with repair, the first time", Table.Milliseconds(Load), "ms");
            table.Time("keen player's load with repair", Load, 11);
        }
        Preferences.Flush();
        table.Add("keen player's save: main loop held, the first of a process",
            Table.Median(Enumerable.Range(0, STARTS).Select(_ => FreshProcess.Run(FIRST_SAVE, directory.FullName)[0])),
            "ms");
        directory.Delete(recursive: true);
    }

    public static void LoadAndSaveOnce(string folder)
    {
        using var game = TestGame.Start(new DiskFolder(folder), showsLoadingScreen: true);
        Thread.Sleep(TimeSpan.FromSeconds(LoadScene.WAIT_SECONDS)); // the manual clock would skip this wait
        game.RunUntil(() => GameManager.instance is { hasStarted: true });
        game.RunFor(5);
        Console.WriteLine(FormattableString.Invariant($"{Table.Milliseconds(AutoSave)}"));
        Persistence.WaitForPendingWrites();
    }

    private static void AutoSave()
    {
        PlayerData.instance.gameEventId++;
        Persistence.SaveInBackgroundIfChanged(PlayerData.instance);
    }

    private static double CollectorPause() => Table.Median(Enumerable.Range(0, 21).Select(_ =>
    {
        var before = GC.GetTotalPauseDuration();
        AutoSave();
        Persistence.WaitForPendingWrites();
        return (GC.GetTotalPauseDuration() - before).TotalMilliseconds;
    }));

    private static void Load() => GameManager.instance.LoadInitialPlayerData();
}
