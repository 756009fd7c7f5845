/*
 * Sums up a trip's gain in gold: average loot, experience and half a going price for each errand
 * under way there, less the quest's cost. Loot is valued through Needs, experience through
 * GoingPrice at the hero's own level. Apart from that sum, IsNews judges from the live player data
 * whether a place still moves the story on.
 */
namespace Brindlemark.Bot;

/// <summary>What a trip would bring, in gold.</summary>
public sealed class Prospects(Needs needs)
{
    private const double SHARE_OF_PRICE_FOR_THE_UNNEEDED = .5;
    private const double PIECES_A_LEVEL_IS_WORTH = 4;

    /// <summary>
    /// Whether the main story goes on there: a place not yet won, a story, the condition for a hidden place, or one of
    /// the story's receipts that a beaten party has left behind.
    /// </summary>
    public static bool IsNews(WorldLocation place) =>
        !place.IsWon() || place.dungeonToEnter?.locations.All(room => room.IsWon() && !HoldsReceipt(room)) == false
        || Player.GetActiveStoryLocation(place.uid) is not null
        || Places.Any(hidden => hidden.visibilityRules.Count > 0 && Reveals(place, hidden));

    public double Of(WorldLocation place, List<HeroData> party)
    {
        var errands =
            Player.activeMissions.Count(mission => mission.isUnderWay && mission.worldLocationUID == place.uid);
        return Finds(place) + party.Sum(hero => Schooling(hero, (double)place.locationXP / party.Count))
            + errands * GoingPrice(party[0].level) / 2 - place.questCost;
    }

    /// <summary>
    /// A room without loot gives null here, which the comparison with true turns into false.
    /// </summary>
    private static bool HoldsReceipt(WorldLocation room) => room.loot?.lootDropItems.Exists(row =>
        row is { itemTemplate: { isUniqueItem: true } receipt, randomPercentMax: 0 }
        && !Piles.Any(pile => pile.Kind() == receipt)) == true;

    /// <summary>
    /// The level test keeps a hidden place from counting as news while it is above the best hero's
    /// level.
    /// </summary>
    private static bool Reveals(WorldLocation place, WorldLocation hidden) =>
        hidden.visibilityRules.SelectMany(rule => rule.referenceCyclicalChecks ?? [])
            .Any(check => check.otherLocation == place)
        && !hidden.IsWon() && hidden.level <= Player.heroMaxLevel && !hidden.isVisibleLocation(Player.heroes[0]);

    /// <summary>
    /// Counts two levels at most: 300 experience where 100 is needed gives 3, cut to 2, so 8 going
    /// prices.
    /// </summary>
    private static double Schooling(HeroData hero, double experience) =>
        hero.isMaxLevel ? 0 : Math.Min(2, experience / hero.neededExperienceGainNextLevel)
            * PIECES_A_LEVEL_IS_WORTH * GoingPrice(hero.level);

    private double Finds(WorldLocation place) => (place.loot?.lootDropItems ?? []).Sum(row =>
    {
        var isSure = row is { randomPercentMax: 0, everyXFactor: <= 1, minScore: < 50 };
        // A row of 10 to 30 without an item template counts as 20 gold, or as 4 if it is not sure.
        var count = (row.quantityRange.min + row.quantityRange.max) / 2.0;
        var worth = row.itemTemplate is { } kind ? needs.Worth(kind, count, SHARE_OF_PRICE_FOR_THE_UNNEEDED) : count;
        return worth * (isSure ? 1 : .2);
    });
}
