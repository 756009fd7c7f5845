/*
 * Gives each class an explicit number, running from 0 to 26 without gaps, so moving a member does
 * not change its value. A field left unset reads as None; a new class can take 27.
 */
namespace Brindlemark.Game.Model.Items;

/// <summary>The fixed ingredient classes of older content; swapping now goes by class name.</summary>
public enum IngredientClass
{
    None = 0,
    Metal = 1,
    Gemstone = 2,
    BladedWeaponGrip = 3,
    BladedWeaponGuard = 4,
    BladedWeaponPommel = 5,
    LongBlade = 6,
    ShortBlade = 7,
    BluntWeaponShaft = 8,
    BoneComponent = 9,
    Buckle = 10,
    MediumBeastFang = 11,
    WeaponGemstone = 12,
    ArmorGemstone = 13,
    RingBaseMetal = 14,
    PrimaryBindingAgent = 15,
    SecondaryBindingAgent = 16,
    PrimaryRingGemstone1 = 17,
    SecondaryRingGemstone2 = 18,
    RingAlloyMetal = 19,
    RingEngravement = 20,
    NecklaceGemstone1 = 21,
    NecklaceGemstone2 = 22,
    BluntWeaponGrip = 23,
    WarhammerHead = 24,
    MaceHead = 25,
    AxeHead = 26,
}
