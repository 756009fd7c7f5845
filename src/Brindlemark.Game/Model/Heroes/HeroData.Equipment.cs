/*
 * Manages what a hero wears and the figures that follow from it: armour, weapon attributes,
 * accuracy and usable belt pockets. The slots in equipmentSlots are the shared state, and most
 * members query them through wornItems or ItemIn. Weapon attributes are cached per hand and
 * derived again when a different item id is found there. UnEquipItem empties the slots first, then
 * ends the item's effects and takes its stats off the hero. InitLists must have filled and sorted
 * the slots before GetSlotByType can index them by type.
 */
namespace Brindlemark.Game.Model.Heroes;

// Equipment slots, the two hands and the belt.
public sealed partial class HeroData
{
    private const string EMPTY_HAND_ID = "empty";
    private const float OFF_HAND_ACCURACY_LOSS = 0.25f;

    /// <summary>
    /// No hand reports this id, not even an empty one, which reports EMPTY_HAND_ID. The first read
    /// of the weapon attributes therefore derives them.
    /// </summary>
    private string lastRightWeaponUniqueId = "-1";
    private string lastLeftWeaponUniqueId = "-1";

    public string equipperName => heroName;
    public List<EquipmentSlotItem> availableEquipmentSlots { get => equipmentSlots; set => equipmentSlots = value; }
    public int usedEquipmentSlotCount => wornItems.Count();

    /// <summary>Inside a dungeon the party's own bag, else the player's inventory.</summary>
    public List<ItemQuantity> currentInventory
    {
        get
        {
            if (expedition is not { isDungeon: true } dungeonTrip)
                return PlayerData.instance.inventory;
            // CheckInventory runs before the bag is read, so the list returned is the one it
            // leaves behind.
            dungeonTrip.CheckInventory();
            return dungeonTrip.expeditionInventoryItems;
        }
    }

    /// <summary>
    /// A hero who is dead or immobilised gets a new empty list, so anything added to that list is
    /// stored nowhere.
    /// </summary>
    public List<ItemQuantity> accessableInventory => hasAccessToInventory ? currentInventory : [];

    /// <summary>The mean armour of the five body slots and of whatever else is armoured.</summary>
    public float armorRating
    {
        get
        {
            // Bare body slots still count in the divisor, while other slots count only when their
            // item has armour. Three body pieces of 10, 10 and 5 with a shield of 5 give 30 / (5 +
            // 1) = 5.
            var extraPieces = equipmentSlots.Count(slot => !slot.isEmpty && slot.item!.armor > 0 && !IsBodySlot(slot));
            return wornItems.Sum(item => item.armor) / (5 + extraPieces);
        }
    }

    public string rightWeaponUniqueId => ItemIn(EquipmentSlotType.WeaponRight)?.uniqueItemInstanceId ?? EMPTY_HAND_ID;
    public string leftWeaponUniqueId => ItemIn(EquipmentSlotType.WeaponLeft)?.uniqueItemInstanceId ?? EMPTY_HAND_ID;
    public bool rightHandEmpty => ItemIn(EquipmentSlotType.WeaponRight) is null;
    public bool leftHandEmpty => ItemIn(EquipmentSlotType.WeaponLeft) is null;
    public bool isEmptyHanded => rightHandEmpty && leftHandEmpty;
    /// <summary>
    /// Both hands must be filled, because two empty hands also share one id, EMPTY_HAND_ID. Two
    /// separate weapons of the same kind differ in their instance ids and do not match.
    /// </summary>
    public bool hasTwoHandedWeapon => !rightHandEmpty && !leftHandEmpty && rightWeaponUniqueId == leftWeaponUniqueId;

    public GameAttributes rightWeaponAtts
    {
        get
        {
            // The cache follows the item id alone. A new skill or a changed stat on the same
            // weapon shows up after DeriveWeaponAttributes is called again.
            if (rightWeaponUniqueId != lastRightWeaponUniqueId)
                DeriveWeaponAttributes();
            return _rightWeaponAttributes;
        }
    }

