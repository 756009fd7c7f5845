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

    /// <summary>The record's name again, as players read it.</summary>
    public string itemName = "";

    /// <summary>For two and more of them.</summary>
    public string itemNamePlural = "";

    /// <summary>Where lists and the journal file it; without one, under its name.</summary>
    public string sortName = "";

    /// <summary>
    /// The pattern for the name of each piece. May hold %Ingredient0% (to 5), %EffectPrefix%, %EffectSuffix%,
    /// %LargestBonusName%, %LargestBonusAmount%, %LargestBonusPrefix% and %LargestBonusSuffix%. What cannot be worn
    /// needs at least its plain name.
    /// </summary>
    public string customNameFormat = "";

    /// <summary>Has no effect.</summary>
    public int season;

    /// <summary>Has no effect.</summary>
    public string build = "";

    /// <summary>Leaves it out of what a crafter's page says they know.</summary>
    public bool hideFromCraftingList;

    /// <summary>Generic items are interchangeable, and the only ones that stack.</summary>
    public bool isGeneric = true;

    /// <summary>At most one of it is ever found.</summary>
    public bool isUniqueItem;

    /// <summary>Keeps it out of rewards and errands that draw their items.</summary>
    public bool excludeFromRandomGeneration;

    /// <summary>Lets its card tell what it goes into and where it is found.</summary>
    public bool showIngredientInList = true;
    public ItemType itemType = ItemType.NoType;
    public ItemSubtype itemSubtype = ItemSubtype.NoSubtype;
    public ItemSize itemSize;

    /// <summary>Has no effect.</summary>
    public IngredientClass ingredientClassOld;

    /// <summary>Recipes that allow a swap take any kind of the same class.</summary>
    public string swappableIngredientClass = NO_INGREDIENT_CLASS;

    /// <summary>What a piece of quality 0 is worth in gold.</summary>
    public int itemPrice = 10;

    /// <summary>How long one piece lies on a shelf before it is sold.</summary>
    public int sellTimeSeconds = 10;

    /// <summary>Has no effect.</summary>
    public bool cannotBeSold;

    /// <summary>The text of its card; without one, the short one.</summary>
    [Saved] private string _description = "";

    /// <summary>The line under its name in lists.</summary>
    [Saved] private string _shortDescription = "";

    /// <summary>Remarks that its card makes now and then, where a crafter knows the kind.</summary>
    public List<string> randomComments = [];

    /// <summary>How often, in percent.</summary>
    public int randomCommentChance;

    /// <summary>Has no effect.</summary>
    public DisplaySprite? _displaySprite;
    [Saved] private Sprite? _sprite;
    [Saved] private SKColor _spriteColor = SKColors.White;
    [Saved] private Vector2 _minOffset;
    [Saved] private Vector2 _maxOffset;
    [Saved] private Vector3 _spriteScale = Vector3.One;
    [Saved] private Vector3 _spriteRotation;
    [Saved] private Vector2 _outlineEffectDistance = new(3, -3);
    [Saved] private SKColor _outlineEffectColor = new(0, 0, 0, 128);

    /// <summary>How many places it takes up on a hero: 2 for a weapon that needs both hands.</summary>
    public int slotsRequired;

    /// <summary>Where it can be worn. What hangs on a belt lists all six belt slots.</summary>
    public List<EquipmentSlotType> equippableLocations = [];

    /// <summary>Hero class names; an empty list admits every class.</summary>
    public List<string> allowedClasses = [];
    public List<string> prohibitedHeroClasses = [];

    /// <summary>The pockets of a belt. How many a hero may use depends on class and skills.</summary>
    public int beltSlotsProvided;

    /// <summary>What it does to its wearer; these effects last "unequipped".</summary>
    public List<GameEffect> equipEffects = [];

    /// <summary>What its wearer must have learned.</summary>
    public List<LearnableSkill> equippingRequiresSkills = [];

    /// <summary>Only the limit on the wearer's pockets counts.</summary>
    public GameAttributesLimit? equipingLimitsImposed;

    /// <summary>Keeps the equip effects for what is made of it.</summary>
    public bool bEquipEffectsAreForIngredient;

    /// <summary>Has no effect.</summary>
    public SoundClip? equipSoundClip;

    /// <summary>Has no effect.</summary>
    public List<string> bestowedSkillsWhenEquipped = [];

    /// <summary>What its hits may do besides damage.</summary>
    public List<AttackGameEffectChance> attackEffects = [];

    /// <summary>How many rows it reaches.</summary>
    public int attackRange = 1;

    /// <summary>Has no effect.</summary>
    public ResistanceType damageResistance = ResistanceType.physical;

    /// <summary>How many uses a new piece has, where it treats other items.</summary>
    public int maxNumberOfCharges;

    /// <summary>Has no effect.</summary>
    public bool canBeRecharged;

    /// <summary>Who may take it, if it is usable: "Hero, Crafter" is both.</summary>
    public ItemConsumeTarget consumedBy;

    /// <summary>Names of skills that its consumer must have learned.</summary>
    public List<string> consumeRequiredSkills = [];

    /// <summary>Has no effect.</summary>
    public List<LearnableSkill> consumingRequiredSkills = [];

    /// <summary>Has no effect.</summary>
    public List<HeroGameCondition> heroConsumeGameConditions = [];

    /// <summary>Heard when a hero takes it at home.</summary>
    public SoundClip? consumeAudioClip;

    /// <summary>What it does to whoever takes it.</summary>
    public List<GameEffect> consumeEffects = [];

    /// <summary>Offers it to whoever may take it.</summary>
    public bool isUsable;

    /// <summary>
    /// <see cref="GameAttributes"/> says what each does. Weapons have accuracy and damage, and what is worn has armor;
    /// all that begins with "bonus" serves any piece.
    /// </summary>
    [Saved] private float _accuracy, _defense, _armor, _evade, _damage, _criticalDamage, _criticalChance,
        _bonusCriticalChance, _bonusCriticalDamage, _bonusSpeed, _bonusHP, _bonusMP, _bonusExperience, _bonusGold,
        _bonusLuck, _bonusStealth, _bonusActionPoints, _bonusAccuracy, _bonusArmor, _bonusDefense, _bonusEvade,
        _bonusDamage, _bonusInitiative, _bonusAttacks, _bonusDefends, _bonusEvades, _bonusHealthPerHit, _bonusCommand,
        _resistFire, _resistFrost, _resistPoison, _resistShock, _resistBreath;

    /// <summary>The profession that makes it or, for a container, opens it.</summary>
    public CrafterTemplate? craftedBy;

    /// <summary>Heard when the finished piece is collected; without one, the profession's.</summary>
    public SoundClip? craftedSoundClip;
    public bool suppressCraftingSound;

    /// <summary>What its crafter is doing meanwhile: "Brewing".</summary>
    public string craftingVerb = "Crafting";

    /// <summary>Its card tells who can have it "brewed".</summary>
    public string craftingVerbPastTense = "crafted";

    /// <summary>The level that its crafter needs, and that rewards, errands and customers go by.</summary>
    public int itemLevel = 1;

    /// <summary>Has no effect.</summary>
    public List<string> craftingUnlocks = [];

    /// <summary>Nobody makes it. Found ingredients and containers need this.</summary>
    public bool isLootOnly;

    /// <summary>Its labour in the eyes of errands' rewards. What making it costs stands in the recipe.</summary>
    [Saved] private int _craftingCost;

    /// <summary>Seconds that a container takes to open. How long making it takes stands in the recipe.</summary>
    [Saved] private int _craftPointsNeeded;

    /// <summary>The least quality of a new piece, from 0 to 100.</summary>
    public int baseQuality;

    /// <summary>What a well-made piece has more of. Whatever can be made needs one.</summary>
    public QualityProfile? qualityProfile;

    /// <summary>Wins over <see cref="qualityProfile"/> when both are set.</summary>
    public VariableQualityProfile? variableQualityProfile;

    /// <summary>The ways to make it, the usual one first.</summary>
    public List<Recipe> craftingRecipes = [];

    /// <summary>
    /// What a deal over it teaches the customer, and opening it the locksmith. What making it teaches stands in the
    /// recipe.
    /// </summary>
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
