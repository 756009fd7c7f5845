/*
 * Offers a mission counted in items sold to customers if HasRoomFor accepts the two customer-sale
 * types; TradeMissionDefinition.Offer draws the quantity and offers nothing without one.
 */
namespace Brindlemark.Game.Model.Missions;

/// <summary>Sell so many things to customers.</summary>
public sealed class SellXItemsToNPCsMissionDefinition : TradeMissionDefinition
{
    public override void CreateMission()
    {
        if (!HasRoomFor(MissionType.SellXItemsToNPC, MissionType.SellSpecificItemToNPC))
            return;
        Offer(MissionType.SellXItemsToNPC, ActiveMission.MISSIONFOCUSTYPE_NPCSALES,
            "Sell {0} items to visiting customers", "sell {0} items to visiting customers");
    }
}
