namespace Brindlemark.Game.App;

/// <summary>The shop from outside, shown while the content is read beside the loop; then its door opens.</summary>
public sealed partial class LoadScene : Node
{
    /// <summary>Seconds that the last start took; the bars fill over that time.</summary>
    public const string PREFERENCE_LAST_LOAD_TIME = "LastLoadTime";

    /// <summary>The least time on screen, enough to read a tip.</summary>
    public const float WAIT_SECONDS = 3;

    private const float FIRST_LOAD_SECONDS = 20;
    private const float SHORTEST_LOAD_SECONDS = 5;
    private const float FADE_SECONDS = 0.25f;

    private readonly float expectedSeconds =
        Math.Max(SHORTEST_LOAD_SECONDS, Preferences.GetFloat(PREFERENCE_LAST_LOAD_TIME, FIRST_LOAD_SECONDS));

    private bool isEntering;

    public LoadScene(Task content)
    {
        Content = content;
        BuildScenery();
    }

    /// <summary>Ends when the catalogues may be used.</summary>
    public Task Content { get; }

    protected override void HandleCreated()
    {
        Device.Current.IsVSyncOn = false;
        Device.Current.TargetFrameRate = -1;
        StartRoutine(LoadMainScene());
    }

    protected override void HandleFrame()
    {
        if (progress is null && Content.IsCompleted)
        {
            BuildProgress();
            WarmArt();
        }
        if (progress is not null && !isEntering)
            SetProgress((float)Clock.RealTime / expectedSeconds);
    }

    /// <summary>Paints the walls of the first rooms and reads the common icons beside the loop.</summary>
    private void WarmArt()
    {
        Room[] rooms = [new(RoomLook.Crafters), new(RoomLook.Inventory), new(RoomLook.Shop)];
        var pixelsPerUnit = Stage!.PixelsPerUnit;
        Task.Run(() => MainLoop.Guard(() =>
        {
            foreach (var role in Roles.All.SelectMany(group => group.Roles))
                Icons.Silhouette(role.Icon);
            foreach (var room in rooms)
                room.Prepare(new(Painter.WIDTH, Painter.HEIGHT), pixelsPerUnit);
        }));
    }

    private IEnumerable<Wait> LoadMainScene()
    {
        while (Clock.RealTime < WAIT_SECONDS)
            yield return Wait.Frame;
        Content.GetAwaiter().GetResult();
        MainScreenSet.OpenOn(Stage!);
        while (!GameManager.instance.hasStarted)
            yield return Wait.Frame;

        if (GameManager.isDebugging)
            camera.CaptureBackground();

        // The game underneath can be played from here on.
        (isEntering, IsInteractive) = (true, false);
        SetProgress(1);
        progress?.FadeTo(0, FADE_SECONDS);
        camera.OpenDoors();
        camera.StartLooking();
        camera.BeginMoving();
        yield return Wait.Seconds(camera.timeToMove - FADE_SECONDS);
        this.FadeTo(0, FADE_SECONDS, Ease.Linear, camera.RemoveIntro);
    }
}
