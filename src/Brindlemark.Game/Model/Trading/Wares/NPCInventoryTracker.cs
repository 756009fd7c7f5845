namespace Brindlemark.Game.Model.Trading;

/// <summary>One of the player's stacks while it is considered for a customer's wish list.</summary>
public sealed record NPCInventoryTracker(ItemQuantity inventoryItem)
{
    /// <summary>Empty for what no crafter made.</summary>
    public string crafterUID => inventoryItem.itemDetails.itemProvenance?.crafterUID ?? "";

    public long itemPrice => inventoryItem.itemDetails.itemPrice;

    public NPCItemListItem ToWish() => new()
    {
        itemTemplateName = inventoryItem.itemDetails.itemTemplateName,
        minQuality = inventoryItem.itemDetails.itemQualityInt,
        quantity = inventoryItem.quantity,
    };
}
