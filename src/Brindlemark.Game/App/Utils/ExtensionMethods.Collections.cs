/*
 * Membership tests, counts and in-place sorts for the game's lists. Both IncludesAll overloads
 * rest on ContainsAll, and the three sorts pass a key to SortBy, which sorts upwards.
 * SortInventoryOrdinalsByQuality also reads the player's inventory, so its positions must be valid
 * there when it is called.
 */
namespace Brindlemark.Game.App;

public static partial class ExtensionMethods
{
    public static bool IncludesAll(this List<string> source, List<string> others) => source.ContainsAll(others);

    /// <summary>Whether every name is that of an acquired skill.</summary>
    public static bool IncludesAll(this List<SkillAcquiredDetails> source, List<string> others) =>
        source.Select(skill => skill.skillName).ContainsAll(others);

    /// <summary>
    /// True when there are no values to look for. Duplicates are not counted: "a" twice is
    /// satisfied by a single "a". The source is searched anew for each value, so a lazy one is
    /// evaluated repeatedly.
    /// </summary>
    public static bool ContainsAll<T>(this IEnumerable<T> source, IEnumerable<T> values) => values.All(source.Contains);

    /// <summary>Whether the exact pair is listed; nothing here stands for "any".</summary>
    public static bool Matches(this List<ItemTypeSubtypes> source, ItemType checkType, ItemSubtype checkSubtype) =>
        source.Exists(pair => pair.type == checkType && pair.subtype == checkSubtype);

    public static List<string> ListofUIDsFromListOfTemplates(this List<ItemTemplate> source) =>
        source.ConvertAll(template => template.uid);

    public static int CountOfTemplateInstances(this List<NPC> npcList, string templateUID) =>
        npcList.Count(npc => npc.templateUID == templateUID);

    /// <summary>
    /// Goes by Equals, not by the unique instance id, and passes over null entries.
    /// </summary>
    public static bool isItemInstanceInList(this IEnumerable<ItemInstance?> target, ItemInstance other) =>
        target.Any(item => item is not null && item.Equals(other));

    /// <summary>Sorts positions of the live inventory by the quality of what lies there, worst first.</summary>
    public static void SortInventoryOrdinalsByQuality(this List<int> source) =>
        SortBy(source, position => PlayerData.instance.inventory[position].itemDetails.itemQualityInt);

    public static void SortByName(this List<ItemTemplate> source) => SortBy(source, template => template.itemName);

    public static void SortByLevel(this List<ItemTemplate> source) => SortBy(source, template => template.itemLevel);

    /// <summary>
    /// List.Sort is not stable, so elements with equal keys may change places. The key is read
    /// again for each comparison and must not change during the sort.
    /// </summary>
    private static void SortBy<T, TKey>(List<T> source, Func<T, TKey> key) =>
        source.Sort((one, other) => Comparer<TKey>.Default.Compare(key(one), key(other)));
}
