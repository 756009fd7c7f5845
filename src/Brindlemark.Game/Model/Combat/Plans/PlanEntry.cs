using static Brindlemark.Game.Model.Combat.BattlePlanTargetItemDisplayOptions;

namespace Brindlemark.Game.Model.Combat;

/// <summary>An entry of a plan as it would fight now.</summary>
/// <param name="Hero">Whose plan it is.</param>
/// <param name="Index">Its place in the plan.</param>
/// <param name="Instruction">The saved record.</param>
/// <param name="Move">The action that the record names.</param>
/// <param name="Pocket">The belt slot that it draws on, if it uses and finds one.</param>
public sealed record PlanEntry(
    HeroData Hero, int Index, HeroActionInstruction Instruction, HeroAction Move, EquipmentSlotItem? Pocket)
{
    public bool IsMissingItem => Move is IItemUsingHeroAction && Pocket is null;

    /// <summary>The belt item or the weapon that it uses; may be empty.</summary>
    public string ItemText => (Move.targetItemDisplayOption, Pocket) switch
    {
        (DisplayNameOnly, { item: { } item }) => item.displayName.Trim(),
        (DisplaySlotOnly, { } pocket) => $"{pocket.slotType}",
        (DisplayItemNameAndSlot, { item: { } item } pocket) => $"{item.displayName.Trim()} ({pocket.slotType})",
        (DisplayPrimaryWeaponNameOrFists, null) => WeaponName,
        (DisplayPrimaryWeaponNameOrFistsAndDamage, null) => $"{WeaponName} ({BlowDamage} damage)",
        _ => "",
    };

    private string WeaponName => Hero.ItemIn(EquipmentSlotType.WeaponRight)?.itemName ?? "Fist";

    private int BlowDamage => HandFigures.Of(Hero, EquipmentSlotType.WeaponRight).Damage;
}
