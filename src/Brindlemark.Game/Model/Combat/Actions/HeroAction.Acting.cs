namespace Brindlemark.Game.Model.Combat;

// The test whether the action can be used now, and what all kinds do when it is.
public partial class HeroAction
{
    /// <summary>A fallback is tested without an instruction.</summary>
    public virtual bool AreActionConditionsMet(HeroData hero, CombatSession combatSession,
        CombatantOrderedParticipant? target, HeroActionInstruction? heroInstruction)
    {
        if (target is null)
            return Refuse("no target provided");
        if (actionCoolDownRounds > 0 && !hero.IsCooledDown(uid, combatSession.roundCounter))
            return Refuse("has not cooled down!");
        if ((phase == BEFORE_FIGHT && combatSession.roundCounter >= 1)
            || (phase == AFTER_FIGHT && !combatSession.isCombatResolved))
            return Refuse("is out of its phase");
        for (var index = 0; index < usageConditions.Count; index++)
        {
            if (!HoldsUsageCondition(index, hero, combatSession, target))
                return Refuse("fails a usage condition");
        }

        if (!isAllowedByEquipment(hero))
            return Refuse("not allowed by equipment");
        if (debugHeroAction)
            Log.Info($"HeroAction(AreActionConditionsMet): '{heroActionName}' TRUE!");
        return true;
    }

    /// <summary>
    /// Starts the cooldown and earns the strategy points. A fallback runs without an instruction, and its cooldown
    /// falls on the entry that it stood in for.
    /// </summary>
    public virtual void ExecuteAction(HeroData hero, CombatSession combatSession,
        CombatantOrderedParticipant? target, HeroActionInstruction? actionInstruction)
    {
        if (actionCoolDownRounds > 0)
        {
            hero.currentBattlePlan.heroActions.ElementAtOrDefault(hero.currentHeroActionPointer)
                ?.RecordLastUsed(combatSession.roundCounter);
        }

        combatSession.heroStrategyPoints += battleStrategyPoints;
        if (debugHeroAction)
        {
            Log.Info($"HeroAction(ExecuteAction): Hero '{hero.heroName}', Action '{heroActionName}', " +
                $"Used in Round:{combatSession.roundCounter}" +
                (actionCoolDownRounds > 0 ? $", CooldownRounds is {actionCoolDownRounds}" : ""));
        }
    }

    /// <summary>
    /// Called at the end of the round in which the action was used; for one before the fight, right after its use.
    /// Never called for preparations, nor for actions after the fight.
    /// </summary>
    public virtual void OnEndOfRound(HeroData hero, CombatSession combatSession)
    {
    }

    protected static CombatantOrderedParticipant? SeatOf(HeroData hero, CombatSession session) =>
        session.GetCombatantById(hero.uniqueUnitId);

    /// <summary>The action's line for the log, with the hero filled in.</summary>
    protected EffectMessage VerbOf(HeroData hero) => new EffectMessage(actionVerb).With("source", hero.combatLogName);

    /// <summary>Answers no, and tells an author who asked why.</summary>
    protected bool Refuse(string why)
    {
        if (debugHeroAction)
            Log.Info($"HeroAction(AreActionConditionsMet): Action '{heroActionName}' {why}");
        return false;
    }

    /// <summary>For kinds that spend something, and so test themselves once more before they do.</summary>
    protected bool MayExecute(HeroData hero, CombatSession session,
        CombatantOrderedParticipant? target, HeroActionInstruction? instruction)
    {
        if (AreActionConditionsMet(hero, session, target, instruction))
            return true;
        Log.Error($"Tried to execute action '{heroActionName}' even though conditions not met!");
        return false;
    }

    private bool HoldsUsageCondition(
        int index, HeroData hero, CombatSession session, CombatantOrderedParticipant target)
    {
        switch (usageConditions[index])
        {
            case CombatSessionGameCondition ofSession:
                return ofSession.EvaluateCondition(session);
            case HeroGameCondition ofHero:
                return ofHero.EvaluateCondition(hero);
            case CombatantOrderedParticipantGameCondition ofSeat:
                return ofSeat.EvaluateCondition(ofSeat.applyToTargetCOP ? target : SeatOf(hero, session));
            case CombatOrderedParticipantHasActiveEffectGameCondition ofEffects:
                return ofEffects.EvaluateCondition(ofEffects.applyToTargetCOP ? target : SeatOf(hero, session));
            case var other:
                Log.Error("HeroAction(AreActionConditionsMet): Unknown Condition class used for usage condition " +
                    $"#{index} : '{other.name}' for action '{name}'");
                return true;
        }
    }
}
