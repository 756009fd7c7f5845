namespace Brindlemark.Game.Model.Skills;

/// <summary>A skill that a hero or a crafter can learn: what it costs, what it needs and what it acts on.</summary>
[ContentFolder("abilities/skills")]
public partial class LearnableSkill : Asset
{
    public const string NOT_ENOUGH_GOLD = "Not enough gold";
    public const string SKILLNAME_DUAL_WIELD = "Dual Wield";
    public const string SKILLNAME_SNEAK = "Sneak";
    public const string SKILLUID_DUAL_WIELD = "1da3a8a8-b4a2-4c70-9a36-9e362547af99";
    public const string SKILLUID_DUAL_ADEPT = "711617c0-8fb0-43cb-a217-0ad7aa190a02";
    public const string SKILLUID_DUAL_MASTER = "3289f351-5476-4a1f-b82b-f8e368480434";
    public const string SKILLUID_LIGHT_ARMOR_UID = "312deae7-24f4-4e32-917c-c8d5ffe76559";
    public const string SKILLUID_MEDIUM_ARMOR_UID = "4b008c96-eec8-4d7e-9936-72b60849788f";
    public const string SKILLUID_HEAVY_ARMOR_UID = "3f690502-2ad9-4d2c-87bb-3590a83f44c2";
    public const string SKILLUID_ASSAULT_ARMOR_UID = "5eb00455-c231-4503-8b41-e129431fe5d6";

    /// <summary>The floating-text icon that announces a disarmed trap.</summary>
    protected const int TRAP_DISARMED_SPRITE = 8;

    /// <summary>Tells in the log when it is applied to a job.</summary>
    public bool debugSkill;
    public string uid = "";

    /// <summary>Nobody learns this one: through it a running global boost enters a crafting request.</summary>
    public bool globalBoostSkill;

    /// <summary>What players read, and what other records call it. It must be the record's name.</summary>
    public string skillName = "";

    /// <summary>How many more perks its holder may choose.</summary>
    public int perkPointsBestowed;

    /// <summary>Skills of one group are ranks of the same thing, of which the best one counts.</summary>
    public string skillGroup = "";

    /// <summary>Its rank in the group, which decides which one is shown.</summary>
    public int skillGroupRank = 1;
    public DisplaySprite displaySprite = new();

    /// <summary>What it does, in a few words under its name: "+5 Accuracy".</summary>
    public string briefImpactSummary = "";

    /// <summary>The line under that. May hold %SKILLFACTOR%, like the next.</summary>
    public string shortDescription = "";

    /// <summary>The text of its card.</summary>
    public string longDescription = "";

    /// <summary>Keeps the codex silent about it.</summary>
    public bool hideFromGlossary;

    /// <summary>The skill's strength, in a unit that each kind fixes.</summary>
    public float skillFactor;

    /// <summary>What it gives at once.</summary>
    public GameAttributes baseAttributeBoost = new();

    /// <summary>What each level after the next one adds.</summary>
    public GameAttributes perLevelAttributeBoost = new();

    /// <summary>
    /// Told when it worked on a container. May hold %HERONAME%, %CRAFTERNAME%, %ITEMNAME%, %ITEMTEMPLATENAME% and
    /// %TRAPNAME%.
    /// </summary>
    public string skillAppliedToItemDescription = "";

    /// <summary>Told when it did not.</summary>
    public string skillNotAppliedToItemDescription = "";

    /// <summary>Has no effect.</summary>
    public bool isFinalizingCombatOnlySkill;

    /// <summary>
    /// What it acts on, with the next two. What makes work cheaper, quicker or dearer acts on everything while they are
    /// empty, and all else on nothing.
    /// </summary>
    public List<ItemType> itemTypes = [];
    public List<ItemTypeSubtypes> itemTypeAndSubtypes = [];
    public List<ItemTemplate> itemTemplates = [];

    /// <summary>The monsters that it helps against, with the next two.</summary>
    public List<MOBTemplateSize> mobTemplateSizes = [];
    public List<MOBTemplateClass> mobTemplateClasses = [];
    public List<MOBTemplate> mobTemplates = [];

    /// <summary>In learning points.</summary>
    public int skillCost = 1;

