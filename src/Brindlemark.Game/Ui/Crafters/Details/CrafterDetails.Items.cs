/*
 * Lists what the crafter can make and lets the player pick something for them to consume.
 * DisplayCrafterItems rebuilds knownItems, from which FillKnownItem sets up the rows, and each row
 * gets the same method as its callback. Consuming runs from SelectItemToConsume through the
 * chooser to ConsumeSelectedItem, which leaves the chooser's state only when Consume gives no
 * refusal.
 */
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Ui.Crafters;

// The third page: what the crafter can make, and the forward button's list of things to consume.
public sealed partial class CrafterDetails
{
    public const string NOTHING_CAN_BE_CONSUMED = "You have no consumable items";

    private List<ItemTemplate> knownItems = [];
    /// <summary>
    /// False while the list is refilled, so an offset reported meanwhile does not overwrite
    /// lastKnownItemsTop before it is restored.
    /// </summary>
    private bool finishedDisplayingKnownItems;

    /// <summary>
    /// The level limit is inclusive: an item of level 5 is known from level 5 on.
    /// </summary>
    public static List<ItemTemplate> KnownItemsOf(CrafterData crafterData) => crafterData.crafterTemplate.craftableItems
        .FindAll(template => !template.hideFromCraftingList && template.itemLevel <= crafterData.lastLevel);

    public void DisplayCrafterItems()
    {
        finishedDisplayingKnownItems = false;
        knownItems = KnownItemsOf(crafter);
        tabKnownItems.Refill(knownItems.Count);
        tabKnownItems.Offset = crafter.lastKnownItemsTop;
        finishedDisplayingKnownItems = true;
    }

    public void SelectItemToConsume()
    {
        var inventory = PlayerData.instance.inventory;
        // The chooser answers with a position in this list, not in the inventory, so both
        // callbacks translate it through playerInventoryIndex.
        var entries = CrafterConsuming.Choices(crafter);
        ChooseItem.OnRequestDisplayItems?.Invoke(GameState.ChooseItemToConsume, "Consume Item", entries,
            choice => ConsumeSelectedItem(entries[choice].playerInventoryIndex),
            choice => QuickView.instance.Show(inventory[entries[choice].playerInventoryIndex].itemDetails),
            allowNoSelection: true, onNoSelection: GameManager.instance.PopGameStateFromStack,
            emptyText: NOTHING_CAN_BE_CONSUMED);
    }

    private void ConsumeSelectedItem(int inventoryIndex)
    {
        var item = PlayerData.instance.inventory[inventoryIndex].itemDetails;
        // Returning here also keeps the read of the first effect below within range.
        if (item.consumeEffects.Count == 0)
        {
            Log.Error($"Unable to consume Index #{inventoryIndex} - {item.itemName}");
            return;
        }

        // Only the first effect is tested. A buff needs a target item, so it takes over from here
        // and the chooser's state is not left by this method.
        if (item.consumeEffects[0].gameEffect is ItemBuffGameEffect buff)
        {
            buff.SelectItemTargetForActorConsumingItem(crafter, inventoryIndex);
            return;
        }

        if (CrafterConsuming.Consume(crafter, inventoryIndex) is { } refusal)
        {
            refusal.Show();
            return;
        }

        GameManager.instance.Leave(GameState.ChooseItemToConsume);
        CraftersList.RefreshCraftersList?.Invoke();
    }

    /// <summary>
    /// The index counts from 0, but Setup expects a position from 1.
    /// </summary>
    private void FillKnownItem(CrafterCraftableItemDetails row, int index) => row.Setup(
        index + 1, knownItems[index], crafter.GetCrafterTemplateHistoryByUID(knownItems[index].uid), crafter,
        DisplayCrafterItems);

    private void SetLastKnowItemsPosition(float offset)
    {
        if (finishedDisplayingKnownItems)
            crafter.lastKnownItemsTop = offset;
    }
}
