using Brindlemark.Game.Ui.Lessons;

namespace Brindlemark.Game.App;

/// <summary>Keeps the lessons, decides which is due, and opens and closes the view that plays it.</summary>
public sealed partial class TutorialManager : InitializeableComponent
{
    public static TutorialManager instance = null!;
    public static Action? RequestCheckNextTutorial;

    /// <summary>Seconds after a game was loaded in which no lesson is due.</summary>
    public static float warmupDelay = 5;

    /// <summary>Set around a switch of games.</summary>
    public static bool disableTutorialChecking;

    /// <summary>A lesson is on screen; the wait for the next customer stands still meanwhile.</summary>
    public static bool tutorialIsInProgress;

    public bool debugTutorials;
    public TutorialUI tutorialPlayer = null!;
    public List<string> allTutorialKeys = [];

    /// <summary>The lessons that may still play in the live game.</summary>
    public List<string> liveTutorialKeys = [];

    private Dictionary<string, TutorialLesson> tutorialKeyLookup = [];

    /// <summary>
    /// Whether lessons may begin: the greeting is over, which sets this, and the game was loaded
    /// <see cref="warmupDelay"/> ago.
    /// </summary>
    public static bool hasWarmedUp
    {
        get => field && PlayerData.instance is { } game && Clock.RealTime - game.lastStartedSeconds >= warmupDelay;
        set;
    }

    public TutorialLesson? welcomeTutorial => LessonCatalogue.instance.welcomeTutorial;
    public List<TutorialLesson> tutorials => LessonCatalogue.instance.tutorials;
    public List<TutorialLesson> storiesAndGuides => LessonCatalogue.instance.storiesAndGuides;
    public List<string> liveTutorialNames => liveTutorialKeys.ConvertAll(uid => tutorialKeyLookup[uid].name);
    public bool allTutorialsComplete => tutorials.Count == 0;

    /// <summary>Remembers across games that this device has seen a lesson.</summary>
    public static void MarkTutorialCompleteOnDevice(string lessonUID) =>
        SecurePreferences.SetInt(DeviceKey(lessonUID), 1);

    public static bool IsTutorialCompleteOnDevice(string lessonUID) =>
        SecurePreferences.GetInt(DeviceKey(lessonUID), 0) == 1;

    public override void Init()
    {
        instance = this;
        tutorialPlayer = Add(new TutorialUI(this));
        tutorialPlayer.Init();
        Listen();
        LoadTutorialKeys();
        LoadTutorialIndex(false);
    }

    public TutorialLesson? GetTutorialByUID(string uid) => tutorialKeyLookup.GetValueOrDefault(uid);

    public void LoadTutorialKeys()
    {
        (allTutorialKeys, tutorialKeyLookup) = ([], []);
        Register(tutorials, "Tutorial");
        Register(storiesAndGuides, nameof(storiesAndGuides));
    }

    public void LoadTutorialIndex(bool reload) => liveTutorialKeys =
        allTutorialKeys.FindAll(uid => PlayerData.instance?.GetTutorialState(uid, false) is not { isComplete: true });

    /// <summary>Spares a new game the tutorials that this device has seen; stories always play again.</summary>
    public void SyncTutorials()
    {
        foreach (var lesson in tutorials)
        {
            if (lesson.tutorialType == TutorialType.Tutorial && IsTutorialCompleteOnDevice(lesson.uid))
                lesson.MarkTutorialComplete();
        }
    }

    public void ResetTutorials()
    {
        foreach (var state in PlayerData.instance.tutorialStatuses)
        {
            if (state.tutorialLesson is { tutorialType: TutorialType.Tutorial })
                state.Reset();
        }
        LoadTutorialIndex(true);
        StopListening();
        Listen();
    }

    protected override void HandleDestroyed() => StopListening();

    private static string DeviceKey(string lessonUID) => $"Tutorial_{lessonUID}";

    private void Register(List<TutorialLesson> lessons, string listName)
    {
        foreach (var lesson in lessons)
        {
            allTutorialKeys.Add(lesson.uid);
            if (!tutorialKeyLookup.TryAdd(lesson.uid, lesson))
                Log.Error($"{listName} '{lesson.name}' has the same uid as another!");
        }
    }
}
