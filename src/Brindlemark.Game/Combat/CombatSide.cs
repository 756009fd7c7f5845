namespace Brindlemark.Game.Combat;

/// <summary>The heroes or the monsters of one fight; rebuilt after a load, never saved.</summary>
public sealed class CombatSide(bool isHeroes)
{
    public bool isHeroes { get; } = isHeroes;
    public string combatSideId => isHeroes ? "H" : "M";
    public List<CombatantOrderedParticipant> members { get; } = [];
    public List<CombatantOrderedParticipant> liveMembers => members.liveMembers();

    public void AddMember(CombatantOrderedParticipant member, CombatSide opposingSide)
    {
        members.Add(member);
        member.participantSideID = combatSideId;
        member.combatSide = this;
        member.otherSide = opposingSide;
    }
}