    public GameAttributes leftWeaponAtts
    {
        get
        {
            if (leftWeaponUniqueId != lastLeftWeaponUniqueId)
                DeriveWeaponAttributes();
            return _leftWeaponAttributes;
        }
    }

    /// <summary>Of the hands that strike; a shield does not, and a two-handed weapon strikes as one.</summary>
    public int averageWeaponAccuracy
    {
        get
        {
            var (right, left) = (rightWeaponAtts.totalAccuracy, leftWeaponAtts.totalAccuracy);
            var strikesLeft = !hasTwoHandedWeapon && HasSkill(LearnableSkill.SKILLNAME_DUAL_WIELD, true)
                && HoldsWeapon(EquipmentSlotType.WeaponLeft);
            // With dual wield and a weapon in each hand, 60 and 40 give 50. With the right hand
            // holding no weapon, the left counts alone; in all other cases the right hand decides.
            return Maths.RoundToInt(
                !strikesLeft ? right : HoldsWeapon(EquipmentSlotType.WeaponRight) ? (right + left) / 2 : left);
        }
    }

    /// <summary>The pockets that worn items provide, as far as class, skills and every worn item allow them.</summary>
    public int beltSlotsAvailable
    {
        get
        {
            // Worn pockets and this allowance are both upper bounds, and each worn item's limit
            // can lower the result further. With 4 pockets worn, 2 allowed by class, 1 by skills
            // and an item limit of 2, the result is 2. A missing limit changes nothing.
            var allowed = (heroClass?.beltSlotsAvailable ?? 0) + heldSkills.Sum(skill => skill.beltLimitIncrease);
            return wornKinds.Aggregate(Math.Min(beltSlotsWorn, allowed), (least, template) =>
                Math.Min(least, template.equipingLimitsImposed?.beltSlotLimit ?? least));
        }
    }

    /// <summary>All pockets that worn items provide.</summary>
    public int beltSlotsWorn => wornKinds.Sum(template => template.beltSlotsProvided);

    public bool hasEmptyBeltSlot => EquippingUtils.beltSlots.Any(type => ItemIn(type) is null);
    /// <summary>
    /// When no usable pocket is free, the result is the slot of the belt itself, which callers must
    /// tell apart from a pocket.
    /// </summary>
    public EquipmentSlotType FirstEmptyBeltSlot => emptyBeltSlots.FirstOrDefault(EquipmentSlotType.Belt);

    public List<EquipmentSlotType> emptyBeltSlots =>
        BrindlemarkUtils.GetUsableBeltSlots(beltSlotsAvailable).FindAll(type => ItemIn(type) is null);

    /// <summary>A two-handed weapon comes twice, once for each hand.</summary>
    public IEnumerable<ItemInstance> wornItems =>
        equipmentSlots.Where(slot => !slot.isEmpty).Select(slot => slot.item!);

    private IEnumerable<ItemTemplate> wornKinds => wornItems.Select(item => item.itemTemplate).OfType<ItemTemplate>();

    public ItemInstance? ItemIn(EquipmentSlotType type) =>
        equipmentSlots.Find(slot => slot.slotType == type && !slot.isEmpty)?.item;

    /// <summary>
    /// Uses the type's number as the index, which works while the list has one slot per type, in
    /// enum order. InitLists adds missing types and sorts them.
    /// </summary>
    public EquipmentSlotItem GetSlotByType(EquipmentSlotType slotType) => equipmentSlots[(int)slotType];

    public List<EquipmentSlotItem> GetEquipmentSlotsByType(List<EquipmentSlotType> types) =>
        equipmentSlots.FindAll(slot => types.Contains(slot.slotType));

    public EquipmentSlotItem? FindSlotItemByItemInstanceUID(string itemInstanceUID) =>
        equipmentSlots.Find(slot => !slot.isEmpty && slot.item!.uniqueItemInstanceId == itemInstanceUID);

