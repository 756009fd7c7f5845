/*
 * Finds one target for an attacker: the attacker itself, its friend from the battle plan, or a
 * member of a row on the chosen side. ObtainTarget tries these in that order, turns the reach into
 * the farthest row allowed, lets CombatSide pick a row through PickGroup, and then picks among the
 * members who pass. The row is settled before conditions and trigger are asked, so if nobody in it
 * passes, the result is null even when another row holds someone who would.
 */
namespace Brindlemark.Game.Model.Combat;

// The choice of one target: first the side, then a row within reach, then a member of it.
public sealed partial class TargetingProfile
{
    /// <summary>
    /// Allies are chosen without regard to distance, so this takes the place of a computed row
    /// limit for them.
    /// </summary>
    private const int ANY_ROW = 99;

    /// <param name="maxRangeOverride">A reach in rows, or -1.</param>
    public CombatantOrderedParticipant? ObtainTarget(CombatSession combatSession, CombatantOrderedParticipant attacker,
        HeroActionInstruction? instruction, int maxRangeOverride = -1)
    {
        // Reach and trigger are not asked of an attacker that targets itself, and a condition on
        // the hero counts as met here.
        if (selfTargeting)
            return CheckTargetConditions(combatSession, attacker) ? attacker : null;
        // A friend is returned before reach, conditions and trigger come into play. Without one,
        // the search goes on as for any other profile.
        if (FriendOf(combatSession, attacker) is { } friend)
            return friend;

        var isForAllies = targetGroup == TargetGroupSide.Allies;
        // Both being equal means the heroes' side: a hero seeking allies (true, true) or a monster
        // seeking enemies (false, false). The two mixed cases give the monsters.
        var side = isForAllies == attacker.isHero ? combatSession.heroSide : combatSession.MOBSide;
        var reach = maxRangeOverride != -1 ? maxRangeOverride : ReachOf(attacker, instruction);
        // Turns around the range formula for opponents, other row + own row - 1. A reach of 3 from
        // row 2 allows rows up to 2, and 2 + 2 - 1 is 3 again. A reach of 1 from row 3 would give
        // -1, which becomes 0, meaning no row.
        var maxRow = isForAllies ? ANY_ROW : Math.Max(reach - attacker.rawRow + 1, 0);
        CombatTrace.Write($"TargetingProfile(ObtainTarget): Attacker:{attacker.combatLogUnitName} Profile:{name} "
            + $"maxRangeForAssessment:{reach} AttackerRow:{attacker.rawRow} maxRowAllowed:{maxRow}");
        if (PickGroup(side, maxRow) is not { } group)
        {
            CombatTrace.Write($"TargetingProfile(ObtainTarget): No target group found for '{name}'\n{side}");
            return null;
        }

        // Whoever was the target last time stays it, conditions or not, as long as the row is the chosen one.
        if (combatSession.GetCombatantById(attacker.lastTargetId) is { isAlive: true } last
            && last.combatGroup == group && attacker.rangeToOtherCombatant(last) <= reach)
        {
            return last;
        }

        // Conditions on the hero are asked here, unlike in CheckTargetConditions, and the trigger
        // comes last, only for members who have passed the rest.
        var target = PickMember(group.members.FindAll(member =>
            member.isAlive && MeetsConditions(combatSession, member) && MeetsTrigger(attacker, member, instruction)));
        if (target is null)
            CombatTrace.Write($"Unable to find a target for '{name}' profile");
        return target;
    }

    /// <summary>Asks only the conditions on the fight and on the combatant.</summary>
    public bool CheckTargetConditions(CombatSession combatSession, CombatantOrderedParticipant target) =>
        targetConditions.TrueForAll(condition => AskOfCombat(condition, combatSession, target) ?? true);

    /// <summary>
    /// Null means that the condition is of a kind not handled here, and the caller decides what
    /// follows: CheckTargetConditions counts it as met in silence, MeetsConditions first tries it
    /// as a condition on a hero and otherwise logs it through PassOver.
    /// </summary>
    private static bool? AskOfCombat(
        GameCondition condition, CombatSession session, CombatantOrderedParticipant target) => condition switch
    {
        CombatSessionGameCondition ofFight => ofFight.EvaluateCondition(session),
        CombatantOrderedParticipantGameCondition ofTarget => ofTarget.EvaluateCondition(target),
        CombatOrderedParticipantHasActiveEffectGameCondition ofEffects => ofEffects.EvaluateCondition(target),
        _ => null,
    };

