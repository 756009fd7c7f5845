/*
 * Lets an item carry effects and be the target of them, spread over five lists that it keeps by
 * purpose. Callers name a list by its ActiveEffectType, which EffectsOf turns into the list
 * itself; usableEffects has no such type and is reached only through allEffectLists. Uses are
 * counted down by HandleEffectUsage, which hands each effect it has lowered to ExpireEffect, and
 * that lets the effect's own asset do the wearing off. The session may be null, as it is when
 * Validate wears off spent effects.
 */
namespace Brindlemark.Game.Model.Items;

public sealed partial class ItemInstance
{
    public string effectTargetName => itemName;
    public string effectTargetHP => "";
    public string uniqueId => uniqueItemInstanceId;
    public bool isMobile => false;
    public int activeEffectCount => activeEffects.Count;

    public string healthStatus => activeEffects.HealthStatusText();

    /// <summary>Whether the item carries effects beyond those of its kind.</summary>
    public bool hasAnyEffectAtAll => activeEffects.Count > 0 || (itemTemplate is { } kind
        && equipEffects.Count + attackEffects.Count > kind.equipEffects.Count + kind.attackEffects.Count);

    /// <summary>
    /// The array is built anew on each read, so it follows lists that Init or Clone has replaced.
    /// It holds the lists themselves, so removing from them changes the item.
    /// </summary>
    private List<ActiveEffect>[] allEffectLists =>
        [activeEffects, attackEffects, consumeEffects, equipEffects, usableEffects];

    /// <summary>
    /// Hands out the live list, not a copy: what a caller adds or removes changes the item.
    /// </summary>
    public List<ActiveEffect> GetActiveEffects() => activeEffects;

    public void AddEffectToTarget(ActiveEffectType type, ActiveEffect newEffect)
    {
        // A type without a list is logged and the effect is dropped; the caller gets no sign of
        // it.
        if (EffectsOf(type) is { } effects) effects.Add(newEffect);
        else Log.Error($"Unsupported active effect type of '{type}'");
    }

    /// <summary>
    /// Takes the effect out of all five lists at once, without running its wearing-off logic as
    /// ExpireEffect does.
    /// </summary>
    public void RemoveEffect(string uniqueId)
    {
        foreach (var effects in allEffectLists) effects.RemoveAll(effect => effect.uniqueEffectId == uniqueId);
    }

    public void ExpireEffectByEffectGUID(CombatSession? session, string effectGUID)
    {
        foreach (var effects in allEffectLists) effects.ExpireAllOf(this, session, effectGUID);
    }

    public bool UnitContainsEffectOfStackingClass(
        ActiveEffectType type, string targetClass, EffectTimeUnit targetUnit) =>
        GetStackingActiveEffect(type, targetClass, targetUnit) is not null;

    public ActiveEffect? GetStackingActiveEffect(
        ActiveEffectType type, string searchStackingClass, EffectTimeUnit searchDurationUnit) =>
        StackingEffectsOf(type).FindStacking(searchStackingClass, searchDurationUnit);

    /// <summary>
    /// Unlike GetStackingActiveEffect, this ignores the duration unit: the class alone decides.
    /// </summary>
    public bool UnitContainsProhibitedStackingClass(ActiveEffectType type, string prohibitedClass) =>
        StackingEffectsOf(type).Exists(effect => effect.gameEffect?.stackingClass == prohibitedClass);

    public ActiveEffectType GetEffectType(string uniqueEffectId)
    {
        ActiveEffectType[] searched =
        [
            ActiveEffectType.OngoingEffect, ActiveEffectType.AttackEffect, ActiveEffectType.EquipEffect,
            ActiveEffectType.ConsumeEffect,
        ];
        // The first list in the order above that has the effect wins. When none has it, Array.Find
        // gives the enum's default value, so the result alone does not prove that the effect is
        // here. The four types searched each have a list, hence the "!".
        return Array.Find(searched, type => EffectsOf(type)!.HasEffect(uniqueEffectId));
    }

    /// <summary>Whether the item carries the effect; what it bestows on a wearer does not count.</summary>
    public bool HasEffect(GameEffect gameEffect) =>
        attackEffects.Concat(consumeEffects).Concat(activeEffects)
            .Any(effect => effect.gameEffectUID == gameEffect.uid);

