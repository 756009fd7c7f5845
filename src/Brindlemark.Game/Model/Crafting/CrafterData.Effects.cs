/*
 * Lets a crafter be the target of game effects, which are kept in the one list activeEffects.
 * Adding or removing an effect here also drops the cached efficiency, which includes the boosts
 * among those effects, and then raises OnCrafterRefresh for listeners. The lookups by id or
 * stacking class, the expiry calls and the report work on that same list.
 */
namespace Brindlemark.Game.Model.Crafting;

public sealed partial class CrafterData
{
    public string effectTargetName => crafterName;

    public string effectTargetHP => "";

    public bool isMobile => !activeEffects.Immobilizes();

    public string healthStatus => activeEffects.HealthStatusText();

    public int activeEffectCount => activeEffects.Count;

    public List<ActiveEffect> GetActiveEffects() => activeEffects;

    public ActiveEffect? GetActiveEffectByID(string uniqueEffectId) =>
        activeEffects.Find(effect => effect.uniqueEffectId == uniqueEffectId);

    public void AddEffectToTarget(ActiveEffectType effectType, ActiveEffect effect)
    {
        // Unless TryAddOngoing reports success, the cached efficiency stays and no refresh is
        // raised.
        if (!activeEffects.TryAddOngoing(this, effectType, effect))
            return;
        efficiency = null;
        Refresh();
    }

    public void RemoveEffect(string uniqueEffectId)
    {
        activeEffects.RemoveFirst(uniqueEffectId);
        // Null makes craftingEfficiency sum again on its next read; an old number would go on
        // counting a removed boost.
        efficiency = null;
        Refresh();
    }

    public void Refresh() => OnCrafterRefresh?.Invoke(this);

    public void ExpireEffectByEffectGUID(CombatSession? session, string gameEffectUID) =>
        activeEffects.ExpireAllOf(this, session, gameEffectUID);

    public bool UnitContainsEffectOfStackingClass(ActiveEffectType effectType, string stackingClass,
        EffectTimeUnit unit) =>
        GetStackingActiveEffect(effectType, stackingClass, unit) is not null;

    public bool UnitContainsProhibitedStackingClass(ActiveEffectType effectType, string stackingClass) =>
        activeEffects.Exists(effect => effect.gameEffect?.stackingClass == stackingClass);

    /// <summary>
    /// An empty stacking class stacks with nothing: the result is null without a search, and
    /// UnitContainsEffectOfStackingClass answers false.
    /// </summary>
    public ActiveEffect? GetStackingActiveEffect(ActiveEffectType effectType, string stackingClass,
        EffectTimeUnit unit) =>
        stackingClass == "" ? null : activeEffects.FindStacking(stackingClass, unit);

    public void ReportCurrentEffects(ActiveEffectType effectType)
    {
        const string MISTAKE = "has an invalid target type for effects that will be added to an ItemInstance!";
        if (effectType == ActiveEffectType.OngoingEffect)
            activeEffects.Report($"Inventory of ActiveEffects for {crafterName}");
        else
            Log.Error($"Effect '{effectType}' {MISTAKE}");
    }

    /// <summary>
    /// The same list is handed to each learned skill in turn, in the order held; a record whose
    /// skill is not found is passed over.
    /// </summary>
    public void PreprocessUsableItemListForEffect(List<ChooseItemEntryData> entries, GameEffect triggeringEffect)
    {
        foreach (var record in skills)
            record.skill?.ConfigureItemListDisplay(entries, this, triggeringEffect);
    }

    /// <summary>
    /// The type is not read from the effect: an id found in the list counts as ongoing, an unknown
    /// one gives None.
    /// </summary>
    public ActiveEffectType GetEffectType(string uniqueEffectId) =>
        GetActiveEffectByID(uniqueEffectId) is null ? ActiveEffectType.None : ActiveEffectType.OngoingEffect;

    /// <summary>A crafter's effects are counted by jobs and by the clock; nothing should come this way.</summary>
    public void HandleEffectUsage(EffectTimeUnit timeUnit, string uniqueEffectId, CombatSession? session) =>
        Log.Error("CrafterData(HandleEffectUsage): Not yet implemented");

    public void CheckExpiredEffects(CombatSession? session)
    {
        foreach (var effect in activeEffects.LastToFirst())
        {
            // Picks effects whose count has run down to 0 or below, for these units only; one that
            // is counted in crafting requests is not handled here even at 0.
            if (effect is
                {
                    effectDuration: <= 0,
                    effectDurationUnit: EffectTimeUnit.combatRound or EffectTimeUnit.EffectExecutions
                        or EffectTimeUnit.expedition or EffectTimeUnit.realWorldSeconds or EffectTimeUnit.usage,
                })
            {
                effect.gameEffect?.CustomEffectWearsOffLogic(session, this, null, effect, false);
            }
        }
    }
}
