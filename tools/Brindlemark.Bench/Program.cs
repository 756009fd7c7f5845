/*
 * Starts a process for each chosen group of figures and copies their output to the console, or
 * does the work of one such process when the first argument says so. The special modes come first
 * and return before the heading is printed, which keeps the table's heading out of their output.
 */
using System.Diagnostics;
using System.Reflection;
using Brindlemark.Bench;

if (args is [StartUpFigures.ONE_START])
{
    StartUpFigures.StartOnce();
    return;
}

if (args is [SaveFigures.FIRST_SAVE, var folder])
{
    SaveFigures.LoadAndSaveOnce(folder);
    return;
}

if (args is [FirstOpeningFigures.ONE_WALK, var walked])
{
    FirstOpeningFigures.WalkOnce(walked);
    return;
}

if (args is [Skirmishes.OPTION, var fought])
{
    Skirmishes.Fight(fought);
    return;
}

if (args is [RealProgram.OPTION, var task, .. var arguments])
{
    RealProgram.Run(task, arguments);
    return;
}

const string ONE_GROUP = "--group";
// Keys look like "ToolkitFigures.Page"; two marked overloads of one name would make ToDictionary
// throw.
var groups = typeof(Table).Assembly.GetTypes()
    .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public))
    .Where(method => method.IsDefined(typeof(FiguresAttribute)))
    .ToDictionary(method => $"{method.DeclaringType!.Name}.{method.Name}");

if (args is [ONE_GROUP, var wanted])
{
    GameStatics.Reset();
    groups[wanted].CreateDelegate<Action<Table>>()(new Table());
    return;
}

if (args is [GivenGame.OPTION, var given, .. var rest])
{
    GivenGame.Folder = Path.GetFullPath(given);
    args = rest;
}

if (args is [DangerFit.OPTION, var content])
{
    DangerFit.FitContent(content);
    return;
}

// Prints all figures, or the groups whose names contain an argument. Each group gets a process of its own, so that
// nothing is warm where it measures a first time.
Table.PrintHeading();
var chosen = groups.Keys.Order()
    .Where(name => args.Length == 0 || args.Any(part => name.Contains(part, StringComparison.OrdinalIgnoreCase)))
    .ToLookup(name => groups[name].GetCustomAttribute<FiguresAttribute>()!.RunsAside);
// ToList starts these processes at once. The others are started lazily by the loop below, each
// after the one before it has ended, so they do not disturb each other's times.
var aside = chosen[true].Select(Start).ToList();
if (aside.Count > 0 && chosen[false].Any())
    Thread.Sleep(TimeSpan.FromSeconds(15)); // their starts keep every core busy
foreach (var group in chosen[false].Select(Start).Concat(aside))
{
    using (group)
    {
        Console.Write(group.StandardOutput.ReadToEnd());
        group.WaitForExit();
        // One failed group makes the whole bench fail, yet the groups after it still run.
        Environment.ExitCode |= group.ExitCode == 0 ? 0 : 1;
    }
}

static Process Start(string name) =>
    Process.Start(FreshProcess.Start("dotnet", [typeof(Table).Assembly.Location, ONE_GROUP, name]))!;
