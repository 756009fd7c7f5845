/*
 * Hands a fight to the inherited Compare, which learns through Question which member the two
 * fields name.
 */
namespace Brindlemark.Game.Model.Conditions;

/// <summary>Compares a named member of a running fight.</summary>
public sealed class CombatSessionGameCondition : CombatMemberCondition
{
    public string combatSessionProperty = "";
    public GameConditionPropertyType combatSessionPropertyType;

    public override MemberQuestion Question =>
        Ask(typeof(CombatSession), combatSessionPropertyType, combatSessionProperty);

    public bool EvaluateCondition(CombatSession? combatSession)
    {
        // Runs before Compare has refused a missing fight, so each read in this text must allow
        // for null.
        CombatTrace.Write($"Evaluating CombatSessionGameCondition condition '{name}' for combatSession "
            + $"'{combatSession?.uniqueCombatSessionId}' Expedition:{combatSession?.expeditionId} "
            + $"LeadHero:{combatSession?.leadHero?.heroName}");
        return Compare(combatSession, nameof(combatSession));
    }
}
