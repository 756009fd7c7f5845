namespace Brindlemark.Game.Model.Combat;

/// <summary>An effect that a monster's blow may carry.</summary>
public sealed class MOBAttackEffectChance
{
    /// <summary>The chance with each use.</summary>
    public float percentChanceOfEffect;
    public GameEffect gameEffect = null!;
}
