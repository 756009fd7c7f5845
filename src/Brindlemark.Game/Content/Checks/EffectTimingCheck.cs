/*
 * Tests whether an effect's duration, unit, collection, warm-up and quality curves agree with each
 * other. Three flags worked out first (endless, counted, kept) decide which rules apply. FaultsOf
 * yields as it goes, so one effect can draw several reports, unlike a check that stops at its
 * first fault.
 */
namespace Brindlemark.Game.Content;

/// <summary>
/// Finds effects that would never end, never be counted down, stay on a holder that has no use for them, or lose
/// what quality gave them.
/// </summary>
public sealed class EffectTimingCheck : IContentCheck
{
    public void Check(ContentLibrary content, ContentReport report)
    {
        foreach (var effect in content.All<GameEffect>())
        {
            foreach (var fault in FaultsOf(effect))
                report.Error(effect, fault);
        }
    }

    private static IEnumerable<string> FaultsOf(GameEffect effect)
    {
        var unit = effect.effectDurationUnit;
        var isEndless = unit is EffectTimeUnit.permanent or EffectTimeUnit.unequipped;
        // Counted units are those left after the endless ones, instant and realWorldSeconds.
        var isCounted = !isEndless && unit is not (EffectTimeUnit.instant or EffectTimeUnit.realWorldSeconds);
        // Kept means that the effect stays on its holder: it has some duration, -99 included, and
        // a collection to go into.
        var isKept = effect.duration != 0 && effect.receivingEffectCollection != ActiveEffectType.None;

        // Catches both directions: a permanent effect with duration 5, and a counted one with -99.
        // The latter also fails the next test, since -99 is not above 0, and so gets two messages.
        if (isEndless != (effect.duration == ActiveEffect.PERMANENT_DURATION))
            yield return "the units permanent and unequipped, and only they, take the duration -99";
        if (!isEndless && unit != EffectTimeUnit.instant && effect.duration <= 0)
            yield return $"lasts in {unit} but has no duration";
        if (isKept && unit == EffectTimeUnit.instant)
            yield return "has a duration but no unit to count it in, so it would never end";
        if (unit == EffectTimeUnit.usage)
            yield return "nothing counts in usage; coatings count in attacks";
        if (effect.receivingEffectCollection == ActiveEffectType.EquipEffect && unit != EffectTimeUnit.unequipped)
            yield return "an equip effect lasts until unequipped";

        // The countdown waits for the warm-up and the warm-up needs repeated firings, so an effect
        // that fires a single time would be stuck before its countdown begins.
        var waitsForWarmUp = effect.cyclesBeforeEffectIsApplied > 0 && effect.durationCountdownPausedUntilWarmedUp;
        if (isCounted && waitsForWarmUp && effect.effectRepeatingUnit == EffectTimeUnit.instant)
            yield return "fires once, so it never warms up and never counts down; set cyclesBeforeEffectIsApplied to 0";
        if (isKept && IsOverAtOnce(effect))
            yield return "acts once but would stay on its holder; use duration 0 or the collection None";

        // A curve that is already 0 at quality 0 is left alone, as is an amount of 0 or less.
        // Reported is a positive amount on a positive curve that still comes out below 1.
        if (effect.amountQualityCurve.Evaluate(0) > 0 && effect.effectAmount > 0
            && effect.QualityBasedEffectAmount(0) < 1)
            yield return "its amount is rounded down to 0 at the lowest quality";
        if (effect.durationQualityCurve.Evaluate(0) > 0 && effect.duration > 0 && effect.QualityBasedDuration(0) < 1)
            yield return "its duration is rounded down to 0 at the lowest quality";

        // Under these two policies a second dose changes only the duration, and the amount of the
        // first one stays.
        var keepsFirstAmount =
            effect.stackingPolicy is StackingPolicy.AddToDuration or StackingPolicy.TakesLargestDuration;
        // Comparing the two ends of the quality scale shows whether the amount varies: 4 at
        // quality 0 and 10 at 100 is reported, because the 10 would be lost on a holder of the 4.
        // Without a stacking class the rule does not apply.
        if (effect.stackingClass.Length > 0 && keepsFirstAmount
            && effect.QualityBasedEffectAmount(100) != effect.QualityBasedEffectAmount(0))
            yield return "a better piece taken after a plain one loses its strength; let its duration grow";
    }

    /// <summary>
    /// Healing and damage count only when they fire at once; with a repeating unit they must stay
    /// on the holder to fire again. A new kind that acts once has to be added here to be checked.
    /// </summary>
    private static bool IsOverAtOnce(GameEffect effect) => effect
        is RushCraftingGameEffect or GainExperienceEffect or GrantExperienceOrSkillGameEffect or RemoveOtherGameEffect
        or BestowGlobalBoostGameEffect or CreateItemGameEffect or UnlockContainerGameEffect
        or HealEffect { effectRepeatingUnit: EffectTimeUnit.instant }
        or DamageEffect { effectRepeatingUnit: EffectTimeUnit.instant };
}
