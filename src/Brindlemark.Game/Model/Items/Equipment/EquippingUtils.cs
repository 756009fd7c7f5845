namespace Brindlemark.Game.Model.Items;

/// <summary>The rules for putting items on and taking them off.</summary>
public static partial class EquippingUtils
{
    [KeptAcrossRuns]
    public static readonly List<EquipmentSlotType> beltSlots =
    [
        EquipmentSlotType.BeltSlot1, EquipmentSlotType.BeltSlot2, EquipmentSlotType.BeltSlot3,
        EquipmentSlotType.BeltSlot4, EquipmentSlotType.BeltSlot5, EquipmentSlotType.BeltSlot6,
    ];

    /// <summary>
    /// Equips the item at a position, or empties the slot for the position -1. Changes nothing and answers false when
    /// there is no room for what comes off.
    /// </summary>
    public static bool EquipItemForHero(
        this List<ItemQuantity> inventory, HeroData hero, int position, EquipmentSlotType targetSlot)
    {
        var stack = position < 0 ? null : inventory[position];
        if (stack is { isEmpty: true } or { itemDetails.isEmpty: true }) return false;

        var affected = AffectedSlots(hero, stack?.itemDetails.itemTemplate, targetSlot);
        var room = inventory.FreeSlotsCount() + (stack is { quantity: < 2 } ? 1 : 0);
        if (room < BrindlemarkUtils.SlotsRequiredToReturnEquipmentToInventory(inventory, affected)) return false;

        // The last slot first, so that the pockets are empty before the belt comes off. A hero who loses the belt puts
        // away what is still in them, and there would be nothing left here to take off.
        var worn = affected.Where(slot => !slot.isEmpty).Select(slot => slot.item!)
            .DistinctBy(item => item.uniqueItemInstanceId).ToList();
        var health = hero.currentHealth;
        var displaced = Enumerable.Reverse(worn).Where(item => TakeOff(hero, item)).Reverse().ToList();
        var healthLost = health - hero.currentHealth;
        var isDone = stack is null || PutOn(inventory, hero, position, targetSlot, affected);

        // The maximum may have been lower for a moment, between the two items.
        if (healthLost > 0) hero.currentHealth = Math.Min(hero.currentHealth + healthLost, hero.maxHealth);
        displaced.ForEach(item => PutAway(inventory, item));
        return isDone;
    }

    /// <summary>
    /// Only places the item, and only if all the slots are empty; its attributes are up to the caller.
    /// </summary>
    public static bool EquipItemIntoSlots(IEquipper holder, ItemInstance item, List<EquipmentSlotType> slotTypes)
    {
        var slots = slotTypes.ConvertAll(type => GetEquipmentSlotItemByType(holder, type));
        if (slots.Exists(slot => slot is not { isEmpty: true })) return false;

        slots.ForEach(slot => slot!.item = item);
        return true;
    }

    /// <summary>The empty slots that an item aimed at one of them would fill; may be fewer than it needs.</summary>
    public static List<EquipmentSlotType> GetValidTargetSlotsForEquippingItem(
        IEquipper holder, ItemInstance item, EquipmentSlotType targetSlot)
    {
        if (item.itemTemplate is not { } kind || !kind.equippableLocations.Contains(targetSlot)) return [];
        if (!IsEmpty(holder, targetSlot)) return [];

        var others = kind.equippableLocations.Where(type => type != targetSlot && IsEmpty(holder, type));
        return [targetSlot, .. others.Take(kind.slotsRequired - 1)];
    }

    /// <summary>Empties the pockets that the holder's belt no longer has.</summary>
    public static void ReturnExtraBeltItems(IEquipper holder)
    {
        foreach (var pocket in beltSlots.Skip(holder.beltSlotsAvailable))
        {
            if (GetItemInSlot(holder, pocket) is { } item && holder.UnEquipItem(item))
            {
                PutAway(holder.accessableInventory, item);
            }
        }
    }

