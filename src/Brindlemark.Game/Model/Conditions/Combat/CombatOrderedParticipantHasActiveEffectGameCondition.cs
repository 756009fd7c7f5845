/*
 * Counts how many of the listed effects a combatant has, matched by uid, and judges that count by
 * checkType. The combatant must be passed in: the EvaluateCondition without parameters is not
 * overridden here, so it logs an error and answers no.
 */
namespace Brindlemark.Game.Model.Conditions;

/// <summary>Asks whether a combatant holds any, all or none of some effects.</summary>
public sealed class CombatOrderedParticipantHasActiveEffectGameCondition : GameCondition
{
    public bool applyToCOPPerformingAction;
    public bool applyToTargetCOP;
    public List<GameEffect> activeEffects = [];
    public GameConditionCheckType checkType;

    public bool EvaluateCondition(CombatantOrderedParticipant? combatantOrderedParticipant)
    {
        if (combatantOrderedParticipant is not { } combatant)
        {
            return ConditionEvaluatorUtility.Refuse(
                "CombatantOrderedParticipantGameCondition: combatantOrderedParticipant value " +
                $"has not been loaded for '{name}'!");
        }

        CombatTrace.Write($"Evaluating CombatOrderedParticipantHasActiveEffectGameCondition condition '{name}' "
            + $"for combatantOrderedParticipant UID:{combatant.uniqueId} Name:{combatant.combatLogUnitName}");
        // An effect listed twice is counted twice, here and in activeEffects.Count, so HasAll
        // still comes out right.
        var held = activeEffects.Count(effect => combatant.HasActiveGameEffectByUID(effect.uid));
        // With an empty list held is 0, so HasAll and HasNone hold and HasAny does not.
        var answer = checkType switch
        {
            GameConditionCheckType.HasAny => held > 0,
            GameConditionCheckType.HasAll => held == activeEffects.Count,
            GameConditionCheckType.HasNone => held == 0,
            _ => ConditionEvaluatorUtility.Refuse($"Unknown check type type of '{checkType}'"),
        };
        CombatTrace.Write($"Result of '{name}' is '{answer}'");
        return Traced(answer);
    }
}
