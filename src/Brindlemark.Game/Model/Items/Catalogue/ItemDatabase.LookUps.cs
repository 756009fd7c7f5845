/*
 * Finds item kinds in the registered catalogue by position, uid, asset name or chance. Uid and
 * name searches read the dictionaries that Init fills, so Init has to run first; it also sets the
 * maxItemLevel that caps random draws. A name that is not registered is followed through
 * obsoleteTemplates, which keeps renamed kinds reachable. Both random pickers only choose the
 * candidates and leave the level range, the draw and the error to Draw.
 */
namespace Brindlemark.Game.Model.Items;

public sealed partial class ItemDatabase
{
    public static ItemTemplate GetTemplate(int position) => instance.itemTemplates[position];

    public static bool TemplateExists(ItemTemplate template) => instance.itemTemplates.Contains(template);

    /// <summary>
    /// A null uid, or a dictionary that Init has not built yet, is an error and an unknown uid only
    /// a warning; the caller gets null in all three cases.
    /// </summary>
    public static ItemTemplate? GetTemplateByUID(string? uid)
    {
        if (uid is null) Log.Error("ItemDatabase(GetTampleByUID): Called against null value for uid!");
        else if (uidDictionary is null) Log.Error("ItemDatabase(GetTampleByUID): Called when uidDictionary is null!");
        else if (uidDictionary.TryGetValue(uid, out var template)) return template;
        else Log.Warning($"ItemDatabase(GetTemplateByUID): Unable to locate template '{uid}'!");
        return null;
    }

    /// <summary>Finds a kind by its asset name, or by any name that it had before.</summary>
    public static ItemTemplate? GetTemplateByName(string name)
    {
        if (name.Length == 0) Log.Error("Template search name term is empty!");

        // A chain of renamings that is longer than their list goes round in a circle.
        for (var step = 0; step <= instance.obsoleteTemplates.Count; step++)
        {
            if (cachedNameDictionaryLookup.TryGetValue(name, out var template)) return template;
            // With renamings A to B and B to C, and only C registered, step 0 misses A, step 1
            // misses B and step 2 finds C, so two renamings need the three steps that the loop
            // allows.
            if (ConversionsOf(name).FirstOrDefault() is not { } conversion) break;
            name = conversion.newTemplateName;
        }

        Log.Warning($"ItemDatabase(GetTemplateByName): Trying to find '{name}' but found nothing!");
        return null;
    }

    public static bool isObsoleteTemplate(string name) => ConversionsOf(name).Any();

    /// <summary>The kind that one renaming leads to.</summary>
    public static ItemTemplate? GetUpdatedTemplate(string oldName) => ConversionsOf(oldName)
        .Select(conversion => cachedNameDictionaryLookup.GetValueOrDefault(conversion.newTemplateName))
        .FirstOrDefault(template => template is not null);

    public static string GetUpdatedTemplateName(string name) => GetUpdatedTemplate(name)?.itemName ?? name;

    public static ItemTemplate? GetRandomTemplate(
        List<ItemType>? types, int minLevel, int maxLevel, bool allowContainers, bool allowGeneric,
        bool allowNonGeneric)
    {
        // No list, or an empty one, lets every type through. The query runs only when Draw lists
        // it.
        var candidates = instance.itemTemplates.Where(kind =>
            !kind.excludeFromRandomGeneration
            && ((kind.isContainer && allowContainers) || (kind.isGeneric ? allowGeneric : allowNonGeneric))
            && (types is null or [] || types.Contains(kind.itemType)));
        return Draw(nameof(GetRandomTemplate), candidates, minLevel, maxLevel,
            $"with a list of types = {string.Join(',', types ?? [])}");
    }

    /// <summary>
    /// Unknown uids drop out after GetTemplateByUID has logged them. A uid that is listed twice
    /// gets twice the chance, and excludeFromRandomGeneration is not looked at here.
    /// </summary>
    public static ItemTemplate? GetRandomTemplateFromUIDList(List<string> uids, int minLevel, int maxLevel) =>
        Draw(nameof(GetRandomTemplateFromUIDList), uids.Select(GetTemplateByUID).OfType<ItemTemplate>(), minLevel,
            maxLevel, $"from a list of possibleUIDs = {string.Join(',', uids)}");

    private static IEnumerable<TemplateConversions> ConversionsOf(string name) =>
        instance.obsoleteTemplates.Where(conversion => conversion.oldTemplateName == name);

    private static ItemTemplate? Draw(
        string caller, IEnumerable<ItemTemplate> kinds, int minLevel, int maxLevel, string wanted)
    {
        // With maxItemLevel 30, a wish for 0 to 50 becomes 1 to 30, and one for 40 to 50 becomes
        // 40 to 40, so the range is never upside down.
        var lowest = Math.Max(1, minLevel);
        var highest = Math.Max(lowest, Math.Min(maxItemLevel, maxLevel));
        var candidates = kinds.Where(kind => kind.itemLevel >= lowest && kind.itemLevel <= highest).ToList();
        if (candidates.Count > 0) return candidates[Chance.Range(0, candidates.Count)];

        Log.Error($"ItemDatabase({caller}): Unable to get any items in level range {lowest}-{highest} {wanted}");
        return null;
    }
}
