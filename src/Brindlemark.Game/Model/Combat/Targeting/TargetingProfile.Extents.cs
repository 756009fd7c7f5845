/*
 * Widens one chosen target into the list of combatants that are reached with it.
 * GetTargetsFromExtent filters the living members of the target's own side by rawRow and column,
 * and for one extent passes the result to KeepOneNeighbour, which thins it by chance. The list may
 * be empty or lack the target, so callers must not count on finding it there.
 */
namespace Brindlemark.Game.Model.Combat;

// How far a taunt or a thing from the belt spreads from its target.
public sealed partial class TargetingProfile
{
    /// <summary>
    /// Goes by the units' own columns, gaps included, unlike <see cref="CombatSystem.ObtainTargetList"/>.
    /// </summary>
    public static List<CombatantOrderedParticipant> GetTargetsFromExtent(
        CombatantOrderedParticipant primaryTarget, TargetingExtentProfile targetingExtent)
    {
        var (row, column) = (primaryTarget.rawRow, primaryTarget.column);
        // Without a side there is nobody to filter, so every extent but targetUnitOnly gives an
        // empty list.
        var living = primaryTarget.combatSide?.liveMembers ?? [];
        // allGroups hands back the very list that liveMembers gave, while the filtered extents
        // build new ones.
        return targetingExtent switch
        {
            TargetingExtentProfile.targetUnitOnly => [primaryTarget],
            TargetingExtentProfile.targetAndRandomSideUnit => KeepOneNeighbour(Neighbourhood(), primaryTarget),
            TargetingExtentProfile.targetAndBothSideUnits => Neighbourhood(),
            TargetingExtentProfile.allGroupsInThisRow => living.FindAll(member => member.column == column),
            TargetingExtentProfile.allInARowEndingWithThisGroup =>
                living.FindAll(member => member.column == column && member.rawRow <= row),
            TargetingExtentProfile.allInARowStartingWithThisGroup =>
                living.FindAll(member => member.column == column && member.rawRow >= row),
            TargetingExtentProfile.allInThisGroup => living.FindAll(member => member.rawRow == row),
            TargetingExtentProfile.allGroups => living,
            _ => [],
        };

        // From column 2 this reaches columns 1 to 3 of the same rawRow; column 4 does not step in
        // for an empty 3.
        List<CombatantOrderedParticipant> Neighbourhood() =>
            living.FindAll(member => member.rawRow == row && member.column - column is >= -1 and <= 1);
    }

    private static List<CombatantOrderedParticipant> KeepOneNeighbour(
        List<CombatantOrderedParticipant> targets, CombatantOrderedParticipant primary)
    {
        while (targets.Count >= 3)
        {
            // Drawing the target only costs another try, so it stays: of columns 1, 2 and 3 around
            // target 2, either 1 or 3 goes.
            var drawn = Chance.Range(0, targets.Count);
            if (targets[drawn] != primary)
                targets.RemoveAt(drawn);
        }

        return targets;
    }
}
