using Brindlemark.Game.Ui.Crafters;
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Model.Crafting;

/// <summary>A profession that crafts like any other, and also unlocks the containers that heroes bring home.</summary>
public sealed class LocksmithCrafterTemplate : CrafterTemplate
{
    private const string REPLACEMENT_SOURCE = "LOCKSMITH_TEMPLATE";

    /// <summary>The owned containers first, then the kinds of item; never with symbols.</summary>
    public override List<ChooseItemEntryData> CreateItemListForCrafting(CrafterData crafterData, bool onlyShowIfViable,
        bool displayWithSymbols)
    {
        listOfItems = [];
        crafterData.CalculateEfficiency();
        foreach (var (slot, item) in onlyShowIfViable ? OwnedContainers() : [])
        {
            if (item.itemTemplate!.itemLevel <= crafterData.lastLevel)
                AddUnlockEntry(crafterData, slot, item);
        }
        foreach (var template in KnownItems(crafterData, onlyShowIfViable).Where(template => !template.isContainer))
            AddItemEntry(template, template.itemName);
        return listOfItems;
    }

    public override void CrafterActionClick(Crafter crafter, CrafterData crafterData,
        bool onlyShowItemsIfViableWithCurrentIngredients)
    {
        CreateItemListForCrafting(crafterData, onlyShowItemsIfViableWithCurrentIngredients, false);
        var doings = (listHasCreateItems, listHasUnlockItems) switch
        {
            (true, true) => "Craft/Unlock",
            (true, false) => "Craft",
            (false, true) => "Unlock",
            _ => "",
        };
        OfferList(crafter, crafterData,
            onlyShowItemsIfViableWithCurrentIngredients ? $"{doings} Items" : ChooseItem.HEADING_KNOWN_ITEMS);
    }

    /// <summary>Judged by the earned level, where the list goes by the claimed one.</summary>
    public override bool CraftingIsViable(CrafterData crafterData) =>
        OwnedContainers().Any(owned => owned.Item is { isUnlocked: false, itemTemplate: { isLootOnly: true } template }
            && template.itemLevel <= crafterData.level)
        || CanMakeSomething(crafterData, crafterData.level);

    /// <summary>A container that is unlocked already takes no time.</summary>
    protected override void ChooseContainer(Crafter crafter, CrafterData crafterData, int inventoryIndex)
    {
        var container = inventory[inventoryIndex].itemDetails;
        var opensAtOnce = container.isUnlocked && CrafterCanUnlock(crafterData, container);
        if (opensAtOnce && !inventory.CanAddContainerContentsToInventory(container.containerContents))
        {
            GameManager.instance.Leave(GameState.ChooseItemToCraft);
            DisplayErrorMessage.Request(DisplayErrorMessage.INVENTORY_NOT_ENOUGH_SPACE, 2);
            return;
        }
        base.ChooseContainer(crafter, crafterData, inventoryIndex);
        if (opensAtOnce)
            CrafterCompleteClick(crafter, crafterData);
    }

    protected override void InspectEntry(CrafterData crafterData, ChooseItemEntryData entry)
    {
        SoundManager.instance.DoButtonClick();
        if (entry.playerInventoryIndex < 0)
            base.InspectEntry(crafterData, entry);
        else
            QuickView.instance.Show(inventory[entry.playerInventoryIndex].itemDetails, true, false);
    }

    /// <summary>A container that has gone missing is replaced by an empty one, so that the job can end.</summary>
    protected override ItemInstance FindContainerBeingOpened(CraftingRequest request, ItemTemplate template)
    {
        if (PlayerData.instance.GetOpeningContainerById(request.currentUniqueItemId) is { } container)
            return container;
        DisplayErrorMessage.Request("NULL CONTAINER!");
        var replacement = CraftingAndLootSystem.CreateLootItem(REPLACEMENT_SOURCE, REPLACEMENT_SOURCE, template, true,
            request.quality, request.quality, 1);
        PlayerData.instance.openingContainers.Add(replacement);
        request.currentUniqueItemId = replacement.uniqueItemInstanceId;
        return replacement;
    }

    private void AddUnlockEntry(CrafterData crafter, int slot, ItemInstance item)
    {
        var template = item.itemTemplate!;
        var outlook = item.isUnlocked
            ? "<b><color=green>Unlocked! Opens Immediately!</color></b>"
            : $"Unlockable in {UnlockTime(template, crafter.craftingEfficiency)}";
        var entry = AddContainerEntry(slot, item, item.itemName, $"{template.shortDescription}%CRLF%{outlook}");
        entry.level = item.itemLevel;
        entry.hasEffects = item.activeEffects.Count + item.attackEffects.Count + item.equipEffects.Count > 0;
        entry.itemNotAvailableReason = Subdued(item.displayableItemTypeWithQuality);
        entry.itemTemplateName = item.templateDisplayName;
    }

    private static string UnlockTime(ItemTemplate template, float efficiency) => efficiency <= 0
        ? "Never!"
        : BrindlemarkUtils.SecondsToTimeString(Maths.RoundToInt(template.craftPointsNeeded / (efficiency / 100)));
}
