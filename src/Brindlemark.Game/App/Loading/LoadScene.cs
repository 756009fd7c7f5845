namespace Brindlemark.Game.App;

/// <summary>The shop from outside, shown while the content is read beside the loop; then its door opens.</summary>
public sealed partial class LoadScene : Node
{
    /// <summary>Keeps how many seconds the last start took, so that the bars fill at that pace.</summary>
    public const string PREFERENCE_LAST_LOAD_TIME = "LastLoadTime";

    /// <summary>The least time on screen, enough to read a tip.</summary>
    public const float WAIT_SECONDS = 3;

    private const float FIRST_LOAD_SECONDS = 20;
    private const float SHORTEST_LOAD_SECONDS = 5;
    private const float SHORTEST_FILL_SECONDS = 0.2f;
    private const float FADE_SECONDS = 0.25f;
    private const float SECONDS_BEFORE_GIVING_UP = 10;

    private readonly float expectedSeconds =
        Math.Max(SHORTEST_LOAD_SECONDS, Preferences.GetFloat(PREFERENCE_LAST_LOAD_TIME, FIRST_LOAD_SECONDS));

    public LoadScene(Task content)
    {
        Content = content;
        BuildScenery();
        BuildProgress();
    }

    /// <summary>Ends when the catalogues may be used.</summary>
    public Task Content { get; }

    protected override void HandleCreated()
    {
        Device.Current.IsVSyncOn = false;
        Device.Current.TargetFrameRate = -1;
        StartRoutine(LoadMainScene());
    }

    private IEnumerable<Wait> LoadMainScene()
    {
        do
        {
            SetProgressTextAndFiller((float)Clock.RealTime / expectedSeconds);
            yield return Wait.Frame;
        }
        while (!Content.IsCompleted);

        // All that is left is the wait, so the bars can be full exactly when it ends.
        var (from, start) = (imageFillerBar.Share, (float)Clock.RealTime);
        var end = Math.Max(WAIT_SECONDS, start + SHORTEST_FILL_SECONDS);
        ShowTipsAndVersion();
        while (Clock.RealTime < end)
        {
            yield return Wait.Frame;
            SetProgressTextAndFiller(Maths.Lerp(from, 1, Maths.InverseLerp(start, end, (float)Clock.RealTime)));
        }
        yield return Wait.Frame;

        if (!TryOpenScreens())
            yield break;
        while (!GameManager.instance.hasStarted)
            yield return Wait.Frame;
        Enter();
    }

    private bool TryOpenScreens()
    {
        try
        {
            Content.GetAwaiter().GetResult();
            MainScreenSet.OpenOn(Stage!);
            return true;
        }
        catch (Exception failure)
        {
            Log.Error($"LoadScene(LoadMainScene): {failure}");
            GiveUp();
            return false;
        }
    }

    /// <summary>Says what is wrong and quits, rather than leave the player in front of a full bar.</summary>
    private void GiveUp()
    {
        var isContentSound = Content.IsCompletedSuccessfully && !ContentLibrary.Current.Report.Errors.Any();
        if (isContentSound && GameManager.instance is { currentPlayer: null })
            ShowFailure("Unable to load player data from save file!", "The saved game has been left as it was.");
        else
            RequestReinstall();
        CallLater(Device.Current.RequestQuit, SECONDS_BEFORE_GIVING_UP);
    }

    private void RequestReinstall() =>
        ShowFailure("Corrupted Installation!", "If the problem persists please re-install.");

    private void Enter()
    {
        if (GameManager.isDebugging)
            camera.CaptureBackground();

        // The game underneath can be played from here on.
        IsInteractive = false;
        gameObjectLoadingBar.FadeTo(0, FADE_SECONDS);
        camera.OpenDoors();
        camera.StartLooking();
        camera.BeginMoving();
        CallLater(FadeAway, camera.timeToMove - FADE_SECONDS);
    }

    private void FadeAway() => this.FadeTo(0, FADE_SECONDS, Ease.Linear, camera.RemoveIntro);
}
