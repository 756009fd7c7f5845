/*
 * Does arithmetic on whole sets of attributes, for example when one holder's values are added to
 * another's, and writes them out as text. Adding and subtracting share AddSigned, which loops over
 * AttributeAccessor.All, and then pass the change in bonus health to BoostHealth. Raising to a
 * minimum and replacing use the same table but leave out that health step. The two CSV methods do
 * not use the table and depend on each other's column order.
 */
using System.Globalization;

namespace Brindlemark.Game.App;

public static partial class ExtensionMethods
{
    /// <summary>Adds the other holder's values; the weapon's own five and the armour only when asked.</summary>
    public static void AddAttributes(
        this IGameAttributes myvalues, IGameAttributes other, bool isWeapon = true, bool isArmor = true)
    {
        // Read before the sums, because if both arguments are the same holder, AddSigned changes
        // this value too: a bonusHP of 10 would already read 20. The cast drops the fraction, so
        // 7.9 boosts health by 7 while bonusHP itself grows by 7.9.
        var health = (int)other.bonusHP;
        AddSigned(myvalues, other, 1, isWeapon, isArmor);
        if (health != 0)
            BoostHealth(myvalues, health);
    }

    /// <summary>Takes back what <see cref="AddAttributes"/> gave.</summary>
    public static void SubtractAttributes(
        this IGameAttributes myvalues, IGameAttributes other, bool isWeapon = true, bool isArmor = true)
    {
        // The flags must be those given to AddAttributes. If accuracy 5 was added with isWeapon
        // true and is taken back with false, the 5 stays on the holder.
        var health = (int)other.bonusHP;
        AddSigned(myvalues, other, -1, isWeapon, isArmor);
        BoostHealth(myvalues, -health);
    }

    /// <summary>Raises every value but the two of armour to at least the other holder's.</summary>
    public static void SetAsMinimumAttributes(this IGameAttributes myvalues, IGameAttributes other)
    {
        // Keeps the larger of the two values: 3 against 5 becomes 5, and 7 against 5 stays 7.
        foreach (var attribute in AttributeAccessor.All)
        {
            var isArmor = attribute.Name is nameof(other.armor) or nameof(other.bonusArmor);
            if (!isArmor && attribute.Get(other) > attribute.Get(myvalues))
                attribute.Set(myvalues, attribute.Get(other));
        }
    }

    public static void ReplaceAttributes(this IGameAttributes myvalues, IGameAttributes target)
    {
        foreach (var attribute in AttributeAccessor.All)
            attribute.Set(myvalues, attribute.Get(target));
    }

    public static string GameAttributesToString(this IGameAttributes myValues) =>
        $"Game Attributes\r\naccuracy:{myValues.accuracy},\r\ndefense{myValues.defense}\r\n"
        + $"bonusSpeed:{myValues.bonusSpeed}\r\n";

    /// <summary>The values for an export, with a decimal point in every culture, since commas separate them.</summary>
    public static string ToAttributeCSVString(this IGameAttributes source)
    {
        var a = source;
        // These 32 values must stand in exactly the order of the names in
        // ToAttributeHeaderCSVString, which differs from the order of AttributeAccessor.All. A
        // value added to one list alone would shift the columns after it.
        float[] values =
        [
            a.accuracy, a.defense, a.armor, a.damage, a.criticalChance, a.criticalDamage, a.evade, a.bonusAttacks,
            a.bonusDefends, a.bonusEvades, a.resistFire, a.resistFrost, a.resistPoison, a.resistShock, a.resistBreath,
            a.bonusAccuracy, a.bonusDefense, a.bonusArmor, a.bonusDamage, a.bonusEvade, a.bonusCriticalChance,
            a.bonusCriticalDamage, a.bonusActionPoints, a.bonusExperience, a.bonusGold, a.bonusHealthPerHit,
            a.bonusInitiative, a.bonusHP, a.bonusLuck, a.bonusSpeed, a.bonusCommand, a.bonusStealth,
        ];
        return string.Join(",", values.Select(value => value.ToString(CultureInfo.InvariantCulture)));
    }

    public static string ToAttributeHeaderCSVString(this IGameAttributes source) =>
        "Accuracy,Defense,Armor,Damage,Crit.Chance,Crit.Damage,Evade,Bon.Attacks,Bon.Defends,Bon.Evades,Resist Fire,"
        + "Resist Frost,Resist Poison,Resist Shock,Resist Breath,Bon.Accuracy,Bon.Defense,Bon.Armor,Bon.Damage,"
        + "Bon.Evade,Bon.Crit.Chance,Bon.Crit.Damage,Bon.Action Points,Bon.XP,Bon.Gold,Bon.Health per Hit,"
        + "Bon.Initiative,Bon.HP,Bon.Luck,Bon.Speed,Bon.Command,Bon.Stealth";

    /// <summary>
    /// With a sign of -1, a value of 12 and another of 5 give 12 + -1 * 5 = 7.
    /// </summary>
    private static void AddSigned(IGameAttributes to, IGameAttributes from, int sign, bool isWeapon, bool isArmor)
    {
        foreach (var attribute in AttributeAccessor.All)
        {
            // Only the plain values depend on the flags; bonusArmor, bonusDamage and the other
            // bonuses fall through to the last arm and are counted in every case.
            var isCounted = attribute.Name switch
            {
                nameof(to.accuracy) or nameof(to.damage) or nameof(to.defense) => isWeapon,
                nameof(to.criticalChance) or nameof(to.criticalDamage) => isWeapon,
                nameof(to.armor) => isArmor,
                _ => true,
            };
            if (isCounted)
                attribute.Set(to, attribute.Get(to) + sign * attribute.Get(from));
        }
    }

    /// <summary>
    /// Only heroes and monsters have health to adjust here; for any other holder this does nothing,
    /// and just its bonusHP changes.
    /// </summary>
    private static void BoostHealth(IGameAttributes holder, int amount)
    {
        if (holder is HeroData hero)
            hero.HealthBoost(amount);
        else if (holder is MOBInstance monster)
            monster.HealthBoost(amount);
    }
}
