/*
 * Carries a crafter's job from the player's click to the collected goods. An action click builds
 * the list of entries and offers it; the choice then either puts an owned container on the bench
 * at once or goes through a confirmation, whose callback starts the request. A later click on the
 * finished job crafts the item or opens the container, and only success clears the bench. Between
 * those clicks the state lives in the crafter's current request and, for containers, in the
 * player's openingContainers.
 */
using Brindlemark.Game.Ui.Crafters;
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Model.Crafting;

public partial class CrafterTemplate
{
    /// <summary>Collects the finished job, unless there is no room for what it brings.</summary>
    public virtual void CrafterCompleteClick(Crafter crafter, CrafterData crafterData)
    {
        var request = crafterData.currentCraftingRequest;
        if (request.template is not { } template)
            return;
        // A container already exists and must be found again by its unique id, while a crafted
        // item is only created now, from the request.
        if (!template.isContainer)
            CollectItems(crafter, request);
        else if (FindContainerBeingOpened(request, template) is { } container)
            OpenContainer(crafter, container);
    }

    public virtual void CrafterIconClick(Crafter crafter, CrafterData crafterData) =>
        CrafterDetails.RequestShowCrafter?.Invoke(crafterData);

    /// <summary>Lets the player choose what the crafter is to make or open.</summary>
    public virtual void CrafterActionClick(Crafter crafter, CrafterData crafterData,
        bool onlyShowItemsIfViableWithCurrentIngredients)
    {
        // Must run before OfferList, which shows whatever listOfItems holds at that moment.
        CreateItemListForCrafting(crafterData, onlyShowItemsIfViableWithCurrentIngredients, true);
        OfferList(crafter, crafterData,
            onlyShowItemsIfViableWithCurrentIngredients
                ? ChooseItem.HEADING_CRAFT_ITEMS : ChooseItem.HEADING_KNOWN_ITEMS);
    }

    /// <summary>
    /// Moves a container from the inventory to the bench; false when the crafter is busy or cannot open it.
    /// </summary>
    public bool StartOpening(CrafterData crafterData, int inventoryIndex)
    {
        var container = inventory[inventoryIndex].itemDetails;
        // CrafterCanUnlock is false for an item without a template, so the request below can rely
        // on having one.
        if (crafterData.isCrafting || !CrafterCanUnlock(crafterData, container))
            return false;
        // The unique id is the link back to this very container: FindContainerBeingOpened searches
        // openingContainers by it when the job is collected.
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
        // By now the container is in openingContainers, so it can still be found after it leaves
        // the inventory.
        inventory.RemoveItemFromInventory(inventoryIndex, 1);
        Crafter.RefreshCrafter?.Invoke(crafterData);
        return true;
    }

    /// <summary>A sample of what the crafter's practice alone makes of a kind of item.</summary>
    public static ItemInstance CreatePreviewItem(CrafterData crafterData, ItemTemplate template)
    {
        // The sum serves as both quality arguments below: a base of 10 with a practice boost of 3
        // passes 13 twice.
        var quality = template.baseQuality
            + crafterData.GetCrafterTemplateHistoryByUID(template.uid).experienceWithTemplateBoost;
        // Empty: a container's contents would be entered in the saved game.
        return CraftingAndLootSystem.CreateLootItem(
            "Crafting Preview Item", "Dummy", template, isEmptyContainer: true, quality, quality);
    }

    protected void OfferList(Crafter crafter, CrafterData crafterData, string title)
    {
        // The callbacks get a position, not an entry. They keep this list even if
        // CreateItemListForCrafting later puts a new one in listOfItems, and because the choice
        // list sorts it in place, a position still points to the entry shown there.
        var entries = listOfItems;
        if (isDebugging)
            Log.Info($"CrafterTemplate(CrafterActionClick): '{title}' offers {entries.Count} entries");
        ChooseItem.OnRequestDisplayItems?.Invoke(GameState.ChooseItemToCraft, title, entries,
            position => HandleChosen(crafter, crafterData, entries[position]),
            position => InspectEntry(crafterData, entries[position]),
            false, false, null, null, noItemsCraftableMessage, false, false);
    }

