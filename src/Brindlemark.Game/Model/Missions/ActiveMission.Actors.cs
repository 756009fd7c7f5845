namespace Brindlemark.Game.Model.Missions;

public sealed partial class ActiveMission
{
    /// <summary>The participants who are still there to be shown, and may be known to have helped.</summary>
    public List<MissionActorDetails> presentActors =>
        missionActorDetails.FindAll(actor => actor.exists && !IsStillBringingIt(actor));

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

    /// <summary>A party is noted as soon as it has the lost thing, which is before its result may be known.</summary>
    private bool IsStillBringingIt(MissionActorDetails actor) =>
        actor is { weighting: 1, hero.expedition: { isClaimed: false } trip }
        && trip.lootItems.isQuestItemInInventory(missionUID);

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
