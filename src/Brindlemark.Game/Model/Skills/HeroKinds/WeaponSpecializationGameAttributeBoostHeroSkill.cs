namespace Brindlemark.Game.Model.Skills;

/// <summary>An attribute boost for the hand that holds a weapon of the listed kinds, or for the bare fist.</summary>
public sealed class WeaponSpecializationGameAttributeBoostHeroSkill : GameAttributeBoostHeroSkill
{
    /// <summary>For bare hands, in place of the listed weapons.</summary>
    public bool isEmptyFist;

    public void ApplyBoostToStatsIfConditionsMet(HeroData hero, ItemInstance? equippedWeapon,
        GameAttributes baseAttributes)
    {
        if (!Qualifies(equippedWeapon is { isEmpty: false } ? equippedWeapon.itemTemplate : null))
            return;
        // A skill that is only lent by an item does not grow with the hero.
        var learnedLevel = hero.LevelSkillLearned(uid, false);
        ApplyBoostIfConditionsMet(
            hero, learnedLevel < 0 ? hero.learningLevel : learnedLevel, baseAttributes, true, true);
    }

    private bool Qualifies(ItemTemplate? weapon)
    {
        var isForFists = isEmptyFist && itemTemplates.Count + itemTypes.Count + itemTypeAndSubtypes.Count == 0;
        if (weapon is null || isForFists)
            return weapon is null && isForFists;
        return (itemTemplates.Count == 0 || itemTemplates.Contains(weapon))
            && (itemTypes.Count == 0 || itemTypes.Contains(weapon.itemType))
            && (itemTypeAndSubtypes.Count == 0 || itemTypeAndSubtypes.Matches(weapon.itemType, weapon.itemSubtype));
    }
}
