/*
 * Numbers the broad kinds of item explicitly, starting at 1, so an unset field holds 0, which has
 * no name here. 14 and 15 are unassigned.
 */
namespace Brindlemark.Game.Model.Items;

/// <summary>What an item is, broadly.</summary>
public enum ItemType
{
    NoType = 1,
    Jewelery = 2,
    Food = 3,
    Weapon = 4,
    Armor = 5,
    Potion = 6,
    Scroll = 7,
    Container = 8,
    Crafted_Ingredient = 9,
    Plant_Ingredient = 10,
    Mineral_Ingredient = 11,
    Animal_Ingredient = 12,
    Metal_Ingredient = 13,
    Custom_Weapon = 16,
    Weapon_Part = 17,
    Custom_Armor = 18,
    Armor_Part = 19,
    Tool = 20,
    Loot = 21,
    Book = 22,
    Unguent = 23,
    Junk = 24,
    Artifact = 25,
}
