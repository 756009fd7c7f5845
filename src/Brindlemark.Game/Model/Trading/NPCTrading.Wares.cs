namespace Brindlemark.Game.Model.Trading;

public static partial class NPCTrading
{
    /// <summary>Where bought items say that they were found.</summary>
    public const string WARES_SOURCE = "NPC Trading";

    /// <summary>
    /// The customer's wares as new items, then empty places. A better mood brings more of them. A unique thing lies
    /// there first, once and on every visit, for as long as the player has none.
    /// </summary>
    public static List<ItemQuantity> GetNPCSellingInventory(NPC npc, int listSize)
    {
        var shortlist = Shortlist(npc);
        var wares = shortlist.Where(item => item.isUniqueItem).Distinct().Select(item => Draw(item, npc)).ToList();
        shortlist.RemoveAll(item => item.isUniqueItem);
        for (var draw = 0; draw < npc.mood / 5 + 5 && shortlist.Count > 0; draw++)
            Merge(wares, Draw(RandomPick.From(shortlist), npc));
        return Padded(wares.Select(ware => Make(ware, npc)), listSize);
    }

    /// <summary>The qualities that a ware may have, the upper one excluded.</summary>
    public static (int Low, int High) WareQualityWindow(int baseQuality, int itemLevel, int npcLevel)
    {
        var (start, lead) = (baseQuality + npcInventoryQualityModifier, npcLevel - itemLevel);
        var high = Math.Clamp(start + 4 * lead + 20, 0, 100);
        var low = Math.Clamp(start + lead, 0, high);
        return (low, Math.Min(Math.Max(high, low + 20), 100));
    }

    /// <summary>An item stands here once for every rule that matches it, and is drawn that much more often.</summary>
    private static List<ItemTemplate> Shortlist(NPC npc)
    {
        var catalogue = ItemDatabase.instance.itemTemplates;
        var matches = catalogue
            .Where(item => !item.isContainer && !npc.isExcludedSellingItem(item))
            .Where(item => !item.isUniqueItem || !PlayerData.instance.Has(item))
            .SelectMany(item => npc.sellingList.Where(rule => rule.IsMatchingTemplate(item, npc)).Select(_ => item))
            .ToList();
        return matches.Count > 0
            ? matches
            : [.. catalogue.Where(item => item.itemType == ItemType.Loot && item.itemLevel <= npc.level + 2)];
    }

    private static HagglingItemTemplateQuality Draw(ItemTemplate template, NPC npc)
    {
        var (low, high) = WareQualityWindow(template.baseQuality, template.itemLevel, npc.level);
        return new(template, low < high ? Chance.Range(low, high) : low);
    }

    /// <summary>
    /// A draw joins the first pile of its item when the quality band is the same, else the second pile if there is one.
    /// </summary>
    private static void Merge(List<HagglingItemTemplateQuality> wares, HagglingItemTemplateQuality drawn)
    {
        var pile = wares.Where(ware => ware.itemTemplate == drawn.itemTemplate)
            .Where((ware, place) => place > 0 || ware.qualityLevel == drawn.qualityLevel)
            .FirstOrDefault();
        if (pile is null)
            wares.Add(drawn);
        else if (drawn.itemTemplate.isGeneric)
            pile.quantity++;
    }

    private static ItemQuantity Make(HagglingItemTemplateQuality ware, NPC npc)
    {
        var item = CraftingAndLootSystem.CreateLootItem(
            WARES_SOURCE, npc.name, ware.itemTemplate, false, ware.quality, ware.quality, 1);
        return item is null ? EmptyPlace() : new() { internalIndex = -1, itemDetails = item, quantity = ware.quantity };
    }
}
