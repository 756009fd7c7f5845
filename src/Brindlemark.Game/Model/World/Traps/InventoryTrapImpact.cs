namespace Brindlemark.Game.Model.World;

/// <summary>What a trap would do to the stock. A trap may describe it, but going off leaves the stock alone.</summary>
public sealed class InventoryTrapImpact
{
    public InventoryDamageScope inventoryDamageScope;
    public InventoryDamageType inventoryDamageType;
    public string destroyedItemDescription = "";
    public int minSlots;
    public int maxSlots;

    public List<ItemsDestroyedDetails> itemsDestroyed { get; } = [];

    /// <summary>Takes one piece each from some stacks drawn by chance.</summary>
    public void ApplyImpact(ItemInstance container)
    {
        var inventory = PlayerData.instance.inventory;
        var used = inventory.FindAll(slot => slot.quantity > 0);
        var count = Chance.Range(minSlots, maxSlots + 1);
        if (inventoryDamageScope == InventoryDamageScope.PercentageSlots)
            count = Math.Max(Maths.RoundToInt(used.Count * count / 100f), 1);
        foreach (var slot in used.OrderBy(_ => Chance.Value).Take(count))
        {
            itemsDestroyed.Add(new(slot.itemDetails.itemName, slot.itemDetails.itemTemplateName));
            inventory.RemoveItemFromInventory(inventory.IndexOf(slot), 1);
        }
    }

    /// <summary>Tells of the losses, each when the text of the one before has gone.</summary>
    public void DestroyNextItem()
    {
        if (itemsDestroyed is not [var loss, ..])
            return;
        itemsDestroyed.RemoveAt(0);
        var text = destroyedItemDescription.Replace("%CRLF%", "\n")
            .Replace("%itemname%", loss.itemName).Replace("%itemtemplatename%", loss.itemTemplateName);
        FloatingTextManager.RequestShowText?.Invoke(text, DestroyNextItem);
    }
}
