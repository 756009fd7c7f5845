namespace Brindlemark.Game.App;

/// <summary>The game as a host sees it: the loading screen first, then the screens of the shop.</summary>
public sealed class BrindlemarkGame
{
    /// <summary>Reads the content and builds the screens at once.</summary>
    public bool SkipsLoadingScreen { get; init; }

    /// <summary>Where cloud copies are kept; without it there are no game services.</summary>
    public DataFolder? Cloud { get; init; }

    /// <summary>The content is read once this has ended, so that it does not hold up the first picture.</summary>
    public Task FirstPicture { get; init; } = Task.CompletedTask;

    /// <summary>What the player is to be told while the game is away; the host shows it.</summary>
    public NotificationSchedule Notifications { get; } = new();

    /// <summary>All that is done beside the loop while the loading screen shows.</summary>
    public Task Preparation { get; private set; } = Task.CompletedTask;

    public void Start(Stage stage)
    {
        stage.Background = Tone.Night;
        ReadableCulture.Adopt();
        GameServices.Current = Cloud is null ? null : new LocalGameServices(DataFolder.Current, Cloud);
        new ServicesInitializer().Start();
        new NotificationsManager(Notifications).Start();
        if (SkipsLoadingScreen)
        {
            LoadContent();
            MainScreenSet.OpenOn(stage);
        }
        else
        {
            var (content, scale) = (FirstPicture.ContinueWith(_ => LoadContent()), stage.PixelsPerUnit);
            Preparation = Task.WhenAll(After(content, () => Preload.Run(scale)), After(content, Persistence.Rehearse));
            stage.Root.Add(new LoadScene(content));
        }
    }

    /// <summary>No frame may pass between this and <see cref="Resume"/>.</summary>
    public void Pause()
    {
        GameServices.Finish(); // so that a download replaces the live game before the pause and not during it
        GameManager.instance?.Pause();
        SettleWithServices();
    }

    public void Resume() => GameManager.instance?.Resume();

    /// <summary>Time went by with neither frames nor a pause, as when the machine sleeps.</summary>
    public void CatchUp(double seconds) => GameManager.instance?.CatchUp(seconds);

    /// <param name="asksPlayer">
    /// A game that cannot be saved withdraws the quit to ask the player; the host then has to go on.
    /// </param>
    /// <returns>Why the game could not be saved, or nothing.</returns>
    public string? Quit(bool asksPlayer = false)
    {
        GameServices.Finish();
        var failure = GameManager.instance?.Quit(asksPlayer);
        SettleWithServices();
        return failure;
    }

    /// <summary>Reports achievements and scores, and waits for the answers, since no frame may follow.</summary>
    private static void SettleWithServices()
    {
        if (GameServices.Current is { IsActive: true })
            AchievementManager.instance?.CheckAchievementsOnShutdown();
        GameServices.Finish();
    }

    private static Task After(Task content, Action work) =>
        content.ContinueWith(_ => MainLoop.Guard(work), TaskContinuationOptions.OnlyOnRanToCompletion);

    private static void LoadContent()
    {
        ContentLibrary.Load();
        DatabaseManager.Init();
    }
}
