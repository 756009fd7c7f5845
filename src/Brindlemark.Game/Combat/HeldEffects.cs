/*
 * Works directly on the holder's own list, so removals are seen by whoever shares it. Expiry and
 * time events walk the copy from LastToFirst, because an effect that ends may take itself out of
 * the list meanwhile. Effects whose gameEffect is null are tolerated: they immobilize nobody,
 * describe nothing and ignore time.
 */
namespace Brindlemark.Game.Combat;

/// <summary>What heroes and monsters do alike with their list of effects.</summary>
internal static class HeldEffects
{
    /// <summary>A reversed copy, so that effects may wear off while it is walked.</summary>
    public static ActiveEffect[] LastToFirst(this List<ActiveEffect> effects) => [.. Enumerable.Reverse(effects)];

    public static bool AnyImmobilizes(this List<ActiveEffect> effects) =>
        effects.Exists(effect => effect.gameEffect is { targetIsImmobilized: true });

    /// <summary>
    /// Empty texts are dropped and repeats shown once, in list order: "Poisoned", "", "Poisoned",
    /// "Stunned" gives "Poisoned Stunned".
    /// </summary>
    public static string DescribeHealthStatus(this List<ActiveEffect> effects) => string.Join(' ',
        effects.Select(effect => effect.gameEffect?.healthStatusDisplay).Where(text => !string.IsNullOrEmpty(text)).Distinct());

    /// <summary>
    /// Takes out one match at most and does nothing when the id is not held. It does not call
    /// ExpireEffect, unlike ExpireAllOf.
    /// </summary>
    public static void RemoveFirst(this List<ActiveEffect> effects, string uniqueEffectId)
    {
        if (effects.Find(effect => effect.uniqueEffectId == uniqueEffectId) is { } found)
            effects.Remove(found);
    }

    public static void ExpireAllOf(this List<ActiveEffect> effects, CombatSession? session, string gameEffectUID)
    {
        foreach (var effect in effects.LastToFirst().Where(effect => effect.gameEffectUID == gameEffectUID))
            effect.ExpireEffect(session, false);
    }

    public static ActiveEffectType CollectionOf(this List<ActiveEffect> effects, string uniqueEffectId) =>
        effects.Exists(effect => effect.uniqueEffectId == uniqueEffectId) ? ActiveEffectType.OngoingEffect : ActiveEffectType.None;

    /// <summary>
    /// An effect added during the walk waits for the next event, while one removed during it still
    /// gets its turn, since the copy was made beforehand.
    /// </summary>
    public static void CountEvent(this List<ActiveEffect> effects, CombatSession? session, IGameEffectTarget holder,
        EffectTimeUnit unit, bool checkRepeatingFireOfEvent)
    {
        foreach (var effect in effects.LastToFirst())
            effect.gameEffect?.HandleTimeBasedEvent(session, holder, unit, effect, checkRepeatingFireOfEvent);
    }

    public static void Report(this List<ActiveEffect> effects, string holderName)
    {
        Log.Info("Inventory of ActiveEffects for " + holderName);
        foreach (var (index, effect) in effects.Index())
            Log.Info($"#{index}\n{effect}");
    }
}
