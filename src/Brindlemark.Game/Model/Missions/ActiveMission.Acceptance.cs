/*
 * Starts a mission by recording what the game's counters read at that moment, so that progress can
 * later be measured as a difference. AcceptMission first trims the quantity, then changes the
 * status, clears the participants and stores the readings through NoteItem, NoteTrade and
 * NoteStaff. The baseline for the mission's own goal comes last. The three status properties read
 * the same missionStatus that AcceptMission and AssessProgress set.
 */
namespace Brindlemark.Game.Model.Missions;

public sealed partial class ActiveMission
{
    /// <summary>
    /// Marks a counter that was not read, which a real reading of 0 could not do.
    /// </summary>
    private const long NOT_TAKEN = -1;

    public bool isOffered => missionStatus == MissionStatus.Not_Accepted;
    /// <summary>
    /// An updated mission counts as under way just like one in progress.
    /// </summary>
    public bool isUnderWay => missionStatus is MissionStatus.In_Progress or MissionStatus.Updated;
    public bool isComplete => missionStatus == MissionStatus.Complete;

    /// <summary>
    /// Notes the game's counters, so that only what happens from now on counts. So it is with the participants: who
    /// made such a thing while the offer hung on the board has not helped.
    /// </summary>
    public void AcceptMission()
    {
        // Must come before the status changes: while the mission is on offer the levels left are
        // taken from the live count, afterwards from a baseline that is not stored yet. With last
        // level 50, a count of 48 and a quantity of 5, the quantity becomes 2.
        KeepWithinLastLevel();
        (missionStatus, missionAcceptedAtGameSeconds) = (MissionStatus.In_Progress, game.secondsElapsed);
        missionActorDetails.Clear();
        targetLocationVictoryCountAtAcceptance =
            worldLocationUID.Length > 0 ? game.GetWorldLocationVictoryCount(worldLocationUID) : NOT_TAKEN;
        targetMOBsKilledCountAtAcceptance =
            mobTemplateUID.Length > 0 ? game.countMOBTemplateKills(mobTemplateUID) : NOT_TAKEN;
        // The history is looked up only when an item template is set; null makes NoteItem mark all
        // its counters as not taken.
        NoteItem(itemTemplateUID.Length > 0 ? history : null);
        NoteTrade();
        NoteStaff();
        // Comes after the other readings because a goal's Baseline receives this mission and may
        // read them. Goals without one start from their present count.
        progressCountAtAcceptance =
            missionType == MissionType.ItemRecovery ? NOT_TAKEN : (goal.Baseline ?? goal.Count)(this);
    }

    /// <summary>
    /// Writes all the fields even for null, so no reading from before stays behind.
    /// </summary>
    private void NoteItem(ItemTemplateHistory? item)
    {
        targetItemCraftedCountAtAcceptance = item?.craftedCount ?? NOT_TAKEN;
        targetItemCraftedValueAtAcceptance = item?.craftedValue ?? NOT_TAKEN;
        targetItemFoundCountAtAcceptance = item?.foundCount ?? NOT_TAKEN;
        targetItemFoundValueAtAcceptance = item?.foundValue ?? NOT_TAKEN;
        targetItemSoldToNPCCountAtAcceptance = item?.soldToNPCCount ?? NOT_TAKEN;
        targetItemSoldToNPCValueAtAcceptance = item?.soldToNPCValue ?? NOT_TAKEN;
        targetItemSoldInShopCountAtAcceptance = item?.soldInShopCount ?? NOT_TAKEN;
        targetItemSoldInShopValueAtAcceptance = item?.soldInShopValue ?? NOT_TAKEN;
        targetItemPurchasedFromNPCCountAtAcceptance = item?.purchasedFromNPCCount ?? NOT_TAKEN;
        targetItemPurchasedFromNPCValueAtAcceptance = item?.purchasedFromNPCValue ?? NOT_TAKEN;
    }

    /// <summary>
    /// These are totals for the whole game and not for one item, so they are noted whatever the
    /// mission type is.
    /// </summary>
    private void NoteTrade()
    {
        totalItemsSoldToNPCCountAtAcceptance = game.numberOfItemsSoldToNPCs;
        totalItemsSoldToNPCValueAtAcceptance = game.valueOfItemsSoldToNPCs;
        totalItemsSoldInShopAtAcceptance = game.numberOfItemsSoldInShop;
        totalShopRevenueAtAcceptance = game.shopRevenue;
        totalItemsPurchasedFromNPCCountAtAcceptance = game.numberOfItemsBoughtFromNPCs;
    }

    private void NoteStaff()
    {
        targetCrafterCountAtAcceptance = game.crafterCount;
        targetCrafterAverageLevelAtAcceptance = game.averageCrafterLevel;
        targetCrafterMinLevelAtAcceptance = game.minCrafterLevel;
        targetCrafterMaxLevelAtAcceptance = game.maxCrafterLevel;
        targetCrafterDepthAtAcceptance = game.crafterProfessionDepth;
        targetHeroCountAtAcceptance = game.heroCount;
        targetHeroAverageLevelAtAcceptance = game.heroAverageLevel;
        targetHeroMinLevelAtAcceptance = game.heroMinLevel;
        targetHeroMaxLevelAtAcceptance = game.heroMaxLevel;
        targetHeroDepthAtAcceptance = game.heroClassDepth;
    }
}
