namespace Brindlemark.Game.Save;

/// <summary>
/// The live game and root of the saved one. The order of its fields is the order of keys in the file.
/// </summary>
public sealed partial class PlayerData : SaveGame
{
    public const string SAVEDESCRIPTION_DEVICE_PREFIX = "Device:";
    public const string SAVEDESCRIPTION_VER_PREFIX = "b.";

    public static PlayerData instance = null!;

    [Saved] private long _gold;
    [Saved] private long _previousGold;
    [Saved] private long _newGoldAmount;
    [Saved] private long _lastGoldChange;
    public int gameEventId;
    public long tradingReputation;
    [Saved] private long _generalReputation;
    public long numberOfTrades;
    public float averageHaggleScore;
    public List<GlobalBoostInstance> globalBoosts = [];
    [Saved] private long _numberOfQuests;
    [Saved] private long _numberOfQuestSteps;
    public long rewardedAdCount;
    public int secondsUntilNextShow;          // of play, while the street players rest
    public int missionsCompleted;
    public int missionsAbandoned;
    [Saved] private long _numberOfCombats;
    [Saved] private long _numberOfExpeditions;
    public long numberOfHastenedExpeditions;
    public long numberOfVictories;
    public long numberOfDefeats;
    public long _shopRevenue;
    public int shopOwnedSlots = 4;
    public int inventoryOwnedSlots = 8;
    public float npcDatabaseVersion;
    public List<ItemQuantity> storage = [];   // what did not fit into the inventory
    public List<ItemQuantity> inventory = []; // one entry per owned slot, free ones included
    public List<CrafterData> crafters = [];
    public List<ShopInventoryData> shopInventory = [];
    public List<HeroData> heroes = [];
    public List<ExpeditionData> activeExpeditions = [];
    public List<ActiveMission> activeMissions = [];
    public List<NPC> npcs = [];
    public List<ItemInstance> openingContainers = []; // handed to a crafter to be opened
    public List<UniqueItemTracking> uniqueItemsBeingTracked = [];
    public List<StoryLocationData> storyLocationOverrides = [];
    public List<AchievementAttainment> achievements = [];
    public List<WorldLocationExplored> locationsExplored = [];
    public List<string> completedQuests = [];
    public List<TutorialState> tutorialStatuses = [];
    public List<ItemTemplateHistory> itemTemplateHistory = [];
    public List<MOBTemplateHistory> mobTemplateHistory = [];
    [Saved] private List<ItemQuantity> containedItems = []; // each entry tagged with its container's id
    public string mostRecentWorldLocationUID = "";

    [NotSaved] public int highestDefeatedMOBLevel = 1;
    [NotSaved] public int numberDefeatedMOBS;

    public static bool isDebugging => GameManager.isDebugging;

    /// <summary>Makes every list that is absent.</summary>
    public void VariableInit()
    {
        globalBoosts ??= [];
        inventory ??= [];
        storage ??= [];
        crafters ??= [];
        heroes ??= [];
        shopInventory ??= [];
        activeExpeditions ??= [];
        npcs ??= [];
        activeMissions ??= [];
        locationsExplored ??= [];
        completedQuests ??= [];
        tutorialStatuses ??= [];
        itemTemplateHistory ??= [];
        mobTemplateHistory ??= [];
        openingContainers ??= [];
        uniqueItemsBeingTracked ??= [];
        containedItems ??= [];
        storyLocationOverrides ??= [];
        achievements ??= [];
    }

    /// <summary>A look-up over a saved list, in which the first record of a key wins.</summary>
    private static Dictionary<string, T> IndexBy<T>(List<T> records, Func<T, string> key)
    {
        var index = new Dictionary<string, T>(records.Count);
        foreach (var record in records)
            index.TryAdd(key(record), record);
        return index;
    }
}
