namespace Brindlemark.Game.Rules;

/// <summary>Compares a named member of one combatant: the one who acts, or the target.</summary>
public sealed class CombatantOrderedParticipantGameCondition : CombatMemberCondition
{
    public bool applyToCOPPerformingAction;
    public bool applyToTargetCOP;
    public string copProperty = "";
    public GameConditionPropertyType copPropertyType;

    public override MemberQuestion Question => Ask(typeof(CombatantOrderedParticipant), copPropertyType, copProperty);

    public bool EvaluateCondition(CombatantOrderedParticipant? combatantOrderedParticipant) =>
        Compare(combatantOrderedParticipant, nameof(combatantOrderedParticipant));
}
