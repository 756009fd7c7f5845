using System.Globalization;

namespace Brindlemark.Testing;

/// <summary>A visit to the whole game without a window: manual clock, files in memory, real presses.</summary>
public sealed partial class TestGame : IDisposable
{
    /// <summary>Seconds of an ordinary frame.</summary>
    public const float FRAME = 1 / 30f;

    private static readonly List<(LogLevel Level, string Message)> Lines = [];
    private static Exception? fault;

    private readonly bool showsLoadingScreen;
    private BrindlemarkGame application = null!;
    private int runs;

    static TestGame()
    {
        Runtime.Log.OnFault += exception => fault ??= exception;
        Runtime.Log.OnLine += (level, message) =>
        {
            lock (Lines)
                Lines.Add((level, message));
        };
    }

    private TestGame(DataFolder folder, bool showsLoadingScreen) =>
        (Folder, this.showsLoadingScreen) = (folder, showsLoadingScreen);

    /// <summary>Raised after each frame, where a window would paint.</summary>
    public event Action? OnFrame;

    /// <summary>What was logged since the program last started.</summary>
    public static IReadOnlyList<(LogLevel Level, string Message)> LogLines => Lines;

    public DataFolder Folder { get; }

    /// <summary>The cloud folder of the starts to come; games that are given the same one share a cloud.</summary>
    public DataFolder? Cloud { get; set; } = new MemoryFolder();

    public NotificationSchedule Notifications => application.Notifications;

    public ManualTime Time { get; private set; } = new();

    /// <summary>Whether the daily reward greets the starts to come; otherwise it counts as taken.</summary>
    public bool MeetsDailyReward { get; set; }

    /// <summary>Whether the starts to come have lessons; otherwise none is left to play.</summary>
    public bool MeetsLessons { get; set; }

    public Stage Stage { get; private set; } = null!;

    /// <summary>Starts the game and runs it until the main menu stands and the welcome has gone.</summary>
    /// <param name="folder">Saved games and preferences to start from; an empty folder by default.</param>
    /// <param name="settles">When off, not a frame has run yet.</param>
    public static TestGame Start(
        DataFolder? folder = null, int width = 720, int height = 1280, bool settles = true,
        bool showsLoadingScreen = false, bool meetsLessons = false)
    {
        var game = new TestGame(folder ?? new MemoryFolder(), showsLoadingScreen) { MeetsLessons = meetsLessons };
        game.Boot(new(width, height), settles && !showsLoadingScreen);
        return game;
    }

    /// <summary>The very first start, with all that greets it; not a frame has run yet.</summary>
    /// <param name="seed">Each gives other draws, at every start.</param>
    /// <param name="folder">Files to start from after all, such as a game that the bot has left.</param>
    public static TestGame FreshInstall(
        int width = 720, int height = 1280, int seed = 0, ManualTime? time = null, DataFolder? folder = null)
    {
        var game = new TestGame(folder ?? new MemoryFolder(), false)
        {
            MeetsLessons = true, MeetsDailyReward = true, runs = seed << 16, Time = time ?? new(),
        };
        game.Boot(new(width, height), settles: false);
        return game;
    }

    /// <summary>A program that has done nothing yet: for tests that need neither screens nor content.</summary>
    public static ManualTime ResetProgram(DataFolder? folder = null, ManualTime? time = null)
    {
        GameStatics.Reset();
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        MainLoop.Reset(time ??= new());
        Audio.Reset();
        Input.NotePointer(isDown: false);
        Input.EndFrame();
        Chance.Seed(1);
        Device.Current = new() { Name = "Test bench", Model = "Test bench" };
        Lines.Clear();
        fault = null;
        DataFolder.Current = folder ?? new MemoryFolder();
        Preferences.Load();
        return time;
    }

    /// <summary>A fresh program with its catalogues, but without screens or a live game.</summary>
    public static ContentLibrary LoadContent()
    {
        ResetProgram();
        var content = ContentLibrary.Load();
        DatabaseManager.Init();
        return content;
    }

