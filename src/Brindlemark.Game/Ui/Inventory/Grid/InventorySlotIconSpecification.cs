namespace Brindlemark.Game.Ui.Inventory;

/// <summary>How one kind of equipment slot looks in a grid.</summary>
public sealed class InventorySlotIconSpecification
{
    public EquipmentSlotType slotType;

    /// <summary>The colour of the slot's mark while the inventory holds something that fits.</summary>
    public SKColor useableItemColor;
    public DisplaySprite? backgroundDisplaySprite;
}
