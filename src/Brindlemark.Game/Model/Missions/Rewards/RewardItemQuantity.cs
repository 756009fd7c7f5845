namespace Brindlemark.Game.Model.Missions;

/// <summary>One item of a mission's reward.</summary>
public sealed class RewardItemQuantity
{
    public int quantity;
    public string templateUID = "";
    public int quality;

    /// <summary>Nothing for a kind that the catalogue no longer has.</summary>
    public ItemTemplate? itemTemplate => ItemDatabase.GetTemplateByUID(templateUID);

    /// <summary>A new item to look at, not to keep: what will be handed over, but for a container's contents.</summary>
    public ItemInstance? sampleItem => itemTemplate is { } kind
        ? CraftingAndLootSystem.CreateLootItem(
            CraftingAndLootSystem.LOOTSOURCE_MISSIONREWARD, CraftingAndLootSystem.LOOTSOURCE_MISSIONREWARD, kind,
            isEmptyContainer: true, quality, quality)
        : null;
}
