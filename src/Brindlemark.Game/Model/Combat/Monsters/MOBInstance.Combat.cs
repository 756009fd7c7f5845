/*
 * Makes a monster usable wherever combat expects a unit: it can be hit, healed, described and put
 * under effects. Damage and healing work on _currentHealth within _maxHealth, and every effect
 * sits in the one list activeEffects, whatever type a caller names. Armour, resistance, skills,
 * picture and pronouns are asked of the template, with a harmless default when it cannot be found.
 * At the end of a round EndOfCombatRound passes through HandleEffectUsage, which counts the event
 * against the held effects.
 */
namespace Brindlemark.Game.Model.Combat;

// A monster as a combat unit and as a holder of effects.
public sealed partial class MOBInstance
{
    /// <summary>
    /// Null when the template is lost. The first read of any member that uses the template may
    /// start the search for it.
    /// </summary>
    public Sprite? sprite => template?.sprite;
    public string combatLogName => $"<color={CombatSession.COMBATLOG_MOBColor}>{name}</color>";
    public string combatLogNamePossessive => $"<color={CombatSession.COMBATLOG_MOBColor}>{name}'s</color>";
    public Pronouns pronouns => template?.pronouns ?? Pronouns.defaultPronouns;
    public string lastTargetId { get => _lastTargetId; set => _lastTargetId = value; }
    public int column { get => _column; set => _column = value; }
    public int row { get => _row; set => _row = value; }
    public int luck => _luck;
    public int attacksPerRound => _attacksPerRound;
    public int defendsPerRound => _defendsPerRound;
    public int evadesPerRound => _evadesPerRound;
    /// <summary>
    /// Whole numbers are stored, so fractions are lost with each write: from 1, adding 0.5 twice
    /// leaves 1, while adding 1 once gives 2.
    /// </summary>
    public float rawAttacksPerRound { get => _attacksPerRound; set => _attacksPerRound = Maths.FloorToInt(value); }
    public float rawDefendsPerRound { get => _defendsPerRound; set => _defendsPerRound = Maths.FloorToInt(value); }
    public float rawEvadesPerRound { get => _evadesPerRound; set => _evadesPerRound = Maths.FloorToInt(value); }
    public int currentHealth { get => _currentHealth; set => _currentHealth = value; }
    public int maxHealth { get => _maxHealth; set => _maxHealth = value; }
    public int initiative { get => _initiative; set => _initiative = value; }
    public int actionPoints => 0;
    public long experience => 0;
    public bool isPlayer => false;
    public string battlePlanFriendUniqueID => _battlePlanFriendUniqueID;
    public int expeditionsFailed { get; set; }
    public int expeditionsCompleted { get; set; }
    public int enemiesKilled => 0;
    public int damageDone { get; set; }
    /// <summary>
    /// Holds only what the latest blow took, as TakeDamage overwrites it each time; it is not a
    /// running total.
    /// </summary>
    public int damageTaken { get; private set; }
    public string opponentType => MOBTemplateUID;
    public string effectTargetName => name;
    public string effectTargetHP => $"{_currentHealth}/{_maxHealth}";
    /// <summary>
    /// Worked out from the effects at each read, so an effect gained or lost in the middle of a
    /// turn counts at once.
    /// </summary>
    public bool isMobile => !activeEffects.Immobilizes();
    public bool targetIsImmobilized => !isMobile;
    public string healthStatus => activeEffects.HealthStatusText();
    public int activeEffectCount => activeEffects.Count;

    /// <summary>Unlike a hero, a monster that resists <i>loses</i> the modifier's share of the damage.</summary>
    public bool TakeDamage(EquipmentSlotType targetDamageLocation, ICombatUnit? attacker, string attackDescription,
        int amount, ResistanceType damageType, out int armorResistAmount, out int otherResistAmount,
        float resistedDamageModifier)
    {
        // A negative amount would otherwise heal, so it counts as 0.
        amount = Math.Max(amount, 0);
        armorResistAmount = otherResistAmount = 0;
        // Armour works only against physical damage and resistance only against the other types,
        // never both. With armour 5, a physical blow of 12 does 7. A resisted blow of 20 with a
        // modifier of 0.25 does 15.
        if (damageType == ResistanceType.physical)
            armorResistAmount = Math.Max(template?.mobArmor ?? 0, 0);
        else if (CheckResist(damageType))
            otherResistAmount = Maths.RoundToInt(amount * resistedDamageModifier);

        // The damage stops at the health that is left: 7 points against 4 health count as 4. The
        // inner Max keeps the upper limit from falling below 0, for which Math.Clamp would throw.
        damageTaken = Math.Clamp(amount - armorResistAmount - otherResistAmount, 0, Math.Max(_currentHealth, 0));
        // Must be tested before the health is lowered. The first condition keeps a blow at an
        // already dead monster, where both sides are 0, from counting as another kill.
        if (_currentHealth > 0 && damageTaken == _currentHealth)
            attacker?.RecordMOBKill(MOBTemplateName);
        _currentHealth -= damageTaken;
        // True means that something was held back, not that the monster was hurt or survived.
        return armorResistAmount > 0 || otherResistAmount > 0;
    }

