/*
 * Keeps a monster's own copy of its template's figures, so that a fight can change them without
 * touching the authored record. CreateMOBInstance draws a number from the preferences, copies the
 * figures and then adds the default effects. The uid and name of the template are kept beside
 * them, and the template property uses these to find the record again on first use, which needs
 * MOBDatabase to be loaded.
 */
namespace Brindlemark.Game.Combat;

/// <summary>One monster of one encounter, saved with the expedition that meets it.</summary>
public sealed partial class MOBInstance : ICombatUnit, IResister
{
    /// <summary>
    /// Preferences key of the running number behind the unique ids. Under another key the count
    /// would start again at 1 and could repeat ids that saved monsters already carry.
    /// </summary>
    public const string MOBInstancePrefKey = "MOBId";

    [Saved] private string _mobInstanceName = "";
    public string _battlePlanFriendUniqueID = "";
    public string MOBTemplateUID = "";
    public string MOBTemplateName = "";
    public List<MOBActionInstance> mobActions = [];
    public string _uniqueUnitId = "";
    [Saved] private string _lastTargetId = "";
    [Saved] private int _column;
    [Saved] private int _row;
    [Saved] private int _luck;
    [Saved] private float _accuracy;
    [Saved] private float _defense;
    [Saved] private float _armor;
    [Saved] private float _evade;
    [Saved] private float _damage;
    /// <summary>
    /// The value for a monster built without CreateMOBInstance, which overwrites it with the
    /// template's figure.
    /// </summary>
    [Saved] private float _criticalDamage = 1.5f;
    [Saved] private float _criticalChance;
    [Saved] private float _bonusCriticalDamage;
    [Saved] private float _bonusCriticalChance;
    [Saved] private float _bonusSpeed;
    [Saved] private float _bonusHP;
    [Saved] private float _bonusMP;
    [Saved] private float _bonusExperience;
    [Saved] private float _bonusGold;
    [Saved] private float _bonusLuck;
    [Saved] private float _bonusStealth;
    [Saved] private float _bonusActionPoints;
    [Saved] private float _bonusAccuracy;
    [Saved] private float _bonusArmor;
    [Saved] private float _bonusDefense;
    [Saved] private float _bonusEvade;
    [Saved] private float _bonusDamage;
    [Saved] private float _bonusInitiative;
    [Saved] private float _bonusAttacks;
    [Saved] private float _bonusDefends;
    [Saved] private float _bonusEvades;
    [Saved] private float _bonusHealthPerHit;
    [Saved] private float _bonusCommand;
    [Saved] private float _resistPoison;
    [Saved] private float _resistFire;
    [Saved] private float _resistFrost;
    [Saved] private float _resistShock;
    [Saved] private float _resistBreath;
    [Saved] private int _attacksPerRound = 1;
    [Saved] private int _defendsPerRound;
    [Saved] private int _evadesPerRound;
    [Saved] private int _maxHealth;
    [Saved] private int _initiative;
    public string _lastActionName = "";
    [Saved] private int _currentHealth;
    public int lastActionPointer = -1;
    public List<ActiveEffect> activeEffects = [];

    /// <summary>
    /// Not marked [Saved], unlike the private state above; it is filled on creation or by the first
    /// read of template.
    /// </summary>
    private MOBTemplate? cachedTemplate;

    public string name => _mobInstanceName;
    public string mobInstanceName { get => _mobInstanceName; set => _mobInstanceName = value; }
    public string uniqueId { get => _uniqueUnitId; set => _uniqueUnitId = value; }

    /// <summary>Found by uid, or by name when the uid has changed since the game was saved.</summary>
    public MOBTemplate? template
    {
        get
        {
            // The name is tried only after the uid fails, and a failed name search logs an error.
            // A null result is not remembered, so each further read searches and logs again.
            cachedTemplate ??= MOBDatabase.GetTemplateByUID(MOBTemplateUID)
                ?? MOBDatabase.GetTemplateByName(MOBTemplateName);
            // Reading has a side effect: after a match by name the current uid replaces the
            // outdated one, so the next search can succeed by uid. If nothing was found the old
            // uid stays.
            MOBTemplateUID = cachedTemplate?.uid ?? MOBTemplateUID;
            return cachedTemplate;
        }
    }

    /// <summary>
    /// The ordinal tells monsters of one kind apart for the player, and the stored number makes the
    /// id unique across encounters. With 41 stored and ordinal 2, a template named Wolf gives the
    /// name "Wolf #2" and the id "MOBInstance_42_2", and 42 is stored.
    /// </summary>
    public static MOBInstance CreateMOBInstance(MOBTemplate template, int ordinal)
    {
        var number = Preferences.GetInt(MOBInstancePrefKey, 0) + 1;
        Preferences.SetInt(MOBInstancePrefKey, number);
        var monster = new MOBInstance
        {
            cachedTemplate = template,
            _mobInstanceName = $"{template.MOBName} #{ordinal}",
            MOBTemplateUID = template.uid,
            MOBTemplateName = template.MOBName,
            _uniqueUnitId = $"MOBInstance_{number}_{ordinal}",
            _luck = template.luck,
            _accuracy = template.accuracy,
            _defense = template._defense,
            _evade = template._evade,
            _criticalDamage = template.criticalDamage,
            _criticalChance = template.criticalChance,
            _resistPoison = template.resistPoison,
            _resistFire = template.resistFire,
            _resistFrost = template.resistFrost,
            _resistShock = template.resistShock,
            _resistBreath = template.resistBreath,
            _attacksPerRound = template._attacksPerRound,
            _defendsPerRound = template._defendsPerRound,
            _evadesPerRound = template._evadesPerRound,
            _maxHealth = template._maxHealth,
            _currentHealth = template._maxHealth,
            _initiative = template._initiative,
        };
        // Runs after the initializer because each effect is created from the finished monster,
        // whose id and figures must be in place. Entries without a gameEffect are skipped.
        foreach (var entry in template.defaultActiveEffects)
        {
            if (entry.gameEffect is { } effect)
                monster.activeEffects.Add(
                    effect.CreateActiveEffectFromUnit(monster, entry.overrideMagnitude, entry.overrideDuration));
        }

        return monster;
    }

    /// <summary>
    /// Uses the cached field rather than template, so that printing a monster never starts a search
    /// or logs an error. The name is blank until the template has been found.
    /// </summary>
    public override string ToString() => $"MOB #{uniqueId} - {cachedTemplate?.name}";
}
