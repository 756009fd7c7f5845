/*
 * Orders an inventory list by the chosen key and writes the result back into the same list, which
 * is also returned. The first key is isEmpty, and false sorts before true, so each ThenBy orders
 * only within the held and the free slots.
 */
using System.Runtime.InteropServices;

namespace Brindlemark.Game.App;

public static partial class BrindlemarkUtils
{
    /// <summary>Sorts in place, with free slots last in either direction; ties keep their order.</summary>
    public static List<ItemQuantity> CreateSortedList(List<ItemQuantity> source, ChooseItemSortBy sortListBy)
    {
        var held = source.OrderBy(slot => slot.itemDetails.isEmpty);
        // A sort value that is not listed leaves the list exactly as it was, so free slots are not
        // moved to the end either.
        var sorted = sortListBy switch
        {
            ChooseItemSortBy.nameASC =>
                held.ThenBy(slot => slot.itemDetails.itemTemplateSortingName)
                    .ThenBy(slot => slot.itemDetails.itemQualityInt),
            ChooseItemSortBy.nameDESC =>
                held.ThenByDescending(slot => slot.itemDetails.itemTemplateName)
                    .ThenBy(slot => slot.itemDetails.itemQualityInt),
            ChooseItemSortBy.levelASC => held.ThenBy(slot => slot.itemDetails.itemLevel),
            ChooseItemSortBy.levelDESC => held.ThenByDescending(slot => slot.itemDetails.itemLevel),
            ChooseItemSortBy.priceASC => held.ThenBy(slot => slot.itemDetails.itemPrice),
            ChooseItemSortBy.priceDESC => held.ThenByDescending(slot => slot.itemDetails.itemPrice),
            ChooseItemSortBy.qualityASC => held.ThenBy(slot => slot.itemDetails.itemQualityInt),
            ChooseItemSortBy.qualityDESC => held.ThenByDescending(slot => slot.itemDetails.itemQualityInt),
            _ => source.AsEnumerable(),
        };
        // ToArray completes the lazy query before its source is overwritten. The number of slots
        // is unchanged, so the span can write straight into the list's storage, and whoever holds
        // this list sees the new order.
        sorted.ToArray().CopyTo(CollectionsMarshal.AsSpan(source));
        return source;
    }
}
