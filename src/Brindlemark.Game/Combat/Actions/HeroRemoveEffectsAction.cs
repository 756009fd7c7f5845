namespace Brindlemark.Game.Combat;

/// <summary>An action that cures the effects named in its payloads.</summary>
public sealed class HeroRemoveEffectsAction : HeroAction;
