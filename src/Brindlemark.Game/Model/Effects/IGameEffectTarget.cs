namespace Brindlemark.Game.Model.Effects;

/// <summary>Holds active effects: a hero, a crafter, an item or a monster.</summary>
public interface IGameEffectTarget
{
    string effectTargetName { get; }

    /// <summary>"current/maximum", or "" for a holder without health.</summary>
    string effectTargetHP { get; }

    string uniqueId { get; }

    bool isMobile { get; }

    /// <summary>The distinct status words of the ongoing effects, separated by blanks.</summary>
    string healthStatus { get; }

    int activeEffectCount { get; }

    /// <summary>The ongoing list itself, not a copy.</summary>
    List<ActiveEffect> GetActiveEffects();

    void AddEffectToTarget(ActiveEffectType collection, ActiveEffect effect);

    void RemoveEffect(string uniqueEffectId);

    /// <summary>Ends every held record of one effect asset.</summary>
    void ExpireEffectByEffectGUID(CombatSession? combatSession, string effectUID);

    bool UnitContainsEffectOfStackingClass(ActiveEffectType collection, string stackingClass, EffectTimeUnit unit);

    ActiveEffect? GetStackingActiveEffect(ActiveEffectType collection, string stackingClass, EffectTimeUnit unit);

    /// <summary>Lists the records in the diagnostic log.</summary>
    void ReportCurrentEffects(ActiveEffectType collection);

    bool HasSkill(string skillNameOrUID, bool allowBestowed);

    /// <summary>Lets the holder's skills adjust a list of items that are offered for an effect.</summary>
    void PreprocessUsableItemListForEffect(List<ChooseItemEntryData> entries, GameEffect triggeringEffect);

    void CheckStatus();

    /// <summary>The list that holds the record, or None.</summary>
    ActiveEffectType GetEffectType(string uniqueEffectId);

    /// <summary>Counts one event for the held effects; items count it for one record only when given its id.</summary>
    void HandleEffectUsage(EffectTimeUnit timeUnit, string uniqueEffectId, CombatSession? combatSession);
}
