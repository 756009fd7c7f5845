namespace Brindlemark.Game.Model.Items;

/// <summary>One kind of item: everything that is the same for all swords, potions or chests of that name.</summary>
[ContentFolder("goods/items")]
public partial class ItemTemplate : Asset, IGameAttributes, IDisplayableItem
{
    public const string DAGGER_SYMBOL = "<b>†</b>";
    public const string ASTERISK_SYMBOL = "<b>*</b>";
    public const string BASE_ITEM_TEMPLATE = "itemTemplateBaseItem";

    /// <summary>The ingredient class of a kind that cannot be swapped for another.</summary>
    public const string NO_INGREDIENT_CLASS = "None";

    public string uid = "";
    public string itemName = "";
    public string itemNamePlural = "";
    public string sortName = "";

    /// <summary>
    /// The name pattern of made items; see <see cref="ItemNamingDatabase"/> for its placeholders. The checks ask for one
    /// where a kind cannot be worn, if only for its plain name.
    /// </summary>
    public string customNameFormat = "";
    public int season;
    public string build = "";
    public bool hideFromCraftingList;

    /// <summary>Generic items are interchangeable, and the only ones that stack.</summary>
    public bool isGeneric = true;
    public bool isUniqueItem;
    public bool excludeFromRandomGeneration;
    public bool showIngredientInList = true;
    public ItemType itemType = ItemType.NoType;
    public ItemSubtype itemSubtype = ItemSubtype.NoSubtype;
    public ItemSize itemSize;
    public IngredientClass ingredientClassOld;
    public string swappableIngredientClass = NO_INGREDIENT_CLASS;
    public int itemPrice = 10;
    public int sellTimeSeconds = 10;
    public bool cannotBeSold;
    [Saved] private string _description = "";
    [Saved] private string _shortDescription = "";
    public List<string> randomComments = [];
    public int randomCommentChance;

    public DisplaySprite? _displaySprite;
    [Saved] private Sprite? _sprite;
    [Saved] private SKColor _spriteColor = SKColors.White;
    [Saved] private Vector2 _minOffset;
    [Saved] private Vector2 _maxOffset;
    [Saved] private Vector3 _spriteScale = Vector3.One;
    [Saved] private Vector3 _spriteRotation;
    [Saved] private Vector2 _outlineEffectDistance = new(3, -3);
    [Saved] private SKColor _outlineEffectColor = new(0, 0, 0, 128);

    public int slotsRequired;
    public List<EquipmentSlotType> equippableLocations = [];

    /// <summary>Hero class names; an empty list admits every class.</summary>
    public List<string> allowedClasses = [];
    public List<string> prohibitedHeroClasses = [];
    public int beltSlotsProvided;
    public List<GameEffect> equipEffects = [];
    public List<LearnableSkill> equippingRequiresSkills = [];
    public GameAttributesLimit? equipingLimitsImposed;
    public bool bEquipEffectsAreForIngredient;
    public SoundClip? equipSoundClip;
    public List<string> bestowedSkillsWhenEquipped = [];
    public List<AttackGameEffectChance> attackEffects = [];
    public int attackRange = 1;
    public ResistanceType damageResistance = ResistanceType.physical;

    public int maxNumberOfCharges;
    public bool canBeRecharged;
    public ItemConsumeTarget consumedBy;
    public List<string> consumeRequiredSkills = [];
    public List<LearnableSkill> consumingRequiredSkills = [];
    public List<HeroGameCondition> heroConsumeGameConditions = [];
    public SoundClip? consumeAudioClip;
    public List<GameEffect> consumeEffects = [];
    public bool isUsable;

    [Saved] private float _accuracy, _defense, _armor, _evade, _damage, _criticalDamage, _criticalChance,
        _bonusCriticalChance, _bonusCriticalDamage, _bonusSpeed, _bonusHP, _bonusMP, _bonusExperience, _bonusGold,
        _bonusLuck, _bonusStealth, _bonusActionPoints, _bonusAccuracy, _bonusArmor, _bonusDefense, _bonusEvade,
        _bonusDamage, _bonusInitiative, _bonusAttacks, _bonusDefends, _bonusEvades, _bonusHealthPerHit, _bonusCommand,
        _resistFire, _resistFrost, _resistPoison, _resistShock, _resistBreath;

    public CrafterTemplate? craftedBy;
    public SoundClip? craftedSoundClip;
    public bool suppressCraftingSound;
    public string craftingVerb = "Crafting";
    public string craftingVerbPastTense = "crafted";
    public int itemLevel = 1;
    public List<string> craftingUnlocks = [];
    public bool isLootOnly;
    [Saved] private int _craftingCost;
    [Saved] private int _craftPointsNeeded;
    public int baseQuality;
    public QualityProfile? qualityProfile;

    /// <summary>Wins over <see cref="qualityProfile"/> when both are set.</summary>
    public VariableQualityProfile? variableQualityProfile;
    public List<Recipe> craftingRecipes = [];
    public int craftingExperienceGiven;

    /// <summary>
    /// Fills in what an author may leave out. Ingredients are replaced by copies, since a copy notes its kind's uid.
    /// </summary>
    protected internal override void HandleLoaded()
    {
        if (itemName.Length == 0) itemName = name;
        if (sortName.Length == 0) sortName = itemName;
        if (_description.Length == 0) _description = _shortDescription;
        foreach (var recipe in craftingRecipes)
        {
            recipe.parentItemLevel = itemLevel;
            recipe.ingredients = recipe.ingredients.ConvertAll(ingredient => ingredient.Clone());
        }
    }
}
