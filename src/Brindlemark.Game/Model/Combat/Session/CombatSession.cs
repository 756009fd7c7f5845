namespace Brindlemark.Game.Model.Combat;

/// <summary>The saved state of one fight: who takes part, how far it has come and what the log says.</summary>
public sealed partial class CombatSession
{
    private const string SESSION_COUNT_KEY = "CombatSessionCount";

    /// <summary>The ids of the sessions that were set up in this run and are not finalised yet.</summary>
    public static readonly List<string> sessionsInProgress = [];

    public string uniqueCombatSessionId = "";
    public bool isCombatResolved;
    public bool isCombatInitialized;
    public bool isCombatFinalized;
    public bool isCombatStatisticsComplete;
    public bool isLootAssigned;
    public bool isLootPacked;
    public bool isPreCombatComplete;
    public bool isHeroVictory;
    public int survivingHeroCount;
    public int survivingMOBCount;
    public int heroCount;
    public int mobCount;
    public bool isEmptyLocation;
    public List<CombatantOrderedParticipant> combatants = [];
    public int roundCounter;
    public int combatantCounter = -1;   // who acts next; -1 between rounds
    public List<string> combatLog = [];
    public string expeditionId = "NONE";
    public int questLevel;
    public int heroAttackHits2;
    public int heroAttackCount;
    public int heroDefends;
    public int heroDefendAttempts;
    public int heroEvades;
    public int heroEvadeAttempts;
    public int heroStrategyPoints;
    public int mobStrategyPoints;
    public int mobAttackHits;
    public int mobAttackAttempts;
    public int mobDefends;
    public int mobDefendAttempts;
    public int mobEvades;
    public int mobEvadeAttempts;
    public bool isAmbush;

    private bool areSidesLoaded;

    public CombatSession()
    {
    }

    /// <param name="party">The places of the party; empty ones are passed over.</param>
    /// <param name="monsters">Empty for a place without a fight.</param>
    /// <param name="expeditionId">The expedition that the fight belongs to.</param>
    /// <param name="questLevel">The level of the location.</param>
    public CombatSession(IEnumerable<HeroData?> party, List<MOBInstance> monsters, string expeditionId, int questLevel)
    {
        if (monsters is null)
            Log.Error("CombatSession(CombatSession): Error providing NULL list of MOB Instances!");
        ArgumentNullException.ThrowIfNull(monsters);
        this.expeditionId = expeditionId;
        this.questLevel = questLevel;
        var number = Preferences.GetInt(SESSION_COUNT_KEY, 0) + 1;
        Preferences.SetInt(SESSION_COUNT_KEY, number);
        uniqueCombatSessionId = $"Expedition{expeditionId}_{number}";
        isEmptyLocation = monsters.Count == 0;

        var fighters = party.OfType<HeroData>().ToList();
        fighters.ForEach(hero => hero.preExpeditionHealth = hero.currentHealth);
        InitCombat(fighters, monsters);
    }

    public static int SessionsInProgress => sessionsInProgress.Count;

    public CombatSide heroSide { get; } = new(isHeroes: true, "H");
    public CombatSide MOBSide { get; } = new(isHeroes: false, "M");

    public void InitCombat(IEnumerable<HeroData?> party, List<MOBInstance> monsters)
    {
        if (!sessionsInProgress.Contains(uniqueCombatSessionId))
            sessionsInProgress.Add(uniqueCombatSessionId);
        if (isCombatInitialized)
            return;

        CombatSystem.LoadOptions();
        combatants = [.. party.OfType<HeroData>().Select(hero => new CombatantOrderedParticipant(hero))];
        (heroCount, mobCount) = (combatants.Count, monsters.Count);
        combatants.AddRange(monsters.Select(monster => new CombatantOrderedParticipant(monster)));
        SetupSidesAndDictionary();
        isCombatInitialized = true;
    }

    /// <summary>Rebuilds, once, what is not saved.</summary>
    public void SetupSidesAndDictionary()
    {
        if (areSidesLoaded)
            return;

        areSidesLoaded = true;
        foreach (var participant in combatants)
        {
            if (string.IsNullOrEmpty(participant.uniqueId))
                participant.RepairKind();
            if (!isCombatStatisticsComplete)
                participant.combatant?.InitForCombat(expeditionId, roundCounter);
            (participant.isHero ? heroSide : MOBSide).AddMember(this, participant);
        }

        // Which rows have moved up is not saved. They do so again here, and the log is not told a second time.
        if (roundCounter > 0 && !isCombatStatisticsComplete)
            EvaluateSides([]);
    }

    public CombatantOrderedParticipant? GetCombatantById(string? id) =>
        string.IsNullOrEmpty(id) ? null : combatants.GetParticipantById(id);

    public CombatSide GetSideById(string id) => id == heroSide.combatSideId ? heroSide : MOBSide;
}
