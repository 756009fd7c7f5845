/*
 * Shrinks and reorders a list of loot, so positions change here, unlike in the slot operations
 * that blank in place. Rationalize first merges like stacks, then sorts by bulk if needed, then
 * lets containers swallow what follows them. Entries and their items must not be null.
 */
namespace Brindlemark.Game.Model.Items;

public static partial class InventoryExtensionMethods
{
    /// <summary>
    /// Tidies loose loot in place: merges like stacks, sorts a list that is too long by bulk, and fills the containers
    /// in it, up to the same limit, when one of them is empty.
    /// </summary>
    public static List<ItemQuantity> Rationalize(this List<ItemQuantity> items, int lengthLimit, int qualityTolerance)
    {
        var hasEmptyContainer = false;
        for (var i = 0; i < items.Count - 1; i++)
        {
            hasEmptyContainer |= IsContainer(items[i]) && items[i].itemDetails.containerContents.Count == 0;
            MergeLaterStacks(items, i, qualityTolerance);
        }

        // A short list without an empty container to fill keeps its order.
        if (!hasEmptyContainer && items.Count <= lengthLimit) return items;

        // ToList must finish before Clear empties the source. The sort is stable, and items
        // without a template come last.
        var byBulk = items.OrderByDescending(entry => entry.itemDetails.itemTemplate?.itemSize).ToList();
        items.Clear();
        items.AddRange(byBulk);
        for (var i = 0; hasEmptyContainer && i < items.Count; i++)
        {
            if (IsContainer(items[i])) PackLaterStacks(items, i, lengthLimit);
        }

        return items;
    }

    private static void MergeLaterStacks(List<ItemQuantity> items, int position, int tolerance)
    {
        var kept = items[position].itemDetails;
        if (kept.isQuestItem || kept.itemTemplate is not { isGeneric: true }) return;

        // Runs backwards so that RemoveAt does not shift entries still to be visited.
        for (var later = items.Count - 1; later > position; later--)
        {
            var item = items[later].itemDetails;
            if (item.templateUID != kept.templateUID || item.isQuestItem
                || Math.Abs(item.itemQualityInt - kept.itemQualityInt) > tolerance)
            {
                continue;
            }

            // The raised quality is what the next comparison uses. With tolerance 5 and 50 kept,
            // later stacks of 58 then 54 both merge, 54 first; in the order 54 then 58, the 58
            // stays apart.
            kept.itemQualityInt = Math.Max(kept.itemQualityInt, item.itemQualityInt);
            items[position].quantity += items[later].quantity;
            items.RemoveAt(later);
        }
    }

    private static void PackLaterStacks(List<ItemQuantity> items, int position, int limit)
    {
        var container = items[position].itemDetails;
        var next = position + 1;
        while (next < items.Count && container.containerContents.Count < limit)
        {
            // After a removal the following entry slides into this position, so next advances just
            // on a refusal.
            if (container.itemAddedIntoContainer(items[next].itemDetails, items[next].quantity)) items.RemoveAt(next);
            else next++;
        }
    }
}
