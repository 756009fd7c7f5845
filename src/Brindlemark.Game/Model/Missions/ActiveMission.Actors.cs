namespace Brindlemark.Game.Model.Missions;

public sealed partial class ActiveMission
{
    /// <summary>The participants who are still there to be shown.</summary>
    public List<MissionActorDetails> presentActors => missionActorDetails.FindAll(actor => actor.exists);

    public void AddNPCActor(string npcUID) => AddActor(new() { soldToNPCUID = npcUID });

    public void AddCrafterActor(string? crafterId)
    {
        if (!string.IsNullOrEmpty(crafterId))
            AddActor(new() { createdByCrafterUID = crafterId });
    }

    public void AddPartyMembers(IEnumerable<HeroData?> heroes)
    {
        foreach (var hero in heroes.OfType<HeroData>())
            AddActor(new() { partyMemberUID = hero.uniqueUnitId });
    }

    private void AddActor(MissionActorDetails actor)
    {
        var known = missionActorDetails.Find(other => other.partyMemberUID == actor.partyMemberUID
            && other.soldToNPCUID == actor.soldToNPCUID && other.createdByCrafterUID == actor.createdByCrafterUID);
        if (known is null)
            missionActorDetails.Add(actor);
        else
            known.weighting++;
    }
}
