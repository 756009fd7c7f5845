namespace Brindlemark.Game.Missions;

/// <summary>Somebody or something that took part in a mission; exactly one of the five ids is set.</summary>
public sealed class MissionActorDetails
{
    public string partyMemberUID = "";
    public string soldToNPCUID = "";
    public string createdByCrafterUID = "";
    public string itemTemlateUID = "";
    public string itemInstanceID = "";
    public int weighting = 1;   // how often
}
