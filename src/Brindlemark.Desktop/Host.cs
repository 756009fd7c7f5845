using System.Diagnostics;

namespace Brindlemark.Desktop;

/// <summary>
/// Runs a stage in a window until it is closed: at the display's rate while something moves (slower once the player
/// has left it alone for a while), dozing while nothing does, and not at all while minimised.
/// </summary>
public sealed unsafe partial class Host(Window window, Stage stage)
{
    private const double DOZING_FRAME = 1 / 10.0;
    private const double UNATTENDED_FRAME = 1 / 30.0;
    private const double UNATTENDED_DOZING_FRAME = 1 / 4.0;
    private const double SECONDS_UNTIL_UNATTENDED = 30;
    private const int QUICK_FRAMES_AFTER_MOTION = 3;
    private const int MINIMISED_WAIT_MS = 500;
    private const double LONGEST_HITCH = 10;

    private readonly Stopwatch watch = Stopwatch.StartNew();
    private readonly Memory memory = new();
    private double lastFrame;
    private double lastEvent;
    private DateTime lastFrameUtc = Clock.UtcNow;
    private int quickFramesLeft;
    private bool isMinimised;

    public event Action? OnPause;

    public event Action? OnResume;

    /// <summary>The machine slept for so many seconds. No frame counts them, so the game has to catch up.</summary>
    public event Action<double>? OnOverslept;

    public event Action? OnPresented;

    /// <summary>Twice a second while no frames run.</summary>
    public event Action? OnMinimisedWake;

    /// <summary>Page Down is 1, Page Up is -1.</summary>
    public event Action<int>? OnPageKey;

    public Action<float> RunFrame { get; init; } = stage.RunFrame;

    private bool IsUnattended => lastFrame - lastEvent > SECONDS_UNTIL_UNATTENDED;

    private double WantedFrame => (quickFramesLeft > 0, IsUnattended) switch
    {
        (true, false) => 0,
        (true, true) => UNATTENDED_FRAME,
        (false, false) => DOZING_FRAME,
        (false, true) => UNATTENDED_DOZING_FRAME,
    };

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

    /// <summary>Shows the window to a player who may have minimised it.</summary>
    public void ComeForward()
    {
        window.ComeForward();
        SetMinimised(false); // not every system tells of a window that the program itself brought back
    }

    private void Step()
    {
        var (now, nowUtc) = (watch.Elapsed.TotalSeconds, Clock.UtcNow);
        var (seconds, wallSeconds) = (now - lastFrame, (nowUtc - lastFrameUtc).TotalSeconds);
        (lastFrame, lastFrameUtc) = (now, nowUtc);
        // Nothing tells that the machine slept, and the stopwatch may have stood still, so the clock decides.
        var hasSlept = wallSeconds > LONGEST_HITCH;
        if (hasSlept)
            OnOverslept?.Invoke(wallSeconds);
        RunFrame((float)(hasSlept ? DOZING_FRAME : seconds));
        var hasDrawn = window.Present(stage);
        window.FollowWishes(stage);
        OnPresented?.Invoke();
        SetPace(hasDrawn);
    }

    /// <summary>
    /// Two frames in a row that drew something belong to a motion, which may pause for a frame or two, so the quick
    /// pace is kept a little longer. A single one is a clock that ticked, after which nothing moves for a while.
    /// </summary>
    private void SetPace(bool hasDrawn)
    {
        if (hasDrawn)
            quickFramesLeft = quickFramesLeft > 0 ? QUICK_FRAMES_AFTER_MOTION : 1;
        else if (quickFramesLeft > 0)
            quickFramesLeft--;
        else
            memory.TidyIfWorthIt();
    }

    private void WaitForNextFrame()
    {
        var wanted = Device.Current.TargetFrameRate;
        var shortest = 1.0 / (wanted > 0 ? Math.Min(wanted, window.RefreshRate) : window.RefreshRate);
        SDL_Event happening;
        while (!Device.Current.IsQuitRequested)
        {
            var frame = Math.Max(shortest, WantedFrame);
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
            // What reads the input once a frame would miss one of two presses, so each press and key gets a frame.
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