    /// <returns>Why the game could not be saved, or nothing.</returns>
    public string? Quit(bool asksPlayer = false) => application.Quit(asksPlayer);

    /// <summary>The machine sleeps, and tells nobody.</summary>
    public void Sleep(double seconds)
    {
        Time.Advance(seconds);
        application.CatchUp(seconds);
        RunFrame();
    }

    /// <summary>Quits, lets time pass and starts again on the same files.</summary>
    public void Restart(double secondsAway = 0, bool settles = true)
    {
        application.Quit();
        Preferences.Flush();
        Kill(secondsAway, settles);
    }

    /// <summary>Like <see cref="Restart"/>, but the program dies without notice.</summary>
    public void Kill(double secondsAway = 0, bool settles = true)
    {
        Time = new() { UtcNow = Time.UtcNow.AddSeconds(secondsAway) };
        Boot(Stage.PixelSize, settles);
    }

    /// <summary>Minimises the window, lets time pass and comes back.</summary>
    public void Minimise(double secondsAway, Action? beforeReturn = null)
    {
        application.Pause();
        Time.Advance(secondsAway);
        beforeReturn?.Invoke();
        application.Resume();
        RunFrame();
    }

    /// <summary>Runs one frame. A fault that the loop caught fails the visit here.</summary>
    public void RunFrame(float seconds = FRAME)
    {
        Time.Advance(seconds);
        Stage.RunFrame(seconds);
        if (Interlocked.Exchange(ref fault, null) is { } caught)
            throw new VisitException($"The game threw: {caught.Message}", caught);
        OnFrame?.Invoke();
    }

    /// <summary>Lets game time pass; long stretches go in longer frames, of one second at most.</summary>
    public void RunFor(float seconds)
    {
        var frames = (int)Math.Max(Math.Ceiling(seconds), Math.Min(300, Math.Ceiling(seconds / FRAME)));
        for (var i = 0; i < frames; i++)
            RunFrame(seconds / frames);
    }

    public void RunUntil(
        Func<bool> isReached, float mostSeconds = 120,
        [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(isReached))] string state = "")
    {
        for (var start = Clock.GameTime; !isReached();)
        {
            var passed = Clock.GameTime - start;
            if (passed > mostSeconds)
                throw new VisitException($"Still not reached after {mostSeconds} s: {state}");
            RunFrame(passed < 10 ? FRAME : .25f);
        }
    }

    public void SavePicture(string path)
    {
        using var picture = Stage.Snapshot();
        using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        File.WriteAllBytes(path, png.ToArray());
    }

    /// <summary>What is still under way ends here, so that its faults are not found in the next visit.</summary>
    public void Dispose()
    {
        Persistence.WaitForPendingWrites();
        GameServices.Finish();
    }

    private void Boot(SKSizeI size, bool settles)
    {
        Persistence.WaitForPendingWrites();
        ResetProgram(Folder, Time);
        Chance.Seed(++runs);
        if (!MeetsDailyReward)
            SecurePreferences.SetInt(LoyaltyBonus.PREFERENCE_LAST_DONE, LoyaltyBonus.DayNumber(Clock.LocalNow));
        Stage = new(size.Width, size.Height);
        application = new() { SkipsLoadingScreen = !showsLoadingScreen, Cloud = Cloud };
        application.Start(Stage);
        application.Preparation.Wait(); // the manual clock stands still meanwhile, and nothing reaches the next visit
        if (!MeetsLessons)
            LessonSetUp.TeachOnly();
        if (settles)
            Settle();
    }

    private void Settle()
    {
        for (var i = 0; i < 20; i++)
            RunFrame(i < 6 ? FRAME : .3f);
        // A first start greets with the release notes.
        Stage.Root.Find<SystemAnnouncement>()?.CloseButtonClick();
        RunFrame();
    }
}