    protected virtual void ChooseContainer(Crafter crafter, CrafterData crafterData, int inventoryIndex)
    {
        // The list closes whether or not the opening began, as the result is not looked at.
        StartOpening(crafterData, inventoryIndex);
        GameManager.instance.Leave(GameState.ChooseItemToCraft);
    }

    protected virtual void InspectEntry(CrafterData crafterData, ChooseItemEntryData entry)
    {
        if (ItemDatabase.GetTemplateByUID(entry.itemTemplateUID) is { } template)
            QuickView.instance.Show(CreatePreviewItem(crafterData, template), true, false);
    }

    protected virtual ItemInstance? FindContainerBeingOpened(CraftingRequest request, ItemTemplate template)
    {
        var container = PlayerData.instance.GetOpeningContainerById(request.currentUniqueItemId);
        if (container is null)
            Log.Error("CrafterTemplate(CrafterCompleteClick): Trying to open a container that is not in the list!");
        return container;
    }

    private void HandleChosen(Crafter crafter, CrafterData crafterData, ChooseItemEntryData entry)
    {
        // An action click offers the list to a busy crafter too, so the refusal comes here: a
        // finished job asks to be collected first, an unfinished one reports that the crafter is
        // working.
        if (crafterData.isCrafting)
        {
            DisplayErrorMessage.Request(crafterData.isCraftingComplete
                ? DisplayErrorMessage.CRAFTINGERROR_COLLECT_ITEM
                : DisplayErrorMessage.CRAFTINGERROR_CRAFTER_ALREADY_WORKING);
        }
        else if (entry.playerInventoryIndex >= 0)
        {
            ChooseContainer(crafter, crafterData, entry.playerInventoryIndex);
        }
        else if (ItemDatabase.GetTemplateByUID(entry.itemTemplateUID) is { } template)
        {
            // Nothing starts yet. The confirmation receives Begin to call with the finished
            // request, and a second callback that merely takes one game state off the stack.
            ConfirmCrafting.RequestCrafting?.Invoke(crafterData, template, Begin,
                GameManager.instance.PopGameStateFromStack);
        }

        void Begin(CraftingRequest request)
        {
            crafterData.RequestCrafting(request);
            CraftersList.RefreshCraftersList?.Invoke();
            GameManager.instance.Leave(GameState.ChooseItemToCraft); // the list, and the confirmation on top of it
        }
    }

    private static void OpenContainer(Crafter crafter, ItemInstance container)
    {
        // A refusal leaves the container in openingContainers and the job on the bench, so the
        // player can click again. The same holds when the dialog has no listener or does not
        // return true.
        if (ContainerOpening.OpeningRefusal(inventory, container) is { } refusal)
            refusal.Show();
        else if (dialogChestOpening.RequestToOpenLootContainer?.Invoke(crafter) == true)
            TidyUp(crafter);
    }

    private static void CollectItems(Crafter crafter, CraftingRequest request)
    {
        // This first call yields a sample that serves only to measure the room needed for
        // totalItemsProduced pieces. With no sample, or too little room, the method ends before
        // the real item is made, and the job stays collectable.
        if (CraftingAndLootSystem.CraftItem(request, true) is not { } sample)
            return;
        if (!CraftingHarvest.HasRoomFor(sample, request.totalItemsProduced))
        {
            DisplayErrorMessage.Request(DisplayErrorMessage.INVENTORY_NOT_ENOUGH_SPACE);
            return;
        }
        var item = CraftingAndLootSystem.CraftItem(request, false)!;
        // A differing price is only logged; the player still receives the item at its own price.
        if (item.itemPrice != request.itemGoldPrice)
        {
            Log.Warning($"CrafterTemplate(CrafterCompleteClick): Item '{item.itemName}' Crafter with "
                + $"price:{item.itemPrice} but request has :{request.itemGoldPrice}");
        }
        // Listeners get the item and the supplied ingredients before TidyUp, while the request is
        // still the crafter's current job.
        CraftingComplete.OnCraftingComplete?.Invoke(crafter, item, request.ingredientsSupplied);
        TidyUp(crafter);
    }

    /// <summary>The others look again what they could make of the new things.</summary>
    private static void TidyUp(Crafter crafter)
    {
        crafter.TidyUpAfterCrafting();
        Crafter.RequestCheckNonCraftingCrafter?.Invoke();
    }
}
