namespace Brindlemark.Game.Model.World;

/// <summary>An effect that a trap puts on everybody it hits, at the effect's own strength.</summary>
public sealed class TrapEffectQuality
{
    public GameEffect gameEffect = null!;
}
