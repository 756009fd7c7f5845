using System.Diagnostics;

namespace Brindlemark.Desktop;

/// <summary>
/// Runs a stage in a window until it is closed: at the display's rate while something moves, dozing while nothing
/// does, and not at all while minimised.
/// </summary>
public sealed unsafe partial class Host(Window window, Stage stage)
{
    private const double DOZING_FRAME = 1 / 15.0;
    private const int FRAMES_UNTIL_DOZING = 3;
    private const int MINIMISED_WAIT_MS = 500;
    private const double LONGEST_HITCH = 10;
    private const long BYTES_BETWEEN_TIDYINGS = 48 << 20;

    private readonly Stopwatch watch = Stopwatch.StartNew();
    private double lastFrame;
    private DateTime lastFrameUtc = Clock.UtcNow;
    private int stillFrames;
    private long allocatedWhenTidied;
    private bool isMinimised;

    public event Action? OnPause;

    public event Action? OnResume;

    /// <summary>The loop stood still for so many seconds without notice; no frame stands for them.</summary>
    public event Action<double>? OnOverslept;

    public event Action? OnPresented;

    /// <summary>Twice a second while no frames run.</summary>
    public event Action? OnMinimisedWake;

    /// <summary>Page Down is 1, Page Up is -1.</summary>
    public event Action<int>? OnPageKey;

    public Action<float> RunFrame { get; init; } = stage.RunFrame;

    public void Run()
    {
        while (!Device.Current.IsQuitRequested)
        {
            if (!isMinimised)
                MainLoop.Guard(Step);
            else if (OnMinimisedWake is { } wake)
                MainLoop.Guard(wake);
            WaitForNextFrame();
        }
    }

    private void Step()
    {
        var (now, nowUtc) = (watch.Elapsed.TotalSeconds, Clock.UtcNow);
        var (seconds, wallSeconds) = (now - lastFrame, (nowUtc - lastFrameUtc).TotalSeconds);
        (lastFrame, lastFrameUtc) = (now, nowUtc);
        // A machine that slept gave no notice, and its stopwatch may have slept with it.
        var hasSlept = wallSeconds > LONGEST_HITCH;
        if (hasSlept)
            OnOverslept?.Invoke(wallSeconds);
        RunFrame((float)(hasSlept ? DOZING_FRAME : seconds));
        stillFrames = window.Present(stage) ? 0 : stillFrames + 1;
        window.FollowWishes(stage);
        OnPresented?.Invoke();
        if (stillFrames > FRAMES_UNTIL_DOZING)
            TidyMemory();
    }

    /// <summary>Gives back what loading, saving and music left behind, when a pause cannot be seen.</summary>
    private void TidyMemory()
    {
        if (GC.GetTotalAllocatedBytes() - allocatedWhenTidied < BYTES_BETWEEN_TIDYINGS)
            return;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        allocatedWhenTidied = GC.GetTotalAllocatedBytes();
    }

    private void WaitForNextFrame()
    {
        var wanted = Device.Current.TargetFrameRate;
        var shortest = 1.0 / (wanted > 0 ? Math.Min(wanted, window.RefreshRate) : window.RefreshRate);
        SDL_Event happening;
        while (!Device.Current.IsQuitRequested)
        {
            var frame = stillFrames < FRAMES_UNTIL_DOZING ? shortest : Math.Max(shortest, DOZING_FRAME);
            var wait = isMinimised ? MINIMISED_WAIT_MS : (int)((lastFrame + frame - watch.Elapsed.TotalSeconds) * 1000);
            if (!SDL_WaitEventTimeout(&happening, Math.Max(0, wait)))
                return;
            try
            {
                Handle(happening);
            }
            catch (Exception exception)
            {
                Log.Fault("Host(Handle)", exception);
            }
            // Those who look at the input once a frame must see each press and each key by itself.
            if (Input.AnythingWentDown && !isMinimised)
                return;
        }
    }

    private void SetMinimised(bool minimised)
    {
        if (isMinimised == minimised)
            return;
        isMinimised = minimised;
        stage.Pointer.Cancel();
        (minimised ? OnPause : OnResume)?.Invoke();
        (lastFrame, lastFrameUtc) = (watch.Elapsed.TotalSeconds, Clock.UtcNow);
        stage.RedrawAll();
    }
}
