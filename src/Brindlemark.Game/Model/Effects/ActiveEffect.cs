namespace Brindlemark.Game.Model.Effects;

/// <summary>One application of an effect to one holder, saved in the holder's list.</summary>
public sealed partial class ActiveEffect
{
    public const int PERMANENT_DURATION = -99;
    private const string ID_COUNTER_KEY = "RuzizuGameEffectId";

    [Saved] private string _uniqueEffectId = "";
    [Saved] private string _gameEffectName = "";
    [Saved] private string _gameEffectUID = "";
    [Saved] private string _sourceUnitOrItemDisplayName = "";
    [Saved] private string _sourceUnitUID = "";
    [Saved] private string _sourceItemUID = "";
    [Saved] private string _sourceItemTemplateUID = "";
    [Saved] private string _sourceItemName = "";
    [Saved] private int _sourceItemQuality;
    [Saved] private ActiveEffectTargetUnitType _targetUnitType;
    [Saved] private string _targetUnitUID = "";
    [Saved] private string _targetUnitName = "";
    [Saved] private int _effectRepeatCycleCount;
    [Saved] private EffectSource _effectSource;
    [Saved] private EquipmentSlotType _equipmentSlot;
    [Saved] private int _percentageFireChance = 100;
    [Saved] private int _createdEpochTime;
    [Saved] private bool _waitsForHomecoming;
    public EffectTimeUnit effectRepeatingUnit;
    public EffectTimeUnit effectDurationUnit;
    public int effectDuration;
    public int effectMagnitude;
    public bool retainEffectWhenDurationIsZero;
    public int chanceToDestroyItemWhenLastChargeUsed;
    public bool allowRecharge;
    public int maxRechargeLevel;
    public int combatRoundCreated = -1; // -1 outside combat

    private GameEffect? asset;
    private bool isLossReported;

    private ActiveEffect()
    {
    }

    /// <summary>A record that a piece of equipment causes.</summary>
    public ActiveEffect(
        string effectUID, string effectName, int fireChance, EffectTimeUnit durationUnit, int duration,
        EffectTimeUnit repeatingUnit, int magnitude, EquipmentSlotType slot, string itemUID, int itemQuality,
        string templateUID, string itemName, string displayName, string equippingUnitUID)
        : this(effectUID, effectName, fireChance, durationUnit, duration, repeatingUnit, magnitude, equippingUnitUID,
            itemUID, itemQuality, templateUID, displayName)
    {
        _effectSource = EffectSource.equipment;
        _equipmentSlot = slot;
        _sourceItemName = itemName;
    }

    /// <summary>A record that an item causes without being worn.</summary>
    public ActiveEffect(
        string effectUID, string effectName, int fireChance, EffectTimeUnit durationUnit, int duration,
        EffectTimeUnit repeatingUnit, int magnitude, string creatingUnitUID, string itemUID, int itemQuality,
        string templateUID, string displayName)
    {
        (_gameEffectUID, _gameEffectName, _percentageFireChance) = (effectUID, effectName, fireChance);
        (effectDurationUnit, effectDuration) = (durationUnit, duration);
        (effectRepeatingUnit, effectMagnitude) = (repeatingUnit, magnitude);
        (_sourceUnitUID, _sourceItemUID, _sourceItemQuality) = (creatingUnitUID, itemUID, itemQuality);
        _sourceItemTemplateUID = templateUID;
        _sourceItemName = _sourceUnitOrItemDisplayName = displayName;
        _effectSource = EffectSource.nonEquipmentItem;
        _createdEpochTime = BrindlemarkUtils.currentTimeInSeconds;
        AssignUniqueEffectId();
    }

    /// <summary>A record that a unit causes; a monster's number ("Goblin #3") is left out of the name.</summary>
    public ActiveEffect(
        string effectUID, string effectName, int fireChance, EffectTimeUnit durationUnit, int duration,
        EffectTimeUnit repeatingUnit, int magnitude, string sourceUnitUID, string sourceUnitName)
        : this(effectUID, effectName, fireChance, durationUnit, duration, repeatingUnit, magnitude, sourceUnitUID,
            "", 0, "", "")
    {
        _effectSource = EffectSource.unit;
        var numberAt = sourceUnitName.IndexOf('#');
        _sourceUnitOrItemDisplayName = numberAt > 0 ? sourceUnitName[..(numberAt - 1)] : sourceUnitName;
    }

