namespace Brindlemark.Game.Ui.Inspector;

/// <summary>One entry of the inspector's back stack.</summary>
/// <param name="focusType">The kind of card.</param>
/// <param name="subject">What the card is about: the object itself, or the text by which it is known.</param>
/// <param name="fill">Writes the card from the live objects, now and whenever the player comes back to it.</param>
public sealed class QuickViewFocus(QuickViewFocusType focusType, object subject, Action fill)
{
    private readonly object subject = subject;

    public QuickViewFocusType quickViewFocusType => focusType;

    /// <summary>How far the card was scrolled when the player went on from it.</summary>
    public float ScrollOffset { get; set; }

    public string focusString => subject as string ?? "";

    public HeroClassDefinition? focusIsHeroClass => subject as HeroClassDefinition;
    public LearnableSkill? focusIsLearnableSkill => subject as LearnableSkill;
    public CraftingRequest? focusIsCraftingRequest => subject as CraftingRequest;
    public CrafterTemplate? focusIsCrafterTemplate => subject as CrafterTemplate;
    public MOBTemplate? focusIsMOBTemplate => subject as MOBTemplate;
    public MOBActionTemplate? focusIsMOBActionTemplate => subject as MOBActionTemplate;
    public ItemInstance? focusIsItemInstance => subject as ItemInstance;
    public ItemTemplate? focusIsItemTemplate => subject as ItemTemplate;
    public WorldLocation? focusIsWorldLocationData => subject as WorldLocation;
    public GameEffect? focusIsGameEffect => subject as GameEffect;
    public ActiveEffect? focusIsActiveEffect => subject as ActiveEffect;
    public ActiveMission? focusIsMission => subject as ActiveMission;
    public PerkAcquiredDetails? focusIsPerkAcquiredDetails => subject as PerkAcquiredDetails;
    public TutorialLesson? focusIsTutorialLesson => subject as TutorialLesson;
    public GameAttributeDefinition? focusIsAttribute => subject as GameAttributeDefinition;
    public HeroAction? focusIsHeroAction => subject as HeroAction;
    public Perk? focusIsHeroPerk => subject as Perk;
    public NPC? focusIsNPC => subject as NPC;
    public NPCTemplate? focusIsNPCTemplate => subject as NPCTemplate;
    public LocalSavedGameMetadata? focusIsSaveGame => subject as LocalSavedGameMetadata;
    public MoodRange? focusIsMood => subject as MoodRange;
    public Personality? focusIsPersonality => subject as Personality;
    public GoodwillRange? focusIsGoodwill => subject as GoodwillRange;
    public SocialStatus? focusIsSocial => subject as SocialStatus;

    public void Fill() => fill();

    public bool SameFocusAs(QuickViewFocus other) => focusType == other.quickViewFocusType && subject switch
    {
        string text => text == other.focusString,
        ItemInstance item => item == other.subject || item.Equals(other.focusIsItemInstance),
        ItemTemplate template => template.itemName == other.focusIsItemTemplate?.itemName,
        LocalSavedGameMetadata save => save.name == other.focusIsSaveGame?.name,
        _ => subject == other.subject,
    };

    public override string ToString() => $"{subject}";
}
