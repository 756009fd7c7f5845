namespace Brindlemark.Game.Model.Crafting;

/// <summary>The eight orders in which the crafters can be listed.</summary>
public static class CrafterSorting
{
    public const int BY_NAME = 6;

    /// <summary>Keys in the language files; an order's number is its position here.</summary>
    public static readonly IReadOnlyList<string> Captions =
    [
        "Sort_LevelUp", "Sort_LevelDown", "Sort_Busy", "Sort_Idle",
        "Sort_ProfessionUp", "Sort_ProfessionDown", "Sort_NameUp", "Sort_NameDown",
    ];

    /// <summary>Positions in the list, in the order to show them; equals stay in the order of hiring.</summary>
    public static List<int> Sort(List<CrafterData> crafters, int order) =>
    [
        .. Enumerable.Range(0, crafters.Count)
            .Order(Comparer<int>.Create((a, b) => Compare(crafters[a], crafters[b], order))),
    ];

    private static int Compare(CrafterData a, CrafterData b, int order) => order switch
    {
        0 => a.level - b.level,
        1 => b.level - a.level,
        2 => Busyness(b).CompareTo(Busyness(a)),
        3 => Busyness(a).CompareTo(Busyness(b)),
        4 or 5 when a.learnerTemplateName == b.learnerTemplateName => b.level - a.level,
        4 => CompareTexts(a.learnerTemplateName, b.learnerTemplateName),
        5 => CompareTexts(b.learnerTemplateName, a.learnerTemplateName),
        BY_NAME => CompareTexts(a.crafterName, b.crafterName),
        _ => CompareTexts(b.crafterName, a.crafterName),
    };

    /// <summary>Rises from idle with nothing to make, over idle and finished, to working.</summary>
    private static (int Stage, int Level) Busyness(CrafterData crafter) =>
        crafter.isCrafting ? (crafter.isCraftingComplete ? 2 : 3, 0) : (crafter.canCraftItemInt, crafter.level);

    private static int CompareTexts(string a, string b) => string.Compare(a, b, StringComparison.CurrentCulture);
}
