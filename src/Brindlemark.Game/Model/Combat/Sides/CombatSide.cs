namespace Brindlemark.Game.Model.Combat;

/// <summary>The heroes or the monsters of one fight, row by row; rebuilt after a load, never saved.</summary>
public sealed partial class CombatSide(bool isHeroes, string sideId)
{
    // More than any fight has. A row number in the millions, from an edited saved game, would use up the memory.
    private const int MOST_ROWS = 100;

    private readonly List<CombatGroup> _combatGroupsByRow = [];

    public bool isHeroes { get; } = isHeroes;
    public string combatSideId => sideId;
    public List<CombatantOrderedParticipant> members { get; } = [];
    public List<CombatantOrderedParticipant> liveMembers => members.liveMembers();
    public int liveMemberCount => members.Count(static member => member.isAlive);

    public void AddMember(CombatSession session, CombatantOrderedParticipant newMember)
    {
        if (newMember.isHero != isHeroes)
        {
            Log.Error("Error trying to at a member to the wrong side!");
            return;
        }

        var row = Math.Clamp(newMember.rawRow, 1, MOST_ROWS);
        if (_combatGroupsByRow.Count < row)
        {
            CombatTrace.Write($"CombatSide(AddMember): New Member UID:{newMember.uniqueId} "
                + $"Name '{newMember.combatLogUnitName}' rawRow is {newMember.rawRow} "
                + $"and combatGroupsByRow.Count is {_combatGroupsByRow.Count}");
        }

        while (_combatGroupsByRow.Count < row)
            _combatGroupsByRow.Add(new(isHeroes, _combatGroupsByRow.Count + 1, session.uniqueCombatSessionId));

        members.Add(newMember);
        newMember.participantSideID = sideId;
        newMember.combatSide = this;
        newMember.otherSide = isHeroes ? session.MOBSide : session.heroSide;
        newMember.combatGroup = _combatGroupsByRow[row - 1];
        newMember.combatGroup.members.Add(newMember);
        newMember.rawRow = row;
    }

    /// <summary>Recounts the rows and lets the living ones step over the fallen, which the log tells.</summary>
    public void EvaluateSide(List<string> combatLog)
    {
        _combatGroupsByRow.ForEach(group => group.EvaluateGroup());
        while (AdvanceOneRow(combatLog))
        {
            foreach (var (index, group) in _combatGroupsByRow.Index())
                group.groupRow = index + 1;
        }
    }

    public List<CombatantOrderedParticipant> GetAllCOPsInGroup(int targetRow) =>
        members.FindAll(member => member.isAlive && member.rawRow == targetRow);

    /// <param name="targetCol">A place among the living of a row, from 1.</param>
    public List<CombatantOrderedParticipant> GetAllCOPsInAColumn(int targetCol) =>
    [
        .. _combatGroupsByRow.SelectMany(group =>
            group.members.Where(member => group.GetMemberColumn(member, false) == targetCol)),
    ];

    public override string ToString() => $"Combat Side ID:{sideId}, Groups:{_combatGroupsByRow.Count} "
        + string.Concat(_combatGroupsByRow.Select((group, index) => $"\nGroup :{index}" + string.Concat(
            group.members.Select(member => $"\n  {member.uniqueId} {member.combatLogUnitName} "
                + $"Row:{member.rawRow} {member.currentHealth}/{member.maxHealth}"))));

    private bool AdvanceOneRow(List<string> combatLog)
    {
        var hasMoved = false;
        for (var i = 0; i < _combatGroupsByRow.Count - 1; i++)
        {
            var (ahead, behind) = (_combatGroupsByRow[i], _combatGroupsByRow[i + 1]);
            if (!ahead.isDeadGroup || behind.isDeadGroup)
                continue;

            (_combatGroupsByRow[i], _combatGroupsByRow[i + 1], hasMoved) = (behind, ahead, true);
            combatLog.Add(AdvanceLine(behind));
            CombatTrace.Write($"CombatSide(EvaluateSide): {combatLog[^1]}");
        }

        return hasMoved;
    }

    // A hero's name takes no article, and some monsters bring their own.
    private static string AdvanceLine(CombatGroup group)
    {
        var (name, isAlone) = (group.groupName, group.liveMemberCount == 1);
        var article = (group.isHeroes && isAlone) || name.StartsWith("The ", StringComparison.Ordinal) ? "" : "The ";
        return $"{article}{Markup.Literal(name)} advance{(isAlone ? "s" : "")}!";
    }
}
