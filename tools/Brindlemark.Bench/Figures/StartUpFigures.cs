using System.Diagnostics;

namespace Brindlemark.Bench;

/// <summary>
/// How long the player waits, measured in fresh processes on the real clock, in software at 720 by 1280.
/// </summary>
public static class StartUpFigures
{
    /// <summary>Makes the bench start the game once and print its milliseconds.</summary>
    public const string ONE_START = "--one-start";

    private const int STARTS = 5;

    [Figures]
    public static void Starting(Table table)
    {
        var files = ContentFile.Packaged();
        table.Time("content: reading all files and preparing the catalogues", () =>
        {
            ContentLibrary.Load(files);
            DatabaseManager.Init();
        }, before: () => TestGame.ResetProgram());

        var starts = Enumerable.Range(0, STARTS).Select(_ => FreshProcess.Run(ONE_START)).ToList();
        string[] names =
        [
            "process start to the loading screen's picture",
            "process start to the content being ready",
            "process start to a playable menu, less the loading screen's wait",
        ];
        for (var i = 0; i < names.Length; i++)
            table.Add(names[i], Table.Median(starts.Select(start => start[i])), "ms");
    }

    public static void StartOnce()
    {
        var started = Process.GetCurrentProcess().StartTime;
        MainLoop.Reset(new SystemTime());
        var stage = new Stage(720, 1280);
        using var screen = new Screen(stage);
        new BrindlemarkGame().Start(stage);
        var contentReady = stage.Root.Find<LoadScene>()!.Content.ContinueWith(_ => SinceStart());
        screen.Paint();
        var pictureShown = SinceStart();

        for (var last = Clock.RealTime; GameManager.instance is not { hasStarted: true };)
        {
            Thread.Sleep(8);
            var now = Clock.RealTime;
            stage.RunFrame((float)(now - last));
            screen.Paint();
            last = now;
        }
        // The loading screen still hides the menu in this frame, so its first painting is added here.
        stage.Root.Find<LoadScene>()?.Destroy();
        screen.Paint();
        var playable = SinceStart() - LoadScene.WAIT_SECONDS * 1000;
        Console.WriteLine(FormattableString.Invariant($"{pictureShown} {contentReady.Result} {playable}"));

        double SinceStart() => (DateTime.Now - started).TotalMilliseconds;
    }
}
