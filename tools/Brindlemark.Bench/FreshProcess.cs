using System.Diagnostics;
using System.Globalization;

namespace Brindlemark.Bench;

/// <summary>For what is slow only the first time in a process, and for what a whole process costs.</summary>
public static class FreshProcess
{
    /// <summary>Starts the bench again with these arguments and gives the figures that it reports.</summary>
    public static List<(string Name, double Value)> Figures(params string[] arguments)
    {
        var self = Path.Combine(AppContext.BaseDirectory, typeof(Table).Assembly.GetName().Name!);
        using var process = Process.Start(Start(self, arguments))!;
        var lines = process.StandardOutput.ReadToEnd().Split(Environment.NewLine).Select(line => line.Split('\t'));
        process.WaitForExit();
        return process.ExitCode == 0
            ? [.. lines.Where(words => words.Length == 2)
                .Select(words => (words[0], double.Parse(words[1], CultureInfo.InvariantCulture)))]
            : throw new VisitException($"'{string.Join(' ', arguments)}' ended with {process.ExitCode}.");
    }

    /// <summary>Hands a figure to the bench that started this one.</summary>
    public static void Report(string name, double value) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name}\t{value}"));

    /// <summary>Sound is mixed but not heard.</summary>
    public static ProcessStartInfo Start(string program, IEnumerable<string> arguments)
    {
        var start = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true };
        start.Environment["SDL_AUDIO_DRIVER"] = "dummy";
        return start;
    }
}
