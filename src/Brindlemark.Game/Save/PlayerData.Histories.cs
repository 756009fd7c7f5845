/*
 * Keeps the statistics for each kind of item in the list itemTemplateHistory, with a dictionary by
 * uid over the same objects for quick lookup. The dictionary is built on the first lookup, which
 * also cleans and validates the list. From then on a new history has to go into both, as
 * GetItemTemplateHistoryByUID does, and replacing the list calls for a new index, as in
 * RemoveRepeatedItemHistories. The totals are summed from the list at each read.
 */
namespace Brindlemark.Game.Save;

public sealed partial class PlayerData
{
    /// <summary>
    /// Null until the first lookup; a history added to the list alone would not be found through
    /// it.
    /// </summary>
    private Dictionary<string, ItemTemplateHistory>? _templateHistoryDictionary;

    public long numberOfItemsFound => itemTemplateHistory.Sum(history => history.foundCount);

    public long numberOfItemsCrafted => itemTemplateHistory.Sum(history => history.craftedCount);

    public long numberOfItemsSoldInShop => itemTemplateHistory.Sum(history => history.soldInShopCount);

    public long numberOfItemsSoldToNPCs => itemTemplateHistory.Sum(history => history.soldToNPCCount);

    public long numberOfItemsSoldInAnyWay => numberOfItemsSoldInShop + numberOfItemsSoldToNPCs;

    public long valueOfItemsSoldToNPCs => itemTemplateHistory.Sum(history => history.soldToNPCValue);

    public long numberOfItemsBoughtFromNPCs => itemTemplateHistory.Sum(history => history.purchasedFromNPCCount);

    /// <summary>The statistics of a kind of item, which are begun when there are none.</summary>
    public ItemTemplateHistory GetItemTemplateHistoryByUID(string itemTemplateUID)
    {
        _templateHistoryDictionary ??= IndexItemHistories();
        if (_templateHistoryDictionary.TryGetValue(itemTemplateUID, out var history))
            return history;
        // Validated before anyone sees it, as IndexItemHistories does for the stored ones.
        history = new ItemTemplateHistory(itemTemplateUID);
        history.Validate();
        itemTemplateHistory.Add(_templateHistoryDictionary[itemTemplateUID] = history);
        return history;
    }

    /// <summary>Whether one was ever found, made or bought; asking begins no statistics.</summary>
    public bool KnowsItem(string itemTemplateUID) =>
        (_templateHistoryDictionary ??= IndexItemHistories()).GetValueOrDefault(itemTemplateUID) is { isKnown: true };

    /// <summary>
    /// Null only when no template has that name; for a known template without statistics, the call
    /// begins them.
    /// </summary>
    public ItemTemplateHistory? GetItemHistoryByName(string templateName)
    {
        if (ItemDatabase.GetTemplateByName(templateName) is { } template)
            return GetItemTemplateHistoryByUID(template.uid);
        Log.Error($"PlayerData(GetItemHistoryByName): Unable to locate item template with name='{templateName}'");
        return null;
    }

    /// <summary>Sorts the item histories by uid and keeps the first of each.</summary>
    internal void RemoveRepeatedItemHistories()
    {
        // Ordinal order compares the characters' codes, so the result is the same under every
        // language setting.
        itemTemplateHistory =
        [
            .. itemTemplateHistory
                .DistinctBy(history => history.itemTemplateUID)
                .OrderBy(history => history.itemTemplateUID, StringComparer.Ordinal),
        ];
        // The list is a new one and may lack histories that the old index held, so the index is
        // built again.
        _templateHistoryDictionary = IndexItemHistories();
    }

    private Dictionary<string, ItemTemplateHistory> IndexItemHistories()
    {
        // Changes the stored list itself: a history without a uid cannot be looked up, and a null
        // key would make a dictionary throw.
        itemTemplateHistory.RemoveAll(history => string.IsNullOrEmpty(history.itemTemplateUID));
        itemTemplateHistory.ForEach(history => history.Validate());
        return IndexBy(itemTemplateHistory, history => history.itemTemplateUID);
    }
}
