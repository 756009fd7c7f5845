/*
 * Wraps a hero or a monster so that the fight can treat both alike, and keeps the counters of what
 * the unit did in it. Health, row, column and effects are not stored here but read through
 * combatant, so they always show the state of the hero or monster itself. CombatSide.AddMember
 * sets the links to the side, the other side and the row, which targeting relies on. Most values
 * fall back to 0, false or an empty text when no combatant is found.
 */
namespace Brindlemark.Game.Model.Combat;

/// <summary>One unit's part in a fight. A monster is saved inside it, a hero only by its id.</summary>
public sealed partial class CombatantOrderedParticipant
{
    /// <summary>
    /// Given as the column of a fallen unit, both by column and by CombatGroup.GetMemberColumn.
    /// </summary>
    internal const int FALLEN_COLUMN = 99;

    public bool hasFirstInitiative;
    public bool sideHasWonInitiative;
    public bool isBeforeAllOpponents;
    public MOBInstance? mobInstance;
    public List<UsedItem> usedItems = [];
    public List<ItemInstance> beltItemsToRecover = [];
    public List<ConsumedItem> itemsConsumedOrLost = [];
    public string participantSideID = "";
    public int attackCount;
    public int missCount;
    public int hitCount;
    public int hitImmobileCount;
    public int defendCount;
    public int defendAttempt;
    public int criticalCount;
    /// <summary>
    /// Change it through evadeCount during a fight: writing here would leave the hero's own
    /// attacksEvaded behind.
    /// </summary>
    [Saved] private int _evadeCount;
    public int evadeAttempt;
    public int defendCountThisRound;
    public int attackCountThisRound;
    public int evadeCountThisRound;
    public string uniqueId = "";
    public bool isHero;
    public bool isMOB;
    public string lastTargetId = "";

    private int _initiativeRandomized;
    private HeroData? _heroData;

    public CombatantOrderedParticipant()
    {
    }

    public CombatantOrderedParticipant(HeroData hero) => (_heroData, uniqueId, isHero) = (hero, hero.uniqueId, true);

    public CombatantOrderedParticipant(MOBInstance monster) =>
        (mobInstance, uniqueId, isMOB) = (monster, monster.uniqueId, true);

    /// <summary>
    /// The hero is looked up by id at the first read and then kept; a lookup that finds nobody is
    /// tried again at the next read.
    /// </summary>
    public HeroData? heroData => isHero ? _heroData ??= PlayerData.instance.GetHeroById(uniqueId) : null;
    public ICombatUnit? combatant => isHero ? heroData : mobInstance;
    public CombatSide? combatSide { get; set; }
    public CombatSide? otherSide { get; set; }
    public CombatGroup? combatGroup { get; set; }
    public string combatLogUnitName => combatant?.combatLogName ?? "";
    public Pronouns pronouns => combatant?.pronouns ?? MissingPronouns();
    public List<ActiveEffect>? activeEfects => combatant?.GetActiveEffects();
    public int currentHealth => combatant?.currentHealth ?? 0;
    public int maxHealth => combatant?.maxHealth ?? 0;
    public int damageSuffered => maxHealth - currentHealth;
    public float currentHealthPercent => CombatSession.Share(currentHealth, maxHealth);
    public bool isAlive => currentHealth > 0;
    public bool isMobile => combatant?.isMobile ?? false;
    /// <summary>
    /// Without a combatant it reads 0, and a written row is dropped.
    /// </summary>
    public int rawRow { get => combatant?.row ?? 0; set => combatant?.row = value; }

    // Rows as one side sees them: its own are negative.
    public int heroRelativeRow => isHero ? -rawRow : rawRow;
    public int mobRelativeRow => -heroRelativeRow;

    /// <summary>
    /// Being alive takes health above 0, which only an existing combatant can have, so the column
    /// can be read without a null check.
    /// </summary>
    public int column => isAlive ? combatant!.column : FALLEN_COLUMN;
    public float attackQuality => CombatSession.Share(hitCount + hitImmobileCount, attackCount);
    public bool canEvadeThisRound => isMobile && evadeCountThisRound < combatant!.evadesPerRound;

    /// <summary>
    /// With defendsPerRound at 2, a unit can defend at counts 0 and 1 but not at 2. Empty hands
    /// stop only heroes, as heroData is null for a monster.
    /// </summary>
    public bool canDefendThisRound =>
        isMobile && defendCountThisRound < combatant!.defendsPerRound && heroData is not { isEmptyHanded: true };

    /// <summary>Read, the unit's own initiative plus this round's roll; written, the roll.</summary>
    public int initiative
    {
        get => (combatant?.initiative ?? 0) + _initiativeRandomized;
        // Not the mirror of the getter. With an own initiative of 5, writing 3 reads back as 8, so
        // adding to the property with += would count the 5 twice.
        set => _initiativeRandomized = value;
    }

    public int evadeCount
    {
        get => _evadeCount;
        set
        {
            // Passes on only the difference, so it must come before the field is overwritten:
            // going from 2 to 3 adds 1 to the hero's attacksEvaded.
            heroData?.attacksEvaded += value - _evadeCount;
            _evadeCount = value;
        }
    }

    /// <summary>By rising initiative; the order of a round is the reverse.</summary>
    public static int Compare(CombatantOrderedParticipant a, CombatantOrderedParticipant b) =>
        a.initiative.CompareTo(b.initiative);

    /// <summary>In rows; the two front rows are 1 apart.</summary>
    public int rangeToOtherCombatant(CombatantOrderedParticipant other) =>
        other.isHero == isHero ? Math.Abs(other.rawRow - rawRow) : other.rawRow + rawRow - 1;

    public void ProcessEndOfCombatRound(CombatSession session) => combatant?.EndOfCombatRound(session);

    /// <summary>Mends a combatant that was saved without an id: it is a hero if one is found, else a monster.</summary>
    internal void RepairKind()
    {
        var fault = uniqueId is null ? "null" : "empty";
        Log.Error($"CombatSession(SetupSidesAndDictionary): Error! COP uniqueUnitID is {fault}!");
        // Asks the field, because heroData itself depends on isHero, which is being settled here.
        isHero = !string.IsNullOrEmpty(_heroData?.uniqueId);
        isMOB = !isHero;
        // Must come after isHero is set, since combatant uses it to choose between hero and
        // monster. With neither, the id stays empty.
        uniqueId = combatant?.uniqueId ?? "";
    }

    private static Pronouns MissingPronouns()
    {
        Log.Error("Unable to locate pronouns!");
        return Pronouns.defaultPronouns;
    }
}
