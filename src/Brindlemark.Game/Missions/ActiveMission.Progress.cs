/*
 * Measures how far a mission has come and moves its status to match. progressCount works out the
 * figure afresh on each read, from the live game and the AtAcceptance fields, which must therefore
 * be recorded when the mission is accepted. AssessProgress compares that figure with the goal and
 * is the one that writes missionStatus here.
 */
namespace Brindlemark.Game.Missions;

// Progress is a counter of the live game minus what it read when the mission was accepted.
public sealed partial class ActiveMission
{
    /// <summary>
    /// Named from the customer's side: the NPC buys, so the player sells.
    /// </summary>
    public bool isNPCBuyingMission => missionType is MissionType.SellSpecificItemToNPC or MissionType.SellXItemsToNPC;
    public bool isNPCSellingMission => missionType is MissionType.BuyXItemsFromNPC;

    /// <summary>
    /// A difference beyond the range of int is clamped to its limit and does not wrap round. The
    /// result is negative when a counter now reads less than at acceptance: 4 heroes then and 3 now
    /// give -1. ItemRecovery has no starting value and is simply 1 while the item is held,
    /// otherwise 0.
    /// </summary>
    public int progressCount => int.CreateSaturating(missionType switch
    {
        MissionType.Exploration or MissionType.EscortMission =>
            game.GetWorldLocationVictoryCount(worldLocationUID) - targetLocationVictoryCountAtAcceptance,
        MissionType.SpecificItemCrafting => history.craftedCount - targetItemCraftedCountAtAcceptance,
        MissionType.Bounty => game.countMOBTemplateKills(mobTemplateUID) - targetMOBsKilledCountAtAcceptance,
        MissionType.ItemRecovery => game.inventory.Exists(HoldsTargetItem) ? 1 : 0,
        MissionType.SellXItemsToNPC => game.numberOfItemsSoldToNPCs - totalItemsSoldToNPCCountAtAcceptance,
        MissionType.MissingPerson => searchRedirectCounter - progressCountAtAcceptance,
        MissionType.SellXItemsInShop => game.numberOfItemsSoldInShop - totalItemsSoldInShopAtAcceptance,
        MissionType.SellYGoldWorthOfItemsInShop => game.shopRevenue - totalShopRevenueAtAcceptance,
        MissionType.BuyXItemsFromNPC => game.numberOfItemsBoughtFromNPCs - totalItemsPurchasedFromNPCCountAtAcceptance,
        MissionType.SellSpecificItemToNPC => history.soldToNPCCount - targetItemSoldToNPCCountAtAcceptance,
        MissionType.FindXItemsInLoot => history.foundCount - targetItemFoundCountAtAcceptance,
        MissionType.FindXGoldOfItemsInLoot => history.foundValue - targetItemFoundValueAtAcceptance,
        MissionType.HireCrafter => game.crafterCount - targetCrafterCountAtAcceptance,
        MissionType.HireHero => game.heroCount - targetHeroCountAtAcceptance,
        MissionType.IncreaseAverageCrafterLevel => game.averageCrafterLevel - targetCrafterAverageLevelAtAcceptance,
        MissionType.IncreaseAverageHeroLevel => game.heroAverageLevel - targetHeroAverageLevelAtAcceptance,
        MissionType.IncreaseMinCrafterLevel => game.minCrafterLevel - targetCrafterMinLevelAtAcceptance,
        MissionType.IncreaseMinHeroLevel => game.heroMinLevel - targetHeroMinLevelAtAcceptance,
        MissionType.IncreaseMaxHeroLevel => game.heroMaxLevel - targetHeroMaxLevelAtAcceptance,
        MissionType.IncreaseMaxCrafterLevel => game.maxCrafterLevel - targetCrafterMaxLevelAtAcceptance,
        MissionType.IncreaseCrafterDepth => game.crafterProfessionDepth - targetCrafterDepthAtAcceptance,
        MissionType.IncreaseHeroDepth => game.heroClassDepth - targetHeroDepthAtAcceptance,
        MissionType.BuySpecificItemFromNPC =>
            history.purchasedFromNPCCount - targetItemPurchasedFromNPCCountAtAcceptance,
        _ => 0,
    });

    private static PlayerData game => PlayerData.instance;
    private ItemTemplateHistory history => game.GetItemTemplateHistoryByUID(itemTemplateUID);

    /// <summary>
    /// Completes an accepted mission that has reached its goal; some kinds fall back when it slips away.
    /// </summary>
    public void AssessProgress()
    {
        // For BuySpecificItemFromNPC progress is counted above, but its status is never changed
        // here.
        if (missionStatus == MissionStatus.Not_Accepted || missionType == MissionType.BuySpecificItemFromNPC)
            return;

        var progress = progressCount;
        // The first matching arm wins. MissingPerson is reached at zero: with 5 at acceptance, a
        // counter of 3 gives -2 and is not enough, while 5 gives 0 and is. A shop mission for 10
        // items that stands at 4 keeps its status, and only exactly 0 sends it back. The arm with
        // ">=" depends on the order of the enum, so moving a member across HireCrafter changes
        // whether its missions can fall back.
        var (isReached, fallsBack) = missionType switch
        {
            MissionType.Exploration or MissionType.EscortMission => (progress != 0, true),
            MissionType.ItemRecovery => (progress > 0, false),
            MissionType.MissingPerson => (progress >= 0, true),
            MissionType.SellXItemsInShop or MissionType.SellYGoldWorthOfItemsInShop =>
                (progress >= quantity, progress == 0),
            >= MissionType.HireCrafter => (progress >= quantity, false),
            _ => (progress >= quantity, true),
        };
        // Other kinds complete only from In_Progress, but ItemRecovery does so from any status
        // that gets past the check at the top.
        if (isReached && (missionStatus == MissionStatus.In_Progress || missionType == MissionType.ItemRecovery))
            missionStatus = MissionStatus.Complete;
        else if (!isReached && fallsBack)
            missionStatus = MissionStatus.In_Progress;
    }

    /// <summary>
    /// Compares the id of the single item, not its template, so another item of the same sort does
    /// not count; nor does a slot whose quantity is down to zero.
    /// </summary>
    private bool HoldsTargetItem(ItemQuantity slot) =>
        slot.quantity > 0 && slot.itemDetails.uniqueItemInstanceId == itemInstanceUID;
}
