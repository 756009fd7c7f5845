/*
 * Gives attribute blocks and limits one shape, so that code driven by AttributeAccessor can read,
 * write and compare them alike; a member added here also needs a place in the handwritten texts
 * and, if it can be limited, in Limited.
 */
namespace Brindlemark.Game.Model.Attributes;

/// <summary>Holds the 33 attribute values. Percentages are in percent units: 15 means 15 %.</summary>
public interface IGameAttributes
{
    float accuracy { get; set; }
    float defense { get; set; }
    float armor { get; set; }
    float evade { get; set; }
    float damage { get; set; }
    float criticalDamage { get; set; }
    float criticalChance { get; set; }
    float bonusActionPoints { get; set; }
    float bonusAttacks { get; set; }
    float bonusDefends { get; set; }
    float bonusEvades { get; set; }
    float bonusAccuracy { get; set; }
    float bonusDefense { get; set; }
    float bonusArmor { get; set; }
    float bonusEvade { get; set; }
    float bonusCriticalDamage { get; set; }
    float bonusCriticalChance { get; set; }
    float bonusDamage { get; set; }
    float bonusStealth { get; set; }
    float bonusExperience { get; set; }
    float bonusInitiative { get; set; }
    float bonusGold { get; set; }
    float bonusHealthPerHit { get; set; }
    float bonusHP { get; set; }
    float bonusLuck { get; set; }
    float bonusMP { get; set; }
    float bonusSpeed { get; set; }
    float bonusCommand { get; set; }
    float resistFire { get; set; }
    float resistFrost { get; set; }
    float resistPoison { get; set; }
    float resistShock { get; set; }
    float resistBreath { get; set; }

    /// <summary>
    /// Both GameAttributes and GameAttributesLimit compare exactly, so a difference from rounding
    /// makes two holders unequal.
    /// </summary>
    bool EqualAttributes(IGameAttributes other);

    /// <summary>
    /// The content depends on the holder: GameAttributes writes zeros too, GameAttributesLimit just
    /// the limits below NO_LIMIT.
    /// </summary>
    string GameAttributesToString();
}
