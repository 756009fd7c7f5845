/*
 * Joins the names of game objects into one text. The overloads for classes, skills and effects
 * pick out a name and pass it to the one for strings, so they follow the rule of JoinAfterText.
 */
namespace Brindlemark.Game.App;

public static partial class ExtensionMethods
{
    /// <summary>
    /// Only empty texts at the start are left out: "", "a", "", "b" gives "a,,b". A piece's place
    /// in the result therefore need not match its place in the source.
    /// </summary>
    public static string ToCSVString(this IEnumerable<string> texts) => JoinAfterText(",", texts);

    public static string ToCSVString(this IEnumerable<EquipmentSlotType> slots) => string.Join(',', slots);

    public static string ToCSVString(this IEnumerable<HeroClassDefinition> classes) =>
        classes.Select(heroClass => heroClass.className).ToCSVString();

    public static string ToCSVString(this IEnumerable<LearnableSkill> skills) =>
        skills.Select(skill => skill.skillName).ToCSVString();

    public static string ToCSVString(this IEnumerable<GameEffect> effects) =>
        effects.Select(effect => effect.effectName).ToCSVString();

    /// <summary>
    /// The quotes keep a comma within a recipe's text apart from the commas between recipes.
    /// </summary>
    public static string ToCSVString(this IEnumerable<Recipe> recipes) =>
        recipes.Select(recipe => $"\"{recipe}\"").ToCSVString();

    /// <summary>
    /// Null and an empty list both give "ItemTypeList []".
    /// </summary>
    public static string ToCSVString(this IEnumerable<ItemType>? types) =>
        $"ItemTypeList [{string.Join(',', types ?? [])}]";

    /// <summary>What a customer is interested in, a line each.</summary>
    public static string ToDisplayString(this List<TradingProfile> profiles)
    {
        if (profiles.Count == 0)
            return "Nothing";
        var text = JoinAfterText(",\n", profiles.Select(profile => profile.description));
        // The pattern also covers a missing GameManager instance. The number counts all profiles,
        // even those whose empty description was skipped at the start.
        return GameManager.instance is { showDebugs: true } ? $"{text}\n{profiles.Count} entries" : text;
    }
}
