namespace Brindlemark.Game.Model.Heroes;

/// <summary>An item that every hero of a class is hired with, and where it is worn.</summary>
public sealed class StartingEquipment
{
    /// <summary>One of the places where the item can be worn.</summary>
    public EquipmentSlotType targetSlot;
    public ItemTemplate item = null!;
}
