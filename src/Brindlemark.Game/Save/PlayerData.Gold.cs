using System.Globalization;

namespace Brindlemark.Game.Save;

public sealed partial class PlayerData
{
    private Dictionary<string, GlobalBoostInstance>? boostDictionary;

    /// <summary>Every assignment tells the displays, even that of the same amount.</summary>
    public long gold
    {
        get => _gold;
        set
        {
            _previousGold = _gold;
            _newGoldAmount = value;
            _lastGoldChange = _newGoldAmount - _previousGold;
            _gold = value;
            GameEventManager.OnPlayerDataChange?.Invoke(this);
        }
    }

    public long generalReputation
    {
        get => _generalReputation;
        set
        {
            _generalReputation = value;
            GameEventManager.OnPlayerDataChange?.Invoke(this);
        }
    }

    public long numberOfQuests { get => _numberOfQuests; set => _numberOfQuests = value; }

    public long numberOfQuestSteps { get => _numberOfQuestSteps; set => _numberOfQuestSteps = value; }

    public long numberOfCombats { get => _numberOfCombats; set => _numberOfCombats = value; }

    public long numberOfExpeditions { get => _numberOfExpeditions; set => _numberOfExpeditions = value; }

    public long shopRevenue { get => _shopRevenue; set => _shopRevenue = value; }

    // Reading one of these three uses up an id.
    public int getNextGameEventId => ++gameEventId;

    public string getNextQuestId => (++_numberOfQuests).ToString(CultureInfo.InvariantCulture);

    public string getNextQuestStepId => (++_numberOfQuestSteps).ToString(CultureInfo.InvariantCulture);

    private Dictionary<string, GlobalBoostInstance> boostsByKey =>
        boostDictionary ??= IndexBy(globalBoosts, boost => boost.boostUID);

    /// <summary>The entry of a boost that was ever started; it runs while its seconds are above 0.</summary>
    public GlobalBoostInstance? GetBoost(string boostUID) => boostsByKey.GetValueOrDefault(boostUID);

    /// <summary>Starts or restarts a boost; the seconds replace what was left.</summary>
    public void StartBoost(string boostUID, int amount, int duration)
    {
        if (GetBoost(boostUID) is { } boost)
            (boost.amount, boost.secondsRemaining) = (amount, duration);
        else
            globalBoosts.Add(boostsByKey[boostUID] = new GlobalBoostInstance(boostUID, amount, duration));
    }

    /// <summary>0 for a boost that was never started, below 0 for one that has run out.</summary>
    public int BoostSecondsRemaining(string boostUID) => GetBoost(boostUID)?.secondsRemaining ?? 0;

    public void DecrementBoosts(int seconds)
    {
        foreach (var boost in globalBoosts)
            boost.secondsRemaining = int.CreateSaturating((long)boost.secondsRemaining - seconds);
    }
}
