/*
 * Stores one upper limit for each attribute, plus one for the pockets of the belt. It implements
 * IGameAttributes so that AttributeAccessor can read a limit and the value it belongs to under the
 * same member name, which ApplyLimit relies on. Most limits start at NO_LIMIT, so an author has to
 * set just those that matter. The properties pass values straight to the saved fields and check
 * nothing.
 */
namespace Brindlemark.Game.Model.Attributes;

/// <summary>The upper limits that an equipped item puts on its wearer's values and belt.</summary>
[ContentFolder("abilities/attribute-limits")]
public sealed partial class GameAttributesLimit : Asset, IGameAttributes
{
    /// <summary>
    /// An ordinary number, not infinity: GameAttributesToString leaves out limits from 999 up,
    /// while ApplyLimit compares with it like with any other.
    /// </summary>
    private const float NO_LIMIT = 999;

    /// <summary>
    /// The starting value leaves a limit open until it is set. A new instance with just accuracy
    /// set to 50 is listed as "Accuracy: 50,Bonus Command: 0".
    /// </summary>
    [Saved] private float _accuracy = NO_LIMIT;
    [Saved] private float _defense = NO_LIMIT;
    [Saved] private float _armor = NO_LIMIT;
    [Saved] private float _evade = NO_LIMIT;
    [Saved] private float _damage = NO_LIMIT;
    [Saved] private float _criticalDamage = NO_LIMIT;
    [Saved] private float _criticalChance = NO_LIMIT;
    /// <summary>
    /// A bonus has a limit separate from its base value. Limits of 50 on accuracy and 10 on
    /// bonusAccuracy still allow a total of 60.
    /// </summary>
    [Saved] private float _bonusAccuracy = NO_LIMIT;
    [Saved] private float _bonusDefense = NO_LIMIT;
    [Saved] private float _bonusArmor = NO_LIMIT;
    [Saved] private float _bonusActionPoints = NO_LIMIT;
    [Saved] private float _bonusAttacks = NO_LIMIT;
    [Saved] private float _bonusDefends = NO_LIMIT;
    [Saved] private float _bonusEvades = NO_LIMIT;
    [Saved] private float _bonusCriticalDamage = NO_LIMIT;
    [Saved] private float _bonusCriticalChance = NO_LIMIT;
    [Saved] private float _bonusDamage = NO_LIMIT;
    [Saved] private float _bonusEvade = NO_LIMIT;
    [Saved] private float _bonusStealth = NO_LIMIT;
    [Saved] private float _bonusExperience = NO_LIMIT;
    [Saved] private float _bonusInitiative = NO_LIMIT;
    [Saved] private float _bonusGold = NO_LIMIT;
    [Saved] private float _bonusHealthPerHit = NO_LIMIT;
    [Saved] private float _bonusHP = NO_LIMIT;
    [Saved] private float _bonusLuck = NO_LIMIT;
    [Saved] private float _bonusMP = NO_LIMIT;
    [Saved] private float _bonusSpeed = NO_LIMIT;
    /// <summary>
    /// Starts at 0 instead of NO_LIMIT, so it is in force unless set: ApplyLimit lowers a command
    /// above 0 to 0.
    /// </summary>
    [Saved] private float _bonusCommand;
    /// <summary>
    /// The resistances are here because the interface asks for them. They have no row in Limited,
    /// so their 0 limits nothing in ApplyLimit, though it does count in EqualAttributes.
    /// </summary>
    [Saved] private float _resistPoison;
    [Saved] private float _resistFire;
    [Saved] private float _resistFrost;
    [Saved] private float _resistShock;
    [Saved] private float _resistBreath;

    /// <summary>The most pockets of a belt that its wearer can use. None of the other limits is kept.</summary>
    [Saved] private int _beltSlotLimit;

    /// <summary>
    /// The property names matter as much as the values: Limited takes them with nameof, and
    /// AttributeAccessor finds the limit and the hero's value by them. A negative limit is accepted
    /// and would push a value below 0.
    /// </summary>
    public float accuracy { get => _accuracy; set => _accuracy = value; }
    public float defense { get => _defense; set => _defense = value; }
    public float armor { get => _armor; set => _armor = value; }
    public float evade { get => _evade; set => _evade = value; }
    public float damage { get => _damage; set => _damage = value; }
    public float criticalDamage { get => _criticalDamage; set => _criticalDamage = value; }
    public float criticalChance { get => _criticalChance; set => _criticalChance = value; }
    public float bonusAccuracy { get => _bonusAccuracy; set => _bonusAccuracy = value; }
    public float bonusDefense { get => _bonusDefense; set => _bonusDefense = value; }
    public float bonusArmor { get => _bonusArmor; set => _bonusArmor = value; }
    public float bonusActionPoints { get => _bonusActionPoints; set => _bonusActionPoints = value; }
    public float bonusAttacks { get => _bonusAttacks; set => _bonusAttacks = value; }
    public float bonusDefends { get => _bonusDefends; set => _bonusDefends = value; }
    public float bonusEvades { get => _bonusEvades; set => _bonusEvades = value; }
    public float bonusCriticalDamage { get => _bonusCriticalDamage; set => _bonusCriticalDamage = value; }
    public float bonusCriticalChance { get => _bonusCriticalChance; set => _bonusCriticalChance = value; }
    public float bonusDamage { get => _bonusDamage; set => _bonusDamage = value; }
    public float bonusEvade { get => _bonusEvade; set => _bonusEvade = value; }
    public float bonusStealth { get => _bonusStealth; set => _bonusStealth = value; }
    public float bonusExperience { get => _bonusExperience; set => _bonusExperience = value; }
    public float bonusInitiative { get => _bonusInitiative; set => _bonusInitiative = value; }
    public float bonusGold { get => _bonusGold; set => _bonusGold = value; }
    public float bonusHealthPerHit { get => _bonusHealthPerHit; set => _bonusHealthPerHit = value; }
    public float bonusHP { get => _bonusHP; set => _bonusHP = value; }
    public float bonusLuck { get => _bonusLuck; set => _bonusLuck = value; }
    public float bonusMP { get => _bonusMP; set => _bonusMP = value; }
    public float bonusSpeed { get => _bonusSpeed; set => _bonusSpeed = value; }
    public float bonusCommand { get => _bonusCommand; set => _bonusCommand = value; }
    public float resistPoison { get => _resistPoison; set => _resistPoison = value; }
    public float resistFire { get => _resistFire; set => _resistFire = value; }
    public float resistFrost { get => _resistFrost; set => _resistFrost = value; }
    public float resistShock { get => _resistShock; set => _resistShock = value; }
    public float resistBreath { get => _resistBreath; set => _resistBreath = value; }
    /// <summary>
    /// A whole number outside IGameAttributes, so code that walks the attributes passes it by: it
    /// is not listed, compared or applied in ApplyLimit, and whoever needs it must read it here.
    /// </summary>
    public int beltSlotLimit { get => _beltSlotLimit; set => _beltSlotLimit = value; }
}
