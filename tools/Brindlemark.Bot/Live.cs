using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Bot;

/// <summary>Short ways to what the player can see of the live game.</summary>
public static class Live
{
    public static PlayerData Player => PlayerData.instance;

    public static GameManager Manager => GameManager.instance;

    public static List<ItemQuantity> Bags => Player.inventory;

    public static IEnumerable<ItemQuantity> Piles => Bags.Where(pile => !pile.isEmpty);

    public static IEnumerable<WorldLocation> Places => WorldDatabase.instance.allLocations;

    public static IEnumerable<ExpeditionData> Trips => Player.activeExpeditions.Where(trip => !trip.hasReturned);

    /// <summary>The first customer who has arrived in the queue and stays long enough to be pressed.</summary>
    public static NPCPanelItem? Customer => NPCPanelManager.instance.activeEntries.Find(entry =>
        !entry.isDeparting && entry.secondsBeforeDeparting is > 1 and < NPCPanelItem.SECONDS_TO_DEPART - 1);

    public static ItemTemplate Kind(this ItemQuantity pile) => pile.itemDetails.itemTemplate!;

    public static long Price(this ItemQuantity pile) => (long)pile.itemDetails.itemPrice * pile.quantity;

    /// <summary>The entrance of a dungeon has nothing to win, and always counts as won.</summary>
    public static bool IsWon(this WorldLocation place) =>
        place.isDungeonEntrance || Player.isLocationExplored(place.uid);

    /// <summary>About the price of a good item of that level, by which the player judges what is expensive.</summary>
    public static double GoingPrice(int level) => 10 * Math.Pow(level, 1.25) * Math.Pow(1.074, level - 1);
}
