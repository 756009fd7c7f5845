using Brindlemark.Testing;

/// <summary>
/// Loaded into the real program through DOTNET_STARTUP_HOOKS, which wants this name and no namespace. It touches
/// nothing, and writes into the file named by BRINDLEMARK_CONTROLS where the controls are: a line "name, tab, x y" in
/// pixels for each, and one named "next" for what the <see cref="Newcomer"/> would press.
/// </summary>
internal static class StartupHook
{
    private const float SECONDS_BETWEEN_REPORTS = .1f;

    private static bool isReporting;

    public static void Initialize() => Log.OnLine += (_, line) =>
    {
        // The first line that is sure to come from the main loop.
        if (isReporting || !line.Contains(nameof(GameManager.LoadInitialPlayerData)))
            return;
        isReporting = true;
        new Scheduler().CallRepeating(Report, SECONDS_BETWEEN_REPORTS, SECONDS_BETWEEN_REPORTS);
    };

    private static void Report()
    {
        var path = Environment.GetEnvironmentVariable("BRINDLEMARK_CONTROLS")!;
        var lines = Stage.Current.Root.Branch().Where(node => node.TakesPresses)
            .Select(node => $"{node.Name}\t{PixelOf(node)}").ToList();
        if (Newcomer.NextControl() is { } next)
            lines.Add($"next\t{PixelOf(next)} {next.Name}");
        lines.Add($"state\t{GameManager.instance.gameState}");
        lines.Add($"lesson\t{LessonSetUp.Playing?.name}");
        lines.Add($"trips\t{PlayerData.instance.numberOfExpeditions - PlayerData.instance.activeExpeditions.Count}");
        File.WriteAllLines($"{path}.new", lines);
        File.Move($"{path}.new", path, overwrite: true);
    }

    private static string PixelOf(Node node)
    {
        var stage = Stage.Current;
        var pixel = (node.WorldCentre - stage.PixelsToCanvas(Vector2.Zero)) * stage.PixelsPerUnit;
        return $"{(int)pixel.X} {(int)pixel.Y}";
    }
}
