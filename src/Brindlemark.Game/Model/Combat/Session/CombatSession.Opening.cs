/*
 * Carries out the moves in the heroes' plans that fall outside the turns of a round. ExecuteRound
 * calls ExecutePreCombat before the first round, and PackUp calls RunPlans again after a victory
 * for the finalising moves. For each move RunPlans asks TargetIfPossible for a target and, if
 * there is one, hands it to ActOutOfTurn.
 */
namespace Brindlemark.Game.Model.Combat;

// What happens before the first round, and the moves that heroes make outside their turns.
public sealed partial class CombatSession
{
    private void ExecutePreCombat()
    {
        CombatTrace.Write($"<color=white>CombatSession(ExecuteRound): Executing Pre-Combat...</color>");
        if (combatants.Exists(member => member.isAlive))
        {
            RunPlans("PRE_COMBAT", action => action is { isPreCombatAction: true, isPreparation: true },
                COMBATLOG_PREPARATION_TEXT);
            DescribeCombatSetup();
            EvaluateSides(combatLog);   // a row may have set out empty or fallen
            RunPlans("PRE_COMBAT", action => action is { isPreCombatAction: true, isPreparation: false },
                initiativeWinningSide.isHeroes ? COMBATLOG_AMBUSHByHerosText : COMBATLOG_AMBUSHByMOBsText);
        }

        // Set even when nobody was alive to act, or ExecuteRound would come back here at its next
        // step.
        isPreCombatComplete = true;
    }

    /// <summary>Lets each living hero make every move of one phase that the plan holds and that is possible.</summary>
    /// <param name="heading">Written before the first move, so not at all when none is made.</param>
    private void RunPlans(string phase, Func<HeroAction, bool> belongs, string? heading = null)
    {
        foreach (var member in combatants)
        {
            // Monsters have no heroData and so get an empty list. The copy lets a move change the
            // plan while the loop runs.
            foreach (var instruction in member.heroData?.currentBattlePlan.heroActions.ToArray() ?? [])
            {
                // Life is checked again for each instruction, since an earlier move may have cost
                // the hero his own.
                if (!member.isAlive || instruction.heroAction is not { } action || !belongs(action))
                    continue;

                CombatTrace.Write($"<b><color=yellow>{phase} Action for '{member.heroData!.heroName}' - "
                    + $"Action:'{action.heroActionName}'</color></b>");
                if (TargetIfPossible(member, action, instruction) is not { } target)
                    continue;

                if (heading is not null)
                    combatLog.Add(heading);
                // Cleared after the first move, so one call writes its heading once, whichever
                // hero makes that move.
                heading = null;
                ActOutOfTurn(member.heroData!, action, target, instruction);
            }
        }
    }

    /// <summary>
    /// Tries one target: if its conditions fail, no other is sought and the move is dropped. An
    /// action without a targeting profile has no target either.
    /// </summary>
    private CombatantOrderedParticipant? TargetIfPossible(
        CombatantOrderedParticipant actor, HeroAction action, HeroActionInstruction instruction)
    {
        var target = action.targetingProfile?.ObtainTarget(this, actor, instruction, -1);
        if (target is null)
            CombatTrace.Write($"Target for the action was null!");
        else if (action.AreActionConditionsMet(actor.heroData!, this, target, instruction))
            return target;
        else
            CombatTrace.Write($"Condition for '{action.heroActionName}' was not met...");
        return null;
    }

    private void ActOutOfTurn(
        HeroData hero, HeroAction action, CombatantOrderedParticipant target, HeroActionInstruction instruction)
    {
        var living = LivingCount;
        action.ExecuteAction(hero, this, target, instruction);
        // These moves belong to no round, so their end-of-round step follows at once.
        if (action is { isPreCombatAction: true, isPreparation: false })
            action.OnEndOfRound(hero, this);
        // A drop from 5 living to 4 may have emptied a row. Finalising moves skip this, as the
        // fight is resolved by then.
        if (LivingCount < living && !isCombatResolved)
            EvaluateSides(combatLog);
    }
}
