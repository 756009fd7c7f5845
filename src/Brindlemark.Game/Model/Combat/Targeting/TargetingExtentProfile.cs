namespace Brindlemark.Game.Model.Combat;

/// <summary>How far an action spreads from its target.</summary>
public enum TargetingExtentProfile
{
    /// <summary>The target alone.</summary>
    targetUnitOnly,

    /// <summary>Things from the belt and taunts also reach one neighbour.</summary>
    targetAndRandomSideUnit,

    /// <summary>Things from the belt and taunts also reach both neighbours.</summary>
    targetAndBothSideUnits,

    /// <summary>The target's row, or its column for things from the belt and taunts.</summary>
    allGroupsInThisRow,

    /// <summary>From the front as far as the target.</summary>
    allInARowEndingWithThisGroup,

    /// <summary>From the target to the back.</summary>
    allInARowStartingWithThisGroup,

    /// <summary>The target's row.</summary>
    allInThisGroup,

    /// <summary>The whole side.</summary>
    allGroups,
}
