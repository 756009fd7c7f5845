/*
 * Keeps a crafter's count, average and extremes of quality for one kind of item, and turns the
 * count into quality points. RecordNewItem updates the extremes, then AddToAverage moves average
 * and count together. PracticePoints looks at the count alone, and CraftingDraft copies its result
 * into a new request.
 */
namespace Brindlemark.Game.Model.Crafting;

/// <summary>How often, and how well, one crafter has made one kind of item.</summary>
public sealed class CrafterTemplateHistory
{
    public string templateUID = "";
    public int craftedItemCount;
    [Saved] private float _averageQuality;
    [Saved] private float _minQuality = 999;
    [Saved] private float _maxQuality;

    private ItemTemplate? cachedTemplate;

    public float averageQuality
    {
        get => _averageQuality;
        set => _averageQuality = WithinLimits(value);
    }

    public float minQuality
    {
        get => _minQuality;
        set => _minQuality = WithinLimits(value);
    }

    public float maxQuality
    {
        get => _maxQuality;
        set => _maxQuality = WithinLimits(value);
    }

    /// <summary>
    /// Set templateUID before the first read, since a template once found is kept.
    /// </summary>
    public ItemTemplate? itemTemplate => cachedTemplate ??= ItemDatabase.GetTemplateByUID(templateUID);

    /// <summary>The quality points that practice has earned; each one takes more items than the one before.</summary>
    public int experienceWithTemplateBoost => PracticePoints(GameTunables.instance.craftingQualityImprovementMinCount,
        GameTunables.instance.craftingQualityImprovementIncreaseRate);

    public void RecordNewItem(int quality, int quantity)
    {
        minQuality = Math.Min(minQuality, quality);
        maxQuality = Math.Max(maxQuality, quality);
        AddToAverage(quality, quantity);
    }

    internal void AddToAverage(float quality, int quantity)
    {
        var count = craftedItemCount + quantity;
        // The old average is weighted by the old count, so the count changes last: 3 items at 10
        // and 1 at 20 average 12.5, before limits.
        if (count > 0)
            averageQuality = (averageQuality * craftedItemCount + quality * quantity) / count;
        craftedItemCount = count;
    }

    internal int PracticePoints(float itemsForFirstPoint, float growth)
    {
        var (points, remaining) = (0, craftedItemCount);
        // With 4 items for the first point and growth 1.5, 12 items pay 4, then 6; the 2 left fall
        // short of 9, giving 2 points. Below 1, the cast would subtract nothing.
        for (var needed = itemsForFirstPoint; needed >= 1 && needed <= remaining; needed *= growth)
        {
            points++;
            remaining -= (int)needed;
        }
        return points;
    }

    private static float WithinLimits(float quality) =>
        Math.Clamp(quality, QualitySystem.QUALITY_LOWER_LIMIT, QualitySystem.QUALITY_UPPER_LIMIT);
}