    public bool HasAnyEffect(IEnumerable<GameEffect> gameEffects) => gameEffects.Any(HasEffect);

    /// <summary>Counts one use down on the named effect, or on all of that unit when none is named.</summary>
    public void HandleEffectUsage(EffectTimeUnit unitInvoked, string uniqueEffectId, CombatSession? session)
    {
        // Consume and usable effects are not counted down here.
        foreach (var effect in LastToFirst(activeEffects, attackEffects, equipEffects))
        {
            HandleEffectUsage(effect, unitInvoked, uniqueEffectId, session);
        }
    }

    public void HandleEffectUsage(
        ActiveEffect effect, EffectTimeUnit unitInvoked, string uniqueEffectId, CombatSession? session)
    {
        var isMeant = string.IsNullOrEmpty(uniqueEffectId) || effect.uniqueEffectId == uniqueEffectId;
        if (!isMeant || effect.effectDurationUnit != unitInvoked) return;

        // Lowered before the check, so that the last use ends it: a duration of 2 becomes 1 and
        // stays, 1 becomes 0 and wears off unless isPermanent is set.
        effect.effectDuration--;
        ExpireEffect(effect, session);
    }

    /// <summary>Wears an effect off if it is spent.</summary>
    public void ExpireEffect(ActiveEffect effect, CombatSession? session)
    {
        if (effect.effectDuration is > 0 or ActiveEffect.PERMANENT_DURATION || effect.isPermanent) return;

        // Nothing is taken from a list here; that is left to the asset, and an effect without one
        // stays as it is.
        effect.gameEffect?.CustomEffectWearsOffLogic(session, this, SourceOf(effect, session), effect, false);
    }

    public void ReportCurrentEffects(ActiveEffectType receivingEffectCollection)
    {
        (string Title, List<ActiveEffect> Effects)[] lists =
        [
            ("AttackEffects", attackEffects), ("ActiveEffects", activeEffects), ("EquipEffects", equipEffects),
            ("ConsumeEffects", consumeEffects),
        ];
        // A type without a list gives null, and then all four lists are reported; otherwise only
        // the one that is the very same list object.
        var asked = EffectsOf(receivingEffectCollection);
        foreach (var (title, effects) in lists.Where(list => asked is null || list.Effects == asked))
        {
            effects.Report($"Inventory of {title} for {itemName}");
        }
    }

    public bool HasSkill(string skillNameOrUID, bool allowBestowed) => false;

    public void PreprocessUsableItemListForEffect(
        List<ChooseItemEntryData> itemToConsumeData, GameEffect triggeringEffect)
    {
    }

    public void CheckStatus()
    {
    }

    /// <summary>A snapshot to walk while effects remove themselves.</summary>
    private static List<ActiveEffect> LastToFirst(params List<ActiveEffect>[] lists) =>
        [.. lists.SelectMany(Enumerable.Reverse)];

    private static IGameUnit? SourceOf(ActiveEffect effect, CombatSession? session)
    {
        var id = effect.sourceUnitId;
        if (id is null or "" or "-1") return null;
        // Heroes of the player are looked up first, which works without a session; other units are
        // found only among the combatants of a running one.
        if (PlayerData.instance?.GetHeroById(id) is { } hero) return hero;

        var combatant = session?.GetCombatantById(id);
        return combatant is { isHero: true } ? combatant.heroData : combatant?.mobInstance;
    }

    private List<ActiveEffect>? EffectsOf(ActiveEffectType type) => type switch
    {
        ActiveEffectType.OngoingEffect => activeEffects,
        ActiveEffectType.EquipEffect => equipEffects,
        ActiveEffectType.AttackEffect => attackEffects,
        ActiveEffectType.ConsumeEffect => consumeEffects,
        _ => null,
    };

    /// <summary>Consume effects never stack: they act on the consumer, not on the item.</summary>
    private List<ActiveEffect> StackingEffectsOf(ActiveEffectType type) =>
        type == ActiveEffectType.ConsumeEffect ? [] : EffectsOf(type) ?? [];
}
