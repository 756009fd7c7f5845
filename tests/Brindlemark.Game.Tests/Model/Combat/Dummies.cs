/*
 * Builds monster kinds and attacks with plain, fixed numbers, and gives the tests two short ways
 * to question a fight. Attack makes an action, Kind puts actions into a monster, and the tests
 * change single fields afterwards where a rule needs it.
 */
namespace Brindlemark.Game.Tests;

/// <summary>Monsters that do exactly one thing, so that a test of one rule is not disturbed by others.</summary>
internal static class Dummies
{
    /// <summary>
    /// The chances are cumulative bands: three actions get 33, 66 and 100 by whole-number division,
    /// so the last one reaches 100 for any count.
    /// </summary>
    public static MOBTemplate Kind(string name = "Sack", int health = 1000, params MOBActionTemplate[] actions) => new()
    {
        uid = name, MOBName = name, MOBNamePlural = name + "s", _maxHealth = health, accuracy = 200,
        mobActionTemplates =
        [
            .. actions.Select((action, index) => new MOBActionTemplateChance
            {
                actionTemplate = action, chance = 100 * (index + 1) / actions.Length,
            }),
        ],
    };

    /// <summary>It cannot be escaped and is never critical.</summary>
    public static MOBAttackActionTemplate Attack(string verb = "bites", int damage = 1)
    {
        var attack = new MOBAttackActionTemplate
        {
            name = verb, actionVerb = verb, minDamage = damage, maxDamage = damage, criticalChance = -1,
            canBeDefended = false, canBeEvaded = false,
            targetingProfile = ContentLibrary.Current.Find<TargetingProfile>("Front Hero"),
        };
        attack.attackedPositions.Prepare();
        return attack;
    }

    public static CombatantOrderedParticipant Seat(this CombatSession fight, IGameUnit unit) =>
        fight.GetCombatantById(unit.uniqueId)!;

    /// <summary>
    /// Counts occurrences, not lines, and minds upper and lower case.
    /// </summary>
    public static int Times(this CombatSession fight, string words) => fight.Story().AsSpan().Count(words);
}
