namespace Brindlemark.Game.Model.Items;

/// <summary>One owned item; without a template it is the blank that fills an empty slot.</summary>
public sealed partial class ItemInstance : IGameAttributes, IDisplayableItem, IGameEffectTarget
{
    /// <summary>From this many content slots on, a container only takes generic items.</summary>
    public const int CONTAINER_ITEM_LIMIT = 4;
    public const string CONSUME_VERB = "Consume:";
    public const string ATTACK_VERB = "On Hit:";
    public const string ITEM_TEMPLATE_SORTING = "ZZZZZZZZZZZ";
    public const string ITEM_TEMPLATE_DUMMY = "";

    public string name = "";
    public string itemName = "";
    public string templateUID = "";

    /// <summary>"loot" or "crafter".</summary>
    public string itemSource = "loot";
    public string itemSourceId = "";
    [Saved] private int _constantItemPercentage = -1;
    public string questId = "";
    public ItemProvenance? itemProvenance;
    public bool isGeneric = true;
    public string uniqueItemInstanceId = "";
    public int itemLevel = -1;
    public int itemPrice = -1;
    public int condition = 100;
    public int lastDamageDone;
    public int lastDamageAverted;
    [Saved] private int _itemQualityInt;

    [Saved] private float _accuracy, _defense, _armor, _evade, _damage, _criticalDamage, _criticalChance,
        _bonusCriticalChance, _bonusCriticalDamage, _bonusSpeed, _bonusHP, _bonusMP, _bonusExperience, _bonusGold,
        _bonusLuck, _bonusStealth, _bonusActionPoints, _bonusAccuracy, _bonusDefense, _bonusArmor, _bonusEvade,
        _bonusDamage, _bonusInitiative, _bonusAttacks, _bonusDefends, _bonusEvades, _bonusHealthPerHit, _bonusCommand,
        _resistPoison, _resistFire, _resistFrost, _resistShock, _resistBreath;

    public List<ActiveEffect> attackEffects = [];
    public List<ActiveEffect> consumeEffects = [];
    public List<ActiveEffect> equipEffects = [];
    public List<ActiveEffect> usableEffects = [];

    /// <summary>Effects on the item itself, such as an oil on a blade.</summary>
    public List<ActiveEffect> activeEffects = [];
    public int charges;
    public bool isUnlocked;
    public string snifferUID = "";
    public bool isTrapsDetected;
    public string trapsRemovedByUID = "";
    public string trapConfigurationUID = "";

    /// <summary>The boosts with which somebody has looked at the trap so far.</summary>
    [NotSaved] public List<ActiveEffect> boostsUsedOnTrap = [];

    private ItemTemplate? template;
    private bool isUnknownKindReported;

    public ItemInstance()
    {
    }

    /// <summary>A bare item of a kind at its base quality, without attributes or effects.</summary>
    public ItemInstance(ItemTemplate template)
    {
        this.template = template;
        itemLevel = template.itemLevel;
        isGeneric = template.isGeneric;
        _itemQualityInt = template.baseQuality;
        itemName = template.itemName;
        templateUID = template.uid;
        itemPrice = QualitySystem.GetPriceForQuality(template.baseQuality, template.itemPrice);
        uniqueItemInstanceId = "BASE ITEM INSTANCE";
    }

    /// <summary>A shared blank to compare with: all its attributes are 0.</summary>
    [KeptAcrossRuns]
    public static readonly ItemInstance dummyItem = new();

    public void ResetToEmpty() => Init();

    /// <summary>Turns the item into a blank in place.</summary>
    public void Init()
    {
        template = null;
        itemProvenance = null;
        _itemQualityInt = 0;
        itemLevel = itemPrice = _constantItemPercentage = -1;
        itemName = templateUID = snifferUID = trapsRemovedByUID = trapConfigurationUID = "";
        (attackEffects, consumeEffects, equipEffects, usableEffects, activeEffects) = ([], [], [], [], []);
    }
}