    /// <summary>
    /// Counts as met if there is no instruction, no trigger set, or the attacker is not a hero;
    /// only then is the trigger itself left unasked.
    /// </summary>
    private static bool MeetsTrigger(
        CombatantOrderedParticipant attacker, CombatantOrderedParticipant target, HeroActionInstruction? instruction) =>
        instruction is not { hasTrigger: true, actionTrigger: { } trigger } || attacker.heroData is not { } hero
        || trigger.TriggerConditionMet(hero, target, instruction);

    /// <summary>
    /// A condition on a hero fails for a monster, which has no heroData, so one such condition
    /// keeps monsters from being chosen.
    /// </summary>
    private bool MeetsConditions(CombatSession session, CombatantOrderedParticipant target) =>
        targetConditions.TrueForAll(condition => condition is HeroGameCondition ofHero
            ? target.heroData is { } hero && ofHero.EvaluateCondition(hero)
            : AskOfCombat(condition, session, target) ?? PassOver(condition));

    private bool PassOver(GameCondition condition)
    {
        Log.Error($"Unable to evaluate condition type of '{condition.name}' for targetingProfile '{name}'");
        return true;
    }

    private CombatantOrderedParticipant? FriendOf(CombatSession session, CombatantOrderedParticipant attacker)
    {
        if (!preferFriendTarget)
            return null;
        // Only reported; the friend is still looked up and returned.
        if (targetGroup != TargetGroupSide.Allies)
            Log.Error("Invalid combination of Enemy group and preferFriend flag");
        return session.GetCombatantById(
            attacker.mobInstance?.battlePlanFriendUniqueID ?? attacker.heroData?.battlePlanFriendUniqueID);
    }

    /// <summary>
    /// The profile's own maxRange counts only when weapon limits are ignored. Otherwise a hero's
    /// attack asks its weapons, and everything else, monsters included, reaches 1 row: from row 1
    /// that is the enemy's front row, from row 2 it is none.
    /// </summary>
    private int ReachOf(CombatantOrderedParticipant attacker, HeroActionInstruction? instruction)
    {
        if (ignoreWeaponRangeLimits)
            return maxRange;
        return attacker.heroData is { } hero && instruction?.heroAction is HeroAttackAction attack
            ? attack.maxAttackRangeForAction(hero)
            : 1;
    }

    /// <summary>
    /// With a maxRow of 0 only closest can still find a row, as it does not look at the reach. A
    /// null from here ends the search in ObtainTarget.
    /// </summary>
    private CombatGroup? PickGroup(CombatSide side, int maxRow) => groupSelection switch
    {
        GroupTargetingOptions.random => side.randomGroup(maxRow),
        GroupTargetingOptions.closest => side.closestGroup(1),
        GroupTargetingOptions.farthest => side.farthestGroup(maxRow),
        GroupTargetingOptions.largest => side.largestGroup(maxRow),
        GroupTargetingOptions.smallest => side.smallestGroup(maxRow),
        GroupTargetingOptions.toughest => side.toughestGroup(maxRow),
        GroupTargetingOptions.weakest => side.weakestGroup(maxRow),
        GroupTargetingOptions.containsWeakest => side.containsWeakest(maxRow),
        GroupTargetingOptions.containsToughest => side.containsToughest(maxRow),
        GroupTargetingOptions.mostDamaging => side.containsMostDamaging(maxRow),
        GroupTargetingOptions.leastDamaging => side.containsLeastDamaging(maxRow),
        _ => null,
    };

    /// <summary>
    /// Compares only the candidates handed in, so weakest means the weakest of those in the row who
    /// met the conditions and the trigger, not of the whole row.
    /// </summary>
    private CombatantOrderedParticipant? PickMember(List<CombatantOrderedParticipant> candidates) =>
        individualSelection switch
        {
            IndividualTargetingOptions.random => candidates.randomMember(),
            IndividualTargetingOptions.mostDamaged => candidates.mostDamaged(),
            IndividualTargetingOptions.leastDamaged => candidates.leastDamaged(),
            IndividualTargetingOptions.toughest => candidates.toughestMember(),
            IndividualTargetingOptions.weakest => candidates.weakestMember(),
            _ => null,
        };
}
