namespace Brindlemark.Game.Model.World;

/// <summary>
/// The saved record of a party on its way: where to, since when, whom it meets and what it has found.
/// </summary>
public sealed partial class ExpeditionData
{
    public const int PARTY_PLACES = 6;
    private const int XP_BOOST_PERCENT = 10;

    public string gameManagerLatestVersion = "";
    public int gameManagerBundleVersionCode;
    [Saved] private bool _hasBegun;
    public float secondsToCompleteExpedition;
    public double epochTimeExpeditionStarted = -1;   // game-clock seconds
    [Saved] private bool _isReturned;
    [Saved] private bool _isClaimed;
    [Saved] private int _expeditionBoostXPFactor;
    public int _expeditionLevel;
    [Saved] private string _expeditionId = "";
    [Saved] private string _worldUID = "";
    [Saved] private bool _isDungeon;
    [Saved] private string _worldLocationUID = "";
    public string _lootDropUID = "";
    [Saved] private long _partySeed;
    [Saved] private List<ItemQuantity> _lootItems = [];
    [Saved] private int _lootGold;
    [Saved] private List<ItemQuantity> _expeditionInventoryItems = [];
    public int _combatEvaluation;
    [Saved] private CombatSession? _combatSession;
    [Saved] private List<string?> _heroPartyList = [];
    [Saved] private List<MOBInstance> _mobs = [];
    public List<string> clearedLocationUIDs = [];
    public List<ExpeditionLootEffectExecution> lootEffects = [];
    public List<HeroActiveEffects> _startingHeroEffects = [];
    public bool isWaitingForDirections;
    public int expeditionKitty;
    public float lootGoldMultiple = 1;
    public int lootGoldboost;
    public List<string> heroName = [];
    [Saved] private bool _notifiedTimeComplete;
    [Saved] private int _baseCarryCapacity;

    public ExpeditionData()
    {
    }

    public ExpeditionData(string newexpeditionId, int questlevel, long newPartySeed, string worldLocationUID,
        IReadOnlyList<HeroData?> heroes, List<MOBInstance> mobs)
    {
        (_expeditionId, _expeditionLevel, _partySeed) = (newexpeditionId, questlevel, newPartySeed);
        gameManagerLatestVersion = GameManager.instance.latestVersion;
        gameManagerBundleVersionCode = GameManager.instance.bundleVersionCode;
        _heroPartyList =
            [.. Enumerable.Range(0, PARTY_PLACES).Select(place => heroes.ElementAtOrDefault(place)?.uniqueUnitId)];
        SetupForExploration(worldLocationUID, heroes, mobs);
    }

    public string expeditionId => _expeditionId;
    public string worldLocationUID => _worldLocationUID;
    public string worldUID => _worldUID;
    public WorldLocation? worldLocation => WorldDatabase.GetWorldLocationByUID(_worldLocationUID);
    public WorldData? world => WorldDatabase.GetWorldByUID(_worldUID);
    public bool isDungeon => _isDungeon;
    public bool hasBegun => _hasBegun;
    public bool hasReturned => _isReturned;
    public bool isClaimed { get => _isClaimed; set => _isClaimed = value; }
    public bool notifiedTimeComplete => _notifiedTimeComplete;
    public long partySeed => _partySeed;
    public int expeditionBoostXPFactor => _expeditionBoostXPFactor;
    public List<MOBInstance> npcParty => _mobs;
    public CombatSession? combatSession => _combatSession;
    public int lootGold { get => _lootGold; set => _lootGold = Math.Max(value, 0); }
    public float secondsOnExpedition =>
        _hasBegun ? (float)(BrindlemarkUtils.currentTime - epochTimeExpeditionStarted) : 0;
    public bool isTimeComplete =>
        secondsToCompleteExpedition == 0 || secondsOnExpedition >= secondsToCompleteExpedition;
    public bool isVictory => heroes.Any(hero => hero.isMobile);
    public HeroData? expeditionLeader => heroes.FirstOrDefault();

