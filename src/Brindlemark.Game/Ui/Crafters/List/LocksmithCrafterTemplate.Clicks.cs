using Brindlemark.Game.Ui.Crafters;
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Model.Crafting;

public sealed partial class LocksmithCrafterTemplate
{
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

    /// <summary>A container that is unlocked already takes no time.</summary>
    public override void ChooseContainer(Crafter crafter, CrafterData crafterData, int inventoryIndex)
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
}
