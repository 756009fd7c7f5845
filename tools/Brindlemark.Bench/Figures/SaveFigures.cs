namespace Brindlemark.Bench;

/// <summary>Saving and loading the game of a keen player after half a year, on a real disk.</summary>
public static class SaveFigures
{
    [Figures]
    public static void KeenPlayer(Table table)
    {
        var directory = Directory.CreateTempSubdirectory("brindlemark-bench");
        using (var game = TestGame.Start(new DiskFolder(directory.FullName)))
        {
            game.PlayAtLength();
            table.Add("keen player's save: main loop held, the first time", Table.Milliseconds(AutoSave), "ms");
            table.Time("keen player's save: main loop held", AutoSave, before: Persistence.WaitForPendingWrites);
            table.Add("keen player's save: all threads held by the collector", CollectorPause(), "ms");
            table.Time("keen player's save: until it is on the disk", game.SaveNow, 11);
            table.Add("keen player's save: file",
                game.Folder.ReadBytes(Persistence.GetFilePathForSlot(1)).Length / 1024.0, "KB");
            table.Add("keen player's load with repair, the first time", Table.Milliseconds(Load), "ms");
            table.Time("keen player's load with repair", Load, 11);
        }
        Preferences.Flush();
        directory.Delete(recursive: true);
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