    /// <summary>Puts away what the hero has forgotten how to use, even where the bags are full.</summary>
    public static void ReturnItemsBeyondSkill(HeroData hero)
    {
        var beyond = hero.wornItems.Where(item => BrindlemarkUtils.FindMissingSkillForEquippingItem(item, hero) != "");
        if (!hero.hasTwoHandedWeapon && !HeroOutfitting.HasLeftHand(hero))
            beyond = beyond.Append(hero.ItemIn(EquipmentSlotType.WeaponLeft)).OfType<ItemInstance>();
        foreach (var item in beyond.DistinctBy(item => item.uniqueItemInstanceId).ToList())
        {
            if (TakeOff(hero, item)) PutAway(hero.accessableInventory, item);
        }
        ReturnExtraBeltItems(hero);
        hero.KeepAttacksInPlans();
    }

    public static int NumberOfInventoryEntriesRequiredToReturnHeroItemsInSlots(
        HeroData hero, List<ItemQuantity> inventory, List<EquipmentSlotType> slotTypes)
    {
        List<ItemQuantity> returned = [];
        foreach (var item in GetItemsInSlots(hero, slotTypes))
        {
            if (!returned.isItemInstanceInList(item)) returned.Add(new ItemQuantity(item, 1));
        }

        return inventory.countSlotsRequiredForItems(returned);
    }

    /// <summary>
    /// The rows of the choice list for a slot; items whose skill the hero lacks are listed and say so.
    /// </summary>
    public static List<ChooseItemEntryData> GetInventoryEquippableInSlot(
        this List<ItemQuantity> inventory, HeroData hero, EquipmentSlotType slotType, ItemInstance? currentItem) =>
        inventory.ToChoices(
            item => !item.isQuestItem && item.itemTemplate is { slotsRequired: > 0 } kind
                && kind.equippableLocations.Contains(slotType) && kind.AdmitsHeroClass(hero.heroClassName)
                && !(item.templateUID == currentItem?.templateUID
                    && BrindlemarkUtils.AreItemsTheSameQuality(item, currentItem)),
            (entry, item) =>
            {
                var missingSkill = BrindlemarkUtils.FindMissingSkillForEquippingItem(item, hero);
                entry.itemTemplateName = item.templateDisplayName;
                entry.vanillaDescription = item.GetComparisonDisplayDetails(currentItem);
                entry.itemNotAvailableReason = missingSkill.Length > 0 ? missingSkill : TypeAndQuality(item);
            });

    public static string TypeAndQuality(ItemInstance item)
    {
        var colour = QualityLevel.ToHtml(GameManager.instance.currentTheme.equipmentTypeDisplayColor);
        return $"<color=#{colour}>{item.itemTypeText}</color>     {item.qualityLevel.QualityDisplay(item.qualityInt)}";
    }

    private static List<EquipmentSlotItem> AffectedSlots(HeroData hero, ItemTemplate? kind, EquipmentSlotType target)
    {
        if (kind is null)
        {
            return GetEquipmentSlotsByType(hero, target == EquipmentSlotType.Belt ? [target, .. beltSlots] : [target]);
        }

        var slots = GetEquipmentSlotsByType(hero, kind.equippableLocations);
        var spare = slots.Where(slot => slot.slotType != target).Take(slots.Count - kind.slotsRequired);
        return [.. slots.Except(spare)];
    }

    private static bool TakeOff(HeroData hero, ItemInstance item)
    {
        if (hero.UnEquipItem(item)) return true;

        Log.Warning($"Unable to unequip item '{item.itemName}' as it's already gone!");
        return false;
    }

    /// <summary>The item leaves the inventory only once it is in place.</summary>
    private static bool PutOn(
        List<ItemQuantity> inventory, HeroData hero, int position, EquipmentSlotType target,
        List<EquipmentSlotItem> slots)
    {
        var item = inventory[position].itemDetails.Clone();
        item.AssignUniqueIdWhenEquipped(hero, target);
        if (slots.Count == 0 || !EquipItemIntoSlots(hero, item, slots.ConvertAll(slot => slot.slotType))) return false;

        inventory.RemoveItemFromInventory(position, 1);
        item.Equip(hero, target);
        return true;
    }

    private static void PutAway(List<ItemQuantity> inventory, ItemInstance item)
    {
        if (!inventory.AddToInventory(item)) PlayerData.instance.storage.AddItemToStorage(item);
    }
}
