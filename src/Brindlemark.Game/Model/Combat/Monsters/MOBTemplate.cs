namespace Brindlemark.Game.Model.Combat;

/// <summary>A kind of monster.</summary>
[ContentFolder("fights/monsters")]
public sealed partial class MOBTemplate : Asset, IResister
{
    public string uid = "";
    public int level = 1;

    /// <summary>What an errand pays for it, between these two.</summary>
    public int minBounty;
    public int maxBounty;

    /// <summary>What its killer gains in prestige.</summary>
    public int prestigePoints = 1;

    /// <summary>What players read. Saved games hold it, too.</summary>
    public string MOBName = "New Mob Name";
    public string MOBNamePlural = "New Mob Names";

    /// <summary>Where the journal files it; without one, under its name.</summary>
    public string sortName = "";

    /// <summary>The line under its name in lists.</summary>
    public string shortDescription = "A nasty monster!";

    /// <summary>The text of its card.</summary>
    public string longDescription = "A nasty monster!";

    /// <summary>For the combat log.</summary>
    public Pronouns _pronoun = new()
    {
        subjectPronoun = "it", objectPronoun = "it", possessiveAdjective = "it", possessivePronoun = "it",
    };

    /// <summary>Keeps the journal silent about it until it was met.</summary>
    public bool onlyDisplayInJournalAfterEncountered;

    /// <summary>Lets errands ask for it.</summary>
    public bool allowInBountyMissions;

    /// <summary>Skills can help against a size.</summary>
    public MOBTemplateSize mobTemplateSize;

    /// <summary>Its family. Skills can help against one.</summary>
    public MOBTemplateClass mobTemplateClass;

    /// <summary>Has no effect.</summary>
    public MOBTemplateBehaviors mobTemplateBehavior;

    /// <summary>Has no effect.</summary>
    public MOBTemplateFeeder mobTemplateFeeder;

    /// <summary>Has no effect.</summary>
    public MOBTemplateHabitat mOBTemplateHabitat;
    public DisplaySprite displaySprite = new();

    /// <summary>Stands in for the other picture, where no placement is needed.</summary>
    public Sprite? MOBSprite;

    /// <summary>Has no effect.</summary>
    public int season;

    /// <summary>Has no effect.</summary>
    public string build = "";
    public int _maxHealth = 10;

    /// <summary>The most that a draw adds to each of its chances.</summary>
    public int _luck;

    /// <summary>The chance to dodge a blow, in percent.</summary>
    public int _evade;

    /// <summary>Helps to be the first to act.</summary>
    public int _initiative;

    /// <summary>The chance to turn a blow aside, in percent.</summary>
    public int _defense;

    /// <summary>What an ordinary blow loses on it.</summary>
    public int mobArmor;

    /// <summary>What the combat log calls it, such as "crust".</summary>
    public string mobArmorName = "armor";

    /// <summary>The rules ask only for "Sneak", which makes an ambush.</summary>
    public List<MOBSkill> skills = [];

    /// <summary>Effects that it holds from the start; only those that repeat do anything.</summary>
    public List<DefaultEffects> defaultActiveEffects = [];

    /// <summary>How often its blows land, in percent.</summary>
    public int accuracy;

    /// <summary>How often they are critical, in percent.</summary>
    public int criticalChance;

    /// <summary>What a critical blow is multiplied by.</summary>
    public float criticalDamage = 1.5f;

    /// <summary>How many actions it has in a round.</summary>
    public int _attacksPerRound = 1;

    /// <summary>How many blows it may try to turn aside in a round.</summary>
    public int _defendsPerRound;

    /// <summary>How many blows it can dodge in a round.</summary>
    public int _evadesPerRound;

    /// <summary>Has no effect.</summary>
    public bool lockOnTargeting;

    /// <summary>What it can do, with chances that rise to 100.</summary>
    public List<MOBActionTemplateChance> mobActionTemplates = [];

    /// <summary>The chance that this kind of damage is weakened, in percent, as with the next four.</summary>
    public float _resistPoison;
    public float _resistFire;
    public float _resistFrost;
    public float _resistShock;
    public float _resistBreath;

    public Pronouns pronouns => _pronoun;
    public Sprite? sprite => MOBSprite ?? displaySprite.sprite;
    public int suggestedBounty => Chance.Range(minBounty, maxBounty + 1);
    public int maxHealth => _maxHealth;
    public int luck => _luck;
    public int evade => _evade;
    public int initiative => _initiative;
    public int defense => _defense;
    public int attacksPerRound => _attacksPerRound;
    public int defendsPerRound => _defendsPerRound;
    public int evadesPerRound => _evadesPerRound;
    public float resistPoison => _resistPoison;
    public float resistFire => _resistFire;
    public float resistFrost => _resistFrost;
    public float resistShock => _resistShock;
    public float resistBreath => _resistBreath;

    public float strategicDifficultyLevel => mobActionTemplates.Aggregate(
        (float)level, (weighted, entry) => weighted * entry.actionTemplate.strategicMultiplier);

    public MOBInstance CreateInstance(int ordinal) => MOBInstance.CreateMOBInstance(this, ordinal);

    public bool HasSkill(string skillNameOrUID, bool allowBestowed) =>
        skills.Exists(skill => skill.skillName == skillNameOrUID || skill.skillUID == skillNameOrUID);

    /// <summary>Unlike a hero's roll, luck helps by less than its value, and any armour resists a blow.</summary>
    public bool CheckResist(ResistanceType damageType) => CombatSystem.ResistanceOf(this, damageType) is { } resistance
        ? resistance >= Chance.Range(0, 101) - Chance.Range(0, Math.Max(luck, 0))
        : damageType == ResistanceType.physical && mobArmor > 0;
}
