namespace Brindlemark.Game.Model.Heroes;

/// <summary>The eight orders in which the heroes can be listed.</summary>
public static class HeroSorting
{
    public const int BY_NAME = 6;

    /// <summary>Keys in the language files; an order's number is its position here.</summary>
    public static readonly IReadOnlyList<string> Captions =
    [
        "Sort_LevelUp", "Sort_LevelDown", "Sort_Parties", "Sort_PartiesReversed",
        "Sort_ClassUp", "Sort_ClassDown", "Sort_NameUp", "Sort_NameDown",
    ];

    /// <summary>Equals stay in the order of hiring.</summary>
    public static List<HeroData> Sort(IEnumerable<HeroData> heroes, int order) =>
        [.. heroes.Order(Comparer<HeroData>.Create((a, b) => Compare(a, b, order)))];

    private static int Compare(HeroData a, HeroData b, int order) => order switch
    {
        0 => a.level - b.level,
        1 => b.level - a.level,
        2 or 3 when a.isOnExpedition != b.isOnExpedition => a.isOnExpedition ? -1 : 1,
        2 or 3 when !a.isOnExpedition => b.level - a.level,
        2 => string.CompareOrdinal(a.expeditionId, b.expeditionId),
        3 => string.CompareOrdinal(b.expeditionId, a.expeditionId),
        4 or 5 when a.heroClassName == b.heroClassName => b.level - a.level,
        4 => CompareTexts(a.heroClassName, b.heroClassName),
        5 => CompareTexts(b.heroClassName, a.heroClassName),
        BY_NAME => CompareTexts(a.heroName, b.heroName),
        _ => CompareTexts(b.heroName, a.heroName),
    };

    private static int CompareTexts(string a, string b) => string.Compare(a, b, StringComparison.CurrentCulture);
}
