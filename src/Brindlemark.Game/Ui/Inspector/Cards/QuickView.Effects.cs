/*
 * Fills the card for a game effect by itself, for an effect as it is held by someone or something,
 * and for a global boost. Each entry passes Open a focus kind, a focus value and a callback that
 * writes the header, the body and then any sections. The rows link on to cures, curing actions and
 * removed effects, so the player can walk from one card to another.
 */
namespace Brindlemark.Game.Ui.Inspector;

public sealed partial class QuickView
{
    public const string DURATION_HEADER = "<b>Duration:</b>";
    public const string CUREDBY_HEADER = "<b>Cured By:</b>";
    public const string REMOVEDBY_HEADER = "<b>Removed By:</b>";
    public const string EFFECTS_REMOVED = "<b>Removes:</b>";

    private const string ZERO_DAMAGE_NOTE = "\n<i>Note: This effect is not applied when damage is negated (made zero) "
        + "due to armor or other protective effects.</i>";

    /// <summary>
    /// Amount and duration come from the effect itself and go into both the title and the
    /// description, so the two tell the same figures.
    /// </summary>
    public void ShowGameEffect(GameEffect effect) => Open(QuickViewFocusType.GameEffect, effect, () =>
    {
        var title = effect.GetEffectNameForMagnitudeAndDuration(effect.effectAmount, effect.duration);
        SetHeader(effect.spriteIcon, title, effect.gameEffectType);
        SetBody(effect.FillFigures(effect.baseEffectDescription, effect.effectAmount, effect.duration)
            + (effect.doNotApplyWhenZeroDamage ? ZERO_DAMAGE_NOTE : ""));
        AddEffectsRemoved(effect);
    });

    /// <param name="record">The effect as somebody or something holds it.</param>
    /// <param name="isRunning">Off for an effect that is still in its bottle, whose time has not begun to run.</param>
    public void Show(ActiveEffect record, bool isRunning = true)
    {
        // A record without a game effect returns before Open, so the call changes nothing.
        if (record.gameEffect is not { } effect)
            return;
        Open(QuickViewFocusType.ActiveEffect, record, () =>
        {
            var quality = record.sourceItemQuality;
            var band = QualitySystem.GetQualityForPerformance(quality);
            SetHeader(
                effect.spriteIcon, record.effectDisplayName, effect.gameEffectType,
                effect.displayQuality ? Coloured(band, $"Effect Quality: {quality}") : "");
            SetBody(record.Describe(effect.baseEffectDescription));
            // A running effect tells the time it has left. One that has not begun tells its full
            // length: a permanent one is worded from the effect's unit and the record's duration,
            // any other from the record's own description.
            AddFact(DURATION_HEADER, isRunning ? record.remainingDurationDisplay
                : record.isPermanent ? ActiveEffect.DescribeDuration(effect.effectDurationUnit, record.effectDuration)
                : record.effectDurationDescription);

            AddSection(CUREDBY_HEADER, BrindlemarkUtils.GetItemsThatCure(effect.uid), cure =>
                AddLink(cure.displaySprite, cure.itemName, cure.shortDescription, () => Show(cure.BaseItem)));
            AddSection(REMOVEDBY_HEADER, BrindlemarkUtils.GetActionsThatCure(effect.uid), action => AddLink(
                action.displaySprite, action.heroActionName, "", () => ShowGlossaryEntry(action.heroActionName)));
            AddEffectsRemoved(effect);
        });
    }

    public void Show(GlobalBoost boost) => Open(QuickViewFocusType.GameBoost, boost.boostName, () =>
    {
        SetHeader(boost.boostSprite, boost.boostName, boost.boostType);
        SetBody(boost.boostDescription);
    });

    /// <summary>
    /// Any effect other than a RemoveOtherGameEffect yields null in the cast and so an empty list.
    /// The way back into ShowGameEffect lies inside the row's callback, so two effects that remove
    /// each other do not recurse while the card is filled.
    /// </summary>
    private void AddEffectsRemoved(GameEffect effect) => AddSection(
        EFFECTS_REMOVED, (effect as RemoveOtherGameEffect)?.effectsToRemove ?? [],
        removed => AddLink(
            removed.spriteIcon, removed.effectName,
            removed.FillFigures(removed.briefDescription, removed.effectAmount, removed.duration),
            () => ShowGameEffect(removed)));
}
