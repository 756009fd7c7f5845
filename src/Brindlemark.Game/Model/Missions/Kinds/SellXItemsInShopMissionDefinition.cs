/*
 * Offers a shelf-sales mission counted in items, provided there is room, a crafter and no mission
 * of its missionType yet; quantity and level come from TradeMissionDefinition.
 */
namespace Brindlemark.Game.Model.Missions;

/// <summary>Sell so many things from the shelves.</summary>
public sealed class SellXItemsInShopMissionDefinition : TradeMissionDefinition
{
    public override void CreateMission()
    {
        if (!HasRoomFor(MissionType.SellXItemsInShop, MissionType.SellYGoldWorthOfItemsInShop)
            || game.crafterCount == 0 || CountMissionsOfType(missionType) > 0)
            return;
        Offer(MissionType.SellXItemsInShop, ActiveMission.MISSIONFOCUSTYPE_SHOPSALES,
            "Sell {0} items in the shop", "sell {0} items in the shop");
    }
}
