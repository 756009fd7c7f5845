/*
 * Picks members of a fight by health, damage or chance, looks them up by id, and has helpers for
 * party speed, monster counts and the order of battle actions. The picks start from liveMembers,
 * which builds a new list, and give null when nobody is alive. GetParticipantById, UniqueIDInList
 * and Copy take the list as it is, the fallen included. Only SortBattleActionsForDisplay reorders
 * the list it is given.
 */
namespace Brindlemark.Game.App;

// Choices among the members of a fight. Each passes over the fallen; among equals the first in the list wins.
public static partial class ExtensionMethods
{
    public static List<CombatantOrderedParticipant> liveMembers(this List<CombatantOrderedParticipant> source) =>
        source.FindAll(member => member.isAlive);

    /// <summary>
    /// MaxBy and MinBy return null for an empty list of objects instead of throwing, so callers
    /// must expect null once all have fallen.
    /// </summary>
    public static CombatantOrderedParticipant? toughestMember(this List<CombatantOrderedParticipant> source) =>
        source.liveMembers().MaxBy(member => member.currentHealth);

    public static CombatantOrderedParticipant? weakestMember(this List<CombatantOrderedParticipant> source) =>
        source.liveMembers().MinBy(member => member.currentHealth);

    public static CombatantOrderedParticipant? mostDamaged(this List<CombatantOrderedParticipant> source) =>
        source.liveMembers().MaxBy(member => member.damageSuffered);

    public static CombatantOrderedParticipant? leastDamaged(this List<CombatantOrderedParticipant> source) =>
        source.liveMembers().MinBy(member => member.damageSuffered);

    /// <summary>
    /// The count is tested first because there is no valid index into an empty list; in that case
    /// nothing is drawn either.
    /// </summary>
    public static CombatantOrderedParticipant? randomMember(this List<CombatantOrderedParticipant> source) =>
        source.liveMembers() is { Count: > 0 } living ? living[Chance.Range(0, living.Count)] : null;

    /// <summary>
    /// The list is new but the members are shared, so damage to a member shows in both lists.
    /// </summary>
    public static List<CombatantOrderedParticipant> Copy(this List<CombatantOrderedParticipant> source) => [.. source];

    public static bool UniqueIDInList(this List<CombatantOrderedParticipant> source, string uniqueId) =>
        source.GetParticipantById(uniqueId) is not null;

    public static CombatantOrderedParticipant? GetParticipantById(this List<CombatantOrderedParticipant> source,
        string uniqueId) => source.Find(member => member.uniqueId == uniqueId);

    /// <summary>
    /// The worst speed penalty of a party, in percent; fast heroes wait for the others, so never above 0.
    /// </summary>
    public static float expeditionSpeed(this IEnumerable<HeroData?> source) =>
        source.Select(hero => hero?.bonusSpeed ?? 0).Append(0).Min();

    /// <summary>
    /// Without the null test, a missing search type would match monsters that have no template, as
    /// both uids would be null. Templates are compared by uid, so they need not be the same object.
    /// </summary>
    public static bool ContainsMOBOfTemplate(this List<MOBInstance> source, MOBTemplate? searchType) =>
        searchType is not null && source.Exists(monster => monster.template?.uid == searchType.uid);

    public static int CountMOBOfTemplate(this List<MOBInstance> source, MOBTemplate? searchType)
    {
        if (searchType is null)
        {
            Log.Warning("ExtensionMethods(CountMOBOfTemplate): WARNING - searchType is null!");
            return 0;
        }

        // Monsters without a template are only reported; the count goes on without them.
        foreach (var stray in source.Where(monster => monster.template is null))
            Log.Warning($"ExtensionMethods(CountMOBOfTemplate): Warning - " +
                $"template is null for MOBInstance '{stray.combatLogName}'");
        return source.Count(monster => monster.template?.uid == searchType.uid);
    }

    public static void SortBattleActionsForDisplay(this List<string> source)
    {
        // Actions that are not found sort to the end. With int.MaxValue in play the orders are
        // compared through CompareTo, since a subtraction could overflow.
        static int Order(string uid) => HeroClassDatabase.GetHeroActionByUID(uid)?.displaySortOrder ?? int.MaxValue;
        source.Sort((one, other) => Order(one).CompareTo(Order(other)));
    }
}
