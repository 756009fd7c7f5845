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

        table.AddMedians(Enumerable.Range(0, STARTS).SelectMany(_ => FreshProcess.Figures(ONE_START)), "ms");
    }

    public static void StartOnce()
    {
        var started = Process.GetCurrentProcess().StartTime;
        MainLoop.Reset(new SystemTime());
        var stage = new Stage(720, 1280);
        using var screen = new Screen(stage);
        var firstPicture = new TaskCompletionSource();
        new BrindlemarkGame { FirstPicture = firstPicture.Task }.Start(stage);
        var contentReady = stage.Root.Find<LoadScene>()!.Content.ContinueWith(_ => SinceStart());
        screen.Paint();
        var pictureShown = SinceStart();
        firstPicture.SetResult();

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
        FreshProcess.Report("process start to the loading screen's picture", pictureShown);
        FreshProcess.Report("content: the first reading of a process", contentReady.Result - pictureShown);
        FreshProcess.Report("process start to the content being ready", contentReady.Result);
        FreshProcess.Report("process start to a playable menu, less the loading screen's wait", playable);

        double SinceStart() => (DateTime.Now - started).TotalMilliseconds;
    }
}
