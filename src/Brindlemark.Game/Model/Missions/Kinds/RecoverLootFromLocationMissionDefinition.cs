/*
 * Offers a mission to gather one sort of item from the loot of a randomly picked place.
 * CreateMission checks its settings, draws one row among the place's allowed loot and turns the
 * quantity parameter into a goal: gold for FindXGoldOfItemsInLoot, otherwise a number of items.
 * Abort logs why no mission came about, and the private Offer fills in the mission.
 */
namespace Brindlemark.Game.Model.Missions;

/// <summary>Find so many of something that a place yields, or so much gold's worth of it.</summary>
public sealed class RecoverLootFromLocationMissionDefinition : WorldMissionDefinition
{
    private const string SOURCE = "RecoverLootFromLocationMissionDefinition(CreateMission):";

    /// <summary>The number of items; where gold is counted, the number of average finds.</summary>
    public VariableGameParameterValue? quantityValueParameter;

    /// <summary>What is looked for, among what the place yields.</summary>
    public List<ItemType> allowedItemTypes = [];

    public override void CreateMission()
    {
        if (!HasRoomFor(missionType) || quantityValueParameter is null)
            return;
        if (missionType is not (MissionType.FindXItemsInLoot or MissionType.FindXGoldOfItemsInLoot))
            Log.Error("Wrong Mission Type has been specified for this template!");

        // The order matters: the draw reads place.loot, so place and loot must be tested first,
        // and the last two branches need the row and template that the draw yields.
        if (randomWorldLocation?.worldLocation is not { } place)
            Abort($"Unable to find a target location for mission '{name}' using parameter {randomWorldLocation}");
        else if (place.loot is null)
            Abort($"The selected location '{place.name}' has no loot assigned!");
        else if (allowedItemTypes.Count == 0)
            Abort($"The selected mission definition '{name}' has no item types specified!");
        else if (Picking.Draw(place.loot.lootDropItems.FindAll(IsAllowed)) is not { itemTemplate: { } kind } row)
            Abort($"Aborted for mission definition '{name}' because no templates could be found within the loot "
                + $"assigned to location '{place.name}'");
        else if (missionType == MissionType.FindXGoldOfItemsInLoot)
            Offer(place, kind, quantityValueParameter.value * WorthOfOneFind(row, kind));
        else
            Offer(place, kind, quantityValueParameter.value);
    }

    private static void Abort(string reason) => Log.Warning($"{SOURCE} {reason}");

    private static int Middle(DistributedValueRange range) => Maths.RoundToInt((range.min + range.max) * .5f);

    private bool IsAllowed(LocationLootItem row) =>
        row.itemTemplate is { } kind && allowedItemTypes.Contains(kind.itemType);

    /// <summary>
    /// Multiplies the average find by the price of a sample item of average quality. With
    /// quantities from 2 to 4 and a price of 20, a find is worth 60, so a parameter of 5 asks for
    /// 300 gold. Math.Max counts a range centred on 0 as one item, so the worth does not vanish.
    /// </summary>
    private int WorthOfOneFind(LocationLootItem row, ItemTemplate kind) => Math.Max(1, Middle(row.quantityRange))
        * CraftingAndLootSystem.CreateItemOfQuality(kind, Middle(row.qualityRange), $"{name}dummy_item").itemPrice;

    /// <summary>
    /// A quantity below 1 reads as "a" in the text and is stored as 1, so the goal is never zero.
    /// </summary>
    private void Offer(WorldLocation place, ItemTemplate kind, int quantity) => Offer(new ActiveMission
    {
        missionType = missionType, missionFocusType = ActiveMission.MISSIONFOCUSTYPE_ITEMTEMPLATE,
        missionName = "Locate Resources",
        description = $"Locate and retrieve {(quantity < 1 ? "a" : quantity)} {kind.NameFor(quantity)}.",
        quantity = Math.Max(1, quantity), missionLevel = kind.itemLevel,
        worldLocationUID = place.uid, itemTemplateUID = kind.uid, progressCountAtAcceptance = 0,
    });
}
