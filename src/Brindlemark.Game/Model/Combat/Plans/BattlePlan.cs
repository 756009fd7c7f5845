namespace Brindlemark.Game.Model.Combat;

/// <summary>The saved list of actions that a hero works through in a fight, top to bottom and round again.</summary>
public sealed class BattlePlan
{
    public string name = "";
    public List<HeroActionInstruction> heroActions = [];

    public BattlePlan()
    {
    }

    public BattlePlan(string planName)
    {
        name = planName;
        Reset();
    }

    /// <summary>Leaves the standard attack as the only instruction.</summary>
    public void Reset() => heroActions = [new HeroActionInstruction(HeroData.HEROACTION_STANDARD_ATTACK, 0)];

    public void ResetAllCooldowns() => heroActions.ForEach(instruction => instruction.ResetCoolDown());

    /// <summary>Adds the action at the end of its phase. Whether it may join is the caller's question.</summary>
    /// <returns>The new entry, or null for an action that is unknown.</returns>
    public HeroActionInstruction? AddHeroAction(HeroData owningHero, string newActionUID)
    {
        if (HeroClassDatabase.GetHeroActionByUID(newActionUID) is not { } action)
            return null;

        var before = heroActions.FindIndex(entry => action.isOpening
            ? entry.heroAction is not { isPreCombatAction: true, isFinalizeOnlyAction: false }
            : !action.isFinalizeOnlyAction && entry.heroAction is { isFinalizeOnlyAction: true });
        var added = action.DefaultInstruction(owningHero);
        heroActions.Insert(before < 0 ? heroActions.Count : before, added);
        return added;
    }

    /// <summary>
    /// Adds the standard attack at the end of a plan that has lost an attack, because its hero holds another weapon now
    /// or has forgotten the move, and has no steady one left, so that nobody stands idle; and takes it out again when
    /// the plan can do without. One that was written without stays as it is.
    /// </summary>
    public void KeepAnAttack(HeroData owningHero)
    {
        var attacks = heroActions.FindAll(entry => !entry.isStandIn).Select(entry => entry.heroAction)
            .OfType<HeroAttackAction>().Where(move => move is { isOpening: false } and not IItemUsingHeroAction)
            .ToList();
        if (attacks.Count == 0 || owningHero.heroClass is null)
            return;

        var known = BrindlemarkUtils.HeroKnownActions(owningHero, enforceRequiredSkills: true);
        var left = attacks.FindAll(move => known.Contains(move.uid) && move.isAllowedByEquipment(owningHero));
        if (left.Count == attacks.Count || left.Exists(move => move.isSteady))
            heroActions.RemoveAll(entry => entry.isStandIn);
        else if (!heroActions.Exists(entry => entry.isStandIn))
            AddHeroAction(owningHero, HeroData.HEROACTION_STANDARD_ATTACK)?.isStandIn = true;
    }

    /// <summary>Makes the attack that stands in one of the plan's own, which no change of weapons takes out.</summary>
    public void AdoptStandIn() => heroActions.ForEach(entry => entry.isStandIn = false);

    public void RemoveHeroAction(int actionIndex) => heroActions.RemoveAt(actionIndex);

    public void ReplaceHeroAction(int actionIndex, string newActionUID, float defaultValue) =>
        heroActions[actionIndex] = new HeroActionInstruction(newActionUID, defaultValue);

    public bool BattlePlanContainsActionUID(string uid) => heroActions.Exists(entry => entry.heroActionUID == uid);

    public int CountHeroActionsByType<T>() where T : HeroAction => heroActions.Count(entry => entry.heroAction is T);
}
