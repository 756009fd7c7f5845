using System.Diagnostics.CodeAnalysis;

namespace Brindlemark.Game.Ui.Inventory;

public sealed partial class InventoryWindow
{
    public override void DisplaySelectedItem(InventoryItemView view)
    {
        base.DisplaySelectedItem(view);
        var item = view.itemQuantity?.itemDetails;
        detailPanel.OfferOpening(!CanOpen(item) ? null : TrapOf(item) is null ? ButtonMood.Confirm : ButtonMood.Refuse);
    }

    /// <summary>Opens the selected container, or springs its trap.</summary>
    public void OpenCurrentContainerItem()
    {
        var container = currentSelection?.itemQuantity?.itemDetails;
        if (currentInventoryList is not { } list || !CanOpen(container)) return;

        if (!list.CanAddContainerContentsToInventory(container.containerContents))
        {
            DisplayErrorMessage.Request(DisplayErrorMessage.INVENTORY_NOT_ENOUGH_SPACE);
        }
        else if (TrapOf(container) is { } trap)
        {
            trap.SpringTrap(null, null, container, -1);
            GameManager.instance.PopGameStateFromStack();
        }
        else
        {
            dialogChestOpening.RequestToOpenInventoryContainer?.Invoke(
                list, container.uniqueItemInstanceId, DisplaySortedList, null);
        }
    }

    /// <summary>A container that a quest asks for stays shut, unless what the quest wants is inside.</summary>
    private static bool CanOpen([NotNullWhen(true)] ItemInstance? item) =>
        item is { itemTemplate.isContainer: true, isUnlocked: true } && (!item.isQuestItem || item.containsQuestItem);

    private static TrapConfiguration? TrapOf(ItemInstance container) =>
        ContainersLocksTraps.IsArmedForOpening(container) ? container.trapConfiguration : null;
}
