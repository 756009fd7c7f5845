namespace Brindlemark.Game.Model.Conditions;

/// <summary>How many of the listed items a hero must wear.</summary>
public enum EquipmentRuleConditions
{
    HasAtLeastOneOf,
    HasExactlyOneOf,
    HasAllOf,
    AtLeastOneFromEachGroup,
    HasOnlyOneFromEachGroup,
}
