namespace Brindlemark.Game.Model.Effects;

/// <summary>What all holders do alike with a list of records. Walks that may remove records start at the end.</summary>
public static class ActiveEffectLists
{
    public static bool Immobilizes(this List<ActiveEffect> effects) =>
        effects.Exists(static effect => effect.gameEffect is { targetIsImmobilized: true });

    public static string HealthStatusText(this List<ActiveEffect> effects) => string.Join(
        " ",
        effects.Select(effect => effect.gameEffect?.healthStatusDisplay).Where(s => s is { Length: > 0 }).Distinct());

    public static bool HasEffect(this List<ActiveEffect> effects, string uniqueEffectId) =>
        effects.Exists(effect => effect.uniqueEffectId == uniqueEffectId);

    /// <summary>Gives a record to a unit; units hold ongoing effects only, and any other type is an error.</summary>
    public static bool TryAddOngoing(
        this List<ActiveEffect> effects, IGameEffectTarget holder, ActiveEffectType type, ActiveEffect effect)
    {
        if (type != ActiveEffectType.OngoingEffect)
        {
            Log.Error($"Unsupported active effect type of '{type}'");
            return false;
        }
        effect.AssignTo(holder);
        effects.Add(effect);
        return true;
    }

    public static void RemoveFirst(this List<ActiveEffect> effects, string uniqueEffectId)
    {
        var index = effects.FindIndex(effect => effect.uniqueEffectId == uniqueEffectId);
        if (index >= 0)
            effects.RemoveAt(index);
    }

    public static ActiveEffect? FindStacking(
        this List<ActiveEffect> effects, string stackingClass, EffectTimeUnit unit) =>
        effects.Find(effect =>
            effect.gameEffect is { } asset && asset.stackingClass == stackingClass && asset.effectDurationUnit == unit);

    /// <summary>Ends every record of one effect asset on the holder of this list.</summary>
    public static void ExpireAllOf(
        this List<ActiveEffect> effects, IGameEffectTarget holder, CombatSession? combatSession, string effectUID)
    {
        foreach (var effect in effects.LastToFirst())
        {
            if (effect.gameEffectUID == effectUID)
                effect.ExpireEffectOn(holder, combatSession);
        }
    }

    /// <summary>Passes one event to each record whose asset is known.</summary>
    public static void CountEvent(
        this List<ActiveEffect> effects,
        CombatSession? combatSession,
        IGameEffectTarget holder,
        EffectTimeUnit timeUnit,
        bool fireRepeats)
    {
        if (effects.Count == 0)
            return;
        foreach (var effect in effects.LastToFirst())
            effect.gameEffect?.HandleTimeBasedEvent(combatSession, holder, timeUnit, effect, fireRepeats);
    }

    /// <summary>Sums the skill boosts that help at a task. Those that count uses are spent by the question.</summary>
    /// <param name="effects">What the holder has.</param>
    /// <param name="holder">Who is at the task.</param>
    /// <param name="helps">Picks the boosts that count.</param>
    /// <param name="combatSession">The fight that it belongs to, if any.</param>
    /// <param name="used">What this task has used before: it helps again without being spent again.</param>
    public static int ConsultSkillBoosts(
        this List<ActiveEffect> effects, IGameEffectTarget holder, Predicate<SkillBoostGameEffect> helps,
        CombatSession? combatSession, List<ActiveEffect>? used = null)
    {
        var sum = 0;
        var usedBefore = used?.FindAll(effect => effect.isAssignedTo(holder)) ?? [];
        foreach (var effect in usedBefore.Union(effects.LastToFirst()))
        {
            if (effect.gameEffect is not SkillBoostGameEffect boost || !helps(boost))
                continue;
            sum += boost.QualityBasedEffectAmount(effect.sourceItemQuality);
            if (usedBefore.Contains(effect))
                continue;
            used?.Add(effect);
            if (boost.effectDurationUnit is EffectTimeUnit.EffectExecutions or EffectTimeUnit.craftingRequests)
                boost.HandleTimeBasedEvent(combatSession, holder, boost.effectDurationUnit, effect, false);
        }
        return sum;
    }

    /// <summary>Lists the records in the log while debugging.</summary>
    public static void Report(this List<ActiveEffect> effects, string heading)
    {
        if (!GameManager.isDebugging)
            return;
        Log.Info(heading);
        for (var i = 0; i < effects.Count; i++)
            Log.Info($"#{i}\n{effects[i]}");
    }

    /// <summary>A walk during which any record may leave the list; each that stays is met once.</summary>
    public static IEnumerable<ActiveEffect> LastToFirst(this List<ActiveEffect> effects)
    {
        var atFirst = effects.ToArray();
        for (var i = atFirst.Length - 1; i >= 0; i--)
        {
            if (effects.Contains(atFirst[i]))
                yield return atFirst[i];
        }
    }
}
