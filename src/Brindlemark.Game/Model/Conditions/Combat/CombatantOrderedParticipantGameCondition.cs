/*
 * Hands one combatant to the inherited Compare, which reads the member that copProperty names. The
 * two applyTo flags are not read here, so it is the caller who decides which combatant is asked
 * about.
 */
namespace Brindlemark.Game.Model.Conditions;

/// <summary>Compares a named member of one combatant: the one who acts, or the target.</summary>
public sealed class CombatantOrderedParticipantGameCondition : CombatMemberCondition
{
    public bool applyToCOPPerformingAction;
    public bool applyToTargetCOP;
    public string copProperty = "";
    public GameConditionPropertyType copPropertyType;

    public override MemberQuestion Question => Ask(typeof(CombatantOrderedParticipant), copPropertyType, copProperty);

    public bool EvaluateCondition(CombatantOrderedParticipant? combatantOrderedParticipant)
    {
        CombatTrace.Write($"Evaluating combatantOrderedParticipant condition '{name}' for combatantOrderedParticipant "
            + $"UID:{combatantOrderedParticipant?.uniqueId} Name:{combatantOrderedParticipant?.combatLogUnitName}");
        // The name passed along is used only in the error for a missing combatant.
        return Compare(combatantOrderedParticipant, nameof(combatantOrderedParticipant));
    }
}
