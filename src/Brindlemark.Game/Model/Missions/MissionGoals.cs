/*
 * Defines how progress is measured for each type of mission. Rows maps a type to a MissionGoal
 * whose functions read a live count and the baseline noted for the mission; progress is the
 * difference between them. Of is the way in for a type that may lack a row, since it falls back to
 * Unknown. Visit and Training build the rows that differ in little more than their counts, and the
 * small functions at the end serve as the rows' Subject and IsHelpedBy. MissionEvents asks
 * IsHelpedBy when a party comes home.
 */
using static Brindlemark.Game.Model.Missions.MissionType;

namespace Brindlemark.Game.Model.Missions;

/// <summary>The one table of the types of mission. A type without a row never completes, and is an error.</summary>
public static class MissionGoals
{
    /// <summary>
    /// These two become LastLevel in the training rows, crafters and heroes each having their own
    /// ceiling.
    /// </summary>
    private const int CRAFTERS = CrafterTemplate.CRAFTER_MAX_LEVEL;
    private const int HEROES = HeroClassDefinition.HERO_MAX_LEVEL;

    /// <summary>
    /// Its count is the very field that serves as the default baseline, so progress stays at 0: 7
    /// noted gives 7 - 7.
    /// </summary>
    private static readonly MissionGoal Unknown =
        new("Unknown", mission => mission.progressCountAtAcceptance) { IsOutOfReach = true };

    /// <summary>
    /// Two rows measure unusually. ItemRecovery has a baseline of 0 and needs 1, so having the item
    /// in the bags is the whole progress. MissingPerson needs 0: with one search to make it starts
    /// at 0 - 1 = -1 and is done at 1 - 1 = 0. A row that leaves out FallsBack gets Never, the
    /// enum's first member, so hiring and training missions stay complete when a count drops. The
    /// initializer assigns by index, so a second row for the same type would silently replace the
    /// first.
    /// </summary>
    public static IReadOnlyDictionary<MissionType, MissionGoal> Rows { get; } = new Dictionary<MissionType, MissionGoal>
    {
        [Exploration] = Visit("Exploration"),
        [SpecificItemCrafting] = new(
            "Crafting", mission => mission.history.craftedCount, mission => mission.targetItemCraftedCountAtAcceptance)
        {
            FallsBack = MissionFallBack.BelowGoal, Subject = Goods,
        },
        [Bounty] = new(
            "Bounty", mission => Game.countMOBTemplateKills(mission.mobTemplateUID),
            mission => mission.targetMOBsKilledCountAtAcceptance)
        {
            FallsBack = MissionFallBack.BelowGoal, Subject = mission => mission.mobTemplate,
            IsHelpedBy = (mission, trip, _) => trip.killedMOBTemplateUIDs.Contains(mission.mobTemplateUID),
        },
        [ItemRecovery] = new("Item Recovery", mission => mission.isTargetInBags ? 1 : 0, _ => 0)
        {
            Needed = 1, IsHelpedBy = HasWonThere, Subject = mission => mission.missionTargetItem,
            WordsWhenDone = "Item Recovered", WordsUntilThen = "Item not yet Recovered",
        },
        [SellXItemsToNPC] = new(
            "Selling", _ => Game.numberOfItemsSoldToNPCs, mission => mission.totalItemsSoldToNPCCountAtAcceptance)
        {
            FallsBack = MissionFallBack.BelowGoal, Customers = NPCTradingOperation.NPCisBuying,
        },
        [MissingPerson] = new(
            "Missing Person", mission => mission.searchRedirectCounter, mission => mission.progressCountAtAcceptance)
        {
            Needed = 0, FallsBack = MissionFallBack.BelowGoal, IsHelpedBy = HasWonThere,
            Subject = mission => mission.missingPerson, WordsWhenDone = "Located!", WordsUntilThen = "Searching...",
        },
        [EscortMission] = Visit("Escort"),
        [SellXItemsInShop] = new(
            "Shelf Sales", _ => Game.numberOfItemsSoldInShop, mission => mission.totalItemsSoldInShopAtAcceptance)
        {
            FallsBack = MissionFallBack.AtNothing,
        },
        [SellYGoldWorthOfItemsInShop] = new(
            "Shelf Sales", _ => Game.shopRevenue, mission => mission.totalShopRevenueAtAcceptance)
        {
            FallsBack = MissionFallBack.AtNothing,
        },
        [BuyXItemsFromNPC] = new(
            "Buying", _ => Game.numberOfItemsBoughtFromNPCs,
            mission => mission.totalItemsPurchasedFromNPCCountAtAcceptance)
        {
            FallsBack = MissionFallBack.BelowGoal, Customers = NPCTradingOperation.NPCisSelling,
        },
        [SellSpecificItemToNPC] = new(
            "Selling", mission => mission.history.soldToNPCCount,
            mission => mission.targetItemSoldToNPCCountAtAcceptance)
        {
            FallsBack = MissionFallBack.BelowGoal, Subject = Goods, Customers = NPCTradingOperation.NPCisBuying,
        },
        [FindXItemsInLoot] = new(
            "Gathering", mission => mission.history.foundCount, mission => mission.targetItemFoundCountAtAcceptance)
        {
            FallsBack = MissionFallBack.BelowGoal, IsHelpedBy = HasBroughtSome, Subject = Goods,
        },
        [FindXGoldOfItemsInLoot] = new(
            "Gathering", mission => mission.history.foundValue, mission => mission.targetItemFoundValueAtAcceptance)
        {
            FallsBack = MissionFallBack.BelowGoal, IsHelpedBy = HasBroughtSome, Subject = Place,
        },
        [HireCrafter] = new("Hiring", _ => Game.crafterCount, mission => mission.targetCrafterCountAtAcceptance),
        [HireHero] = new("Hiring", _ => Game.heroCount, mission => mission.targetHeroCountAtAcceptance),
        [IncreaseAverageCrafterLevel] = Training(
            CRAFTERS, _ => Game.averageCrafterLevel, mission => mission.targetCrafterAverageLevelAtAcceptance),
        [IncreaseAverageHeroLevel] = Training(
            HEROES, _ => Game.heroAverageLevel, mission => mission.targetHeroAverageLevelAtAcceptance),
        [IncreaseMinCrafterLevel] = Training(
            CRAFTERS, _ => Game.minCrafterLevel, mission => mission.targetCrafterMinLevelAtAcceptance),
        [IncreaseMinHeroLevel] = Training(
            HEROES, _ => Game.heroMinLevel, mission => mission.targetHeroMinLevelAtAcceptance),
        [IncreaseMaxHeroLevel] = Training(
            HEROES, _ => Game.heroMaxLevel, mission => mission.targetHeroMaxLevelAtAcceptance),
        [IncreaseMaxCrafterLevel] = Training(
            CRAFTERS, _ => Game.maxCrafterLevel, mission => mission.targetCrafterMaxLevelAtAcceptance),
        [IncreaseCrafterDepth] = new(
            "Hiring", _ => Game.crafterProfessionDepth, mission => mission.targetCrafterDepthAtAcceptance),
        [IncreaseHeroDepth] = new(
            "Hiring", _ => Game.heroClassDepth, mission => mission.targetHeroDepthAtAcceptance),
        [BuySpecificItemFromNPC] = new(
            "Buying", mission => mission.history.purchasedFromNPCCount,
            mission => mission.targetItemPurchasedFromNPCCountAtAcceptance)
        {
            IsOutOfReach = true,
        },
    };

