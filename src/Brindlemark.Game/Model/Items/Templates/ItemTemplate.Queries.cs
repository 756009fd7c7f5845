namespace Brindlemark.Game.Model.Items;

public partial class ItemTemplate
{
    private const string LOCKSMITH = "Locksmith";

    public bool isWeapon => itemType is ItemType.Weapon or ItemType.Custom_Weapon;
    public bool isArmor => itemType is ItemType.Armor or ItemType.Custom_Armor;
    public bool isContainer => itemType == ItemType.Container || this is ItemTemplateContainer;
    public bool isConsumable => consumeEffects.Count > 0;
    public bool isEquippable => slotsRequired > 0 || equippableLocations.Count > 0;
    public bool hasEquippableEffects => equipEffects.Count > 0;

    /// <summary>The locksmith opens containers; he does not make them.</summary>
    public bool isCraftable =>
        !isLootOnly && craftedBy is not null && !(isContainer && craftedBy.name == LOCKSMITH)
        && craftingRecipes.Count > 0;

    public bool isUnlockable => itemType == ItemType.Container && craftedBy?.crafterName == LOCKSMITH;

    /// <summary>Whether skills or classes limit who may use the kind.</summary>
    public bool hasUseRestrictions =>
        equippingRequiresSkills.Count + prohibitedHeroClasses.Count + allowedClasses.Count > 0;

    public int price => itemPrice;
    public int qualityInt => baseQuality;
    public int craftingCost { get => _craftingCost; set => _craftingCost = value; }
    public int craftPointsNeeded { get => _craftPointsNeeded; set => _craftPointsNeeded = value; }

    /// <summary>
    /// A fresh item of this kind at quality 0, for previews; a container is empty, as its contents would be saved.
    /// </summary>
    public ItemInstance BaseItem => CraftingAndLootSystem.CreateLootItem(
        CraftingAndLootSystem.LOOTSOURCE_PREVIEWITEM, BASE_ITEM_TEMPLATE, this, isEmptyContainer: true, 0, 0);

    public bool AdmitsHeroClass(string className) =>
        !prohibitedHeroClasses.Contains(className) && (allowedClasses.Count == 0 || allowedClasses.Contains(className));

    /// <summary>Whether the hero's class may wear the kind and every place it could go is free.</summary>
    public bool heroCanEquip(HeroData hero) =>
        AdmitsHeroClass(hero.heroClassName) && isEquippable
        && equippableLocations.TrueForAll(slot => EquippingUtils.GetItemInSlot(hero, slot) is null);

    public bool IsRequiredEquippingSkill(string skillUID) =>
        equippingRequiresSkills.Exists(skill => skill.uid == skillUID);

    public bool IsRequiredEquippingSkill(LearnableSkill skill) => equippingRequiresSkills.Contains(skill);
}
