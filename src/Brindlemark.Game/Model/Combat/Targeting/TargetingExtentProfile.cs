namespace Brindlemark.Game.Model.Combat;

/// <summary>How far an action spreads from its target.</summary>
public enum TargetingExtentProfile
{
    targetUnitOnly,
    targetAndRandomSideUnit,
    targetAndBothSideUnits,
    allGroupsInThisRow,
    allInARowEndingWithThisGroup,
    allInARowStartingWithThisGroup,
    allInThisGroup,
    allGroups,
}
