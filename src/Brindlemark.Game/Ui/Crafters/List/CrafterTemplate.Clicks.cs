using Brindlemark.Game.Ui.Crafters;
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Model.Crafting;

// What the presses on a crafter's card do, which depends on the profession.
public partial class CrafterTemplate
{
    /// <summary>Follows each trade's own advice, which is for beginners.</summary>
    private const string LACKING_HINT =
        "<color=grey>A tap on a piece under \"Items\", on the crafter's page, tells what it lacks.</color>";

    /// <summary>Collects the finished job, unless there is no room for what it brings.</summary>
    public virtual void CrafterCompleteClick(Crafter crafter, CrafterData crafterData)
    {
        var request = crafterData.currentCraftingRequest;
        if (request.template is not { } template)
            return;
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
        CreateItemListForCrafting(crafterData, onlyShowItemsIfViableWithCurrentIngredients, true);
        OfferList(crafter, crafterData,
            onlyShowItemsIfViableWithCurrentIngredients
                ? ChooseItem.HEADING_CRAFT_ITEMS : ChooseItem.HEADING_KNOWN_ITEMS);
    }

    protected void OfferList(Crafter crafter, CrafterData crafterData, string title)
    {
        var entries = listOfItems;
        if (isDebugging)
            Log.Info($"CrafterTemplate(CrafterActionClick): '{title}' offers {entries.Count} entries");
        ChooseItem.OnRequestDisplayItems?.Invoke(GameState.ChooseItemToCraft, title, entries,
            position => HandleChosen(crafter, crafterData, entries[position]),
            position => InspectEntry(crafterData, entries[position]),
            false, false, null, null, $"{noItemsCraftableMessage}\n\n{LACKING_HINT}", false, false);
    }

    /// <summary>Puts a container of the inventory on the bench.</summary>
    public virtual void ChooseContainer(Crafter crafter, CrafterData crafterData, int inventoryIndex)
    {
        if (StartOpening(crafterData, inventoryIndex))
            Crafter.RefreshCrafter?.Invoke(crafterData);
        GameManager.instance.Leave(GameState.ChooseItemToCraft);
    }

    protected virtual void InspectEntry(CrafterData crafterData, ChooseItemEntryData entry)
    {
        if (ItemDatabase.GetTemplateByUID(entry.itemTemplateUID) is { } template)
            QuickView.instance.Show(CreatePreviewItem(crafterData, template), true, false);
    }

    private void HandleChosen(Crafter crafter, CrafterData crafterData, ChooseItemEntryData entry)
    {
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
        if (ContainerOpening.OpeningRefusal(inventory, container) is { } refusal)
            refusal.Show();
        else if (dialogChestOpening.RequestToOpenLootContainer?.Invoke(crafter) == true)
            TidyUp(crafter);
    }

    private static void CollectItems(Crafter crafter, CraftingRequest request)
    {
        if (CraftingAndLootSystem.CraftItem(request, true) is not { } sample)
            return;
        if (!CraftingHarvest.HasRoomFor(sample, request.totalItemsProduced))
        {
            DisplayErrorMessage.Request(DisplayErrorMessage.INVENTORY_NOT_ENOUGH_SPACE);
            return;
        }
        var item = CraftingAndLootSystem.CraftItem(request, false)!;
        if (item.itemPrice != request.itemGoldPrice)
        {
            Log.Warning($"CrafterTemplate(CrafterCompleteClick): Item '{item.itemName}' Crafter with "
                + $"price:{item.itemPrice} but request has :{request.itemGoldPrice}");
        }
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