    public GameAttributes GetAttributesDueToEquipmentSlots(List<EquipmentSlotType> types)
    {
        var sum = new GameAttributes();
        foreach (var slot in GetEquipmentSlotsByType(types).Where(slot => !slot.isEmpty))
            sum.AddAttributes(slot.item!, true, true);
        return sum;
    }

    public ItemInstance? BeltItemToBeUsedByUID(string templateUID, bool removeItem)
    {
        // Takes the first match in beltSlots order, so with several alike in the pockets a single
        // one is used.
        var item = EquippingUtils.beltSlots.Select(ItemIn).FirstOrDefault(item => item?.templateUID == templateUID);
        if (item is not null && removeItem)
            UnEquipItem(item);
        return item;
    }

    /// <summary>Takes an item off; where it goes next is the caller's business.</summary>
    public bool UnEquipItem(ItemInstance? itemToRemove)
    {
        if (itemToRemove is null || itemToRemove.isEmpty)
        {
            Log.Info($"Nothing to remove. Item is {(itemToRemove is null ? "NULL" : "empty")}!!??");
            return false;
        }

        // A two-handed weapon matches in both hands, and both must be emptied together.
        var slots = equipmentSlots.FindAll(slot =>
            !slot.isEmpty && slot.item!.uniqueItemInstanceId == itemToRemove.uniqueItemInstanceId);
        slots.ForEach(slot => slot.item = null);
        // Runs even when no slot held the item, so effects it left behind end too, although the
        // result is then false.
        RemoveEffectsDueToEquippedItem(itemToRemove.uniqueItemInstanceId);
        if (slots.Count == 0)
            return false;

        // Called once per item, not once per slot, so a two-handed weapon's stats come off a
        // single time. The last matching slot stands for both.
        BrindlemarkUtils.RemoveEquippedItemStatsFromHero(this, itemToRemove, (int)slots[^1].slotType);
        return true;
    }

    public void DeriveWeaponAttributes()
    {
        _rightWeaponAttributes = DeriveHand(EquipmentSlotType.WeaponRight);
        _leftWeaponAttributes = DeriveHand(EquipmentSlotType.WeaponLeft);
        if (HasSkill(LearnableSkill.SKILLUID_DUAL_WIELD, true)
            && !HasSkill(LearnableSkill.SKILLUID_DUAL_ADEPT, true)
            && !HasSkill(LearnableSkill.SKILLUID_DUAL_MASTER, true))
        {
            // The loss goes into bonusAccuracy and leaves accuracy itself alone: an accuracy of 40
            // costs 10. DeriveHand builds fresh sums on each call, so repeated calls do not add up
            // the loss.
            _leftWeaponAttributes.bonusAccuracy -= Maths.RoundToInt(
                _leftWeaponAttributes.accuracy * OFF_HAND_ACCURACY_LOSS);
        }

        lastRightWeaponUniqueId = rightWeaponUniqueId;
        lastLeftWeaponUniqueId = leftWeaponUniqueId;
    }

    /// <summary>
    /// These are the five slots that armorRating has in its fixed divisor, so the two must change
    /// together.
    /// </summary>
    private static bool IsBodySlot(EquipmentSlotItem slot) => slot.slotType is EquipmentSlotType.Helmet
        or EquipmentSlotType.Armor or EquipmentSlotType.Hands or EquipmentSlotType.Belt or EquipmentSlotType.Feet;

    private bool HoldsWeapon(EquipmentSlotType hand) =>
        ItemIn(hand)?.itemTemplate is { isWeapon: true, itemSubtype: not ItemSubtype.Weapon_Shield };

    // A specialisation helps only the hand that holds its kind of weapon.
    private GameAttributes DeriveHand(EquipmentSlotType hand)
    {
        // The sum is a new object, so the boosts below change neither the item nor the other hand.
        var attributes = GetAttributesDueToEquipmentSlots([hand]);
        foreach (var skill in heldSkills.OfType<WeaponSpecializationGameAttributeBoostHeroSkill>())
            skill.ApplyBoostToStatsIfConditionsMet(this, ItemIn(hand), attributes);
        return attributes;
    }
}
