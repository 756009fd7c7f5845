/*
 * Checks where an item kind can be worn, which armour skill it asks for, and whether its fighting
 * values suit its type. Problems covers slots and skills and AttributeProblems covers the values;
 * both return lazy sequences and leave the kind unchanged. UnwearableProblem and ArmorSkillProblem
 * return an empty string when nothing is wrong, and Problems passes that on, so readers must skip
 * empty entries. IsHeldInHand also serves the weapon check in GeneralItemRules.
 */
namespace Brindlemark.Game.Model.Items;

/// <summary>Whether a kind's slots, skills and fighting attributes fit what it is.</summary>
[KeptAcrossRuns]
internal static class EquippingItemRules
{
    /// <summary>
    /// AttributeProblems tells weapon values from armour values by comparing with this very array,
    /// so its table must refer to this field and not to a copy.
    /// </summary>
    private static readonly ItemType[] WeaponTypes = [ItemType.Weapon_Part, ItemType.Weapon, ItemType.Custom_Weapon];
    private static readonly ItemType[] ArmorTypes = [ItemType.Armor, ItemType.Armor_Part, ItemType.Custom_Armor];

    /// <summary>The uid of the hero skill that each weight of armour asks for.</summary>
    private static readonly (ItemSubtype Weight, string Skill)[] ArmorSkills =
    [
        (ItemSubtype.Armor_Light, "312deae7-24f4-4e32-917c-c8d5ffe76559"),
        (ItemSubtype.Armor_Medium, "4b008c96-eec8-4d7e-9936-72b60849788f"),
        (ItemSubtype.Armor_Heavy, "3f690502-2ad9-4d2c-87bb-3590a83f44c2"),
        (ItemSubtype.Armor_Assault, "5eb00455-c231-4503-8b41-e129431fe5d6"),
    ];

    public static bool IsHeldInHand(ItemTemplate kind) =>
        kind.equippableLocations.Exists(slot => slot is EquipmentSlotType.WeaponRight or EquipmentSlotType.WeaponLeft);

    public static IEnumerable<string> Problems(ItemTemplate kind)
    {
        var places = kind.equippableLocations;
        var pockets = places.Count(ItemTemplate.beltSlots.Contains);
        // Fewer belt slots than slots in all means that at least one lies outside the belt.
        if (kind.isGeneric && pockets < places.Count)
        {
            yield return "The item is GENERIC but is equippable in a non-belt location!";
        }
        // One belt slot commits the kind to exactly the full set: a missing, extra or repeated
        // slot breaks the match. The slots are sorted by enum value first, so beltSlots must
        // itself be in that order.
        if (pockets > 0 && !places.Order().SequenceEqual(ItemTemplate.beltSlots))
        {
            yield return "Equippable in Belt but all the belt slots are not completely covered!";
        }

        if (places.Count < kind.slotsRequired)
        {
            yield return "The number of slots required is greater than the list of allowable locations "
                + $"for '{kind.name}'!";
        }

        // A potion that enhances weapons is let through because it is applied to the weapon in
        // that hand.
        if (IsHeldInHand(kind) && !kind.isWeapon
            && kind is not { itemType: ItemType.Potion, itemSubtype: ItemSubtype.Potion_Enhancing_Weapon })
        {
            yield return $"Error with '{kind.itemName}':Only WEAPONS, CUSTOM WEAPONS or POTIONS applied TO WEAPONS "
                + "can be equippable in LEFT or RIGHT hands!";
        }

        // Having no slots, or needing none, matters only for armour, weapons and jewellery; other
        // kinds get an empty string.
        if (places is [] || kind.slotsRequired <= 0) yield return UnwearableProblem(kind);
        if (places is [] && kind.hasEquippableEffects && !kind.bEquipEffectsAreForIngredient)
        {
            yield return $"Template:{kind.name} - Item with equip effects must have equippable locations provided!";
        }

        // GeneralItemRules.Problems fills in an empty customNameFormat, so what is found here can
        // depend on whether those rules ran before. Parts are exempt.
        if (places is [] && kind.customNameFormat.Contains(ItemNamingDatabase.LARGEST_BONUS_NAME)
            && kind.itemType is not (ItemType.Weapon_Part or ItemType.Armor_Part))
        {
            yield return $"Template:{kind.name} - has a custom name but cannot be equipped!";
        }

        yield return ArmorSkillProblem(kind);
    }

    /// <summary>
    /// A value other than 0, negative ones included, needs a fitting item type or a use as
    /// ingredient for such a type. A potion with defense 3 that goes into no weapon recipe gives
    /// "Non-weapon item cannot have a Defense value".
    /// </summary>
    public static IEnumerable<string> AttributeProblems(ItemTemplate kind)
    {
        (float Value, string Name, ItemType[] Types)[] attributes =
        [
            (kind.criticalChance, "a Critical Chance", WeaponTypes),
            (kind.criticalDamage, "a Critical Damage", WeaponTypes),
            (kind.accuracy, "an Accuracy", WeaponTypes), (kind.damage, "a Damage", WeaponTypes),
            (kind.defense, "a Defense", WeaponTypes), (kind.armor, "an Armor", ArmorTypes),
            (kind.evade, "an Evade", ArmorTypes),
        ];
        return attributes
            .Where(attribute => attribute.Value != 0 && !attribute.Types.Contains(kind.itemType)
                && !ItemDatabase.IsAnIngredientInItemTypeRecipe(attribute.Types, kind.uid))
            .Select(attribute =>
                $"Non-{(attribute.Types == WeaponTypes ? "weapon" : "armor")} item cannot have {attribute.Name} value");
    }

    private static string UnwearableProblem(ItemTemplate kind) => kind switch
    {
        { isArmor: true } => "Armor must be equippable in at least one location!",
        { isWeapon: true } => "Weapons must be equippable in at least one location!",
        { itemType: ItemType.Jewelery } =>
            $"Error with Template:'{kind.name}' - Jewelery must be equippable in at least one location!",
        _ => "",
    };

    private static string ArmorSkillProblem(ItemTemplate kind)
    {
        // Relies on the armour subtypes being consecutive in the enum, from clothing to assault.
        if (kind.itemSubtype is < ItemSubtype.Armor_Clothing or > ItemSubtype.Armor_Assault) return "";

        var subject = $"Template:{kind.name} - {kind.displayableItemType}";
        // Keeps each weight whose skill is required although the kind has another weight, or is
        // not required although it has this one. Clothing has no entry in the table, so it must
        // ask for none of these skills.
        var mismatches = ArmorSkills
            .Where(armor => kind.IsRequiredEquippingSkill(armor.Skill) != (armor.Weight == kind.itemSubtype)).ToList();
        // The kind's own missing skill is reported ahead of a foreign one: light armour that asks
        // only for the heavy skill mismatches twice and gets this message.
        if (mismatches.Exists(armor => armor.Weight == kind.itemSubtype))
        {
            return $"{subject} does not have matching equip required skill";
        }

        return mismatches is [] ? "" : $"{subject} has a mismatched equip required skill";
    }
}
