namespace Brindlemark.Game.Missions;

/// <summary>What trading asks about the goals of the missions on the board.</summary>
public partial class MissionDefinition
{
    /// <summary>The places in the inventory of the items that a mission wants sold to a customer.</summary>
    public static List<int> SellMissionInventoryOrdinals() =>
    [
        .. from mission in PlayerData.instance.activeMissions
           where mission.missionType == MissionType.SellSpecificItemToNPC
           from slot in PlayerData.instance.inventory.Index()
           where slot.Item.quantity > 0 && slot.Item.itemDetails.templateUID == mission.itemTemplateUID
           select slot.Index,
    ];
}
