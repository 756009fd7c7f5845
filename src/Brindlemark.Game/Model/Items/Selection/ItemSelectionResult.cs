namespace Brindlemark.Game.Model.Items;

/// <summary>An item that a filter let through, and where it is.</summary>
public sealed class ItemSelectionResult(ItemInstance item)
{
    public ItemSelectionLocationType itemLocation;
    public ItemInstance itemInstance = item;
    public string uniqueItemId = item.uniqueItemInstanceId;

    /// <summary>-1 for an equipped item.</summary>
    public int inventoryIndex = -1;
    public EquipmentSlotType equipmentSlotType;
}
