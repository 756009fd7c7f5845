namespace Brindlemark.Game.Model.Attributes;

public partial class GameAttributes
{
    /// <summary>The member names; the two lists of display names run parallel to it.</summary>
    [KeptAcrossRuns]
    public static readonly List<string> gameAttributes = [.. AttributeAccessor.All.Select(a => a.Name)];

    [KeptAcrossRuns]
    public static readonly List<string> gameAttributeNames = [.. AttributeAccessor.All.Select(a => a.DisplayName)];

    [KeptAcrossRuns]
    public static readonly List<string> gameAttributeShortNames = [.. AttributeAccessor.All.Select(a => a.ShortName)];

    [KeptAcrossRuns]
    public static readonly List<string> bonusGameAttributes =
        gameAttributes.FindAll(name => name.StartsWith("bonus", StringComparison.Ordinal));

    public static string GetRandomAttribute => Draw(gameAttributes);

    public static string GetRandomBonusAttribute => Draw(bonusGameAttributes);

    /// <summary>The member name of one of the holder's values above 0, or "" when it has none.</summary>
    public static string GetRandomNonZeroAttribute(IGameAttributes item) =>
        Draw(gameAttributes.FindAll(name => AttributeAccessor.Named(name).Get(item) > 0));

    private static string Draw(List<string> names) => names.Count == 0 ? "" : names[Chance.Range(0, names.Count)];
}
