namespace Brindlemark.Game.Model.Combat;

/// <summary>What a hero strikes with from one slot. The fight and the hero's page both read it here.</summary>
/// <param name="Item">What is in the slot; for an empty hand, the ring on it.</param>
/// <param name="CriticalDamage">A multiple of the damage, before a fight raises it to its least one.</param>
public readonly record struct HandFigures(
    ItemInstance? Item, float Accuracy, int Damage, float CriticalChance, float CriticalDamage)
{
    /// <summary>Until the hero has learned to use both hands alike.</summary>
    public const float OFF_HAND_ACCURACY_LOSS = 25;

    // Two of the sums look wrong but are intended, and the monsters are fitted to them: the item's bonus to accuracy
    // counts twice, since the hero's bonus contains it already; and the move's multiple applies twice to the hero's own
    // damage, but once to the weapon's.
    public static HandFigures Of(HeroData hero, EquipmentSlotType slot, float multiple = 1)
    {
        var ring = slot == EquipmentSlotType.WeaponRight ? EquipmentSlotType.RingRight : EquipmentSlotType.RingLeft;
        var item = hero.ItemIn(slot) ?? hero.ItemIn(ring);
        var hand = slot switch
        {
            EquipmentSlotType.WeaponRight => hero.rightWeaponAtts,
            EquipmentSlotType.WeaponLeft => hero.leftWeaponAtts,
            _ => (IGameAttributes?)item ?? new GameAttributes(),
        };
        return new(
            item,
            hero.accuracy + hero.bonusAccuracy + hand.accuracy + (item?.bonusAccuracy ?? 0)
                - (slot == EquipmentSlotType.WeaponLeft && !IsTwoFisted(hero) ? OFF_HAND_ACCURACY_LOSS : 0),
            Maths.RoundToInt(((hero.damage + hero.bonusDamage) * multiple + hand.damage) * multiple),
            hero.criticalChance + hero.bonusCriticalChance + hand.criticalChance,
            hero.criticalDamage + (item?.criticalDamage + item?.bonusCriticalDamage ?? 0));
    }

    private static bool IsTwoFisted(HeroData hero) =>
        hero.HasSkill(HeroSkill.DUAL_WIELD_ADEPT, true) || hero.HasSkill(HeroSkill.DUAL_WIELD_MASTER, true);
}
