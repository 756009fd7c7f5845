namespace Brindlemark.Game.Model.Effects;

/// <summary>Heals a percentage of the unit's maximum health.</summary>
public sealed class RestoreHealthEffect : HealEffect
{
    protected override int HealAmount(ICombatUnit unit, int magnitude) =>
        Maths.RoundToInt(Maths.Clamp01(magnitude / 100f) * unit.maxHealth);
}
