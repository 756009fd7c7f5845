namespace Brindlemark.Game.Model.Tutorial;

/// <summary>A row of notes that lead the player over the real screens, and when they are due.</summary>
[ContentFolder("guidance/lessons")]
public sealed class TutorialLesson : Asset
{
    /// <summary>Heads its entry among the codex's lessons and stories.</summary>
    public string tutorialTitle = "New Lesson";
    public string uid = "";

    /// <summary>
    /// What it is for. Only a Tutorial or a Mission can be quit, and players can switch off Tutorials.
    /// </summary>
    public TutorialType tutorialType;

    /// <summary>Its picture in the codex.</summary>
    public DisplaySprite tutorialSprite = new();

    /// <summary>Its text in the codex.</summary>
    public string description = "";

    /// <summary>Lists it in the codex, a story once it was told.</summary>
    public bool showInTutorialList;

    /// <summary>Otherwise a lesson that was interrupted begins anew, should it be due again.</summary>
    public bool allowResume;

    /// <summary>Tells in the log how it goes on.</summary>
    public bool isDebugging;

    /// <summary>Where it may begin; anywhere when empty.</summary>
    public List<GameState> requiredGameStates = [];

    /// <summary>All must hold for it to begin. It is looked for whenever the screen changes.</summary>
    public List<GameCondition> conditions = [];

    /// <summary>Its notes. The last one lets no touch through.</summary>
    public List<TutorialStep> steps = [];

    /// <summary>The step that shows. One that the lesson no longer has counts as its last.</summary>
    public int currentStepNumber { get; set => field = Math.Max(0, Math.Min(value, steps.Count - 1)); }

    public TutorialStep currentStep => steps[currentStepNumber];

    /// <summary>True already while the last step shows.</summary>
    public bool isComplete => currentStepNumber >= steps.Count - 1;

    public bool gameStateConditionMet =>
        requiredGameStates.Count == 0 || requiredGameStates.Contains(GameManager.instance.gameState);

    public bool conditionsMet => gameStateConditionMet && conditions.AllHold();

    /// <summary>Stories and rumours have to be read to their end.</summary>
    public bool CanBeQuit => tutorialType is TutorialType.Tutorial or TutorialType.Mission;

    /// <summary>Its progress in the live game.</summary>
    public TutorialState State => PlayerData.instance.GetTutorialState(uid, true)!;

    public void Reset() => currentStepNumber = 0;

    public void AdvanceStep()
    {
        Run(currentStep.onFinishStepActions);
        if (isComplete)
        {
            MarkTutorialComplete();
            return;
        }
        (State.currentStepNumber, State.timesShowingStep) = (++currentStepNumber, 0);
        if (isDebugging)
            Log.Info($"TutorialLesson(AdvanceStep): '{name}' is now at step #{currentStepNumber}");
        Run(currentStep.onStartStepActions);
    }

    public void MarkTutorialComplete()
    {
        TutorialManager.MarkTutorialCompleteOnDevice(uid);
        State.isComplete = true;
        PlayerData.instance.ClearStoryLocationOverridesForStory(uid);
    }

    /// <summary>All that showing the current step does to the live game. Gifts come with its first showing.</summary>
    public void EnterCurrentStep()
    {
        var (state, step, game) = (State, currentStep, PlayerData.instance);
        var isFirstShowing = state.timesShowingStep++ == 0;
        state.currentStepNumber = currentStepNumber;
        if (step.setGameStateWhenStepBegins)
            GameManager.instance.SetGameState(step.targetStateToEnforceWhenStepBegins);
        if (step.locationToStuff is { location: { } place } story)
            story.StuffLocation(place, uid, currentStepNumber);
        if (isFirstShowing && !isComplete)
            step.HandleItemTransactions();
        foreach (var stranger in step.npcsToIntroduce.Where(person => !game.isNPCKnown(person.UID)))
            game.npcs.Add(stranger.CreateNPCFromTemplate());
    }

    private void Run(List<TutorialStepAction> actions) =>
        actions.ForEach(action => action.ExecuteAction(this, currentStep));
}
