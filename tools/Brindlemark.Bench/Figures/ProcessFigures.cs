using System.Diagnostics;

namespace Brindlemark.Bench;

/// <summary>The real program in software at 720 by 1280: in a window, or a pretended one without a display.</summary>
public static class ProcessFigures
{
    private const int STARTS = 3;
    private const double SETTLING_SECONDS = 12;
    private const double WATCHED_SECONDS = 10;

    [Figures]
    public static void RealProgram(Table table)
    {
        var data = Directory.CreateTempSubdirectory();
        var runs = Enumerable.Range(0, STARTS).Select(_ => Run(data.FullName)).ToList();
        data.Delete(recursive: true);
        var firstPicture = Table.Median(runs.Select(run => run.FirstPicture));
        table.Add("real program: from its start to the first picture", firstPicture, "ms");
        table.Add("real program: waiting in the shop", Table.Median(runs.Select(run => run.Load)), "% of a core");
        table.Add("real program: memory in use", Table.Median(runs.Select(run => run.Megabytes)), "MB");
    }

    private static (double FirstPicture, double Load, double Megabytes) Run(string data)
    {
        var log = Path.Combine(data, "brindlemark.log");
        File.Delete(log);
        var program = Path.Combine(AppContext.BaseDirectory, "Brindlemark.Desktop.dll");
        string[] arguments = [program, "--data", data, "--window", "720x1280", "--renderer", "software"];
        var start = new ProcessStartInfo("dotnet", arguments);
        start.Environment["SDL_AUDIO_DRIVER"] = "dummy";
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY") is null)
            start.Environment["SDL_VIDEO_DRIVER"] = "dummy";

        var watch = Stopwatch.StartNew();
        using var game = Process.Start(start)!;
        while (!game.HasExited && !Says(log, "first picture"))
            Thread.Sleep(5);
        var firstPicture = watch.Elapsed.TotalMilliseconds;
        Thread.Sleep(TimeSpan.FromSeconds(SETTLING_SECONDS));
        var before = game.TotalProcessorTime;
        Thread.Sleep(TimeSpan.FromSeconds(WATCHED_SECONDS));
        game.Refresh();
        var busyPercent = (game.TotalProcessorTime - before).TotalSeconds / WATCHED_SECONDS * 100;
        var figures = (firstPicture, busyPercent, game.WorkingSet64 / 1e6);
        game.Kill();
        game.WaitForExit();
        return figures;
    }

    private static bool Says(string path, string words)
    {
        if (!File.Exists(path))
            return false;
        using var reader = new StreamReader(new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
        return reader.ReadToEnd().Contains(words, StringComparison.Ordinal);
    }
}
