/*
 * Decides whether a hero may equip an item, builds the texts that say why not, and puts an item's
 * attributes on a hero or takes them off. Each skill question ends in FindMissingSkillForHero;
 * callers that start from an item, names or uids turn them into skills first, and an empty string
 * means that nothing is missing. ApplyEquippedItemStatsToHero and RemoveEquippedItemStatsFromHero
 * change the hero in place, so each apply needs one remove with the same item, or the hero's
 * attributes drift. The belt and inventory helpers only compute an answer.
 */
namespace Brindlemark.Game.App;

public static partial class BrindlemarkUtils
{
    /// <summary>
    /// Both ends count, hence the + 1. This holds only while the belt slots have consecutive enum
    /// values.
    /// </summary>
    private const int BELT_SLOTS = EquipmentSlotType.BeltSlot6 - EquipmentSlotType.BeltSlot1 + 1;

    /// <summary>"Missing ... skill" for the first skill that the item requires and the hero lacks, or empty.</summary>
    public static string FindMissingSkillForEquippingItem(ItemInstance instance, HeroData hero) =>
        MissingSkillFor(instance, hero) is { Length: > 0 } skill ? $"Missing {skill} skill" : "";

    /// <summary>
    /// Only skills are checked here, so a name without red may still belong to an item that the
    /// hero's class does not admit.
    /// </summary>
    public static string ItemTemplateNameForEquipping(ItemInstance instance, HeroData hero) =>
        MissingSkillFor(instance, hero) is { Length: > 0 } skill
            ? $"<color=red>{instance.itemName}\n<size=8>  Missing {skill} skill</size></color>"
            : instance.itemName;

    /// <summary>The name of the first of the skills that the hero lacks, or empty. Bestowed skills count.</summary>
    public static string FindMissingSkillForHero(IEnumerable<LearnableSkill?> skills, HeroData hero)
    {
        foreach (var (index, skill) in skills.Index())
        {
            // A null entry is logged with its position and passed over, so a broken entry does not
            // keep the hero from using the item.
            if (skill is null)
                Log.Error($"BrindlemarkUtils(FindMissingSkillForHero): Skill list entry #{index} is null!");
            else if (!hero.HasSkill(skill, true))
                return skill.skillName;
        }
        return "";
    }

    /// <summary>
    /// OfType drops the nulls of failed lookups, so an unknown name counts as no requirement and
    /// never reaches the null check of FindMissingSkillForHero.
    /// </summary>
    public static string FindMissingSkillForHeroByName(List<string> skills, HeroData hero) =>
        FindMissingSkillForHero(
            skills.Select(name => SkillDatabase.instance.GetSkillByName(name)).OfType<LearnableSkill>(), hero);

    public static string FindMissingSkillForHeroByUID(List<string> skills, HeroData hero) =>
        FindMissingSkillForHero(
            skills.Select(uid => SkillDatabase.instance.GetSkillByUID(uid)).OfType<LearnableSkill>(), hero);

    /// <summary>The name with a star when the item has effects and a dagger when not everybody may use it.</summary>
    public static string ItemInstanceDisplayNameWithSymbols(ItemInstance itemInstance) =>
        itemInstance.itemName is "" or [.., '>' or '*', _]
            ? itemInstance.itemName
            : itemInstance.WithMarks(itemInstance.itemName);

    /// <summary>
    /// One stack has to pass all the tests by itself. The pattern comes first because it also
    /// proves that there is a template for the later tests to read.
    /// </summary>
    public static bool HeroCanEquipInventoryItemInSlot(HeroData hero, EquipmentSlotType slotType) =>
        hero.accessableInventory.Exists(slot =>
            slot is { quantity: > 0, itemDetails: { isEmpty: false, isQuestItem: false, itemTemplate: { } template } }
            && template.equippableLocations.Contains(slotType)
            && FindMissingSkillForHero(template.equippingRequiresSkills, hero) == ""
            && template.AdmitsHeroClass(hero.heroClassName));

    /// <summary>Generic items are alike when their quality is, all others only when they are the same item.</summary>
    public static bool AreItemsTheSameQuality(ItemInstance? item1, ItemInstance? item2) =>
        item1 is { isEmpty: false } && item2 is { isEmpty: false } && item1.isGeneric == item2.isGeneric
        && (item1.isGeneric
            ? item1.itemQualityInt == item2.itemQualityInt
            : item1.uniqueItemInstanceId == item2.uniqueItemInstanceId);

    public static void ApplyEquippedItemStatsToHero(HeroData hero, ItemInstance item)
    {
        // The attributes change before the recalculation, so that the details are worked out from
        // the new values.
        hero.AddAttributes(item, false, false);
        hero.RecalculateHeroDetails(null, false, false);
    }

    public static void RemoveEquippedItemStatsFromHero(HeroData hero, ItemInstance item, int slot = 0)
    {
        hero.SubtractAttributes(item, false, false);
        hero.RecalculateHeroDetails(null, false, false);
    }

    /// <summary>
    /// A limit of 2 gives BeltSlot1 and the slot after it; a negative limit gives an empty list,
    /// and one above BELT_SLOTS gives the whole belt.
    /// </summary>
    public static List<EquipmentSlotType> GetUsableBeltSlots(int limit) =>
        [.. Enumerable.Range(0, Math.Clamp(limit, 0, BELT_SLOTS)).Select(place => EquipmentSlotType.BeltSlot1 + place)];

    /// <summary>
    /// A range test on the enum values, so a new slot type must not be placed between the first and
    /// the last belt slot.
    /// </summary>
    public static bool IsBeltSlot(EquipmentSlotType slot) =>
        slot is >= EquipmentSlotType.BeltSlot1 and <= EquipmentSlotType.BeltSlot6;

    /// <summary>An item that joins a stack needs no place, one that fills several slots needs one.</summary>
    public static int SlotsRequiredToReturnEquipmentToInventory(
        List<ItemQuantity> inventory, List<EquipmentSlotItem>? equipmentSlots)
    {
        if (equipmentSlots is null)
        {
            Log.Error("The slots to be emptied is null!");
            return 0;
        }
        // An item that fills several slots appears once in each, so DistinctBy reduces it to one.
        // With one item in two slots and a ring in a third, two items remain; if the ring equals a
        // held stack, the answer is 1.
        return equipmentSlots
            .Where(slot => !slot.isEmpty)
            .Select(slot => slot.item!)
            .DistinctBy(item => item.uniqueItemInstanceId)
            .Count(item =>
                !inventory.Exists(held => held.itemDetails is { isEmpty: false } stacked && stacked.Equals(item)));
    }

    /// <summary>
    /// An item without a template requires no skill, so the result is empty.
    /// </summary>
    private static string MissingSkillFor(ItemInstance item, HeroData hero) =>
        item.itemTemplate is { } template ? FindMissingSkillForHero(template.equippingRequiresSkills, hero) : "";
}
