namespace Brindlemark.Game.Model.Crafting;

public sealed partial class CrafterData
{
    public string effectTargetName => crafterName;

    public string effectTargetHP => "";

    public bool isMobile => !activeEffects.Exists(effect => effect.gameEffect is { targetIsImmobilized: true });

    public string healthStatus => string.Join(" ", activeEffects
        .Select(effect => effect.gameEffect?.healthStatusDisplay)
        .Where(text => !string.IsNullOrEmpty(text))
        .Distinct());

    public int activeEffectCount => activeEffects.Count;

    public List<ActiveEffect> GetActiveEffects() => activeEffects;

    public ActiveEffect? GetActiveEffectByID(string uniqueEffectId) =>
        activeEffects.Find(effect => effect.uniqueEffectId == uniqueEffectId);

    public void AddEffectToTarget(ActiveEffectType effectType, ActiveEffect effect)
    {
        if (effectType != ActiveEffectType.OngoingEffect)
        {
            Log.Error($"Unsupported active effect type of '{effectType}'");
            return;
        }
        effect.AssignTo(this);
        activeEffects.Add(effect);
        efficiency = null;
    }

    public void RemoveEffect(string uniqueEffectId)
    {
        if (GetActiveEffectByID(uniqueEffectId) is { } effect)
            activeEffects.Remove(effect);
        efficiency = null;
    }

    public void ExpireEffectByEffectGUID(CombatSession? session, string gameEffectUID)
    {
        foreach (var effect in EffectsFromLast().Where(effect => effect.gameEffectUID == gameEffectUID))
            effect.ExpireEffect(session, false);
    }

    public bool UnitContainsEffectOfStackingClass(ActiveEffectType effectType, string stackingClass, EffectTimeUnit unit) =>
        GetStackingActiveEffect(effectType, stackingClass, unit) is not null;

    public bool UnitContainsProhibitedStackingClass(ActiveEffectType effectType, string stackingClass) =>
        activeEffects.Exists(effect => effect.gameEffect?.stackingClass == stackingClass);

    public ActiveEffect? GetStackingActiveEffect(ActiveEffectType effectType, string stackingClass, EffectTimeUnit unit)
    {
        foreach (var (i, effect) in activeEffects.Index())
        {
            if (effect.gameEffect is not { } kind)
                Log.Error($"Problem with active effect #{i} on '{crafterName}. Effect is {effect}");
            else if (stackingClass != "" && kind.stackingClass == stackingClass && kind.effectDurationUnit == unit)
                return effect;
        }
        return null;
    }

    public void ReportCurrentEffects(ActiveEffectType effectType)
    {
        if (effectType != ActiveEffectType.OngoingEffect)
        {
            Log.Error($"Effect '{effectType}' has an invalid target type for effects that will be added to an ItemInstance!");
            return;
        }
        Log.Info($"Inventory of ActiveEffects for {crafterName}");
        foreach (var (i, effect) in activeEffects.Index())
            Log.Info($"#{i}\n{effect}");
    }

    public void PreprocessUsableItemListForEffect(List<ChooseItemEntryData> entries, GameEffect triggeringEffect)
    {
        foreach (var record in skills)
            record.skill?.ConfigureItemListDisplay(entries, this, triggeringEffect);
    }

    public ActiveEffectType GetEffectType(string uniqueEffectId) =>
        GetActiveEffectByID(uniqueEffectId) is null ? ActiveEffectType.None : ActiveEffectType.OngoingEffect;

    /// <summary>A crafter's effects are counted by jobs and by the clock; nothing should come this way.</summary>
    public void HandleEffectUsage(EffectTimeUnit timeUnit, string uniqueEffectId, CombatSession? session) =>
        Log.Error("CrafterData(HandleEffectUsage): Not yet implemented");

    public void CheckExpiredEffects(CombatSession? session)
    {
        foreach (var effect in EffectsFromLast())
        {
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

    /// <summary>A walk that goes on safely when a step ends the effect it visits.</summary>
    internal IEnumerable<ActiveEffect> EffectsFromLast()
    {
        for (var i = activeEffects.Count - 1; i >= 0; i = Math.Min(i, activeEffects.Count) - 1)
            yield return activeEffects[i];
    }
}