    /// <summary>
    /// The rows' functions reach this when they are called, not when the table is built, so the
    /// table can exist before any player data does.
    /// </summary>
    private static PlayerData Game => PlayerData.instance;

    /// <summary>
    /// Never returns null: a type without a row is logged as an error at every call and gets
    /// Unknown, whose progress does not move.
    /// </summary>
    public static MissionGoal Of(MissionType type)
    {
        if (Rows.TryGetValue(type, out var goal))
            return goal;
        Log.Error($"UNKNOWN MISSION TYPE '{type}'");
        return Unknown;
    }

    // Progress falls below 0 when the place has left the map and taken its victories along.
    private static MissionGoal Visit(string label) => new(
        label, mission => Game.GetWorldLocationVictoryCount(mission.worldLocationUID),
        mission => mission.targetLocationVictoryCountAtAcceptance)
    {
        Needed = 1, FallsBack = MissionFallBack.AtNothing, IsHelpedBy = HasWonThere, Subject = Place,
        WordsUntilThen = "Not yet complete",
    };

    /// <summary>
    /// Needed is left unset, so the mission's own quantity counts: an average level of 4 at
    /// acceptance and a quantity of 2 require an average of 6.
    /// </summary>
    private static MissionGoal Training(
        int lastLevel, Func<ActiveMission, long> count, Func<ActiveMission, long> baseline) =>
        new("Training", count, baseline) { LastLevel = lastLevel };

    /// <summary>
    /// Returns object because Subject covers places, goods, creatures and customers alike.
    /// </summary>
    private static object? Place(ActiveMission mission) => mission.worldLocation;

    private static object? Goods(ActiveMission mission) => mission.itemTemplate;

    /// <summary>
    /// Compares with the mission's present place. MissionEvents.Search may move a missing person's
    /// mission on to another place, and from then on a victory at the old one no longer helps. A
    /// lost fight does not help either, unlike in the Bounty row, which ignores the outcome and
    /// looks at the kills.
    /// </summary>
    private static bool HasWonThere(ActiveMission mission, ExpeditionData trip, bool isWon) =>
        isWon && mission.worldLocationUID == trip.worldLocationUID;

    /// <summary>Goods count wherever they were found.</summary>
    private static bool HasBroughtSome(ActiveMission mission, ExpeditionData trip, bool isWon) =>
        isWon && trip.HasFound(mission.itemTemplateUID);
}
