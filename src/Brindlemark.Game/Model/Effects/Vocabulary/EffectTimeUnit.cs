namespace Brindlemark.Game.Model.Effects;

/// <summary>The kind of event that counts an effect down or fires it again. Saved as its number.</summary>
public enum EffectTimeUnit
{
    instant,
    permanent,
    combatRound,
    expedition,
    usage,
    realWorldSeconds,
    unequipped,
    EffectExecutions,
    craftingRequests,
    attacks,
    craftingCompletions,
}
