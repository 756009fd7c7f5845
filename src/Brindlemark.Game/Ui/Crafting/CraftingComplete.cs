/*
 * Exposes one static hook that receives a card, an item and quantities.
 */
namespace Brindlemark.Game.Ui.Crafting;

/// <summary>Shows a collected job.</summary>
public sealed partial class CraftingComplete : InitializeableComponent
{
    public static Action<Crafter, ItemInstance, List<ItemQuantity>>? OnCraftingComplete;
}
