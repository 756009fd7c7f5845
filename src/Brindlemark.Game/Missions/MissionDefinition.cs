namespace Brindlemark.Game.Missions;

/// <summary>What trading asks about the goals of the missions on the board.</summary>
public partial class MissionDefinition
{
    /// <summary>
    /// For each mission that wants an item sold to a customer, the first place in the inventory that holds one.
    /// </summary>
    public static List<int> SellMissionInventoryOrdinals() =>
    [
        .. from mission in PlayerData.instance.activeMissions
           where mission.missionType == MissionType.SellSpecificItemToNPC
           let place = PlayerData.instance.inventory.FindInventoryOrdinal(mission.itemTemplateUID)
           where place >= 0
           select place,
    ];
}
