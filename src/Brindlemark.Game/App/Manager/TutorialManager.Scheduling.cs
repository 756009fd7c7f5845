using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.App;

public sealed partial class TutorialManager
{
    private const float CHECK_DELAY = .1f;
    private const float RETRY_DELAY = .5f;

    private static bool IsScreenCovered => NavigationPanel.Topmost != BackKeyTarget.Screen;

    /// <summary>Has the lessons looked through in a moment, once however often it is asked.</summary>
    public void CheckPlayNextTutorial()
    {
        CancelCalls();
        if (!allTutorialsComplete && !tutorialIsInProgress && !disableTutorialChecking)
            CallLater(PlayNextTutorial, CHECK_DELAY);
    }

    /// <summary>Starts or resumes the first lesson that is due; at a bad moment it waits for a better one.</summary>
    public void PlayNextTutorial()
    {
        if (tutorialIsInProgress)
            Trace("Tutorial already in progress...");
        else if (!hasWarmedUp)
            Postpone("TutorialManager is not warmed up");
        else if (IsScreenCovered)
            Postpone("Showing an announcement...");
        else if (CombatSession.SessionsInProgress > 0)
            Postpone("A combat is being computed...");
        else if (FindDueLesson() is { } lesson)
            StartTutorial(lesson, beginFromStart: !lesson.State.isStarted);
        else if (allTutorialsComplete)
            Retire();
    }

    public void PlayWelcomeTutorial()
    {
        if (IsScreenCovered)
            Postpone("Showing an announcement...");
        else if (welcomeTutorial is { State.isComplete: false } && !tutorialIsInProgress)
            StartTutorial(welcomeTutorial, true);
    }

    public void StartTutorial(TutorialLesson lesson, bool beginFromStart)
    {
        Trace($"Starting '{lesson.name}' at {Clock.RealTime:0.0}");
        if (beginFromStart)
        {
            PlayerData.instance.ClearStoryLocationOverridesForStory(lesson.uid);
            lesson.State.isStarted = true;
        }
        tutorialPlayer.currentLesson = lesson;
        tutorialPlayer.IsActive = true;
        tutorialPlayer.BeginLesson(beginFromStart);
    }

    /// <summary>Puts the lesson aside at its saved step.</summary>
    public void PauseTutorial() => tutorialPlayer.IsActive = tutorialIsInProgress = false;

    /// <summary>Closes the lesson for good, whether it was finished or not.</summary>
    public void QuitTutorial()
    {
        tutorialPlayer.currentLesson?.MarkTutorialComplete();
        PauseTutorial();
    }

    private void Listen()
    {
        GameManager.OnGameStateChange += OnGameStateChanged;
        NPCPanelManager.NPCCustomerHasArrived += ONNPCCustomerArrival;
        RequestCheckNextTutorial += PlayNextTutorial;
    }

    private void StopListening()
    {
        GameManager.OnGameStateChange -= OnGameStateChanged;
        NPCPanelManager.NPCCustomerHasArrived -= ONNPCCustomerArrival;
        RequestCheckNextTutorial -= PlayNextTutorial;
    }

    private void OnGameStateChanged(GameState previousState, GameState newState) => CheckPlayNextTutorial();

    private void ONNPCCustomerArrival()
    {
        if (debugTutorials)
            Log.Info("TutorialManager(ONNPCCustomerArrival): Checking for tutorials!");
        CheckPlayNextTutorial();
    }

    private TutorialLesson? FindDueLesson()
    {
        var skipsTutorials = PlayerOptions.DisableTutorials.Value;
        if (skipsTutorials)
            Trace("Tutorials have been disabled!");
        liveTutorialKeys.RemoveAll(uid => tutorialKeyLookup[uid].State.isComplete);
        return liveTutorialKeys.Select(uid => tutorialKeyLookup[uid])
            .Where(lesson => !skipsTutorials || lesson.tutorialType != TutorialType.Tutorial)
            .FirstOrDefault(IsDue);
    }

    /// <summary>An interrupted lesson that cannot resume is put back, to begin anew at another check.</summary>
    private bool IsDue(TutorialLesson lesson)
    {
        if (debugTutorials)
            Trace($"Looking at '{lesson.name}' at {Clock.RealTime:0.0}");
        var state = lesson.State;
        if (!state.isStarted)
            return lesson.conditionsMet;
        lesson.currentStepNumber = state.currentStepNumber;
        if (lesson.allowResume)
            return lesson.currentStep.AreConditionsMet(lesson);
        (state.isStarted, state.currentStepNumber) = (false, -1);
        CheckPlayNextTutorial();
        return false;
    }

    private void Postpone(string reason)
    {
        Trace(reason);
        CancelCalls();
        CallLater(PlayNextTutorial, RETRY_DELAY);
    }

    private void Retire()
    {
        GameManager.OnGameStateChange -= OnGameStateChanged;
        Trace("All Tutorials have been completed!");
    }

    private void Trace(string line)
    {
        if (debugTutorials)
            Log.Info($"TutorialManager(PlayNextTutorial): {line}");
    }
}