    /// <summary>A room of a dungeon gives its loot only once.</summary>
    public List<ItemQuantity> lootItems
    {
        get => _isDungeon && clearedLocationUIDs.Contains(_worldLocationUID) ? [] : _lootItems ??= [];
        set => _lootItems = value;
    }

    /// <summary>Always six places; an empty one holds nothing.</summary>
    public List<HeroData?> heroPartyList =>
    [
        .. Enumerable.Range(0, PARTY_PLACES).Select(place =>
            _heroPartyList?.ElementAtOrDefault(place) is { Length: > 0 } id
                ? PlayerData.instance.GetHeroById(id)
                : null),
    ];

    private IEnumerable<HeroData> heroes => heroPartyList.OfType<HeroData>();

    public static ExpeditionData? FindRunning(string id) =>
        PlayerData.instance?.activeExpeditions.Find(trip => trip.expeditionId == id);

    /// <summary>Prepares the fight at the first location, or at the next room of a dungeon.</summary>
    public void SetupForExploration(string locationUID, IReadOnlyList<HeroData?> party, List<MOBInstance> mobs)
    {
        _expeditionBoostXPFactor =
            PlayerData.instance.BoostSecondsRemaining(GlobalBoost.XP_BOOST_UID) > 0 ? XP_BOOST_PERCENT : 0;
        _lootItems = [];
        lootEffects = [];
        _isClaimed = false;
        _mobs = mobs;
        _worldLocationUID = locationUID;
        _lootDropUID = worldLocation?.currentLootDrop?.guid ?? "";
        _combatSession = new CombatSession(heroPartyList, mobs, _expeditionId, worldLocation?.level ?? 0);
        if ((worldLocation?.dungeonToEnter ?? worldLocation?.world) is { } destination)
            (_isDungeon, _worldUID) = (destination.isDungeon, destination.uid);

        _startingHeroEffects =
        [
            .. from hero in party.OfType<HeroData>()
               from effect in hero.activeEffects
               select new HeroActiveEffects { heroUID = hero.uniqueUnitId, effectUID = effect.gameEffectUID },
        ];
    }

    public void StartTheExpedition(string targetLocationUID)
    {
        if (targetLocationUID != _worldLocationUID)
            Log.Error("ExpeditionData(BeginExpedition): Error starting the expedition - the destination has changed!");

        secondsToCompleteExpedition = clearedLocationUIDs.Contains(targetLocationUID)
            ? 0
            : worldLocation?.secondsToCompleteAtSpeed(Maths.RoundToInt(heroPartyList.expeditionSpeed())) ?? 0;
        _isClaimed = isWaitingForDirections = _notifiedTimeComplete = false;
        _hasBegun = true;
        epochTimeExpeditionStarted = BrindlemarkUtils.currentTime;
        GameEventManager.RaiseExpeditionStarted(this);
    }

    /// <summary>Moves the departure into the past, by a share of the whole trip or else by seconds.</summary>
    /// <returns>The seconds gained.</returns>
    public float HastenExpedition(bool countAsHasting, float percentage, int seconds, bool showCelebrator)
    {
        var advance = percentage > 0 ? secondsToCompleteExpedition * percentage : seconds;
        epochTimeExpeditionStarted -= advance;
        if (countAsHasting)
            PlayerData.instance.numberOfHastenedExpeditions++;
        if (countAsHasting && showCelebrator)
        {
            TextCelebrator.RequestCelebrator?.Invoke("Expedition Complete!");
            SoundManager.instance.DoRewardedAdBoost();
        }

        return advance;
    }

    public ExpeditionLootEffectExecution GetLootEffectExecutionForItem(string searchItemInstanceUID,
        string searchEffectUID)
    {
        var execution = lootEffects.Find(entry =>
            entry.itemInstanceID == searchItemInstanceUID && entry.effectUID == searchEffectUID);
        if (execution is null)
            lootEffects.Add(execution = new() { itemInstanceID = searchItemInstanceUID, effectUID = searchEffectUID });
        return execution;
    }
}
