/*
 * Turns spare stacks into gold and gold into shelves, bag places and wares. `ForSale` is the
 * common source for shelves and buying customers, and rests on what `Needs` last worked out. Only
 * `NextDeal` has that reconsidered here, so for the shelves it must be done beforehand.
 */
namespace Brindlemark.Bot;

/// <summary>Sells what is not needed, buys what is lacking, and keeps room in the bags.</summary>
public sealed class Shopkeeping(IPlayerActions actions, Needs needs, Sitting sitting)
{
    private const int MOST_SHELVES = 30;
    private const int PLACES_TO_KEEP_FREE = 4;

    /// <summary>
    /// The fullest dungeon trip sets the room wanted, if that is more than four places. The added 0
    /// keeps `Max` from throwing when there are no trips.
    /// </summary>
    private static bool IsCramped => Bags.FreeSlotsCount() < Math.Max(
        PLACES_TO_KEEP_FREE, Trips.Select(trip => trip.isDungeon ? trip.usedInventoryCount : 0).Append(0).Max());

    private static bool IsBagPlaceAffordable =>
        Manager.priceNextInventorySlot < (Bags.FreeSlotsCount() < 2 ? .8 : .4) * Player.gold;

    public bool CollectShelf() => Do(Player.shopInventory.Find(shelf => shelf.IsSold), actions.CollectShelf);

    public bool FillShelf() => Player.shopHasFreeSlot
        && Do(NextForShelf(), deal => actions.Shelve(deal.Stack, deal.Quantity));

    /// <summary>
    /// Selling comes before spending: a bag place is bought only if no shelf could be filled or
    /// bought.
    /// </summary>
    public bool MakeRoom() =>
        IsCramped && (FillShelf() || BuyShelf() || (IsBagPlaceAffordable && Do(actions.BuyBagPlace)));

    public bool BuyShelf() => !Player.shopHasFreeSlot && Player.shopOwnedSlots < MOST_SHELVES
        && Manager.priceNextShopSlot < .25 * Player.gold && ForSale().Count() > 2 && Do(actions.BuyShelf);

    /// <summary>
    /// `NextDeal` is handed over as a function for `Serve` to call. The answer is true for any
    /// customer, even if no deal comes of it.
    /// </summary>
    public bool ServeCustomer() => Customer is not null && Do(() => actions.Serve(NextDeal));

    /// <summary>What is not needed. The largest stacks of a kind are kept, since a job takes from one only.</summary>
    private IEnumerable<Deal> ForSale()
    {
        foreach (var piles in Piles.Where(MaySell).GroupBy(pile => pile.Kind()))
        {
            var toKeep = needs.Kept(piles.Key);
            foreach (var (rank, pile) in piles.OrderByDescending(pile => pile.quantity).Index())
            {
                // Of a generic kind at most two stacks are kept. With 10 to keep and stacks of 6,
                // 3 and 2, the 2 are sold although only 9 remain. Other kinds are kept until the
                // count is reached.
                var isKept = toKeep > 0 && (rank < 2 || !piles.Key.isGeneric);
                if (!isKept)
                    yield return new(pile, pile.quantity);
                else if (pile.quantity > 3 * toKeep)
                    yield return new(pile, pile.quantity - 2 * toKeep);
                // The whole stack counts, even if part of it is for sale: with 10 to keep, a stack
                // of 40 offers 20 and leaves the smaller stacks free to go.
                toKeep -= pile.quantity;
            }
        }
    }

    private static bool MaySell(ItemQuantity pile) => TradingVisit.SaleRefusal(pile.itemDetails) is null
        && pile.Kind() is { cannotBeSold: false, isUniqueItem: false };

    /// <summary>What earns most until it can be collected; when the bags are full, also what is needed.</summary>
    private Deal? NextForShelf()
    {
        var best = ForSale()
            .MaxBy(deal => deal.Price / sitting.SecondsToCollect(deal.Quantity * deal.Stack.Kind().sellTimeSeconds));
        // The last resort when cramped: the cheapest stack that may be sold, needed or not.
        if (best is null && IsCramped && !IsBagPlaceAffordable)
            best = Piles.Where(MaySell).MinBy(pile => pile.Price()) is { } least ? new(least, least.quantity) : null;
        if (best is null)
            return null;
        var seconds = sitting.IsFirst && sitting.SecondsToClosing > 0 ? 180 : sitting.SecondsToNext;
        // As many as can sell in the time, but at least one: 180 seconds at 50 each make 3.
        return best.AtMost(Math.Max(1, (long)seconds / best.Stack.Kind().sellTimeSeconds));
    }

    private Deal? NextDeal(TradingVisit visit)
    {
        needs.Reconsider();
        var deals = visit.IsCustomerBuying
            ? ForSale().Where(deal => visit.tradingTargetList.Contains(deal.Stack))
                .Select(deal => deal.Within(visit.Customer.gold))
            : visit.tradingTargetList.Where(ware => !ware.isEmpty && Bags.FreeSlotsCount() > 1)
                .Select(ware =>
                    new Deal(ware, ware.quantity).AtMost(needs.Lacking(ware.Kind())).Within(Player.gold / 5));
        // Too small a deal is not worth making. A ware that is not lacking was cut to 0 pieces and
        // so has a price of 0. With no deal left `MaxBy` gives null.
        return deals.Where(deal => deal.Price > GoingPrice(Player.maxCrafterLevel) / 10).MaxBy(deal => deal.Price);
    }
}
