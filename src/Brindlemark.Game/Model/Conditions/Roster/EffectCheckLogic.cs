namespace Brindlemark.Game.Model.Conditions;

/// <summary>How many of the listed effects an item must carry.</summary>
public enum EffectCheckLogic
{
    HasOnlyOneOf,
    HasNoneOf,
    HasAllOf,
}
