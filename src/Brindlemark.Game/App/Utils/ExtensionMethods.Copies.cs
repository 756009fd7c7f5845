/*
 * Copies lists so that adding or removing in the copy leaves the source as it was. Some overloads
 * share the elements, others copy them too, through the element's own Clone or through CopiesOf.
 * The compiler picks the overload by the declared element type, which therefore also decides how
 * deep the copy goes. Overloads that accept null return an empty list for it.
 */
namespace Brindlemark.Game.App;

public static partial class ExtensionMethods
{
    // New lists that share their elements.
    public static List<string> Clone(this List<string>? source) => [.. source ?? []];

    public static List<LearnableSkill> Clone(this List<LearnableSkill> source) => [.. source];

    /// <summary>
    /// Null entries are kept, so each hero stays at the same position as in the source.
    /// </summary>
    public static List<HeroData?> Clone(this IEnumerable<HeroData?>? source) => [.. source ?? []];

    public static List<TutorialStepAction> Clone(this List<TutorialStepAction> source) => [.. source];

    // New lists of new elements.
    public static List<ActiveEffect> Clone(this List<ActiveEffect> source) =>
        source.ConvertAll(effect => effect.Clone());

    public static List<Recipe> Clone(this List<Recipe> source) => source.ConvertAll(recipe => recipe.Clone());

    /// <summary>
    /// Null entries are dropped here, so the copy can be shorter than the source and positions may
    /// shift.
    /// </summary>
    public static List<SkillAcquiredDetails> Clone(this IEnumerable<SkillAcquiredDetails?>? source) =>
        [.. (source ?? []).OfType<SkillAcquiredDetails>().Select(skill => skill.Clone())];

    public static List<ItemIngredientDetails> Clone(this List<ItemIngredientDetails> source) => CopiesOf(source);

    public static List<OutlineableObjectSpecification> Clone(this List<OutlineableObjectSpecification>? source) =>
        source?.ConvertAll(outline => outline.Clone()) ?? [];

    public static List<AllowedOtherObjectDetails> Clone(this List<AllowedOtherObjectDetails>? source) =>
        CopiesOf(source);

    public static List<TutorialBroadCastMethod> Clone(this List<TutorialBroadCastMethod> source) => CopiesOf(source);

    // For records that hold nothing but plain values.
    private static List<T> CopiesOf<T>(List<T>? source) where T : class =>
        source?.ConvertAll(record => (T)SavedJson.Snapshot(record)) ?? [];
}
