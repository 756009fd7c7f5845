namespace Brindlemark.Game.Model.Tutorial;

/// <summary>One note of a lesson: what it says, what may be touched meanwhile, and what it gives.</summary>
public sealed partial class TutorialStep
{
    /// <summary>The preference by which lists name their rows by position instead of by content.</summary>
    public const string NAMING_CONVENTION = "TUTORIAL_LIST_NAMING_CONVENTION";

    /// <summary>With any, the lesson rests before this step until they all hold.</summary>
    public List<GameCondition> conditions = [];
    public string stepInstructions = "";
    public List<GlossaryClickableLink> glossaryLinks = [];
    public bool shopKeeperVisible;
    public bool showNextStepButton;
    public string nextButtonCaption = "Next";

    /// <summary>The way on is the shop's seal, large, in place of a caption. The last step never has it.</summary>
    public bool nextButtonIsSeal;
    public string thirdButtonCaption = "";
    public bool allowQuitTutorial = true;

    /// <summary>The note stays in sight while the inspector is open.</summary>
    public bool allowShowQuickView;
    public string quitButtonCaption = "Quit";
    public bool playErrorSoundIfOtherAction;
    public List<AllowedOtherObjectDetails> allowedOtherObjects = [];
    public bool setGameStateWhenStepBegins;
    public GameState targetStateToEnforceWhenStepBegins;
    public List<TutorialBroadCastMethod> onStartStepBroadcast = [];
    public List<TutorialStepAction> onStartStepActions = [];
    public List<TutorialBroadCastMethod> onFinishStepBroadcast = [];
    public List<TutorialStepAction> onFinishStepActions = [];
    public List<NPCTemplate> npcsToIntroduce = [];

    // Anchors are shares of the column, or of the text's room, from its upper left corner.
    public ColoredSprite spriteWindow = new();
    public WindowImageType spriteWindowImageType;
    public bool spriteWindowImageTypeFillCenter = true;
    public bool hasCustomAnchors;
    public Vector2 windowAnchorMin;
    public Vector2 windowAnchorMax = Vector2.One;
    public bool hasTextCustomAnchors;
    public Vector2 textAnchorMin;
    public Vector2 textAnchorMax = Vector2.One;
    public SoundClip? effectClipToPlay;
    public SoundClip? speechClipToPlay;
    public string shopkeeperAnimationToPlay = "";
    public StepAvatarDetails stepAvatarDetails = new();
    public SKColor backgroundFadeOutColor;
    public Sprite? backgroundFadeOutSprite;
    public Vector2 backgroundFadeOutAnchorMin;
    public Vector2 backgroundFadeOutAnchorMax = Vector2.One;

    public bool bUseIndexesWhenListing;
    public StoryLocationData? locationToStuff;
    public int goldToGiveToPlayer;
    public List<RewardItemSpecification> itemsToGiveToPlayer = [];

    // A lesson may be written to ask for these, but never takes them.
    public int goldToTakeFromPlayer;
    public List<RewardItemSpecification> itemsToTakeFromPlayer = [];

    public bool showThirdButton => thirdButtonCaption != "";

    public bool AreConditionsMet(TutorialLesson lesson) => conditions.TrueForAll(condition =>
        condition is TutorialStepGameCondition ofStep
            ? ofStep.EvaluateCondition(lesson, this)
            : condition.EvaluateCondition());

    public bool IsAllowedOtherObjectName(string name) =>
        allowedOtherObjects.Exists(entry => entry.otherObjectName == name);

    public bool IsInteractableAllowedOtherObjectName(string name) =>
        allowedOtherObjects.Exists(entry => entry.otherObjectName == name && entry.allowInteractions);

    public bool AllowedOtherObjectNameAdvancesStep(string name) =>
        allowedOtherObjects.Exists(entry => entry.otherObjectName == name && entry.advancesStep);
}
