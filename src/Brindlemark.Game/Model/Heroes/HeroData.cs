namespace Brindlemark.Game.Model.Heroes;

/// <summary>A hired hero: the saved record that is also an attribute block, a combat unit and a learner.</summary>
public sealed partial class HeroData : GameAttributes, ICombatUnit, ISkillLearner, IResister, IPerkLearner, IEquipper
{
    public const string NOT_ON_EXPEDITION_ID = "-1";
    public const string HEROACTION_STANDARD_ATTACK = "60f6d83c-2a98-4a16-8740-f0be0782dbfb";
    public const int DEATH_PRESTIGE_LOSS = 100;
    public const int PRESTIGE_LEVEL_BASE_INCREASE = 1000;

    /// <summary>Raised whenever something that a screen shows of a hero has changed.</summary>
    public static Action<HeroData>? OnHeroRefresh;

    public string _uniqueUnitId = "";
    public string heroClassName = "classname";
    public string heroClassUID = "";
    public int heroAvatarSpriteId;
    public int heroSilhouetteId;
    public string heroName = "";
    [Saved] private int _prestigePoints;
    public int prestigeLevel = 1;
    [Saved] private int _lastIdleTimeCommenced = -1;
    [Saved] private int _accumulatedIdleTime;
    [Saved] private int _level = 1;
    public long deferredExperience;
    public int abilityPoints;
    public int hireTimeSeconds;
    public float MOBFightingExperienceRate = 1;
    [Saved] private Pronouns _pronouns = new();
    public string lastWorldViewed = "";
    public string killedLocationUID = "";
    public string causeOfDeath = "";
    public int _combatPosition = -1;   // 1 to 6 in a party
    [Saved] private string _expeditionId = NOT_ON_EXPEDITION_ID;
    [Saved] private List<CombatOpponentTypeBonus> _heroMOBBonuses = [];
    public List<BattlePlan> battlePlans = [];
    public int currentBattlePlanIndex;
    public List<string> additionalKnownHeroActions = [];
    public List<EquipmentSlotItem> equipmentSlots = [];
    [Saved] private List<SkillAcquiredDetails> _skills = [];
    public List<HeroMOBTemplateHistory> heroMOBTemplateHistory = [];
    public List<PerkAcquiredDetails> heroPerks = [];
    [Saved] private GameAttributes _rightWeaponAttributes = new();
    [Saved] private GameAttributes _leftWeaponAttributes = new();
    [Saved] private int _command;
    [Saved] private int _initiative;
    [Saved] private float _attacksPerRound = 1;
    [Saved] private float _defendsPerRound;
    [Saved] private float _evadesPerRound;
    [Saved] private long _experience;
    [Saved] private int _maxHealth = 10;
    public int preExpeditionHealth;
    public long preExpeditionXP;
    [Saved] private int _currentHealth = 10;
    [Saved] private int _currentHeroActionPointer;
    public List<ActiveEffect> activeEffects = [];
    [Saved] private int _actionPoints;
    [Saved] private string _lastTargetId = "";
    [Saved] private int _expeditionsFailed;
    [Saved] private int _expeditionsCompleted;
    [Saved] private int _enemiesKilled;
    [Saved] private int _damageDone;
    [Saved] private int _damageTaken;
    [Saved] private int _attacksEvaded;
    [Saved] private float _learningPointsPerLevel = 1;

    private bool isInitialized;

    public HeroData()
    {
    }

    /// <summary>A freshly hired hero of level 1, without a name, portrait or equipment yet.</summary>
    public HeroData(HeroClassDefinition heroClass)
    {
        _uniqueUnitId = $"Hero_{heroClass.name}_{Guid.NewGuid()}";
        heroName = "Please Specify";
        heroClassName = heroClass.className;
        heroClassUID = heroClass.uid;
        hireTimeSeconds = BrindlemarkUtils.currentTimeInSeconds;
        MOBFightingExperienceRate = heroClass.MOBFightingExperienceRate;
        InitLists();
        GrantStartingSkills();
        RecalculateHeroDetails(null, expireTimeEffects: true, returnExtraBeltItems: false);
        currentHealth = maxHealth;
        Init();
    }

    public string uniqueUnitId { get => _uniqueUnitId; set => _uniqueUnitId = value; }

    public string uniqueId
    {
        get => _uniqueUnitId;
        set => Log.Error("HeroData(uniqueId): Setter called????");
    }

    public string name { get => heroName; set => heroName = value; }

    /// <summary>Nothing when the class has left the catalogue; the hero stays and keeps its uid.</summary>
    public HeroClassDefinition? heroClass
    {
        get
        {
            if (string.IsNullOrEmpty(heroClassUID) && HeroClassDatabase.GetHeroClassByName(heroClassName) is { } named)
                heroClassUID = named.uid;
            return HeroClassDatabase.GetHeroClassByUID(heroClassUID);
        }
    }

    public Sprite? sprite => AvatarDatabase.instance.avatarSprites.ElementAtOrDefault(heroAvatarSpriteId);
    public Pronouns pronouns { get => _pronouns; set => _pronouns = value; }
    public int luck => Maths.RoundToInt(bonusLuck);
    public string armorDetails => Maths.RoundToInt(defense).ToString();
    public string accuracyDetails => Maths.RoundToInt(accuracy).ToString();
    public int command { get => _command; set => _command = value; }
    public int initiative { get => _initiative + Maths.RoundToInt(bonusInitiative); set => _initiative = value; }
    public int actionPoints => Maths.FloorToInt(bonusActionPoints + _actionPoints);

    public void Refresh() => OnHeroRefresh?.Invoke(this);
}
