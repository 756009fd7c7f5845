namespace Brindlemark.Game.Model.Attributes;

/// <summary>The block of combat and economy numbers. Values are signed and nothing clamps them.</summary>
public partial class GameAttributes : IGameAttributes
{
    /// <summary>How often a blow lands, in percent.</summary>
    [Saved] private float _accuracy;

    /// <summary>The chance to turn a blow aside, in percent.</summary>
    [Saved] private float _defense;

    /// <summary>What an ordinary blow loses that lands on this piece.</summary>
    [Saved] private float _armor;

    /// <summary>The chance to dodge a blow, in percent.</summary>
    [Saved] private float _evade;

    /// <summary>The health that a blow takes.</summary>
    [Saved] private float _damage;

    /// <summary>What a critical blow is multiplied by, which is never less than 1.5.</summary>
    [Saved] private float _criticalDamage;

    /// <summary>How often a blow is critical, in percent.</summary>
    [Saved] private float _criticalChance;
    [Saved] private float _bonusCriticalChance;
    [Saved] private float _bonusCriticalDamage;

    /// <summary>Below 0, the road is longer by so many percent for the whole party; above 0 it does nothing.</summary>
    [Saved] private float _bonusSpeed;

    /// <summary>Added to the most health.</summary>
    [Saved] private float _bonusHP;

    /// <summary>Has no effect.</summary>
    [Saved] private float _bonusMP;

    /// <summary>Percent more experience from trips.</summary>
    [Saved] private float _bonusExperience;

    /// <summary>Percent more gold found. The highest of a party counts.</summary>
    [Saved] private float _bonusGold;

    /// <summary>Helps to be the first to act.</summary>
    [Saved] private float _bonusInitiative;

    /// <summary>The most that a draw adds to each of its holder's chances in a fight.</summary>
    [Saved] private float _bonusLuck;
    [Saved] private float _bonusEvade;

    /// <summary>How often the first to act surprises the enemy, in percent.</summary>
    [Saved] private float _bonusStealth;

    /// <summary>What the actions of a plan are paid with.</summary>
    [Saved] private float _bonusActionPoints;

    /// <summary>Has no effect.</summary>
    [Saved] private float _bonusBattlePlans;
    [Saved] private float _bonusAccuracy;
    [Saved] private float _bonusDefense;
    [Saved] private float _bonusArmor;
    [Saved] private float _bonusDamage;

    /// <summary>Blows in a round, like the next two in fractions that count once they are whole.</summary>
    [Saved] private float _bonusAttacks;

    /// <summary>Tries to turn a blow aside in a round.</summary>
    [Saved] private float _bonusDefends;

    /// <summary>Tries to dodge in a round.</summary>
    [Saved] private float _bonusEvades;

    /// <summary>Is shown, and does nothing.</summary>
    [Saved] private float _bonusHealthPerHit;

    /// <summary>How many others its holder can lead.</summary>
    [Saved] private float _bonusCommand;

    /// <summary>The chance that this kind of damage is weakened, in percent, as with the next four.</summary>
    [Saved] private float _resistPoison;
    [Saved] private float _resistFire;
    [Saved] private float _resistFrost;
    [Saved] private float _resistShock;
    [Saved] private float _resistBreath;

    /// <summary>Shared by everybody, so never to be changed.</summary>
    public static readonly GameAttributes zero = new();

    public float accuracy { get => _accuracy; set => _accuracy = value; }
    public float defense { get => _defense; set => _defense = value; }
    public float armor { get => _armor; set => _armor = value; }
    public float evade { get => _evade; set => _evade = value; }
    public float damage { get => _damage; set => _damage = value; }
    public float criticalDamage { get => _criticalDamage; set => _criticalDamage = value; }
    public float criticalChance { get => _criticalChance; set => _criticalChance = value; }
    public float bonusCriticalChance { get => _bonusCriticalChance; set => _bonusCriticalChance = value; }
    public float bonusCriticalDamage { get => _bonusCriticalDamage; set => _bonusCriticalDamage = value; }
    public float bonusSpeed { get => _bonusSpeed; set => _bonusSpeed = value; }
    public float bonusHP { get => _bonusHP; set => _bonusHP = value; }
    public float bonusMP { get => _bonusMP; set => _bonusMP = value; }
    public float bonusExperience { get => _bonusExperience; set => _bonusExperience = value; }
    public float bonusGold { get => _bonusGold; set => _bonusGold = value; }
    public float bonusInitiative { get => _bonusInitiative; set => _bonusInitiative = value; }
    public float bonusLuck { get => _bonusLuck; set => _bonusLuck = value; }
    public float bonusEvade { get => _bonusEvade; set => _bonusEvade = value; }
    public float bonusStealth { get => _bonusStealth; set => _bonusStealth = value; }
    public float bonusActionPoints { get => _bonusActionPoints; set => _bonusActionPoints = value; }
    public float bonusAccuracy { get => _bonusAccuracy; set => _bonusAccuracy = value; }
    public float bonusDefense { get => _bonusDefense; set => _bonusDefense = value; }
    public float bonusArmor { get => _bonusArmor; set => _bonusArmor = value; }
    public float bonusDamage { get => _bonusDamage; set => _bonusDamage = value; }
    public float bonusAttacks { get => _bonusAttacks; set => _bonusAttacks = value; }
    public float bonusDefends { get => _bonusDefends; set => _bonusDefends = value; }
    public float bonusEvades { get => _bonusEvades; set => _bonusEvades = value; }
    public float bonusHealthPerHit { get => _bonusHealthPerHit; set => _bonusHealthPerHit = value; }
    public float bonusCommand { get => _bonusCommand; set => _bonusCommand = value; }
    public float resistPoison { get => _resistPoison; set => _resistPoison = value; }
    public float resistFire { get => _resistFire; set => _resistFire = value; }
    public float resistFrost { get => _resistFrost; set => _resistFrost = value; }
    public float resistShock { get => _resistShock; set => _resistShock = value; }
    public float resistBreath { get => _resistBreath; set => _resistBreath = value; }

    /// <summary>Saved and listed, but no attribute value: copies, sums and comparisons leave it out.</summary>
    public float bonusBattlePlans { get => _bonusBattlePlans; set => _bonusBattlePlans = value; }

    public float totalDamage => damage + bonusDamage;
    public float totalAccuracy => accuracy + bonusAccuracy;
    public float totalDefense => defense + bonusDefense;
    public bool isZero => HasEqualAttributes(this, zero);

    /// <summary>Any values are sound, so there is nothing to check.</summary>
    public void Validate()
    {
    }

    public GameAttributes Clone()
    {
        var copy = new GameAttributes();
        copy.ReplaceAttributes(this);
        return copy;
    }

    public bool EqualAttributes(IGameAttributes other) => HasEqualAttributes(this, other);

    /// <summary>Exact equality of all attribute values; the stacking of items rests on it.</summary>
    public static bool HasEqualAttributes(IGameAttributes itemOne, IGameAttributes itemTwo)
    {
        foreach (var attribute in AttributeAccessor.All)
        {
            if (attribute.Get(itemOne) != attribute.Get(itemTwo))
                return false;
        }
        return true;
    }
}
