/*
 * Turns an effect record into the texts that players read, and into one line for diagnosis. Names
 * and descriptions come from the authored effect, filled in with this record's magnitude and
 * duration; if that effect cannot be found, names fall back to the saved one and descriptions
 * become empty. Durations are worded by unit, either as what is left or as a card states them, and
 * both wordings share Counted for singular and plural.
 */
namespace Brindlemark.Game.Model.Effects;

public sealed partial class ActiveEffect
{
    /// <summary>
    /// usageBasedDisplayName puts these words after the number as they stand, without going through
    /// Counted.
    /// </summary>
    public const string USAGE_REMAINING = "Uses";
    public const string USAGE_ATTACKS = "Hits";
    public const string USAGE_ROUNDS = "Rounds";

    /// <summary>
    /// Depends on the quality of the source item, not on the magnitude or duration now in the
    /// record.
    /// </summary>
    public string effectDescription => gameEffect?.GetEffectDescriptionForQuality(_sourceItemQuality) ?? "";

    public string briefDescription => Describe(gameEffect?.briefDescription);

    /// <summary>
    /// The last argument is false only for effects that last until the item is taken off.
    /// </summary>
    public string effectDisplayName =>
        gameEffect?.GetEffectNameForMagnitudeAndDuration(
            effectMagnitude, effectDuration, true, effectDurationUnit != EffectTimeUnit.unequipped) ?? _gameEffectName;

    /// <summary>The name as it was when fresh, followed by what is left of it.</summary>
    public string usageBasedDisplayName => effectDurationUnit switch
    {
        EffectTimeUnit.permanent => $"{freshDisplayName} [Permanent]",
        EffectTimeUnit.combatRound => $"{freshDisplayName} [{effectDuration} {USAGE_ROUNDS}]",
        EffectTimeUnit.usage => $"{freshDisplayName} [{effectDuration} {USAGE_REMAINING}]",
        EffectTimeUnit.attacks => $"{freshDisplayName} [{effectDuration} {USAGE_ATTACKS}]",
        _ => effectDisplayName,
    };

    /// <summary>
    /// Most units read effectDuration, which holds what is left. Real time is different: its
    /// effectDuration keeps the full length, so the remainder has to come from secondsUntilExpired,
    /// which stays at the full length while the record waits for homecoming.
    /// </summary>
    public string remainingDurationDisplay => effectDurationUnit switch
    {
        EffectTimeUnit.instant => "Boom! Instant!",
        EffectTimeUnit.permanent => "Permanent",
        EffectTimeUnit.combatRound => Counted("Round"),
        EffectTimeUnit.expedition => Counted("Expedition"),
        EffectTimeUnit.usage => Counted("Use"),
        EffectTimeUnit.realWorldSeconds => BrindlemarkUtils.SecondsToTimeString(secondsUntilExpired, false),
        EffectTimeUnit.unequipped => $"Until unequipped ({Markup.Literal(_sourceUnitOrItemDisplayName)})",
        EffectTimeUnit.EffectExecutions => Counted("Execution"),
        EffectTimeUnit.craftingRequests or EffectTimeUnit.craftingCompletions => Counted("Crafting Task"),
        EffectTimeUnit.attacks => Counted("Attack"),
        _ => "ERROR!",
    };

    /// <summary>
    /// For real time this is the whole length: a 600-second effect that has run for 100 seconds
    /// says 600 here and 500 in remainingDurationDisplay.
    /// </summary>
    public string effectDurationDescription => DescribeDuration(effectDurationUnit, effectDuration);

    /// <summary>
    /// Equipment is named by item and slot; the other two sources use the display name saved when
    /// the record was made.
    /// </summary>
    public string sourceDisplayName => _effectSource switch
    {
        EffectSource.equipment => $"{_sourceItemName} ({_equipmentSlot})",
        EffectSource.nonEquipmentItem or EffectSource.unit => _sourceUnitOrItemDisplayName,
        _ => "ERROR!",
    };

    /// <summary>
    /// Takes the duration anew from the authored effect and the item quality, because
    /// effectDuration may have been counted down. An effect of 5 rounds with 2 left is still named
    /// as one of 5, and usageBasedDisplayName then adds "[2 Rounds]".
    /// </summary>
    private string freshDisplayName =>
        gameEffect?.GetEffectNameForMagnitudeAndDuration(
            effectMagnitude, gameEffect.QualityBasedDuration(_sourceItemQuality), true, true) ?? _gameEffectName;

    /// <summary>How long an effect lasts in all, as a card says it.</summary>
    public static string DescribeDuration(EffectTimeUnit unit, int duration) => unit switch
    {
        EffectTimeUnit.instant => "Instant",
        EffectTimeUnit.permanent => "Permanent",
        EffectTimeUnit.combatRound => Counted(duration, "Round"),
        EffectTimeUnit.expedition => Counted(duration, "Expedition"),
        EffectTimeUnit.usage => Counted(duration, "Use"),
        EffectTimeUnit.realWorldSeconds => BrindlemarkUtils.SecondsToTimeString(duration, false),
        EffectTimeUnit.unequipped => "Until Unequipped",
        EffectTimeUnit.EffectExecutions => Counted(duration, "Charge"),
        EffectTimeUnit.craftingRequests => Counted(duration, "Item") + " Crafted",
        EffectTimeUnit.attacks => Counted(duration, "Hit"),
        EffectTimeUnit.craftingCompletions => Counted(duration, "crafter item"),
        _ => "Unsupported effectDurationUnit value!",
    };

    /// <summary>A text of the effect with the amount and the time of this record.</summary>
    public string Describe(string? text) => gameEffect?.FillFigures(text ?? "", effectMagnitude, effectDuration) ?? "";

    /// <summary>
    /// Reads only stored fields, so writing a record to the log does not set off a search for its
    /// authored effect.
    /// </summary>
    public override string ToString() =>
        $"ActiveEffect->uniqueEffectId:{_uniqueEffectId}, sourceType:{_effectSource}, sourceUID:{_sourceUnitUID}, "
        + $"targetUnitUID:{_targetUnitUID}, effectDuration:{effectDuration}, effectDurationUnit:{effectDurationUnit}, "
        + $"repeatingUnit:{effectRepeatingUnit}, magnitude:{effectMagnitude}";

    private string Counted(string noun) => Counted(effectDuration, noun);

    /// <summary>
    /// The plural begins at 2: "1 Round", but "3 Rounds".
    /// </summary>
    private static string Counted(int count, string noun) => $"{count} {noun}{(count >= 2 ? "s" : "")}";
}