    public string uniqueEffectId => _uniqueEffectId;
    public string gameEffectName => _gameEffectName;
    public string gameEffectUID => _gameEffectUID;
    public EffectSource effectSource => _effectSource;
    public string sourceUnitId => _sourceUnitUID;
    public string bestowedByItemId => _sourceItemUID;
    public int sourceItemQuality => _sourceItemQuality;
    public EquipmentSlotType equipmentSlot => _equipmentSlot;
    public int effectRepeatCycleCount => _effectRepeatCycleCount;
    public string itemTemplateUID => _sourceItemTemplateUID;
    public string sourceItemTemplateUID => _sourceItemTemplateUID;
    public int percentageFireChance => _percentageFireChance;
    public string itemName => _sourceItemName ?? "";
    public string templateName => ItemDatabase.GetTemplateByUID(_sourceItemTemplateUID)?.itemName ?? "";
    public int effectFiringChance { get => _percentageFireChance; set => _percentageFireChance = value; }

    /// <summary>The authored effect, or null (and an error in the log) when the catalogue has lost it.</summary>
    public GameEffect? gameEffect => asset ??= FindAsset();

    public bool isPermanent => effectDurationUnit == EffectTimeUnit.permanent;
    public bool isWarmedUp => _effectRepeatCycleCount >= (gameEffect?.cyclesBeforeEffectIsApplied ?? 0);
    public bool isTimeExpired => secondsUntilExpired < 0;

    /// <summary>
    /// Its holder came by it in a fight whose result is not known yet, so the clock does not count so far.
    /// </summary>
    public bool waitsForHomecoming => _waitsForHomecoming;

    /// <summary>Negative once overdue; 9999 for a record that the clock does not end.</summary>
    public int secondsUntilExpired => effectDurationUnit != EffectTimeUnit.realWorldSeconds ? 9999
        : _waitsForHomecoming ? effectDuration
        : expiryTime - BrindlemarkUtils.currentTimeInSeconds;

    /// <summary>When the clock ends this record, in seconds of the game clock; never, for other units.</summary>
    public int expiryTime =>
        effectDurationUnit == EffectTimeUnit.realWorldSeconds ? _createdEpochTime + effectDuration : int.MaxValue;

    public void AssignUniqueEffectId()
    {
        if (!string.IsNullOrEmpty(_uniqueEffectId))
            return;
        _uniqueEffectId =
            $"EffectID-{TakeNumber()}-{_gameEffectName}-{_targetUnitUID}-{_sourceItemUID}-{effectDuration}";
    }

    public void OverrideUniqueEffectId(string id) => _uniqueEffectId = id;

    /// <summary>Moves the creation, from which the clock counts, though never into the future.</summary>
    public void MoveCreation(int seconds) => _createdEpochTime =
        int.CreateSaturating(Math.Min((long)_createdEpochTime + seconds, BrindlemarkUtils.currentTimeInSeconds));

    public void WaitForHomecoming() => _waitsForHomecoming = true;

    /// <summary>Lets the clock count, from that second on.</summary>
    public void CountFrom(int homecoming)
    {
        (_waitsForHomecoming, _createdEpochTime) = (false, homecoming);
        RealtimeEffectManager.AddToTracking(this);
    }

    public void IncrementRepeatCycleCount(CombatSession? combatSession = null) => _effectRepeatCycleCount++;

    /// <summary>Durations are counted down, not up, so there is no count to raise.</summary>
    public void IncrementDurationCycleCount(CombatSession? combatSession = null)
    {
    }

    public void RecordUsage()
    {
        if (effectDurationUnit
            is EffectTimeUnit.EffectExecutions or EffectTimeUnit.usage or EffectTimeUnit.craftingRequests)
            effectDuration--;
    }

    public int Recharge() => allowRecharge ? effectDuration = maxRechargeLevel : effectDuration;

    public void MakePermanent() => effectDurationUnit = EffectTimeUnit.permanent;

    /// <summary>A copy with the same id and creation time, which has yet to find its holder.</summary>
    public ActiveEffect Clone()
    {
        TakeNumber();
        var copy = (ActiveEffect)MemberwiseClone();
        copy.holder = null;
        return copy;
    }

    private static int TakeNumber()
    {
        var number = Preferences.GetInt(ID_COUNTER_KEY, 1);
        Preferences.SetInt(ID_COUNTER_KEY, number + 1);
        return number;
    }

    private GameEffect? FindAsset()
    {
        var found = GameEffectDatabase.GetGameEffect(_gameEffectUID)
            ?? GameEffectDatabase.GetGameEffect(_gameEffectName);
        if (found is null && !isLossReported)
            Log.Error($"Unable to find game effect '{_gameEffectName}' in the Game Effect Database!");
        isLossReported = found is null;
        return found;
    }
}
