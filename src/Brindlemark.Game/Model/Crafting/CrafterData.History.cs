namespace Brindlemark.Game.Model.Crafting;

public sealed partial class CrafterData
{
    private Dictionary<string, CrafterTemplateHistory>? historyIndex;

    public List<CrafterTemplateHistory> crafterTemplateHistory => _crafterTemplateHistory ??= [];

    /// <summary>The entry is made when the crafter has none for this kind of item.</summary>
    public CrafterTemplateHistory GetCrafterTemplateHistoryByUID(string templateUID)
    {
        historyIndex ??= IndexHistory();
        if (!historyIndex.TryGetValue(templateUID, out var entry))
        {
            entry = historyIndex[templateUID] = new CrafterTemplateHistory { templateUID = templateUID };
            crafterTemplateHistory.Add(entry);
        }
        return entry;
    }

    /// <summary>Five points for every five levels that the crafter stands above the item.</summary>
    public int craftingItemLevelQualityBoost(ItemTemplate template) =>
        Maths.FloorToInt((level - template.itemLevel) / 5.0) * 5;

    public int craftingItemHistoricalExpertiseQualityBoost(ItemTemplate template) =>
        GetCrafterTemplateHistoryByUID(template.uid).PracticePoints(template.itemLevel / 10 + 5, 1.2f);

    /// <summary>Always 0: what skills make of ingredients is summed by the request.</summary>
    public int craftingIngredientSpecializationQualityBoost(List<ItemQuantity> ingredients) => 0;

    /// <summary>Where a saved game holds two entries for one kind of item, the earlier takes in the later.</summary>
    private Dictionary<string, CrafterTemplateHistory> IndexHistory()
    {
        Dictionary<string, CrafterTemplateHistory> index = [];
        foreach (var (i, entry) in crafterTemplateHistory.Index().ToArray())
        {
            if (string.IsNullOrEmpty(entry.templateUID))
            {
                var lack = entry.templateUID is null ? "null" : "empty";
                Log.Error($"Crafter Template history for '{crafterName}' Entry #{i} has {lack} templateUID");
            }
            else if (!index.TryAdd(entry.templateUID, entry))
            {
                Log.Warning($"<color=yellow><b>**** Crafter history duplicate for #{i}:'{entry.templateUID}' "
                    + $"with crafter '{crafterName}' - Resolving ****</b></color>");
                index[entry.templateUID].AddToAverage(entry.averageQuality, entry.craftedItemCount);
                crafterTemplateHistory.Remove(entry);
            }
        }
        return index;
    }
}
