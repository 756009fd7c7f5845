using System.Diagnostics;
using System.Globalization;

namespace Brindlemark.Bench;

/// <summary>For what is slow only the first time in a process.</summary>
public static class FreshProcess
{
    /// <summary>Starts the bench again with these arguments and gives the figures that it prints.</summary>
    public static double[] Run(params string[] arguments)
    {
        var self = Path.Combine(AppContext.BaseDirectory, typeof(Table).Assembly.GetName().Name!);
        using var process = Process.Start(new ProcessStartInfo(self, arguments) { RedirectStandardOutput = true })!;
        return [.. process.StandardOutput.ReadToEnd()
            .Split(' ').Select(figure => double.Parse(figure, CultureInfo.InvariantCulture))];
    }
}
