/*
 * Opens a monster's attributes to reading and writing, each property standing directly on one
 * saved field. No setter checks a range or recalculates anything, so callers must bring values
 * that make sense. CreateMOBInstance copies accuracy, defense, evade, the critical values and the
 * resistances from the template, while armor, damage and the bonuses start at 0. A change here
 * touches this one monster and leaves its template alone.
 */
namespace Brindlemark.Game.Model.Combat;

// A monster keeps the attribute values as fields of its own, between its other saved fields.
public sealed partial class MOBInstance
{
    public float accuracy { get => _accuracy; set => _accuracy = value; }
    public float defense { get => _defense; set => _defense = value; }
    /// <summary>
    /// TakeDamage does not read this value; what it takes off a physical blow is the template's
    /// mobArmor.
    /// </summary>
    public float armor { get => _armor; set => _armor = value; }
    public float evade { get => _evade; set => _evade = value; }
    public float damage { get => _damage; set => _damage = value; }
    public float criticalDamage { get => _criticalDamage; set => _criticalDamage = value; }
    public float criticalChance { get => _criticalChance; set => _criticalChance = value; }
    /// <summary>
    /// The bonuses are kept apart from the values they belong to: setting this one leaves
    /// criticalDamage as it was.
    /// </summary>
    public float bonusCriticalDamage { get => _bonusCriticalDamage; set => _bonusCriticalDamage = value; }
    public float bonusCriticalChance { get => _bonusCriticalChance; set => _bonusCriticalChance = value; }
    public float bonusSpeed { get => _bonusSpeed; set => _bonusSpeed = value; }
    /// <summary>
    /// Does not move maxHealth; HealthBoost is what raises the limit and the current health
    /// together.
    /// </summary>
    public float bonusHP { get => _bonusHP; set => _bonusHP = value; }
    public float bonusMP { get => _bonusMP; set => _bonusMP = value; }
    public float bonusExperience { get => _bonusExperience; set => _bonusExperience = value; }
    public float bonusGold { get => _bonusGold; set => _bonusGold = value; }
    public float bonusLuck { get => _bonusLuck; set => _bonusLuck = value; }
    public float bonusStealth { get => _bonusStealth; set => _bonusStealth = value; }
    public float bonusActionPoints { get => _bonusActionPoints; set => _bonusActionPoints = value; }
    public float bonusAccuracy { get => _bonusAccuracy; set => _bonusAccuracy = value; }
    public float bonusArmor { get => _bonusArmor; set => _bonusArmor = value; }
    public float bonusDefense { get => _bonusDefense; set => _bonusDefense = value; }
    public float bonusEvade { get => _bonusEvade; set => _bonusEvade = value; }
    public float bonusDamage { get => _bonusDamage; set => _bonusDamage = value; }
    public float bonusInitiative { get => _bonusInitiative; set => _bonusInitiative = value; }
    /// <summary>
    /// The turn counts its actions against attacksPerRound, which this does not change;
    /// rawAttacksPerRound does.
    /// </summary>
    public float bonusAttacks { get => _bonusAttacks; set => _bonusAttacks = value; }
    public float bonusDefends { get => _bonusDefends; set => _bonusDefends = value; }
    public float bonusEvades { get => _bonusEvades; set => _bonusEvades = value; }
    public float bonusHealthPerHit { get => _bonusHealthPerHit; set => _bonusHealthPerHit = value; }
    public float bonusCommand { get => _bonusCommand; set => _bonusCommand = value; }
    /// <summary>
    /// CheckResist puts its question to the template, so the five resist values here do not enter
    /// into it.
    /// </summary>
    public float resistPoison { get => _resistPoison; set => _resistPoison = value; }
    public float resistFire { get => _resistFire; set => _resistFire = value; }
    public float resistFrost { get => _resistFrost; set => _resistFrost = value; }
    public float resistShock { get => _resistShock; set => _resistShock = value; }
    public float resistBreath { get => _resistBreath; set => _resistBreath = value; }

    public bool EqualAttributes(IGameAttributes other) => GameAttributes.HasEqualAttributes(this, other);

    /// <summary>
    /// The name comes with its color tags, so the text suits a display that understands them.
    /// </summary>
    public string GameAttributesToString() =>
        $"MOBInstance {uniqueId}-{combatLogName}\nAtts:\n{GameAttributes.ToString(this)}";
}
