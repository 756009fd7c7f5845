/*
 * Keeps the saved state of one expedition and carries its fight from preparation to a counted
 * result. SetupForExploration clears the old finds and builds a CombatSession from the stored
 * party; StartTheExpedition then sets the clock, and AssignLoot draws the finds from that session.
 * Close counts the result once, guarded by _isClaimed, and CompleteExpedition also raises the
 * event. Party places, location and world are stored as ids and looked up at each read, so a
 * lookup can yield null.
 */
namespace Brindlemark.Game.Model.World;

/// <summary>
/// The saved record of a party on its way: where to, since when, whom it meets and what it has found.
/// </summary>
public sealed partial class ExpeditionData
{
    public const int PARTY_PLACES = 6;
    public const int DEFAULT_EXPEDITION_LOOT_CAPACITY = 5;
    private const int XP_BOOST_PERCENT = 10;

    public static ExpeditionDelegate? OnRefreshExpedition;

    public string gameManagerLatestVersion = "";
    public int gameManagerBundleVersionCode;
    [Saved] private bool _hasBegun;
    public float secondsToCompleteExpedition;
    public double epochTimeExpeditionStarted = -1;   // game-clock seconds
    public double epochTimeHastened = -1;   // the last time, on this way
    [Saved] private bool _isReturned;
    /// <summary>
    /// Set by Close, and by ContinueDungeon while the party waits for its next room; cleared by
    /// SetupForExploration and StartTheExpedition. While it is true, Close does nothing and
    /// AsItSetOut returns the hero it was given.
    /// </summary>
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
    /// <summary>
    /// Hero ids by place, null where nobody stands; the heroPartyList setter pads or cuts the list
    /// to PARTY_PLACES.
    /// </summary>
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
    /// <summary>
    /// Capacity remembered for a party in which everybody can move. At 0, carryingCapacity works it
    /// out again, and a hero who cannot move sets it back to 0.
    /// </summary>
    [Saved] private int _baseCarryCapacity;
    [Saved] private List<HeroData> _partyAsItSetOut = [];

    public ExpeditionData()
    {
    }

    public ExpeditionData(string newexpeditionId, int questlevel, long newPartySeed, string worldLocationUID,
        IReadOnlyList<HeroData?> heroes, List<MOBInstance> mobs)
    {
        (_expeditionId, _expeditionLevel, _partySeed) = (newexpeditionId, questlevel, newPartySeed);
        // Must come before the setup, which builds the fight from the stored party and not from
        // its own party argument.
        heroPartyList = [.. heroes];
        SetupForExploration(worldLocationUID, heroes, mobs);
    }

    public delegate void ExpeditionDelegate(ExpeditionData expedition);

    public string expeditionId => _expeditionId;
    public string worldLocationUID => _worldLocationUID;
    public string worldUID => _worldUID;
    public WorldLocation? worldLocation => WorldDatabase.GetWorldLocationByUID(_worldLocationUID);
    public WorldData? world => WorldDatabase.GetWorldByUID(_worldUID);
    public bool isDungeon => _isDungeon;
    public bool hasReturned => _isReturned;
    public bool isClaimed { get => _isClaimed; set => _isClaimed = value; }
    public long partySeed => _partySeed;
    public int expeditionBoostXPFactor => _expeditionBoostXPFactor;
    public List<MOBInstance> npcParty => _mobs;
    public CombatSession? combatSession => _combatSession;
    /// <summary>
    /// Asks only whether the fight was computed to its end. It stays true after Close, so paying
    /// twice is prevented by isClaimed, not by this.
    /// </summary>
    public bool hasUnClaimedCombat => _combatSession is { isCombatFinalized: true };

    /// <summary>The kinds of the monsters that fell, one entry for each monster.</summary>
    public IEnumerable<string> killedMOBTemplateUIDs =>
        // After a load only the session's monsters bear the marks of the fight.
        from monster in _combatSession?.MOBInstances ?? []
        where monster.currentHealth <= 0
        select monster.template?.uid ?? monster.MOBTemplateUID;

    /// <summary>Another build of the game sent the party to its present fight.</summary>
    public bool isOutDated => gameManagerBundleVersionCode != GameManager.instance.bundleVersionCode
        || gameManagerLatestVersion != GameManager.instance.latestVersion;

    public static ExpeditionData? FindRunning(string id) =>
        PlayerData.instance?.activeExpeditions.Find(trip => trip.expeditionId == id);

