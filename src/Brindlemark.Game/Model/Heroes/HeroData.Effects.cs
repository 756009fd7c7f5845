/*
 * Holds the ongoing effects on a hero in activeEffects and decides when they end. Adding or
 * removing one also runs the idle check and a refresh, because an effect can immobilise the hero
 * and so stop or restart idle time. HandleEffectUsage counts events against effects on the hero
 * and on worn items. CheckExpiredEffects looks for effects that are used up, timed out or left
 * over from gear no longer worn, and hands them to WearOff, which runs the effect's own ending
 * logic.
 */
namespace Brindlemark.Game.Model.Heroes;

// The hero as a holder of ongoing effects.
public sealed partial class HeroData
{
    public string effectTargetName => heroName;
    public int activeEffectCount => activeEffects.Count;

    public bool hasExpiredTimeEffects =>
        activeEffects.Exists(effect =>
            effect.effectDurationUnit == EffectTimeUnit.realWorldSeconds && effect.isTimeExpired);

    /// <summary>The sum of the authored, unscaled blocks of all attribute boosts held.</summary>
    public GameAttributes attributesDueToGameEffects
    {
        get
        {
            var sum = new GameAttributes();
            // OfType skips effects that are no attribute boost or have no gameEffect. Magnitude is
            // left out, so this sum can differ from a boost scaled by effectMagnitude.
            foreach (var boost in activeEffects.Select(effect => effect.gameEffect).OfType<GameAttributeBoostEffect>())
                sum.AddAttributes(boost.effectAttributes, true, true);
            return sum;
        }
    }

    /// <summary>
    /// This is the live list, not a copy. Changing it directly bypasses the idle check and the
    /// refresh that AddEffectToTarget and RemoveEffect perform.
    /// </summary>
    public List<ActiveEffect> GetActiveEffects() => activeEffects;

    public void AddEffectToTarget(ActiveEffectType type, ActiveEffect newEffect)
    {
        activeEffects.TryAddOngoing(this, type, newEffect);
        CheckIdleStatus();
        Refresh();
    }

    public void RemoveEffect(string uniqueId)
    {
        activeEffects.RemoveFirst(uniqueId);
        // Losing an immobilising effect can make the hero idle again, so the idle clock has to be
        // looked at after the removal.
        CheckIdleStatus();
        Refresh();
    }

    public void ExpireEffectByEffectGUID(CombatSession? session, string uid) =>
        activeEffects.ExpireAllOf(this, session, uid);

    public bool UnitContainsProhibitedStackingClass(ActiveEffectType type, string prohibitedClass) =>
        activeEffects.Exists(effect => effect.gameEffect?.stackingClass == prohibitedClass);

    /// <summary>Heroes compare the stacking class alone, whatever the collection and the duration unit.</summary>
    public ActiveEffect? GetStackingActiveEffect(ActiveEffectType type, string searchStackingClass,
        EffectTimeUnit searchDurationUnit) =>
        activeEffects.Find(effect => effect.gameEffect?.stackingClass == searchStackingClass);

    public bool UnitContainsEffectOfStackingClass(ActiveEffectType type, string targetClass,
        EffectTimeUnit targetUnit) =>
        GetStackingActiveEffect(type, targetClass, targetUnit) is not null;

    /// <summary>
    /// A hero has one collection of effects, so a known id is reported as ongoing and an unknown
    /// one as None.
    /// </summary>
    public ActiveEffectType GetEffectType(string uniqueEffectId) =>
        activeEffects.HasEffect(uniqueEffectId) ? ActiveEffectType.OngoingEffect : ActiveEffectType.None;

    public void ReportCurrentEffects(ActiveEffectType receivingEffectCollection)
    {
        if (receivingEffectCollection == ActiveEffectType.OngoingEffect)
            activeEffects.Report("Inventory of ActiveEffects for " + heroName);
        else
            Log.Error($"An Effect has an invalid target type '{receivingEffectCollection}' " +
                "for effects that will be added to a HERO!");
    }

    public void PreprocessUsableItemListForEffect(List<ChooseItemEntryData> itemToConsumeData,
        GameEffect triggeringEffect)
    {
        foreach (var skill in heldSkills)
            skill.ConfigureItemListDisplay(itemToConsumeData, this, triggeringEffect);
    }

    /// <summary>Counts one event for the hero's own effects and for those of everything worn.</summary>
    public void HandleEffectUsage(EffectTimeUnit unitInvoked, string uniqueEffectId, CombatSession? session)
    {
        activeEffects.CountEvent(session, this, unitInvoked, true);
        // A two-handed weapon sits in both hands, and without DistinctBy its effects would count
        // one event twice. The array fixes the set of items before counting starts, whatever
        // happens to the slots meanwhile.
        foreach (var item in wornItems.DistinctBy(item => item.uniqueItemInstanceId).ToArray())
        {
            item.attackEffects.CountEvent(session, item, unitInvoked, false);
            item.activeEffects.CountEvent(session, item, unitInvoked, true);
            item.equipEffects.CountEvent(session, item, unitInvoked, false);
        }
    }

    /// <summary>Starts the time of all that the hero came by in a fight.</summary>
    public void CountEffectsFrom(double homecoming)
    {
        foreach (var effect in activeEffects.FindAll(effect => effect.waitsForHomecoming))
            effect.CountFrom((int)homecoming);
    }

    public void CheckExpiredEffects(CombatSession? session, bool expireTimeEffects)
    {
        foreach (var effect in activeEffects.LastToFirst())
        {
            // With expireTimeEffects set, effects measured in real seconds are judged by the clock
            // alone and skip the two checks below. Without it they fall through to those checks
            // like the rest.
            if (expireTimeEffects && effect.effectDurationUnit == EffectTimeUnit.realWorldSeconds)
            {
                if (effect.isTimeExpired)
                    WearOff(session, effect);
            }
            else if (IsUsedUp(effect))
            {
                WearOff(session, effect);
            }
            else if (effect.effectSource == EffectSource.equipment
                && FindSlotItemByItemInstanceUID(effect.bestowedByItemId) is null)
            {
                // The item that bestowed this effect is in no slot any more. Here the hero is
                // passed as the source, unlike in the other two cases.
                WearOff(session, effect, source: this);
            }
        }
    }

    public void RemoveEffectsDueToEquippedItem(string uniqueItemId)
    {
        foreach (var effect in activeEffects.LastToFirst())
        {
            if (effect.effectSource == EffectSource.equipment && effect.bestowedByItemId == uniqueItemId)
                WearOff(null, effect);
        }
    }

    /// <summary>
    /// Both conditions must hold: a combatRound effect at 0 is used up, one at 2 is not. A unit
    /// missing from this list does not count as used up, even at 0.
    /// </summary>
    private static bool IsUsedUp(ActiveEffect effect) => effect.effectDuration <= 0
        && effect.effectDurationUnit is EffectTimeUnit.combatRound or EffectTimeUnit.EffectExecutions
            or EffectTimeUnit.expedition or EffectTimeUnit.realWorldSeconds or EffectTimeUnit.usage;

    /// <summary>
    /// An effect without a gameEffect has no ending logic to run, so nothing happens to it here.
    /// </summary>
    private void WearOff(CombatSession? session, ActiveEffect effect, IGameUnit? source = null) =>
        effect.gameEffect?.CustomEffectWearsOffLogic(session, this, source, effect, false);
}
