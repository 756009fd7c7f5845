namespace Brindlemark.Game.Model.Combat;

/// <summary>What a plan's row shows of the item that its action will use.</summary>
public enum BattlePlanTargetItemDisplayOptions
{
    /// <summary>Nothing.</summary>
    DoNotDisplay,
    DisplayNameOnly,
    DisplaySlotOnly,
    DisplayItemNameAndSlot,
    DisplayPrimaryWeaponNameOrFists,
    DisplayPrimaryWeaponNameOrFistsAndDamage,
}
