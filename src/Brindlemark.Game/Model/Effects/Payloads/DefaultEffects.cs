namespace Brindlemark.Game.Model.Effects;

/// <summary>An effect that a monster starts every encounter with; an override of 0 means the effect's own.</summary>
public sealed class DefaultEffects
{
    public GameEffect gameEffect = null!;

    /// <summary>In place of the effect's own amount; 0 leaves it.</summary>
    public int overrideMagnitude;

    /// <summary>In place of the effect's own duration; 0 leaves it.</summary>
    public int overrideDuration;
}
