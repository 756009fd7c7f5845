/*
 * Holds the state of one monster and its tie to the template it was made from. CreateMOBInstance
 * fills a new one; a loaded one has only the uid and name of its template and finds it when
 * template is first read. From then on the turn works through mobActions, while blows, healing and
 * effects change the health and activeEffects kept here. Validate tells whether the monster has
 * what it needs to fight.
 */
namespace Brindlemark.Game.Model.Combat;

/// <summary>One monster of one encounter, saved with the expedition that meets it.</summary>
public sealed partial class MOBInstance : ICombatUnit, IResister
{
    public const string MOBInstancePrefKey = "MOBId";

    [Saved] private string _mobInstanceName = "";
    public string _battlePlanFriendUniqueID = "";
    public string MOBTemplateUID = "";
    public string MOBTemplateName = "";
    /// <summary>
    /// The order counts: the turn goes through the list from the front, and lastActionPointer is a
    /// place in it.
    /// </summary>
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
    /// CreateMOBInstance replaces the 1.5 with the template's value.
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
    /// <summary>
    /// TakeDamage, HealUnit and HealthBoost keep this within the maximum, but the currentHealth
    /// setter takes any number.
    /// </summary>
    [Saved] private int _currentHealth;
    /// <summary>
    /// It is -1 until the first turn. DoMOBTurn sets it to 0 before anything is chosen, so 0 alone
    /// does not show that the first action was taken.
    /// </summary>
    public int lastActionPointer = -1;
    public List<ActiveEffect> activeEffects = [];

    /// <summary>
    /// Not marked as saved, so a loaded monster has to look its template up again.
    /// </summary>
    private MOBTemplate? cachedTemplate;
    /// <summary>
    /// Remembers a failed search, so that reading template again neither repeats it nor fills the
    /// log with the same error. It is not retried for this object.
    /// </summary>
    private bool isTemplateLost;

    public string name => _mobInstanceName;
    public string mobInstanceName { get => _mobInstanceName; set => _mobInstanceName = value; }
    public string uniqueId { get => _uniqueUnitId; set => _uniqueUnitId = value; }

    /// <summary>Found by uid, or by name when the uid has changed since the game was saved.</summary>
    public MOBTemplate? template => cachedTemplate ??= isTemplateLost ? null : FindTemplate();

    /// <summary>How hard the monster is to beat, on the scale of levels.</summary>
    public float strategicDifficultyLevel => template?.strategicDifficultyLevel ?? 0;

    /// <returns>Why the monster cannot fight, or "".</returns>
    public string Validate()
    {
        if (string.IsNullOrEmpty(MOBTemplateName))
            return $"{uniqueId} - {(MOBTemplateName is null ? "Null" : "Empty")} MOBTemplate name";
        // Reading template here starts the search if it has not been made yet, so this call can
        // log errors and renew the uid.
        if (template is not { } kind)
            return $"{uniqueId} - Unable to find a matching MOB Template for '{MOBTemplateName}'";
        if (mobActions is not { Count: > 0 })
            return $"{uniqueId} - No MOB Actions specified!";

        CombatTrace.Write($"Validated MOBInstance:{uniqueId} and Tempate loaded is '{kind.MOBName}' "
            + $"with objectPronoun '{kind.pronouns.objectPronoun}'");
        return "";
    }

    /// <summary>
    /// Uses the cache rather than template, so that printing a monster never sets off a search;
    /// before the first search the name is simply missing.
    /// </summary>
    public override string ToString() => $"MOB #{uniqueId} - {cachedTemplate?.name}";

    private MOBTemplate? FindTemplate()
    {
        // The name is tried only when the uid finds nothing, as GetTemplateByName logs an error
        // for each miss.
        var found = MOBDatabase.GetTemplateByUID(MOBTemplateUID) ?? MOBDatabase.GetTemplateByName(MOBTemplateName);
        // A template found by name passes on its present uid, so the next save can be matched by
        // uid again. If nothing was found the old uid stays, and the error below can name it.
        MOBTemplateUID = found?.uid ?? MOBTemplateUID;
        isTemplateLost = found is null;
        if (isTemplateLost)
            Log.Error($"Unable to find template with name='{MOBTemplateName}' UID='{MOBTemplateUID}'");
        return found;
    }
}