    /// <summary>Prepares the fight at the first location, or at the next room of a dungeon.</summary>
    public void SetupForExploration(string locationUID, IReadOnlyList<HeroData?> party, List<MOBInstance> mobs)
    {
        gameManagerLatestVersion = GameManager.instance.latestVersion;
        gameManagerBundleVersionCode = GameManager.instance.bundleVersionCode;
        // Fixed here for the whole fight, even if the boost runs out on the road. With 10, a
        // location worth 200 XP gives four survivors 110 / 100 * 200 / 4 = 55 each.
        _expeditionBoostXPFactor =
            PlayerData.instance.BoostSecondsRemaining(GlobalBoost.XP_BOOST_UID) > 0 ? XP_BOOST_PERCENT : 0;
        (_lootItems, _lootGold, lootEffects, lootGoldMultiple, lootGoldboost) = ([], 0, [], 1, 0);
        _isClaimed = false;
        _mobs = mobs;
        _worldLocationUID = locationUID;
        // Needs the new _worldLocationUID, since worldLocation is looked up by it. lootDrop tries
        // this id before the location's current table.
        _lootDropUID = worldLocation?.currentLootDrop?.guid ?? "";
        _combatSession = new CombatSession(heroPartyList, mobs, _expeditionId, worldLocation?.level ?? 0);
        // At a gate the dungeon behind it wins over the gate's own world, so isDungeon is already
        // true while _worldLocationUID still names the gate. With neither found, both fields keep
        // their values.
        if ((worldLocation?.dungeonToEnter ?? worldLocation?.world) is { } destination)
            (_isDungeon, _worldUID) = (destination.isDungeon, destination.uid);

        // Has to be filled before _partyAsItSetOut, because DepartureOf checks effects against
        // this list through HeroEffectWasAdded.
        _startingHeroEffects =
        [
            .. from hero in party.OfType<HeroData>()
               from effect in hero.activeEffects
               select new HeroActiveEffects(hero.uniqueUnitId, effect.gameEffectUID),
        ];
        _partyAsItSetOut = [.. party.OfType<HeroData>().Select(DepartureOf)];
    }

    /// <summary>Closes the fight, unless it was closed before, and tells the listeners.</summary>
    public void CompleteExpedition(bool isCancelling)
    {
        // Returns at once if the fight is closed already, but the event still goes out.
        // ExpeditionResult relies on this: it closes, pays the gold and only then announces.
        Close(isCancelling);
        GameEventManager.RaiseExpeditionCompleted(this, isCancelling);
    }

    /// <summary>Counts the outcome, unless it is cancelled. Nobody hears of it yet, and it is done only once.</summary>
    public void Close(bool isCancelling)
    {
        if (_isClaimed)
            return;
        (_isClaimed, _partyAsItSetOut) = (true, []);
        // A trip begun at 1000 for 600 seconds and hastened by 600 at 1200 ends on paper at 1000,
        // but homecoming gives 1200.
        foreach (var hero in heroes)
            hero.CountEffectsFrom(homecoming);
        // Cancelling throws the finds away and counts no victory, defeat or kill.
        if (isCancelling)
            LootSystem.Discard(lootItems);
        else
            CountOutcome(PlayerData.instance, _combatSession is { isHeroVictory: true });
    }

    public void NotifyRefreshExpedition() => OnRefreshExpedition?.Invoke(this);

    public void Validate()
    {
        if (string.IsNullOrEmpty(_expeditionId))
            Log.Error(_expeditionId is null ? "Null expedition id!" : "Empty expedition id!");
        if (_lootItems.Count >= DEFAULT_EXPEDITION_LOOT_CAPACITY)
            Log.Error($"Expedition #{_expeditionId}-{worldLocation?.displayName} has {_lootItems.Count} loot items!");
    }

    public override string ToString() =>
        $"Expedition id:{_expeditionId}, HeroCount:{PARTY_PLACES}, HeroLiveCount:{survivingHeroCount}, "
        + $"isClaimed:{_isClaimed}, "
        + $"isFinalized:{_combatSession?.isCombatFinalized.ToString() ?? "Combat Session is null!"}, "
        + $"Location:{worldLocation?.displayName ?? $"World location cannot be found id={_worldLocationUID}"}";

    private void CountOutcome(PlayerData game, bool isWon)
    {
        // Without monsters a trip is neither victory nor defeat, though the visit is still
        // recorded below.
        if (_mobs.Count > 0 && isWon)
            game.numberOfVictories++;
        else if (_mobs.Count > 0)
            game.numberOfDefeats++;
        // Fallen monsters count after a defeat too.
        foreach (var kind in killedMOBTemplateUIDs)
            game.RecordMOBTemplateKill(kind, 1);
        game.RecordWorldLocationExplored(_worldLocationUID, isWon, !isWon);
    }
}
