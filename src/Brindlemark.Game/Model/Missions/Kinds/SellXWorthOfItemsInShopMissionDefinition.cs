/*
 * Offers a shelf-sales mission counted in gold, with its own level rule in place of the inherited
 * crafterCount + 1.
 */
namespace Brindlemark.Game.Model.Missions;

/// <summary>Take so much gold on the shelves.</summary>
public sealed class SellXWorthOfItemsInShopMissionDefinition : TradeMissionDefinition
{
    /// <summary>
    /// This is integer division: crafterLevels of 10 and 3 crafters give 10 / 3 + 1 = 4. The first
    /// case avoids dividing by zero.
    /// </summary>
    protected override int Level =>
        game.crafterCount == 0 ? 1 : Math.Max(1, game.crafterLevels) / game.crafterCount + 1;

    public override void CreateMission()
    {
        if (!HasRoomFor(MissionType.SellXItemsInShop, MissionType.SellYGoldWorthOfItemsInShop))
            return;
        Offer(MissionType.SellYGoldWorthOfItemsInShop, ActiveMission.MISSIONFOCUSTYPE_SHOPSALES,
            "Sell {0}gp worth of goods", "sell {0}gp worth of goods in the shop");
    }
}
