namespace Brindlemark.Game.Model.Items;

/// <summary>Where a hero wears an item: <see cref="Belt"/> is the belt, the belt slots are its pockets.</summary>
public enum EquipmentSlotType
{
    Helmet = 0,
    Armor = 1,
    WeaponRight = 2,
    WeaponLeft = 3,
    Hands = 4,
    Belt = 5,
    Feet = 6,
    Necklace = 7,
    RingLeft = 8,
    RingRight = 9,
    BeltSlot1 = 10,
    BeltSlot2 = 11,
    BeltSlot3 = 12,
    BeltSlot4 = 13,
    BeltSlot5 = 14,
    BeltSlot6 = 15,
}
