namespace Brindlemark.Game.Model.Combat;

/// <summary>A kind of monster.</summary>
[ContentFolder("fights/monsters")]
public sealed partial class MOBTemplate : Asset, IResister
{
    public string uid = "";
    public int level = 1;
    public int minBounty;
    public int maxBounty;
    public int prestigePoints = 1;
    public string MOBName = "New Mob Name";
    public string MOBNamePlural = "New Mob Names";
    public string sortName = "";
    public string shortDescription = "A nasty monster!";
    public string longDescription = "A nasty monster!";

    public Pronouns _pronoun = new()
    {
        subjectPronoun = "it", objectPronoun = "it", possessiveAdjective = "it", possessivePronoun = "it",
    };

    public bool onlyDisplayInJournalAfterEncountered;
    public bool allowInBountyMissions;
    public MOBTemplateSize mobTemplateSize;
    public MOBTemplateClass mobTemplateClass;
    public MOBTemplateBehaviors mobTemplateBehavior;
    public MOBTemplateFeeder mobTemplateFeeder;
    public MOBTemplateHabitat mOBTemplateHabitat;
    public DisplaySprite displaySprite = new();
    public Sprite? MOBSprite;
    public int season;
    public string build = "";
    public int _maxHealth = 10;
    public int _luck;
    public int _evade;
    public int _initiative;
    public int _defense;
    public int mobArmor;
    public string mobArmorName = "armor";
    public List<MOBSkill> skills = [];
    public List<DefaultEffects> defaultActiveEffects = [];
    public int accuracy;
    public int criticalChance;
    public float criticalDamage = 1.5f;
    public int _attacksPerRound = 1;
    public int _defendsPerRound;
    public int _evadesPerRound;
    public bool lockOnTargeting;
    public List<MOBActionTemplateChance> mobActionTemplates = [];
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
