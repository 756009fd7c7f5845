namespace Brindlemark.Game.Model.Heroes;

// What a combat asks of a hero: place, allowances, tallies, plans and bonuses against kinds of monsters.
public sealed partial class HeroData
{
    private const int PLACES_PER_ROW = 3;

    public bool isPlayer => true;
    public string opponentType => heroClassName;
    public string combatLogName => CombatSession.HeroCombatLogName(this);
    public string combatLogNamePossessive => CombatSession.HeroCombatLogNamePossessive(this);
    public int combatPosition => _combatPosition;

    // Row and column follow the place in the party, so the combat's attempts to set them change nothing.
    public int column { get => (_combatPosition - 1) % PLACES_PER_ROW; set { } }
    public int row { get => _combatPosition <= PLACES_PER_ROW ? 1 : 2; set { } }

    public int attacksPerRound => Math.Max(Maths.FloorToInt(_attacksPerRound), 1);
    public int defendsPerRound => Maths.FloorToInt(_defendsPerRound);
    public int evadesPerRound => Maths.FloorToInt(_evadesPerRound);
    public float rawAttacksPerRound { get => _attacksPerRound; set => _attacksPerRound = value; }
    public float rawDefendsPerRound { get => _defendsPerRound; set => _defendsPerRound = value; }
    public float rawEvadesPerRound { get => _evadesPerRound; set => _evadesPerRound = value; }
    public string lastTargetId { get => _lastTargetId; set => _lastTargetId = value; }
    public string battlePlanFriendUniqueID => "";
    public int expeditionsFailed { get => _expeditionsFailed; set => _expeditionsFailed = value; }
    public int expeditionsCompleted { get => _expeditionsCompleted; set => _expeditionsCompleted = value; }
    public int enemiesKilled => _enemiesKilled;
    public int damageDone { get => _damageDone; set => _damageDone = value; }
    public int attacksEvaded { get => _attacksEvaded; set => _attacksEvaded = value; }

    public BattlePlan currentBattlePlan
    {
        get
        {
            EnsurePlans(1);
            currentBattlePlanIndex = Math.Clamp(currentBattlePlanIndex, 0, battlePlans.Count - 1);
            return battlePlans[currentBattlePlanIndex];
        }
    }

    /// <summary>Reading it also gives the hero that many plans.</summary>
    public int availableBattlePlans
    {
        get
        {
            var count = 1 + heldSkills.Sum(skill => skill.battlePlanIncrease);
            EnsurePlans(count);
            return count;
        }
    }

    public int currentHeroActionPointer
    {
        get => _currentHeroActionPointer;
        set => _currentHeroActionPointer = value < currentBattlePlan.heroActions.Count ? value : 0;
    }

    public void RecordMOBKill(string mobTemplateName) => _enemiesKilled++;

    /// <summary>
    /// A combat that is past its first round is one being resumed, and keeps the hero's place in the plan.
    /// </summary>
    public void InitForCombat(string newExpeditionId, int roundCounter)
    {
        DeriveWeaponAttributes();
        if (roundCounter > 1)
            return;

        _currentHeroActionPointer = -1;
        if (currentBattlePlan.heroActions is not { Count: > 0 })
            currentBattlePlan.Reset();
        if (roundCounter <= 0)
            currentBattlePlan.ResetAllCooldowns();
    }

    public void EndOfCombatRound(CombatSession session) => HandleEffectUsage(EffectTimeUnit.combatRound, "", session);

    public void OnEndOfCombatEvent(CombatSession session, ICombatUnit combatUnit)
    {
        if (combatUnit.uniqueId != uniqueId)
            return;

        foreach (var effect in activeEffects.LastToFirst())
        {
            if (effect.effectDurationUnit == EffectTimeUnit.combatRound)
                WearOff(session, effect);
        }

        if (_currentHealth <= 0)
            killedLocationUID = session.expedition?.worldLocationUID ?? "";
        HandleEffectUsage(EffectTimeUnit.expedition, "", session);

        // A hero who fell in the round of a boost would otherwise keep it.
        RecalculateHeroDetails(session, expireTimeEffects: false, returnExtraBeltItems: false);
    }

    /// <summary>An empty source type together with an empty source uid matches any source.</summary>
    public bool HasOpponentBonus(string mobTemplateUID, string sourceType, string sourceUID) =>
        _heroMOBBonuses.Exists(bonus =>
            !string.IsNullOrEmpty(bonus.mobTemplateUID) && bonus.mobTemplateUID == mobTemplateUID
            && ((sourceType == "" && sourceUID == "") || bonus.IsFrom(sourceType, sourceUID)));

    public void AddOpponentTypeBonus(CombatOpponentTypeBonus bonus)
    {
        if (!HasOpponentBonus(bonus.mobTemplateUID, bonus.sourceType, bonus.sourceUID))
            _heroMOBBonuses.Add(bonus);
    }

    public void RemoveOpponentTypeBonus(string mobTemplateUID, string sourceType, string sourceUID) =>
        _heroMOBBonuses.RemoveAll(bonus => string.IsNullOrEmpty(bonus.mobTemplateUID)
            || (bonus.mobTemplateUID == mobTemplateUID && bonus.IsFrom(sourceType, sourceUID)));

    public CombatOpponentTypeBonus GetOpponentTypeBonus(string mobTemplateUID) =>
        CombatOpponentTypeBonus.Summarize(mobTemplateUID, _heroMOBBonuses);

    private void EnsurePlans(int count)
    {
        while (battlePlans.Count < count)
            battlePlans.Add(new BattlePlan($"Plan #{battlePlans.Count + 1}"));
    }
}
