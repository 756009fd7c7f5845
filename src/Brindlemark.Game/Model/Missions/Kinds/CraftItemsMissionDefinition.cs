/*
 * Offers a mission to craft a few pieces of one kind of item. CreateMission checks for room, has
 * the authored parameter pick the kind and draws a quantity; the private Offer builds the mission
 * from both and hands it to the base class, whose authored texts replace the ones written here.
 */
namespace Brindlemark.Game.Model.Missions;

/// <summary>Make one to five of a certain item.</summary>
public sealed class CraftItemsMissionDefinition : MissionDefinition
{
    private const int MOST_ITEMS = 5;

    /// <summary>Picks what is wanted.</summary>
    public GameParameterRandomItemTemplate? itemTemplateToCraft;

    /// <summary>The customer takes the goods as they come off the bench.</summary>
    public bool consumeItemsWhenAddedToInventory;

    public override void CreateMission()
    {
        // The limit counts missions of the definition's own type, so that must be
        // SpecificItemCrafting, the type given to the mission below.
        if (!HasRoomFor(missionType))
            return;
        // A missing parameter is an authoring error, while a parameter that picks nothing is only
        // noted; neither offers a mission.
        if (itemTemplateToCraft is null)
            Log.Error($"CraftItemsMissionDefinition(CreateMission): Unable to locate a template for mission '{name}'");
        else if (itemTemplateToCraft.itemTemplateValue is not { } kind)
            Log.Info($"CraftItemsMissionDefinition(CreateMission): NO TEMPLATE SELECTED for {name}!");
        else
            Offer(kind, Chance.Range(1, MOST_ITEMS + 1));
    }

    private void Offer(ItemTemplate kind, int quantity) => Offer(new ActiveMission
    {
        missionType = MissionType.SpecificItemCrafting, missionFocusType = ActiveMission.MISSIONFOCUSTYPE_ITEMTEMPLATE,
        missionName = $"Craft {quantity} {kind.NameFor(quantity)}",
        description = $"Craft {quantity} {kind.NameFor(quantity)} for your customers",
        quantity = quantity, missionLevel = kind.itemLevel, itemTemplateUID = kind.uid,
        itemsToRemoveFromInventory = consumeItemsWhenAddedToInventory ? quantity : 0,
    });
}
