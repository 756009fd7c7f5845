/*
 * Carries one mission's state in plain fields. A mission definition creates it and fills the
 * targets its kind needs, leaving the rest at their defaults. MissionDefinition.Offer then adds
 * the uid, creation time, reward and texts, and puts it in the player's activeMissions.
 * Definitions search that list to limit missions of a kind and to avoid repeated targets or
 * wordings.
 */
namespace Brindlemark.Game.Model.Missions;

/// <summary>A mission on offer or under way, with the counters as they stood when it was accepted.</summary>
public sealed partial class ActiveMission
{
    /// <summary>
    /// Empty until MissionDefinition.Offer gives it a new GUID; one set beforehand is kept. The
    /// reward gets the same uid.
    /// </summary>
    public string missionUID = "";
    public MissionType missionType;
    public MissionStatus missionStatus;
    public string completingEventType = "";
    public string worldLocationUID = "";
    public string mobTemplateUID = "";
    public string itemTemplateUID = "";
    public string locateNPCUID = "";
    public string missingPersonName = "";
    public string giverNPCUID = "";
    /// <summary>
    /// HireCrafterOrHeroMissionDefinition looks for its two focus values here, so one open mission
    /// with either of them blocks the next.
    /// </summary>
    public string missionFocusType = "";
    public int searchRedirectCounter;
    public int quantity;
    public int quality = -1;
    public int reputationGain = 1;
    public int reputationLoss = 10;
    public int expirySeconds = 3600;
    public int deadlineSeconds;
    public long missionCreatedAtGameSeconds;
    public long missionAcceptedAtGameSeconds;
    public int missionLevel;
    public string missionName = "";
    public int npcItemTransactionCount;
    public long npcItemTransactionValue;
    public long progressCountAtAcceptance = -1;   // for a missing person: the searches needed
    public string itemInstanceUID = "";
    public ItemInstance? missionTargetItem;
    public string description = "";
    /// <summary>
    /// A kind may set its own before the offer. Offer creates an empty one only when this is null,
    /// so a drawn reward has an object to fill.
    /// </summary>
    public MissionReward? reward;
    public List<MissionActorDetails> missionActorDetails = [];
    public bool acceptanceDeferred;
    public int targetHeroCountAtAcceptance;
    public int targetCrafterCountAtAcceptance;
    public int targetHeroAverageLevelAtAcceptance;
    public int targetHeroMinLevelAtAcceptance;
    public int targetHeroMaxLevelAtAcceptance;
    public int targetHeroDepthAtAcceptance;
    public int targetCrafterAverageLevelAtAcceptance;
    public int targetCrafterMinLevelAtAcceptance;
    public int targetCrafterMaxLevelAtAcceptance;
    public int targetCrafterDepthAtAcceptance;
    /// <summary>
    /// No count can be -1, so an unfilled field differs from a true count of 0.
    /// </summary>
    public long targetLocationVictoryCountAtAcceptance = -1;
    public long targetItemCraftedCountAtAcceptance = -1;
    public long targetItemCraftedValueAtAcceptance = -1;
    public long targetItemFoundCountAtAcceptance = -1;
    public long targetItemFoundValueAtAcceptance = -1;
    public long targetItemSoldToNPCCountAtAcceptance = -1;
    public long targetItemSoldToNPCValueAtAcceptance = -1;
    public long targetItemPurchasedFromNPCCountAtAcceptance = -1;
    public long targetItemPurchasedFromNPCValueAtAcceptance = -1;
    public long totalItemsPurchasedFromNPCCountAtAcceptance = -1;
    public long targetItemSoldInShopCountAtAcceptance = -1;
    public long targetItemSoldInShopValueAtAcceptance = -1;
    public long targetMOBsKilledCountAtAcceptance = -1;
    public long totalItemsSoldToNPCCountAtAcceptance = -1;
    public long totalItemsSoldToNPCValueAtAcceptance = -1;
    public long totalItemsSoldInShopAtAcceptance = -1;
    public long totalShopRevenueAtAcceptance = -1;
    /// <summary>
    /// Compared together with description, to spot a wording that already hangs on the board.
    /// </summary>
    public string missionDefinitionUID = "";
    public int itemsToRemoveFromInventory;
    public List<string> excludedLocationsUIDs = [];

    /// <summary>
    /// Deferring silences only an offer that is not yet accepted; a completed mission alerts
    /// regardless.
    /// </summary>
    public bool showAlertIndicator =>
        missionStatus == MissionStatus.Complete || (missionStatus == MissionStatus.Not_Accepted && !acceptanceDeferred);
}
