namespace Brindlemark.Game.Model.Crafting;

/// <summary>Teas, tarts and scrolls that a crafter takes from the inventory. A refusal uses nothing.</summary>
public static class CrafterConsuming
{
    public static List<ChooseItemEntryData> Choices(CrafterData crafter) =>
        crafter.accessableInventory.GetConsumeableInventoryItems(
            ItemConsumeTarget.Crafter, crafter.crafterTemplate.crafterName, crafter.skills);

    /// <summary>
    /// Takes one of the stack at a position of the inventory, or says why it could not take effect.
    /// </summary>
    public static Refusal? Consume(CrafterData crafter, int inventoryIndex)
    {
        var inventory = crafter.accessableInventory;
        var item = inventory[inventoryIndex].itemDetails;
        if (item.TakingRefusal(crafter) is { } refusal)
            return refusal;

        foreach (var effect in item.consumeEffects.ToArray())
        {
            if (effect.gameEffect is not { } asset)
                continue;
            asset.PlayShow(effect.effectMagnitude);
            asset.ExecuteEffect(null, [crafter], crafter, item, asset.receivingEffectCollection,
                overrideMagnitude: effect.effectMagnitude, overrideDuration: effect.effectDuration);
        }

        inventory.RemoveItemFromInventory(inventoryIndex, 1);
        return null;
    }
}
