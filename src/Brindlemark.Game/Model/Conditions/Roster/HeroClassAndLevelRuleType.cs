namespace Brindlemark.Game.Model.Conditions;

/// <summary>How many of a condition's requirements must hold.</summary>
public enum HeroClassAndLevelRuleType
{
    AtLeastOneOf,
    AllOf,
    NoneOf,
}
