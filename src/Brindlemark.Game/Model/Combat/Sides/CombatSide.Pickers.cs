/*
 * Chooses a row or a member of this side by health, damage, size or chance, as TargetingProfile
 * asks. Choices between whole rows go through LiveGroups, which counts rows from the front of the
 * list; choices by a single member's health or damage go through LiveMembers and return the row
 * that holds the member. Totals of rows date from the last EvaluateSide, while a member's health
 * is read at the moment of the choice. Where nobody fits, the result is null.
 */
namespace Brindlemark.Game.Model.Combat;

// Choices of a row among the first few, or of a member. The fallen are passed over; among equals the first wins.
public sealed partial class CombatSide
{
    public CombatantOrderedParticipant? mostDamagedMember => members.mostDamaged();
    public CombatantOrderedParticipant? weakestMember => members.weakestMember();

    public CombatantOrderedParticipant? lowestPercentageHealthMember =>
        liveMembers.MinBy(member => member.currentHealthPercent);

    public CombatantOrderedParticipant? randomMember(int minRow, int maxRow) =>
        members.FindAll(member => member.rawRow >= minRow && member.rawRow <= maxRow).randomMember();

    public CombatGroup? randomGroup(int maxRow) =>
        LiveGroups(maxRow).ToList() is { Count: > 0 } groups ? groups[Chance.Range(0, groups.Count)] : null;

    /// <summary>The front row, whatever the reach.</summary>
    public CombatGroup? closestGroup(int maxRow) =>
        _combatGroupsByRow is [{ isDeadGroup: false } front, ..] ? front : null;

    /// <summary>
    /// The list runs from front to back, so the last living row within reach is the farthest.
    /// </summary>
    public CombatGroup? farthestGroup(int maxRow) => LiveGroups(maxRow).LastOrDefault();
    public CombatGroup? weakestGroup(int maxRow) => LiveGroups(maxRow).MinBy(group => group.totalHP);
    public CombatGroup? toughestGroup(int maxRow) => LiveGroups(maxRow).MaxBy(group => group.totalHP);
    public CombatGroup? leastDamagedGroup(int maxRow) => LiveGroups(maxRow).MinBy(group => group.totalDamage);
    public CombatGroup? mostDamagedGroup(int maxRow) => LiveGroups(maxRow).MaxBy(group => group.totalDamage);
    public CombatGroup? smallestGroup(int maxRow) => LiveGroups(maxRow).MinBy(group => group.liveMemberCount);
    public CombatGroup? largestGroup(int maxRow) => LiveGroups(maxRow).MaxBy(group => group.liveMemberCount);

    /// <summary>
    /// Compares single members, where weakestGroup compares totals. With 5 and 40 HP in one row and
    /// 20 and 20 in the next, this gives the first row, but weakestGroup gives the second, as 40 is
    /// less than 45.
    /// </summary>
    public CombatGroup? containsWeakest(int maxRow) =>
        LiveMembers(maxRow).MinBy(member => member.currentHealth)?.combatGroup;

    public CombatGroup? containsToughest(int maxRow) =>
        LiveMembers(maxRow).MaxBy(member => member.currentHealth)?.combatGroup;

    /// <summary>
    /// The search starts at 0 and a figure must be higher to win, so members whose damage is 0
    /// never bring their row forward.
    /// </summary>
    public CombatGroup? containsMostDamaging(int maxRow) =>
        GroupWithDamage(maxRow, attack => attack.maxDamage, 0, (damage, best) => damage > best);

    public CombatGroup? containsLeastDamaging(int maxRow) =>
        GroupWithDamage(maxRow, attack => attack.minDamage, int.MaxValue, (damage, best) => damage < best);

    /// <summary>
    /// Fallen rows use up reach as well: with maxRow 2 and a fallen front row, only the second is
    /// left to choose from. A maxRow of 0 leaves none.
    /// </summary>
    private IEnumerable<CombatGroup> LiveGroups(int maxRow) =>
        _combatGroupsByRow.Take(maxRow).Where(group => !group.isDeadGroup);

    private IEnumerable<CombatantOrderedParticipant> LiveMembers(int maxRow) =>
        members.Where(member => member.isAlive && member.rawRow <= maxRow);

    private CombatGroup? GroupWithDamage(
        int maxRow, Func<MOBAttackActionTemplate, float> damageOf, int best, Func<float, int, bool> beats)
    {
        CombatGroup? chosen = null;
        foreach (var member in LiveMembers(maxRow))
        {
            // Each hand of a hero counts as a figure of its own, weapon damage plus bonus, and
            // damageOf plays no part. A monster gives one figure for each attack in its template,
            // and none if it has no template.
            var figures = member.heroData is { } hero
                ? new[] { hero.rightWeaponAtts, hero.leftWeaponAtts }.Select(hand => hand.damage + hand.bonusDamage)
                : member.mobInstance?.template?.attacks.Select(damageOf) ?? [];
            foreach (var damage in figures)
            {
                if (beats(damage, best))
                    (chosen, best) = (member.combatGroup, Maths.RoundToInt(damage));
            }
        }

        return chosen;
    }
}
