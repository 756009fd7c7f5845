/*
 * Starts the real program in processes of its own and measures them from outside. FirstPicture
 * starts it several times in a row and watches its log, while WalkingAndWaiting runs a walk and
 * several waits at once and collects the figures they report. Each of those runs works on its own
 * copy of the busy game.
 */
using System.Diagnostics;

namespace Brindlemark.Bench;

/// <summary>The real program in a window of 720 by 1280, drawn in software.</summary>
public static class ProcessFigures
{
    private const int STARTS = 5;

    private static readonly Dictionary<GameState, string> WaitingRooms = new()
    {
        [GameState.MainMenu] = "in the shop", [GameState.Crafting] = "in the crafters' list",
        [GameState.Heroes] = "in the heroes' list", [GameState.QuestMap] = "on the map",
    };

    [Figures]
    public static void FirstPicture(Table table)
    {
        using var display = new VirtualDisplay();
        var data = GivenGame.Copy() ?? Directory.CreateTempSubdirectory("brindlemark-bench");
        table.Add("real program: from its start to the first picture",
            Table.Median(Enumerable.Range(0, STARTS).Select(_ => TimeToFirstPicture(data.FullName))), "ms");
        data.Delete(recursive: true);
    }

    /// <summary>Side by side, since each process counts only its own memory and processor time.</summary>
    [Figures(RunsAside = true)]
    public static void WalkingAndWaiting(Table table)
    {
        using var display = new VirtualDisplay();
        using var game = new BusyGame();
        // The walk and, through ToList, all five waits are begun before any result is read.
        // Without ToList each wait would begin only when the loop reached it, after the one before
        // had ended.
        var walks = Begin(RealProgram.WALKS);
        var waits = WaitingRooms.Select(room => (room.Value, Begin($"{room.Key}")))
            .Append(("in the shop, muted", Begin(nameof(GameState.MainMenu), "--mute"))).ToList();
        foreach (var (room, run) in waits)
            table.Add($"real program, all at work: waiting {room}", run.Result.Single().Value, "% of a core");
        table.AddMedians(walks.Result, "MB");

        Task<List<(string Name, double Value)>> Begin(string task, params string[] options)
        {
            string[] arguments = [RealProgram.OPTION, task, .. WindowOn(game.Copy()), .. options];
            // The task holds its thread until the process has given its figures, so it asks for
            // one outside the pool.
            return Task.Factory.StartNew(() => FreshProcess.Figures(arguments), TaskCreationOptions.LongRunning);
        }
    }

    private static string[] WindowOn(string data) => ["--data", data, "--window", "720x1280", "--renderer", "software"];

    private static double TimeToFirstPicture(string data)
    {
        var log = Path.Combine(data, "brindlemark.log");
        // The words from an earlier start would end the wait at once. Deleting a file that does
        // not exist does no harm.
        File.Delete(log);
        var program = Path.Combine(AppContext.BaseDirectory, "Brindlemark.Desktop.dll");
        var watch = Stopwatch.StartNew();
        using var game = Process.Start(FreshProcess.Start("dotnet", [program, .. WindowOn(data)]))!;
        while (!Says(log, "first picture"))
        {
            // Also serves as the pause between two looks at the log: it waits up to 5 ms and
            // returns true only if the program has ended.
            if (game.WaitForExit(5))
                throw new VisitException($"The program ended with {game.ExitCode} before its first picture.");
        }
        watch.Stop();
        game.Kill();
        // The next start deletes the same log, so this one must be gone first.
        game.WaitForExit();
        return watch.Elapsed.TotalMilliseconds;
    }

    private static bool Says(string path, string words)
    {
        if (!File.Exists(path))
            return false;
        // Sharing for writing lets the log be read while the program still has it open.
        using var reader = new StreamReader(new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
        return reader.ReadToEnd().Contains(words, StringComparison.Ordinal);
    }
}
