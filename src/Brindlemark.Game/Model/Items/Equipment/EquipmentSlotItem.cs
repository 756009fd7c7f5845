using System.Diagnostics.CodeAnalysis;

namespace Brindlemark.Game.Model.Items;

/// <summary>One equipment slot of a hero and what is in it.</summary>
public sealed class EquipmentSlotItem
{
    public EquipmentSlotType slotType;
    public ItemInstance? item;

    [MemberNotNullWhen(false, nameof(item))]
    public bool isEmpty => item is null or { isEmpty: true };

    public override string ToString() =>
        $"Slot:{slotType} Item:{(item is null ? "EMPTY" : item.isEmpty ? "Empty!" : item.ToString())}";
}
