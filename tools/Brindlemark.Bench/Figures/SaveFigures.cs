/*
 * Measures saving, loading and catching up after a week away, for a made-up game and for a given
 * one. Both go through Measure, which fills the game, takes the figures inside one process and
 * then has fresh processes run LoadAndSaveOnce on the same folder for the first save of a process.
 */
using System.Diagnostics;

namespace Brindlemark.Bench;

/// <summary>Saving and loading on a real disk: a keen player's made-up game, and a given one.</summary>
public static class SaveFigures
{
    /// <summary>Followed by a game's folder: opens that game, saves it once and prints the milliseconds.</summary>
    public const string FIRST_SAVE = "--first-save";

    private const int STARTS = 3;

    [Figures]
    public static void KeenPlayer(Table table) => Measure(
        table, "keen player's", Directory.CreateTempSubdirectory("brindlemark-bench"), game => game.PlayAtLength());

    [Figures]
    public static void Given(Table table)
    {
        if (GivenGame.Copy() is { } directory)
            Measure(table, "given game's", directory, _ => { });
    }

    public static void LoadAndSaveOnce(string folder)
    {
        using var game = TestGame.Start(new DiskFolder(folder), showsLoadingScreen: true);
        Thread.Sleep(TimeSpan.FromSeconds(LoadScene.WAIT_SECONDS)); // the manual clock would skip this wait
        game.RunUntil(() => GameManager.instance is { hasStarted: true });
        game.RunFor(5);
        FreshProcess.Report(FIRST_SAVE, Table.Milliseconds(AutoSave));
        Persistence.WaitForPendingWrites();
    }

    /// <summary>
    /// Deletes the directory at the end, so callers must hand over a temporary folder or a copy.
    /// </summary>
    private static void Measure(Table table, string whose, DirectoryInfo directory, Action<TestGame> fill)
    {
        using (var game = TestGame.Start(new DiskFolder(directory.FullName)))
        {
            fill(game);
            // Times only what the calling thread does. Waiting beforehand keeps the writing of one
            // save from running into the next.
            table.Time($"{whose} save: main loop held", AutoSave, before: Persistence.WaitForPendingWrites);
            table.Add($"{whose} save: all threads held by the collector", CollectorPause(), "ms");
            table.Time($"{whose} save: until it is on the disk", game.SaveNow, 11);
            table.Add($"{whose} save: file", game.Folder.Length(Persistence.GetFilePathForSlot(1)) / 1024.0, "KB");
            table.Add($"{whose} load with repair, the first time", Table.Milliseconds(Load), "ms");
            table.Time($"{whose} load with repair", Load, 11);
            table.Add($"{whose} week away, minimised: caught up", WeekMinimised(game), "ms");
            table.Time($"{whose} week away, closed: load with repair", Load, 11);
        }
        Preferences.Flush();
        // The game above is disposed and the preferences are flushed before other processes open
        // the folder. The query is lazy: the processes start only when Median reads it, which has
        // to happen before the directory is deleted.
        var firsts = Enumerable.Range(0, STARTS).SelectMany(_ => FreshProcess.Figures(FIRST_SAVE, directory.FullName));
        table.Add($"{whose} save: main loop held, the first of a process",
            Table.Median(firsts.Select(first => first.Value)), "ms");
        directory.Delete(recursive: true);
    }

    /// <summary>
    /// Until the end of the first frame. Nothing is saved meanwhile, so the next figure loads a game left for a week.
    /// </summary>
    private static double WeekMinimised(TestGame game)
    {
        var watch = new Stopwatch();
        // The watch starts just before the return, so the simulated week itself is not counted.
        game.Minimise(TimeSpan.FromDays(7).TotalSeconds, beforeReturn: watch.Start);
        return watch.Elapsed.TotalMilliseconds;
    }

    private static void AutoSave()
    {
        // A changed number makes the data differ from the last save, as otherwise there might be
        // nothing to write.
        PlayerData.instance.gameEventId++;
        Persistence.SaveInBackgroundIfChanged(PlayerData.instance);
    }

    private static double CollectorPause() => Table.Median(Enumerable.Range(0, 21).Select(_ =>
    {
        // The runtime's total covers the whole process and only grows, so the difference is the
        // pause during this save, including its writing in the background.
        var before = GC.GetTotalPauseDuration();
        AutoSave();
        Persistence.WaitForPendingWrites();
        return (GC.GetTotalPauseDuration() - before).TotalMilliseconds;
    }));

    private static void Load() => GameManager.instance.LoadInitialPlayerData();
}
