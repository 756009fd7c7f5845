namespace Brindlemark.Game.Model.Combat;

// Blows, the effects that ride on them, and how far they spread.
public static partial class CombatSystem
{
    /// <summary>Resolves every blow of a fight, a hero's or a monster's.</summary>
    /// <returns>False for a miss; a blow that is evaded or defended has still hit.</returns>
    public static bool ExecutePhysicalAttackOnEnemy(CombatSession combatSession,
        CombatantOrderedParticipant attackingUnit, CombatantOrderedParticipant target, Blow blow) =>
        new BlowResolution(combatSession, attackingUnit, target, blow).Resolve();

    /// <param name="applyAttacksUnitToEffects">Whether each effect counts one use, fired or not.</param>
    /// <returns>Whether the target is dead afterwards.</returns>
    public static bool ProcessPhysicalAttackEffects(CombatSession combatSession, CombatantOrderedParticipant target,
        List<ActiveEffect>? attackEffects, bool applyAttacksUnitToEffects, bool targetKilled,
        CombatantOrderedParticipant attackingUnit, int actualDamageDone)
    {
        if (attackEffects is not { Count: > 0 })
            return targetKilled;

        foreach (var record in attackEffects.LastToFirst())
        {
            if (record.gameEffect is not { } effect)
                continue;
            if (effect.doNotApplyWhenZeroDamage && actualDamageDone <= 0)
            {
                CombatTrace.Write($"*** Effect: {effect.effectName} not applied due to ZERO DAMAGE!");
                continue;
            }

            if ((!targetKilled || effect.applyEvenIfTargetDead) && record.percentageFireChance >= Chance.Range(0, 101))
                Fire(combatSession, record, effect, attackingUnit, target);
            if (applyAttacksUnitToEffects && record is { hasHolder: true, activeEffectOwner: { } holder })
                effect.HandleTimeBasedEvent(combatSession, holder, EffectTimeUnit.attacks, record, false);
        }

        return !target.isAlive;
    }

    /// <summary>
    /// Whom an attack or a bestowed effect reaches. It knows no neighbours, unlike
    /// <see cref="TargetingProfile.GetTargetsFromExtent"/>, and counts columns among the living.
    /// </summary>
    public static List<CombatantOrderedParticipant> ObtainTargetList(CombatSession combatSession,
        CombatantOrderedParticipant? attacker, CombatantOrderedParticipant target, TargetingExtentProfile extent)
    {
        var side = target.isHero ? combatSession.heroSide : combatSession.MOBSide;
        return extent switch
        {
            TargetingExtentProfile.targetUnitOnly or TargetingExtentProfile.targetAndRandomSideUnit
                or TargetingExtentProfile.targetAndBothSideUnits => [target],
            TargetingExtentProfile.allGroupsInThisRow or TargetingExtentProfile.allInThisGroup =>
                side.GetAllCOPsInGroup(target.rawRow),
            TargetingExtentProfile.allInARowEndingWithThisGroup =>
                Column().FindAll(member => member.rawRow <= target.rawRow),
            TargetingExtentProfile.allInARowStartingWithThisGroup =>
                Column().FindAll(member => member.rawRow >= target.rawRow),
            TargetingExtentProfile.allGroups => side.liveMembers,
            _ => [],
        };

        List<CombatantOrderedParticipant> Column() =>
            side.GetAllCOPsInAColumn(target.combatGroup?.GetMemberColumn(target, false) ?? -1).liveMembers();
    }

    private static void Fire(CombatSession session, ActiveEffect record, GameEffect effect,
        CombatantOrderedParticipant attacker, CombatantOrderedParticipant target)
    {
        CombatTrace.Write($"<color=#dddd00>Executing AttackEffect '{effect.effectName}' "
            + $"versus target '{target.combatLogUnitName}'</color>");
        effect.ExecuteEffect(session, [target.combatant!], attacker.combatant, null, effect.receivingEffectCollection,
            overrideMagnitude: record.effectMagnitude,
            overrideDuration: effect.QualityBasedDuration(record.sourceItemQuality));
    }
}
