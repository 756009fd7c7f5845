namespace Brindlemark.Game.Model.Crafting;

// Putting a container on the bench, and what a piece would turn out like.
public partial class CrafterTemplate
{
    /// <summary>
    /// Moves a container from the inventory to the bench; false when the crafter is busy or cannot open it.
    /// </summary>
    public bool StartOpening(CrafterData crafterData, int inventoryIndex)
    {
        var container = inventory[inventoryIndex].itemDetails;
        if (crafterData.isCrafting || !CrafterCanUnlock(crafterData, container))
            return false;
        var request = new CraftingRequest
        {
            crafterId = crafterData.crafterId,
            itemTemplateUID = container.templateUID,
            currentUniqueItemId = container.uniqueItemInstanceId,
            quality = container.itemQualityInt,
            craftPointsNeeded = container.itemTemplate!.craftPointsNeeded,
        };
        request.EvaluateRequest();
        crafterData.RequestCrafting(request);
        crafterData.CheckIdleStatus();
        PlayerData.instance.openingContainers.Add(container);
        inventory.RemoveItemFromInventory(inventoryIndex, 1);
        return true;
    }

    /// <summary>A sample of what the crafter's practice alone makes of a kind of item.</summary>
    public static ItemInstance CreatePreviewItem(CrafterData crafterData, ItemTemplate template)
    {
        var quality = template.baseQuality
            + crafterData.GetCrafterTemplateHistoryByUID(template.uid).experienceWithTemplateBoost;
        // Empty: a container's contents would be entered in the saved game.
        return CraftingAndLootSystem.CreateLootItem(
            "Crafting Preview Item", "Dummy", template, isEmptyContainer: true, quality, quality);
    }

    protected virtual ItemInstance? FindContainerBeingOpened(CraftingRequest request, ItemTemplate template)
    {
        var container = PlayerData.instance.GetOpeningContainerById(request.currentUniqueItemId);
        if (container is null)
            Log.Error("CrafterTemplate(CrafterCompleteClick): Trying to open a container that is not in the list!");
        return container;
    }
}
