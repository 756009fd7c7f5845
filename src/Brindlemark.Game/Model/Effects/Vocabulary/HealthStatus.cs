namespace Brindlemark.Game.Model.Effects;

/// <summary>States that an effect can put its holder in; each of them immobilises.</summary>
[Flags]
public enum HealthStatus
{
    None = 0,
    Unconscious = 1,
    Stoned = 2,
    Paralyzed = 4,
    Held = 8,
    Slept = 16,
    Stunned = 32,
}
