namespace Brindlemark.Game.Model.Items;

/// <summary>One item that a combatant used up or lost, with the slot it came from.</summary>
public sealed class ConsumedItem
{
    public EquipmentSlotType sourceSlot;
    public ItemInstance item = new();
    public bool wasRestocked;
}
