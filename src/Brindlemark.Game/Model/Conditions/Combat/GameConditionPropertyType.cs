namespace Brindlemark.Game.Model.Conditions;

/// <summary>Whether a member of a fight that content names is a field or a property.</summary>
public enum GameConditionPropertyType
{
    Field,
    Property,
}
