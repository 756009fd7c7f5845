using static Brindlemark.Game.Model.Missions.MissionType;

namespace Brindlemark.Game.Model.Missions;

// Progress is a counter of the live game minus what it read when the mission was accepted.
public sealed partial class ActiveMission
{
    public bool isNPCBuyingMission => missionType is SellSpecificItemToNPC or SellXItemsToNPC;
    public bool isNPCSellingMission => missionType is BuyXItemsFromNPC;

    /// <summary>For a missing person it counts up to 0, from minus the searches needed.</summary>
    public int progressCount => counter is var (now, baseline) ? int.CreateSaturating(now - baseline) : 0;

    /// <summary>From 0 to 1.</summary>
    public float progressShare => isOffered ? 0 : isComplete ? 1 : Maths.Clamp01(missionType == MissingPerson
        ? (float)searchRedirectCounter / Math.Max(1, progressCountAtAcceptance)
        : (float)progressCount / Math.Max(1, quantity));

    private static PlayerData game => PlayerData.instance;
    private ItemTemplateHistory history => game.GetItemTemplateHistoryByUID(itemTemplateUID);

    private (long Now, long Baseline) counter => missionType switch
    {
        Exploration or EscortMission =>
            (game.GetWorldLocationVictoryCount(worldLocationUID), targetLocationVictoryCountAtAcceptance),
        Bounty => (game.countMOBTemplateKills(mobTemplateUID), targetMOBsKilledCountAtAcceptance),
        ItemRecovery => (game.inventory.Exists(HoldsTargetItem) ? 1 : 0, 0),
        MissingPerson => (searchRedirectCounter, progressCountAtAcceptance),
        FindXItemsInLoot => (history.foundCount, targetItemFoundCountAtAcceptance),
        FindXGoldOfItemsInLoot => (history.foundValue, targetItemFoundValueAtAcceptance),

        SpecificItemCrafting => (history.craftedCount, targetItemCraftedCountAtAcceptance),
        SellXItemsToNPC => (game.numberOfItemsSoldToNPCs, totalItemsSoldToNPCCountAtAcceptance),
        SellSpecificItemToNPC => (history.soldToNPCCount, targetItemSoldToNPCCountAtAcceptance),
        SellXItemsInShop => (game.numberOfItemsSoldInShop, totalItemsSoldInShopAtAcceptance),
        SellYGoldWorthOfItemsInShop => (game.shopRevenue, totalShopRevenueAtAcceptance),
        BuyXItemsFromNPC => (game.numberOfItemsBoughtFromNPCs, totalItemsPurchasedFromNPCCountAtAcceptance),
        BuySpecificItemFromNPC => (history.purchasedFromNPCCount, targetItemPurchasedFromNPCCountAtAcceptance),

        HireCrafter => (game.crafterCount, targetCrafterCountAtAcceptance),
        HireHero => (game.heroCount, targetHeroCountAtAcceptance),
        IncreaseAverageCrafterLevel => (game.averageCrafterLevel, targetCrafterAverageLevelAtAcceptance),
        IncreaseAverageHeroLevel => (game.heroAverageLevel, targetHeroAverageLevelAtAcceptance),
        IncreaseMinCrafterLevel => (game.minCrafterLevel, targetCrafterMinLevelAtAcceptance),
        IncreaseMinHeroLevel => (game.heroMinLevel, targetHeroMinLevelAtAcceptance),
        IncreaseMaxHeroLevel => (game.heroMaxLevel, targetHeroMaxLevelAtAcceptance),
        IncreaseMaxCrafterLevel => (game.maxCrafterLevel, targetCrafterMaxLevelAtAcceptance),
        IncreaseCrafterDepth => (game.crafterProfessionDepth, targetCrafterDepthAtAcceptance),
        IncreaseHeroDepth => (game.heroClassDepth, targetHeroDepthAtAcceptance),
        _ => UnknownCounter(),
    };

    /// <summary>
    /// Completes an accepted mission that has reached its goal; some kinds fall back when it slips away.
    /// </summary>
    public void AssessProgress()
    {
        KeepWithinLastLevel();
        if (isOffered)
            return;
        if (missionType is < Exploration or >= BuySpecificItemFromNPC)
        {
            Log.Warning($"Unsupported type '{missionType}' detected!");
            return;
        }

        var progress = progressCount;
        var (isReached, fallsBack) = missionType switch
        {
            // Below 0 when the place has left the map and taken its victories along.
            Exploration or EscortMission => (progress > 0, progress == 0),
            ItemRecovery => (progress > 0, false),
            MissingPerson => (progress >= 0, true),
            SellXItemsInShop or SellYGoldWorthOfItemsInShop => (progress >= quantity, progress == 0),
            >= HireCrafter => (progress >= quantity, false),
            _ => (progress >= quantity, true),
        };
        if (isReached && (missionStatus == MissionStatus.In_Progress || missionType == ItemRecovery))
            missionStatus = MissionStatus.Complete;
        else if (!isReached && fallsBack)
            missionStatus = MissionStatus.In_Progress;
    }

    private bool HoldsTargetItem(ItemQuantity slot) =>
        slot.quantity > 0 && slot.itemDetails.uniqueItemInstanceId == itemInstanceUID;

    private (long, long) UnknownCounter()
    {
        Log.Error($"UNKNOWN MISSION TYPE '{missionType}'");
        return (progressCountAtAcceptance, progressCountAtAcceptance);
    }
}