    public bool CheckResist(ResistanceType resistanceType) => template?.CheckResist(resistanceType) ?? false;

    /// <summary>
    /// Only the amount matters here. Healing stops at the maximum: 5 points at 18 of 20 give 20,
    /// and MOBHealActionTemplate, which compares health before and after, reports 2.
    /// </summary>
    public void HealUnit(CombatSession? session, ICombatUnit? healer, string healingItemTemplateUID,
        string healingSkillUID, int amount) => _currentHealth = Math.Min(_currentHealth + amount, _maxHealth);

    /// <summary>
    /// A boost raises limit and health alike: 10 of 20 with 5 becomes 15 of 25. A negative amount
    /// lowers only the limit and cuts health down to it: with -5, 18 of 20 becomes 15 of 15, but 10
    /// of 20 becomes 10 of 15.
    /// </summary>
    public void HealthBoost(int amount)
    {
        _maxHealth += amount;
        _currentHealth = Math.Min(_currentHealth + Math.Max(amount, 0), _maxHealth);
    }

    public bool HasSkill(string skillNameOrUID, bool allowBestowed) =>
        template?.HasSkill(skillNameOrUID, allowBestowed) ?? false;
    public CombatOpponentTypeBonus GetOpponentTypeBonus(string opponentType) => CombatOpponentTypeBonus.none;
    public void EndOfCombatRound(CombatSession session) => HandleEffectUsage(EffectTimeUnit.combatRound, "", session);
    /// <summary>
    /// Hands out the list itself, not a copy, so whatever a caller adds or removes changes the
    /// monster.
    /// </summary>
    public List<ActiveEffect> GetActiveEffects() => activeEffects;
    public void RemoveEffect(string uniqueId) => activeEffects.RemoveFirst(uniqueId);
    public void ExpireEffectByEffectGUID(CombatSession? session, string effectGUID) =>
        activeEffects.ExpireAllOf(this, session, effectGUID);
    public ActiveEffectType GetEffectType(string uniqueEffectId) =>
        activeEffects.HasEffect(uniqueEffectId) ? ActiveEffectType.OngoingEffect : ActiveEffectType.None;

    public void ReportCurrentEffects(ActiveEffectType receivingEffectCollection)
    {
        if (receivingEffectCollection == ActiveEffectType.OngoingEffect)
            activeEffects.Report("Inventory of ActiveEffects for " + name);
        else
            Log.Error($"Unsupported active effect type of '{receivingEffectCollection}'");
    }

    public void AddEffectToTarget(ActiveEffectType type, ActiveEffect newEffect) =>
        activeEffects.TryAddOngoing(this, type, newEffect);

    /// <summary>
    /// Neither the type nor the duration unit narrows this search; GetStackingActiveEffect is the
    /// one that passes the unit on.
    /// </summary>
    public bool UnitContainsEffectOfStackingClass(ActiveEffectType type, string searchStackingClass,
        EffectTimeUnit searchDurationUnit) => UnitContainsProhibitedStackingClass(type, searchStackingClass);

    /// <summary>
    /// An effect whose gameEffect is missing compares as null, so it does not match a named class.
    /// </summary>
    public bool UnitContainsProhibitedStackingClass(ActiveEffectType type, string prohibitedClass) =>
        activeEffects.Exists(effect => effect.gameEffect?.stackingClass == prohibitedClass);

    public ActiveEffect? GetStackingActiveEffect(ActiveEffectType type, string searchStackingClass,
        EffectTimeUnit searchDurationUnit) => activeEffects.FindStacking(searchStackingClass, searchDurationUnit);

    /// <summary>
    /// The event goes to the whole list, and uniqueEffectId is not looked at, which is why
    /// EndOfCombatRound can pass "". Outside a fight the session may be null.
    /// </summary>
    public void HandleEffectUsage(EffectTimeUnit unitInvoked, string uniqueEffectId, CombatSession? session)
    {
        CombatTrace.Write(
            $"MOBInstance(HandleEffectUsage): Processing '{unitInvoked}' #{session?.roundCounter} for {name}");
        activeEffects.CountEvent(session, this, unitInvoked, true);
    }

    // Monsters keep no tallies, choose no items, have no idle clock and live for one fight only.
    public void RecordMOBKill(string templateName) { }
    public void InitForCombat(string expeditionId, int roundCounter) { }
    public void OnEndOfCombatEvent(CombatSession session, ICombatUnit unit) { }
    public void PreprocessUsableItemListForEffect(List<ChooseItemEntryData> items, GameEffect triggeringEffect) { }
    public void CheckStatus() { }
}
