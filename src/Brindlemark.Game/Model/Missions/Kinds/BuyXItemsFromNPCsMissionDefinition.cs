/*
 * Offers a mission to buy items from customers, leaving {0} in both wordings for the number.
 */
namespace Brindlemark.Game.Model.Missions;

/// <summary>Buy so many things from customers.</summary>
public sealed class BuyXItemsFromNPCsMissionDefinition : TradeMissionDefinition
{
    public override void CreateMission()
    {
        // Room is checked first, as that also proves a game is live.
        if (!HasRoomFor(MissionType.BuyXItemsFromNPC) || game.crafterCount == 0)
            return;
        Offer(MissionType.BuyXItemsFromNPC, ActiveMission.MISSIONFOCUSTYPE_NPCPURCHASES,
            "Buy {0} items from visiting ruzizus", "buy {0} items from visiting ruzizus");
    }
}
