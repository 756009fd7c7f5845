/*
 * Plays one turn of a monster. DoMOBTurn repeats three steps up to attacksPerRound times:
 * PossibleActions gathers what can be done now, Pick chooses one by a draw, and Perform carries it
 * out. The list is gathered afresh each time, since an action may kill, heal or change effects and
 * so alter what is possible next.
 */
namespace Brindlemark.Game.Model.Combat;

// A monster's turn: so many actions, each drawn from those that are possible.
public sealed partial class MOBInstance
{
    public void DoMOBTurn(CombatSession combatSession, CombatantOrderedParticipant parentCOP)
    {
        lastActionPointer = 0;
        CombatTrace.Write($"MOBInstance(DoMOBTurn): '{uniqueId}:{name}' able to make an action is "
            + $"'{attacksPerRound > 0 && isMobile}' and attacks per round is {attacksPerRound}. "
            + $"Possible Actions = {mobActions.Count}. Attacks remaining={(isMobile ? attacksPerRound : 0)}");
        // A held monster loses its whole turn, and the log names the effect that holds it.
        if (activeEffects.Find(static effect => effect.gameEffect is { targetIsImmobilized: true }) is { } hold)
        {
            combatSession.AddCombatLogEntry(
                $"{combatLogName} is {hold.gameEffect!.vanillaDisplayEffectName} for {hold.remainingDurationDisplay}");
            return;
        }

        var made = 0;
        // The list is asked for last, only when the monster may still act, and an empty one ends
        // the turn. Pick therefore always gets at least one action.
        while (made < attacksPerRound && isMobile && combatSession.heroSide.liveMemberCount > 0
            && PossibleActions(combatSession, parentCOP) is { Count: > 0 } possible)
        {
            var draw = Chance.Range(0, 101);
            Perform(Pick(possible, draw), combatSession, parentCOP);
            made++;
            CombatTrace.Write($"Round #{combatSession.roundCounter} MobInstance:{uniqueId} "
                + $"TurnsMade:{made}/{attacksPerRound} ActionPercent:{draw}");
        }

        CombatTrace.Write($"Able to make actions = '{attacksPerRound > 0 && isMobile}' and "
            + $"madeAndAction='{made > 0}', liveHeroCount={combatSession.heroSide.liveMemberCount}");
    }

    // Nothing behind an action that must be taken is even considered.
    private List<MOBActionInstance> PossibleActions(CombatSession session, CombatantOrderedParticipant actor)
    {
        List<MOBActionInstance> possible = [];
        foreach (var action in mobActions)
        {
            // Availability is tested first, so the template is not asked about an action that is
            // barred in this round.
            if (!action.isAvailable(session.roundCounter) || !action.actionTemplate!.isActionPossible(session, actor))
                continue;
            possible.Add(action);
            if (action.mustExecuteIfPossible)
                break;
        }

        return possible;
    }

    // The chances are cumulative, so the share of an action that is not possible falls to the next one.
    private MOBActionInstance Pick(List<MOBActionInstance> possible, int draw)
    {
        foreach (var action in possible)
        {
            // With chances 40, 70 and 100, a draw of 55 passes over the first and takes the
            // second; if the second is not possible, it takes the third. The last one is taken
            // whatever its chance, so a list that ends below 100 still yields an action.
            var isChosen = action.chanceOfAction >= draw || action == possible[^1];
            CombatTrace.Write($"Will {(isChosen ? "" : "NOT ")}execute action #{mobActions.IndexOf(action)}-"
                + $"{action.UniqueMOBActionInstanceId} chance %{action.chanceOfAction}");
            if (isChosen)
                return action;
        }

        return possible[^1];
    }

    private void Perform(MOBActionInstance action, CombatSession session, CombatantOrderedParticipant actor)
    {
        lastActionPointer = mobActions.IndexOf(action);
        action.ExecuteActionUsingTemplate(session, actor, session.roundCounter);
        // The points are added for each action carried out, whatever came of it.
        session.mobStrategyPoints += action.actionTemplate!.battleStrategyPoints;
    }
}
