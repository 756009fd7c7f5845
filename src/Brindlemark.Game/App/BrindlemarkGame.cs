namespace Brindlemark.Game.App;

/// <summary>The game as a host sees it: the loading screen first, then the screens of the shop.</summary>
public sealed class BrindlemarkGame : IApplication
{
    /// <summary>Reads the content and builds the screens at once.</summary>
    public bool SkipsLoadingScreen { get; init; }

    public void Start(Stage stage)
    {
        stage.Background = Tone.Night;
        if (SkipsLoadingScreen)
        {
            LoadContent();
            MainScreenSet.OpenOn(stage);
        }
        else
        {
            var (content, scale) = (Task.Run(LoadContent), stage.PixelsPerUnit);
            content.ContinueWith(_ => Preload.Run(scale), TaskContinuationOptions.OnlyOnRanToCompletion);
            content.ContinueWith(_ => MainLoop.Guard(Persistence.Rehearse),
                TaskContinuationOptions.OnlyOnRanToCompletion);
            stage.Root.Add(new LoadScene(content));
        }
    }

    public void Pause() => GameManager.instance?.Pause();

    public void Resume() => GameManager.instance?.Resume();

    public void CatchUp(double seconds) => GameManager.instance?.CatchUp(seconds);

    public void Quit() => GameManager.instance?.Quit();

    private static void LoadContent()
    {
        ContentLibrary.Load();
        DatabaseManager.Init();
    }
}
