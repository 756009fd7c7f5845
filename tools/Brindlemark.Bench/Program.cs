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

// Prints the figures of every class in Figures/, or of those whose names contain an argument.
var groups = typeof(Table).Assembly.GetTypes()
    .Where(type => args.Length == 0 || args.Any(part => type.Name.Contains(part, StringComparison.OrdinalIgnoreCase)))
    .OrderBy(type => type.Name)
    .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public))
    .Where(method => method.IsDefined(typeof(FiguresAttribute)));

GameStatics.Reset();
var table = new Table();
foreach (var group in groups)
    group.CreateDelegate<Action<Table>>()(table);
