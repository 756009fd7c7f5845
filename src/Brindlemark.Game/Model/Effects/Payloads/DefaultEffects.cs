namespace Brindlemark.Game.Model.Effects;

/// <summary>An effect that a monster starts every encounter with; an override of 0 means the effect's own.</summary>
public sealed class DefaultEffects
{
    public GameEffect gameEffect = null!;
    public int overrideMagnitude;
    public int overrideDuration;
}
