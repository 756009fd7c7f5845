namespace Brindlemark.Game.Missions;

/// <summary>What trading asks about the missions on the board.</summary>
public sealed partial class MissionDatabase
{
    public static int countOfNPCBuyingItemMissions =>
        PlayerData.instance.activeMissions.Count(mission => mission.isNPCBuyingMission);
    public static int countOfNPCSellingItemMissions =>
        PlayerData.instance.activeMissions.Count(mission => mission.isNPCSellingMission);
}
