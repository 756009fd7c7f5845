namespace Brindlemark.Game.Model.Heroes;

// Being away on an expedition, and the clock of idle time at home.
public sealed partial class HeroData
{
    public string expeditionId => _expeditionId;
    public bool isOnExpedition => !string.IsNullOrEmpty(_expeditionId) && _expeditionId != NOT_ON_EXPEDITION_ID;
    public ExpeditionData? expedition => isOnExpedition ? ExpeditionData.FindRunning(_expeditionId) : null;
    public bool inDungeon => expedition is { isDungeon: true };
    public bool isDungeoneering => inDungeon;
    public bool isWaitingForDungeonDirections => expedition is { isDungeon: true, isWaitingForDirections: true };
    public bool expeditionIsComplete => isWaitingForDungeonDirections || (expedition?.isTimeComplete ?? true);

    /// <summary>
    /// What may be shown of the hero. A fight is computed as soon as its party sets out, so until its result is known
    /// every screen shows the hero who left: health, belt, effects, and the figures that follow from them.
    /// </summary>
    public HeroData shown => expedition?.AsItSetOut(this) ?? this;

    public float expeditionSecondsRemaining =>
        expedition is { } trip ? Math.Max(trip.secondsToCompleteExpedition - trip.secondsOnExpedition, 0) : 0;

    public bool isIdle => isMobile && !isOnExpedition;
    public int lastIdleTimeCommenced { get => _lastIdleTimeCommenced; set => _lastIdleTimeCommenced = value; }
    public int accumulatedIdleTime { get => _accumulatedIdleTime; set => _accumulatedIdleTime = value; }

    public bool isAtLocation(WorldLocation location) => expedition?.worldLocationUID == location.uid;

    public void AssignToExpedition(int combatPositionOrdinal, string newexpeditionId)
    {
        _expeditionId = newexpeditionId;
        _combatPosition = combatPositionOrdinal;
        ForgetCombat();
        CheckIdleStatus();
        RefreshExpeditionCheckpoints();
    }

    public void ClearExpeditionData(string completeexpeditionId, bool overrideCheck)
    {
        _expeditionId = NOT_ON_EXPEDITION_ID;
        _combatPosition = -1;
        ForgetCombat();
        CountEffectsFrom(BrindlemarkUtils.currentTime);
        CreditDeferredExperience();
        RefreshExpeditionCheckpoints();
        CheckIdleStatus();
        LeaveDungeonMap();
    }

    public void RefreshExpeditionCheckpoints()
    {
        preExpeditionHealth = _currentHealth;
        preExpeditionXP = experience;
    }

    /// <summary>A copy to be looked at, with the health of the departure.</summary>
    /// <param name="cameSince">Tells the effects that the hero did not set out with.</param>
    public HeroData AtDeparture(Predicate<ActiveEffect> cameSince)
    {
        var copy = (HeroData)SavedJson.Snapshot(this);
        copy._currentHealth = Math.Min(preExpeditionHealth, _maxHealth);
        copy.activeEffects.RemoveAll(cameSince);
        return copy;
    }

    /// <summary>Ends, on such a copy, what the clock has ended for the hero meanwhile; without a word.</summary>
    public void ShedExpiredEffects()
    {
        foreach (var effect in activeEffects.FindAll(effect => effect.isTimeExpired))
        {
            if (effect.gameEffect is GameAttributeBoostEffect boost)
                this.SubtractAttributes(boost.ScaledTo(effect.effectMagnitude));
            activeEffects.Remove(effect);
        }
    }

    public void OnExpeditionStarted(ExpeditionData expedition, HeroData hero, bool isCancelling) =>
        NoteExpeditionEvent(hero, "start");

    public void OnExpeditionCompleted(ExpeditionData expedition, HeroData hero, bool isCancelling) =>
        NoteExpeditionEvent(hero, "end");

    /// <summary>Closes the running idle period and opens a new one while the hero stays idle.</summary>
    public void CheckIdleStatus()
    {
        var now = BrindlemarkUtils.currentTimeInSeconds;
        if (_lastIdleTimeCommenced >= 1)
            _accumulatedIdleTime += Math.Max(now - _lastIdleTimeCommenced, 0);
        _lastIdleTimeCommenced = isIdle ? now : -1;
    }

    // One listener serves all heroes and hands each event to the record it names, so no event keeps a dismissed hero
    // alive, and none reaches the namesake in a game that was switched away from.
    private static void ListenToEvents()
    {
        CombatSession.OnEndOfCombatSession -= PassEndOfCombat;
        CombatSession.OnEndOfCombatSession += PassEndOfCombat;
        GameEventManager.OnHeroExpeditionStarted -= PassStart;
        GameEventManager.OnHeroExpeditionStarted += PassStart;
        GameEventManager.OnHeroExpeditionCompleted -= PassCompletion;
        GameEventManager.OnHeroExpeditionCompleted += PassCompletion;

        static void PassEndOfCombat(CombatSession session, ICombatUnit unit) => unit.OnEndOfCombatEvent(session, unit);

        static void PassStart(ExpeditionData trip, HeroData hero, bool isCancelling) =>
            hero.OnExpeditionStarted(trip, hero, isCancelling);

        static void PassCompletion(ExpeditionData trip, HeroData hero, bool isCancelling) =>
            hero.OnExpeditionCompleted(trip, hero, isCancelling);
    }

    private void NoteExpeditionEvent(HeroData hero, string moment)
    {
        if (hero.uniqueId != uniqueId)
            return;

        CombatTrace.Write(
            $"<color=white>Frames:{Clock.FrameCount} Processing {moment} of EXPEDITION for {heroName}</color>");
        CheckIdleStatus();
    }
}
