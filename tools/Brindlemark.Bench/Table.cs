using System.Diagnostics;
using System.Globalization;

namespace Brindlemark.Bench;

/// <summary>The one table of name, median and unit, printed row by row.</summary>
public sealed class Table
{
    // Long enough for the runtime to have replaced its first, quick translation of the code.
    private static readonly TimeSpan WarmUp = TimeSpan.FromMilliseconds(600);

    public static void PrintHeading() => Console.WriteLine($"{"figure",-72} {"median",10}  unit");

    public static double Milliseconds(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    public static double Median(IEnumerable<double> values)
    {
        var sorted = values.Order().ToList();
        return sorted[sorted.Count / 2];
    }

    /// <summary>A frame's mean milliseconds; a median would hide the frames in which a caption changes.</summary>
    public static double MeanOf(int frames, Action work) => Median(Enumerable.Range(0, 5).Select(_ => Milliseconds(() =>
    {
        for (var i = 0; i < frames; i++)
            work();
    }) / frames));

    /// <summary>Adds the median milliseconds of warmed-up work; <paramref name="before"/> is not timed.</summary>
    public double Time(string name, Action work, int times = 31, Action? before = null)
    {
        for (var start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < WarmUp;)
            Once();
        var median = Median(Enumerable.Range(0, times).Select(_ => Once()));
        Add(name, median, "ms");
        return median;

        double Once()
        {
            before?.Invoke();
            return Milliseconds(work);
        }
    }

    /// <summary>Adds a row for each name, and returns the greatest of their medians.</summary>
    public double AddMedians(IEnumerable<(string Name, double Value)> figures, string unit)
    {
        var rows = figures.GroupBy(figure => figure.Name, figure => figure.Value)
            .Select(values => (Name: values.Key, Median: Median(values))).ToList();
        rows.ForEach(row => Add(row.Name, row.Median, unit));
        return rows.Max(row => row.Median);
    }

    public void Add(string name, double value, string unit) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name,-72} {value,10:0.###}  {unit}"));
}
