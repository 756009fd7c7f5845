namespace Brindlemark.Game.Model.Heroes;

// What a combat asks of a hero: place, allowances, tallies and plans, and what its beginning and end do.
public sealed partial class HeroData
{
    private const int PLACES_PER_ROW = 3;

    private bool initializedForCombat;
    private int? rowInCombat;

    public bool isPlayer => true;
    public string opponentType => heroClassName;
    public string combatLogName => CombatSession.HeroCombatLogName(this);
    public string combatLogNamePossessive => CombatSession.HeroCombatLogNamePossessive(this);
    public int combatPosition => _combatPosition;

    // Both follow the place in the party; only for the length of a fight does a hero move up with the row.
    public int column { get => (_combatPosition - 1) % PLACES_PER_ROW; set { } }

    public int row
    {
        get => rowInCombat ?? (_combatPosition <= PLACES_PER_ROW ? 1 : 2);
        set => rowInCombat = initializedForCombat ? value : null;
    }

    public int attacksPerRound => Math.Max(Maths.FloorToInt(_attacksPerRound) + Maths.FloorToInt(bonusAttacks), 1);
    public int defendsPerRound => Maths.FloorToInt(_defendsPerRound) + Maths.FloorToInt(bonusDefends);
    public int evadesPerRound => Maths.FloorToInt(_evadesPerRound) + Maths.FloorToInt(bonusEvades);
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

    /// <summary>For whoever changes the hero's weapons, once the change is complete.</summary>
    public void KeepAttacksInPlans() => battlePlans.ForEach(plan => plan.KeepAnAttack(this));

    public void RecordMOBKill(string mobTemplateName) => _enemiesKilled++;

    /// <summary>
    /// A combat that is past its first round is one being resumed, and keeps the hero's place in the plan.
    /// </summary>
    public void InitForCombat(string newExpeditionId, int roundCounter)
    {
        if (initializedForCombat && isOnExpedition && newExpeditionId == _expeditionId)
            Log.Error($"HeroData(InitForCombat): Hero '{heroName}' is already initialized for combat!");
        CombatTrace.Write($"Initializing '{heroName}' for Combat!");
        ForgetCombat();
        initializedForCombat = true;

        // A game saved in the middle of a round holds that round's boost, which nobody would take back.
        if (roundCounter > 0)
            RecalculateHeroDetails(null, expireTimeEffects: false, returnExtraBeltItems: false);
        else
            DeriveWeaponAttributes();
        if (roundCounter > 1)
            return;

        _currentHeroActionPointer = -1;
        if (currentBattlePlan.heroActions is not { Count: > 0 })
            currentBattlePlan.Reset();
        if (roundCounter <= 0)
            currentBattlePlan.ResetAllCooldowns();
    }

    public void EndOfCombatRound(CombatSession session)
    {
        _actionPerformedThisTurn?.OnEndOfRound(this, session);
        _actionPerformedThisTurn = null;
        if (!session.isWalk)
            HandleEffectUsage(EffectTimeUnit.combatRound, "", session);
    }

    public void OnEndOfCombatEvent(CombatSession session, ICombatUnit combatUnit)
    {
        if (combatUnit.uniqueId != uniqueId)
            return;

        CombatTrace.Write($"<color=white>Frames:{Clock.FrameCount} Processing end of COMBAT for {heroName}</color>");
        if (!session.isWalk)
        {
            EndRoundEffects(session);
            if (_currentHealth <= 0)
                killedLocationUID = session.expedition?.worldLocationUID ?? "";
            HandleEffectUsage(EffectTimeUnit.expedition, "", session);
        }
        GoBackToOrder(session);
    }

    /// <summary>Sheds all that only lasts for rounds, and goes back to the row of the party's order.</summary>
    public void LeaveCombat(CombatSession session)
    {
        EndRoundEffects(session);
        GoBackToOrder(session);
    }

    private void GoBackToOrder(CombatSession session)
    {
        ForgetCombat();

        // A hero who fell in the round of a boost would otherwise keep it.
        roundBoosts.Clear();
        RecalculateHeroDetails(session, expireTimeEffects: false, returnExtraBeltItems: false);
    }

    private void EndRoundEffects(CombatSession session)
    {
        foreach (var effect in activeEffects.LastToFirst())
        {
            if (effect.effectDurationUnit == EffectTimeUnit.combatRound)
                WearOff(session, effect);
        }
    }

    private void ForgetCombat() => (initializedForCombat, rowInCombat, _actionPerformedThisTurn) = (false, null, null);

    private void EnsurePlans(int count)
    {
        while (battlePlans.Count < count)
            battlePlans.Add(new BattlePlan($"Plan #{battlePlans.Count + 1}"));
    }
}
