namespace Brindlemark.Game.Model.Tutorial;

/// <summary>One note of a lesson: what it says, what may be touched meanwhile, and what it gives.</summary>
public sealed partial class TutorialStep
{
    /// <summary>The preference by which lists name their rows by position instead of by content.</summary>
    public const string NAMING_CONVENTION = "TUTORIAL_LIST_NAMING_CONVENTION";

    /// <summary>With any, the lesson rests before this step until they all hold.</summary>
    public List<GameCondition> conditions = [];

    /// <summary>What the note says.</summary>
    public string stepInstructions = "";

    /// <summary>Phrases of the note that lead to the codex.</summary>
    public List<GlossaryClickableLink> glossaryLinks = [];

    /// <summary>The keeper of the shop is seen meanwhile.</summary>
    public bool shopKeeperVisible;

    /// <summary>The way on is a button; a step that waits for a press or a condition needs none.</summary>
    public bool showNextStepButton;

    /// <summary>What that button says. The last step's always says "Complete".</summary>
    public string nextButtonCaption = "Next";

    /// <summary>The way on is the shop's seal, large, in place of a caption. The last step never has it.</summary>
    public bool nextButtonIsSeal;

    /// <summary>Has no effect.</summary>
    public string thirdButtonCaption = "";

    /// <summary>Offers to quit. Stories and rumours never do.</summary>
    public bool allowQuitTutorial = true;

    /// <summary>The note stays in sight while the inspector is open.</summary>
    public bool allowShowQuickView;

    /// <summary>What the button to quit says.</summary>
    public string quitButtonCaption = "Quit";

    /// <summary>Grumbles at a press on anything that is not let through.</summary>
    public bool playErrorSoundIfOtherAction;

    /// <summary>The controls that it lets through or outlines.</summary>
    public List<AllowedOtherObjectDetails> allowedOtherObjects = [];

    /// <summary>Opens the screen that the next field names.</summary>
    public bool setGameStateWhenStepBegins;
    public GameState targetStateToEnforceWhenStepBegins;

    /// <summary>Calls as it begins, such as "TutorialUI.PopStates 1".</summary>
    public List<TutorialBroadCastMethod> onStartStepBroadcast = [];

    /// <summary>Things to note as it begins.</summary>
    public List<TutorialStepAction> onStartStepActions = [];

    /// <summary>Calls as it ends.</summary>
    public List<TutorialBroadCastMethod> onFinishStepBroadcast = [];

    /// <summary>Things to note as it ends.</summary>
    public List<TutorialStepAction> onFinishStepActions = [];

    /// <summary>Customers that the shop knows from now on.</summary>
    public List<NPCTemplate> npcsToIntroduce = [];

    /// <summary>Another paper for the note, with the next two.</summary>
    public ColoredSprite spriteWindow = new();
    public WindowImageType spriteWindowImageType;
    public bool spriteWindowImageTypeFillCenter = true;

    /// <summary>
    /// Places the note by the next two, its upper left and lower right corner in shares of the column.
    /// </summary>
    public bool hasCustomAnchors;
    public Vector2 windowAnchorMin;
    public Vector2 windowAnchorMax = Vector2.One;

    /// <summary>Places the text on the note in the same way.</summary>
    public bool hasTextCustomAnchors;
    public Vector2 textAnchorMin;
    public Vector2 textAnchorMax = Vector2.One;

    /// <summary>Heard as it begins.</summary>
    public SoundClip? effectClipToPlay;

    /// <summary>Spoken as it begins.</summary>
    public SoundClip? speechClipToPlay;

    /// <summary>What the keeper does: "welcome" or "dance".</summary>
    public string shopkeeperAnimationToPlay = "";

    /// <summary>Who speaks beside the note: "portrait-12", or a record.</summary>
    public StepAvatarDetails stepAvatarDetails = new();

    /// <summary>Dims the screen behind the note.</summary>
    public SKColor backgroundFadeOutColor;

    /// <summary>The shape of what is dimmed, placed by the next two.</summary>
    public Sprite? backgroundFadeOutSprite;
    public Vector2 backgroundFadeOutAnchorMin;
    public Vector2 backgroundFadeOutAnchorMax = Vector2.One;

    /// <summary>
    /// Names the rows of lists by their position ("item_0") while it shows, for controls that it points at.
    /// </summary>
    public bool bUseIndexesWhenListing;

    /// <summary>Puts a story's monsters and finds into a place, until they are won.</summary>
    public StoryLocationData? locationToStuff;

    /// <summary>A gift, once.</summary>
    public int goldToGiveToPlayer;

    /// <summary>Gifts, once.</summary>
    public List<RewardItemSpecification> itemsToGiveToPlayer = [];

    /// <summary>Has no effect.</summary>
    public int goldToTakeFromPlayer;

    /// <summary>Has no effect.</summary>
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
