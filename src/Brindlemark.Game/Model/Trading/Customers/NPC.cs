/*
 * Holds a customer's identity, purse, mood, standing and links to a template and trading profiles.
 * The class's methods share these fields: PrepareToShow settles mood and gold for the time away,
 * the experiencePoints setter recomputes the level that scales the purse, and Validate mends the
 * record. The template is looked up on first use, so NPCDatabase.Init must have run by then.
 */
namespace Brindlemark.Game.Model.Trading;

/// <summary>A customer whom the shop knows: saved with the game, changed by every visit and deal.</summary>
public sealed partial class NPC
{
    /// <summary>The template's own for a particular person, a fresh one for a customer of a generic kind.</summary>
    public string UID = "";
    public string name = "";
    public string knownName = "";
    public bool isIntroduced;
    public string templateName = "";
    public string templateUID = "";
    public Gender gender;
    [Saved] private string _spriteName = "";
    /// <summary>
    /// Change it through experiencePoints, which limits the step and recomputes the level; a direct
    /// write leaves a level already worked out as it was.
    /// </summary>
    [Saved] private long _experiencePoints;
    public long appearanceCount;
    public long gold;
    public int tradeCount;
    public bool inceaseItemListLevelWithNPCLevel = true;

    /// <summary>Bounds of the purse for each level.</summary>
    public long minGold = 100;
    /// <summary>
    /// PrepareToShow applies this bound after minGold, so a smaller value here would win; Validate
    /// raises it to at least minGold.
    /// </summary>
    public long maxGold = 100;

    /// <summary>Gold regained for each hour and level.</summary>
    public float incomeGold = 10;
    [Saved] private int _mood = 50;
    public int baseMood;
    [Saved] private int _moodCycleLength = 86400;
    [Saved] private int _personality;
    public string SocialStatusGUID = "";
    public SocialStatusEnum socialStatus;
    public float tradingTolerance = 0.05f;
    public int discretion;
    public int goodwill;

    /// <summary>Game-clock seconds; 0 means never.</summary>
    public long lastVisitTime;
    public long nextVisitTime;
    public bool isActive;
    /// <summary>
    /// isSeller counts these entries, while the wares come from sellingProfiles, which
    /// ResolveProfiles fills.
    /// </summary>
    public List<string> sellTradingProfiles = [];
    public List<string> buyTradingProfiles = [];

    private NPCTemplate? _template;

    public NPC()
    {
    }

    public NPC(
        string uid, string templateName, Gender gender, string name, string knownName, Sprite? portrait,
        int personality, int moodCycleLength)
    {
        UID = uid;
        this.templateName = templateName;
        this.gender = gender;
        this.name = name;
        this.knownName = knownName;
        // Both fields are set directly, which asks nothing of the catalogue; the npcPortrait
        // setter reads NPCDatabase.instance.
        _npcPortrait = portrait;
        _spriteName = Sprites.NameOf(portrait);
        _personality = personality;
        _moodCycleLength = moodCycleLength;
        isIntroduced = name == knownName;
    }

    public string displayName => isIntroduced ? name : knownName;

    public NPCTemplate? template
    {
        get
        {
            // The uid goes before the name. A miss is not kept, so the next read searches again.
            _template ??= NPCDatabase.GetNPCTemplateByUID(templateUID)
                ?? NPCDatabase.GetNPCTemplateByName(templateName);
            // The constructor sets only the template's name; with the uid stored as well, a later
            // lookup no longer hangs on that name.
            if (_template is not null && string.IsNullOrEmpty(templateUID))
                templateUID = _template.UID;
            return _template;
        }
    }

    public string lastVisitRelativeTime => lastVisitTime == 0
        ? "Never"
        : BrindlemarkUtils.SecondsToTimeString((int)(BrindlemarkUtils.currentTimeInSeconds - lastVisitTime));

    /// <summary>From 0 to 100.</summary>
    public int mood
    {
        get => _mood;
        set => _mood = Math.Clamp(value, 0, 100);
    }

    /// <summary>Seconds away after which the mood is back at <see cref="baseMood"/>.</summary>
    public int moodCycleLength
    {
        // A negative length becomes an hour on reading and is stored so; 0 stays, and
        // PrepareToShow then never resets the mood.
        get => _moodCycleLength < 0 ? _moodCycleLength = 3600 : _moodCycleLength;
        set => _moodCycleLength = value;
    }

    /// <summary>
    /// Each point away from baseMood is one percent: a mood of 80 over a base of 50 gives 1.3. The
    /// floor of 0 matters when baseMood, which is not clamped, lies more than 100 above the mood.
    /// </summary>
    public float moodMultiplier => Math.Max(0, 1 + (mood - baseMood) * 0.01f);

    public MoodRange moodRange => HagglingSystem.GetMood(mood);

    public GoodwillRange goodwillRange => HagglingSystem.GetGoodwill(goodwill);

    public Personality personality => HagglingSystem.GetPersonality(_personality);

    /// <summary>
    /// The guid wins over the enum, so change the status with SetSocialStatus, which sets both.
    /// </summary>
    public SocialStatus standing => string.IsNullOrEmpty(SocialStatusGUID)
        ? HagglingSystem.GetSocial(socialStatus)
        : HagglingSystem.GetSocial(SocialStatusGUID);

    public void PickANewName() => name = knownName = NPCNameDatabase.GetName(gender, socialStatus);

    public void SetSocialStatus(SocialStatusEnum status)
    {
        socialStatus = status;
        SocialStatusGUID = HagglingSystem.GetSocial(status).guid;
    }
}
