namespace Brindlemark.Game.Model.Conditions;

/// <summary>How many of the listed effects a combatant must hold.</summary>
public enum GameConditionCheckType
{
    HasAny,
    HasAll,
    HasNone,
}
