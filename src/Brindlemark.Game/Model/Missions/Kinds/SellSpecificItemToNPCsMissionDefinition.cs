/*
 * Offers an order to sell a drawn item template to customers. CreateMission stops if there is no
 * room or no template, then sets the quantity and builds title and description from the same
 * phrase.
 */
namespace Brindlemark.Game.Model.Missions;

/// <summary>Sell one or two of a certain item to customers.</summary>
public sealed class SellSpecificItemToNPCsMissionDefinition : MissionDefinition
{
    /// <summary>Picks what is to be sold.</summary>
    public GameParameterItemTemplate? itemTemplateParameter;

    public override void CreateMission()
    {
        if (!HasRoomFor(MissionType.SellXItemsToNPC, MissionType.SellSpecificItemToNPC))
            return;
        if (itemTemplateParameter?.itemTemplateValue is not { } kind)
        {
            Log.Info("SellSpecificItemToNPCsMissionDefinition(CreateMission): "
                + $"Unable to select a template item for mission template '{name}'");
            return;
        }

        // Loot-only goods are asked for singly; others give 1 or 2, as Chance.Range leaves out its
        // upper bound of 3.
        var quantity = kind.isLootOnly ? 1 : Chance.Range(1, 3);
        var order = $"Sell {quantity} {kind.NameFor(quantity)}";
        Offer(new ActiveMission
        {
            missionType = MissionType.SellSpecificItemToNPC,
            missionFocusType = ActiveMission.MISSIONFOCUSTYPE_ITEMTEMPLATE,
            missionName = order, description = $"{order} to individual customers who visit your trading post",
            quantity = quantity, missionLevel = kind.itemLevel, itemTemplateUID = kind.uid,
        });
    }
}
