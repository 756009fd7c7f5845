namespace Brindlemark.Game.Model.Effects;

/// <summary>An effect that a monster's action may put on its target.</summary>
public sealed class EffectBestowingChance
{
    /// <summary>Has no effect.</summary>
    public int percentChance;
    public GameEffect gameEffect = null!;
}
