using Brindlemark.Game.Ui.Crafters;

namespace Brindlemark.Game.Model.Crafting;

/// <summary>One hired crafter: who they are, what they have learned and made, and the job in hand.</summary>
public sealed partial class CrafterData : IGameEffectTarget, ISkillLearner, IPerkLearner, IGameUnit
{
    public const string CRAFTER_RESOURCE_FOLDER = "CrafterTemplates";

    private const string LAST_ID_PREFERENCE = "CrafterID";
    private const int FIRST_QUALITY_CAP = 19;

    /// <summary>With the skill's name. The queue, <c>NPCPanelManager</c>, reckons anew who comes.</summary>
    public static Action<CrafterData, string>? OnCrafterLearnsSkill;

    /// <summary>With the item made and how many of it; heard by <see cref="MissionEvents"/>.</summary>
    public static Action<CrafterData, ItemInstance, int>? OnCrafterRequestCompleted;

    public string crafterId = "";
    public string crafterTemplateUID = "";
    public string crafterName = "";
    public int avatarSpriteId;
    public int silhouetteId;
    [Saved] private Pronouns _pronouns = Pronouns.defaultPronouns;
    [Saved] private int _lastIdleTimeCommenced = -1;
    [Saved] private int _accumulatedIdleTime;
    [Saved] private List<SkillAcquiredDetails> _skills = [];
    [Saved] private List<PerkAcquiredDetails> _perks = [];

    /// <summary>The game-clock second at which each level was claimed, from level 1 on.</summary>
    public List<int> crafterLevelAcquired = [];

    public int hireTimeSeconds;
    [Saved] private float _learningPointsPerLevel = 1;
    public int videoHastesUsed;
    public long craftedGoodsProducedValue;
    public long countCraftedItems;
    public long countIngredientsUsed;
    public long secondsOfHastes;
    public long secondsOfCrafting;
    public int NPCArrivalFrequencyBoost = 5;

    /// <summary>How many of this crafter's goods get onto a customer's buying list.</summary>
    public int NPCItemAllureCount = 1;

    public int NPCWealthBoost;
    public string crafterRank = "Apprentice";
    public int maxQualityAllowed = FIRST_QUALITY_CAP;
    [Saved] private long _experience;
    [Saved] private int _lastLevel = 1;
    [Saved] private List<CrafterTemplateHistory> _crafterTemplateHistory = [];
    [Saved] private CraftingRequest _currentCraftingRequest = new();
    [Saved] private float _craftPoints;
    public int itemsCrafted;
    public List<EquipmentSlotItem> equipmentSlots = [];

    /// <summary>Where the list of known items was last scrolled to.</summary>
    public float lastKnownItemsTop;

    public List<ActiveEffect> activeEffects = [];

    private CrafterTemplate? cachedTemplate;

    public CrafterData()
    {
    }

    public CrafterData(string professionUID, string name)
    {
        crafterTemplateUID = professionUID;
        crafterName = name;
        if (crafterTemplate.crafterName == "")
            Log.Error("CrafterData: No templateName provided!");
        crafterId = TakeFreeId(crafterTemplate.crafterName);
        hireTimeSeconds = BrindlemarkUtils.currentTimeInSeconds;
        crafterLevelAcquired = [hireTimeSeconds];
        equipmentSlots =
            [.. Enum.GetValues<EquipmentSlotType>().Select(slot => new EquipmentSlotItem { slotType = slot })];
        _currentCraftingRequest.crafterId = crafterId;
        AddStartingRank(1);
    }

    public string name => crafterName;

    public string uniqueId => crafterId;

    public string equipperName => crafterName;

    public Sprite? sprite => AvatarDatabase.instance.avatarSprites.ElementAtOrDefault(avatarSpriteId);

    public Pronouns pronouns
    {
        get => _pronouns ??= Pronouns.defaultPronouns;
        set => _pronouns = value;
    }

    /// <summary>
    /// One whose profession this edition lacks works in the first one, and keeps the old uid in the save.
    /// </summary>
    public CrafterTemplate crafterTemplate =>
        cachedTemplate ??= FindProfession() ?? CrafterDatabase.instance.crafterTemplates[0];

    public float utilization => 0.5f;

    public List<ItemQuantity> accessableInventory => PlayerData.instance.inventory;

    public int highestValueCraftableItem => crafterTemplate.craftableItems
        .Where(template => template.itemLevel <= lastLevel)
        .Select(template => template.itemPrice)
        .DefaultIfEmpty()
        .Max();

    public void Refresh() => Crafter.RefreshCrafterById?.Invoke(crafterId);

    private CrafterTemplate? FindProfession()
    {
        var profession = CrafterDatabase.GetCrafterTemplateByUID(crafterTemplateUID)
            ?? CrafterDatabase.GetCrafterTemplateByName(crafterName);
        if (profession is null)
            Log.Warning($"Unable to locate a template in the crafter database with the uid of '{crafterTemplateUID}'");
        else
            crafterTemplateUID = profession.uid;
        return profession;
    }

    /// <summary>
    /// The counter belongs to the device, so a game from another one may hold the next numbers already.
    /// </summary>
    private static string TakeFreeId(string profession)
    {
        var number = Preferences.GetInt(LAST_ID_PREFERENCE, 1) + 1;
        while (PlayerData.instance?.crafters.Exists(other => other.crafterId == $"{profession}_{number}") == true)
            number++;
        Preferences.SetInt(LAST_ID_PREFERENCE, number);
        return $"{profession}_{number}";
    }
}
