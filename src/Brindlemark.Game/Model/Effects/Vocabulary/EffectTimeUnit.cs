namespace Brindlemark.Game.Model.Effects;

/// <summary>The kind of event that counts an effect down or fires it again. Saved as its number.</summary>
public enum EffectTimeUnit
{
    /// <summary>At once, and only once.</summary>
    instant,

    /// <summary>Never: the duration is -99.</summary>
    permanent,

    /// <summary>The end of a round. What is left of it ends with the fight.</summary>
    combatRound,

    /// <summary>The end of a trip, or of a fight in a dungeon's room.</summary>
    expedition,

    /// <summary>Nothing counts in this unit.</summary>
    usage,

    /// <summary>Seconds by the clock, also while the game is closed.</summary>
    realWorldSeconds,

    /// <summary>For as long as the piece is worn: the duration is -99.</summary>
    unequipped,

    /// <summary>Each time that the effect fires or a boosted skill is used.</summary>
    EffectExecutions,

    /// <summary>The start of a crafter's job.</summary>
    craftingRequests,

    /// <summary>A blow with the piece that holds it.</summary>
    attacks,

    /// <summary>A single piece that a crafter has completed.</summary>
    craftingCompletions,
}