    public int skillGoldCost = 500;

    /// <summary>The level that it needs.</summary>
    public int minSkillHolderLevel = 1;

    /// <summary>What must be learned before.</summary>
    public List<LearnableSkill> preRequisiteSkills = [];

    private List<string> _followingSkills = [];
    private bool isInitialized;

    public string displayableShortDescription => WithSkillFactor(shortDescription);

    public string displayableLongDescription => WithSkillFactor(longDescription);

    /// <summary>The uids of the skills that have this one as a prerequisite.</summary>
    public List<string> followingSkills
    {
        get
        {
            Init();
            return _followingSkills;
        }
    }

    public void Init()
    {
        if (isInitialized || SkillDatabase.instance is not { } catalogue)
            return;
        _followingSkills = [.. catalogue.skills.Where(s => s.preRequisiteSkills.Contains(this)).Select(s => s.uid)];
        isInitialized = true;
    }

    /// <summary>Runs once the skill is recorded. A negative price means that it is applied anew, not bought.</summary>
    public virtual void OnSkillAcquired(ISkillLearner learner, long pricePaid)
    {
        AchievementManager.CheckAchievements?.Invoke(AchievementEvent.SkillLearned, uid);
        if (pricePaid < 0)
            return;
        AnalyticsUtils.RecordSkillLearned(
            learner is CrafterData ? AnalyticsUtils.SKILL_TYPE_CRAFTER : AnalyticsUtils.SKILL_TYPE_HERO,
            learner.learnerName, skillName, learner.learnerTemplateName, learner.skills.Count, pricePaid, skillCost,
            learner.learningLevel);
    }

    /// <summary>Three empty lists match no monster.</summary>
    public virtual bool MOBMeetsCriteria(MOBTemplate mob) =>
        mobTemplates.Contains(mob)
        || mobTemplateClasses.Contains(mob.mobTemplateClass)
        || mobTemplateSizes.Contains(mob.mobTemplateSize);

    /// <summary>Three empty lists match no item.</summary>
    public virtual bool ItemTemplateMeetsCriteria(ItemTemplate target) =>
        itemTemplates.Contains(target)
        || itemTypeAndSubtypes.Exists(pair => pair.ItemTemplateMatches(target))
        || itemTypes.Contains(target.itemType);

    /// <summary>The message for acting on an item; <paramref name="actorType"/> is the actor's placeholder.</summary>
    public string SkillAppliedToItemDescription(ItemInstance targetObject, string actorType, string actorName) =>
        FillItemMessage(skillAppliedToItemDescription, targetObject, targetObject.itemTemplateName)
            .Replace(actorType, Markup.Literal(actorName));

    /// <summary>A skill's chance to change the items offered as an effect's target; no kind takes it.</summary>
    public void ConfigureItemListDisplay(List<ChooseItemEntryData> entries, IGameEffectTarget target, GameEffect effect)
    {
    }

    /// <summary>The first mistake in the authored record, or an empty text.</summary>
    public virtual string Validate()
    {
        if (shortDescription == "" || longDescription == "")
            return $"No short description provided for skill '{name}'";
        if (briefImpactSummary == "")
            return $"No brief impact summary provided for skill '{name}'";
        if (skillName == "")
            return $"No skillName provided for skill '{name}'";
        return displaySprite.sprite is null ? $"No sprite provided for skill '{name}'" : "";
    }

    /// <summary>Fills in all but the actor, whose name the player typed and which therefore goes in last.</summary>
    protected static string FillItemMessage(string message, ItemInstance item, string templateName) =>
        message.Replace("{{", "{").Replace("}}", "}")
            .Replace("%ITEMNAME%", item.itemName)
            .Replace("%ITEMTEMPLATENAME%", templateName);

    /// <summary>Whether this is a listed container with traps that nobody has found yet.</summary>
    protected bool CanTryToDisarm(ItemInstance container) =>
        container.itemTemplate is { isContainer: true } template
        && container.trapConfiguration is not null
        && !container.isTrapsDetected
        && itemTemplates.Contains(template);

    private string WithSkillFactor(string text) => text.Replace("%SKILLFACTOR%", skillFactor.ToString("G7"));
}
