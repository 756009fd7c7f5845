/*
 * Holds the members of one row and answers for the row as a whole: its totals, its name, the
 * places in it and the member that fits a given choice. CombatSide creates the rows, puts members
 * straight into the list and renumbers the rows through groupRow when one moves up. Counts and
 * picks are worked out from the members at each read, but totalHP and totalDamage are stored, so
 * EvaluateGroup has to run after health has changed and before they are compared.
 */
namespace Brindlemark.Game.Model.Combat;

/// <summary>One row of one side. Its members never leave it, they only fall; the row as a whole moves up.</summary>
public sealed class CombatGroup(
    bool isHeroGroup, int initialRow, string combatSessionId, List<CombatantOrderedParticipant>? startMembers = null)
{
    private int _groupRow = initialRow;

    /// <summary>
    /// Built from the first row number and kept when the row moves up: a row that starts as 2 still
    /// ends in "_2" once groupRow is 1.
    /// </summary>
    public string uid { get; } = $"{combatSessionId}_{initialRow}";
    public List<CombatantOrderedParticipant> members { get; } = startMembers ?? [];
    public bool isHeroes => isHeroGroup;

    // The two totals count the living, as of the last evaluation.
    public int totalHP { get; private set; }
    public int totalDamage { get; private set; }

    /// <summary>1 is the front. Setting it moves the members along.</summary>
    public int groupRow
    {
        get => _groupRow;
        set
        {
            // The fallen are renumbered too, so the whole row keeps one number. The new value
            // reaches the hero or monster itself, since rawRow writes through to it.
            _groupRow = value;
            foreach (var member in members)
                member.rawRow = value;
        }
    }

    public int numberOfMembers => members.Count;
    public int liveMemberCount => members.Count(static member => member.isAlive);
    public bool isDeadGroup => !members.Exists(static member => member.isAlive);
    public int averageHP => members.Count == 0 ? 0 : totalHP / members.Count;
    public List<CombatantOrderedParticipant> liveMembers => members.liveMembers();
    public CombatantOrderedParticipant? randomMember => members.randomMember();
    public CombatantOrderedParticipant? weakestMember => members.weakestMember();
    public CombatantOrderedParticipant? toughest => members.toughestMember();
    public CombatantOrderedParticipant? mostDamaged => members.mostDamaged();
    public CombatantOrderedParticipant? leastDamaged => members.leastDamaged();
    public int mostDamagedHP => mostDamaged?.currentHealth ?? 0;
    public int leastDamagedHP => leastDamaged?.currentHealth ?? 0;

    public string getFirstLiveHeroName =>
        liveMembers.FirstOrDefault()?.heroData?.heroName ?? "CombatGroup(getFirstLiveHeroName): NONE!";

    /// <summary>
    /// The first member, alive or fallen, gives its kind's name to a whole row of monsters. Only
    /// the living decide the number: three of a kind with one left standing take the singular. An
    /// empty row of monsters gives "".
    /// </summary>
    public string groupName => (isHeroes, members.FirstOrDefault()?.mobInstance) switch
    {
        (true, _) => liveMemberCount == 1 ? getFirstLiveHeroName : "heroes",
        (_, { template: { } kind }) => liveMemberCount > 1 ? kind.MOBNamePlural : kind.MOBName,
        (_, var stray) => stray?.MOBTemplateName ?? "",
    };

    public void AddMember(CombatantOrderedParticipant cop)
    {
        // A fallen member reports FALLEN_COLUMN, so a living newcomer can take its old column
        // without an error. A clash is only logged, and the newcomer joins the row all the same.
        if (cop.isAlive && members.Exists(member => member.column == cop.column))
        {
            Log.Error($"CombatGroup(AddMember): Error adding member '{cop.combatLogUnitName}' in column {cop.column} "
                + "to group as position is already filled!");
        }

        members.Add(cop);
    }

    public void EvaluateGroup()
    {
        // Starts from zero because the same row is counted again at each evaluation.
        totalHP = totalDamage = 0;
        foreach (var member in members)
        {
            if (!member.isAlive)
                continue;
            if (member.rawRow != _groupRow)
            {
                Log.Error($"Member #{members.IndexOf(member)}-{member.combatLogUnitName} out of sync with group. "
                    + $"RawRow={member.rawRow} and GroupRow is {_groupRow}");
            }

            totalHP += member.currentHealth;
            totalDamage += member.damageSuffered;
        }
    }

    /// <returns>The place in the row, from 1; -1 for a stranger.</returns>
    public int GetMemberColumn(CombatantOrderedParticipant cop, bool deadStillFillColumns)
    {
        // With A fallen and B and C alive, in that order, B is in column 2 if the dead still fill
        // columns. If they don't, the living close up: B is in 1, C in 2, and A gets
        // FALLEN_COLUMN.
        var index = members.IndexOf(cop);
        if (index < 0)
            return -1;
        if (deadStillFillColumns)
            return index + 1;
        return cop.isAlive ? liveMembers.IndexOf(cop) + 1 : CombatantOrderedParticipant.FALLEN_COLUMN;
    }
}
