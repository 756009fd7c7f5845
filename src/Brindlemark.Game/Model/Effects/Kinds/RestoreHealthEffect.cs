namespace Brindlemark.Game.Model.Effects;

/// <summary>Heals a percentage of the unit's maximum health.</summary>
public sealed class RestoreHealthEffect : HealEffect
{
    protected override int HealAmount(ICombatUnit unit, ActiveEffect record) =>
        Maths.RoundToInt(Maths.Clamp01(record.effectMagnitude / 100f) * unit.maxHealth);
}
