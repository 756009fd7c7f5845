/*
 * Runs a lesson step by step over the game's screens. BeginLesson leads to ShowCurrentStep, which
 * sets up the note, spotlight, outlines and sounds and schedules the opening calls. The Next
 * button, or a touch that the step accepts, makes the closing calls and then AdvanceStep, which
 * shows the next step or has the manager pause the lesson. While enabled, the component is the
 * pointer's gate; HandleDisabled gives that up and undoes what steps may have left behind.
 */
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Inventory;
using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Ui.Lessons;

/// <summary>Plays a lesson over the real screens: shows its notes, and lets only their controls be touched.</summary>
public sealed partial class TutorialUI(TutorialManager tutorialManager) : InitializeableComponent
{
    public const string NEXT_STEP_BUTTON_NAME = "imageNextStepButton";
    public const string QUIT_BUTTON_NAME = "buttonQuitTutorial";
    public const string TANA_LEAVES_UID = LessonSupplies.TANA_LEAVES_UID;

    private const float START_BROADCAST_DELAY = .05f;

    public static bool isShowingUI;

    public TutorialLesson? currentLesson;

    /// <summary>The first entry holds for every window, a further one for a window of exactly its size.</summary>
    public List<TutorialUITextTweek> screenTweeks = [new() { overrideFontSize = 52, overrideLeftOffset = 44 }];

    public bool isConfirmingQuit { get; private set; }

    public string currentTutorialName => currentLesson?.name ?? "NONE";

    public int currentTutorialStepNumber => currentLesson?.currentStepNumber ?? 0;

    /// <summary>
    /// Requires currentLesson to be set: the mark only quiets the compiler, and any use of a
    /// missing lesson, also through Step, throws.
    /// </summary>
    private TutorialLesson Lesson => currentLesson!;

    private TutorialStep Step => Lesson.currentStep;

    public override void Init()
    {
        IsActive = false;
        BuildTree();
        QuickView.OnQuickViewOpened += MakeTopCanvas;

        // However the question ends, the lesson goes on unless it was answered with yes.
        DialogBox.OnShowingChanged += () => isConfirmingQuit = false;
    }

    public void BeginLesson(bool resetFromStart)
    {
        if (currentLesson is not { } lesson)
            return;
        if (resetFromStart)
        {
            lesson.Reset();
        }
        else
        {
            AnalyticsUtils.RecordTutorialStart(lesson.name);
            lesson.State.isStarted = true;
        }
        (TutorialManager.tutorialIsInProgress, isConfirmingQuit) = (true, false);
        ShowCurrentStep();
    }

    public void ShowCurrentStep()
    {
        var step = Step;
        // The last step's outlines have to go first, as OutlineControlsOf only adds to the list.
        ClearHighlightedObjects();
        Preferences.SetBool(TutorialStep.NAMING_CONVENTION, step.bUseIndexesWhenListing);
        SetShopKeeperState(step.shopKeeperVisible);
        Lesson.EnterCurrentStep();
        standardStepDisplay.ShowStep(Lesson, step);
        imageBackgroundFadeOut.Show(step);
        OutlineControlsOf(step);
        // The short delay lets the step be set up before its calls run; if the step is left
        // sooner, DoFinishBroadcastMethods makes them at once.
        CallLater(DoStartBroadcastMethods, START_BROADCAST_DELAY);
        if (step.speechClipToPlay is { } speech)
            SoundManager.instance.PlaySpeechClip(speech);
        if (step.effectClipToPlay is { } effect)
            SoundManager.instance.PlaySoundEffect(effect);
        if (step.shopkeeperAnimationToPlay != "")
            ShopKeeper.RequestAnimateShopKeeper?.Invoke(step.shopkeeperAnimationToPlay);
        MakeTopCanvas();
        Stage!.Pointer.NoteNewScene();
        // Done at once, so that the note and the spotlight need not wait for the next frame to
        // find their places.
        Refresh();
    }

    public void NextStepButtonClick()
    {
        if (isConfirmingQuit)
            return;
        // Must come before the lesson advances, since Step would then already be the next step and
        // its closing calls would run instead.
        DoFinishBroadcastMethods();
        if (Lesson.isComplete)
            CompleteTutorial();
        else
            AdvanceStep();
    }

    public void AdvanceStep()
    {
        Lesson.AdvanceStep();
        // Step is the new step by now. One with conditions is not shown from here; the lesson is
        // paused through the manager instead.
        if (Step.conditions.Count > 0)
            tutorialManager.PauseTutorial();
        else
            ShowCurrentStep();
    }

    public void CompleteTutorial()
    {
        AnalyticsUtils.RecordTutorialCompleted(Lesson.name);
        // Items change hands while the lesson is still current, as Step is reached through it.
        Step.HandleItemTransactions();
        tutorialManager.QuitTutorial();
    }

    protected override void HandleEnabled()
    {
        isShowingUI = true;
        Stage!.Pointer.Gate = this;
        standardStepDisplay.ApplyTweeks(screenTweeks);
    }

    protected override void HandleFrame() => Refresh();

    protected override void HandleDisabled()
    {
        isShowingUI = false;
        Stage!.Pointer.Gate = null;
        // A call still waiting would otherwise run the step's opening calls after the lesson has
        // left the screen.
        CancelCall(nameof(DoStartBroadcastMethods));
        if (isConfirmingQuit)
            DialogBox.RequestCloseDialog?.Invoke();
        // A step can switch these on by a call and be abandoned before another switches them off,
        // so they are reset however the lesson ends.
        QuickView.closeToDepthZeroMode = RuzizuDropDownOptionsBackground.disableCloseDetection = false;
        ClearHighlightedObjects();
        HideHighlighter();
        standardStepDisplay.Clear();
        ShopKeeper.ShowShopKeeper();
    }
}
