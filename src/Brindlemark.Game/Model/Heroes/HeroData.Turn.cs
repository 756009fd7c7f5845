namespace Brindlemark.Game.Model.Heroes;

// A hero's way through the battle plan: it goes round, and each turn takes the next move that can be made.
public sealed partial class HeroData
{
    private HeroAction? _actionPerformedThisTurn;
    private string _heroActionTargetUID = "";

    public HeroAction? currentHeroAction => _actionPerformedThisTurn;

    public int currentHeroActionPointer
    {
        get => _currentHeroActionPointer;
        set => _currentHeroActionPointer = value < currentBattlePlan.heroActions.Count ? value : 0;
    }

    /// <summary>The next instruction that belongs into a round; the present one when there is no other.</summary>
    public int findNextCombatActionPointerValue => RoundInstructions().FirstOrDefault(_currentHeroActionPointer);

    public CombatantOrderedParticipant? heroActionTarget(CombatSession session) =>
        session.GetCombatantById(_heroActionTargetUID);

    /// <summary>Looks at each instruction at most once, and leaves the pointer where the search ended.</summary>
    /// <param name="fallbackAction">Set, with no instruction returned, when one hands over to its fallback.</param>
    public HeroActionInstruction? FindNextViableHeroAction(CombatSession session, out HeroAction? fallbackAction)
    {
        var plan = currentBattlePlan.heroActions;
        currentHeroActionPointer = _currentHeroActionPointer;
        CombatTrace.Write($"Hero '{heroName}' {effectTargetHP}hp - Previous action was #{_currentHeroActionPointer} "
            + $"'{plan.ElementAtOrDefault(_currentHeroActionPointer)?.heroAction?.heroActionName ?? "NO ACTION!"}'");
        Choose(null, null);
        fallbackAction = null;

        foreach (var pointer in RoundInstructions())
        {
            _currentHeroActionPointer = pointer;
            if (TryInstruction(session, plan[pointer]))
                return plan[pointer];
            if (TryFallback(session, plan[pointer].heroAction!))
            {
                fallbackAction = _actionPerformedThisTurn;
                return null;
            }

            CombatTrace.Write($"Moving to next combat action in the plan...");
        }

        CombatTrace.Write($"NO ACTIONS ARE VIABLE for {heroName}!");
        _currentHeroActionPointer = findNextCombatActionPointerValue;   // once round, so back at the first one tried
        return null;
    }

    public void RecordCoolDown(string actionUID, int planIndex, int currentRound)
    {
        if (currentBattlePlan.heroActions.ElementAtOrDefault(planIndex) is not { } instruction)
            return;

        if (instruction.heroActionUID == actionUID)
            instruction.RecordLastUsed(currentRound);
        else
            Log.Error($"HeroData(RecordCoolDown): Hero '{heroName}' Action #{planIndex} - "
                + $"UID:{instruction.heroActionUID} not '{actionUID}'");
    }

    /// <summary>The plan's first instruction for the action decides; one that is not in the plan never is.</summary>
    public bool IsCooledDown(string heroActionUID, int thisRound)
    {
        if (currentBattlePlan.heroActions.Find(entry => entry.heroActionUID == heroActionUID) is not { } instruction)
        {
            CombatTrace.Write($"<color=yellow>Unable to locate heroActionUID:{heroActionUID} for hero {heroName} "
                + $"so returning false!</color>");
            return false;
        }

        var lastUsed = instruction.lastUsedRound;
        var isReady = lastUsed < 0 || lastUsed + instruction.heroAction?.actionCoolDownRounds < thisRound;
        CombatTrace.Write($"Hero '{heroName}' Round:{thisRound} Action:{instruction.heroAction} LastUsed:{lastUsed} "
            + $"CooledDown:{isReady}");
        return isReady;
    }

    // Their places in the plan, beginning after the pointer and ending with it.
    private IEnumerable<int> RoundInstructions()
    {
        var (plan, start) = (currentBattlePlan.heroActions, Math.Max(_currentHeroActionPointer + 1, 0));
        return Enumerable.Range(start, plan.Count).Select(place => place % plan.Count)
            .Where(place => plan[place].heroAction is { isPreCombatAction: false, isFinalizeOnlyAction: false });
    }

    private bool TryInstruction(CombatSession session, HeroActionInstruction instruction)
    {
        var action = instruction.heroAction!;
        CombatTrace.Write($"Assessing #{_currentHeroActionPointer} '{action.heroActionName}'");
        var target = instruction.ObtainTarget(this, session);
        if (!instruction.AreActionConditionsMet(this, session, target))
        {
            CombatTrace.Write($"<color=red>HeroData(nextViableHeroAction): Current action '{action.heroActionName}' "
                + $"for hero '{heroName}' is not viable!</color>");
            return false;
        }

        CombatTrace.Write($"CAN DO IT! NextAction is '{action.heroActionName}' Pointer is {_currentHeroActionPointer}, "
            + $"Target is {target?.combatLogUnitName} - {target?.currentHealth}/{target?.maxHealth}");
        Choose(action, target);
        return true;
    }

    private bool TryFallback(CombatSession session, HeroAction primary)
    {
        if (string.IsNullOrEmpty(primary.fallbackActionToTry)
            || HeroClassDatabase.GetHeroActionByName(primary.fallbackActionToTry) is not { } fallback)
        {
            return false;
        }

        CombatTrace.Write($"<color=yellow>Assessing FALLBACK ACTION - '{fallback.heroActionName}' "
            + $"for primary action '{primary.heroActionName}'</color>");
        var target = fallback.targetingProfile?.ObtainTarget(session, session.GetCombatantById(uniqueId)!, null, -1);
        if (!fallback.AreActionConditionsMet(this, session, target, null))
            return false;

        CombatTrace.Write(
            $"CAN DO FALLBACK ! NextAction is '{fallback.heroActionName}' Pointer is {_currentHeroActionPointer}");
        Choose(fallback, target);
        return true;
    }

    private void Choose(HeroAction? action, CombatantOrderedParticipant? target) =>
        (_actionPerformedThisTurn, _heroActionTargetUID) = (action, target?.uniqueId ?? "");
}
