namespace Brindlemark.Bot;

/// <summary>What a hero would rather wear, and what heals.</summary>
public static class Gear
{
    private const double CLEARLY_BETTER = 1.15;

    /// <summary>Bows and staffs belong in the back row.</summary>
    public static bool StandsBack(HeroData hero) =>
        hero.ItemIn(EquipmentSlotType.WeaponRight)?.itemTemplate?.attackRange > 1;

    /// <summary>
    /// The items without which places within the hero's level, not won yet, cannot be entered or even seen.
    /// </summary>
    public static List<ItemTemplate> AskedOf(HeroData hero) =>
    [
        .. Places.Where(place => place.level <= hero.level && !place.IsWon()).SelectMany(place =>
            place.requireEquipment.Select(rule => rule.requiredEquipment!).Concat(NeededToSee(place))),
    ];

    /// <summary>The slot in which this kind of item would be better than what is there; none if it would not.</summary>
    public static EquipmentSlotType? PlaceFor(HeroData hero, ItemTemplate kind, List<ItemTemplate> asked)
    {
        if (asked.Contains(kind))
            return PlaceForAsked(hero, kind);
        if (kind.isGeneric || !Suits(hero, kind))
            return null;
        var slot = kind.itemSubtype == ItemSubtype.Weapon_Shield ? EquipmentSlotType.WeaponLeft
            : kind.isWeapon ? EquipmentSlotType.WeaponRight
            : kind.equippableLocations.MinBy(place => Score(hero, WornIn(hero, place)));
        var worn = WornIn(hero, slot);
        var isBetter = Score(hero, kind) > CLEARLY_BETTER * Score(hero, worn) && !asked.Contains(worn!);
        return isBetter && !BrindlemarkUtils.IsBeltSlot(slot) ? slot : null;
    }

    /// <summary>The health that one of these gives back; 0 for what is no cure.</summary>
    public static int Healing(ItemTemplate kind, HeroData hero) => kind.consumeEffects.FirstOrDefault() switch
    {
        RestoreHealthEffect supper => supper.effectAmount * hero.maxHealth / 100,
        HealEffect { effectRepeatingUnit: EffectTimeUnit.instant } potion => potion.effectAmount,
        _ => 0,
    };

    private static IEnumerable<ItemTemplate> NeededToSee(WorldLocation place) =>
        from rule in place.visibilityRules
        from requirement in rule.heroRuleRequirements
        from item in requirement.equippedItems
        select ItemDatabase.GetTemplateByUID(item.templateUID)!;

    private static EquipmentSlotType? PlaceForAsked(HeroData hero, ItemTemplate kind) =>
        EquippingUtils.IsItemEquippedByTemplateUID(hero, kind.uid) ? null
        : kind.equippableLocations.Except(EquippingUtils.beltSlots.Skip(hero.beltSlotsAvailable))
            .Cast<EquipmentSlotType?>().FirstOrDefault();

    private static ItemTemplate? WornIn(HeroData hero, EquipmentSlotType slot) =>
        EquippingUtils.GetItemInSlot(hero, slot)?.itemTemplate;

    private static bool Suits(HeroData hero, ItemTemplate kind) =>
        kind is { slotsRequired: > 0, equippableLocations.Count: > 0 } && kind.AdmitsHeroClass(hero.heroClassName)
        && hero.HasSkills(kind.equippingRequiresSkills, true) && (!kind.isWeapon || SuitsHands(hero, kind));

    // Archers stay archers, and nobody gives up a shield for a two-handed weapon.
    private static bool SuitsHands(HeroData hero, ItemTemplate weapon)
    {
        var hasShield = WornIn(hero, EquipmentSlotType.WeaponLeft)?.itemSubtype == ItemSubtype.Weapon_Shield;
        if (weapon.itemSubtype == ItemSubtype.Weapon_Shield)
            return HeroOutfitting.HasLeftHand(hero) && !hero.hasTwoHandedWeapon;
        return weapon.attackRange == (WornIn(hero, EquipmentSlotType.WeaponRight)?.attackRange ?? 1)
            && !(hasShield && weapon.slotsRequired > 1);
    }

    private static double Score(HeroData hero, ItemTemplate? kind) => kind is null ? 0
        : 2 * (kind.damage + kind.bonusDamage) + 3 * kind.armor + 4 * kind.bonusArmor + .3 * kind.bonusHP
        + .4 * kind.accuracy + kind.bonusAccuracy + .6 * kind.bonusDefense + 2 * kind.beltSlotsProvided
        + .3 * (kind.bonusLuck + kind.bonusEvade + kind.bonusInitiative + kind.bonusCriticalChance)
        + (hero.HasPerk(Hiring.LEADERS_PERK) ? 20 : 1) * kind.bonusCommand;
}
