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
        CheckIdleStatus();
        RefreshExpeditionCheckpoints();
    }

    public void ClearExpeditionData(string completeexpeditionId, bool overrideCheck)
    {
        _expeditionId = NOT_ON_EXPEDITION_ID;
        _combatPosition = -1;
        CreditDeferredExperience();
        RefreshExpeditionCheckpoints();
        CheckIdleStatus();
    }

    public void RefreshExpeditionCheckpoints()
    {
        preExpeditionHealth = _currentHealth;
        preExpeditionXP = experience;
    }

    /// <summary>Closes the running idle period and opens a new one while the hero stays idle.</summary>
    public void CheckIdleStatus()
    {
        var now = BrindlemarkUtils.currentTimeInSeconds;
        if (_lastIdleTimeCommenced >= 1)
            _accumulatedIdleTime += Math.Max(now - _lastIdleTimeCommenced, 0);
        _lastIdleTimeCommenced = isIdle ? now : -1;
    }
}
