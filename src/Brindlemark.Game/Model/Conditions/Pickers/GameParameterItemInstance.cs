/*
 * Turns the template picked by the base class into a loot item. Reading itemInstanceValue picks,
 * reads the quality bounds and creates anew, so keep the result if it is needed twice; without a
 * pick it is null.
 */
namespace Brindlemark.Game.Model.Conditions;

/// <summary>Makes a new item of a picked kind at every reading.</summary>
public class GameParameterItemInstance : GameParameterItemTemplate
{
    public GameParameterValue? minItemQuality;
    public GameParameterValue? maxItemQuality;
    public string lootSource = "";
    public string locationUID = "";
    public int creationDepth = 1;
    public bool isContainerEmpty;

    public ItemInstance? itemInstanceValue => itemTemplateValue is { } template
        ? CraftingAndLootSystem.CreateLootItem(locationUID, lootSource, template, isContainerEmpty,
            minItemQuality?.value ?? 0, maxItemQuality?.value ?? 0, creationDepth)
        : null;
}
