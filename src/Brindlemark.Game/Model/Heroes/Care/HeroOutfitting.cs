using static Brindlemark.Game.Ui.Frame.DisplayErrorMessage;

namespace Brindlemark.Game.Model.Heroes;

/// <summary>Dressing a hero, slot by slot, from the bags that the hero can reach. A refusal changes nothing.</summary>
public static class HeroOutfitting
{
    /// <summary>In place of a position in the bags: what is worn now, or nothing at all.</summary>
    public const int WORN = -1;

    /// <summary>Only this skill opens the left hand, for a shield too.</summary>
    public static bool HasLeftHand(HeroData hero) => hero.HasSkill(LearnableSkill.SKILLNAME_DUAL_WIELD, true);

    /// <summary>Whether the hero has this place: the left hand needs its skill, a pocket its belt.</summary>
    public static bool IsOpen(HeroData hero, EquipmentSlotType slot) => slot == EquipmentSlotType.WeaponLeft
        ? HasLeftHand(hero)
        : !BrindlemarkUtils.IsBeltSlot(slot) || slot - EquipmentSlotType.BeltSlot1 < hero.beltSlotsAvailable;

    /// <summary>Why a pocket that the belt has stays closed.</summary>
    public static Refusal? PocketRefusal(HeroData hero, EquipmentSlotType slot)
    {
        if (IsOpen(hero, slot) || !BrindlemarkUtils.IsBeltSlot(slot)
            || slot - EquipmentSlotType.BeltSlot1 >= hero.beltSlotsWorn)
            return null;
        return new(hero.beltSlotsAvailable == 0
            ? "None of these pockets can be used for now."
            : $"Only {hero.beltSlotsAvailable} of these pockets can be used for now.");
    }

    /// <summary>What could go into a slot, led by what is in it when asked so.</summary>
    public static List<ChooseItemEntryData> Choices(HeroData hero, EquipmentSlotType slot, bool leadsWithWorn)
    {
        var worn = EquippingUtils.GetItemInSlot(hero, slot);
        var entries = hero.accessableInventory.GetInventoryEquippableInSlot(hero, slot, worn);
        if (leadsWithWorn && worn is not null)
            entries.Insert(0, EntryFor(worn));
        foreach (var (position, entry) in entries.Index())
            entry.listIndex = position;
        return entries;
    }

    public static Refusal? Equip(HeroData hero, EquipmentSlotType slot, int inventoryIndex)
    {
        var (shown, isOnTheRoad) = (hero.shown, HeroReach.IsOnTheRoad(hero));
        if (isOnTheRoad && EquippingUtils.GetItemInSlot(shown, slot) is not null)
            return new(EQUIP_WHILE_HERO_IS_QUESTING);
        if (HeroReach.WhenFighting(hero) is { } busy)
            return busy;
        if (shown.currentHealth <= 0)
            return new(EQUIP_WHILE_HERO_IS_UNCONSCIOUS);
        if (inventoryIndex == WORN)
            return null;

        var item = shown.accessableInventory[inventoryIndex].itemDetails;
        var missingSkill = BrindlemarkUtils.FindMissingSkillForEquippingItem(item, hero);
        return Refusal.When(item.isQuestItem, EQUIP_HERO_QUEST_ITEM)
            ?? Refusal.When(missingSkill != "", string.Format(EQUIP_HERO_MISSING_SKILL, missingSkill))
            ?? Refusal.When(isOnTheRoad, EQUIP_WHILE_HERO_IS_QUESTING)
            ?? Change(hero, slot, inventoryIndex);
    }

    public static Refusal? TakeOff(HeroData hero, EquipmentSlotType slot)
    {
        if (hero.shown.currentHealth <= 0)
            return new(EQUIP_WHILE_HERO_IS_UNCONSCIOUS);
        if (EquippingUtils.GetItemInSlot(hero.shown, slot) is null)
            return null;

        return Refusal.When(HeroReach.IsOnTheRoad(hero), EQUIP_WHILE_HERO_IS_QUESTING) ?? HeroReach.WhenFighting(hero)
            ?? Change(hero, slot, WORN);
    }

    /// <summary>A hero who has lost the use of the left hand puts away what it holds, as soon as that can be.</summary>
    public static void EmptyClosedHand(HeroData hero)
    {
        if (!hero.leftHandEmpty && !hero.hasTwoHandedWeapon && !HasLeftHand(hero))
            TakeOff(hero, EquipmentSlotType.WeaponLeft);
    }

    private static Refusal? Change(HeroData hero, EquipmentSlotType slot, int inventoryIndex)
    {
        if (!hero.accessableInventory.EquipItemForHero(hero, inventoryIndex, slot))
            return new(INVENTORY_NOT_ENOUGH_SPACE);

        EquippingUtils.ReturnExtraBeltItems(hero);
        hero.KeepAttacksInPlans();
        return null;
    }

    private static ChooseItemEntryData EntryFor(ItemInstance worn) => new(worn)
    {
        playerInventoryIndex = WORN, quantity = 1, itemTemplateName = worn.templateDisplayName,
        hasEffects = worn.hasAnyEffectAtAll, itemNotAvailableReason = EquippingUtils.TypeAndQuality(worn),
        vanillaDescription = worn.GetComparisonDisplayDetails(null),
    };
}
