/*
 * Works out what a container holds from its quality and its curves. GetContents rolls the number
 * of kinds, draws them from the allowed items and lets RollEntry set the quality and quantity of
 * each. Read turns a quality into a curve's value, and RollAround does so after a random shift.
 * The bounds methods and GetContentsWithinLevels involve no chance.
 */
namespace Brindlemark.Game.Model.Items;

public sealed partial class ItemTemplateContainer
{
    /// <summary>
    /// Quality lifts only the lower bound; the upper one is returned as given. For bounds 1 and 11,
    /// a curve value of 0.5 gives 1 + 5, so 6 to 11. The curve should stay between 0 and 1, as its
    /// result is not clamped.
    /// </summary>
    public static (int Min, int Max) CalculateMinMaxCurveResults(int quality, int min, int max, Curve curve) =>
        (min + Maths.RoundToInt(curve.Evaluate(Maths.Clamp01(quality / 100f)) * (max - min)), max);

    public (int Min, int Max) GetContentLevelBounds(int quality) =>
        CalculateMinMaxCurveResults(quality, contentsMinItemLevel, contentsMaxItemLevel, levelDistribution);

    public (int Min, int Max) GetContentQualityBounds(int quality) =>
        CalculateMinMaxCurveResults(quality, contentsMinQuality, contentsMaxQuality, qualityDistribution);

    /// <summary>
    /// Both levels are inclusive, and a prohibited kind is left out even if it is also allowed. No
    /// match gives a warning and an empty list.
    /// </summary>
    public List<ItemTemplate> GetContentsWithinLevels(int minLevel, int maxLevel)
    {
        var kinds = ItemDatabase.instance.itemTemplates.FindAll(kind =>
            kind.itemLevel >= minLevel && kind.itemLevel <= maxLevel
            && allowedItems.Contains(kind) && !prohibitedItems.Contains(kind));
        if (kinds.Count == 0)
        {
            Log.Warning($"ItemTemplateContainer(GetContentsWithinLevels): Contents returning for '{itemName}' "
                + $"with levels {minLevel}-{maxLevel} is EMPTY!");
        }

        return kinds;
    }

    /// <summary>Rolls what a container of this quality holds; no kind comes twice.</summary>
    public List<RewardItemSpecification> GetContents(int quality, int variation, string sourceItemDetails = "")
    {
        List<RewardItemSpecification> contents = [];
        // Drawn kinds are removed from this copy, which keeps them from coming twice and leaves
        // the authored list whole.
        List<ItemTemplate> candidates = [.. allowedItems];
        // At least one kind is asked for, so the result is empty only when there are no allowed
        // items.
        var count = Math.Max(1, RollAround(stackCountDistribution, quality, variation));
        while (candidates.Count > 0 && contents.Count < count)
        {
            var pick = Chance.Range(0, candidates.Count);
            contents.Add(RollEntry(candidates[pick], quality, variation));
            candidates.RemoveAt(pick);
        }

        return contents;
    }

    private static int Read(Curve curve, float quality) =>
        Maths.RoundToInt(curve.Evaluate(Maths.Clamp01(quality / 100)));

    /// <summary>
    /// Half the variation is taken off to centre the roll: quality 50 with variation 20 reads the
    /// curve from 40 to about 60. Read clamps what falls outside 0 to 100.
    /// </summary>
    private static int RollAround(Curve curve, int quality, int variation) =>
        Read(curve, Chance.Range(0, variation) - variation * 0.5f + quality);

    private RewardItemSpecification RollEntry(ItemTemplate kind, int quality, int variation)
    {
        // The least quality is read at or below the container's own and the greatest at or above
        // it, so a rising curve keeps them in order.
        var minQuality = Read(qualityDistribution, Chance.Range(quality - variation, quality));
        var maxQuality = Read(qualityDistribution, Chance.Range(quality, quality + variation));
        var usualSize = RollAround(itemStackSizeDistribution, quality, variation);
        var spread = Maths.RoundToInt(stackSizeVariation * usualSize);
        var smallest = Math.Max(1, usualSize - spread);
        // The top is exclusive, hence the + 1: a usual size of 4 with a spread of 2 gives 2 to 6.
        // A usual size of 0 still gives 1.
        var size = Chance.Range(smallest, Math.Max(usualSize + spread, smallest) + 1);
        var leeway = Maths.RoundToInt(stackSizeVariation * 0.5f);
        // Kinds that are not generic do not stack, so they start from 1 whatever size was rolled.
        var minQuantity = Math.Max(1, (kind.isGeneric ? size : 1) - leeway);

        var entry = new RewardItemSpecification(
            kind, minQuality: minQuality, maxQuality: maxQuality, minQuantity: minQuantity,
            maxQuantity: minQuantity + leeway, rounding: qualityRounding);
        // Limits can only narrow the roll: quality 20 to 60 under limits of 30 to 50 becomes 30 to
        // 50. The first range with the kind's uid counts.
        if (allowedItemRanges.Find(range => range.itemTemplate?.uid == kind.uid) is { } limits)
        {
            entry.minQuality = Math.Max(entry.minQuality, limits.minQuality);
            entry.minQuantity = Math.Max(entry.minQuantity, limits.minQuantity);
            entry.maxQuality = Math.Min(entry.maxQuality, limits.maxQuality);
            entry.maxQuantity = Math.Min(entry.maxQuantity, limits.maxQuantity);
        }

        return entry;
    }
}
